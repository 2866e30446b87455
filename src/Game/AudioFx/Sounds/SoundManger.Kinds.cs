namespace KeepTheLamp;

// The names of sound effects and pieces of music that code can play.
public sealed partial class SoundManger
{
    /// <summary>
    /// Every effect. The name is the file below "Sound/Fx/" and also tells the limits what kind of sound it is;
    /// the numbers stand in templates, so new ones go to the end.
    /// <para>
    /// Some names are Chinese: ChongFeng submachine gun, SanDan shotgun, ShouQiang pistol, LianShe machine gun, JianNu crossbow,
    /// JinZhan blade or stick, DunQi blunt weapon, Pao cannon, QiangHua strengthening, FenJie taking apart. "GD" is the power suit.
    /// </para>
    /// </summary>
    public enum FX
    {
        GUI_Click, ActorMove, ZombieAttack, OpenDoor, CloseDoor, NONE, Weapon_ChongFeng, Weapon_SanDan,
        Weapon_ShouQiang, HeavyInjured, Weapon_JinZhan, Weapon_JianNu, Grenade, Beaten_01, ZombieAwake, SearchBox,
        ZombieAttack01, ZombieAttack02, WitchAwake, WitchAttack, GUI_PlayerLose, WitchDead, ZombieDead01,
        ZombieDead02, ZombieDead03, David_Shout, Coach_Shout, Redgirl_Shout, LightSwitch, Repair, David_Beaten,
        EatFood, BreathNew, ZombieAttack02a, ZombieAttack03a, DogAlert, DogAttack, Dogdie, Repair2, BrokenDoor,
        FireBoob, BossStep1, ZombieCrash, SearchAll, NormalStep, DeadSoon, BreathNew2, BuildHouse, BossWalkSound1,
        BossAttack1, BossDead1, B001Alert, ZombieComing, CrazyAttack1, CrazyAttack2, CrazyAttack3, ShootingRPG,
        ChefAttack, ChefWalk, ChefSkill, ChefDead, ChefAlert, BubblesSound, FemaleAttack, FemaleAlert, FemaleStep,
        ProductionAll, Weapon_AWM, Weapon_M4A1, Weapon_Glock, Npc_beaten_man1, Npc_dead_man1, Npc_attack_man1,
        Npc_beaten_man2, Npc_dead_man2, Z011_attack, Z011_dead1, Z011_attack2, Npc_dead_woman1, Npc_attack_woman1,
        Npc_beaten_woman1, Npc_attack_man2, Npc_beaten_man3, Npc_dead_man3, ActorMove2, LisaWeak, LisaAttack,
        LisaBeaten, CoachAttack, CoachBeaten, CoachWeak, B003attack1, B003beaten, B003dead, B003ready, KidsAlert,
        KidsShout, KidsThrow, RubbishAlert, RubbishSound1, NightComing, B003Laugh, B004Walk, B004Skill,
        B004Skilling, B004Wave, B004Shout, B004Shout2, B004Dead, ZombieMove, MonkeySound1, MonkeySound2,
        MonkeySound3, MonkeySound4, StrongZombieSound1, StrongZombieSound2, StrongZombieSound3, StrongZombieSound4,
        DogAttack2, DogAttack3, Dogdie2, Breeder_attack, Breeder_attack2, Breeder_attack3, Breeder_dead, Dress,
        FenJie, LvUp, NewDay, Pick, QiangHua, SearchBody, Sell, StairWalk, UpLoad, Warning, Win, Weapon_DunQi,
        Weapon_Laser, Weapon_LianShe, ShoutingPRG, Walkie_talkie, GUI_open, FireBottle, GUI_award, GUI_icon,
        StartUP, OpenBox, Rocket, Gatling, Arrow, Pao, PaoUp, SafeHouseUp1, SafeHouseUp2, Plant, Rest, Cook,
        Hit_explode, SkillUp, Digging_Corpses, Award, PurgeBuff, WalkInMap, EquipBullet, Revive, AirPlane, Fist,
        Fist1, DFFinish, WearGDSuit, MK85_atk01, MK85_atk02, MK85_atk03, MK44_atk01, MK44_atk02, MK44_atk03,
        FireWork_A, FireWork_B, FireWork_Success, FireWork_Fail, Weapon_Fist, Hit_house, Gong, Weapon_Hammer,
        Weapon_NailGun, Weapon_Drill, SchoolBell, Croak, Splash, PowerOn,
    }

    /// <summary>The occasions that have their own music.</summary>
    public enum BG
    {
        NONE, InGameNormal, InGameSafeHouse, BigMap, InGameBoss, Welcome, InDefendGame, TDFinish, SafeHouseFinishGame,
        WearGDSuit, AirPortFight, GDAirport,
    }
}

/*
 * Returns a word from one of two fixed lists by an index that starts at 0. KEY and STRING choose
 * the list and pass their own name for the log; WordAt splits the list and checks the index.
 */
namespace KeepTheLamp;

/// <summary>Makes meaningless words to use in place of names. It doesn't encrypt anything.</summary>
public static class QBEncryptCode
{
    private const string Keys =
        "a,b,c,d,e,f,g,h,i,j,k,l,m,n,o,p,q,r,s,t,u,v,w,x,y,z,aa,ab,ac,ad,ae,af,ag,ah,ai,aj,ak,al,am,an,ao,ap,aq,ar,as,at,au,av,aw,ax,ay,az";
    private const string Strings = "kTqWbZre,PmxLdoVa,sHnyRcGu,EfjBwiNt,vOaXlqDm,YgzUpeKc,rJdStwMh,CbiFnxAo,uQlZykWe,NtpGvsIj";

    public static string KEY(int index) => WordAt(Keys, index, nameof(KEY));

    public static string STRING(int index) => WordAt(Strings, index, nameof(STRING));

    private static string WordAt(string list, int index, string listName)
    {
        var words = list.Split(',');
        // KEY(26) gives "aa", the first word after the 26 single letters. KEY(52) is just past the
        // end, so it logs an error and gives "a", the same word as KEY(0).
        if (index >= 0 && index < words.Length) return words[index];
        Log.Error($"^QBEncryptCode->{listName} index {index} out of range^");
        return words[0];
    }
}

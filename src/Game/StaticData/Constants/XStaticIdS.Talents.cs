/*
 * Names the talents of the troops by their index, so that code can ask for one without a bare
 * number. The number inside each name is the troop's id, as in the k_obj_id constants of this
 * class, where 8 is k_obj_id_tuji_man. An index is unique only within its troop, so a talent is
 * identified by troop id and index together. Indices run from 1 to 5, and the four values skipped
 * here are declared beside the projectile ids, because those talents change a projectile.
 */
namespace Convoy.Game;

// Talents of the troops: the index column of STalentTable.
public static partial class XStaticIdS
{
    /// <summary>
    /// Index 1 is also k_talent_9_xinglingaoshou and k_talent_10_qingliechongji, so test the troop
    /// id before the index. That id is a string ("8") while the index is an int.
    /// </summary>
    public const int k_talent_8_bufawenjian = 1;
    public const int k_talent_8_yubeidanjia = 2;
    public const int k_talent_8_liehuofenshen = 3;
    public const int k_talent_8_jiguangmiaoju = 4;
    public const int k_talent_8_shuangbaotai = 5;

    public const int k_talent_9_xinglingaoshou = 1;
    public const int k_talent_9_yishujingjin = 2;
    public const int k_talent_9_miaoshourenxin = 3;
    public const int k_talent_9_xixuejiyin = 4;
    public const int k_talent_9_zhiyu = 5;

    public const int k_talent_10_qingliechongji = 1;
    public const int k_talent_10_huolizhendang = 2;
    public const int k_talent_10_lianfa = 3;
    public const int k_talent_10_minjie = 4;
    public const int k_talent_10_yichan = 5;

    public const int k_talent_21_yiyahuanya = 1;
    public const int k_talent_21_bubingbudui = 2;
    /// <summary>
    /// Index 3 of troop 21 is k_talent_21_yedanzidan, declared with the projectiles, so the step
    /// from 2 to 4 is not a free slot.
    /// </summary>
    public const int k_talent_21_zhuanzhusheji = 4;
    public const int k_talent_21_zhognxingqiangguan = 5;

    public const int k_talent_22_qingliqiangguan = 1;
    public const int k_talent_22_beiyongdanjia = 2;
    /// <summary>
    /// Index 3 of troop 22 is likewise taken, by k_talent_22_qianglizidan.
    /// </summary>
    public const int k_talent_22_sishenzhiyan = 4;
    public const int k_talent_22_shensheshou = 5;

    public const int k_talent_23_huolituijin = 1;
    public const int k_talent_23_jianzhupohuaizhe = 2;
    public const int k_talent_23_tuituji = 3;
    public const int k_talent_23_mabidilei = 4;
    public const int k_talent_23_fangeyiji = 5;

    public const int k_talent_101_chongci = 1;
    public const int k_talent_101_jiandun = 2;
    public const int k_talent_101_xiufu = 3;
    public const int k_talent_101_jianding = 4;
    public const int k_talent_101_wusakeji = 5;

    public const int k_talent_102_huoshe = 1;
    public const int k_talent_102_duili = 2;
    public const int k_talent_102_yiyanghuatan = 3;
    public const int k_talent_102_huoyanxianjing = 4;
    public const int k_talent_102_yanxin = 5;

    public const int k_talent_103_fenjie = 1;
    public const int k_talent_103_feiwuliyong = 2;
    public const int k_talent_103_cuihuaji = 3;
    public const int k_talent_103_shenghuagaizao = 4;
    public const int k_talent_103_loudian = 5;

    public const int k_talent_104_zhanhuoxiongdi = 1;
    public const int k_talent_104_kuodamubiao = 2;
    public const int k_talent_104_ziyuanhuishou = 3;
    public const int k_talent_104_jiesheng = 4;
    public const int k_talent_104_zhenwang = 5;

    public const int k_talent_105_qianxingdashi = 1;
    public const int k_talent_105_poyinyiji = 2;
    public const int k_talent_105_touxijian = 3;
    public const int k_talent_105_xixue = 4;
    public const int k_talent_105_jingying = 5;

    public const int k_talent_106_jiesuan = 1;
    public const int k_talent_106_junhuoku = 2;
    public const int k_talent_106_gaizhuang = 3;
    public const int k_talent_106_cangku = 4;
    public const int k_talent_106_jingyingbujishou = 5;

    /// <summary>
    /// Starts at 2 because index 1 of troop 107 is k_talent_107_duofazidan, among the projectile
    /// ids.
    /// </summary>
    public const int k_talent_107_qiangzhuang = 2;
    public const int k_talent_107_qingdaofu = 3;
    public const int k_talent_107_zhanchangjingyan = 4;
    public const int k_talent_107_bingpizi = 5;

    public const int k_talent_108_jieli = 1;
    public const int k_talent_108_zhenchakuozhang = 2;
    public const int k_talent_108_wanquanbaolu = 3;
    public const int k_talent_108_fanzhencha = 4;
    public const int k_talent_108_cefan = 5;

    public const int k_talent_109_sheshen = 1;
    public const int k_talent_109_fantan = 2;
    public const int k_talent_109_cunhuo = 3;
    public const int k_talent_109_jianyingkuijia = 4;
    public const int k_talent_109_dingjikongju = 5;

    public const int k_talent_110_qiangxiaoyao = 1;
    public const int k_talent_110_youzhiyao = 2;
    public const int k_talent_110_baomingyao = 3;
    public const int k_talent_110_jiantiyao = 4;
    public const int k_talent_110_shenshangxiansu = 5;

    /// <summary>
    /// Troop 111 is the one whose berserk state is tuned by XShuZhi.k_state_kuangbao_per and
    /// k_state_kuangbao_time: it starts at a quarter of its hit points and has a time of 3.5
    /// seconds.
    /// </summary>
    public const int k_talent_111_fangdumianju = 1;
    public const int k_talent_111_wudishijian = 2;
    public const int k_talent_111_kuangren = 3;
    public const int k_talent_111_kuangbaoshaxing = 4;
    public const int k_talent_111_kuangzhanshi = 5;

    public const int k_talent_112_gaizhuangqiangguan = 1;
    /// <summary>
    /// Index 2 of troop 112 is k_talent_112_gaizhuangzidan, so a new talent must not reuse it.
    /// </summary>
    public const int k_talent_112_shenqiangshou = 3;
    public const int k_talent_112_miaozhun = 4;
    public const int k_talent_112_zhendui = 5;

    public const int k_talent_113_tantiaodan = 1;
    public const int k_talent_113_huoyanbudui = 2;
    public const int k_talent_113_dianran = 3;
    public const int k_talent_113_qianglitantiao = 4;
    public const int k_talent_113_baolitantiao = 5;

    /// <summary>
    /// Troop 114 is k_obj_id_yuanlao_man, which summons the troop given by k_call_bing_id_s and is
    /// on the list of troops banned from zombie mode, XShuZhi.k_corpse_fight_ban_bings.
    /// </summary>
    public const int k_talent_114_zhiyuanmingling = 1;
    public const int k_talent_114_renhaimingling = 2;
    public const int k_talent_114_jianshenmingling = 3;
    public const int k_talent_114_shejimingling = 4;
    public const int k_talent_114_jueduibaohu = 5;
}

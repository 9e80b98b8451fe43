import { texts } from './texts';

/** What the sorties say beside their tables. */
export const sorties = texts({
  sorties_floor: ['关卡', 'Floor', 'Ải'],
  sorties_clearOf: ['{0} 第{1}关', '{0}, floor {1}', '{0}, ải {1}'],
  sorties_weakTo: ['弱点：{0}', 'Weak to {0}', 'Sợ {0}'],
  sorties_noSweep: ['获得{0}评分后可扫荡', 'Reach grade {0} to sweep', 'Đạt hạng {0} để càn quét'],
  sorties_moreHunts: [
    '今日次数已用完。花费{0}钻石再战一次？',
    'No fights left today. One more for {0} diamonds?',
    'Hôm nay đã hết lượt. Dùng {0} kim cương để đánh thêm một trận?',
  ],
  fb_madestroy_tips: [
    '1. 每天开放一种猎物，周日全部开放。\n2. 击毁得越快，评分越高，掉落越多。\n3. 获胜后可翻4次牌；周六周日前3次各翻2张。\n4. 获得A评分的关卡可以扫荡。\n5. 猎杀印记可在装备商店使用。',
    '1. A different quarry each day, all of them on Sunday.\n2. The sooner it falls, the better the grade, and the more it drops.\n3. After a victory you turn 4 cards. On weekends the first 3 flips turn two.\n4. Floors with grade A can be swept.\n5. Hunt marks are spent in the equipment shop.',
    '1. Mỗi ngày một con mồi, Chủ nhật mở tất cả.\n2. Hạ càng nhanh, hạng càng cao và rơi càng nhiều.\n3. Thắng được lật thẻ 4 lần. Cuối tuần 3 lượt đầu lật hai thẻ.\n4. Ải đạt hạng A có thể càn quét.\n5. Dấu săn dùng ở cửa hàng trang bị.',
  ],
});

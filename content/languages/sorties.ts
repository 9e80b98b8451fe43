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
  sorties_today: ['今日', 'Today', 'Hôm nay'],
  sorties_toGo: ['还差{0}', '{0} to go', 'Còn {0}'],
  sorties_survive: [
    '十回合后仍有机体站立',
    'A unit still stands after ten rounds',
    'Còn cơ giáp đứng vững sau mười hiệp',
  ],
  sorties_advantage: ['伤害+20%', '+20% damage', '+20% sát thương'],
  drill_locked2: [
    '综合演练通过第20关后开启',
    'Opens after floor 20 of the general drill',
    'Mở sau ải 20 của diễn tập tổng hợp',
  ],
  drill_locked3: [
    '综合演练通过第30关后开启',
    'Opens after floor 30 of the general drill',
    'Mở sau ải 30 của diễn tập tổng hợp',
  ],
  drill_locked4: [
    '综合演练通过第40关后开启',
    'Opens after floor 40 of the general drill',
    'Mở sau ải 40 của diễn tập tổng hợp',
  ],
  sorties_day1: ['一', 'Mon', 'T2'],
  sorties_day2: ['二', 'Tue', 'T3'],
  sorties_day3: ['三', 'Wed', 'T4'],
  sorties_day4: ['四', 'Thu', 'T5'],
  sorties_day5: ['五', 'Fri', 'T6'],
  sorties_day6: ['六', 'Sat', 'T7'],
  sorties_day7: ['日', 'Sun', 'CN'],
  fb_worldboss_tips: [
    '1. 没人能击倒它：每场战斗10回合，只计算伤害。\n2. 它每回合攻击更强。\n3. 当日累计伤害达到标记即可获得奖励。\n4. 每日按累计伤害排名发奖。\n5. 每天4:30至5:00它会离开。',
    '1. Nobody brings it down: a fight lasts 10 rounds, and only damage counts.\n2. It hits harder every round.\n3. The damage of the day adds up. Each mark it passes pays.\n4. Every day ends with rewards by rank.\n5. From 4:30 to 5:00 it is away.',
    '1. Không ai hạ được nó: mỗi trận 10 hiệp, chỉ tính sát thương.\n2. Mỗi hiệp nó đánh mạnh hơn.\n3. Sát thương trong ngày cộng dồn, qua mỗi mốc đều có thưởng.\n4. Mỗi ngày phát thưởng theo hạng.\n5. Từ 4:30 đến 5:00 nó rời đi.',
  ],
  fb_madestroy_tips: [
    '1. 每天开放一种猎物，周日全部开放。\n2. 击毁得越快，评分越高，掉落越多。\n3. 获胜后可翻4次牌；周六周日前3次各翻2张。\n4. 获得A评分的关卡可以扫荡。\n5. 猎杀印记可在装备商店使用。',
    '1. A different quarry each day, all of them on Sunday.\n2. The sooner it falls, the better the grade, and the more it drops.\n3. After a victory you turn 4 cards. On weekends the first 3 flips turn two.\n4. Floors with grade A can be swept.\n5. Hunt marks are spent in the equipment shop.',
    '1. Mỗi ngày một con mồi, Chủ nhật mở tất cả.\n2. Hạ càng nhanh, hạng càng cao và rơi càng nhiều.\n3. Thắng được lật thẻ 4 lần. Cuối tuần 3 lượt đầu lật hai thẻ.\n4. Ải đạt hạng A có thể càn quét.\n5. Dấu săn dùng ở cửa hàng trang bị.',
  ],
});

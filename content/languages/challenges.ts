import { texts, withCompiledChinese } from './texts';

/** Boss and infinite challenge, and the star race. */
export const challenges = texts({
  // Boss and infinite challenge
  '4_activity29': ['最高伤害排行', 'Top damage', 'Hạng sát thương cao nhất'],
  '4_activity30': ['我的排行', 'My rank', 'Hạng của tôi'],
  '4_activity32': ['今日最高伤害：{0}', 'Today’s best damage: {0}', 'Sát thương cao nhất hôm nay: {0}'],
  '7_activity11': [
    '活动结算中，无法挑战',
    'The event is closing, no more challenges',
    'Sự kiện đang tổng kết, không thể khiêu chiến',
  ],
  '7_activity12': ['最高伤害', 'Best damage', 'Sát thương cao nhất'],
  '7_activity13': ['最高伤害：{0}', 'Best damage: {0}', 'Sát thương cao nhất: {0}'],
  '7_activity44': ['挑战加成：{0}', 'Challenge bonus: {0}', 'Cộng thêm khi đấu: {0}'],
  // The star race
  '8_spaceChallenge_1': [
    '活动结束后,将根据星数排行发放排行奖励!',
    'Rank rewards go out when the event ends!',
    'Thưởng xếp hạng được phát khi sự kiện kết thúc!',
  ],
  '8_spaceChallenge_2': ['当前星数', 'Stars', 'Số sao hiện tại'],
  '8_spaceChallenge_3': ['当前排名', 'Rank', 'Hạng hiện tại'],
  '8_spaceChallenge_4': ['当前', 'Now', 'Hiện tại'],
  '8_spaceChallenge_5': ['排名奖励', 'Rank rewards', 'Thưởng xếp hạng'],
  '8_spaceChallenge_6': ['排行榜', 'Rankings', 'Bảng xếp hạng'],
  '8_spaceChallenge_7': ['未上榜', 'Unranked', 'Chưa có hạng'],
  '8_upStarGift_15': ['活动已结束', 'Event over', 'Sự kiện đã kết thúc'],
  ...withCompiledChinese({
    // Boss and infinite challenge
    '5_bossChallenge1': ['Updated every 5 minutes', 'Cập nhật mỗi 5 phút'],
    '5_bossChallenge2': [
      'The event is closing, no more challenges. Over in {0}m {1}s',
      'Sự kiện đang tổng kết, không thể khiêu chiến. Kết thúc sau {0} phút {1} giây',
    ],
    '5_bossChallenge3': ['Today’s reward', 'Thưởng tổng kết hôm nay'],
    '5_bossChallenge4': ['Event ends in: {0}d {1}h', 'Sự kiện kết thúc sau: {0} ngày {1} giờ'],
    '5_bossChallenge5': ['Event ends in: {0}h {1}m', 'Sự kiện kết thúc sau: {0} giờ {1} phút'],
    '5_bossChallenge6': ['Event ends in: {0}m {1}s', 'Sự kiện kết thúc sau: {0} phút {1} giây'],
    '5_infiniteChallenge1': ['Challenge bonus', 'Cộng thêm khi đấu'],
    '5_infiniteChallenge2': [
      'The event is closing, no more challenges. Over in {0}m {1}s',
      'Sự kiện đang tổng kết, không thể khiêu chiến. Kết thúc sau {0} phút {1} giây',
    ],
    '5_infiniteChallenge3': ['Event ends in: {0}d {1}h', 'Sự kiện kết thúc sau: {0} ngày {1} giờ'],
    '5_infiniteChallenge4': ['Event ends in: {0}h {1}m', 'Sự kiện kết thúc sau: {0} giờ {1} phút'],
    '5_infiniteChallenge5': ['Event ends in: {0}m {1}s', 'Sự kiện kết thúc sau: {0} phút {1} giây'],
    '5_infiniteChallenge6': ['Rewards left today: {0}', 'Lượt thưởng còn hôm nay: {0}'],
    '5_infiniteChallenge7': ['My points:', 'Điểm của tôi:'],
    '5_infiniteChallenge8': ['My rank:', 'Hạng của tôi:'],
    '5_infiniteChallenge9': ['Unranked', 'Chưa có hạng'],
    '5_infiniteChallenge10': ['Points:', 'Điểm hiện tại:'],
    '5_infiniteChallenge11': ['Clear the stage before it to unlock', 'Vượt ải trước để mở'],
    '5_infiniteChallenge12': ['First clear', 'Thưởng lần đầu'],
    '5_infiniteChallenge13': ['Clear rewards', 'Thưởng vượt ải'],
  }),
});

import { texts, withCompiledChinese } from './texts';

/** Battles: what stands over them, their statistics and results. */
export const battle = texts({
  // Results
  '3_battleEnd1': ['你可以通过以下方式变强', 'Ways to grow stronger', 'Các cách để mạnh hơn'],
  '3_battleEnd2': ['机体强化', 'Strengthen units', 'Cường hóa cơ giáp'],
  '3_battleEnd3': ['舰队训练', 'Train fleet', 'Huấn luyện hạm đội'],
  '3_battleEnd4': ['游戏攻略', 'Guide', 'Hướng dẫn'],
  '3_battleEnd5': ['获得奖励', 'Rewards', 'Phần thưởng'],
  '3_battleEnd6': ['伤害统计', 'Statistics', 'Thống kê sát thương'],
  '3_battleEnd7': ['返回玩法', 'Back', 'Quay lại'],
  '3_battleEnd8': ['确 定', 'OK', 'Đồng ý'],
  '3_battleEnd9': ['{0}秒后关闭', 'Closes in {0}s', 'Đóng sau {0} giây'],
  '3_battleEnd17': ['还可以进行{0}次翻牌', 'Flips left: {0}', 'Còn {0} lượt lật thẻ'],
  '3_battleEnd18': ['回合数：{0}', 'Rounds: {0}', 'Số hiệp: {0}'],
  '4_FORTRESS19': ['本场伤害', 'This fight', 'Sát thương trận này'],
  '4_FORTRESS20': [
    '累积达到{0}伤害可获得奖励',
    'Deal {0} damage in total for the reward',
    'Đạt tổng {0} sát thương để nhận thưởng',
  ],
  '4_FORTRESS21': ['今日最高伤害：{0}', 'Today’s best: {0}', 'Cao nhất hôm nay: {0}'],
  '7_torvikRoad4': ['下一场', 'Next battle', 'Trận tiếp theo'],
  ui_noRewards: ['本次没有奖励', 'No rewards this time', 'Lần này không có phần thưởng'],
  ui_newRecord: ['新纪录', 'New record', 'Kỷ lục mới'],
  ui_lostByClock: [
    '{0}回合已尽，敌人还站着：这一仗输在时间上。',
    'Out of time: after {0} rounds the enemy still stands.',
    'Hết giờ: sau {0} hiệp, kẻ địch vẫn còn đứng.',
  ],
  ui_lostUnits: ['升级、突破、装备', 'Levels, breakthroughs, gear', 'Cấp, đột phá, trang bị'],
  ui_lostFleet: ['母舰、战术、增援', 'Carrier, tactics, robots', 'Tàu mẹ, chiến thuật, robot'],
  ui_lostGuide: ['参考强力阵容', 'Lineups that work', 'Đội hình mạnh'],
  // What each mode says
  '3_battleEnd14': ['主线 {0}', 'Campaign {0}', 'Chiến dịch {0}'],
  '3_battleEnd15': ['联合作战', 'Joint operation', 'Tác chiến liên hợp'],
  '3_battleEnd16': ['歼灭作战：{0}', 'Annihilation: {0}', 'Tiêu diệt: {0}'],
  '3_battleEnd19': ['位面战争', 'Dimension war', 'Chiến tranh vị diện'],
  '3_battleEnd20': ['日常作战', 'Everyday battle', 'Tác chiến hằng ngày'],
  // Statistics
  '3_battleStatistics1': ['回合数：', 'Rounds:', 'Số hiệp:'],
  '3_battleStatistics2': ['对阵', 'vs', 'Đối đầu'],
  ui_damageDealt: ['输出', 'Damage', 'Sát thương'],
  ui_damageTaken: ['承伤', 'Taken', 'Chịu đòn'],
  ui_healing: ['修复', 'Repair', 'Sửa chữa'],
  // Before and after a battle
  '3_embattle8': ['阵容不满足上阵要求', 'The team doesn’t meet the requirements', 'Đội hình chưa đạt yêu cầu'],
  ui_battleGone: [
    '该战斗已结束，可重新出击',
    'That battle is over. You can fight again',
    'Trận chiến đó đã kết thúc. Bạn có thể xuất kích lại',
  ],
  ui_replayGone: ['该战斗录像已过期', 'That replay isn’t kept anymore', 'Bản ghi trận đấu đó không còn được lưu'],
  // What stands over the battle
  ui_halo: ['阵容光环', 'Lineup halos', 'Hào quang đội hình'],
  ui_noBuffs: ['暂无状态效果', 'No effects', 'Không có hiệu ứng'],
  ui_destroyed: ['已被击毁', 'Destroyed', 'Đã bị hạ'],
  ...withCompiledChinese({
    // Results
    '5_battle1': ['The battle is over', 'Trận chiến đã kết thúc'],
    '5_battle2': ['Another guild member already beat this enemy', 'Địch đã bị thành viên khác hạ'],
    '5_infiniteChallenge14': ['This battle', 'Điểm trận này'],
    '5_pvpQualifying36': ['Best rank reward [{0}]', 'Thưởng hạng cao nhất [{0}]'],
    // What each mode says
    '5_battleStory': ['Story challenge {0}', 'Thử thách cốt truyện {0}'],
    '5_skip1': ['Unlocks at level {0}', 'Mở ở cấp {0}'],
    '5_skip2': ['Unlocks at VIP {0}', 'Mở ở VIP {0}'],
    '5_skip14': ['Unlocks at level 55', 'Mở ở cấp 55'],
    '5_skip11': ['Unlocks at VIP 3', 'Mở ở VIP 3'],
    '5_skip16': ['Unlocks at level 25', 'Mở ở cấp 25'],
    '5_skip13': ['Unlocks at level 30', 'Mở ở cấp 30'],
    // On the stage
    '5_notifyBattleTimeout': ['The sortie failed. Leaving the battle', 'Xuất kích lỗi, rời trận chiến'],
    '5_battleForbidCure': ['Can’t repair', 'Không thể sửa'],
    '5_battleLoadFailed': ['The battle failed to load', 'Tải trận chiến thất bại'],
    // What stands over the battle
    '5_battleStatus': ['Battle status', 'Trạng thái'],
    '5_battleStatus1': ['Rounds left: {0}', 'Còn {0} hiệp'],
    '5_battleStatus2': ['Permanent', 'Vĩnh viễn'],
    '5_battleBtnStatus': ['Status', 'Trạng thái'],
    '5_battleBtnWuzhi': ['Supplies', 'Vật tư'],
    '5_battleRound': ['Round', 'Hiệp'],
    '5_battleQuitTips': [
      'Leaving counts as a defeat and ends this challenge. Leave?',
      'Rời trận sẽ tính là thua và kết thúc lượt khiêu chiến. Bạn chắc chứ?',
    ],
  }),
});

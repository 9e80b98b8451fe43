import { texts, withCompiledChinese } from './texts';

/** Leaderboards. */
export const rankings = texts({
  // The boards by name
  '3_basePrefab12': ['排 行', 'Rankings', 'Xếp hạng'],
  '3_rankTitle4': ['竞技榜', 'Arena', 'Đấu trường'],
  '3_rankTitle5': ['积分赛（本服）', 'Points race (server)', 'Đua điểm (máy chủ)'],
  '3_rankTitle6': ['积分赛（跨服）', 'Points race (cross-server)', 'Đua điểm (liên máy chủ)'],
  '3_rankTitle7': ['堡垒突击', 'Fortress assault', 'Đột kích pháo đài'],
  '3_rankTitle8': ['亚炉走廊', 'Reactor corridor', 'Hành lang Lò Phụ'],
  '3_rankTitle9': ['碳氢走廊', 'Carbon corridor', 'Hành lang Hydrocarbon'],
  '3_rankTitle10': ['晶核走廊', 'Crystal corridor', 'Hành lang Tinh Hạch'],
  '3_rankTitle11': ['束网走廊', 'Beam corridor', 'Hành lang Lưới Quang'],
  '3_rankTitle12': ['时空裂痕', 'Rifts', 'Vết nứt thời không'],
  // All boards
  '3_rankReward1': ['奖励', 'Rewards', 'Phần thưởng'],
  '3_rankReward2': ['虚位以待', 'Vacant', 'Còn trống'],
  '3_rankReward3': ['未达成', 'Not reached', 'Chưa đạt'],
  '3_rankReward4': ['领取', 'Claim', 'Nhận'],
  '3_rankReward5': ['已领取', 'Claimed', 'Đã nhận'],
  '3_rankReward6': ['达成时间：{0}', 'Reached on {0}', 'Đạt vào {0}'],
  '4_activity36': ['我的排名', 'My rank', 'Hạng của tôi'],
  '4_MA27': ['今日已点赞次数', 'Likes today', 'Lượt thích hôm nay'],
  '4_MA28': ['今日点赞次数已用完', 'No likes left today', 'Hôm nay đã hết lượt thích'],
  '4_wish110': ['区服：{0}', 'S{0}', 'S{0}'],
  '4_wish111': ['第{0}层 {1}波', 'Floor {0}, wave {1}', 'Tầng {0}, đợt {1}'],
  '4_wish112': ['未上榜', 'Unranked', 'Chưa có hạng'],
  '7_adventure7': ['战斗力：{0}', 'Power: {0}', 'Lực chiến: {0}'],
  '7_adventure13': ['冒险贡献：{0}', 'Contribution: {0}', 'Cống hiến: {0}'],
  '7_adventure14': ['议会进度：{0}', 'Guild progress: {0}', 'Tiến độ liên minh: {0}'],
  '7_adventure15': [
    '冒险贡献在发奖时直接添加到当期排行榜',
    'Contributions join the current ranking when rewards go out',
    'Cống hiến được cộng vào bảng hiện tại khi phát thưởng',
  ],
  '7_guild172': ['积分：{0}', 'Points: {0}', 'Điểm: {0}'],
  '7_trade34': ['贸易积分', 'Trade score', 'Điểm buôn bán'],
  ...withCompiledChinese({
    // The boards by name
    '5_rankTitleVir': ['Virtual drill', 'Diễn tập ảo'],
    '5_rankTitleRace': ['Growth', 'Phát triển'],
    '5_rankTitleRace1': ['Crystal Core points', 'Điểm Tinh Hạch'],
    '5_rankTitleRace2': ['Sub-Reactor points', 'Điểm Lò Phụ'],
    '5_rankTitleRace3': ['Hydrocarbon points', 'Điểm Hydrocarbon'],
    '5_rankTitleRace6': ['Beam Net points', 'Điểm Lưới Quang'],
    pvpQualifyingRank1: ['Qualifying (bronze)', 'Xếp hạng (Đồng)'],
    pvpQualifyingRank2: ['Qualifying (silver)', 'Xếp hạng (Bạc)'],
    pvpQualifyingRank3: ['Qualifying (gold)', 'Xếp hạng (Vàng)'],
    // All boards
    '5_rankVirValue': ['Floor {0}', 'Ải {0}'],
    '5_likeGold': ['<b><color=#ffea00>+{0} gold</c></b>', 'Nhận <b><color=#ffea00>{0} vàng</c></b>'],
    '5_rankSingle1': ['Score', 'Điểm'],
    '5_rankSingle2': ['My score', 'Điểm của tôi'],
  }),
});

import { texts } from './texts';

/** The arena: what its tables don't name. */
export const arena = texts({
  arena_peak: ['巅峰赛', 'Peak', 'Đỉnh cao'],
  arena_dimension: ['次元赛', 'Dimension', 'Thứ nguyên'],
  arena_eliteIn: ['距比赛开始', 'Begins in', 'Bắt đầu sau'],
  arena_revenge: ['攻破过你的防守', 'Beat your defense', 'Đã phá phòng thủ'],
  arena_visits: [
    '有{0}人挑战了你的防守，积分{1}',
    'Attacks on your defense: {0} ({1} points)',
    'Đội phòng thủ bị tấn công: {0} lượt ({1} điểm)',
  ],
  arena_buyFight: [
    '免费次数已用完，花费{0}钻石再挑战一次？',
    'No free challenges left. Spend {0} diamonds on another one?',
    'Đã hết lượt miễn phí. Dùng {0} kim cương để khiêu chiến thêm?',
  ],
  arena_noReports: ['暂无战报', 'No fights yet', 'Chưa có trận nào'],
  arena_you: ['{0}（你）', '{0} (you)', '{0} (bạn)'],
  arena_takeRung: ['夺取第{0}名', 'Take rung {0}', 'Đoạt hạng {0}'],
  arena_buy: ['购买{0}/{1}', 'Buy {0}/{1}', 'Mua {0}/{1}'],
  arena_buyTitle: ['购买挑战次数', 'More challenges', 'Mua lượt khiêu chiến'],
  arena_seasonEnds: ['赛季剩余：{0}', 'Ends in {0}', 'Kết thúc sau {0}'],
  arena_opensIn: ['{0}后开放挑战', 'Challenges open in {0}', 'Mở khiêu chiến sau {0}'],
  arena_nextSeason: ['{0}后开始新赛季', 'New season in {0}', 'Mùa mới sau {0}'],
  arena_ladderHelp: [
    '1. 排位赛挑战时间为周五5:00至周日23:00。\n2. 战胜名次更高的对手即可与其互换名次。\n3. 每天有5次免费挑战，还可购买更多次数。\n4. 名次足够靠前时可晋级到下一组别，从该组末位开始。\n5. 每天和每周结束时按名次发放奖励，名次会保留到下一周。',
    '1. Places are fought for from Friday 5:00 to Sunday 23:00.\n2. Beat somebody above you, and you trade places.\n3. Five challenges a day are free, more can be bought.\n4. From far enough in front you can be promoted, and begin last in the next group.\n5. Places pay each day and at the end of the week. You keep yours for the next one.',
    '1. Thời gian khiêu chiến từ 5:00 thứ Sáu đến 23:00 Chủ Nhật.\n2. Thắng người xếp trên, hai bên đổi hạng cho nhau.\n3. Mỗi ngày có 5 lượt miễn phí, có thể mua thêm.\n4. Đạt hạng đủ cao có thể thăng nhóm và bắt đầu ở cuối nhóm mới.\n5. Thưởng theo hạng được phát mỗi ngày và cuối tuần. Hạng được giữ sang tuần sau.',
  ],
  mail_elite_purse: ['看台收益', 'From the stands', 'Phần thưởng khán đài'],
  mail_elite_purse_text: [
    '精英赛已结束。您手中的{0}枚支持币已兑换为勋章。',
    'The tournament is over. Your {0} support coins have turned into medals.',
    'Giải đấu đã kết thúc. {0} xu ủng hộ của ngài đã đổi thành huy chương.',
  ],
  arena_look: ['查 看', 'Look', 'Xem'],
  arena_isIn: ['你已入选本届精英赛！', 'You’re in this one!', 'Bạn có mặt ở giải này!'],
  arena_nobodyFights: [
    '现在没有比赛，周三、周六20:00开始',
    'Nobody fights right now. Come back on Wednesday or Saturday at 20:00',
    'Hiện không có trận nào. Hẹn gặp lúc 20:00 thứ Tư và thứ Bảy',
  ],
  arena_fans: ['支持人数：{0}', '{0} behind them', '{0} người ủng hộ'],
  arena_noCoins: ['支持币已用完', 'No support coins left', 'Đã hết xu ủng hộ'],
  arena_leastBet: ['至少投入{0}枚', 'At least {0} coins', 'Ít nhất {0} xu'],
  arena_shoutHint: ['说点好听的', 'Say something kind', 'Nói lời hay nào'],
  arena_noBracket: [
    '64强产生后公布赛程',
    'The bracket stands as soon as there is a top 64',
    'Nhánh đấu sẽ có khi đủ top 64',
  ],
  arena_eliteHelp: [
    '1. 精英赛每周三、周六20:00举行，积分赛前256名自动参赛。\n2. 五轮选拔赛决出64强，之后为淘汰赛，直至决出冠军。\n3. 所有比赛由系统进行，使用你保存的阵容。\n4. 准备阶段可用支持币支持选手，每届获得1000枚，结束后自动兑换为勋章。\n5. 比赛结束后按名次发放奖励。',
    '1. The tournament begins on Wednesday and Saturday at 20:00. The best 256 of the points race take part by themselves.\n2. Five rounds of selection leave 64. From then on, whoever loses is out.\n3. The server fights every match, with the team that you have saved.\n4. During preparation you can support somebody. You get 1,000 coins for each tournament, and what is left turns into medals.\n5. Places pay when it is over.',
    '1. Giải diễn ra 20:00 thứ Tư và thứ Bảy. 256 người đứng đầu đua điểm tự động tham gia.\n2. Năm vòng tuyển chọn còn lại 64 người, sau đó thua là bị loại.\n3. Mọi trận do hệ thống đấu với đội hình bạn đã lưu.\n4. Giai đoạn chuẩn bị có thể ủng hộ tuyển thủ. Mỗi giải có 1.000 xu, phần còn lại đổi thành huy chương.\n5. Thưởng theo hạng khi giải kết thúc.',
  ],
  arena_raceHelp: [
    '1. 每天有5次免费挑战，之后可用钻石再挑战5次。\n2. 战胜积分更高的对手，获得的积分更多；失败会扣除少量积分。\n3. 其他舰长也会挑战你的防守阵容，离线时也会。\n4. 每个赛季持续两周，结束时按排名发放奖励，并保留部分积分进入下个赛季。\n5. 无论胜负，挑战次数都会累计，可开启宝箱。',
    '1. Five challenges a day are free, five more cost diamonds.\n2. Beating somebody with more points brings more. A defeat costs a few.\n3. Other captains attack your defense, too, even while you’re away.\n4. A season lasts two weeks. It pays by rank, and some of your points stay for the next one.\n5. Every challenge counts towards the boxes, won or lost.',
    '1. Mỗi ngày có 5 lượt khiêu chiến miễn phí, 5 lượt nữa tốn kim cương.\n2. Thắng đối thủ nhiều điểm hơn sẽ nhận nhiều hơn. Thua chỉ mất một ít.\n3. Hạm trưởng khác cũng tấn công đội phòng thủ của bạn, kể cả khi bạn vắng mặt.\n4. Một mùa kéo dài hai tuần, trả thưởng theo hạng và giữ lại một phần điểm cho mùa sau.\n5. Thắng hay thua, mỗi lượt đều tính để mở rương.',
  ],
});

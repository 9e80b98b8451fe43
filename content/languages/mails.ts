import { texts } from './texts';

/** Letters of the server. */
export const mails = texts({
  mail_from_fleet: ['舰队后勤部', 'Fleet Logistics', 'Hậu cần hạm đội'],
  mail_welcome: ['欢迎登舰', 'Welcome aboard', 'Chào mừng lên tàu'],
  mail_welcome_text: [
    '{0}舰长：\n您的舱位在B层，咖啡在A层，敌人在外面。附件是一点心意。',
    'Captain {0},\nyour cabin is on deck B, the coffee on deck A, the enemy outside. Please find a little something attached.',
    'Hạm trưởng {0},\nphòng của ngài ở tầng B, cà phê ở tầng A, kẻ địch ở bên ngoài. Gửi kèm chút quà.',
  ],
  mail_compensation: ['维护补偿', 'Compensation', 'Đền bù bảo trì'],
  mail_compensation_text: [
    '感谢您在维护期间的耐心等待。',
    'Thank you for your patience during the maintenance.',
    'Cảm ơn ngài đã kiên nhẫn trong lúc bảo trì.',
  ],
  mail_rank: [
    '{2}您在“{1}”排行榜上位列第{0}名，奖励请查收。',
    '{2} you finished in place {0} of “{1}”. Here is what you have earned.',
    '{2} ngài xếp hạng {0} trên bảng “{1}”. Đây là phần thưởng của ngài.',
  ],
  mail_rank_day: ['昨日', 'Yesterday', 'Hôm qua'],
  mail_rank_season: ['上赛季', 'Last season', 'Mùa vừa rồi'],
  mail_guild: ['议会来信', 'From your guild', 'Thư từ liên minh'],
  mail_guild_text: [
    '联合作战结束，您排名第{0}。',
    'The joint operation is over. You finished in place {0}.',
    'Tác chiến liên hợp kết thúc, ngài xếp hạng {0}.',
  ],
  mail_first_top_up: ['首充后续奖励', 'First top-up: more to come', 'Nạp lần đầu: quà tiếp theo'],
  mail_first_top_up_text: ['说好的，一天一份。', 'As promised, one a day.', 'Như đã hứa, mỗi ngày một phần.'],
  mail_bounty: ['赏金', 'Your bounty', 'Tiền thưởng truy nã'],
  mail_bounty_text: [
    '昨日最高一击：{0}。对方要求更正海报上的照片。',
    'Yesterday’s best hit: {0}. The target asks for a better photo on the notice.',
    'Đòn mạnh nhất hôm qua: {0}. Mục tiêu đòi đổi ảnh đẹp hơn trên cáo thị.',
  ],
  mail_weekly_card: ['周卡来信', 'Weekly Card', 'Thẻ tuần'],
  mail_weekly_card_text: ['第{0}封，共七封。', 'Letter {0} of seven.', 'Lá thư thứ {0} trong bảy lá.'],
  mail_left_behind: ['您落下的东西', 'You left these behind', 'Ngài để quên đồ'],
  mail_left_behind_text: [
    '收摊时发现的，上面写着您的名字。',
    'Found when all was packed up. Your name was on them.',
    'Tìm thấy lúc dọn dẹp. Trên đó có tên ngài.',
  ],
  mail_event_tokens: ['剩下的鱼罐头', 'Leftover fish', 'Cá hộp còn dư'],
  mail_event_tokens_text: [
    '活动结束时还剩{0}个鱼罐头，已按市价收购。',
    'Tins left when the event closed: {0}. We bought the lot, at the market price.',
    'Sự kiện kết thúc khi còn {0} hộp cá. Chúng tôi đã mua lại tất cả.',
  ],
  mail_bag_full: ['机库已满', 'Hangar full', 'Kho cơ giáp đã đầy'],
  mail_bag_full_text: [
    '放不下的机体在附件里，请尽快领取。',
    'The units that didn’t fit are attached. Please collect them soon.',
    'Cơ giáp không đủ chỗ nằm trong đính kèm, hãy nhận sớm.',
  ],

  mail_guild_position: ['新的职位', 'A new position', 'Chức vụ mới'],
  mail_guild_position_text: [
    '{0}任命您为“{1}”的{2}。',
    '{0} has made you {2} of “{1}”.',
    '{0} đã bổ nhiệm ngài làm {2} của “{1}”.',
  ],
  mail_guild_removed: ['离开议会', 'Out of the guild', 'Rời liên minh'],
  mail_guild_removed_text: [
    '您已被移出“{0}”。别处的茶也很好。',
    'You are no longer a member of “{0}”. There is tea elsewhere.',
    'Ngài không còn là thành viên của “{0}”. Nơi khác cũng có trà.',
  ],
  mail_guild_dissolved: ['议会已解散', 'The guild is over', 'Liên minh đã giải tán'],
  mail_guild_dissolved_text: [
    '“{0}”无力支付维护费用，已经解散。',
    '“{0}” could no longer pay its upkeep and has closed its doors.',
    '“{0}” không còn trả nổi phí duy trì và đã đóng cửa.',
  ],
  mail_guild_ended: ['议会已解散', 'The guild is over', 'Liên minh đã giải tán'],
  mail_guild_ended_text: ['{0}解散了“{1}”。', '{0} has dissolved “{1}”.', '{0} đã giải tán “{1}”.'],
  mail_guild_boss: ['联合作战结算', 'A joint operation is over', 'Tổng kết tác chiến liên hợp'],
  mail_guild_boss_text: [
    '联合作战第 {0} 战“{1}”已经结束。您的伤害在议会中排名第 {2}。',
    'The fight against boss {0}, {1}, is over. You finished in place {2} in the guild.',
    'Trận với thủ lĩnh số {0}, {1}, đã kết thúc. Ngài xếp thứ {2} trong liên minh.',
  ],
  mail_guild_week: ['联合作战周排行', 'A week of joint operations', 'Xếp hạng tuần tác chiến liên hợp'],
  mail_guild_week_text: [
    '您的议会本周伤害排名第 {0}。',
    'Your guild finished in place {0} this week.',
    'Liên minh của ngài xếp thứ {0} trong tuần này.',
  ],
  mail_guild_adventure: ['议会冒险结算', 'The guild adventure is over', 'Tổng kết phiêu lưu liên minh'],
  mail_guild_adventure_text: [
    '本周冒险已经结束，您的贡献排名第 {0}。没来得及打开的遗迹宝箱也在这里。',
    'This week’s adventure is over. You finished in place {0} by contribution; relic boxes you left closed are here, too.',
    'Phiêu lưu tuần này đã kết thúc. Cống hiến của ngài xếp thứ {0}; rương di tích chưa mở cũng ở đây.',
  ],
  mail_guild_war: ['时空争夺战结算', 'The guild war is over', 'Tổng kết chiến tranh liên minh'],
  mail_guild_war_text: [
    '本赛季已经结束，您的议会在残骸争夺中排名第 {0}。',
    'The season is over. Your guild finished in place {0} in the fight for the wreck.',
    'Mùa giải đã kết thúc. Liên minh của ngài xếp thứ {0} trong cuộc tranh giành xác tàu.',
  ],
});

import { texts } from './texts';

/** The guild’s boss. */
export const guildBoss = texts({
  '4_guild122': ['结算奖励', 'Final rewards', 'Thưởng tổng kết'],
  '4_guild125': ['攻击支援', 'Attack support', 'Tiếp sức tấn công'],
  guild_bossOwn: ['我的伤害', 'My damage', 'Sát thương của tôi'],
  guild_bossFights: ['今日剩余 {0}/{1} 次', '{0} of {1} fights left today', 'Hôm nay còn {0}/{1} lượt'],
  guild_bossFirst: ['尚未出战', 'You haven’t fought yet', 'Bạn chưa ra trận'],
  guild_bossNobody: [
    '支援下一位出战的成员。',
    'Strengthen whoever fights next.',
    'Tiếp sức cho người ra trận kế tiếp.',
  ],
  guild_bossJoin: ['支 援', 'Join', 'Tiếp sức'],
  guild_bossMembers: ['成 员', 'Members', 'Thành viên'],
  guild_bossGuilds: ['议会周榜', 'Guilds this week', 'Liên minh tuần này'],
  guild_bossLine1: [
    '它很友好，只是对金属过敏。',
    'Friendly, but everything sticks to it.',
    'Thân thiện, nhưng cái gì cũng dính vào nó.',
  ],
  guild_bossLine2: [
    '它吃废铁、炉渣和截止日期。',
    'It eats scrap, slag and deadlines.',
    'Nó ăn sắt vụn, xỉ lò và cả hạn chót.',
  ],
  guild_bossLine3: [
    '没人记得它什么时候开始站在这里。',
    'Nobody remembers when it came down here.',
    'Chẳng ai nhớ nó xuống đây từ bao giờ.',
  ],
});

import { texts } from './texts';

/** What the server's own captains write: to everybody, in their guild, and as answers. */
export const talk = texts({
  talk_server_1: [
    '裂痕终于有个区域满星了。修理账单上也全是星号。',
    'All stars in a rift at last. The repair bill has stars, too.',
    'Cuối cùng cũng đủ sao một vết nứt. Hóa đơn sửa chữa cũng đầy dấu sao.',
  ],
  talk_server_2: [
    '你们的机库也有股烤面包味吗？',
    'Does anybody else’s hangar smell of toast?',
    'Nhà chứa của mọi người có mùi bánh mì nướng không?',
  ],
  talk_server_3: [
    '小技巧：防卫机体站前排，别的站它后面。',
    'A tip: defense in front, everybody else behind it.',
    'Mẹo nhỏ: phòng vệ đứng trước, còn lại nấp sau lưng.',
  ],
  talk_server_4: [
    '在北边卖了三十座钟。总算准时了一回。',
    'Sold thirty clocks up north. On time, for once.',
    'Bán được ba mươi cái đồng hồ ở phía bắc. Cuối cùng cũng đúng giờ.',
  ],
  talk_server_5: [
    '虚拟演练第一名到底是谁？替朋友问的。',
    'Who is first in the virtual drill? Asking for a friend.',
    'Ai đứng đầu diễn tập ảo vậy? Hỏi giùm bạn thôi.',
  ],
  talk_server_6: [
    '免费建造又好了。我的坏运气也准备好了。',
    'The free build is ready again. So is my bad luck.',
    'Lượt chế tạo miễn phí đã sẵn sàng. Vận xui của tôi cũng vậy.',
  ],
  talk_server_7: [
    '黑擎放后排。信我。',
    'Black Engine in the back row. Trust me.',
    'Hắc Động Cơ để hàng sau. Tin tôi đi.',
  ],
  talk_server_8: [
    '打机动堡垒记得带修复。它一回合比一回合凶。',
    'Bring repair to the mobile fortress. It gets angrier each round.',
    'Đánh pháo đài di động nhớ mang cơ giáp sửa chữa. Càng đánh nó càng dữ.',
  ],
  talk_server_9: ['车间向大家问好。', 'The workshop says hello.', 'Xưởng gửi lời chào mọi người.'],
  talk_server_10: [
    '刚突破了等级上限，接着就撞了墙。',
    'Broke through the level cap, and straight into a wall.',
    'Vừa đột phá giới hạn cấp xong thì đâm thẳng vào tường.',
  ],
  talk_server_11: [
    '有人没交手续费就打赢审计官了吗？',
    'Has anybody beaten the Auditor without paying the fee?',
    'Có ai thắng Kiểm Toán Viên mà không phải nộp phí chưa?',
  ],
  talk_server_12: [
    '母舰学会了新技能。船员领到了新头盔。',
    'My carrier has a new skill. The crew has new helmets.',
    'Tàu mẹ của tôi có kỹ năng mới. Thủy thủ đoàn có mũ bảo hiểm mới.',
  ],
  talk_server_13: [
    '派遣的机体带回来一盆仙人掌。谁也不肯说原因。',
    'My units came back from a mission with a cactus. Nobody will say why.',
    'Cơ giáp đi phái cử về mang theo một chậu xương rồng. Không ai chịu nói lý do.',
  ],
  talk_server_14: [
    '金币又不够了。好在装备很好看。',
    'Short of gold again. Lovely equipment, though.',
    'Lại thiếu vàng. Được cái trang bị đẹp.',
  ],
  talk_server_15: [
    '四星机体被低估了。它们从不抱怨。',
    'Four-star units are underrated. They never complain.',
    'Cơ giáp bốn sao bị đánh giá thấp. Chúng chẳng bao giờ than vãn.',
  ],
  talk_server_16: [
    '竞技技巧：先看对面的阵容，再看自己的。',
    'Arena tip: look at their team first, then at yours.',
    'Mẹo đấu trường: xem đội hình đối thủ trước, rồi mới xem của mình.',
  ],
  talk_server_17: [
    '卖我这桶油的那位：这是汤。',
    'To whoever sold me this oil: it is soup.',
    'Gửi người bán cho tôi thùng dầu này: đây là súp.',
  ],
  talk_server_18: [
    '排行榜第九十九名。我打印出来了。',
    'Rank 99 in the rankings. I printed it out.',
    'Hạng 99 trên bảng xếp hạng. Tôi đã in ra rồi.',
  ],

  talk_guild_1: ['今天的捐献已交。', 'Donated for today.', 'Hôm nay tôi đã quyên góp.'],
  talk_guild_2: ['首领还站着。我没站住。', 'The boss still stands. I don’t.', 'Thủ lĩnh vẫn đứng vững. Tôi thì không.'],
  talk_guild_3: [
    '谁有空打联合作战？还差一点点。',
    'Who has a joint operation left? We are nearly there.',
    'Ai còn lượt tác chiến liên hợp? Sắp xong rồi.',
  ],
  talk_guild_4: [
    '议会旗洗过了。颜色大致没变。',
    'Washed the guild’s flag. Most of the colors stayed.',
    'Đã giặt cờ liên minh. Màu gần như còn nguyên.',
  ],
  talk_guild_5: [
    '周常任务做完了。我去躺会儿。',
    'Weekly tasks done. I’m going to lie down.',
    'Xong nhiệm vụ tuần. Tôi đi nằm đây.',
  ],
  talk_guild_6: ['公告我读了。两遍。', 'I have read the notice. Twice.', 'Tôi đã đọc thông báo. Hai lần.'],
  talk_guild_7: ['谁把茶壶留在大厅了？', 'Who left a teapot in the hall?', 'Ai để quên ấm trà ở sảnh vậy?'],
  talk_welcome_1: ['欢迎新舰长！', 'Welcome, new captain!', 'Chào mừng hạm trưởng mới!'],
  talk_welcome_2: [
    '欢迎！左边第三个机位是空的。',
    'Welcome! The third bay on the left is free.',
    'Chào mừng! Ô thứ ba bên trái còn trống.',
  ],
  talk_welcome_3: [
    '又来一位！我去多烧点水。',
    'One more! I’ll put the kettle on.',
    'Thêm một người! Để tôi đun thêm nước.',
  ],

  talk_hello_1: ['你好！', 'Hello!', 'Chào bạn!'],
  talk_hello_2: [
    '你好，舰长。机库一切正常。',
    'Hello, captain. All quiet in the hangar.',
    'Chào hạm trưởng. Nhà chứa vẫn yên ổn.',
  ],
  talk_hello_3: ['嗨！正在给机体上油。', 'Hi! I’m just oiling a unit.', 'Chào! Tôi đang tra dầu cho cơ giáp.'],
  talk_arena_1: [
    '竞技里见。我会留手的。大概。',
    'See you in the arena. I’ll be gentle. Probably.',
    'Hẹn gặp ở đấu trường. Tôi sẽ nhẹ tay. Chắc vậy.',
  ],
  talk_arena_2: [
    '那一场我的后排睡着了。',
    'My back row was asleep in that fight.',
    'Trận đó hàng sau của tôi ngủ gật.',
  ],
  talk_aboutGuild_1: [
    '议会的事得问会长。',
    'Guild matters are for the leader.',
    'Chuyện liên minh thì hỏi hội trưởng nhé.',
  ],
  talk_aboutGuild_2: [
    '好议会有三样：捐献、首领、好茶。',
    'A good guild has three things: donations, a boss, tea.',
    'Liên minh tốt cần ba thứ: quyên góp, thủ lĩnh và trà.',
  ],
  talk_thanks_1: ['不客气！', 'You’re welcome!', 'Không có gì!'],
  talk_thanks_2: ['小事。下次换你。', 'Any time. Next time it’s your turn.', 'Chuyện nhỏ. Lần sau tới lượt bạn.'],
  talk_other_1: ['得先看看手册。', 'I’d have to look that up in the manual.', 'Cái đó tôi phải xem lại sổ tay đã.'],
  talk_other_2: ['正在战斗，回头聊！', 'In the middle of a fight. Talk later!', 'Đang đánh dở. Nói chuyện sau nhé!'],
  talk_other_3: ['有道理。', 'Fair point.', 'Có lý.'],
});

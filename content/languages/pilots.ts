/*
 * Holds the words about pilots in three languages: stories and spoken lines, bond descriptions,
 * screen labels, and the sentences for the special bonus at each star. A Text is a tuple in the
 * order Chinese, English, Vietnamese, and code that takes one apart relies on that order. Three of
 * the groups are written out by hand and go through texts; the fourth is built at import from the
 * rows of pilot_star, so its limits follow the table. All four are then spread into one flat
 * record, which means that their keys share a single namespace.
 */
import { pilot_star } from '../tables/pilots';
import { type Text, texts } from './texts';

/**
 * Where each pilot comes from, and what they say. A line has the name of its clip: 1 and 2 as they board and in battle,
 * 3 and 4 when somebody asks.
 */
const people = texts({
  pilot_7001_story: [
    '毕业考试的题目是“安全降落”。塔玛先把考官的机体救了下来，才想起自己的还在天上。成绩：满分，外加一张罚单。老邓替她付了罚单，至今还留着收据。',
    'Her final exam was called “Safe Landing”. Tamar first caught the examiner’s unit, then remembered that her own was still up there. Full marks, and a fine. Old Deng paid the fine and keeps the receipt.',
    'Đề thi tốt nghiệp của cô là “Hạ cánh an toàn”. Tamar đỡ cơ giáp của giám khảo trước, rồi mới nhớ ra máy của mình vẫn còn trên trời. Điểm tối đa, kèm một phiếu phạt. Lão Đặng nộp phạt hộ và còn giữ biên lai.',
  ],
  pilot_7001_1: ['我来！我来！', 'Me! Let me!', 'Để tôi! Để tôi!'],
  pilot_7001_2: [
    '这招书上没有，我查过了。',
    'That one isn’t in the book. I looked.',
    'Chiêu này sách không có đâu. Tôi tra rồi.',
  ],
  pilot_7001_3: [
    '说明书？我看完封面了。',
    'The manual? I’ve read the cover.',
    'Sách hướng dẫn à? Tôi đọc xong cái bìa rồi.',
  ],
  pilot_7001_4: [
    '师父说慢点飞。他没说具体多慢。',
    'Deng says to fly slower. He never says how slow.',
    'Sư phụ bảo bay chậm thôi. Nhưng không nói chậm cỡ nào.',
  ],

  pilot_7002_story: [
    '第一次退休，他钓了两天鱼；第二次，钓了一天；第三次，他在湖边修好了别人的船，顺便参了军。欢送会上的蛋糕一直是同一个，只改日期。',
    'The first time he retired, he fished for two days. The second time, for one. The third time he mended somebody’s boat at the lake and was back in uniform by evening. The farewell cake is always the same one; they only change the date.',
    'Lần đầu nghỉ hưu, ông câu cá hai ngày. Lần hai, một ngày. Lần ba, ông sửa thuyền giúp người ta bên hồ, đến tối đã lại mặc quân phục. Bánh chia tay vẫn là cái bánh cũ, chỉ đổi ngày.',
  ],
  pilot_7002_1: ['膝盖说要下雨。', 'My knee says rain.', 'Đầu gối tôi bảo sắp mưa.'],
  pilot_7002_2: [
    '年轻人，看好了，只演示一遍。',
    'Watch closely. My back allows this once.',
    'Nhìn kỹ nhé. Lưng tôi chỉ cho làm một lần.',
  ],
  pilot_7002_3: ['这是最后一次。又一次。', 'This is my last tour. Again.', 'Đây là chuyến cuối. Lại một lần nữa.'],
  pilot_7002_4: [
    '我的第一台机体，现在在博物馆里。我去看它要买票。',
    'My first unit is in a museum. They make me buy a ticket.',
    'Cơ giáp đầu tiên của tôi nằm trong bảo tàng. Tôi vào thăm phải mua vé.',
  ],

  pilot_7003_story: [
    '她拿过三次环带大奖赛冠军，其中一次还在赛道上。维佳加入舰队，是因为这里没有限速牌。第二天就有了。牌子在她的舱门上。',
    'She has won the Belt Grand Prix three times, once while on the track. Vika joined the fleet because it had no speed limit. It got one the next day. The sign hangs on her cockpit.',
    'Cô ba lần vô địch giải Vành Đai, trong đó một lần còn ở trên đường đua. Vika gia nhập hạm đội vì ở đây không có biển hạn chế tốc độ. Hôm sau thì có. Tấm biển treo trên buồng lái của cô.',
  ],
  pilot_7003_1: ['坐稳。算了，来不及了。', 'Hold on. Never mind, too late.', 'Bám chắc. Thôi, muộn rồi.'],
  pilot_7003_2: [
    '刹车是给没想好的人用的。',
    'Brakes are for people with doubts.',
    'Phanh là để cho người còn phân vân.',
  ],
  pilot_7003_3: [
    '明医生说我要休息。我开得更快，就能早点休息。',
    'Minh says I need rest. If I fly faster, I rest sooner.',
    'Bác sĩ Minh bảo tôi cần nghỉ. Bay nhanh hơn thì được nghỉ sớm hơn.',
  ],
  pilot_7003_4: [
    '漆没花，是赛车条纹。',
    'Those aren’t scratches. Those are stripes.',
    'Đó không phải vết xước. Đó là sọc đua.',
  ],

  pilot_7004_story: [
    '他原本给人看病，后来发现机体不会谎报熬夜。明医生给每台机体都建了病历，过敏史一栏多半写着“导弹”。维佳的病历单独放一个柜子。',
    'He used to treat people, until he noticed that units never lie about their sleep. Doctor Minh keeps a file on each of them; under allergies most of them have “missiles”. Vika’s own file takes up a cabinet.',
    'Ông vốn chữa bệnh cho người, rồi nhận ra cơ giáp không bao giờ nói dối về chuyện thức khuya. Bác sĩ Minh lập bệnh án cho từng máy; mục dị ứng đa phần ghi “tên lửa”. Bệnh án của Vika chiếm riêng một tủ.',
  ],
  pilot_7004_1: [
    '可能会有一点疼。对方。',
    'This may hurt a little. Them, I mean.',
    'Có thể hơi đau một chút. Ý tôi là bên kia.',
  ],
  pilot_7004_2: ['深呼吸，上护盾。', 'Breathe in. Shields up.', 'Hít sâu. Bật lá chắn.'],
  pilot_7004_3: [
    '一天三次，饭后开火。',
    'Three times a day, after meals. The cannon.',
    'Ngày ba lần, sau bữa ăn. Bắn pháo ấy.',
  ],
  pilot_7004_4: [
    '你上次吃蔬菜是哪一年？',
    'In which year did you last eat a vegetable?',
    'Lần cuối hạm trưởng ăn rau là năm nào?',
  ],

  pilot_7005_story: [
    '鸦羽的履历有四页，三页半被涂黑，剩下半页是咖啡渍。他只申请过一次调动：从夜班调到更晚的夜班。磐石替他签了字，因为窗口当时没有别人醒着。',
    'Corvin’s record has four pages. Three and a half are blacked out, and the rest is coffee. He has asked for one transfer in his life: from the night shift to a later one. Rocha signed it. Nobody else was awake.',
    'Hồ sơ của Corvin có bốn trang. Ba trang rưỡi bị bôi đen, phần còn lại là vết cà phê. Cả đời anh chỉ xin chuyển một lần: từ ca đêm sang ca đêm muộn hơn. Rocha ký cho anh. Lúc đó không còn ai khác thức.',
  ],
  pilot_7005_1: ['关灯。', 'Lights off.', 'Tắt đèn.'],
  pilot_7005_2: [
    '他们不会看见的。连报告也不会有。',
    'They won’t see it. Neither will the report.',
    'Chúng sẽ không thấy. Báo cáo cũng không.',
  ],
  pilot_7005_3: [
    '早上好？我不承认有这种东西。',
    'Good morning? I don’t recognize those.',
    'Chào buổi sáng? Tôi không công nhận thứ đó.',
  ],
  pilot_7005_4: ['第六杯。今天算少的。', 'My sixth cup. A quiet day.', 'Cốc thứ sáu. Hôm nay thế là ít.'],

  pilot_7006_story: [
    '在三号峡谷，磐石一个人守了十九个小时。敌军最后派人来问他到底要什么。他要了一把椅子。他们给了。峡谷至今是我们的，椅子是他的。',
    'At Canyon Three, Rocha held the line alone for nineteen hours. In the end the enemy sent somebody to ask what he wanted. He wanted a chair. They brought one. The canyon is still ours; the chair is his.',
    'Ở Hẻm Núi Số Ba, Rocha một mình giữ trận mười chín tiếng. Cuối cùng địch cử người sang hỏi rốt cuộc anh muốn gì. Anh muốn một cái ghế. Họ mang sang. Hẻm núi đến nay vẫn là của ta; cái ghế là của anh.',
  ],
  pilot_7006_1: ['我就站这儿。', 'I’ll stand here.', 'Tôi đứng đây.'],
  pilot_7006_2: ['不。', 'No.', 'Không.'],
  pilot_7006_3: [
    '倒车挡还没修。不急。',
    'The reverse gear is still broken. No hurry.',
    'Số lùi vẫn chưa sửa. Không vội.',
  ],
  pilot_7006_4: ['鸦羽话太多。', 'Corvin talks too much.', 'Corvin nói nhiều quá.'],

  pilot_7007_story: [
    '六十二次胜利，零份报告。伊尔莎曾为躲开一张表格，绕敌军基地飞了两圈，顺手把基地端了。表格还在等她签字。百里说，它有时会叹气。',
    'Sixty-two victories, no reports. Ilsa once flew twice around an enemy base to avoid a form, and took the base while she was there. The form still waits for her signature. Baili says that it sighs at times.',
    'Sáu mươi hai trận thắng, không một bản báo cáo. Có lần để trốn một tờ đơn, Ilsa bay hai vòng quanh căn cứ địch, tiện tay chiếm luôn. Tờ đơn vẫn đang chờ chữ ký. Bách Lý bảo thỉnh thoảng nó thở dài.',
  ],
  pilot_7007_1: ['六十三。', 'Sixty-three.', 'Sáu mươi ba.'],
  pilot_7007_2: ['谁来记一下？反正不是我。', 'Somebody write that down. Not me.', 'Ai đó ghi lại đi. Không phải tôi.'],
  pilot_7007_3: ['你手里拿的是表格吗？', 'Is that a form in your hand?', 'Hạm trưởng cầm tờ đơn trên tay đấy à?'],
  pilot_7007_4: ['告诉他们我在飞。', 'Tell them I’m flying.', 'Bảo họ là tôi đang bay.'],

  pilot_7008_story: [
    '百里说反应堆会唱歌，工程部不信，直到他隔着三层甲板指出第七炉走了调。那里果然有一道裂纹。现在工程部每周请他听一次，他每周点一次歌。',
    'Baili says that the reactors sing. Engineering laughed, until he told them through three decks that number seven was flat. It had a crack. Now they ask him to listen once a week, and once a week he makes a request.',
    'Bách Lý nói lò phản ứng biết hát. Phòng kỹ thuật cười, cho đến khi anh đứng cách ba tầng boong mà chỉ ra lò số bảy lạc giọng. Ở đó có một vết nứt thật. Giờ mỗi tuần họ mời anh nghe một lần, và mỗi tuần anh yêu cầu một bài.',
  ],
  pilot_7008_1: ['听，副歌要来了。', 'Listen. Here comes the chorus.', 'Nghe kìa. Sắp đến điệp khúc.'],
  pilot_7008_2: ['它今天心情很好。', 'It’s in a good mood today.', 'Hôm nay nó vui lắm.'],
  pilot_7008_3: [
    '小声点，九号炉在午睡。',
    'Softly. Number nine is taking a nap.',
    'Khẽ thôi. Lò số chín đang ngủ trưa.',
  ],
  pilot_7008_4: [
    '你的机体想你了。它没说，是哼的。',
    'Your unit misses you. It didn’t say so. It hummed.',
    'Cơ giáp nhớ hạm trưởng đấy. Nó không nói, nó ngân nga.',
  ],
});

/**
 * The percentages stand in the sentences as plain text, with no slot like {0} to fill, so nothing
 * here ties them to the bonus that is really given. Whoever changes a bond has to edit its figure
 * once per language: 5% in the four lines for the pairs, 10% in the line for the partner's stars.
 * The pair lines speak of attack growth and the star line of HP growth, so one pattern with only
 * the number swapped wouldn't cover both.
 */
const bonds = texts({
  pilot_bond_1: ['师徒：攻击成长+5%', 'Teacher and student: attack growth +5%', 'Thầy trò: tăng trưởng tấn công +5%'],
  pilot_bond_2: [
    '赛车手与医生：攻击成长+5%',
    'Racer and doctor: attack growth +5%',
    'Tay đua và bác sĩ: tăng trưởng tấn công +5%',
  ],
  pilot_bond_3: [
    '夜班搭档：攻击成长+5%',
    'Night shift partners: attack growth +5%',
    'Bạn trực đêm: tăng trưởng tấn công +5%',
  ],
  pilot_bond_4: ['双王牌：攻击成长+5%', 'Two aces: attack growth +5%', 'Hai át chủ bài: tăng trưởng tấn công +5%'],
  pilot_bond_star: [
    '搭档达到3星：耐久成长+10%',
    'Partner at 3 stars: HP growth +10%',
    'Đồng đội đạt 3 sao: tăng trưởng độ bền +10%',
  ],
});

/**
 * {0} and {1} are numbered slots, so a translation may move them within its sentence but has to
 * use the same numbers as the other two: “{0} / {1}” takes two values in every language. Some
 * entries are nothing but a slot with or without a sign, such as '6_pilot_10014' and
 * '6_pilot_10015', and read alike in all three. '6_pilot_10016' and '6_pilot_10017' differ only in
 * color; each closes its color tag and ends in a line break, so several of them can be put one
 * after another. Without the break they would run together on one line.
 */
const screens = texts({
  // Their screens
  '6_pilot_10001': ['解 锁', 'Unlock', 'Mở khóa'],
  '6_pilot_10002': ['机师招募', 'Recruit', 'Chiêu mộ'],
  '6_pilot_10003': ['收集进度：{0} / {1}', 'Collected: {0} / {1}', 'Thu thập: {0} / {1}'],
  '6_pilot_10004': ['当前星级最高可升至{0}级', 'Level cap at these stars: {0}', 'Cấp tối đa ở sao hiện tại: {0}'],
  '6_pilot_10005': ['升级增幅', 'Growth', 'Tăng trưởng'],
  '6_pilot_10006': ['机师强化', 'Train pilot', 'Cường hóa phi công'],
  '6_pilot_10008': ['升级消耗', 'Cost', 'Chi phí nâng cấp'],
  '6_pilot_10009': ['升 级', 'Level up', 'Nâng cấp'],
  '6_pilot_10010': ['机师升星', 'Star up', 'Tăng sao phi công'],
  '6_pilot_10011': ['此机师最高可升至{0}星', 'This pilot can reach {0} stars', 'Phi công này đạt tối đa {0} sao'],
  '6_pilot_10013': ['机 师', 'Pilots', 'Phi công'],
  '6_pilot_10014': ['{0}', '{0}', '{0}'],
  '6_pilot_10015': ['+{0}', '+{0}', '+{0}'],
  '6_pilot_10016': [
    '<color=#B9DF1B>◆ {0}</color>\n',
    '<color=#B9DF1B>◆ {0}</color>\n',
    '<color=#B9DF1B>◆ {0}</color>\n',
  ],
  '6_pilot_10017': [
    '<color=#959595>◆ {0}</color>\n',
    '<color=#959595>◆ {0}</color>\n',
    '<color=#959595>◆ {0}</color>\n',
  ],
  '6_pilot_10018': ['升 星', 'Star up', 'Tăng sao'],
  '6_pilot_10019': ['升 级', 'Level up', 'Nâng cấp'],
  '6_pilot_10020': ['{0}：', '{0}:', '{0}:'],
  '6_pilot_10021': ['全属性成长 +{0}', 'All growth +{0}', 'Tăng trưởng +{0}'],
  '6_pilot_10022': [
    '机师达到{0}星后可继续升级',
    'Reach {0} stars to level further',
    'Phi công cần đạt {0} sao để nâng cấp tiếp',
  ],
  '6_pilot_10023': ['升级成功', 'Level up complete', 'Nâng cấp thành công'],
  '6_pilot_10025': [
    '{0} <color=#B9DF1B>({1})</color> {2}',
    '{0} <color=#B9DF1B>({1})</color> {2}',
    '{0} <color=#B9DF1B>({1})</color> {2}',
  ],
  '6_pilot_10026': ['{0}', '{0}', '{0}'],
  '7_pilot1': ['机师技能', 'Pilot skill', 'Kỹ năng phi công'],
  '7_pilot2': ['特殊加成', 'Special bonus', 'Hiệu ứng đặc biệt'],
  '7_pilot3': ['机师羁绊', 'Bonds', 'Liên kết phi công'],
  '7_pilot4': ['解锁物品', 'To unlock', 'Để mở khóa'],
  '7_pilot5': ['机师列表', 'Pilots', 'Danh sách phi công'],
  '7_pilot6': ['技能', 'Skill', 'Kỹ năng'],
  '7_pilot7': ['上阵机体', 'Unit', 'Cơ giáp'],
  '7_pilot8': ['操作', 'Action', 'Thao tác'],
  '7_pilot9': ['本机机师', 'This unit’s pilot', 'Phi công cơ giáp này'],
  '7_pilot10': ['请上阵一个机师', 'Put a pilot aboard', 'Hãy chọn một phi công'],
  '7_pilot11': ['{0}级解锁', 'Lv.{0}', 'Cấp {0}'],
  '7_pilot12': ['机体达到{0}级后可上阵机师', 'Pilots board at unit level {0}', 'Cơ giáp đạt cấp {0} để có phi công'],
  '7_pilot13': ['可上阵', 'Board', 'Có thể lên'],
  '7_pilot14': [
    '机师可以在战斗中为其驾驶的机体提供其独有的机师技能。',
    'A pilot brings a skill of their own to the unit they fly.',
    'Phi công mang kỹ năng riêng cho cơ giáp họ điều khiển.',
  ],
  '7_pilot18': ['没有空闲的机师', 'No pilot is free', 'Không có phi công rảnh'],
  '7_pilot19': ['培养', 'Train', 'Huấn luyện'],
  '7_pilot20': ['下阵', 'Leave', 'Rời máy'],
  ui_pilots: ['机 师', 'Pilots', 'Phi công'],
  ui_board: ['上 阵', 'Board', 'Lên máy'],
});

/** By what the bonus counts. */
const specials: Record<number, Text> = {
  1: [
    '综合演练每到达4关，全体机体攻击提升',
    'All units gain attack for every 4 drill floors reached',
    'Mỗi 4 ải diễn tập đã tới, mọi cơ giáp tăng tấn công',
  ],
  4: [
    '每登录7天，全体机体耐久提升',
    'All units gain HP for every 7 days you log in',
    'Mỗi 7 ngày đăng nhập, mọi cơ giáp tăng độ bền',
  ],
  6: [
    '积分赛每胜10场，全体机体攻击提升',
    'All units gain attack for every 10 points race wins',
    'Mỗi 10 trận thắng đua điểm, mọi cơ giáp tăng tấn công',
  ],
  7: [
    '每完成5次紫色及以上派遣，全体机体装甲提升',
    'All units gain armor for every 5 purple missions or better',
    'Mỗi 5 nhiệm vụ phái cử tím trở lên, mọi cơ giáp tăng giáp',
  ],
  8: [
    '每完成5次橙色及以上研发，全体机体耐久提升',
    'All units gain HP for every 5 times you research orange data or better',
    'Mỗi 5 nghiên cứu dữ liệu cam trở lên, mọi cơ giáp tăng độ bền',
  ],
};

/** Each star lets it count more often. */
const ofStars = pilot_star.map(({ desc, effect_type, max_num }): [string, Text] => {
  // Every effect_type that occurs in pilot_star needs an entry in specials, which has 1, 4, 6, 7
  // and 8. The Record type promises a Text for any number, so the compiler needn't object to a
  // missing one; the destructuring would then throw a TypeError while this module loads, and
  // whatever imports it would fail too. Add the sentence to specials before a row with a new
  // effect_type goes into the table. The steps in those sentences, such as 4 floors or 7 days, are
  // typed out and don't come from the row.
  const [cn, en, vi] = specials[effect_type];
  // The row's desc becomes the key, and only max_num goes into the words. A row with effect_type 4
  // and max_num 3 gives “All units gain HP for every 7 days you log in, up to 3 times”. Rows of
  // one effect_type thus share the sentence and differ in its ending. The sentences in specials
  // carry no full stop, since this ending is attached to them directly; Chinese gets its own wide
  // comma and no space. Two rows may share a desc only if their words are the same, as the later
  // one replaces the earlier.
  return [desc, [`${cn}，最多${max_num}次`, `${en}, up to ${max_num} times`, `${vi}, tối đa ${max_num} lần`]];
});

/**
 * Later spreads win: a desc from the table that equals a key of people, bonds or screens would
 * silently replace the text written there, so the names in pilot_star have to stay apart from
 * those. The same goes for a key used in two of the written groups. Object.fromEntries turns the
 * pairs into a record whose keys are known only at run time, which the annotation with plain
 * string keys allows for. The price is that a mistyped key can pass the type check and yield
 * undefined when it is looked up.
 */
export const pilots: Record<string, Text> = { ...people, ...bonds, ...screens, ...Object.fromEntries(ofStars) };

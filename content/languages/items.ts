/*
 * Builds the texts of the items in three languages, partly written out by hand and partly composed
 * from other names. The handwritten tables come first: things, makers, pieces and chips. The loops
 * after them read those tables and units, take item ids from the helpers of itemIds and write the
 * composed names into made. All of this runs once, while the module loads, so a table has to stand
 * above the loop that reads it. The export merges four maps with made last, so a composed name
 * would replace a handwritten one under the same key.
 */
import { cast } from '../cast';
import { chipId, dossierOf, equipmentId, fragmentOf, sealedFrameOf, standInOf } from '../itemIds';
import { range } from '../rows';
import { type Text, texts } from './texts';
import { units } from './units';

/**
 * A name sits under item_ plus the id, its description under the same key with _text. Four
 * descriptions carry a word instead of an id, such as item_fragment_text: they are worded for a
 * whole kind of item, because the loops below compose names only and add no description for each
 * id. The pilot_ names serve twice, as texts of their own and as the source of the dossier names.
 * Amounts such as the 50 EXP in item_1031_text are plain words, so a changed amount has to be
 * edited in all three languages. Entries need no numeric order, as index.ts sorts the keys.
 */
const things = texts({
  // currencies
  item_1: ['舰长经验', 'Captain EXP', 'Kinh nghiệm hạm trưởng'],
  item_1_text: ['提升舰长等级。', 'Raises your captain level.', 'Tăng cấp hạm trưởng.'],
  item_2: ['金币', 'Gold', 'Vàng'],
  item_2_text: ['哪里都收，哪里都不够。', 'Accepted everywhere. Enough nowhere.', 'Ở đâu cũng nhận, ở đâu cũng thiếu.'],
  item_3: ['钻石', 'Diamonds', 'Kim cương'],
  item_3_text: [
    '建造、补给、加速，都认它。',
    'Buys builds, supplies and other people’s time.',
    'Mua được lượt chế tạo, tiếp tế và cả thời gian của người khác.',
  ],
  item_4: ['战斗数据', 'Combat data', 'Dữ liệu chiến đấu'],
  item_4_text: ['机体升级所需。', 'Units learn from it and level up.', 'Dùng để nâng cấp cơ giáp.'],
  item_5: ['派遣能源', 'Dispatch energy', 'Năng lượng phái cử'],
  item_5_text: [
    '派机体出任务要用它。放着不管，它自己会涨。',
    'Sends units out on missions. Left alone, it grows back.',
    'Dùng để phái cơ giáp làm nhiệm vụ. Cứ để yên, nó tự hồi.',
  ],
  item_6: ['议会功勋', 'Guild merit', 'Công trạng liên minh'],
  item_6_text: ['在议会商店使用。', 'Spent in the guild shop.', 'Dùng trong cửa hàng liên minh.'],
  item_7: ['竞技勋章', 'Arena medals', 'Huân chương đấu trường'],
  item_7_text: ['在竞技商店使用。', 'Spent in the arena shop.', 'Dùng trong cửa hàng đấu trường.'],
  item_8: ['友情点', 'Friendship', 'Điểm hữu nghị'],
  item_8_text: [
    '和好友互赠获得，用于友情建造。',
    'Swap it with friends, then build with it.',
    'Tặng qua lại với bạn bè, dùng để chế tạo hữu nghị.',
  ],
  item_9: ['废料', 'Scrap', 'Phế liệu'],
  item_9_text: [
    '拆解所得。在回收商店里它又成了宝贝。',
    'What is left of old units. The scrap shop adores it.',
    'Thứ còn lại sau khi tháo dỡ. Cửa hàng phế liệu rất quý nó.',
  ],
  item_10: ['贸易券', 'Trade notes', 'Phiếu thương mại'],
  item_10_text: [
    '空间站的商人只认这个。',
    'The traders of the space port take nothing else.',
    'Thương nhân ở cảng vũ trụ chỉ nhận thứ này.',
  ],
  item_11: ['日活跃值', 'Daily activity', 'Năng động ngày'],
  item_11_text: ['攒够了就能开每日宝箱。', 'Opens the boxes of the day.', 'Đủ điểm thì mở rương hằng ngày.'],
  item_12: ['周活跃值', 'Weekly activity', 'Năng động tuần'],
  item_12_text: ['攒够了就能开每周宝箱。', 'Opens the boxes of the week.', 'Đủ điểm thì mở rương hằng tuần.'],
  item_13: ['调令', 'Requisitions', 'Lệnh trưng dụng'],
  item_13_text: [
    '在主线中贿赂守卫，或者讨好阵营。',
    'Bribes guards and warms camps to you in the campaign.',
    'Dùng trong chiến dịch để hối lộ lính gác và lấy lòng các phe.',
  ],
  item_14: ['VIP经验', 'VIP EXP', 'Kinh nghiệm VIP'],
  item_14_text: ['提升VIP等级。', 'Raises your VIP level.', 'Tăng cấp VIP.'],
  item_15: ['战令经验', 'Pass EXP', 'Kinh nghiệm chiến lệnh'],
  item_15_text: ['提升战令等级。', 'Raises the level of a season pass.', 'Tăng cấp chiến lệnh.'],
  item_16: ['裂痕碎晶', 'Rift shards', 'Mảnh vết nứt'],
  item_16_text: [
    '从还没发生的事情里捡来的。',
    'Picked up from things that have not happened yet.',
    'Nhặt được từ những chuyện chưa xảy ra.',
  ],
  item_17: ['线索', 'Clues', 'Manh mối'],
  item_17_text: ['用于秘境勘探。', 'Needed for secret surveys.', 'Dùng cho thăm dò bí cảnh.'],
  item_20: ['猎杀印记', 'Hunt mark', 'Dấu săn'],
  item_20_text: [
    '猎人的凭证，可在装备商店换取装备。',
    'Proof of a hunt. The gear shop takes nothing else.',
    'Bằng chứng đi săn. Tiệm trang bị chỉ nhận thứ này.',
  ],
  item_19: ['战争徽章', 'War badges', 'Huy hiệu chiến tranh'],
  item_19_text: [
    '时空争夺战的军饷。背面刻着别人的名字。',
    'The pay of a guild war. Somebody else’s name is on the back.',
    'Quân lương của chiến tranh liên minh. Mặt sau khắc tên người khác.',
  ],
  item_25: ['相位晶体', 'Phase crystals', 'Tinh thể pha'],
  item_25_text: [
    '位面战争的遗物。一半在这里，一半在别处。',
    'Left behind by the dimension war. Half of each is here.',
    'Di vật của chiến tranh vị diện. Một nửa ở đây, nửa kia ở chỗ khác.',
  ],
  item_18: ['鱼罐头', 'Tinned fish', 'Cá hộp'],
  item_18_text: [
    '活动期间什么都能用它换。味道没人敢评价。',
    'Buys things while an event lasts. Nobody has tried to eat it.',
    'Đổi được đủ thứ trong sự kiện. Chưa ai dám ăn thử.',
  ],
  item_67: ['时空币', 'Chrono coins', 'Xu thời không'],
  item_67_text: [
    '在时空商店使用。面值永远是昨天的。',
    'Spent in the chrono shop. Worth whatever it was yesterday.',
    'Dùng trong tiệm thời không. Mệnh giá luôn là của hôm qua.',
  ],
  item_2019: ['战役绶带', 'Campaign ribbons', 'Dải băng chiến dịch'],
  item_2019_text: [
    '通关章节所得，用来再次挑战旧章节。',
    'Earned at the end of a chapter. Pays for replaying an old one.',
    'Nhận khi xong một chương, dùng để chơi lại chương cũ.',
  ],

  // growing units
  item_1001: ['突破合金', 'Breakthrough alloy', 'Hợp kim đột phá'],
  item_1001_text: ['帮助机体突破等级上限。', 'Takes a unit past its level cap.', 'Giúp cơ giáp vượt giới hạn cấp.'],
  item_1002: ['精炼合金', 'Refined alloy', 'Hợp kim tinh luyện'],
  item_1002_text: [
    '高阶突破所需。请轻拿，它比你贵。',
    'For the later breakthroughs. Handle with care: it costs more than you do.',
    'Cần cho đột phá bậc cao. Xin nhẹ tay, nó đắt hơn bạn.',
  ],
  item_1003: ['升星核心', 'Star core', 'Lõi tăng sao'],
  item_1003_text: ['七星以上升星所需。', 'Needed to gain stars from seven on.', 'Cần để tăng sao từ bảy sao trở lên.'],
  item_1004: ['研究笔记', 'Research notes', 'Ghi chép nghiên cứu'],
  item_1004_text: [
    '在研究室开始研发所需。字迹难以辨认。',
    'Starts research in the lab, once somebody has read the handwriting.',
    'Cần để bắt đầu nghiên cứu. Chữ hơi khó đọc.',
  ],

  // tickets and permits
  item_1011: ['建造令', 'Build order', 'Lệnh chế tạo'],
  item_1011_text: ['进行一次高级建造。', 'One advanced build.', 'Một lượt chế tạo cao cấp.'],
  item_1012: ['机型建造令', 'Camp build order', 'Lệnh chế tạo theo phe'],
  item_1012_text: [
    '进行一次指定机型的建造。',
    'One build from a camp of your choice.',
    'Một lượt chế tạo theo phe tự chọn.',
  ],
  item_1013: ['限定建造令', 'Limited build order', 'Lệnh chế tạo giới hạn'],
  item_1013_text: [
    '进行一次限定建造。每四周开放两周。',
    'One limited build. Open two weeks in every four.',
    'Một lượt chế tạo giới hạn. Cứ bốn tuần mở hai tuần.',
  ],
  item_1014: ['勘探骰', 'Survey die', 'Xúc xắc thăm dò'],
  item_1014_text: [
    '掷一次，勘探一次。剩下的交给运气。',
    'One throw, one survey. The rest is luck.',
    'Gieo một lần, thăm dò một lần. Còn lại nhờ may rủi.',
  ],
  item_1015: ['机师招募函', 'Pilot invitation', 'Thư mời phi công'],
  item_1015_text: ['进行一次普通机师招募。', 'One ordinary pilot draw.', 'Một lượt chiêu mộ phi công thường.'],
  item_1016: ['王牌招募函', 'Ace invitation', 'Thư mời phi công át chủ bài'],
  item_1016_text: [
    '进行一次王牌机师招募。附赠早餐。',
    'One ace pilot draw. Breakfast included.',
    'Một lượt chiêu mộ phi công át chủ bài. Kèm bữa sáng.',
  ],
  item_1021: ['改造魔方', 'Reform cube', 'Khối cải tạo'],
  item_1021_text: [
    '拆开就是一支改造血清。还没有人能把它拼好。',
    'Taken apart it is a reform serum. Nobody has ever solved one.',
    'Tháo ra là một ống huyết thanh cải tạo. Chưa ai giải được nó.',
  ],
  item_1022: ['通缉令', 'Boss warrant', 'Lệnh truy nã'],
  item_1022_text: [
    '再挑战或扫荡一次日常作战。',
    'One more fight or sweep in the everyday battle.',
    'Thêm một lượt đánh hoặc càn quét tác chiến hằng ngày.',
  ],
  item_1023: ['改名卡', 'Renaming form', 'Đơn đổi tên'],
  item_1023_text: [
    '更改一次舰长的名字。一式三份，请用黑色签字笔填写。',
    'Changes your name once. In triplicate, black ink, please.',
    'Đổi tên hạm trưởng một lần. Ba bản, xin điền bằng mực đen.',
  ],
  item_1024: ['时空补丁', 'Chrono patch', 'Miếng vá thời không'],
  item_1024_text: [
    '降低主线中的时空波动。',
    'Calms the chrono flux in the campaign.',
    'Giảm dao động thời không trong chiến dịch.',
  ],
  item_1025: ['锚石', 'Anchor stone', 'Đá neo'],
  item_1025_text: [
    '在位面战争中强化全队。',
    'Strengthens the whole team in the dimension war.',
    'Cường hóa cả đội trong chiến tranh vị diện.',
  ],
  item_10014: ['派遣令', 'Dispatch order', 'Lệnh phái cử'],
  item_10014_text: [
    '换一批派遣任务。旧的那批会有人忘掉。',
    'Brings new missions. Somebody will forget the old ones.',
    'Đổi loạt nhiệm vụ mới. Loạt cũ rồi sẽ có người quên.',
  ],

  // parts
  item_1031: ['磨合油', 'Running-in oil', 'Dầu chạy rà'],
  item_1031_text: ['强化装备，提供50经验。', 'Enhances equipment: 50 EXP.', 'Cường hóa trang bị: 50 kinh nghiệm.'],
  item_1032: ['赛道机油', 'Racing oil', 'Dầu đua'],
  item_1032_text: ['强化装备，提供500经验。', 'Enhances equipment: 500 EXP.', 'Cường hóa trang bị: 500 kinh nghiệm.'],
  item_1033: ['重铸骰', 'Recast die', 'Xúc xắc đúc lại'],
  item_1033_text: [
    '重铸装备的副属性。手气自负。',
    'Rerolls the sub attributes of equipment. No refunds on luck.',
    'Đúc lại thuộc tính phụ của trang bị. May rủi tự chịu.',
  ],
  item_1034: ['特性夹具', 'Trait clamp', 'Kẹp đặc tính'],
  item_1034_text: ['重铸时保住装备特性。', 'Holds on to the trait during a recast.', 'Giữ lại đặc tính khi đúc lại.'],
  item_1041: ['银焊料', 'Silver solder', 'Thiếc hàn bạc'],
  item_1041_text: ['重铸芯片属性。', 'Recasts the attributes of a chip.', 'Đúc lại thuộc tính của chip.'],
  item_38: ['链接晶体', 'Link crystal', 'Tinh thể liên kết'],
  item_38_text: [
    '提升同步链接，开启同步槽位。',
    'Raises the sync link and opens sync slots.',
    'Nâng liên kết đồng bộ và mở ô đồng bộ.',
  ],
  item_1061: ['飞行口粮', 'Flight rations', 'Khẩu phần bay'],
  item_1061_text: [
    '机师升级所需。牛肉味，大概。',
    'Levels up pilots. Beef flavor, presumably.',
    'Dùng để nâng cấp phi công. Vị bò, chắc vậy.',
  ],
  item_1062: ['飞行徽章', 'Flight wings', 'Huy hiệu bay'],
  item_1062_text: ['机师升星所需。', 'Gives pilots their stars.', 'Dùng để tăng sao phi công.'],
  item_1071: ['增援零件', 'Robot parts', 'Linh kiện robot'],
  item_1071_text: [
    '制造和升级增援机体。总会多出一颗螺丝。',
    'Builds and levels backup robots. There is always one screw left over.',
    'Chế tạo và nâng cấp robot chi viện. Lúc nào cũng thừa một con ốc.',
  ],
  item_1072: ['增援核心', 'Robot core', 'Lõi robot'],
  item_1072_text: ['增援机体升星所需。', 'Gives backup robots their stars.', 'Dùng để tăng sao robot chi viện.'],
  item_1081: ['舰体钢板', 'Hull plate', 'Tấm vỏ tàu'],
  item_1081_text: ['强化母舰科技。', 'Improves the technology of the carrier.', 'Nâng cấp công nghệ tàu mẹ.'],
  item_1082: ['星图', 'Star chart', 'Bản đồ sao'],
  item_1082_text: [
    '舰长晋升所需。上面有咖啡渍，那不是星云。',
    'Promotes the captain. That is a coffee stain, not a nebula.',
    'Dùng để thăng hàm. Vết kia là cà phê, không phải tinh vân.',
  ],
  item_1083: ['战术手册', 'Tactics manual', 'Sổ tay chiến thuật'],
  item_1083_text: ['激活并提升战术。', 'Opens and raises tactics.', 'Kích hoạt và nâng cấp chiến thuật.'],
  item_1084: ['指挥教材', 'Command course', 'Giáo trình chỉ huy'],
  item_1084_text: [
    '研习学识与统帅。第一章：别慌。',
    'For command and knowledge studies. Chapter one: stay calm.',
    'Giáo trình kiến thức và chỉ huy. Chương một: bình tĩnh.',
  ],
  item_1085: ['改造血清', 'Reform serum', 'Huyết thanh cải tạo'],
  item_1085_text: [
    '提升议会实验室的改造等级。',
    'Raises the reforms of the guild’s lab.',
    'Nâng cấp cải tạo trong phòng cải tạo liên minh.',
  ],
  item_1091: ['蓝色机体数据', 'Blue unit data', 'Dữ liệu cơ giáp lam'],
  item_1091_text: [
    '图鉴培养：提升一种机体的耐久。',
    'Codex training: more HP for one unit type.',
    'Dùng trong bách khoa: tăng độ bền một loại cơ giáp.',
  ],
  item_1092: ['橙色机体数据', 'Orange unit data', 'Dữ liệu cơ giáp cam'],
  item_1092_text: [
    '图鉴培养：提升一种机体的装甲和耐久。',
    'Codex training: more armor and HP for one unit type.',
    'Dùng trong bách khoa: tăng giáp và độ bền một loại cơ giáp.',
  ],
  item_1093: ['红色机体数据', 'Red unit data', 'Dữ liệu cơ giáp đỏ'],
  item_1093_text: [
    '图鉴培养：提升一种机体的攻击。',
    'Codex training: more attack for one unit type.',
    'Dùng trong bách khoa: tăng tấn công một loại cơ giáp.',
  ],
  item_1094: ['进化样本', 'Evolved sample', 'Mẫu tiến hóa'],
  item_1094_text: [
    '图鉴培养：大幅提升一种机体。别打开。',
    'Codex training: a great leap for one unit type. Do not open.',
    'Dùng trong bách khoa: tăng mạnh một loại cơ giáp. Đừng mở ra.',
  ],

  // boxes and choosers
  item_3001: ['新兵补给箱', 'Recruit’s crate', 'Thùng tân binh'],
  item_3001_text: [
    '欢迎加入舰队。里面有你需要的一切，除了说明书。',
    'Welcome to the fleet. Everything you need, except instructions.',
    'Chào mừng đến hạm đội. Có mọi thứ bạn cần, trừ sách hướng dẫn.',
  ],
  item_3002: ['每日补给箱', 'Daily crate', 'Thùng hằng ngày'],
  item_3002_text: [
    '打开后随机获得一份补给。',
    'Holds one supply or another.',
    'Mở ra nhận ngẫu nhiên một món tiếp tế.',
  ],
  item_3003: ['金币袋', 'Gold pouch', 'Túi vàng'],
  item_3003_text: [
    '至少四万金币，偶尔四十万。',
    'Forty thousand gold at least. Now and then four hundred thousand.',
    'Ít nhất bốn mươi nghìn vàng, thỉnh thoảng bốn trăm nghìn.',
  ],
  item_3004: ['数据包', 'Data pack', 'Gói dữ liệu'],
  item_3004_text: ['打开后获得战斗数据。', 'Unpacks into combat data.', 'Mở ra nhận dữ liệu chiến đấu.'],
  item_3005: ['神秘宝箱', 'Mystery chest', 'Rương bí ẩn'],
  item_3005_text: [
    '里面有什么？可能是另一个神秘宝箱。',
    'What is in it? Possibly another mystery chest.',
    'Bên trong là gì? Có khi là một rương bí ẩn khác.',
  ],
  item_3006: ['议会礼物', 'Guild gift', 'Quà liên minh'],
  item_3006_text: ['同伴的一点心意。', 'A little something from your guild.', 'Chút lòng thành của đồng đội.'],
  item_3007: ['福袋', 'Lucky bag', 'Túi may mắn'],
  item_3007_text: ['运气好的话，888钻石。', 'With luck, 888 diamonds.', 'May mắn thì được 888 kim cương.'],
  item_3011: ['装备箱', 'Equipment crate', 'Thùng trang bị'],
  item_3011_text: [
    '随机获得一件一至二星装备。',
    'One piece of equipment with one or two stars.',
    'Ngẫu nhiên một trang bị một đến hai sao.',
  ],
  item_3012: ['精良装备箱', 'Fine equipment crate', 'Thùng trang bị tinh xảo'],
  item_3012_text: [
    '随机获得一件三至四星装备。',
    'One piece of equipment with three or four stars.',
    'Ngẫu nhiên một trang bị ba đến bốn sao.',
  ],
  item_3013: ['王牌装备箱', 'Ace equipment crate', 'Thùng trang bị át chủ bài'],
  item_3013_text: [
    '随机获得一件四至五星装备。',
    'One piece of equipment with four or five stars.',
    'Ngẫu nhiên một trang bị bốn đến năm sao.',
  ],
  item_10020: ['升星核心盒', 'Star core box', 'Hộp lõi tăng sao'],
  item_10020_text: ['五颗升星核心，整整齐齐。', 'Five star cores, neatly packed.', 'Năm lõi tăng sao, xếp ngay ngắn.'],
  item_29905: ['机体数据箱', 'Chest of unit data', 'Rương dữ liệu cơ giáp'],
  item_29905_text: [
    '另一边的人记录得很仔细。',
    'Somebody on the other side kept careful notes.',
    'Bên kia có người ghi chép rất cẩn thận.',
  ],
  item_3021: ['芯片盒', 'Chip box', 'Hộp chip'],
  item_3021_text: ['随机获得一枚战术芯片。', 'One tactical chip.', 'Ngẫu nhiên một chip chiến thuật.'],
  item_3022: ['高级芯片盒', 'Fine chip box', 'Hộp chip cao cấp'],
  item_3022_text: [
    '随机获得一枚三至四级芯片。',
    'One chip of level three or four.',
    'Ngẫu nhiên một chip cấp ba đến bốn.',
  ],
  item_3031: ['推荐信', 'Letter of recommendation', 'Thư giới thiệu'],
  item_3031_text: [
    '随机获得某位机师的档案。收件人一栏被涂掉了。',
    'Dossiers of some pilot. The name has been blacked out.',
    'Hồ sơ của một phi công nào đó. Tên đã bị bôi đen.',
  ],
  item_3041: ['碎片箱', 'Fragment crate', 'Thùng mảnh'],
  item_3041_text: [
    '随机获得三至五星机体的碎片。',
    'Fragments of a unit with three to five stars.',
    'Ngẫu nhiên mảnh của cơ giáp ba đến năm sao.',
  ],
  item_3042: ['王牌碎片箱', 'Ace fragment crate', 'Thùng mảnh át chủ bài'],
  item_3042_text: [
    '随机获得四至五星机体的碎片。',
    'Fragments of a unit with four or five stars.',
    'Ngẫu nhiên mảnh của cơ giáp bốn đến năm sao.',
  ],
  item_3051: ['四星蓝图', 'Four-star blueprint', 'Bản vẽ bốn sao'],
  item_3051_text: [
    '任选一种四星机体的碎片。',
    'A fragment of a four-star unit of your choice.',
    'Chọn một mảnh cơ giáp bốn sao tùy ý.',
  ],
  item_3052: ['五星蓝图', 'Five-star blueprint', 'Bản vẽ năm sao'],
  item_3052_text: [
    '任选一种五星机体的碎片。',
    'A fragment of a five-star unit of your choice.',
    'Chọn một mảnh cơ giáp năm sao tùy ý.',
  ],
  item_3053: ['自选材料箱', 'Material chest', 'Rương nguyên liệu'],
  item_3053_text: [
    '任选一种材料。军需官会在旁边叹气。',
    'Materials of your choice. The quartermaster will sigh.',
    'Chọn một loại nguyên liệu. Sĩ quan hậu cần sẽ thở dài.',
  ],

  item_fragment_text: [
    '集齐碎片即可组装机体。',
    'Collect enough of them to assemble the unit.',
    'Gom đủ mảnh để lắp ráp cơ giáp.',
  ],
  item_frame_text: [
    '集齐后组装成该机型的一台随机五星机体。',
    'Enough of them make some five-star unit of this camp.',
    'Gom đủ để ráp ngẫu nhiên một cơ giáp năm sao của phe này.',
  ],
  item_standIn_text: [
    '升星时可代替一台该机型的五星机体。',
    'Counts as one five-star unit of this camp when a unit gains a star.',
    'Khi tăng sao, thay cho một cơ giáp năm sao của phe này.',
  ],
  item_dossier_text: [
    '招募这位机师，或为其升星。',
    'Recruits this pilot, or gives them a star.',
    'Chiêu mộ phi công này hoặc tăng sao cho họ.',
  ],

  // pilots
  pilot_7001: ['塔玛', 'Tamar', 'Tamar'],
  pilot_7001_text: [
    '刚毕业，成绩单上全是“胆大”。',
    'Fresh from the academy. Every report card says “bold”.',
    'Vừa tốt nghiệp. Học bạ toàn ghi “gan dạ”.',
  ],
  pilot_7002: ['老邓', 'Old Deng', 'Lão Đặng'],
  pilot_7002_text: ['退休过三次。', 'Has retired three times so far.', 'Đến nay đã về hưu ba lần.'],
  pilot_7003: ['维佳', 'Vika', 'Vika'],
  pilot_7003_text: [
    '开得快，停得更快，通常靠墙。',
    'Flies fast. Stops faster, usually against a wall.',
    'Bay nhanh. Dừng còn nhanh hơn, thường là nhờ bức tường.',
  ],
  pilot_7004: ['明医生', 'Doctor Minh', 'Bác sĩ Minh'],
  pilot_7004_text: [
    '给机体量体温的那位。',
    'The one who takes the units’ temperature.',
    'Người chuyên đo nhiệt độ cho cơ giáp.',
  ],
  pilot_7005: ['鸦羽', 'Corvin', 'Corvin'],
  pilot_7005_text: [
    '只在黑咖啡和黑夜里工作。',
    'Runs on black coffee and black nights.',
    'Chỉ làm việc với cà phê đen và đêm đen.',
  ],
  pilot_7006: ['磐石', 'Rocha', 'Rocha'],
  pilot_7006_text: [
    '从没后退过。倒车挡坏了。',
    'Has never retreated. The reverse gear is broken.',
    'Chưa từng lùi bước. Số lùi bị hỏng.',
  ],
  pilot_7007: ['伊尔莎', 'Ilsa', 'Ilsa'],
  pilot_7007_text: [
    '舰队第一王牌，最怕写报告。',
    'The fleet’s first ace. Terrified of paperwork.',
    'Át chủ bài số một hạm đội. Sợ nhất là viết báo cáo.',
  ],
  pilot_7008: ['百里', 'Baili', 'Bách Lý'],
  pilot_7008_text: [
    '据说能听见反应堆在唱歌。',
    'Says the reactors sing. Nobody dares to disagree.',
    'Nghe nói anh ấy nghe được lò phản ứng hát.',
  ],
});

/**
 * Calls make once for each language, in the fixed order Chinese, English, Vietnamese, and returns
 * the results as one Text. The calls happen at once, so a callback may use the loop variables
 * around it. The narrow index type lets a callback use its argument directly as a position in
 * another Text, as the chip names do with name[language].
 */
const triple = (make: (index: 0 | 1 | 2) => string): Text => [make(0), make(1), make(2)];
/**
 * Looks up a unit or camp name by a key put together at run time. The cast is needed because such
 * a key is just a string to the compiler. It also hides a missing key: the result would then be
 * undefined in spite of the declared Text, and the loops that destructure it would throw while the
 * module loads. A new member of the cast therefore needs its unit_ entry in units first.
 */
const unit = (key: string): Text => (units as Record<string, Text>)[key];

/**
 * Slot 0 only shifts the numerals, so that stars and levels, which count from 1, can be used as
 * the index without subtracting: roman[4] is IV. The list ends at 5. A loop that went on to 6
 * would read undefined, and the template strings would print that word at the end of the name, so
 * a longer range needs a longer list.
 */
const roman = ['', 'I', 'II', 'III', 'IV', 'V'];

/** A maker for each role, and what it makes for each place on a unit. */
const makers = texts({
  equipment_1: ['静电', 'Static', 'Tĩnh Điện'],
  equipment_1_text: [
    '战术机体的装备。摸之前请先放电。',
    'For control units. Ground yourself before touching.',
    'Trang bị cho cơ giáp khống chế. Xả tĩnh điện trước khi chạm.',
  ],
  equipment_2: ['疾风', 'Gust', 'Cuồng Phong'],
  equipment_2_text: [
    '机动机体的装备。轻得让人不放心。',
    'For mobility units. Worryingly light.',
    'Trang bị cho cơ giáp cơ động. Nhẹ đến đáng ngờ.',
  ],
  equipment_3: ['重锤', 'Mallet', 'Búa Tạ'],
  equipment_3_text: [
    '强袭机体的装备。瞄准是可选项。',
    'For assault units. Aiming is optional.',
    'Trang bị cho cơ giáp cường tập. Ngắm bắn là tùy chọn.',
  ],
  equipment_4: ['壁垒', 'Rampart', 'Thành Lũy'],
  equipment_4_text: [
    '防卫机体的装备。终身保修，没写是谁的终身。',
    'For defense units. Guaranteed for life, whichever ends first.',
    'Trang bị cho cơ giáp phòng vệ. Bảo hành trọn đời, không ghi là đời ai.',
  ],
  equipment_5: ['提灯', 'Lantern', 'Đèn Lồng'],
  equipment_5_text: [
    '支援机体的装备。附赠一句鼓励。',
    'For support units. Comes with a kind word.',
    'Trang bị cho cơ giáp hỗ trợ. Kèm một lời động viên.',
  ],
});
/**
 * The position in this list decides the place number of a piece: the equipment loop passes index +
 * 1 to equipmentId, so the rifle is place 1 and the reactor place 6. Moving an entry would hang
 * its name on the ids of another place, and a new one belongs at the end to leave the others where
 * they are. The list has no keys and isn't exported; its words appear only inside the composed
 * equipment names.
 */
const pieces: Text[] = [
  ['步枪', 'Rifle', 'Súng Trường'],
  ['头盔', 'Helm', 'Mũ'],
  ['胸甲', 'Plating', 'Giáp Ngực'],
  ['臂甲', 'Gauntlets', 'Găng Giáp'],
  ['推进靴', 'Boots', 'Ủng Đẩy'],
  ['反应堆', 'Reactor', 'Lò Phản Ứng'],
];

/**
 * The number in chip_1 to chip_5 is the family that the last loop passes to chipId, so the names
 * have to stay with their numbers. Each name is used whole, with the level added behind it, and
 * for that reason holds no level itself. The descriptions belong to a family and are not repeated
 * for each level. chip_merge_text shares the prefix but is no family: it is a general explanation
 * that no loop reads.
 */
const chips = texts({
  chip_1: ['攻势芯片', 'Attack chip', 'Chip Công Kích'],
  chip_1_text: ['擅长进攻。', 'Made for attack.', 'Thiên về tấn công.'],
  chip_2: ['耐久芯片', 'Endurance chip', 'Chip Độ Bền'],
  chip_2_text: ['专为久战。', 'Made to last.', 'Thiên về độ bền.'],
  chip_3: ['装甲芯片', 'Armor chip', 'Chip Giáp'],
  chip_3_text: ['擅长承受。', 'Made to take a hit.', 'Thiên về phòng thủ.'],
  chip_4: ['反应芯片', 'Reflex chip', 'Chip Phản Xạ'],
  chip_4_text: ['快，而且准。', 'Quick and precise.', 'Nhanh và chuẩn.'],
  chip_5: ['干扰芯片', 'Jammer chip', 'Chip Gây Nhiễu'],
  chip_5_text: ['让敌人的一天变糟。', 'Made to spoil the enemy’s day.', 'Chuyên phá ngày vui của địch.'],
  chip_merge_text: [
    '两枚以上同种芯片有几率合成高一级芯片，数量越多几率越高。',
    'Two or more chips of one kind may merge into a better one. More chips, better odds.',
    'Từ hai chip cùng loại trở lên có thể ghép thành chip cao hơn một cấp. Càng nhiều chip, tỷ lệ càng cao.',
  ],
});

/**
 * Collects the composed names under the same item_ keys that things uses. The loops below fill it
 * one after the other, and an assignment doesn't check whether the key is taken. The ids from the
 * different helpers must therefore not overlap: if two gave the same number, the later loop would
 * replace the earlier name without a warning.
 */
const made: Record<string, Text> = {};
// One fragment name for each member of the cast, derived from the unit's own name, so renaming a
// unit in units renames its fragment too. Only the id is read from the cast; the words come from
// units. Chinese and English put the word for fragment behind the name, Vietnamese puts it in
// front. An id listed twice would just write the same entry again.
for (const { id } of cast) {
  const [cn, en, vi] = unit(`unit_${id}`);
  made[`item_${fragmentOf(id)}`] = [`${cn}碎片`, `${en} fragment`, `Mảnh ${vi}`];
}
for (const camp of range(1, 6)) {
  const [cn, en, vi] = unit(`camp_${camp}`);
  made[`item_${standInOf(camp)}`] = [`${cn}替身核心`, `${en} stand-in`, `Lõi thế thân ${vi}`];
  made[`item_${sealedFrameOf(camp)}`] = [`${cn}封装骨架`, `${en} sealed frame`, `Khung niêm phong ${vi}`];
}
// Takes the names from the pilot_ entries of things, so the bounds have to follow those entries. A
// number inside the range without an entry would stop the module from loading, because undefined
// can't be destructured; a pilot outside it would simply get no dossier name. Pilot 7002 gives
// 老邓的档案, Old Deng’s dossier and Hồ sơ Lão Đặng. The English form adds ’s to whatever the name is,
// even if it ends in s.
for (const pilotId of range(7001, 7008)) {
  const [cn, en, vi] = (things as Record<string, Text>)[`pilot_${pilotId}`];
  made[`item_${dossierOf(pilotId)}`] = [`${cn}的档案`, `${en}’s dossier`, `Hồ sơ ${vi}`];
}
// Goes through roles, then places, then stars, and gives each combination its own id and name. The
// order of the loops has no effect on the result, since every entry is written under its own key.
// The bounds match the five numbered makers above; a further role needs a maker there before the
// range may grow.
for (const job of range(1, 5)) {
  // Read here, outside the inner loops, because the maker stays the same for all pieces and stars
  // of a role. The cast is there for the computed key and takes away the compiler's check: with no
  // maker for a job, the error would only show when maker[0] is read further down, while the
  // module loads.
  const maker = (makers as Record<string, Text>)[`equipment_${job}`];
  // The index is needed besides the piece, because pieces carry no number of their own. It starts
  // at 0 while equipmentId is given places from 1, hence the index + 1 below. With index 2 the
  // piece is the plating and the place is 3.
  pieces.forEach((piece, index) => {
    // The star goes into both the id and the name, so the same piece of the same maker is a
    // separate item at each star. Only the numeral tells their names apart. The range has to stay
    // within the numerals that roman offers.
    for (const star of range(1, 5)) {
      // The numeral is the same in all three languages, so it is looked up once for each star and
      // not inside the callback.
      const mark = roman[star];
      // The languages need different word orders, so each has its own template. Chinese joins
      // everything without spaces and closes with 型, English puts the maker before the piece, and
      // Vietnamese puts the piece before the maker. Job 3, index 0 and star 2 use the id from
      // equipmentId(3, 1, 2) and give 重锤步枪II型, Mallet Rifle II and Súng Trường Búa Tạ II. The last
      // branch stands for index 2, the only value left once 0 and 1 are ruled out.
      made[`item_${equipmentId(job, index + 1, star)}`] = triple((language) =>
        language === 0
          ? `${maker[0]}${piece[0]}${mark}型`
          : language === 1
            ? `${maker[1]} ${piece[1]} ${mark}`
            : `${piece[2]} ${maker[2]} ${mark}`,
      );
    }
  });
}
// Families and levels both run from 1 to 5 here but mean different things: the family picks the
// name, the level only the numeral. They also go into chipId in that order, and as both are plain
// numbers of the same range, swapping them would raise no error and would name the chips wrongly.
for (const family of range(1, 5)) {
  // Reads the handwritten name once for each family. A family without a chip_ entry would fail at
  // name[language] in the loop below, not on this line.
  const name = (chips as Record<string, Text>)[`chip_${family}`];
  // All three languages put the level behind the name, so one template is enough, unlike for
  // equipment. Family 1 at level 3 becomes 攻势芯片 III, Attack chip III and Chip Công Kích III. The
  // space before the numeral is kept in Chinese too, where the equipment names have none. A sixth
  // level would need another numeral in roman first.
  for (const level of range(1, 5))
    made[`item_${chipId(family, level)}`] = triple((language) => `${name[language]} ${roman[level]}`);
}

/** Names and descriptions of everything that can lie in the bag. */
export const items: Record<string, Text> = { ...things, ...makers, ...chips, ...made };

import { texts } from './texts';

/** What the handbook tells of each unit. */
export const lore = texts({
  // Crystal Core
  unit_21201_story: [
    '外环停电那年，它站在码头上亮了十一个星期，一百四十艘船靠着它的光回了家。站方授予它一枚勋章，并附上了电费单。它把两样东西挂在同一颗钉子上。',
    'The year the outer ring lost power, it stood on the docks and shone for eleven weeks. A hundred and forty ships came home by its light. The station gave it a medal and the electricity bill; it keeps both on the same nail.',
    'Năm vành ngoài mất điện, nó đứng trên bến và thắp sáng suốt mười một tuần. Một trăm bốn mươi con tàu về được nhà nhờ ánh đèn ấy. Trạm tặng nó một huân chương kèm hóa đơn tiền điện; nó treo cả hai lên cùng một cái đinh.',
  ],
  unit_21301_story: [
    '原本是给仓库看门的，直到它把“九点关门”理解成了“九点，所有人”。那一夜犯罪率降到了零，夜宵摊的收入也是。后来双方达成妥协：面馆除外。',
    'Built to guard one warehouse, until it read “closed after nine” as applying to everybody. Crime fell to nothing that night, and so did the takings of every noodle stall. A compromise was reached: noodles are exempt.',
    'Vốn được chế tạo để gác một nhà kho, cho đến khi nó hiểu “đóng cửa sau chín giờ” là áp dụng cho tất cả mọi người. Đêm đó tội phạm về con số không, doanh thu các quán mì cũng vậy. Đôi bên đã thỏa hiệp: trừ quán mì.',
  ],
  unit_21401_story: [
    '侦察队派它去拍一张敌方旗舰的照片。它带回了照片、旗舰的航海日志，和舰长的早餐。照片有点糊，它为此道了歉。',
    'The scouts sent it to take a picture of the enemy flagship. It came back with the picture, the ship’s log and the captain’s breakfast. The picture was a little blurred, and it apologized for that.',
    'Đội trinh sát cử nó đi chụp một tấm ảnh kỳ hạm địch. Nó mang về tấm ảnh, nhật ký hải trình và bữa sáng của thuyền trưởng. Ảnh hơi nhòe, nó đã xin lỗi về chuyện đó.',
  ],
  unit_21501_story: [
    '它的驾驶舱里没有弹药表，只有一本账。第一页欠的是半个三明治，最后一页是一颗卫星。据说审计官见到它时脱了帽，那是审计官唯一一次脱帽。',
    'There is no ammunition counter in its cockpit, only a ledger. Page one is half a sandwich; the last page is a moon. The Auditor is said to have taken its hat off to it, once, and to nobody since.',
    'Trong buồng lái của nó không có đồng hồ đạn, chỉ có một cuốn sổ. Trang đầu là nửa cái bánh kẹp, trang cuối là một mặt trăng. Nghe nói Kiểm Toán Viên từng ngả mũ chào nó, đúng một lần, và chưa chào ai khác.',
  ],
  unit_21502_story: [
    '它守的那扇门后面是什么，档案里写着“见附件”，附件在门后面。三十年里有四支舰队想看一眼。送饭的小伙子看过，他说里面挺乱的。',
    'As for what lies behind the door it guards, the file says “see attachment”, and the attachment is behind the door. Four fleets have tried for a look. The boy who brings lunch has had one. He says it could do with a tidy.',
    'Đằng sau cánh cửa nó canh là gì? Hồ sơ ghi “xem phụ lục”, còn phụ lục thì ở sau cánh cửa. Bốn hạm đội đã thử ngó vào. Cậu giao cơm thì ngó được rồi. Cậu bảo bên trong hơi bừa.',
  ],

  // Sub-Reactor
  unit_22201_story: [
    '亚炉最小的机体，也是保险费最高的。它在厨房值过一天班，那天的汤至今还是热的。它的驾驶员们有个俱乐部，入会条件是长回眉毛。',
    'The smallest unit of the Sub-Reactor, and the dearest to insure. It did one shift in the galley; that soup is still hot. Its former pilots have a club. You may join once your eyebrows grow back.',
    'Cỗ máy nhỏ nhất của Lò Phụ và có phí bảo hiểm cao nhất. Nó từng trực bếp một ca; nồi canh hôm đó đến giờ vẫn nóng. Các cựu phi công của nó có một câu lạc bộ. Mọc lại lông mày thì được gia nhập.',
  ],
  unit_22301_story: [
    '它本来是一座真窑，烧了六年盘子，直到有人往它身上开炮。它把炮弹烧成了一套茶具，从此转了行。茶具还在食堂用着，一只都没碎。',
    'It was a real kiln, and had fired plates for six years when somebody fired at it instead. It made a tea set out of the shells and changed careers. The mess hall still uses the set. Not one cup has broken.',
    'Nó từng là một lò nung thật, nung đĩa suốt sáu năm, cho đến khi có kẻ nã pháo vào nó. Nó nung đống đạn thành một bộ ấm chén rồi đổi nghề. Nhà ăn vẫn dùng bộ ấm ấy, chưa vỡ cái nào.',
  ],
  unit_22401_story: [
    '消防队给它发过三次感谢信和九次警告，都是同一天写的。它跑得比火快，所以总能先到；它也比水快，所以总能先走。',
    'The fire brigade has sent it three letters of thanks and nine warnings, all on the same day. It is faster than fire, so it is always there first. It is also faster than water, so it is always gone in time.',
    'Đội cứu hỏa đã gửi nó ba thư cảm ơn và chín thư cảnh cáo, tất cả trong cùng một ngày. Nó nhanh hơn lửa nên luôn đến trước. Nó cũng nhanh hơn nước nên luôn kịp chuồn.',
  ],
  unit_22501_story: [
    '四号炉要爆炸的那天，所有人都往外跑，只有它往里走，还顺手关了门。九小时后它出来了，说它们聊得很好。四号炉如今是全站最守时的一座。',
    'The day Reactor Four was going to blow, everybody ran out and it walked in, closing the door behind it. Nine hours later it came back and said they had had a good talk. Reactor Four has not been late since.',
    'Hôm Lò Bốn sắp nổ, ai cũng chạy ra, chỉ mình nó đi vào và khép cửa lại. Chín tiếng sau nó bước ra, bảo hai bên nói chuyện rất ổn. Từ đó Lò Bốn chưa trễ giờ lần nào.',
  ],
  unit_22502_story: [
    '它参加过最长的一场战斗打了十六天，其中十五天它在等。对方的引擎一台接一台过热熄火，第十六天早上它走过去，问要不要帮忙拖车。',
    'Its longest battle took sixteen days, fifteen of which it spent waiting. One by one the engines across the field overheated and died. On the sixteenth morning it strolled over and asked if anybody needed a tow.',
    'Trận dài nhất của nó kéo dài mười sáu ngày, trong đó mười lăm ngày nó ngồi đợi. Động cơ phía bên kia lần lượt quá nhiệt rồi tắt. Sáng ngày mười sáu, nó thong thả đi sang hỏi có ai cần kéo xe không.',
  ],

  // Hydrocarbon
  unit_23201_story: [
    '它的闹钟比起床号早四十分钟，比敌人早一小时。有一次它到得太早，不得不帮对面一起布置阵地。双方后来都说，那是布置得最好的一次。',
    'Its alarm goes off forty minutes before reveille and an hour before the enemy’s. Once it arrived so early that it ended up helping the other side dig in. Both sides agree those were very good trenches.',
    'Đồng hồ báo thức của nó kêu trước kèn báo thức bốn mươi phút và trước kẻ địch một tiếng. Có lần nó đến sớm quá, đành giúp đối phương đào công sự. Cả hai bên đều công nhận công sự lần ấy rất đẹp.',
  ],
  unit_23301_story: [
    '全站的钟都按它校准，而它按一颗早已熄灭的恒星校准。星星没了，时间没停，它说这就是职业精神。迟到的人会收到它亲手递来的一杯茶，凉的。',
    'Every clock on the station is set by it, and it is set by a star that went out long ago. The star stopped; it did not. It calls this professionalism. Whoever is late is handed a cup of tea, in person. The tea is cold.',
    'Mọi đồng hồ trên trạm chỉnh theo nó, còn nó chỉnh theo một ngôi sao đã tắt từ lâu. Ngôi sao nghỉ, nó thì không. Nó gọi đó là tác phong nghề nghiệp. Ai đến muộn sẽ được nó tận tay mời một tách trà. Trà nguội.',
  ],
  unit_23401_story: [
    '警报响起时，别人冲向武器架，它冲向预热开关。五分钟后它出门，再过五分钟事情就结束了。站里做过统计：没有一场仗打到过第十一分钟。',
    'When the alarm sounds the others run for the weapon racks; it runs for the heater. Five minutes later it is out of the door, and five minutes after that it is over. The records know of no eleventh minute.',
    'Khi báo động vang lên, kẻ khác chạy đến giá vũ khí, còn nó chạy đến công tắc sưởi. Năm phút sau nó ra khỏi cửa, thêm năm phút nữa là xong chuyện. Sổ sách chưa ghi nhận phút thứ mười một nào.',
  ],
  unit_23501_story: [
    '它只在标准时间十二点整决斗，因为那时影子最短，干扰最少。对手们研究出了唯一的对策：睡午觉。它尊重这一点，并会替他们把窗帘拉上。',
    'It duels at twelve sharp, when shadows are shortest and there is least to distract one. Its rivals have found the only known defense: a nap. It respects that, and will draw the curtains for them.',
    'Nó chỉ đấu tay đôi lúc đúng mười hai giờ, khi bóng ngắn nhất và ít thứ gây xao nhãng nhất. Các đối thủ đã tìm ra cách phòng thủ duy nhất: ngủ trưa. Nó tôn trọng điều đó và sẽ kéo rèm giúp họ.',
  ],
  unit_23502_story: [
    '在矿区，人们靠它的影子辨认方向。它替三百名矿工挡过一场陨石雨，站了两天没动，事后只说了一句：有人踩着我的脚。',
    'In the mines they found their way by its shadow. It once stood between three hundred miners and a meteor shower for two days without moving. All it said afterward was that somebody had been standing on its foot.',
    'Ở khu mỏ, người ta tìm đường nhờ cái bóng của nó. Nó từng đứng chắn mưa thiên thạch cho ba trăm thợ mỏ suốt hai ngày không nhúc nhích. Xong việc nó chỉ nói: nãy giờ có ai giẫm lên chân tôi.',
  ],

  // Light Frame
  unit_24201_story: [
    '它出厂时附了一张便条：“请勿抚摸。”便条贴在背上，没人读完过。心理评估写着：情绪稳定，渴望陪伴，建议保持两米。',
    'It left the works with a note: “Please do not pet.” The note is on its back, and nobody has got to the end of it. The psychologist’s report reads: stable, affectionate, keep two meters away.',
    'Nó xuất xưởng kèm một mẩu giấy: “Xin đừng vuốt ve.” Mẩu giấy dán trên lưng, chưa ai đọc được đến hết. Báo cáo tâm lý ghi: ổn định, giàu tình cảm, nên giữ khoảng cách hai mét.',
  ],
  unit_24301_story: [
    '设计师想让它给温室授粉，它干得太好了，番茄长到了舰桥。敌舰的滤网也没能幸免：整支突击队打着喷嚏投了降，还要走了两斤番茄。',
    'It was meant to pollinate the greenhouse, and was so good at it that there were tomatoes on the bridge. Enemy air filters did no better: an entire boarding party surrendered, sneezing. They asked to keep the tomatoes.',
    'Người ta định cho nó thụ phấn nhà kính, và nó làm tốt đến mức cà chua mọc lên tận đài chỉ huy. Màng lọc của tàu địch cũng chịu thua: cả một toán đột kích vừa hắt hơi vừa đầu hàng. Họ xin giữ lại cà chua.',
  ],
  unit_24401_story: [
    '它被种在敌方补给线上时还只有一米高。等对方发现那不是盆栽，仓库已经找不到门了。园丁说它其实只缺一样东西：有人记得给它浇水。',
    'It was a meter tall when it was planted on the enemy’s supply line. By the time they noticed it was no houseplant, nobody could find the depot’s door. Its gardener says it only ever wanted one thing: to be watered on time.',
    'Khi được trồng trên tuyến tiếp tế của địch, nó mới cao một mét. Đến lúc họ nhận ra đó không phải cây cảnh thì chẳng ai tìm thấy cửa kho nữa. Người làm vườn bảo nó chỉ mong một điều: được tưới nước đúng giờ.',
  ],
  unit_24402_story: [
    '它原本是档案室的通风口，一开窗，三百年的卷宗就飞满了走廊。没有一页找回原位，可从那以后，每个人要找的那一页总会自己落到桌上。',
    'It was the draft in the records office. Somebody opened a window, and three hundred years of files went down the corridor. Not one page was ever put back, yet whichever one you need has landed on your desk by morning.',
    'Nó vốn là luồng gió lùa trong phòng lưu trữ. Có người mở cửa sổ, và ba trăm năm hồ sơ bay dọc hành lang. Chẳng trang nào về lại chỗ cũ, vậy mà bạn cần trang nào thì sáng ra trang ấy đã nằm trên bàn.',
  ],
  unit_24501_story: [
    '空间站是绕着它建的，因为它不肯挪。图纸改了十四次，最后一版在中间画了个圈，写着“它”。每年植树节，大家给它过生日，没人敢问它几岁。',
    'The station was built around it because it would not move. The plans were redrawn fourteen times; the last version has a circle in the middle marked “it”. It has a birthday party every spring. Nobody dares ask how old it is.',
    'Trạm được xây vòng quanh nó vì nó không chịu dời chỗ. Bản vẽ sửa mười bốn lần; bản cuối có một vòng tròn ở giữa ghi “nó”. Mỗi mùa xuân mọi người tổ chức sinh nhật cho nó. Không ai dám hỏi nó bao nhiêu tuổi.',
  ],
  unit_24502_story: [
    '站内原本没有天气。它来了之后，气象科成立了，伞店开张了，三对情侣在七号走廊躲雨时认识了。它修好过的机体都说，雨声听起来像在说：没事了。',
    'The station used to have no weather. Since it came there is a weather office, an umbrella shop, and three couples who met while sheltering in Corridor Seven. Units it has mended say the rain sounds like somebody saying: there, there.',
    'Trạm này vốn không có thời tiết. Từ khi nó đến thì có phòng khí tượng, có tiệm bán ô, và ba đôi yêu nhau quen nhau lúc trú mưa ở hành lang số bảy. Những cỗ máy được nó sửa bảo tiếng mưa nghe như ai đó nói: ổn rồi, ổn rồi.',
  ],

  // Black Engine
  unit_25201_story: [
    '没有人见过它到货，库存表上却一直有它，笔迹还是你的。它知道每台机体的密码和每个驾驶员的生日，只在生日那天才用得上后者。蛋糕从来没有署名。',
    'Nobody saw it delivered, yet it has always been on the inventory, in your handwriting. It knows every unit’s access code and every pilot’s birthday, and makes use of the second only. The cakes are never signed.',
    'Không ai thấy nó được giao đến, vậy mà nó luôn có trong sổ kho, bằng nét chữ của bạn. Nó biết mật mã của mọi cỗ máy và sinh nhật của mọi phi công, và chỉ dùng đến điều thứ hai. Những chiếc bánh không bao giờ ký tên.',
  ],
  unit_25301_story: [
    '黑擎的合同写着每天工作二十四小时，它问剩下的时间能不能自己支配。它倒下过七次，每次都在打卡机前重新站起来。人事科给它批过一天假，它拿去加班了。',
    'Its contract with the Black Engine says twenty-four hours a day; it asked whether the rest was its own. It has fallen seven times and always got up again in front of the time clock. It was once granted a day off. It worked through it.',
    'Hợp đồng với Hắc Động Cơ ghi làm hai mươi tư giờ mỗi ngày; nó hỏi thời gian còn lại có được tự do không. Nó gục bảy lần, lần nào cũng đứng dậy ngay trước máy chấm công. Có lần nó được duyệt một ngày nghỉ. Nó dùng để tăng ca.',
  ],
  unit_25401_story: [
    '它在剧院工作过，演的全是独角戏，台上却总有十二个人。散场后没有一个演员记得自己来过。门票收入去向不明，线的另一头也是。',
    'It used to work in a theater. It only ever gave one-man shows, and there were always twelve people on the stage. None of them remembered having come. Nobody knows where the takings went, or what holds the other end of the strings.',
    'Nó từng làm ở nhà hát, chỉ diễn kịch một vai, vậy mà trên sân khấu lúc nào cũng có mười hai người. Tan buổi diễn, chẳng diễn viên nào nhớ mình đã đến. Tiền vé đi đâu không rõ, đầu kia của những sợi dây cũng vậy.',
  ],
  unit_25402_story: [
    '它和空间站的象棋冠军下过一盘，至今没有下完。冠军认输了四次，它每次都礼貌地请他再看一看棋盘。第五次，冠军发现自己坐在了它的位子上。',
    'It once sat down to a game with the station’s chess champion, and the game isn’t over. He has resigned four times; each time it politely asked him to look at the board again. The fifth time he found that he was sitting in its chair.',
    'Nó từng chơi một ván với nhà vô địch cờ của trạm, và ván ấy vẫn chưa xong. Ông ta xin thua bốn lần; lần nào nó cũng lịch sự mời ông nhìn lại bàn cờ. Đến lần thứ năm, ông phát hiện mình đang ngồi trên ghế của nó.',
  ],
  unit_25501_story: [
    '它是医疗机体出身，擅长告诉病人他们其实不想打仗。百分之九十四的敌人听完会坐下来想一想。剩下的百分之六，它建议再问一位专家，也就是它自己。',
    'It began as a medical unit, with a gift for telling patients that they did not really want to fight. Ninety-four in a hundred enemies sit down to think it over. The other six it refers to a specialist, which is also it.',
    'Nó xuất thân là cỗ máy y tế, có tài bảo bệnh nhân rằng thật ra họ đâu muốn đánh nhau. Chín mươi tư phần trăm kẻ địch nghe xong liền ngồi xuống suy nghĩ. Sáu phần trăm còn lại được nó giới thiệu đến chuyên gia, cũng chính là nó.',
  ],
  unit_25502_story: [
    '铸它的那口钟曾在旧都敲了三百年，最后一次敲响时，城已经空了。黑擎把它熔成机体，却没能熔掉那一声。它一直留着，等一个值得的人。',
    'The bell it was cast from rang over the old capital for three hundred years, the last time over empty streets. The Black Engine melted the metal down but never found the sound. It is keeping that for somebody who deserves it.',
    'Quả chuông đúc nên nó từng ngân trên cố đô suốt ba trăm năm, lần cuối cùng ngân giữa phố vắng. Hắc Động Cơ nấu chảy được kim loại nhưng không tìm thấy tiếng chuông. Nó vẫn giữ, dành cho kẻ xứng đáng.',
  ],

  // Beam Net
  unit_26201_story: [
    '它的左臂每周二要还给原主人。十一台机体里有八台来参加了它的下线仪式，另外三台派了律师。它修东西的办法很简单：先看看自己身上有没有。',
    'It has to give its left arm back every Tuesday. Of the eleven units it is made of, eight came to its launch; the other three sent lawyers. Its way of mending things is simple. It checks whether it is wearing one.',
    'Cứ thứ Ba nó phải trả lại cánh tay trái cho chủ cũ. Trong mười một cỗ máy góp nên nó, tám cỗ đến dự lễ xuất xưởng, ba cỗ kia cử luật sư. Cách sửa đồ của nó rất đơn giản: xem trên người mình có món đó không.',
  ],
  unit_26301_story: [
    '它所有的决定都靠一枚硬币，包括要不要来报到。那枚硬币两面都是正面，它至今没有发现，却也至今没有输过。请不要告诉它。',
    'It decides everything with a coin, including whether to report for duty. The coin has two heads. It has never noticed, and it has never lost. Please do not tell it.',
    'Nó quyết định mọi thứ bằng một đồng xu, kể cả chuyện có đến trình diện hay không. Đồng xu ấy hai mặt đều là sấp. Nó chưa từng phát hiện, cũng chưa từng thua. Xin đừng nói cho nó biết.',
  ],
  unit_26401_story: [
    '它的战绩档案有九百页，其中六页属实。情报科查证了那六页，然后把它调到了最前线，因为光那六页就够吓人了。剩下的部分正在改编成连续剧。',
    'Its service record runs to nine hundred pages, six of which are true. Intelligence checked those six and posted it to the very front, because six were enough. The rest is being made into a series.',
    'Hồ sơ chiến tích của nó dày chín trăm trang, trong đó sáu trang là thật. Phòng tình báo xác minh sáu trang ấy rồi điều nó lên tuyến đầu, vì chừng đó đã đủ đáng sợ. Phần còn lại đang được dựng thành phim dài tập.',
  ],
  unit_26501_story: [
    '束网卖出过一万台烤面包机，收到过一起投诉。它上门服务之后，投诉人写了五星好评，字迹有点抖。那台烤面包机其实没坏，只是没插电。',
    'The Beam Net has sold ten thousand toasters and had one complaint. After its visit the customer left five stars, in somewhat shaky handwriting. There was nothing wrong with the toaster. It had not been plugged in.',
    'Lưới Quang từng bán mười nghìn máy nướng bánh mì và nhận đúng một khiếu nại. Sau khi nó ghé thăm, khách viết đánh giá năm sao, nét chữ hơi run. Cái máy thật ra không hỏng, chỉ là chưa cắm điện.',
  ],
  unit_26502_story: [
    '它的战术手册是一副扑克牌，少了一张。有人说那张牌在敌方司令的口袋里，有人说它自己就是那张牌。它听到后笑了，随后洗了洗牌。',
    'Its tactical manual is a pack of cards with one missing. Some say the card is in an enemy admiral’s pocket. Some say it is the card. When it heard that, it laughed, and shuffled.',
    'Sổ tay chiến thuật của nó là một bộ bài thiếu mất một lá. Có người bảo lá ấy nằm trong túi đô đốc địch. Có người bảo chính nó là lá bài ấy. Nghe vậy nó cười, rồi xào bài.',
  ],
});

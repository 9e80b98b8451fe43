/*
 * Builds one chapter of the story as plain data: eight stops with three events each, whose texts
 * are triples in the order Chinese, English, Vietnamese. The helpers from ./talk turn lines into
 * conversations while the module loads, so settled has to stand above chapter4, which spreads it
 * into its literal. All three events of the last stop face foe.landlord and close with settled,
 * after a few lines of their own. An edit to settled therefore changes all three endings, and its
 * first line, the landlord balking at forty years of rent, must still follow from whatever each
 * ending says just before it.
 */
import { foe } from '../enemies';
import * as id from '../itemIds';
import { items } from '../rows';
import { Camp, type Chapter, Kind, played, renownOf } from './Chapter';
import { lostLuggage, noodleStand, peddler, wrongAddress } from './surprises';
import {
  archivist,
  auditor,
  bookkeeper,
  chief,
  cook,
  corvin,
  deng,
  envoy,
  gardener,
  ilsa,
  type Line,
  landlord,
  lunchBoy,
  minh,
  oldIron,
  seller,
  talk,
  you,
} from './talk';

/** The story ends where it began: with a railing and a bag. */
const settled: Line[] = [
  landlord(
    'shaken',
    [
      '四十年的房租，我一次付不起。',
      'Forty years’ rent? I can’t pay that at once.',
      'Bốn mươi năm tiền nhà? Tôi không trả một lần nổi.',
    ],
    'sweat',
  ),
  you('calm', ['那你有什么？', 'What do you have?', 'Vậy ông có gì?']),
  landlord('calm', [
    '十一米栏杆，几乎全新。一只锈螨卖给我的，它还道了歉。',
    'Eleven meters of railing, nearly new. A rust mite sold it to me. It apologized.',
    'Mười một mét lan can, gần như mới. Một con mạt gỉ bán cho tôi. Nó còn xin lỗi.',
  ]),
  chief('shaken', ['我的栏杆！', 'My railing!', 'Lan can của tôi!'], '!', 'speaker'),
  you('glad', ['这个月的房租，收到了。', 'That settles this month.', 'Vậy là xong tiền nhà tháng này.']),
  chief('glad', [
    '{0}舰长，您现在可以放下行李了。破晓一直替您看着呢。',
    'You can unpack now, Captain {0}. Daybreak has been watching your bag all this time.',
    'Hạm trưởng {0}, giờ ngài dỡ hành lý được rồi. Rạng Đông vẫn trông giúp ngài suốt đấy.',
  ]),
];

/**
 * Renown lists alternate camp and amount: [Camp.crystal, 10, Camp.engine, -5] pairs 10 with
 * crystal and -5 with engine, as battles here do with 10 or 15 for crystal. Weigh changed amounts
 * against the last stop, where the lease needs engine 50, the audit crystal 60, and the standoff
 * lists no needs. Taking the largest entry at each of the seven earlier stops gives engine
 * 20+15+10+25+10+15+10 = 105, or crystal 10+10+15+10+15+15+20 = 95, but not both, since they often
 * sit in different events. Keep {0} in all three languages, as it holds the captain’s name. Stops
 * lie 260 apart in x.
 */
export const chapter4: Chapter = {
  act: 2,
  name: ['四十年房租', 'Forty Years’ Rent', 'Bốn mươi năm tiền nhà'],
  camps: [Camp.engine, Camp.crystal],
  strips: 2,
  stops: [
    {
      at: [170, 470],
      name: ['回礼', 'A Return Visit', 'Đáp lễ'],
      text: [
        '这次轮到我们送账单。封面也有封面。',
        'This time we are the ones with a bill. Its cover has a cover.',
        'Lần này đến lượt ta gửi hóa đơn. Bìa cũng có bìa.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['另一份账单', 'The Other Bill', 'Hóa đơn thứ hai'],
          text: ['会计把日期留空了。', 'The dates were left blank, to be safe.', 'Kế toán để trống ngày cho chắc.'],
          renown: [Camp.engine, 10],
          talk: talk(
            'office',
            bookkeeper('glad', [
              '四十年房租，加利息，加计算利息的费用！',
              'Forty years’ rent, plus interest, plus the cost of working out the interest!',
              'Bốn mươi năm tiền nhà, cộng lãi, cộng phí tính lãi!',
            ]),
            envoy(
              'shaken',
              ['这格式……真专业。', 'This is… very well formatted.', 'Trình bày… chuyên nghiệp thật.'],
              'sweat',
            ),
            you('calm', [
              '跟你们学的。请转交付款的人。',
              'We learned from the best. Pass it on to whoever pays.',
              'Học từ các vị cả. Xin chuyển cho người trả tiền.',
            ]),
            envoy('calm', [
              '那得交给房东。他还不知道自己是房客。',
              'That would be the Landlord. He doesn’t know yet that he is the tenant.',
              'Vậy phải đưa Chủ Nhà. Ông ta chưa biết mình là người thuê.',
            ]),
          ),
        },
        {
          kind: Kind.battle,
          name: ['查无此人', 'Return to Sender', 'Trả lại người gửi'],
          text: ['账单退回来了，还带着护卫。', 'The bill came back, with an escort.', 'Hóa đơn bị trả về, có hộ tống.'],
          enemies: [foe.rubberStamp, foe.tollGate, foe.tollGate, foe.rubberStamp, foe.shredder, foe.addingMachine],
          renown: [Camp.crystal, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.talk,
          name: ['代表的私事', 'Off the Record', 'Ngoài biên bản'],
          text: ['她自己带了椅子。', 'She has brought her own chair.', 'Cô ấy tự mang ghế đến.'],
          trigger: renownOf(Camp.engine, 30),
          because: [
            '黑擎一直记着你的客气。代表想私下谈谈。',
            'The Black Engine has not forgotten your manners. The envoy would like a private word.',
            'Hắc Động Cơ vẫn nhớ sự lịch thiệp của bạn. Đại diện muốn nói riêng.',
          ],
          renown: [Camp.engine, 20],
          talk: talk(
            'office',
            envoy('calm', [
              '不瞒您说，我每天上班二十四小时。',
              'Between ourselves, I work twenty-four hours a day.',
              'Nói thật với ngài, tôi làm hai mươi tư tiếng mỗi ngày.',
            ]),
            you('calm', ['剩下的时间呢？', 'And the rest of the time?', 'Còn thời gian còn lại?'], '?'),
            envoy('shaken', [
              '整理房东的钥匙。他有三千把，没有一扇门是他的。',
              'I sort the Landlord’s keys. He has three thousand, and not one door of his own.',
              'Xếp chìa khóa cho Chủ Nhà. Ông ta có ba nghìn chìa, mà không cửa nào là của mình.',
            ]),
            you('glad', [
              '我们这里缺人，周四休息。',
              'We are hiring. Thursdays off.',
              'Bên tôi đang tuyển người. Nghỉ thứ Năm.',
            ]),
            envoy(
              'glad',
              [
                '……房东住在顶楼。您没听我说过。',
                '… He lives on the top floor. You didn’t hear it from me.',
                '… Ông ta ở tầng thượng. Ngài chưa nghe tôi nói gì nhé.',
              ],
              '!',
            ),
          ),
        },
      ],
    },
    {
      at: [430, 345],
      joins: 26401, // Tall Tale
      name: ['候见室', 'The Waiting Room', 'Phòng chờ'],
      text: [
        '请取号。您是3407号，现在叫到4号。',
        'Please take a number. Yours is 3,407. They are serving four.',
        'Xin lấy số. Bạn số 3407, hiện đang gọi số 4.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['插队', 'Jump the Queue', 'Chen ngang'],
          text: ['队伍有意见。', 'The queue has objections.', 'Hàng người có ý kiến.'],
          enemies: [foe.scarecrow, foe.bumperCar, foe.letterBox, foe.seedDrill, foe.coatStand, foe.sousChef],
          renown: [Camp.crystal, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.market,
          name: ['五号', 'Number Five', 'Số năm'],
          text: ['他把号卖了，第六次。', 'He is selling his place. Again.', 'Ông ấy bán số của mình. Lần thứ sáu.'],
          renown: [Camp.engine, 15],
          cost: items([id.GOLD, 40_000]),
        },
        {
          kind: Kind.infiltration,
          name: ['员工通道', 'Staff Entrance', 'Lối nhân viên'],
          text: ['表情要疲惫。', 'Look tired. They all do.', 'Nhớ tỏ ra mệt mỏi.'],
          renown: [Camp.engine, 5, Camp.crystal, 10],
        },
      ],
    },
    {
      at: [690, 470],
      name: ['小字条款', 'Small Print', 'Điều khoản chữ nhỏ'],
      text: [
        '租金越高，字越小。',
        'The higher the rent, the smaller the letters.',
        'Tiền thuê càng cao, chữ càng nhỏ.',
      ],
      events: [
        {
          kind: Kind.decipher,
          name: ['第九百条', 'Clause Nine Hundred', 'Điều chín trăm'],
          text: ['带上放大镜。', 'Bring a magnifying glass.', 'Nhớ mang kính lúp.'],
          renown: [Camp.crystal, 15],
          game: { game2_lattice: [5, 4, 75] },
          after: talk(
            'archive',
            archivist('calm', [
              '房东把驳船租给我们，把炉子租给亚炉，把树租给园丁。',
              'The Landlord lets the barge to us, the furnace to the Sub-Reactor, and the tree to its gardener.',
              'Chủ Nhà cho chúng tôi thuê sà lan, cho Lò Phụ thuê lò, cho người làm vườn thuê cái cây.',
            ]),
            you('fierce', ['全都是我们的东西。', 'All of it ours.', 'Toàn là đồ của chúng tôi.']),
            corvin('calm', [
              '夜班也是。我每晚付他灯钱，虽然我不开灯。',
              'The night, too. I pay him for the light. I never turn it on.',
              'Cả ban đêm nữa. Tôi trả ông ta tiền đèn. Tôi có bật đèn bao giờ đâu.',
            ]),
            archivist(
              'shaken',
              [
                '连小字条款也租出去了，住着一家四口。',
                'He has even let the small print. To a family of four.',
                'Ngay cả điều khoản chữ nhỏ cũng cho thuê. Một nhà bốn người ở trong đó.',
              ],
              'sweat',
            ),
          ),
        },
        {
          kind: Kind.unknown,
          name: ['字里行间', 'Between the Lines', 'Giữa những dòng chữ'],
          text: ['那里藏着整整一层楼。', 'There is a whole floor in there.', 'Trong đó giấu nguyên một tầng lầu.'],
          renown: [Camp.engine, 10],
          wave: -20,
        },
        {
          kind: Kind.battle,
          name: ['法务部', 'The Legal Department', 'Phòng pháp chế'],
          text: ['按字收费，按句开火。', 'They charge by the word.', 'Thu phí theo từng chữ.'],
          harder: 1,
          enemies: [foe.shredder, foe.tollGate, foe.shredder, foe.rubberStamp, foe.addingMachine, foe.addingMachine],
          renown: [Camp.crystal, 10, Camp.engine, -5],
          wave: 10,
        },
      ],
    },
    {
      at: [950, 330],
      name: ['加班', 'Overtime', 'Tăng ca'],
      text: [
        '这个夜班已经上了六年。',
        'This night shift has been going on for six years.',
        'Ca đêm này kéo dài sáu năm rồi.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['强制下班', 'Closing Time', 'Hết giờ làm'],
          text: ['他们忘了怎么回家。', 'They have forgotten the way home.', 'Họ quên mất đường về nhà rồi.'],
          enemies: [foe.grinder, foe.streetSweeper, foe.coalScuttle, foe.coalScuttle, foe.dockCrane, foe.welder],
          renown: [Camp.crystal, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.camp,
          name: ['批假条', 'A Day Off', 'Duyệt đơn nghỉ'],
          text: ['每个人都差一个签名。', 'Everybody is one signature short.', 'Ai cũng thiếu đúng một chữ ký.'],
          needs: [renownOf(Camp.engine, 30)],
          renown: [Camp.engine, 25],
          wave: -10,
          after: talk(
            'office',
            ilsa(
              'shaken',
              ['你手里拿的是表格吗？', 'Is that a form in your hand?', 'Hạm trưởng cầm tờ đơn trên tay đấy à?'],
              '!',
            ),
            you('calm', [
              '六十二张。每签一张，就有一个人能回家。',
              'Sixty-two of them. Each one sends somebody home.',
              'Sáu mươi hai tờ. Ký một tờ là một người được về nhà.',
            ]),
            ilsa('fierce', [
              '附近没有敌军基地让我去端吗？',
              'Is there no enemy base that I could take instead?',
              'Gần đây không có căn cứ địch nào để tôi đi chiếm à?',
            ]),
            you('calm', ['没有。', 'No.', 'Không.']),
            ilsa(
              'calm',
              ['……好了。别告诉任何人。', '… Done. Not a word to anybody.', '… Xong. Cấm kể với ai.'],
              'gloom',
            ),
          ),
        },
        {
          kind: Kind.supplies,
          name: ['失物招领', 'Lost and Found', 'Đồ thất lạc'],
          text: ['四十年的雨伞，没有雨。', 'Forty years of umbrellas. No rain.', 'Bốn mươi năm ô dù. Chẳng có mưa.'],
          gift: items([id.ALLOY, 20]),
        },
      ],
    },
    {
      at: [1210, 480],
      joins: 24301, // Pollen
      name: ['另一位舰长', 'The Other Captain', 'Hạm trưởng kia'],
      text: [
        '楼上还有一座舰桥，有人坐着你的椅子。',
        'There is a second bridge upstairs. Somebody is in your chair.',
        'Trên lầu còn một đài chỉ huy nữa. Có người ngồi ghế của bạn.',
      ],
      events: [
        {
          kind: Kind.mirror,
          name: ['你的椅子', 'Your Chair', 'Ghế của bạn'],
          text: ['对面也觉得椅子是自己的。', 'They think that it is theirs.', 'Bên kia cũng nghĩ đó là ghế mình.'],
          renown: [Camp.crystal, 10, Camp.engine, 5],
          wave: 15,
          after: talk(
            'hangar',
            minh('calm', ['请张嘴。姓名？职务？', 'Open wide. Name? Rank?', 'Há miệng ra. Tên? Chức vụ?']),
            you('calm', ['{0}，舰长。怎么了？', '{0}, captain. Why?', '{0}, hạm trưởng. Sao vậy?']),
            minh(
              'shaken',
              [
                '刚才那位也这么说。蔬菜呢，最近吃了吗？',
                'So said the other one. Have you eaten any vegetables lately?',
                'Vị kia cũng nói thế. Dạo này có ăn rau không?',
              ],
              '?',
            ),
            you('shaken', ['……番茄算吗？', '… Do tomatoes count?', '… Cà chua có tính không?'], 'sweat'),
            minh('glad', [
              '是本人。另一位说每天都吃。',
              'It is you. The other one said “every day”.',
              'Đúng là ngài rồi. Vị kia bảo ngày nào cũng ăn.',
            ]),
          ),
        },
        {
          kind: Kind.interrogation,
          name: ['盘问自己', 'Ask Yourself', 'Tự vấn'],
          text: [
            '守卫说：您不是刚进去吗？',
            '“Didn’t you just go in?” says the guard.',
            'Lính gác: “Ngài vừa vào rồi mà?”',
          ],
          enemies: [foe.deskBell, foe.coatStand, foe.coatStand, foe.letterBox, foe.padlock],
          renown: [Camp.crystal, 15],
          renownIfLost: [Camp.crystal, -10],
          after: talk(
            'hangar',
            chief('calm', ['问出什么了？', 'Did you get anything out of them?', 'Hỏi được gì không?'], '?'),
            you('calm', [
              '对方什么都知道，除了我的行李在哪儿。',
              'They knew everything, except where I left my bag.',
              'Bên kia biết hết, trừ chuyện tôi để hành lý ở đâu.',
            ]),
            chief('glad', ['那您就是真的。', 'Then you are the real one.', 'Vậy ngài là thật rồi.']),
            you('calm', ['所以我放哪儿了？', 'So where did I leave it?', 'Vậy tôi để nó ở đâu?'], '?'),
            chief(
              'calm',
              [
                '破晓脚边。您真该打开行李了。',
                'By Daybreak’s feet. You really should unpack.',
                'Cạnh chân Rạng Đông. Ngài nên dỡ hành lý đi thôi.',
              ],
              'gloom',
            ),
          ),
        },
        {
          kind: Kind.hub,
          name: ['不知哪一天', 'Whatever Day It Is', 'Chẳng rõ hôm nào'],
          text: ['会计说是星期四。', 'A Thursday, says the bookkeeper.', 'Kế toán bảo là thứ Năm.'],
          renown: [Camp.engine, 10],
          draws: [noodleStand, wrongAddress, peddler, lostLuggage],
        },
      ],
    },
    {
      at: [1470, 330],
      name: ['六个签名', 'Six Signatures', 'Sáu chữ ký'],
      text: [
        '收租得有六位见证人。他们都听说过你。',
        'Whoever collects rent needs six witnesses. All of them have heard of you.',
        'Đòi tiền nhà phải có sáu nhân chứng. Ai cũng từng nghe về bạn.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['见证人到齐', 'The Witnesses', 'Đủ nhân chứng'],
          text: ['笔只有一支。', 'There is only one pen.', 'Chỉ có một cây bút.'],
          renown: [Camp.engine, 10, Camp.crystal, 10],
          talk: talk(
            'hangar',
            archivist('calm', [
              '晶核签字。请用蓝墨水，一式九份。',
              'Crystal Core signs. Blue ink, nine copies.',
              'Tinh Hạch ký. Mực xanh, chín bản.',
            ]),
            cook('glad', [
              '亚炉签字。抱歉，纸有点焦。',
              'The Sub-Reactor signs. Sorry about the scorch.',
              'Lò Phụ ký. Xin lỗi, giấy hơi cháy.',
            ]),
            gardener('calm', [
              '轻构签字。古木也想签，明年签完。',
              'Light Frame signs. Old Growth would like to, too. It will be done next year.',
              'Khung Nhẹ ký. Cổ Mộc cũng muốn ký, sang năm sẽ xong.',
            ]),
            seller('glad', [
              '束网签字！签名概不退换。',
              'The Beam Net signs! No returns on signatures.',
              'Lưới Quang ký! Chữ ký miễn đổi trả.',
            ]),
            envoy('shaken', [
              '黑擎……我以个人名义签。在午休时间。',
              'The Black Engine… I sign for myself. In my lunch break.',
              'Hắc Động Cơ… tôi ký với tư cách cá nhân. Trong giờ nghỉ trưa.',
            ]),
            deng('calm', [
              '碳氢签字。这是我最后一次签字。又一次。',
              'Hydrocarbon signs. My last signature. Again.',
              'Hydrocarbon ký. Chữ ký cuối cùng của tôi. Lại một lần nữa.',
            ]),
            you('glad', [
              '六个。走，上楼收租。',
              'That makes six. Let’s go upstairs and collect.',
              'Đủ sáu. Đi, lên lầu thu tiền nhà.',
            ]),
          ),
        },
        {
          kind: Kind.battle,
          name: ['第七个签名', 'A Seventh Signature', 'Chữ ký thứ bảy'],
          text: [
            '绕着纸转了三圈，还是写错了。',
            'Forged in circles, and misspelled at that.',
            'Ký vòng quanh ba lượt mà vẫn sai chính tả.',
          ],
          enemies: [foe.carousel, foe.jackInTheBox, foe.rockingHorse],
          renown: [Camp.crystal, 15, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.camp,
          name: ['六人晚餐', 'Supper for Six', 'Bữa tối sáu người'],
          text: [
            '厨师长掌勺，园丁带番茄。',
            'The cook cooks. Tomatoes are provided.',
            'Bếp trưởng nấu, có sẵn cà chua.',
          ],
          needs: [renownOf(Camp.reactor, 40), renownOf(Camp.frame, 40)],
          renown: [Camp.engine, 15, Camp.crystal, 15],
          gift: items([id.DIAMOND, 100]),
          wave: -20,
        },
      ],
    },
    {
      at: [1730, 470],
      name: ['换锁', 'New Locks', 'Thay khóa'],
      text: [
        '自称房东的人换了全站的锁，把自己锁在里面。',
        'The so-called Landlord has changed every lock on the station, and locked himself in.',
        'Kẻ tự xưng Chủ Nhà thay hết khóa cả trạm, rồi tự nhốt mình bên trong.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['敲门', 'Knock', 'Gõ cửa'],
          text: ['用力一点。', 'Loudly.', 'Mạnh tay vào.'],
          enemies: [foe.padlock, foe.padlock, foe.letterBox, foe.letterBox, foe.coatStand, foe.deskBell],
          renown: [Camp.crystal, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.decipher,
          name: ['备用钥匙', 'The Spare Key', 'Chìa dự phòng'],
          text: ['在脚垫下面。脚垫上了锁。', 'Under the mat. The mat is locked.', 'Dưới thảm chùi chân. Thảm bị khóa.'],
          renown: [Camp.engine, 10],
          game: { game2_lattice: [5, 4, 50] },
        },
        {
          kind: Kind.talk,
          name: ['送饭的', 'Lunch Is Here', 'Cơm trưa đến rồi'],
          text: ['他记得你给过小费。', 'He remembers your tip.', 'Cậu ấy nhớ tiền boa của bạn.'],
          needs: [played(1, 4, 2)],
          renown: [Camp.crystal, 20],
          talk: talk(
            'office',
            lunchBoy('glad', [
              '{0}舰长！您请会计吃过饭，那份汤是我送的。',
              'Captain {0}! You once bought the bookkeeper lunch. I brought the soup.',
              'Hạm trưởng {0}! Hôm sếp mời kế toán ăn trưa, canh là em giao đấy.',
            ]),
            you('calm', ['这扇门，你进得去吗？', 'Can you get through this door?', 'Cậu vào được cửa này không?']),
            lunchBoy('calm', [
              '哪扇门我都进得去。您拿着这个饭盒。',
              'I can get through any door. Here, hold this lunch box.',
              'Cửa nào em cũng vào được. Sếp cầm giúp em hộp cơm này.',
            ]),
            you('shaken', ['……门自己开了。', '… The door has opened.', '… Cửa tự mở rồi.'], '!'),
            lunchBoy('glad', [
              '里面挺乱的，您别介意。',
              'It could do with a tidy in there. Don’t mind it.',
              'Bên trong hơi bừa, sếp đừng để ý.',
            ]),
          ),
        },
      ],
    },
    {
      at: [1990, 330],
      joins: 21502, // Last Door
      name: ['房东', 'The Landlord', 'Chủ Nhà'],
      text: [
        '交租日到了。他很准时，你也是。',
        'It is rent day. He is punctual. So are you.',
        'Đến ngày trả tiền nhà. Ông ta đúng giờ. Bạn cũng thế.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['限期搬离', 'Notice to Quit', 'Thông báo dọn đi'],
          text: ['搬走，或者付清。', 'Pay up or move out.', 'Trả đủ hoặc dọn đi.'],
          boss: foe.landlord,
          renown: [Camp.crystal, 10, Camp.engine, -10],
          wave: 15,
          talk: talk(
            'penthouse',
            landlord(
              'fierce',
              [
                '这座空间站，我当了四十年房东！',
                'I have been the landlord of this station for forty years!',
                'Ta làm chủ nhà trạm này bốn mươi năm rồi!',
              ],
              'anger',
              'place',
            ),
            you('calm', [
              '是当了四十年房客。',
              'Its tenant. For forty years.',
              'Là người thuê nhà thì có. Bốn mươi năm.',
            ]),
            landlord('calm', ['有凭据吗？', 'Do you have that in writing?', 'Có giấy tờ gì không?']),
            oldIron('glad', [
              '有。在这儿。请勿触摸，漆未干。',
              'Here. Don’t touch, the paint is wet.',
              'Có. Ngay đây. Đừng chạm, sơn còn ướt.',
            ]),
          ),
          after: talk(
            'penthouse',
            landlord('shaken', [
              '好，我搬！……搬去哪儿？',
              'All right, I will move out! … Where to?',
              'Được, tôi dọn đi! … Dọn đi đâu?',
            ]),
            you('calm', [
              '先付房租，四十年的。',
              'First the rent. All forty years of it.',
              'Trả tiền nhà trước đã. Đủ bốn mươi năm.',
            ]),
            ...settled,
          ),
        },
        {
          kind: Kind.talk,
          name: ['续租', 'A New Lease', 'Gia hạn hợp đồng'],
          text: ['黑擎愿意替他担保。', 'The Black Engine stands surety.', 'Hắc Động Cơ đứng ra bảo lãnh.'],
          needs: [renownOf(Camp.engine, 50)],
          boss: foe.landlord,
          harder: -3,
          renown: [Camp.engine, 20],
          talk: talk(
            'penthouse',
            envoy('calm', [
              '老板，他们给我们留了房间，朝南的。',
              'Sir, they have kept a room for us. It faces the sun.',
              'Thưa sếp, họ để phòng cho ta. Hướng có nắng.',
            ]),
            landlord('shaken', ['每月都要付？', 'And that has to be paid every month?', 'Tháng nào cũng phải trả à?']),
            you('calm', ['每月。星期四。', 'Every month. On a Thursday.', 'Tháng nào cũng trả. Vào thứ Năm.']),
            landlord(
              'fierce',
              [
                '那我宁可打一架再签！',
                'Then I will sign, but not without a fight!',
                'Vậy phải đánh một trận rồi ta mới ký!',
              ],
              'anger',
              'place',
            ),
          ),
          after: talk(
            'penthouse',
            envoy('glad', [
              '他签了。一式九份，蓝墨水。',
              'He has signed. Nine copies, blue ink.',
              'Ông ấy ký rồi. Chín bản, mực xanh.',
            ]),
            ...settled,
          ),
        },
        {
          kind: Kind.talk,
          name: ['终审', 'The Final Audit', 'Kết luận cuối cùng'],
          text: ['这次它站在我们这边。', 'This time it is on our side.', 'Lần này nó đứng về phía ta.'],
          needs: [renownOf(Camp.crystal, 60)],
          boss: foe.landlord,
          harder: -3,
          renown: [Camp.crystal, 20, Camp.engine, -10],
          talk: talk(
            'penthouse',
            auditor('calm', [
              '房东先生，请出示四十年来的收据。',
              'Mr. Landlord, forty years of receipts, if you please.',
              'Thưa Chủ Nhà, xin cho xem biên lai của bốn mươi năm qua.',
            ]),
            landlord(
              'shaken',
              ['在……在着火的那个柜子里。', 'They are… in the cabinet that is on fire.', 'Ở… trong cái tủ đang cháy.'],
              'sweat',
            ),
            auditor('calm', [
              '那个柜子我审计过。它是空的。',
              'I have audited that cabinet. It was empty.',
              'Tôi đã kiểm toán cái tủ đó. Nó trống không.',
            ]),
            you('glad', ['您请便，审计官。', 'After you, Auditor.', 'Mời ngài trước, Kiểm Toán Viên.']),
          ),
          after: talk(
            'penthouse',
            auditor('calm', [
              '终审结论：房东是房客。',
              'Final finding: the landlord is a tenant.',
              'Kết luận cuối cùng: chủ nhà là người thuê nhà.',
            ]),
            ...settled,
          ),
        },
      ],
    },
  ],
};

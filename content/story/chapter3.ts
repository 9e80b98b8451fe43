/*
 * Builds the third chapter as a single constant: a run of stops with three events each, ending in
 * three routes to one boss. Conditions tie it together, since some events look back to a numbered
 * earlier event, even one in the previous chapter, and others ask for standing with one of the two
 * camps listed for the chapter. Whichever route is taken at the end, its after talk begins with
 * lines that fit that route and finishes with the same reveal, kept once above the chapter so that
 * the wording cannot drift apart.
 */
import { foe } from '../enemies';
import * as id from '../itemIds';
import { items } from '../rows';
import { Camp, type Chapter, Kind, renownOf, walkOn, won } from './Chapter';
import { bookkeeper, chief, cook, gardener, type Line, mite, oldIron, rocha, seller, talk, tamar, you } from './talk';

/** What stands under the paint, however it came off. */
const contract: Line[] = [
  chief(
    'shaken',
    [
      '他胸口有字！这就是合同！',
      'There is writing on his chest. It is the contract!',
      'Trên ngực ông ấy có chữ! Đây là hợp đồng!',
    ],
    '!',
  ),
  you('calm', [
    '“值班舰长将本站租给黑擎。房租按月付。”',
    '“The captain on duty lets this station to the Black Engine. Rent is due monthly.”',
    '“Hạm trưởng trực ban cho Hắc Động Cơ thuê trạm này. Tiền thuê trả hằng tháng.”',
  ]),
  oldIron('calm', [
    '第一个月他们说忘带钱包了。',
    'The first month, they said they had left their wallet at home.',
    'Tháng đầu họ bảo để quên ví ở nhà.',
  ]),
  bookkeeper(
    'glad',
    [
      '日期！念日期！……星期四！我早说了！',
      'The date! Read the date! … Thursday! I told you so!',
      'Ngày tháng! Đọc ngày đi! … Thứ Năm! Tôi nói rồi mà!',
    ],
    '!',
  ),
  chief(
    'shaken',
    [
      '舰长，现在值班的是您。您就是房东。',
      'Captain, you are on duty. You are the landlord.',
      'Hạm trưởng, người đang trực là ngài. Ngài chính là chủ nhà.',
    ],
    'sweat',
  ),
];

/**
 * won(2, 6, 2) means the cook's route at the last stop of chapter2, and because retells that deed,
 * so the two must change together. won(3, 6, 1) means the mites' talk, first event of the sixth
 * stop here; reordering events there would tie the mites' dinner to another event. Check the
 * renownOf thresholds when changing rewards: for Camp.beam 40, the two markets give 20 + 20 = 40
 * and cost 20,000 + 30,000 = 50,000 gold, while for Camp.frame 15, the gate talk and the tomatoes
 * give 10 + 5 = 15. Losing the saleswoman's interrogation takes 10 from Camp.beam instead of
 * adding 15.
 */
export const chapter3: Chapter = {
  act: 2,
  name: ['四十层漆', 'Forty Coats of Paint', 'Bốn mươi lớp sơn'],
  camps: [Camp.frame, Camp.beam],
  strips: 2,
  stops: [
    {
      at: [330, 345],
      name: ['花园门口', 'The Garden Gate', 'Cổng vườn'],
      text: [
        '牌子上写着“请勿靠近”，没写靠近什么。',
        'The sign says “keep away”. It doesn’t say from what.',
        'Tấm biển ghi “Xin đừng đến gần”. Không ghi gần cái gì.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['小心刺猬', 'Mind the Hedgehog', 'Coi chừng nhím'],
          text: ['它很友好。请保持两米。', 'It is friendly. Keep two meters.', 'Nó thân thiện. Giữ hai mét nhé.'],
          renown: [Camp.frame, 10],
          talk: talk(
            'garden',
            you('calm', [
              '会计说，合同一式两份，另一份被油漆盖住了。',
              'The bookkeeper says that there is a second copy of the contract. It was painted over.',
              'Kế toán nói hợp đồng có hai bản. Bản kia bị sơn đè lên.',
            ]),
            chief(
              'shaken',
              [
                '站里的墙每年刷一次漆。是我刷的。',
                'Every wall on this station is painted once a year. By me.',
                'Tường trong trạm mỗi năm sơn một lần. Tôi sơn đấy.',
              ],
              'sweat',
            ),
            you('calm', ['那就是四十层？', 'That makes forty coats?', 'Thế là bốn mươi lớp?'], '?'),
            chief('calm', [
              '三十九层。有一年我感冒了。',
              'Thirty-nine. One year I had a cold.',
              'Ba mươi chín. Có một năm tôi bị cảm.',
            ]),
            gardener('calm', [
              '最老的漆在花园里。进去可以，离什么都要两米。',
              'The oldest paint is in my garden. You may go in. Keep two meters from everything.',
              'Lớp sơn cũ nhất ở trong vườn tôi. Cứ vào, nhưng cách mọi thứ hai mét.',
            ]),
            you('calm', ['怕踩坏花草？', 'For the sake of the plants?', 'Vì sợ hỏng cây à?'], '?'),
            gardener('glad', ['为了您好。', 'For yours.', 'Vì ngài thôi.']),
          ),
        },
        {
          kind: Kind.battle,
          name: ['除草', 'Weeding', 'Nhổ cỏ'],
          text: ['这批杂草带了铆钉枪。', 'These weeds have rivet guns.', 'Đám cỏ này có súng đinh tán.'],
          enemies: [foe.weeder, foe.scarecrow, foe.scarecrow, foe.weeder, foe.weeder, foe.rivetGunner],
          renown: [Camp.frame, 10, Camp.beam, -5],
        },
        {
          kind: Kind.talk,
          name: ['宝贝的炉灰', 'Ashes from a Friend', 'Tro của cục cưng'],
          text: ['厨师长托人带来三桶。', 'Three buckets, from the head cook.', 'Ba xô, bếp trưởng gửi tặng.'],
          trigger: won(2, 6, 2),
          because: [
            '你请厨师长喂过那条虫子。他没忘，还带了礼物来。',
            'You let the cook feed his worm. He has not forgotten, and brings a present.',
            'Bạn từng để bếp trưởng cho sâu ăn. Ông không quên, còn mang quà đến.',
          ],
          renown: [Camp.frame, 20, Camp.reactor, 10],
          talk: talk(
            'garden',
            cook('glad', [
              '我的宝贝在节食，每天只吃半吨。这是它的炉灰。',
              'My sweet is on a diet, half a ton a day. These are its ashes.',
              'Cục cưng của tôi đang ăn kiêng, ngày nửa tấn thôi. Đây là tro của nó.',
            ]),
            gardener(
              'shaken',
              [
                '炉灰？全站最好的肥料！',
                'Ashes? The best fertilizer on the station!',
                'Tro lò? Phân bón tốt nhất trạm!',
              ],
              '!',
            ),
            you('glad', [
              '我们在找被油漆盖住的合同。可以进去了吗？',
              'We are looking for a contract that was painted over. May we come in?',
              'Chúng tôi tìm bản hợp đồng bị sơn đè lên. Vào được chưa?',
            ]),
            gardener('glad', [
              '请进。刺猬我来抱着。',
              'Please do. I will hold the hedgehog.',
              'Mời vào. Để tôi bế con nhím.',
            ]),
          ),
        },
      ],
    },
    {
      at: [530, 470],
      name: ['舰桥上的番茄', 'Bridge Tomatoes', 'Cà chua đài chỉ huy'],
      text: [
        '它们已经长到舵轮上了，航向倒是没偏。',
        'They have reached the helm. We are still on course.',
        'Chúng leo đến tận tay lái rồi. Hướng đi thì vẫn đúng.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['抢收', 'Harvest Time', 'Tranh nhau thu hoạch'],
          text: [
            '丰收女王认为整座桥都熟了。',
            'The Harvest Queen finds the bridge ripe.',
            'Nữ Hoàng Mùa Gặt cho là đài chỉ huy đã chín.',
          ],
          enemies: [foe.harvestQueen, foe.seedDrill, foe.rivetWasp],
          renown: [Camp.frame, 10, Camp.beam, -5],
          wave: 10,
        },
        {
          kind: Kind.market,
          name: ['花园门票', 'Garden Tickets', 'Vé vào vườn'],
          text: [
            '花园免费，排队收费。',
            'The garden is free. The queue is not.',
            'Vườn miễn phí. Xếp hàng thì thu tiền.',
          ],
          renown: [Camp.beam, 20],
          cost: items([id.GOLD, 20_000]),
          after: talk(
            'garden',
            seller('glad', [
              '成人一位，甲板长一位。谢谢惠顾！',
              'One adult, one deck chief. Thank you for your business!',
              'Một người lớn, một trưởng boong. Cảm ơn quý khách!',
            ]),
            you('calm', ['可这里没人排队。', 'But there is no queue.', 'Nhưng có ai xếp hàng đâu.'], '?'),
            seller('calm', ['持票的不用排。', 'Not for ticket holders.', 'Có vé thì khỏi xếp hàng.']),
            chief('glad', [
              '我这张写着“儿童票”，便宜一半。',
              'Mine says “child”. It was half the price.',
              'Vé tôi ghi “trẻ em”. Rẻ một nửa.',
            ]),
          ),
        },
        {
          kind: Kind.supplies,
          name: ['两斤番茄', 'A Bag of Tomatoes', 'Một cân cà chua'],
          text: [
            '送你的，别告诉审计官。',
            'A present. Don’t tell the Auditor.',
            'Quà đấy. Đừng kể với Kiểm Toán Viên.',
          ],
          gift: items([id.OIL, 10]),
          renown: [Camp.frame, 5],
        },
      ],
    },
    {
      at: [760, 330],
      joins: 24401, // Briar
      name: ['古木', 'Old Growth', 'Cổ Mộc'],
      text: [
        '它每年说一句话，一圈一句。',
        'It says one thing a year, one to a ring.',
        'Mỗi năm nó nói một câu, mỗi vòng một câu.',
      ],
      events: [
        {
          kind: Kind.decipher,
          name: ['数年轮', 'Reading the Rings', 'Đọc vòng tuổi'],
          text: ['第四十圈有点糊。', 'Ring forty is a little blurred.', 'Vòng thứ bốn mươi hơi nhòe.'],
          renown: [Camp.frame, 15],
          game: { game2_lattice: [4, 4, 60] },
          after: talk(
            'garden',
            gardener('calm', [
              '四十年前那圈：“有人在我前面装了扇门。”',
              'The ring of forty years ago: “Somebody has put a door in front of me.”',
              'Vòng của bốn mươi năm trước: “Có người dựng cửa trước mặt tôi.”',
            ]),
            you('calm', ['下一圈呢？', 'And the next one?', 'Vòng kế thì sao?'], '?'),
            gardener('calm', [
              '“铁的那位又被刷漆了。他说痒。”',
              '“They have painted the iron one again. He says it itches.”',
              '“Ông sắt lại bị sơn. Ông bảo ngứa.”',
            ]),
            you('calm', ['铁的那位是谁？', 'Who is the iron one?', 'Ông sắt là ai?']),
            gardener('calm', [
              '它没写。树都很守口如瓶。',
              'It doesn’t say. Trees are discreet.',
              'Nó không ghi. Cây cối kín miệng lắm.',
            ]),
          ),
        },
        {
          kind: Kind.unknown,
          name: ['树洞', 'The Hollow', 'Hốc cây'],
          text: ['里面比外面老。', 'It is older inside than outside.', 'Bên trong già hơn bên ngoài.'],
          renown: [Camp.beam, 10],
          wave: -10,
        },
        {
          kind: Kind.camp,
          name: ['树荫下', 'In the Shade', 'Dưới bóng cây'],
          text: [
            '轻构的人让出了一块毯子。',
            'Light Frame makes room on the blanket.',
            'Khung Nhẹ nhường cho một góc chiếu.',
          ],
          needs: [renownOf(Camp.frame, 15)],
          renown: [Camp.frame, 20],
          wave: -15,
        },
      ],
    },
    {
      at: [1000, 470],
      name: ['保修期', 'Under Warranty', 'Còn bảo hành'],
      text: [
        '束网召回了一台烤面包机。它不想回去。',
        'The Beam Net has recalled a toaster. It does not want to go.',
        'Lưới Quang thu hồi một máy nướng bánh. Nó không muốn về.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['上门回收', 'Collection Service', 'Thu hồi tận nơi'],
          text: ['档位只有一个：焦。', 'It has one setting: burnt.', 'Chỉ có một nấc: cháy khét.'],
          enemies: [foe.bumperCar, foe.pressureCooker, foe.pepperMill, foe.pepperMill, foe.whisk, foe.whisk],
          renown: [Camp.beam, 10, Camp.frame, -5],
          wave: 10,
        },
        {
          kind: Kind.interrogation,
          name: ['问问推销员', 'Ask the Saleswoman', 'Hỏi cô bán hàng'],
          text: [
            '守卫可以买通，别的都别买。',
            'The guard can be bought. Buy nothing else.',
            'Lính gác thì mua được. Còn lại đừng mua gì.',
          ],
          enemies: [foe.jackInTheBox, foe.jackInTheBox, foe.tinDrummer, foe.rockingHorse, foe.bumperCar],
          renown: [Camp.beam, 15],
          renownIfLost: [Camp.beam, -10],
          after: talk(
            'market',
            seller('calm', [
              '有人订下了整座花园，交租日送货。',
              'Somebody has ordered the whole garden. Delivery on rent day.',
              'Có người đặt mua cả khu vườn. Giao vào ngày thu tiền nhà.',
            ]),
            you('fierce', [
              '花园不是你们的，怎么卖？',
              'It isn’t yours. How can you sell it?',
              'Vườn có phải của cô đâu mà bán?',
            ]),
            seller('glad', [
              '卖什么都行，只是送不了货。',
              'I can sell anything. I just can’t deliver it.',
              'Cái gì tôi cũng bán được. Chỉ là không giao được thôi.',
            ]),
            you('calm', ['买家是谁？', 'Who is the buyer?', 'Người mua là ai?'], '?'),
            seller('shaken', [
              '一位自称“房东”的。他预付，用别人的钱。',
              'Somebody who calls himself the Landlord. He pays in advance, with other people’s money.',
              'Một kẻ tự xưng “Chủ Nhà”. Trả trước, bằng tiền của người khác.',
            ]),
          ),
        },
        walkOn(
          ['绕过去', 'Walk Around It', 'Đi vòng qua'],
          ['它没在看这边。大概。', 'It is not looking. Probably.', 'Nó không nhìn bên này. Chắc thế.'],
        ),
      ],
    },
    {
      at: [1250, 330],
      name: ['池塘', 'The Pond', 'Cái ao'],
      text: [
        '灌溉池里有一头鲸鱼，很有吸引力。',
        'There is a whale in the irrigation. It is very attractive.',
        'Trong hồ tưới có một con cá voi. Rất có sức hút.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['难以抗拒', 'Hard to Resist', 'Khó cưỡng'],
          text: ['尤其是穿铁靴的人。', 'Especially in iron boots.', 'Nhất là khi đi ủng sắt.'],
          boss: foe.magnetWhale,
          harder: -2,
          renown: [Camp.frame, 20],
          wave: 10,
          talk: talk(
            'garden',
            tamar('shaken', ['我的扳手在游泳！', 'My spanners are swimming!', 'Mấy cái cờ lê của tôi đang bơi!'], '!'),
            chief('calm', [
              '它已经吸走了餐具、舵轮，和我左脚的靴子。',
              'It has the cutlery, the helm, and my left boot.',
              'Nó hút mất dao nĩa, tay lái và chiếc ủng trái của tôi rồi.',
            ]),
            rocha('calm', ['我站着没动。', 'I am standing still.', 'Tôi đứng yên.']),
            you(
              'shaken',
              [
                '磐石，你在往池塘里滑。',
                'Rocha, you are sliding into the pond.',
                'Rocha, anh đang trượt xuống ao kìa.',
              ],
              'sweat',
            ),
            rocha('fierce', ['是池塘在过来。', 'The pond is coming to me.', 'Là cái ao đang đi về phía tôi.']),
          ),
        },
        {
          kind: Kind.infiltration,
          name: ['从下水道走', 'Through the Drains', 'Đi đường cống'],
          text: ['请脱掉所有金属。', 'Leave everything metal behind.', 'Xin bỏ lại mọi thứ kim loại.'],
          renown: [Camp.beam, 10],
        },
        {
          kind: Kind.mirror,
          name: ['水中倒影', 'Still Water', 'Bóng nước'],
          text: ['倒影先动了手。', 'Your reflection moved first.', 'Cái bóng ra tay trước.'],
          renown: [Camp.frame, 10, Camp.beam, 10],
          wave: 15,
        },
      ],
    },
    {
      at: [1500, 470],
      joins: 26301, // Coin Toss
      name: ['锈迹', 'Rust', 'Vết gỉ'],
      text: [
        '会计说，合同在四十层漆下。全站没有刮刀。',
        'The bookkeeper says that the contract is under forty coats of paint. Nobody has a scraper.',
        'Kế toán bảo hợp đồng nằm dưới bốn mươi lớp sơn. Cả trạm không có dao cạo sơn.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['接受道歉', 'Apology Accepted', 'Chấp nhận lời xin lỗi'],
          text: ['那只锈螨又来了，带着朋友。', 'That mite is back, with friends.', 'Con mạt ấy lại đến, kèm bạn bè.'],
          renown: [Camp.frame, 15, Camp.carbon, 5],
          talk: talk(
            'ring',
            mite('calm', ['……', '…', '…'], 'sweat'),
            chief('calm', [
              '它还在为栏杆的事道歉。',
              'It is still apologizing for the railing.',
              'Nó vẫn đang xin lỗi chuyện lan can.',
            ]),
            you(
              'calm',
              [
                '它们为什么偏偏吃那十一米？',
                'Why did they eat those eleven meters, of all things?',
                'Sao chúng lại ăn đúng mười một mét đó?',
              ],
              '?',
            ),
            chief(
              'shaken',
              [
                '刚刷过漆……舰长！它们爱吃的是漆！',
                'They were freshly painted… Captain! It is the paint they like!',
                'Vì mới sơn… Hạm trưởng! Chúng thích ăn sơn!',
              ],
              '!',
            ),
            you('glad', [
              '问问它们，四十层吃不吃得下。',
              'Ask them whether they could manage forty coats.',
              'Hỏi xem chúng ăn nổi bốn mươi lớp không.',
            ]),
          ),
        },
        {
          kind: Kind.battle,
          name: ['油漆工会', 'The Painters’ Guild', 'Hội thợ sơn'],
          text: ['他们反对刮刀。', 'They are against scrapers.', 'Họ phản đối dao cạo sơn.'],
          harder: 1,
          enemies: [foe.chimneyBrush, foe.tinShield, foe.tinShield, foe.chimneyBrush, foe.coalScuttle, foe.whisk],
          renown: [Camp.beam, 10, Camp.frame, -5],
          wave: 10,
        },
        {
          kind: Kind.market,
          name: ['脱漆剂', 'Paint Remover', 'Thuốc tẩy sơn'],
          text: ['去漆，也去漆下面的东西。', 'Removes paint, and what is under it.', 'Tẩy sơn, tẩy cả thứ dưới sơn.'],
          renown: [Camp.beam, 20],
          cost: items([id.GOLD, 30_000]),
        },
      ],
    },
    {
      at: [1780, 340],
      name: ['老铁', 'Old Iron', 'Lão Sắt'],
      text: [
        '本站第一名守卫，四十年没换过岗。',
        'The station’s first guard. Nobody has relieved him in forty years.',
        'Người gác đầu tiên của trạm. Bốn mươi năm chưa ai thay ca.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['换岗', 'Relieve the Guard', 'Thay ca gác'],
          text: ['他要听口令。', 'He wants to hear the password.', 'Ông ấy đòi nghe mật khẩu.'],
          boss: foe.oldIron,
          renown: [Camp.frame, 10, Camp.beam, 10],
          wave: 15,
          talk: talk(
            'garden',
            oldIron('fierce', ['站住！口令！', 'Halt! Password!', 'Đứng lại! Mật khẩu!'], '!', 'place'),
            you('calm', ['口令是什么？', 'What is the password?', 'Mật khẩu là gì?'], '?'),
            chief(
              'shaken',
              [
                '写在日志里。日志挂在栏杆上。',
                'It is in the log. The log was hanging on the railing.',
                'Ghi trong nhật ký. Nhật ký treo trên lan can.',
              ],
              'sweat',
            ),
            you('fierce', ['那就按老规矩换岗。', 'Then we relieve him the old way.', 'Vậy thì thay ca theo kiểu cũ.']),
          ),
          after: talk(
            'garden',
            oldIron('glad', [
              '换岗完毕。四十年了，我的脚啊。',
              'Relieved. After forty years! My poor feet.',
              'Đã thay ca. Bốn mươi năm rồi! Khổ cái chân tôi.',
            ]),
            ...contract,
          ),
        },
        {
          kind: Kind.talk,
          name: ['请锈螨吃饭', 'Dinner for the Mites', 'Đãi mạt gỉ một bữa'],
          text: ['四十道菜，一层一道。', 'Forty courses, one to a coat.', 'Bốn mươi món, mỗi lớp một món.'],
          needs: [won(3, 6, 1)],
          boss: foe.oldIron,
          harder: -4,
          renown: [Camp.frame, 20],
          talk: talk(
            'garden',
            oldIron(
              'shaken',
              [
                '哈哈！住手！好痒！这是命令！',
                'Ha! Stop it! That tickles! That is an order!',
                'Ha ha! Dừng lại! Nhột quá! Đây là lệnh!',
              ],
              'sweat',
              'speaker',
            ),
            you('calm', [
              '别动，您可能是一份文件。',
              'Keep still. You may be a document.',
              'Đứng yên nào. Có khi ông là một văn kiện đấy.',
            ]),
            oldIron('fierce', [
              '守卫值班时不得发笑！',
              'A guard does not laugh on duty!',
              'Lính gác đang trực không được cười!',
            ]),
            chief(
              'shaken',
              [
                '他生气了，而且漆才掉了一半。',
                'Now he is cross, and only half of him is clean.',
                'Ông ấy giận rồi, mà sơn mới tróc một nửa.',
              ],
              '!',
            ),
          ),
          after: talk(
            'garden',
            mite('glad', ['……？', '…?', '…?'], '?'),
            chief('calm', [
              '它们问有没有甜点。',
              'They are asking about dessert.',
              'Chúng hỏi có món tráng miệng không.',
            ]),
            ...contract,
          ),
        },
        {
          kind: Kind.talk,
          name: ['免费试用', 'A Free Trial', 'Dùng thử miễn phí'],
          text: ['束网愿意示范它的脱漆剂。', 'The Beam Net offers to demonstrate.', 'Lưới Quang xin được biểu diễn.'],
          needs: [renownOf(Camp.beam, 40)],
          boss: foe.oldIron,
          harder: -3,
          renown: [Camp.beam, 20, Camp.frame, -10],
          talk: talk(
            'garden',
            seller('glad', [
              '给老顾客免费！喷一下，等三秒。',
              'Free for a valued customer! Spray once and wait three seconds.',
              'Khách quen được miễn phí! Xịt một cái, đợi ba giây.',
            ]),
            oldIron(
              'fierce',
              ['谁往我身上喷香水？', 'Who is spraying me with perfume?', 'Ai xịt nước hoa lên người tôi đấy?'],
              'anger',
              'place',
            ),
            you('calm', ['三秒以后呢？', 'And after three seconds?', 'Ba giây rồi sao nữa?'], '?'),
            seller(
              'shaken',
              ['以后就不在保修范围了。', 'After that the warranty ends.', 'Sau đó là hết bảo hành.'],
              'sweat',
            ),
          ),
          after: talk(
            'garden',
            seller('glad', [
              '说到做到！他基本完好。',
              'As advertised! There is hardly anything missing of him.',
              'Đúng như quảng cáo! Ông ấy gần như còn nguyên.',
            ]),
            ...contract,
          ),
        },
      ],
    },
  ],
};

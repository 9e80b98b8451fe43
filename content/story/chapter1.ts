/*
 * Lays out the story's first chapter as plain data: six stops from left to right on the map, each
 * with two or three events, their fights, effects on renown, and talks. Every text is a triple in
 * the order Chinese, English, Vietnamese. What the player did earlier reaches later stops through
 * conditions that name an event by chapter, stop and place, counted from 1, so the order of the
 * arrays carries meaning. The three endings at the last stop differ in their opening lines but
 * share the same closing lines, spread into each talk from one constant.
 */
import { foe } from '../enemies';
import * as id from '../itemIds';
import { items } from '../rows';
import { Camp, type Chapter, Kind, played, renownOf, won } from './Chapter';
import { lostLuggage, noodleStand, peddler, wrongAddress } from './surprises';
import { archivist, auditor, bookkeeper, chief, envoy, type Line, seller, talk, you } from './talk';

/** However the audit ends, its result is the same. */
const findings: Line[] = [
  auditor('calm', [
    '结论一：本站从未出售。',
    'Finding one: this station was never sold.',
    'Kết luận một: trạm này chưa từng được bán.',
  ]),
  you('glad', ['那我们什么也不欠。', 'Then we owe nothing.', 'Vậy chúng tôi không nợ gì cả.']),
  auditor('calm', [
    '结论二：本站系出租。炉火不熄，租约不止。',
    'Finding two: it was let. The lease holds for as long as the furnace burns.',
    'Kết luận hai: trạm được cho thuê. Lò còn cháy thì hợp đồng còn hiệu lực.',
  ]),
  chief(
    'shaken',
    [
      '舰长，说到炉子，亚炉刚来了信。信是焦的。',
      'About the furnace, Captain. There is a letter from the Sub-Reactor. It is singed.',
      'Hạm trưởng, nhắc đến lò thì Lò Phụ vừa gửi thư. Thư bị cháy sém.',
    ],
    'sweat',
  ),
];

/**
 * Putting an event in front of another, or swapping stops, silently turns the conditions to other
 * events. `played(1, 2, 3)` is the unmarked crate, which brings the seller at stop three; `won(1,
 * 2, 2)` is the cipher, which opens the tunnel at stop five; `won(1, 4, 1)` is the interrogation,
 * which lets the bookkeeper come along at stop six. The library card asks for 40 renown with
 * crystal: the bill, the cipher and the barge add 10 + 10 + 20 = 40. Whoever opens the crate meets
 * the seller instead of the barge and misses its 20. Both conditional endings set `harder` to -1.
 */
export const chapter1: Chapter = {
  act: 1,
  name: ['审计风波', 'The Audit', 'Cuộc kiểm toán'],
  camps: [Camp.carbon, Camp.crystal],
  stops: [
    {
      at: [150, 480],
      name: ['债主上门', 'A Visit', 'Chủ nợ đến nhà'],
      text: [
        '黑擎的代表带来一份账单和六台机体。',
        'The envoy of the Black Engine has brought a bill, and six units.',
        'Đại diện Hắc Động Cơ mang đến một hóa đơn và sáu cơ giáp.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['账单', 'The Bill', 'Hóa đơn'],
          text: ['有封面，封面也有封面。', 'It has a cover, and so has the cover.', 'Có bìa. Bìa cũng có bìa.'],
          renown: [Camp.crystal, 10],
          talk: talk(
            'hangar',
            chief(
              'shaken',
              [
                '黑擎来了。说我们欠了他们一座空间站。',
                'The Black Engine is here. They say we owe them a space station.',
                'Hắc Động Cơ đến rồi. Họ bảo chúng ta nợ họ một trạm vũ trụ.',
              ],
              '!',
            ),
            you('calm', ['哪一座？', 'Which one?', 'Trạm nào?'], '?'),
            chief('calm', ['我们站着的这一座。', 'The one we are standing on.', 'Trạm mà ta đang đứng đây.'], 'gloom'),
            envoy('calm', [
              '四十年的账。另加利息，以及计算利息的费用。',
              'Forty years of it. Plus interest, plus the cost of working out the interest.',
              'Bốn mươi năm tiền nợ. Cộng lãi, cộng phí tính lãi.',
            ]),
            you('fierce', ['要是我们不付呢？', 'And if we don’t pay?', 'Nếu chúng tôi không trả thì sao?']),
            envoy('glad', [
              '那就派审计官来。它很细致。请把宠物关好。',
              'Then the Auditor comes. It is very thorough. Please keep your pets indoors.',
              'Thì Kiểm Toán Viên sẽ đến. Nó kỹ lắm. Xin nhốt thú cưng trong nhà.',
            ]),
          ),
        },
        {
          kind: Kind.battle,
          name: ['六台机体', 'Six Units', 'Sáu cơ giáp'],
          text: ['它们是来帮忙抬账单的。', 'They came along to carry the bill.', 'Chúng đến để khiêng hóa đơn.'],
          enemies: [
            ...[foe.streetSweeper, foe.streetSweeper, foe.coalScuttle],
            ...[foe.coalScuttle, foe.coalScuttle, foe.coalScuttle],
          ],
          harder: -4,
          renown: [Camp.carbon, 10, Camp.crystal, -5],
          after: talk(
            'hangar',
            envoy(
              'shaken',
              [
                '这六台都是租来的！押金谁赔？',
                'Those six were rented! Who pays the deposit?',
                'Sáu cỗ đó là đồ thuê! Ai đền tiền cọc?',
              ],
              'sweat',
            ),
            you('glad', ['记在账上。', 'Put it on the bill.', 'Cứ ghi vào hóa đơn.']),
            envoy('fierce', [
              '账上已经有你们这座空间站了！审计官明天到。它不收现金，也不收道歉。',
              'Your whole station is on it already! The Auditor comes tomorrow. It takes neither cash nor apologies.',
              'Trên đó đã có cả cái trạm này rồi! Mai Kiểm Toán Viên đến. Nó không nhận tiền mặt, cũng không nhận lời xin lỗi.',
            ]),
            chief('calm', ['那它收什么？', 'What does it take, then?', 'Vậy nó nhận gì?'], '?'),
            envoy('calm', ['笔记。', 'Notes.', 'Ghi chép.']),
          ),
        },
      ],
    },
    {
      at: [345, 400],
      name: ['失踪的货单', 'The Missing Manifest', 'Vận đơn thất lạc'],
      text: [
        '货单加密了三层，最后一层是购物清单。',
        'The manifest is encrypted three times. Under the third layer is a shopping list.',
        'Vận đơn mã hóa ba lớp. Lớp cuối là danh sách đi chợ.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['货运处看守', 'The Freight Office', 'Phòng vận chuyển'],
          text: [
            '废铁犬不咬人，只咬文件。',
            'The hounds bite paper. Mostly.',
            'Chó phế liệu chỉ cắn giấy tờ. Đa phần.',
          ],
          enemies: [foe.scrapHound, foe.scrapHound, foe.scrapHound, foe.shredder],
          renown: [Camp.carbon, 10, Camp.crystal, -5],
        },
        {
          kind: Kind.decipher,
          name: ['三层密码', 'Three Layers', 'Ba lớp mật mã'],
          text: ['第三层要买鸡蛋。', 'The third one asks for eggs.', 'Lớp thứ ba dặn mua trứng.'],
          renown: [Camp.crystal, 10],
          game: { game2_lattice: [3, 3, 60] },
          after: talk(
            'hangar',
            chief('calm', [
              '鸡蛋、麻绳、一条地道、肥皂。',
              'Eggs, string, one tunnel, soap.',
              'Trứng, dây thừng, một đường hầm, xà phòng.',
            ]),
            you('shaken', ['一条地道？', 'One tunnel?', 'Một đường hầm?'], '?'),
            chief('calm', [
              '在八号码头下面。肥皂没买到。',
              'Under Dock Eight. They were out of soap.',
              'Dưới bến số tám. Xà phòng thì hết hàng.',
            ]),
            you('calm', [
              '谁会把地道写进购物清单？',
              'Who puts a tunnel on a shopping list?',
              'Ai lại ghi đường hầm vào danh sách đi chợ?',
            ]),
            chief('glad', ['顺路的人。', 'Somebody who was going that way.', 'Người tiện đường.']),
          ),
        },
        {
          kind: Kind.supplies,
          name: ['没有标签的箱子', 'An Unmarked Crate', 'Thùng không nhãn'],
          text: ['不是午饭，就是炸弹。', 'Either lunch or a bomb.', 'Không phải cơm trưa thì là bom.'],
          renown: [Camp.beam, 10],
          gift: items([id.RATION, 5]),
        },
      ],
    },
    {
      at: [510, 345],
      joins: 21301, // Curfew
      name: ['十二号码头', 'Dock Twelve', 'Bến số mười hai'],
      text: [
        '码头只有十一个。第十二个在动。',
        'There are eleven docks. The twelfth one is moving.',
        'Chỉ có mười một bến. Bến thứ mười hai đang di chuyển.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['停泊费', 'Mooring Fees', 'Phí neo đậu'],
          text: [
            '按小时收费，按分钟开火。',
            'They bill by the hour, fire by the minute.',
            'Thu theo giờ, bắn theo phút.',
          ],
          enemies: [foe.tollGate, foe.rubberStamp, foe.rubberStamp, foe.addingMachine],
          renown: [Camp.carbon, 10, Camp.crystal, -5],
        },
        {
          kind: Kind.camp,
          name: ['档案驳船', 'The Archive Barge', 'Sà lan lưu trữ'],
          text: [
            '晶核的灯亮着，请勿喧哗。',
            'Crystal Core keeps the lamp on. Hush.',
            'Tinh Hạch để đèn sáng. Xin giữ trật tự.',
          ],
          renown: [Camp.crystal, 20],
          after: talk(
            'archive',
            archivist('calm', [
              '这不是码头，是图书馆。我们只是不想被借走。',
              'This is no dock, it is a library. We keep moving so as not to be borrowed.',
              'Đây không phải bến, là thư viện. Chúng tôi di chuyển để khỏi bị mượn.',
            ]),
            you('calm', ['我要找本站的合同。', 'I need this station’s contract.', 'Tôi cần hợp đồng của trạm này.']),
            archivist(
              'calm',
              [
                '借出去了，借给黑擎。逾期四十年，我们不好意思催。',
                'It is on loan to the Black Engine. Forty years overdue. We don’t like to nag.',
                'Hắc Động Cơ mượn rồi. Quá hạn bốn mươi năm. Chúng tôi ngại giục.',
              ],
              'sweat',
            ),
            you('fierce', ['我好意思。', 'I do.', 'Tôi thì không ngại.']),
          ),
        },
        {
          kind: Kind.talk,
          name: ['箱子的主人', 'The Owner of the Crate', 'Chủ nhân cái thùng'],
          text: ['免费试用期刚刚结束。', 'The free trial has just ended.', 'Thời gian dùng thử vừa hết.'],
          trigger: played(1, 2, 3),
          because: [
            '你开过的那个箱子，有人来收钱了。',
            'Remember the crate you opened? Somebody has come about it.',
            'Nhớ cái thùng bạn đã mở chứ? Có người đến vì nó đấy.',
          ],
          renown: [Camp.beam, 20],
          talk: talk(
            'docks',
            seller('glad', [
              '恭喜！那箱子是免费样品。您一打开，就算买下了。',
              'Congratulations! That crate was a free sample. By opening it you have bought it.',
              'Chúc mừng! Thùng đó là hàng mẫu miễn phí. Ngài mở ra tức là đã mua.',
            ]),
            you('calm', ['那我退货。', 'Then I return it.', 'Vậy tôi trả lại.']),
            seller(
              'shaken',
              [
                '退货？这个词我只在培训录像里听过。',
                'Return? I only know that word from the training film.',
                'Trả lại? Từ đó tôi chỉ nghe trong phim đào tạo.',
              ],
              'sweat',
            ),
            chief('calm', [
              '舰长，审计官最恨来路不明的箱子。',
              'Captain, the Auditor hates a crate without papers.',
              'Hạm trưởng, Kiểm Toán Viên ghét nhất thùng không giấy tờ.',
            ]),
            you('glad', [
              '那就送给审计官。记在束网账上。',
              'Then it shall have this one. With regards from the Beam Net.',
              'Vậy tặng nó luôn. Kèm lời chào từ Lưới Quang.',
            ]),
          ),
        },
      ],
    },
    {
      at: [700, 360],
      name: ['会计的证词', 'The Bookkeeper', 'Lời khai kế toán'],
      text: [
        '他什么都知道，只是记错了日期。',
        'He knows everything. He just has the dates wrong.',
        'Ông ta biết hết, chỉ nhớ nhầm ngày.',
      ],
      events: [
        {
          kind: Kind.interrogation,
          name: ['别问哪天', 'Anything but When', 'Đừng hỏi ngày nào'],
          text: [
            '别的他都答。门口守卫只问不答。',
            'All else he answers. His guard only asks.',
            'Còn lại ông đáp hết. Lính gác thì chỉ hỏi.',
          ],
          enemies: [foe.rubberStamp, foe.rubberStamp, foe.shredder, foe.tollGate],
          renown: [Camp.crystal, 15],
          renownIfLost: [Camp.crystal, -10],
          after: talk(
            'office',
            bookkeeper(
              'glad',
              [
                '是您！您没开枪！我早说了，这位舰长讲信用。',
                'It is you! You didn’t shoot! I always said that this captain was good for it.',
                'Là ngài! Ngài đã không bắn! Tôi nói mà, hạm trưởng này có uy tín.',
              ],
              '!',
            ),
            you('shaken', [
              '残骸里打灯语的人。你欠我什么钱？',
              'The man with the lamp. What is it that you owe me?',
              'Người nháy đèn trong đống đổ nát. Ông nợ tôi tiền gì?',
            ]),
            bookkeeper('calm', [
              '四十年的房租。也可能是您欠我。反正是个星期四。',
              'Forty years’ rent. Or you owe it to me. It was a Thursday.',
              'Bốn mươi năm tiền thuê nhà. Hoặc là ngài nợ tôi. Dù sao cũng là thứ Năm.',
            ]),
            chief(
              'calm',
              [
                '在他那里，每天都是星期四。',
                'With him it is always a Thursday.',
                'Với ông ấy thì ngày nào cũng là thứ Năm.',
              ],
              'gloom',
            ),
          ),
        },
        {
          kind: Kind.market,
          name: ['请他吃午饭', 'Lunch', 'Mời bữa trưa'],
          text: ['喝了汤，他记性好一些。', 'His memory improves with soup.', 'Có canh thì ông nhớ tốt hơn.'],
          renown: [Camp.carbon, 10],
          cost: items([id.GOLD, 4000]),
          after: talk(
            'office',
            bookkeeper('glad', [
              '合同一式两份。一份归档，一份被油漆盖住了。',
              'There were two copies of the contract. One was filed, the other was painted over.',
              'Hợp đồng có hai bản. Một bản lưu kho, một bản bị sơn đè lên.',
            ]),
            you('calm', ['谁会往合同上刷漆？', 'Who paints over a contract?', 'Ai lại sơn đè lên hợp đồng?'], '?'),
            bookkeeper('calm', [
              '还没人刷。不对，今年是哪年？',
              'Nobody yet. No, wait. What year is it?',
              'Chưa ai sơn. À không, năm nay là năm nào nhỉ?',
            ]),
            you('calm', ['先喝汤吧。', 'Eat your soup.', 'Ông húp canh đi đã.']),
            bookkeeper('glad', [
              '很好喝。明天我也喝过。',
              'It is very good. I had it tomorrow, too.',
              'Ngon lắm. Ngày mai tôi cũng húp rồi.',
            ]),
          ),
        },
        {
          kind: Kind.hub,
          name: ['四处走走', 'Ask Around', 'Hỏi quanh đây'],
          text: ['谁知道会碰上什么。', 'You never know who you’ll meet.', 'Biết đâu gặp được ai.'],
          renown: [Camp.carbon, 5],
          draws: [lostLuggage, noodleStand, peddler, wrongAddress],
        },
      ],
    },
    {
      at: [850, 490],
      name: ['两条路', 'Two Ways', 'Hai ngả đường'],
      text: [
        '左边有埋伏，右边也有。左边的人更客气。',
        'An ambush on the left, an ambush on the right. The left one is politer.',
        'Bên trái có phục kích, bên phải cũng có. Bên trái lịch sự hơn.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['走左边', 'Left', 'Rẽ trái'],
          text: ['他们说：您先请。', '“After you,” they say.', 'Chúng nói: “Mời ngài trước.”'],
          enemies: [foe.tinDrummer, foe.tinDrummer, foe.jackInTheBox, foe.rockingHorse],
          renown: [Camp.crystal, 10],
        },
        {
          kind: Kind.battle,
          name: ['走右边', 'Right', 'Rẽ phải'],
          text: ['他们什么也不说。', 'They say nothing at all.', 'Chúng chẳng nói gì.'],
          harder: 1,
          enemies: [foe.tinShield, foe.rivetGunner, foe.rivetWasp, foe.rivetWasp],
          renown: [Camp.carbon, 15, Camp.crystal, -5],
          gift: items([id.ALLOY, 10]),
        },
        {
          kind: Kind.infiltration,
          name: ['走下面', 'Underneath', 'Đi bên dưới'],
          text: [
            '麻绳和肥皂之间的那条地道。',
            'By the tunnel between string and soap.',
            'Đường hầm giữa dây thừng và xà phòng.',
          ],
          needs: [won(1, 2, 2)],
          renown: [Camp.carbon, 10, Camp.crystal, 10],
        },
      ],
    },
    {
      at: [1030, 370],
      joins: 21401, // Nightjar
      name: ['审计官', 'The Auditor', 'Kiểm Toán Viên'],
      text: [
        '它要求查看所有收据。从建站那年开始。',
        'It wishes to see every receipt since the station was built.',
        'Nó đòi xem mọi biên lai từ năm xây trạm.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['请它出去', 'Show It the Door', 'Mời nó ra cửa'],
          text: ['门也在审计范围内。', 'The door is being audited, too.', 'Cánh cửa cũng đang bị kiểm toán.'],
          boss: foe.auditor,
          renown: [Camp.carbon, 20, Camp.crystal, -10],
          talk: talk(
            'hangar',
            chief(
              'shaken',
              [
                '审计官到了。它不喝咖啡，也不眨眼。',
                'The Auditor has arrived. It doesn’t drink coffee, and it doesn’t blink.',
                'Kiểm Toán Viên đến rồi. Nó không uống cà phê, cũng không chớp mắt.',
              ],
              'sweat',
            ),
            you('calm', ['收据都在吗？', 'Do we have the receipts?', 'Biên lai còn đủ không?'], '?'),
            chief('calm', [
              '在。在着火的那个柜子里。',
              'We do. In the cabinet that is on fire.',
              'Còn. Trong cái tủ đang cháy kia.',
            ]),
            you('fierce', [
              '那就别让它靠近柜子。',
              'Then keep it away from the cabinet.',
              'Vậy đừng để nó lại gần cái tủ.',
            ]),
            auditor('calm', ['已记录。', 'Noted.', 'Đã ghi nhận.']),
          ),
          after: talk(
            'hangar',
            auditor('shaken', [
              '审计因暴力中断。已记录。',
              'Audit interrupted by violence. Noted.',
              'Kiểm toán gián đoạn vì bạo lực. Đã ghi nhận.',
            ]),
            ...findings,
          ),
        },
        {
          kind: Kind.talk,
          name: ['带会计去', 'Bring the Bookkeeper', 'Đưa kế toán theo'],
          text: [
            '数字全对，日期全错。',
            'Every figure right, every date wrong.',
            'Số nào cũng đúng, ngày nào cũng sai.',
          ],
          needs: [won(1, 4, 1)],
          boss: foe.auditor,
          harder: -1,
          renown: [Camp.carbon, 10, Camp.crystal, 10],
          talk: talk(
            'hangar',
            bookkeeper('glad', [
              '每个数字我都能作证。日期请别当真。',
              'I can swear to every figure. Please don’t hold me to the dates.',
              'Số nào tôi cũng làm chứng được. Còn ngày tháng thì xin đừng để ý.',
            ]),
            auditor('fierce', [
              '建站日期：下星期四。无法入账。',
              'Station built: next Thursday. This cannot be entered.',
              'Ngày xây trạm: thứ Năm tuần sau. Không thể vào sổ.',
            ]),
            chief(
              'glad',
              [
                '它停笔了。我想它在生气。',
                'It has stopped writing. I think it is angry.',
                'Nó ngừng bút rồi. Tôi nghĩ nó đang giận.',
              ],
              '!',
            ),
            you('fierce', [
              '好。生气的审计官会算错数。',
              'Good. An angry auditor makes mistakes.',
              'Tốt. Kiểm toán viên mà giận thì sẽ tính sai.',
            ]),
          ),
          after: talk(
            'hangar',
            bookkeeper(
              'glad',
              ['数字全对！我早说了！', 'Every figure was right! I told you so!', 'Số nào cũng đúng! Tôi nói rồi mà!'],
              '!',
            ),
            ...findings,
          ),
        },
        {
          kind: Kind.talk,
          name: ['出示借书证', 'Show It a Library Card', 'Trình thẻ thư viện'],
          text: ['晶核为你作保。', 'Crystal Core vouches for you.', 'Tinh Hạch bảo lãnh cho bạn.'],
          needs: [renownOf(Camp.crystal, 40)],
          boss: foe.auditor,
          harder: -1,
          renown: [Camp.crystal, 20],
          talk: talk(
            'hangar',
            archivist('calm', [
              '这是建站以来的收据目录。收据本身嘛，在着火。',
              'Here is the index of all receipts. The receipts themselves are on fire.',
              'Đây là mục lục biên lai từ ngày xây trạm. Còn biên lai thì đang cháy.',
            ]),
            auditor('calm', [
              '目录齐全。柜子需要单独审计。',
              'The index is complete. The cabinet will be audited separately.',
              'Mục lục đầy đủ. Cái tủ sẽ được kiểm toán riêng.',
            ]),
            you('shaken', ['它在审计那场火。', 'It is auditing the fire.', 'Nó đang kiểm toán đám cháy.'], 'sweat'),
            archivist('shaken', [
              '现在动手，它只腾得出一只手。',
              'If you want to act, do it now. It has only one hand free.',
              'Muốn ra tay thì ngay bây giờ. Nó chỉ rảnh một tay.',
            ]),
          ),
          after: talk(
            'hangar',
            archivist('calm', [
              '目录请在星期四前归还。',
              'Please return the index by Thursday.',
              'Xin trả mục lục trước thứ Năm.',
            ]),
            ...findings,
          ),
        },
      ],
    },
  ],
};

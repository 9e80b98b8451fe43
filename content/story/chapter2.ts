/*
 * Holds the second chapter as one data literal, built once when the module loads; helpers such as
 * talk, items, won and renownOf turn short arguments into the values stored in it. The chapter is
 * a list of stops, each offering three events, and the last stop offers three ways to meet the
 * same boss. Those endings open with lines of their own and then run into one shared closing
 * scene, so a change to that scene changes all three. Later conditions refer to earlier events by
 * position, which makes the order of stops and events part of the data.
 */
import { foe } from '../enemies';
import * as id from '../itemIds';
import { items } from '../rows';
import { Camp, type Chapter, Kind, renownOf, won } from './Chapter';
import { auditor, baili, chief, cook, courier, envoy, type Line, talk, vika, you } from './talk';

/** Whoever has dealt with the worm, the envoy explains it once too often. */
const deposit: Line[] = [
  envoy(
    'fierce',
    [
      '你们知道那是什么吗？那是我们的押金！',
      'Do you know what that is? That is our deposit!',
      'Các người biết đó là gì không? Đó là tiền cọc của chúng tôi!',
    ],
    'anger',
  ),
  you('calm', ['押金是房客交的。', 'Deposits are paid by the tenant.', 'Tiền cọc là do người thuê nhà đóng.']),
  envoy('calm', ['当然。交给房——', 'Naturally. To the landl—', 'Đương nhiên. Đóng cho chủ nh—'], 'sweat'),
  chief(
    'shaken',
    [
      '舰长，这笔押金在谁的炉子里放了四十年？',
      'Captain, in whose furnace has it been for forty years?',
      'Hạm trưởng, khoản cọc đó nằm trong lò của ai suốt bốn mươi năm?',
    ],
    '!',
  ),
  envoy(
    'shaken',
    ['我好像有东西忘在船上了。', 'I believe I have left something on my ship.', 'Hình như tôi để quên đồ trên tàu.'],
    'gloom',
  ),
];

/**
 * won takes chapter, stop and event numbers counted from one, while act counts from zero: this
 * chapter has act 1 but is 2 in won(2, 5, 1), the cook's interrogation, first event of the fifth
 * stop. Inserting or moving a stop or event before that one would make the condition point
 * elsewhere, and chapter3 relies on won(2, 6, 2) in the same way. Each renown list is flat and
 * alternates camp and amount, so [Camp.reactor, 10, Camp.engine, -5] holds two changes. Every name
 * and text keeps the order Chinese, English, Vietnamese. deposit must be spread, because talk
 * takes its lines as separate arguments.
 */
export const chapter2: Chapter = {
  act: 1,
  name: ['炉火不熄', 'Nobody Leaves the Stove', 'Không ai rời bếp'],
  camps: [Camp.reactor, Camp.engine],
  stops: [
    {
      at: [140, 490],
      name: ['焦味', 'Something Burning', 'Mùi khét'],
      text: [
        '亚炉的信使说一切正常，同时正在冒烟。',
        'The Sub-Reactor’s courier says all is well. He is on fire.',
        'Người đưa tin Lò Phụ nói mọi thứ ổn, trong khi đang bốc khói.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['焦了的信', 'A Singed Letter', 'Lá thư cháy sém'],
          text: ['请在它烧完之前读完。', 'Read it before it is gone.', 'Đọc nhanh kẻo cháy hết.'],
          renown: [Camp.reactor, 10],
          talk: talk(
            'hangar',
            chief('calm', [
              '亚炉来信：急需增援，别带冰块。',
              'Word from the Sub-Reactor: send help, don’t bring ice.',
              'Tin từ Lò Phụ: cần viện binh, đừng mang đá.',
            ]),
            you('calm', ['为什么不能带冰块？', 'Why no ice?', 'Sao lại không mang đá?'], '?'),
            chief(
              'calm',
              [
                '上次带冰块的人，现在是蒸汽。',
                'The last man who brought ice is steam now.',
                'Người mang đá lần trước giờ là hơi nước rồi.',
              ],
              'gloom',
            ),
            courier('glad', [
              '一切正常！炉子只是有点饿。',
              'All is well! The furnace is just a little hungry.',
              'Mọi thứ đều ổn! Lò chỉ hơi đói thôi.',
            ]),
            you('shaken', ['你的袖子着火了。', 'Your sleeve is on fire.', 'Tay áo anh đang cháy kìa.'], '!'),
            courier('calm', ['这是制服。', 'That is the uniform.', 'Đồng phục đấy ạ.']),
          ),
        },
        {
          kind: Kind.battle,
          name: ['先灭火', 'Put Him Out First', 'Dập lửa trước đã'],
          text: ['追他的人带了更多的火。', 'Those after him have brought more fire.', 'Kẻ đuổi theo mang thêm lửa.'],
          enemies: [foe.coalScuttle, foe.streetSweeper, foe.coalScuttle, foe.coalScuttle, foe.welder],
          renown: [Camp.reactor, 10, Camp.engine, -5],
        },
        {
          kind: Kind.talk,
          name: ['审计官的灭火器', 'A Gift with a Form', 'Món quà kèm biểu mẫu'],
          text: ['请在三处签字。', 'Please sign in three places.', 'Xin ký vào ba chỗ.'],
          trigger: won(1, 6, 3),
          because: [
            '审计官记得你的借书证。它亲自送来一只灭火器，还有一张表。',
            'The Auditor remembers your library card. It has come with a fire extinguisher, and a form.',
            'Kiểm Toán Viên nhớ thẻ thư viện của bạn. Nó đích thân mang bình chữa cháy đến, kèm một tờ đơn.',
          ],
          renown: [Camp.reactor, 10, Camp.crystal, 10],
          talk: talk(
            'hangar',
            auditor('calm', [
              '租约条件：炉火不熄。你们的炉子在变冷。',
              'The lease requires a burning furnace. Yours is getting colder.',
              'Điều kiện thuê: lò không tắt. Lò của các vị đang nguội.',
            ]),
            courier(
              'shaken',
              ['变冷？可我还在烧着呢！', 'Colder? But I am still on fire!', 'Nguội á? Nhưng tôi còn đang cháy mà!'],
              'sweat',
            ),
            auditor('calm', [
              '这只灭火器只用于信使。请保留收据。',
              'This extinguisher is for the courier only. Keep the receipt.',
              'Bình này chỉ dùng cho người đưa tin. Xin giữ biên lai.',
            ]),
            you('glad', ['它其实挺关心人的。', 'It does care, in its way.', 'Thật ra nó cũng biết quan tâm đấy.']),
          ),
        },
      ],
    },
    {
      at: [342, 345],
      name: ['煤仓', 'The Bunkers', 'Hầm than'],
      text: [
        '谁会偷走四千吨煤？谁拿得动？',
        'Who steals four thousand tons of coal? Who can carry it?',
        'Ai lại trộm bốn nghìn tấn than? Ai vác nổi?',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['跟着煤渣走', 'Follow the Crumbs', 'Lần theo vụn than'],
          text: ['脚印很大，而且很新。', 'Large footprints. Fresh ones.', 'Dấu chân to. Và còn mới.'],
          enemies: [foe.dockCrane, foe.coalScuttle, foe.coalScuttle, foe.dockCrane, foe.streetSweeper],
          renown: [Camp.reactor, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.unknown,
          name: ['空煤仓', 'The Empty Bunker', 'Hầm trống'],
          text: ['里面比图纸上大一倍。', 'Twice as large inside as on the plan.', 'Bên trong rộng gấp đôi bản vẽ.'],
          renown: [Camp.engine, 10],
          wave: -10,
          after: talk(
            'furnace',
            baili('calm', ['嘘。七号炉在哼歌。', 'Hush. Number seven is humming.', 'Suỵt. Lò số bảy đang ngân nga.']),
            you('calm', ['哼的什么？', 'What does it hum?', 'Nó ngân bài gì?'], '?'),
            baili(
              'shaken',
              [
                '不是哼。是嚼东西的声音。F调。',
                'It isn’t humming. It is chewing. In F.',
                'Không phải ngân. Là tiếng nhai. Giọng Fa.',
              ],
              'sweat',
            ),
            you('shaken', ['什么东西会嚼炉子？', 'What chews a furnace?', 'Thứ gì lại đi nhai lò?']),
            baili('calm', [
              '没吃早饭的东西。很多年没吃。',
              'Something that missed breakfast. For years.',
              'Thứ nhịn bữa sáng. Nhiều năm rồi.',
            ]),
          ),
        },
        {
          kind: Kind.supplies,
          name: ['地板下面', 'Under the Floor', 'Dưới sàn nhà'],
          text: ['小偷看不上的，我们看得上。', 'What thieves leave, we keep.', 'Trộm chê thì ta nhặt.'],
          gift: items([id.ALLOY, 10]),
        },
      ],
    },
    {
      at: [506, 440],
      joins: 25301, // Candlewick
      name: ['热浪走廊', 'The Hot Corridor', 'Hành lang nóng'],
      text: ['温度计放弃了。', 'The thermometer has given up.', 'Nhiệt kế đã bỏ cuộc.'],
      events: [
        {
          kind: Kind.battle,
          name: ['速战速决', 'Be Quick About It', 'Đánh nhanh thắng nhanh'],
          text: ['靴底只能撑八分钟。', 'Your boots will last eight minutes.', 'Đế giày chịu được tám phút.'],
          enemies: [foe.pressureCooker, foe.pressureCooker, foe.rivetWasp, foe.rivetWasp, foe.pepperMill],
          renown: [Camp.reactor, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.decipher,
          name: ['值班表', 'The Duty Roster', 'Bảng phân ca'],
          text: [
            '四十年来，总有人上夜班。',
            'Forty years of nights, all in code.',
            'Bốn mươi năm ca đêm, toàn mật mã.',
          ],
          renown: [Camp.engine, 10],
          game: { game2_lattice: [3, 4, 60] },
          after: talk(
            'furnace',
            chief('calm', [
              '每晚十点，有人往炉子里送一份饭。',
              'Every night at ten somebody takes a meal into the furnace.',
              'Mười giờ tối nào cũng có người mang cơm vào lò.',
            ]),
            you('calm', ['送给谁？', 'For whom?', 'Cho ai?'], '?'),
            chief('shaken', ['表上写着“客人”。', 'The roster says “the guest”.', 'Bảng ghi là “vị khách”.'], 'sweat'),
            you(
              'calm',
              ['这位客人离开过吗？', 'Does the guest ever leave?', 'Vị khách có bao giờ ra ngoài không?'],
              '?',
            ),
            chief(
              'calm',
              [
                '有一栏是填这个的。空着。',
                'There is a column for that. It is empty.',
                'Có một cột để ghi. Cột đó trống.',
              ],
              'gloom',
            ),
          ),
        },
        {
          kind: Kind.market,
          name: ['疏通', 'A Small Gift', 'Chút quà mọn'],
          text: ['给看门的买杯冷饮。', 'A cold drink for the doorman.', 'Mua cho người gác cổng ly nước đá.'],
          renown: [Camp.reactor, 5, Camp.engine, 5],
          cost: items([id.GOLD, 12_000]),
        },
      ],
    },
    {
      at: [690, 330],
      name: ['烟囱顶', 'Up the Chimney', 'Đỉnh ống khói'],
      text: [
        '从上面看，炉子的形状很像一张嘴。',
        'Seen from above, the furnace looks a lot like a mouth.',
        'Nhìn từ trên xuống, cái lò rất giống một cái miệng.',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['扫烟囱的', 'Chimney Sweeps', 'Thợ thông ống khói'],
          text: ['他们要把你也扫下去。', 'They mean to sweep you, too.', 'Chúng định quét luôn cả bạn.'],
          enemies: [foe.chimneyBrush, foe.chimneyBrush, foe.chimneyBrush, foe.chimneyBrush, foe.streetSweeper],
          renown: [Camp.reactor, 10, Camp.engine, -5],
          wave: 10,
        },
        {
          kind: Kind.mirror,
          name: ['照得见人的煤灰', 'Polished Soot', 'Muội than soi gương'],
          text: ['对面那支队伍很眼熟。', 'That team over there looks familiar.', 'Đội bên kia trông quen quen.'],
          renown: [Camp.engine, 15],
          wave: 15,
          after: talk(
            'chimney',
            vika('shaken', [
              '我从没离谁这么近过，还超不过去。',
              'I have never been this close behind anybody and not got past.',
              'Tôi chưa từng bám sát ai đến thế mà không vượt nổi.',
            ]),
            you('calm', ['那是你自己。谁赢了？', 'That was you. Who won?', 'Đó là cô mà. Ai thắng?'], '?'),
            vika('glad', ['我。', 'I did.', 'Tôi.']),
            you('calm', ['另一个你呢？', 'And the other Vika?', 'Còn cô Vika kia?']),
            vika('glad', ['第二名。她气坏了。', 'Second. She was furious.', 'Về nhì. Cô ta tức điên.']),
          ),
        },
        {
          kind: Kind.camp,
          name: ['司炉工的茶', 'The Stokers’ Tea', 'Trà của thợ đốt lò'],
          text: ['茶是热的。什么都是热的。', 'The tea is hot. Everything is.', 'Trà nóng. Cái gì cũng nóng.'],
          needs: [renownOf(Camp.reactor, 20)],
          renown: [Camp.reactor, 20],
          wave: -10,
        },
      ],
    },
    {
      at: [800, 490],
      name: ['第二份菜单', 'The Second Menu', 'Thực đơn thứ hai'],
      text: [
        '厨师长招供了：炉子里养了东西。',
        'The head cook confesses: they have been feeding something in there.',
        'Bếp trưởng khai: trong lò có nuôi thứ gì đó.',
      ],
      events: [
        {
          kind: Kind.interrogation,
          name: ['盘问厨师长', 'A Word with the Cook', 'Hỏi chuyện bếp trưởng'],
          text: [
            '先过守卫，再夸他的汤。',
            'Get past the guard. Praise the soup.',
            'Qua được lính gác thì nhớ khen canh.',
          ],
          enemies: [foe.whisk, foe.whisk, foe.pepperMill, foe.pressureCooker, foe.sousChef],
          renown: [Camp.reactor, 15],
          renownIfLost: [Camp.reactor, -10],
          after: talk(
            'kitchen',
            cook('calm', [
              '四十年前有人把它寄放在柜台，说五分钟就回来。',
              'Forty years ago somebody left it at the counter. Back in five minutes, they said.',
              'Bốn mươi năm trước có người gửi nó ở quầy, bảo năm phút nữa quay lại.',
            ]),
            you('calm', ['您就一直喂它？', 'And you have fed it ever since?', 'Rồi ông cứ nuôi nó đến giờ?'], '?'),
            cook('glad', [
              '它从不剩饭。您知道这有多难得吗？',
              'It clears its plate. Do you know how rare that is?',
              'Nó chưa bao giờ bỏ thừa. Ngài biết thế hiếm cỡ nào không?',
            ]),
            you('calm', ['是谁寄放的？', 'Who left it?', 'Ai gửi nó?']),
            cook('calm', [
              '签过字。烧了。这里什么都会烧。',
              'They signed for it. It burned. Everything does, here.',
              'Có ký tên. Cháy rồi. Ở đây cái gì cũng cháy.',
            ]),
          ),
        },
        {
          kind: Kind.infiltration,
          name: ['夜探食品库', 'Into the Pantry', 'Đột nhập kho thực phẩm'],
          text: ['找煤，别找饼干。', 'For the coal. Not for the biscuits.', 'Tìm than. Không phải tìm bánh quy.'],
          renown: [Camp.engine, 10],
        },
        {
          kind: Kind.battle,
          name: ['后厨一班人马', 'The Kitchen Brigade', 'Đội bếp'],
          text: [
            '领头的那位戴着抽油烟机。',
            'Their leader wears the extractor hood.',
            'Kẻ cầm đầu đội cái máy hút mùi.',
          ],
          harder: -3,
          enemies: [foe.grandRange, foe.pepperMill, foe.whisk],
          renown: [Camp.engine, 5, Camp.reactor, -5],
          wave: 10,
        },
      ],
    },
    {
      at: [1000, 340],
      joins: 25401, // Puppeteer
      name: ['锻炉虫', 'The Forge Worm', 'Sâu lò rèn'],
      text: [
        '它饿了四十年。今天你值班。',
        'It has been hungry for forty years. Today you are on duty.',
        'Nó đói bốn mươi năm rồi. Hôm nay đến phiên bạn trực.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['加一道菜', 'The Next Course', 'Dọn thêm một món'],
          text: ['主菜是你。', 'The main dish is you.', 'Món chính là bạn.'],
          boss: foe.forgeWorm,
          renown: [Camp.reactor, 20, Camp.engine, -10],
          wave: 15,
          talk: talk(
            'worm',
            chief(
              'shaken',
              [
                '它醒了。炉温在往下掉，它在吸热。',
                'It is awake. The furnace is cooling: it is drinking the heat.',
                'Nó tỉnh rồi. Lò đang nguội, nó đang hút nhiệt.',
              ],
              '!',
              'place',
            ),
            you('fierce', ['那我们给它加道菜。', 'Then let’s serve the next course.', 'Vậy ta dọn thêm một món.']),
            chief('glad', [
              '舰长，我就喜欢您这一点。',
              'That, Captain, is what I like about you.',
              'Hạm trưởng, đó chính là điều tôi quý ở ngài.',
            ]),
            you('fierce', [
              '打开炉门，叫醒所有还站得住的机体。',
              'Open the gate, and wake every unit that can still stand.',
              'Mở cửa lò, gọi dậy mọi cơ giáp còn đứng được.',
            ]),
          ),
          after: talk(
            'worm',
            chief('glad', [
              '它躺下了。我想它吃饱了。',
              'It has lain down. I believe it is full.',
              'Nó nằm xuống rồi. Chắc là no.',
            ]),
            ...deposit,
          ),
        },
        {
          kind: Kind.talk,
          name: ['请厨师长出面', 'Send In the Cook', 'Nhờ bếp trưởng ra mặt'],
          text: ['吃饱了就没那么凶。', 'It bites less on a full stomach.', 'No bụng thì đỡ hung hơn.'],
          needs: [won(2, 5, 1)],
          boss: foe.forgeWorm,
          harder: -3,
          renown: [Camp.reactor, 20],
          talk: talk(
            'worm',
            cook('glad', ['开饭了，宝贝！', 'Dinner, my sweet!', 'Ăn cơm nào, cục cưng!'], '!', 'place'),
            you('shaken', ['您管它叫宝贝？', 'You call it your sweet?', 'Ông gọi nó là cục cưng?'], 'sweat'),
            cook('calm', [
              '四十年了，总得有个名字。它现在饱了，您请便。',
              'After forty years it needed a name. It is full now. Please go ahead.',
              'Bốn mươi năm rồi, phải có cái tên chứ. Giờ nó no rồi, mời ngài.',
            ]),
            you('glad', ['全体机体，踮着脚走。', 'All units, on tiptoe.', 'Toàn bộ cơ giáp, đi nhón chân.']),
          ),
          after: talk(
            'worm',
            cook('glad', [
              '一点没剩。这是它在夸我们。',
              'Not a crumb left. From it, that is a compliment.',
              'Không thừa một mẩu. Nó đang khen đấy.',
            ]),
            ...deposit,
          ),
        },
        {
          kind: Kind.talk,
          name: ['物归原主', 'Lost Property', 'Của về chủ cũ'],
          text: [
            '黑擎肯签收，虫子不肯。',
            'The Engine will sign. The worm won’t.',
            'Hắc Động Cơ chịu ký. Con sâu thì không.',
          ],
          needs: [renownOf(Camp.engine, 20)],
          boss: foe.forgeWorm,
          harder: -2,
          renown: [Camp.engine, 20, Camp.reactor, -10],
          talk: talk(
            'worm',
            envoy('calm', [
              '贵方近来对我们很客气。我们愿意把它领回去。',
              'You have been civil to us of late. We are prepared to take it back.',
              'Dạo này ngài rất lịch sự với chúng tôi. Chúng tôi sẵn lòng nhận nó về.',
            ]),
            you('glad', ['请在这里签字。', 'Sign here, please.', 'Mời ký vào đây.']),
            envoy('shaken', ['它把笔吃了。', 'It has eaten the pen.', 'Nó ăn mất cây bút rồi.'], 'sweat', 'place'),
            you('fierce', ['那就换种方式签收。', 'Then we do it the other way.', 'Vậy ta giao nhận kiểu khác.']),
          ),
          after: talk(
            'worm',
            you('calm', [
              '它收下了，但没签字。',
              'It took delivery, but it did not sign.',
              'Nó nhận hàng rồi, nhưng không ký.',
            ]),
            ...deposit,
          ),
        },
      ],
    },
  ],
};

/*
 * Holds the data of the story's opening: three stops with four events, their texts in Chinese,
 * English and Vietnamese, and the conversations that are events or follow them. There is no logic
 * here. `index.ts` puts this chapter first, makes threads of its stops and numbers the events by
 * their place in the lists; `levels.ts` finds how strong a stop is by the same place, and
 * `talkRows.ts` makes rows of the conversations. So order carries meaning: stops or events that
 * change places change their ids, too. Two lines are declared ahead of the chapter since both
 * conversations in the hangar use them.
 */
import { foe } from '../enemies';
import { Camp, type Chapter, Kind } from './Chapter';
import { chief, talk, you } from './talk';

/**
 * One object stands in both hangar conversations, the event that is only talk and what is said
 * after the fight, so new words here show in both. Sharing it works because `talkRows` only reads
 * lines: it keeps moods and the last speaker in variables of its own. While the player says this
 * on the left, the chief on the right keeps the glad face of the line before.
 */
const noTimeToUnpack = you(
  'calm',
  ['我的行李还没放下。', 'I haven’t put my bag down yet.', 'Tôi còn chưa kịp đặt hành lý xuống.'],
  'sweat',
);
/**
 * Closes both hangar conversations as their third line. The chief is still the last who spoke on
 * the right, so `talkRows` gives this row `npc_insert` 0, where the first row has 1. Only the mood
 * changes: the picture goes from `halfPic_chief_glad` to `halfPic_chief_calm`. With no sign given,
 * the row gets '0' for it.
 */
const mindYourBag = chief('calm', [
  '放在破晓脚边就行。它会看着的，它最喜欢看东西。',
  'Leave it by Daybreak’s feet. It likes to watch things.',
  'Cứ để cạnh chân Rạng Đông. Nó thích trông đồ lắm.',
]);

/**
 * As chapter 0 it is measured by the first list of `road` in `levels.ts`, which has three steps
 * for these three stops. A fourth stop needs a fourth step, or `stepAt` gives undefined and
 * reading a level from it throws. Ids follow from order: the hangar is thread 10001, its talk is
 * event 1000011, its battle 1000012, and what is said after that battle 2000012. The battle is the
 * second choice of its stop, so its enemies have level 1 + 2 * (2 - 1) = 3, the same as in the
 * outer ring.
 */
export const prologue: Chapter = {
  act: 1,
  name: ['上岗第一天', 'First Day', 'Ngày đầu đi làm'],
  camps: [Camp.carbon],
  stops: [
    {
      at: [190, 450],
      name: ['机库', 'The Hangar', 'Nhà chứa'],
      text: [
        '警报响了。不是演习，演习的时候音乐更好听。',
        'The alarm is ringing. This is no drill: drills have better music.',
        'Báo động vang lên. Không phải diễn tập, diễn tập thì nhạc hay hơn.',
      ],
      events: [
        {
          kind: Kind.talk,
          name: ['报到', 'Reporting for Duty', 'Trình diện'],
          text: ['甲板长在等你。', 'The deck chief is waiting for you.', 'Trưởng boong đang đợi bạn.'],
          renown: [Camp.carbon, 10],
          talk: talk(
            'hangar',
            chief(
              'glad',
              [
                '{0}舰长？太好了，您比预计的早到了。敌人也是。',
                'Captain {0}? Good, you are early. So are they.',
                'Hạm trưởng {0}? Tốt quá, ngài đến sớm. Bọn chúng cũng vậy.',
              ],
              '!',
              'place',
            ),
            noTimeToUnpack,
            mindYourBag,
          ),
        },
        {
          kind: Kind.battle,
          name: ['先打再报到', 'Fight First', 'Đánh trước đã'],
          text: ['敌人没预约，还是进来了。', 'They came in without an appointment.', 'Chúng vào mà không hẹn trước.'],
          enemies: [foe.scrapHound, foe.rustMite, foe.rustMite],
          renown: [Camp.carbon, 10],
          // Every player's first fight: whoever comes from it has not met the deck chief yet.
          after: talk(
            'hangar',
            chief(
              'glad',
              [
                '{0}舰长？太好了，您比预计的早到了。它们也是。',
                'Captain {0}? Good, you are early. So were they.',
                'Hạm trưởng {0}? Tốt quá, ngài đến sớm. Bọn chúng cũng vậy.',
              ],
              '!',
            ),
            noTimeToUnpack,
            mindYourBag,
          ),
        },
      ],
    },
    {
      at: [430, 300],
      name: ['外环', 'The Outer Ring', 'Vành ngoài'],
      text: [
        '锈螨在啃外环的栏杆。栏杆是新的。',
        'Rust mites are eating the railings of the outer ring. They were new railings.',
        'Mạt gỉ đang gặm lan can vành ngoài. Lan can mới thay.',
      ],
      events: [
        {
          kind: Kind.standoff,
          name: ['栏杆保卫战', 'Save the Railing', 'Bảo vệ lan can'],
          text: ['锈螨很多，栏杆很少。', 'Many mites. Very little railing.', 'Mạt gỉ thì nhiều, lan can thì ít.'],
          enemies: [foe.rustMite, foe.rustMite, foe.rustMite],
          renown: [Camp.carbon, 10],
          talk: talk(
            'ring',
            chief(
              'shaken',
              [
                '锈螨钻进外环了！栏杆被啃掉了十一米。',
                'Rust mites in the outer ring! They have eaten eleven meters of railing.',
                'Mạt gỉ vào vành ngoài rồi! Chúng gặm mất mười một mét lan can.',
              ],
              'sweat',
              'place',
            ),
            you(
              'calm',
              ['我们一共有多少米栏杆？', 'How much railing do we have?', 'Chúng ta có tất cả bao nhiêu mét lan can?'],
              '?',
            ),
            chief(
              'calm',
              [
                '十一米。上周刚刷的漆。',
                'Eleven meters. I painted it last week.',
                'Mười một mét. Tuần trước tôi mới sơn xong.',
              ],
              'gloom',
            ),
            you('fierce', [
              '那就请它们吐出来。全体机体，出动。',
              'Then we shall ask for it back. All units, move out.',
              'Vậy thì bắt chúng nhả ra. Toàn bộ cơ giáp, xuất phát.',
            ]),
          ),
          after: talk(
            'ring',
            chief('glad', [
              '它们撤了。走之前有一只好像道了歉。',
              'They are gone. One of them apologized on the way out, I think.',
              'Chúng rút rồi. Hình như có một con còn xin lỗi trước khi đi.',
            ]),
            you('glad', ['记进值班日志。', 'Put it in the log.', 'Ghi vào nhật ký trực ban đi.']),
            chief(
              'calm',
              ['日志本来就挂在栏杆上。', 'The log was hanging on the railing.', 'Nhật ký vốn treo trên lan can.'],
              'gloom',
            ),
          ),
        },
      ],
    },
    {
      at: [690, 430],
      joins: 23301, // Sundial
      name: ['残骸带', 'The Debris Belt', 'Vành đai mảnh vỡ'],
      text: [
        '有人在残骸里打灯语：“别开枪，我欠你钱。”',
        'Somebody is signaling from the wreckage: “Don’t shoot, I owe you money.”',
        'Có ai đó nháy đèn từ đống đổ nát: “Đừng bắn, tôi còn nợ tiền.”',
      ],
      events: [
        {
          kind: Kind.battle,
          name: ['打灯语的人', 'The Man with the Lamp', 'Người nháy đèn'],
          text: ['想见他的人不止你一个。', 'You are not the only one looking for him.', 'Không chỉ mình bạn tìm hắn.'],
          enemies: [foe.rubberStamp, foe.tollGate, foe.rubberStamp],
          renown: [Camp.carbon, 10],
          after: talk(
            'debris',
            you(
              'calm',
              [
                '他说欠我们钱。我们借过他钱吗？',
                'He says he owes us money. Did we ever lend him any?',
                'Hắn bảo nợ tiền chúng ta. Ta từng cho hắn vay à?',
              ],
              '?',
            ),
            chief(
              'shaken',
              [
                '没有。他认错了站。欠债的是我们。',
                'No. He has the wrong station. We are the ones in debt.',
                'Không. Hắn nhầm trạm rồi. Bên mắc nợ là chúng ta.',
              ],
              'sweat',
            ),
            you('shaken', ['欠谁的？', 'In debt to whom?', 'Nợ ai?'], '!'),
            chief('calm', [
              '黑擎。他们的船明天到。祝贺您上岗，舰长。',
              'The Black Engine. Their ship arrives tomorrow. Congratulations on the new job, Captain.',
              'Hắc Động Cơ. Tàu của họ mai đến. Chúc mừng ngài nhận việc, hạm trưởng.',
            ]),
          ),
        },
      ],
    },
  ],
};

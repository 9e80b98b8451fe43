/*
 * Gathers the campaign's texts into one table from language key to Chinese, English and
 * Vietnamese, joining fixed rows written here with rows derived from the story content. The
 * derived rows are built once, when the module loads: acts, chapters, threads, events and talks
 * are flattened into the key and text pairs of `told`, which the export then turns into an object.
 * Acts, chapters, a thread's reasons and a talk's lines are keyed by position, so reordering them
 * moves their texts to other keys. Acts count from 1 and chapters from 0: the first ones become
 * `stage_1` and `chapter_0`. Threads, events and talks carry their own ids.
 */
import { acts, chapters, events, talks, threads } from '../story';
import { names } from '../story/talk';
import { type Text, texts } from './texts';

/** What the campaign's screens say of every chapter. */
const general = texts({
  chapter_replay_locked: [
    '通关本章后可再次挑战',
    'Finish this chapter to replay it',
    'Hoàn thành chương này để chơi lại',
  ],
  // Said at the one stop that can be passed without doing anything.
  text_default1100034: [
    '束网召回了一台烤面包机。它不想回去，你也不必管。',
    'The Beam Net has recalled a toaster. It does not want to go. That need not concern you.',
    'Lưới Quang thu hồi một máy nướng bánh. Nó không muốn về. Bạn không cần bận tâm.',
  ],

  event_kind_1: ['交谈', 'Talk', 'Trò chuyện'],
  event_kind_1_text: ['听听对方怎么说。', 'Hear what they have to say.', 'Nghe xem họ nói gì.'],
  event_kind_2: ['对峙', 'Standoff', 'Đối đầu'],
  event_kind_2_text: ['先说话，再动手。', 'First the words, then the rest.', 'Nói trước, đánh sau.'],
  event_kind_3: ['战斗', 'Battle', 'Chiến đấu'],
  event_kind_3_text: [
    '有些事只能用这种方式谈。',
    'Some things are settled this way.',
    'Có những chuyện chỉ giải quyết được thế này.',
  ],
  event_kind_4: ['搜寻', 'Search', 'Lục soát'],
  event_kind_4_text: ['捡到就是赚到。', 'Finders keepers.', 'Nhặt được là của mình.'],
  event_kind_5: ['营地', 'Friendly camp', 'Trại đồng minh'],
  event_kind_5_text: ['坐一会儿，交个朋友。', 'Sit down. Make a friend.', 'Ngồi nghỉ, kết bạn.'],
  event_kind_6: ['时空中枢', 'Chrono hub', 'Trung tâm thời không'],
  event_kind_6_text: [
    '到了才知道是什么，每次都不一样。',
    'You learn what it is when you get there. It is never the same.',
    'Đến nơi mới biết là gì. Mỗi lần một khác.',
  ],
  event_kind_7: ['次元镜像', 'Mirror battle', 'Ảnh gương thứ nguyên'],
  event_kind_7_text: [
    '对手是你自己的队伍。它也练过。',
    'You fight your own team. It has been training, too.',
    'Đấu với chính đội của bạn. Nó cũng luyện tập rồi.',
  ],
  event_kind_8: ['盘问', 'Checkpoint', 'Trạm gác'],
  event_kind_8_text: [
    '先过门口守卫这一关。',
    'First get past the guard at the door.',
    'Trước hết phải qua được lính gác ở cửa.',
  ],
  event_kind_9: ['潜入', 'Infiltration', 'Đột nhập'],
  event_kind_9_text: [
    '接通地下通道，别惊动守卫。',
    'Connect the passages. Wake nobody.',
    'Nối các lối ngầm. Đừng đánh thức ai.',
  ],
  event_kind_10: ['破译', 'Decipher', 'Giải mã'],
  event_kind_10_text: ['在时限内找出暗号。', 'Find the code before time runs out.', 'Tìm ra mật mã trước khi hết giờ.'],
  event_kind_11: ['未知空间', 'Unknown space', 'Không gian lạ'],
  event_kind_11_text: [
    '时间在这里漏了。补一补。',
    'Time is leaking here. Mend it.',
    'Thời gian rò rỉ ở đây. Vá lại đi.',
  ],
  event_kind_12: ['疏通', 'A small gift', 'Chút quà mọn'],
  event_kind_12_text: ['花点金币，省点子弹。', 'Spend some gold, save some ammunition.', 'Tốn ít vàng, đỡ tốn đạn.'],
  event_kind_13: ['继续前进', 'Move on', 'Đi tiếp'],
  event_kind_13_text: ['这里没别的事了。', 'Nothing more to do here.', 'Ở đây hết việc rồi.'],

  challenge_1: ['旧伤', 'Old Wounds', 'Vết thương cũ'],
  challenge_1_hint: [
    '先打后排，前排只是站着好看。',
    'Hit the back row first. The front is for show.',
    'Đánh hàng sau trước. Hàng trước chỉ để làm cảnh.',
  ],
  challenge_2: ['回声', 'Echoes', 'Tiếng vọng'],
  challenge_2_hint: ['沉默对它们很有效。', 'Silence works wonders here.', 'Câm lặng rất hiệu quả ở đây.'],
  challenge_3: ['不速之客', 'Uninvited', 'Khách không mời'],
  challenge_3_hint: ['首领身边的随从先走一步。', 'Send the boss’s escort home first.', 'Xử đám tùy tùng trước.'],
  challenge_4: ['长夜', 'The Long Night', 'Đêm dài'],
  challenge_4_hint: [
    '带上支援机体，这场很久。',
    'Bring support. This takes a while.',
    'Mang theo cơ giáp hỗ trợ, trận này lâu đấy.',
  ],
  challenge_5: ['最后一班船', 'The Last Ferry', 'Chuyến phà cuối'],
  challenge_5_hint: ['快的一方先上船。', 'The faster side gets on board.', 'Ai nhanh hơn thì lên được tàu.'],
  challenge_6: ['收租日', 'Rent Day', 'Ngày thu tiền nhà'],
  challenge_6_hint: [
    '审计官先蓄能，再出重手。别让它算完。',
    'The Auditor charges up before it strikes. Don’t let it finish counting.',
    'Kiểm Toán Viên tích năng rồi mới ra đòn nặng. Đừng để nó tính xong.',
  ],
  challenge_locked: ['通过上一关后开启', 'Clear the stage before it first', 'Vượt ải trước để mở'],
});

/** The client puts a word of its own in the place of "{0}". */
const threadName = (name: Text) => name.map((one) => `${one} {0}`) as Text;

/** Chapters, threads, events and what people say: written in content/story/. */
const told: [key: string, text: Text | undefined][] = [
  ...acts.map((name, index): [string, Text] => [`stage_${index + 1}`, name]),
  ...chapters.map(({ name }, chapter): [string, Text] => [`chapter_${chapter}`, name]),
  ...threads.flatMap((thread): [string, Text | undefined][] => [
    [`thread_${thread.id}`, threadName(thread.name)],
    [`thread_${thread.id}_text`, thread.text],
    ...thread.events.map(({ because }, index): [string, Text | undefined] => [
      `thread_${thread.id}_text_${index + 1}`,
      because,
    ]),
  ]),
  ...events.flatMap((event): [string, Text][] => [
    [`event_${event.id}`, event.name],
    [`event_${event.id}_text`, event.text],
  ]),
  ...talks.flatMap(({ id, talk }) =>
    talk.lines.map(({ words }, index): [string, Text] => [`talk_${id}_${index + 1}`, words]),
  ),
];

/**
 * Later spreads win, so a key in `told` replaces the same key from `names`, which in turn replaces
 * one from `general`; within `told` the last duplicate stays. The filter drops rows whose text is
 * undefined, such as a thread event without `because`, and its type predicate lets the result fit
 * `Record<string, Text>`. Numbers are given before this filter, so gaps remain: if the second of
 * three events in thread 7 has no reason, the keys are `thread_7_text_1` and `thread_7_text_3`.
 * Only a missing text is dropped: a triple of empty strings is still an array, therefore truthy,
 * and keeps its key.
 */
export const story: Record<string, Text> = {
  ...general,
  ...names,
  ...Object.fromEntries(told.filter((row): row is [string, Text] => Boolean(row[1]))),
};

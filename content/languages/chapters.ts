/*
 * Builds the table of campaign chapter texts in Chinese, English and Vietnamese from two sources.
 * Goal sentences are computed: each entry of chapterTasks becomes a pair of the key that
 * chapterTaskText makes from its id and the wording that taskText gives it. Fixed captions follow
 * as literals, and since the computed entries are spread in first, a literal with the same key
 * would replace a goal's sentence. All of this runs once, when the module loads, so chapterTasks
 * has to be filled by then, and two tasks that yield the same key would leave just the later one's
 * text.
 */
import { type ChapterTask, chapterTasks, chapterTaskText, ENDINGS_SEEN, WAYS_TAKEN } from '../chapterTasks';
import { type Text, texts } from './texts';

/**
 * Words one goal from its type and the stop it points at. The numbers are written straight into
 * the sentences, so unlike captions with {0} these texts need no arguments when shown. Each branch
 * must keep the order Chinese, English, Vietnamese, as in the table below.
 */
function taskText({ type, stop: { chapter, lev } }: ChapterTask): Text {
  // Chapter 3 with lev 2 gives "3-2", which reads the same in all three languages.
  const stop = `${chapter}-${lev}`;
  if (type === WAYS_TAKEN) return [`走遍 ${stop} 的每条路`, `Take every way at ${stop}`, `Đi mọi ngả ở ${stop}`];
  // Endings are counted for the whole chapter, so lev is left out here: stops 3-2 and 3-5 would
  // both read "See every ending of chapter 3".
  if (type === ENDINGS_SEEN) {
    return [`看遍第${chapter}章的结局`, `See every ending of chapter ${chapter}`, `Xem mọi kết cục chương ${chapter}`];
  }
  // Whatever is neither of the two types above ends up here, with 3-2 giving "Clear 3-2". A new
  // type of goal therefore needs its own branch before this line, or players are told to clear the
  // stop, with no error to show the mistake.
  return [`通关 ${stop}`, `Clear ${stop}`, `Vượt ${stop}`];
}

/** The chapters of the campaign: their list, their end, replays, rewards and goals. */
export const chapters = texts({
  ...Object.fromEntries(chapterTasks.map((task) => [chapterTaskText(task.id), taskText(task)])),
  ui_chapterComplete: ['本章完成', 'Chapter complete', 'Hoàn thành chương'],
  ui_noChapterGoals: ['本章没有目标', 'This chapter has no goals', 'Chương này không có mục tiêu'],
  ui_nextChapter: ['下一章', 'Next chapter', 'Chương tiếp theo'],
  ui_toPrologue: ['前往序章', 'To the prologue', 'Đến chương mở đầu'],
  // Their screens
  '6_mainLine_10007': ['本章结局完成度', 'Ending completion', 'Độ hoàn thành kết cục'],
  '6_mainLine_10011': ['章节目标', 'Chapter goals', 'Mục tiêu chương'],
  '6_mainLine_10012': ['进度：{0}', 'Progress: {0}', 'Tiến độ: {0}'],
  '6_mainLine_10013': ['可领取', 'Ready', 'Có quà'],
  '6_mainLine_10016': ['章节奖励', 'Chapter rewards', 'Thưởng chương'],
  '6_mainLine_10017': ['闯关奖励', 'Stage rewards', 'Thưởng vượt ải'],
  '6_mainLine_10018': ['章节目标', 'Chapter goals', 'Mục tiêu chương'],
  '6_mainLine_10019': ['未达成', 'Not reached', 'Chưa đạt'],
  '6_mainLine_10020': ['领 取', 'Claim', 'Nhận'],
  '6_mainLine_10021': ['第{0}章', 'Chapter {0}', 'Chương {0}'],
  '6_mainLine_10022': ['再次挑战', 'Replay', 'Chơi lại'],
  '6_mainLine_10023': [
    '再次挑战可获得声望和时空币奖励。',
    'A replay earns renown and chrono coins.',
    'Chơi lại nhận danh vọng và xu thời không.',
  ],
  '6_mainLine_10024': [
    '完成章节目标所指定的剧情后，可获得章节目标奖励。',
    'Each chapter goal names a part of the story: play it to earn the reward.',
    'Hoàn thành cốt truyện của mục tiêu chương để nhận thưởng.',
  ],
  '6_mainLine_10025': [
    '<color=#dee4e1>挑战条件：第{0}章剧情完成度达到100%</color> <color={1}>[{2}/{3}]</color>',
    '<color=#dee4e1>Needs: chapter {0} story 100% complete</color> <color={1}>[{2}/{3}]</color>',
    '<color=#dee4e1>Điều kiện: cốt truyện chương {0} đạt 100%</color> <color={1}>[{2}/{3}]</color>',
  ],
  '6_mainLine_10026': ['前往第{0}章', 'To chapter {0}', 'Đến chương {0}'],
  '6_mainLine_10027': ['帮助说明', 'Help', 'Trợ giúp'],
  '6_mainLine_10028': ['玩法说明', 'How to play', 'Cách chơi'],
  '6_mainLine_10029': ['事件说明', 'Events', 'Giải thích sự kiện'],
  '6_mainLine_10041': ['x{0}', 'x{0}', 'x{0}'],
  '6_mainLine_10042': ['已领取', 'Claimed', 'Đã nhận'],
  '6_mainLine_10043': ['尚未达成目标', 'Goal not reached yet', 'Chưa đạt mục tiêu'],
  '6_mainLine_10045': [
    '<color=#dee4e1>挑战条件：序章剧情完成度达到100%</color> <color={0}>[{1}/{2}]</color>',
    '<color=#dee4e1>Needs: prologue 100% complete</color> <color={0}>[{1}/{2}]</color>',
    '<color=#dee4e1>Điều kiện: chương mở đầu đạt 100%</color> <color={0}>[{1}/{2}]</color>',
  ],
  '6_mainLine_10046': [
    '<color=#dee4e1>剩余挑战次数</color> <color={0}>[{1}/{2}]</color>',
    '<color=#dee4e1>Replays left</color> <color={0}>[{1}/{2}]</color>',
    '<color=#dee4e1>Lượt chơi lại còn</color> <color={0}>[{1}/{2}]</color>',
  ],
  '6_mainLine_10050': ['第{0}章敬请期待', 'Chapter {0} is coming soon', 'Chương {0} sắp ra mắt'],
  '6_mainLine_10051': ['STAGE {0}', 'STAGE {0}', 'STAGE {0}'],
  '6_mainLine_10052': ['当前章节', 'You are here', 'Đang ở đây'],
  '6_mainLine_10053': ['再次挑战中', 'Replaying', 'Đang chơi lại'],
  '6_mainLine_10054': [
    '通关第{0}章后可通过回溯完善剧情',
    'After chapter {0} you can go back and complete the story',
    'Vượt chương {0} để quay lại hoàn thiện cốt truyện',
  ],
  '6_mainLine_10055': ['完成度 {0}%', '{0}% complete', 'Hoàn thành {0}%'],
  '6_mainLine_10059': ['开始再次挑战', 'The replay begins', 'Bắt đầu chơi lại'],
  '6_mainLine_10061': ['再次挑战次数已用完', 'No replays left', 'Đã hết lượt chơi lại'],
  '6_mainLine_10062': [
    '<color=#e8eef4>同一时间只能对一个章节进行再次挑战，你目前正在挑战</color><color=#ff3131>{0}-{1}</color><color=#e8eef4>,前往此章节完成挑战吗？</color>',
    '<color=#e8eef4>You can replay only one chapter at a time, and you’re replaying</color><color=#ff3131> {0}-{1}</color><color=#e8eef4>. Go there and finish it?</color>',
    '<color=#e8eef4>Chỉ chơi lại được một chương mỗi lúc. Bạn đang chơi lại</color><color=#ff3131> {0}-{1}</color><color=#e8eef4>, đến đó hoàn thành?</color>',
  ],
  '6_principalLine_10008': ['第{0}章进行中', 'Chapter {0} goes on', 'Chương {0} đang tiếp diễn'],
  '6_principalLine_10010': ['第{0}章开启', 'Chapter {0} begins', 'Mở chương {0}'],
});

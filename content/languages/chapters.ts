import { type ChapterTask, chapterTasks, chapterTaskText, ENDINGS_SEEN, WAYS_TAKEN } from '../chapterTasks';
import { type Text, texts } from './texts';

function taskText({ type, stop: { chapter, lev } }: ChapterTask): Text {
  const stop = `${chapter}-${lev}`;
  if (type === WAYS_TAKEN) return [`走遍 ${stop} 的每条路`, `Take every way at ${stop}`, `Đi mọi ngả ở ${stop}`];
  if (type === ENDINGS_SEEN) {
    return [`看遍第${chapter}章的结局`, `See every ending of chapter ${chapter}`, `Xem mọi kết cục chương ${chapter}`];
  }
  return [`通关 ${stop}`, `Clear ${stop}`, `Vượt ${stop}`];
}

/** The chapters of the campaign: their list, their end, replays, rewards and goals. */
export const chapters = texts({
  ...Object.fromEntries(chapterTasks.map((task) => [chapterTaskText(task.id), taskText(task)])),
  ui_chapterComplete: ['本章完成', 'Chapter complete', 'Hoàn thành chương'],
  ui_noChapterGoals: ['本章没有目标', 'This chapter has no goals', 'Chương này không có mục tiêu'],
  ui_nextChapter: ['下一章', 'Next chapter', 'Chương tiếp theo'],
  ui_toPrologue: ['前往序章', 'To the prologue', 'Đến chương mở đầu'],
});

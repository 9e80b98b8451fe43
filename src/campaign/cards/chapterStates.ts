/*
 * Works out how far the player has come in the stages and chapters of the story, as entries for
 * the chapter list. Stages are compared with the stage reached, chapters with their own finish
 * check and the current chapter. `chapterToShow` builds on `chaptersOf` to pick the one that opens
 * first. Nothing is kept here, so entries must be built anew after progress.
 */
import { AppMain } from '../../foundation/AppMain';
import type { ChapterRow } from '../tables/principalLineManager';

type ChapterState = 'finished' | 'ongoing' | 'locked';

/** A chapter, or a whole stage of them, as the player has come to it. */
export interface ChapterEntry {
  row: ChapterRow;
  /**
   * The place in the list as filtered, not the number of the chapter.
   */
  index: number;
  state: ChapterState;
  isSelected: boolean;
}

/**
 * Gives 0 without progress, which leaves unfinished chapters from 1 upwards locked.
 */
const current = () => AppMain.Invoke.principalLineData.getPrincipalLineInfo().threadPro?.[0] ?? 0;

export function stages(selected: number): ChapterEntry[] {
  const { PrincipalLineMgr, principalLineData } = AppMain.Invoke;
  const reached = principalLineData.getPrinciPalLineChapterInfo();
  return PrincipalLineMgr.stageRows().map((row, index) => {
    const stage = row.big_chapter;
    const state = stage < reached ? 'finished' : stage === reached ? 'ongoing' : 'locked';
    return { row, index, state, isSelected: stage === selected };
  });
}

/** The chapters of a stage that can be chosen. */
export function chaptersOf(stage: number, selected: number): ChapterEntry[] {
  const { PrincipalLineMgr } = AppMain.Invoke;
  return PrincipalLineMgr.chapterRows()
    .filter((row) => row.big_chapter === stage && row.is_show)
    .map((row, index) => {
      const chapter = row.chapter;
      const isDone = PrincipalLineMgr.chkPrincipalLineChapterFinish(chapter);
      const state = isDone ? 'finished' : chapter <= current() ? 'ongoing' : 'locked';
      return { row, index, state, isSelected: chapter === selected };
    });
}

/** The chapter that the list opens first. */
export function chapterToShow(stage: number): number {
  const { backChapterId = -1 } = AppMain.Invoke.principalLineData.getPrincipalLineInfo();
  const chapters = chaptersOf(stage, -1).map(({ row }) => row.chapter);
  // The current chapter comes first, then the replayed one, then the last of the stage. With
  // chapters 1 to 4, current 6 and a replay of 2 this gives 2, without the replay 4, and -1 for a
  // stage with none.
  return [current(), backChapterId].find((chapter) => chapters.includes(chapter)) ?? chapters.at(-1) ?? -1;
}

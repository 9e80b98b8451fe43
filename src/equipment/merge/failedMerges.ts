import { AppMain } from '../../foundation/AppMain';

/** What failed merges have earned so far towards their reward. */
export function failedMerges(): { reward: number; points: number; needed: number; progress: number } {
  const settings = AppMain.Invoke.Chip.GetTacticsChipCfg();
  const points = AppMain.Invoke.userData.getUserInfo().chipGrade ?? 0;
  const needed = settings?.score_max ?? 1;
  const [{ id: reward } = { id: 0 }] = settings?.reward ?? [];
  return { reward, points, needed, progress: Math.min(1, points / needed) };
}

import { AppMain } from '../../foundation/AppMain';
import { ClaimState, type Ladder, type PassRecord } from './ladder';

/** What of a pass may wait for the player. */
interface PassNews {
  ladder: Ladder;
  record: PassRecord;
  expPack?: { isTaken: boolean };
}

/** A reward, or the pack of experience. */
export function hasRewards(pass: PassNews): boolean {
  const isReady = (state: ClaimState) => state === ClaimState.ready;
  return (
    pass.ladder.steps.some(({ itemType, itemType1 }) => isReady(itemType) || isReady(itemType1)) || isPackDue(pass)
  );
}

export const isPackDue = ({ ladder, record, expPack }: PassNews): boolean =>
  Boolean(expPack && !expPack.isTaken && record.unLock2 && ladder.maxExp);

export const hasTaskDone = (tasks: number[]): boolean =>
  tasks.some((id) => AppMain.Invoke.taskData.isEnableReceiveByTaskId(id));

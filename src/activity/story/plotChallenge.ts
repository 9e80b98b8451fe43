/*
 * Hangs the stages of a story as frames in two strips and starts a fight from the one that is
 * next. The helper gives the stages and the next order, and the claims tell which were seen. A tap
 * on a frame leads to play, which goes on to the formation or shows a tip.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import type { TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { row, screen } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Claims } from '../Claims';
import { plotChallengeHelper } from './plotChallengeHelper';
import frame, { type FilmFrame } from './plotChallengeItem';

const inStrip = 3;

/** Old films on a wall: in each of them somebody has to fight. */
export class plotChallenge extends ActivityPanel {
  protected override show({ activityId }: ActivityInfo, state: Claims): void {
    const next = plotChallengeHelper.next(state);
    const frames = plotChallengeHelper.stages.map((row): FilmFrame => {
      const order = row.order;
      return {
        order,
        name: row.name,
        rewards: row.first_reward,
        state: state.exchangeArr?.includes(order) ? 'seen' : order === next ? 'open' : 'locked',
        // Given to seen and locked frames too, so play checks the order itself.
        play: () => this.play(activityId, row, next),
      };
    });
    fillRows(this.$ui._upper, frame, frames.slice(0, inStrip));
    // Takes whatever is left after the first three, so further stages would lengthen the lower
    // strip.
    fillRows(this.$ui._lower, frame, frames.slice(inStrip));
  }

  private play(activityId: number, row: TableRow<'story_challenge'>, next: number): void {
    const order = row.order;
    // With next at 3, a tap on 2 shows 2_10074 and a tap on 4 shows challenge_locked. When next is
    // 0 no order lies below it, so !next is what picks the first message.
    if (order !== next) return TooltipText.i18nShow(order < next || !next ? '2_10074' : 'challenge_locked');
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.STORY,
      battleMode: BATTLE_MODE.ATTACK,
      activityStory: { activityId, id: row.id, order },
      npcGroup: row.monster,
      race_limit: [],
      job_limit: [],
    });
  }
}

const strip = { left: 20, right: 12, height: 266, gap: 0, justify: 'center' } as const;

export default screen(plotChallenge, [
  row('_upper', { ...strip, bottom: 290 }),
  row('_lower', { ...strip, bottom: 14 }),
  ...activityHead('4_activity11'),
]);

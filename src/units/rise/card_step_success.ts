/*
 * Plays the moment when a unit breaks through, within the course set by RiseResult. The pips first
 * show the old step and change to the next one shortly after the screen has appeared. Closing
 * leads on to the opened skills, if there are any.
 */
import { AppMain } from '../../foundation/AppMain';
import { placed } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import breakPips from '../pieces/breakPips';
import type { OpenedSkill } from './openedSkills';
import { type RiseData, RiseResult } from './RiseResult';
import { riseBand } from './riseBand';

export interface StepData extends RiseData {
  skill_data: OpenedSkill[];
}

/** A unit has broken through to its next levels. */
export class card_step_success extends RiseResult<StepData> {
  protected readonly sound = 'evolve_success';
  /**
   * The screen stays hidden this long, and the other delays count from its end: the rows start
   * 0.35 + 0.35 = 0.7 seconds after show.
   */
  protected override readonly opensAfter = 0.35;
  protected readonly rowsAt = 0.35;

  protected caps({ heroInfo }: StepData): [number, number] {
    // A step without a row gives 0. If that is the next step, RiseResult hides the cap, as 0 is
    // not above the old value.
    const cap = (steps: number) =>
      AppMain.Invoke.Config.getRowAttr('heroPromotion', 'break_lev', steps, 'max_lev', true) ?? 0;
    return [cap(heroInfo.steps), cap(heroInfo.steps + 1)];
  }

  protected showSigns({ heroInfo }: StepData): void {
    this.$ui._pips.$breakPips.show(heroInfo.steps);
  }

  protected playSigns(): void {
    this.scheduleOnce(() => this.$ui._pips.$breakPips.show(this.content.heroInfo.steps + 1, true), 0.3);
  }

  override close(): void {
    const skill_data = this.data?.skill_data ?? [];
    // Entries without a skill_id do not count, so a list made up of such entries opens no popup.
    if (skill_data.some(({ skill_id }) => skill_id)) {
      openPopup('mainScene/prefabs/CardDetails/cardProperty/card_skill_success', {
        skill_data,
        heroInfo: this.content.heroInfo,
      });
    }
    super.close();
  }
}

export default riseBand(card_step_success, '3_card_step_success1', [
  placed('_pips', breakPips, { top: 118, scale: 2.2 }),
]);

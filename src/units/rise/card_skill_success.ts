/*
 * Announces the skills that a breakthrough has opened. show plays a sound, drops the entries
 * without a skill and fills a row with one cell for each that is left; a tap closes the screen.
 * card_step_success opens it while closing itself and passes its list unfiltered, so the filter
 * here is needed.
 */
import { AppMain } from '../../foundation/AppMain';
import { cover } from '../../foundation/layout/controls';
import { ribbon } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { HeroRecord } from '../power/HeroCalculator';
import openedSkillCell from './openedSkillCell';
import type { OpenedSkill } from './openedSkills';

export interface SkillSuccess {
  /**
   * May hold entries without a skill_id, which get no cell.
   */
  skill_data: OpenedSkill[];
  /**
   * card_step_success passes the unit as it was before the breakthrough, which is why show adds 1
   * to its level.
   */
  heroInfo?: HeroRecord;
}

/** The skills that a breakthrough has opened. */
export class card_skill_success extends DataThor<SkillSuccess> {
  protected override show({ skill_data, heroInfo }: SkillSuccess): void {
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
    const opened = skill_data.filter(({ skill_id }) => skill_id);
    // The breakthrough has brought the next level with it.
    const level = (heroInfo?.level ?? 0) + 1;
    // A unit at level 20 gives its cells level 21; without heroInfo they get level 1 and heroID 0.
    fillRows(
      this.$ui._skills,
      openedSkillCell,
      opened.map((skill) => ({ ...skill, heroID: heroInfo?.id ?? 0, level })),
    );
  }

  _onTouchEnd(): void {
    this.close();
  }
}

export default screen(
  card_skill_success,
  [
    cover,
    framed('band', 'ui/band', { left: 0, right: 0, height: 246, centerY: 20 }, [
      ribbon('3_card_skill_success1'),
      row('_skills', { width: 900, height: 100, centerY: 6, gap: 40, justify: 'center' }),
      text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
    ]),
  ],
  { blocks: true },
);

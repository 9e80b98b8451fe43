import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { HeroRecord } from '../HeroCalculator';
import openedSkillCell from './openedSkillCell.layout';
import type { OpenedSkill } from './openedSkills';

export interface SkillSuccess {
  skill_data: OpenedSkill[];
  heroInfo?: HeroRecord;
}

/** The skills that a breakthrough has opened. */
export class card_skill_success extends DataThor<SkillSuccess> {
  static override readonly className: string = 'card_skill_success';

  protected override show({ skill_data, heroInfo }: SkillSuccess): void {
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
    const opened = skill_data.filter(({ skill_id }) => skill_id);
    // The breakthrough has brought the next level with it.
    const level = (heroInfo?.level ?? 0) + 1;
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

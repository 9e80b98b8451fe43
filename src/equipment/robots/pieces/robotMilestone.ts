import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { color } from '../../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { RobotState } from '../RobotRules';

interface Milestone {
  lev: number;
  /** Language key. */
  text: string;
  isReached: boolean;
}

/** The levels of a robot that bring something more, with those that it has reached. */
export const milestonesOf = ({ id, lev }: RobotState): Milestone[] =>
  rowsOf(AppMain.Invoke.Config, 'reinforce_lev_desc', 'id', id).map((row) => {
    const at = row.lev;
    return { lev: at, text: row.add_dam, isReached: lev >= at };
  });

/** What a robot gets at a certain level; lit once it has it. */
export class robotMilestone extends DataThor<Milestone> {
  protected override show({ lev, text, isReached }: Milestone): void {
    const [level, descrip, ground] = ['level', 'descrip', 'strongActiveBg'].map(
      (name) => this.node.getChildByName(name)!,
    );
    ground.active = isReached;
    level.$Label.string = `+${lev}`;
    descrip.$i18nLabel.init(text);
    for (const node of [level, descrip]) node.$Label.color = isReached ? '#ffffff' : '#7b8b99';
  }
}

export default widget(robotMilestone, 354, 40, [
  fill('ground', color.ink, { ...whole, opacity: 130 }),
  framed('strongActiveBg', 'ui/panelOn', { ...whole, active: false }),
  text('level', { size: 19, bold: true, left: 14, width: 56 }),
  text('descrip', { size: 18, left: 78, right: 12 }),
]);

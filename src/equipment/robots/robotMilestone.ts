/*
 * Fills a milestone row from its data: the plus sign and level, the translated text, and one
 * reached flag that drives both the ground and the text colour.
 */
import { Label } from '../../engine/text/Label';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { DataThor } from '../../foundation/ui/DataThor';

export interface Milestone {
  lev: number;
  /** Language key. */
  text: string;
  isReached: boolean;
}

/** What a robot gets at a certain level; lit once it has it. */
export class robotMilestone extends DataThor<Milestone> {
  static override readonly className: string = 'robotMilestone';

  protected override show({ lev, text, isReached }: Milestone): void {
    const [level, descrip, ground] = ['level', 'descrip', 'strongActiveBg'].map(
      (name) => this.node.getChildByName(name)!,
    );
    // Set either way, so a row that is shown again with other data doesn't stay lit.
    ground.active = isReached;
    level.getComponent(Label)!.string = `+${lev}`;
    descrip.getComponent(i18nLabel)!.init(text);
    for (const node of [level, descrip]) node.getComponent(Label)!.color = isReached ? '#ffffff' : '#7b8b99';
  }
}

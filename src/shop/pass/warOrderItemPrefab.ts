/*
 * Draws one level of a pass as a column: a free reward on top, the level's label, and up to two
 * paid rewards below. It turns the step and its Pass into the data of three passThing tiles, and
 * binds each tile's claim to this level. The tiles do the drawing and the tapping.
 */
import { color } from '../../foundation/layout/look';
import { placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Step } from './ladder';
import type { Pass } from './Pass';
import passThing from './passThing';

export interface PassStep {
  step: Step;
  pass: Pass;
}

/** A level of a pass: what it brings, on both belts. */
export class warOrderItemPrefab extends DataThor<PassStep> {
  protected override show({ step, pass }: PassStep): void {
    const { level, needed_exp, reward_0, reward_1, itemType, itemType1 } = step;
    const { _free, _paid0, _paid1, _labLevel } = this.$ui;
    _free.$passThing.setData({ reward: reward_0[0], state: itemType, claim: () => pass.claim(0, level) });
    // Both paid tiles share one state and one claim, so a tap on either asks for the level's whole
    // paid reward. With a single item in reward_1 the second tile gets undefined and hides.
    [_paid0, _paid1].forEach((thing, index) => {
      thing.$passThing.setData({ reward: reward_1[index], state: itemType1, claim: () => pass.claim(1, level) });
    });
    // Compared by level even where the label shows needed_exp. With the pass at level 5, the label
    // of 4 is dim, that of 5 is larger and pale blue, and that of 6 has the plain text colour.
    const isHere = level === pass.ladder.level;
    _labLevel.$Label.string = pass.byExp ? needed_exp : level;
    _labLevel.$Label.fontSize = isHere ? 26 : 21;
    _labLevel.$Label.color = isHere ? '#d8f8ff' : level < pass.ladder.level ? color.dim : color.text;
  }
}

/** Heights are those of the belts behind it, from the lower edge. */
export default widget(warOrderItemPrefab, 158, 470, [
  placed('_free', passThing, { bottom: 310 }),
  text('_labLevel', { bottom: 276, width: 120, size: 21, bold: true, align: 'center' }),
  placed('_paid0', passThing, { centerX: -38, bottom: 96, scale: 0.78 }),
  placed('_paid1', passThing, { centerX: 40, bottom: 80, scale: 0.78 }),
]);

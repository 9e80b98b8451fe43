/*
 * Shows one requirement for opening the next workstation as a line of text with a mark, and lays
 * that row out; reserchLockTips fills its list with it.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Condition } from './ResearchRules';

/**
 * Keyed by Condition.kind; a new kind needs its text here, or init gets undefined.
 */
const words = { level: 'ui_researchLevel', experiments: 'ui_researchExperiments' };

/** One thing that a workstation waits for. */
export class researchCondition extends DataThor<Condition> {
  protected override show({ kind, needed, isMet }: Condition): void {
    const { _words, _met, _open } = this.$ui;
    _words.$i18nLabel.init(words[kind], [needed]);
    _words.$Label.color = isMet ? color.text : color.dim;
    _met.active = isMet;
    _open.active = !isMet;
  }
}

/**
 * Both marks have their middle 31 from the right edge (18 + 26 / 2 and 20 + 22 / 2), so the sign
 * stays in place when one replaces the other.
 */
export default widget(researchCondition, 512, 52, [
  framed('ground', 'ui/well', whole),
  text('_words', { size: 20, weight: 600, left: 18, right: 60 }),
  picture('_met', 'ui/check', { right: 18, width: 26, height: 26, color: color.green }),
  picture('_open', 'ui/lock', { right: 20, width: 22, height: 22, color: color.dim }),
]);

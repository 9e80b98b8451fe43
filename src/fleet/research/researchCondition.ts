import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Condition } from './ResearchRules';

const words = { level: 'ui_researchLevel', experiments: 'ui_researchExperiments' };

/** One thing that a workstation waits for. */
export class researchCondition extends DataThor<Condition> {
  static override readonly className: string = 'researchCondition';

  protected override show({ kind, needed, isMet }: Condition): void {
    const { _words, _met, _open } = this.$ui;
    _words.$i18nLabel.init(words[kind], [needed]);
    _words.$Label.color = isMet ? color.text : color.dim;
    _met.active = isMet;
    _open.active = !isMet;
  }
}

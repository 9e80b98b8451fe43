import { popup } from '../../foundation/layout/controls';
import { screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** What somebody who has seen the film says about its enemy. */
export class plotChallengeEmbattleTips extends DataThor<string> {
  protected override show(hint: string): void {
    this.$ui._labHint.$i18nLabel.init(hint);
  }
}

export default screen(plotChallengeEmbattleTips, [
  popup('story_hint', { width: 560, height: 260 }, [
    text('_labHint', { ...whole, size: 22, flow: 'fit', align: 'center' }),
  ]),
]);

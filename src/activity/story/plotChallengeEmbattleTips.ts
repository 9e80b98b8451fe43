import { DataThor } from '../../foundation/ui/DataThor';

/** What somebody who has seen the film says about its enemy. */
export class plotChallengeEmbattleTips extends DataThor<string> {
  static override readonly className: string = 'plotChallengeEmbattleTips';

  protected override show(hint: string): void {
    this.$ui._labHint.$i18nLabel.init(hint);
  }
}

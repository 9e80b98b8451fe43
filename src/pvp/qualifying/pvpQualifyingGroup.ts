import { range } from 'es-toolkit';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { DataThor } from '../../foundation/ui/DataThor';
import { requestOnce } from '../../net/requestOnce';
import { groupCount, promotionFrom } from './groups';

const first = 1;

/** Which group to enter: everybody begins in the first, and sees what the others ask. */
export class pvpQualifyingGroup extends DataThor<() => void> {
  static override readonly className: string = 'pvpQualifyingGroup';

  protected override show(): void {
    for (const group of range(first + 1, groupCount + 1)) {
      const { rank, level } = promotionFrom(group - 1)!;
      this.$ui[`_btnEnter${group}`].active = false;
      const missing = this.$ui[`_labMissing${group}`];
      missing.active = true;
      const lines = [i18nMgr._getLabel('5_pvpQualifying24', [rank]), i18nMgr._getLabel('5_pvpQualifying23', [level])];
      missing.$i18nLabel.showPlain(lines.join('\n'));
    }
  }

  _onBtnEnter1TouchEnd(): void {
    requestOnce('game.pvpQualifyingHandler.enterGroup', { group: first }, () => {
      this.data?.();
      this.close();
    });
  }
}

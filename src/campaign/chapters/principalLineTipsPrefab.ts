import { AppMain } from '../../foundation/AppMain';
import { answers, message } from '../../foundation/dialogs/Confirm';
import { popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { visitChapter } from './chapters';

const replayNotice = 'mainScene/prefabs/principalLinePrefab/principalLineTipsPrefab';

/** Only one chapter is replayed at a time: asks whether to go on with the one that has begun. */
export class principalLineTipsPrefab extends DataThor<() => void> {
  protected override show(): void {
    const { backThreadPro: [chapter, lev] = [0, 0] } = AppMain.Invoke.mainLineData.getMainLineInfo();
    this.$ui._labTip.$i18nLabel.init('6_mainLine_10062', AppMain.Invoke.MainLineManager.numberInText(chapter, lev));
  }

  _onBtnLTouchEnd(): void {
    this.close();
  }

  _onBtnRTouchEnd(): void {
    const onConfirm = this.data;
    this.close();
    onConfirm?.();
  }
}

/** While a replay runs, proposes to go there instead, and answers true. */
export function offerRunningReplay(onLeave: () => void = () => {}): boolean {
  const { backThreadId, backChapterId = 0 } = AppMain.Invoke.mainLineData.getMainLineInfo();
  if (!backThreadId) return false;
  openPopup(replayNotice, () => {
    onLeave();
    visitChapter(backChapterId);
  });
  return true;
}

export default screen(principalLineTipsPrefab, [
  popup('6_mainLine_10022', { width: 520, height: 300, noCross: true }, [message(), answers]),
]);

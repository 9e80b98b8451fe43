import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { workshopHelper } from './workshopHelper';

const hour = 3_600_000;

/** Tells after a login what the workshop made in the meantime. */
export class workShopLoginTips extends Thor {
  static override readonly className: string = 'workShopLoginTips';

  override start(): void {
    const hours = Math.max(1, Math.floor(workshopHelper.getIdleTime() / hour));
    this.$ui._words.$i18nLabel.init('5_workShopLoginTips2', [hours]);
  }

  _onBtnGoTouchEnd(): void {
    this.close();
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workshop', 'Canvas');
  }
}

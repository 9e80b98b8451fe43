import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { netPayHelper } from '../../net/netPayHelper';
import { rechargePrefab } from '../openShop';
import { needleAngle, rightsOf } from './rights';

const vipTab = 3;

/** The lift goes up: the player has reached another VIP level. */
export class vipUpgradePrefab extends AlertBase {
  static override readonly className: string = 'vipUpgradePrefab';

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
    const { vip } = AppMain.Invoke.userData.getVip();
    const { _needle, _labLevel, _popupTitle, _rights } = this.$ui;
    _popupTitle.$i18nLabel.init('5_vipUpgrade1', [vip]);
    _labLevel.$Label.string = `VIP ${vip}`;
    _rights.$ScrollViewE.initScrollview(rightsOf(vip), 'vipInfoItem');
    _needle.angle = needleAngle(netPayHelper.payBeforeVip);
    tween(_needle)
      .delay(0.3)
      .to(1, { angle: needleAngle(vip) }, 'backOut')
      .start();
  }

  _onBtnGoTouchEnd(): void {
    rechargePrefab.show(vipTab);
    this.close();
  }
}

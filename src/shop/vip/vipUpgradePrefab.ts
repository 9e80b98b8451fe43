/*
 * Announces a new VIP level in a popup: title, rights and a needle that climbs from the old level
 * to the new one. The old level comes from netPayHelper.payBeforeVip, the new one from the user
 * data. Everything that needs the old level is done first, since start finally overwrites it with
 * the new one.
 */
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, screen, text } from '../../foundation/layout/pieces';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { RechargeTab, rechargePrefab } from '../openShop';
import { needleAngle, rightsOf } from './rights';
import vipInfoItem from './vipInfoItem';

/** The lift goes up: the player has reached another VIP level. */
export class vipUpgradePrefab extends AlertBase {
  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    const { vip } = AppMain.Invoke.userData.getVip();
    const { _needle, _labLevel, _popupTitle, _rights } = this.$ui;
    _popupTitle.$i18nLabel.init('5_vipUpgrade1', [vip]);
    _labLevel.$Label.string = `VIP ${vip}`;
    // Both levels are passed, so that a jump from 2 to 4 marks the rights gained at 3 as new, too.
    _rights.$ScrollViewE.initScrollview(rightsOf(vip, netPayHelper.payBeforeVip), 'vipInfoItem');
    // Puts the needle at the old level before the tween begins, so that the climb is visible.
    _needle.angle = needleAngle(netPayHelper.payBeforeVip);
    // After a short pause the needle runs slightly past the new level and settles back, which is
    // how backOut ends.
    tween(_needle)
      .delay(0.3)
      .to(1, { angle: needleAngle(vip) }, 'backOut')
      .start();
    // What was bought just after it has its own rewards, and after them no second lift goes to the same level.
    netPayHelper.payBeforeVip = vip;
  }

  _onBtnGoTouchEnd(): void {
    rechargePrefab.show(RechargeTab.vip);
    this.close();
  }
}

/**
 * The doors are 576 high and the popup only 480, so the lift is clipped: it hangs from the top and
 * loses its lower part. Level text and needle sit high enough to stay visible.
 */
export default screen(vipUpgradePrefab, [
  popup('', { width: 800, height: 480 }, [
    clipped('lift', { left: 0, top: 0, bottom: 0, width: 300 }, [
      box('doors', { left: 0, top: 0, width: 300, height: 576 }, [
        picture('picture', 'ui/shop/liftDoors', { width: 300, height: 576 }),
        picture('_needle', 'ui/shop/needle', { left: 142, top: 46, width: 16, height: 100, anchorY: 0 }),
        text('_labLevel', { left: 30, right: 30, top: 230, size: 50, bold: true, align: 'center', outline: 2 }),
      ]),
    ]),
    list('_rights', { left: 324, right: 0, top: 0, height: 254, stretch: true, gap: 6, cell: vipInfoItem }),
    text('where', { key: '5_vipUpgrade3', left: 326, bottom: 96, width: 400, size: 18, color: color.dim }),
    text('what', { key: '5_vipUpgrade4', left: 326, bottom: 70, width: 400, size: 18, color: color.dim }),
    amberButton('_btnGo', '5_vipUpgrade2', { right: 0, bottom: 0, width: 240, height: 56 }),
  ]),
]);

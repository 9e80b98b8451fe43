/*
 * Shows a commander's portrait and the name of the ordered skill on the half of the side that
 * acts. `onLoad` hides both halves, loads their strips and starts listening; each event then opens
 * one half, plays its two strips and slides in picture and name. The half closes again when its
 * main strip has played. The layout below supplies the names looked up in `$ui`.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { picture, screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import { halves, inward, strip } from './halves';
import { type Half, halfOf, Slides } from './slide';
import { loadStrips, playStrip } from './strips';

/** The commander's picture comes up a little as it slides in. */
const lower = 38;

/** A mother ship's commander gives the order for a skill. */
export class battleAnimCaptain extends Thor {
  private readonly slides = new Slides();

  override onLoad(): void {
    const { $ui } = this;
    for (const half of ['L', 'R'] as const) {
      $ui[`_nodeCaptain${half}`].active = false;
      loadStrips({ captain: $ui[`_spineShipCaptain${half}`], captain_light: $ui[`_spineShipCaptain1${half}`] });
      this.showCommander(half);
    }
    Event.on(EventKeyEnum.battle3d_playCaptainSpine, this.onEventPlay, this);
  }

  private showCommander(half: Half): void {
    const fight = BattleInfoMgr.getCurBattleData();
    const commander = half === 'L' ? fight?.userData1 : fight?.userData2;
    // A missing fight or commander, or a gender of 0, falls back to 1 and so to `1_fierce`; gender
    // 2 gives `2_fierce`.
    const path = `$bundleRes/public/userImagePortrait/${commander?.gender || 1}_fierce`;
    AppMain.Invoke.Loader.loadSpriteFrame(path, this.$ui[`_imgUserImage${half}`].$Sprite);
  }

  @isComponentValid
  private onEventPlay(side: number, skillId: number): void {
    const half = halfOf(side);
    // A side that has no half on the screen shows nothing.
    if (!half) return;
    const { $ui } = this;
    // The order of the names has to match the variables on the left; for side half L the first
    // becomes `_nodeCaptainL`.
    const [node, image, name] = ['_nodeCaptain', '_imgUserImage', '_labShipSkillName'].map((one) => $ui[one + half]);
    node.active = true;
    // A skill missing from the table leaves the name empty, and the cut-in still plays.
    name.$i18nLabel.init(AppMain.Invoke.Config.getRowAttr('mothership_skill', 'id', skillId, 'name') ?? '');
    // Asked for again at each order, since the current fight, and with it the commander, may have
    // changed since `onLoad`.
    this.showCommander(half);
    // Only this strip closes the half; the second one plays along without a callback.
    playStrip($ui[`_spineShipCaptain${half}`], 'skill0', () => {
      node.active = false;
    });
    playStrip($ui[`_spineShipCaptain1${half}`], 'skill0');
    this.slides.play(image, half, lower);
    this.slides.play(name, half, lower);
  }
}

export default screen(
  battleAnimCaptain,
  halves('_nodeCaptain', 192, (half) => [
    strip('_spineShipCaptain1', half),
    strip('_spineShipCaptain', half),
    picture(`_imgUserImage${half}`, '', { centerX: inward(half, 116), centerY: 64, width: 210, height: 320 }),
    text(`_labShipSkillName${half}`, {
      centerX: inward(half, 384),
      centerY: 4,
      width: 320,
      size: 46,
      bold: true,
      align: 'center',
      outline: { color: '#062036', width: 5 },
    }),
  ]),
);

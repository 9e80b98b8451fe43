/*
 * Celebrates a star that was just gained, with the pilot's picture on the left and the comparison
 * of old and new on the right. The popup that asked for the star hands over the record as it was
 * before; `show` takes the old star from it and the new one from the current data, then fills
 * stars, gains and bonus texts from that pair. `start` only sets the background moving and needs
 * no pilot.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { cover } from '../../foundation/layout/controls';
import { heading, ribbon } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  framed,
  has,
  picture,
  placed,
  richText,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { Achievement } from '../../foundation/ui/Achievement';
import { shine } from '../../foundation/ui/shine';
import { starRow } from '../../units/pieces/starRow';
import card_up_text, { riseWidth } from '../../units/rise/card_up_text';
import type { PilotRecord } from './pilotData';
import { pilotHelper } from './pilotHelper';
import { showGains, starValues } from './pilotPreview';

/** A pilot has gained a star: what it changed, the old above the new. */
export class pilotUpStarSuccPrefab extends Achievement<PilotRecord> {
  protected override readonly sound = 'heroUpStar';

  override start(): void {
    super.start();
    // Each pass adds a full turn, so the next one begins at the angle where the last ended and the
    // endless rotation shows no jump.
    tween(this.$ui._rays).by(60, { angle: 360 }).forever().start();
    shine(this.$ui._light);
  }

  /**
   * Expects the record from before the rise; with the new one, both halves of the screen would
   * show the same star.
   */
  protected override show(pilot: PilotRecord): void {
    const { id, star: before = 1 } = pilot;
    const { Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const growth = pilotHelper.growth();
    // The current record has the last word on the new star. If it can't be found, one above the
    // old is assumed, so 2 becomes 3.
    const after = pilotHelper.getPilotSerDataById(id)?.star ?? before + 1;
    // The picture is declared without a source and gets it here by id: pilot 7001 loads
    // `7001_glad`.
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBust/${id}_glad`, $ui._bust.$Sprite);
    $ui._txtName.$i18nLabel.init(Config.getRowAttr('pilot', 'id', id, 'name') ?? '');
    $ui._starsBefore.$starsPrefab.setStar(before);
    $ui._starsAfter.$starsPrefab.setStar(after);
    showGains($ui, starValues(id, before, after), { isCounting: true });
    $ui._bonusBefore.$i18nLabel.init(growth.starRow(id, before)?.desc ?? '');
    // A star without a row in the table leaves its text empty.
    $ui._bonusAfter.$i18nLabel.init(growth.starRow(id, after)?.desc ?? '');
  }
}

/**
 * The rays are 1400 square, far higher than the band of 528, so they sit in a clipped room that
 * cuts them off at its edge. Rays, bust and light share the centre at -260, and must be moved
 * together. `_light` carries the `Skeleton` that `start` hands to `shine`; the box `light` without
 * the underscore merely holds the rays.
 */
export default screen(
  pilotUpStarSuccPrefab,
  [
    cover,
    framed('_band', 'ui/band', { left: 0, right: 0, height: 528 }, [
      clipped('room', whole, [
        box('light', { centerX: -260 }, [
          picture('_rays', 'ui/unit/rays', { width: 1400, height: 1400, opacity: 150 }),
        ]),
        box('place', { centerX: -260, centerY: -56 }, [picture('_bust', '', { width: 522, height: 620 })]),
        box('_light', { centerX: -260, centerY: -120, scale: 2, with: has(Skeleton) }),
      ]),
      box('words', { centerX: 300, top: 0, width: riseWidth, height: 528 }, [
        ribbon('4_reinforce19'),
        text('_txtName', { size: 32, bold: true, top: 42, width: 440 }),
        placed('_starsBefore', starRow(30, 'end'), { left: 60, top: 106 }),
        picture('arrow', 'ui/next', { top: 110, width: 14, height: 22, color: color.amber }),
        placed('_starsAfter', starRow(38), { left: 270, top: 102 }),
        heading('6_pilot_10005', { left: 0, top: 158 }),
        placed('_gain0', card_up_text, { top: 184 }),
        placed('_gain1', card_up_text, { top: 236 }),
        heading('7_pilot2', { left: 0, top: 298 }),
        richText('_bonusBefore', { size: 17, left: 0, top: 324, maxWidth: riseWidth, color: color.dim }),
        richText('_bonusAfter', { size: 18, weight: 600, left: 0, top: 374, maxWidth: riseWidth, color: '#7df08a' }),
        text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
      ]),
    ]),
  ],
  { blocks: true },
);

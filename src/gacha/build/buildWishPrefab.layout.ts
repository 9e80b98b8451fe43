/*
 * Lays out the panel of the build whose best unit the player chooses, and binds it to
 * `buildWishPrefab`. `_nodeSelect0`, the prompt to choose, and `_nodeSelect1`, the chosen unit
 * with its two buttons, start at the same spot because the class shows one or the other. Below
 * them come the rates, the limit on diamond draws and the opening time. `_nodeSelect1` and the
 * rewards widget start hidden until the class has data for them.
 */
import { Button } from '../../engine/ui/Button';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { unitLine } from '../pieces/unitLine.layout';
import { buildTimesRewards } from './buildTimesRewards.layout';
import { buildWishPrefab } from './buildWishPrefab';
import { rateRows } from './rateRows';

/**
 * Side margins spread into the text boxes, so those lines keep the same left and right edges and
 * add just their own vertical place.
 */
const words = { left: 16, right: 16 };

/** A build whose best unit the player chooses. */
export default screen(buildWishPrefab, [
  panel(whole, [
    text('title', { key: '5_buildWish0', size: 20, bold: true, ...words, top: 12 }),
    framed('_nodeSelect0', 'ui/panelAmber', { left: 16, top: 46, width: 232, height: 132 }, [
      box('_btnAdd', { ...whole, blocks: true, with: has(Button) }, [
        picture('add', 'ui/icon/add', { centerY: 18, width: 48, height: 48, color: color.amber }),
        text('choose', { key: '5_buildWish3', size: 18, bold: true, bottom: 16, left: 8, right: 8, align: 'center' }),
      ]),
    ]),
    box('_nodeSelect1', { left: 16, top: 46, width: 232, height: 186, active: false }, [
      unitLine('_hero', { left: 0, top: 0 }),
      button('_btnSetHero', '5_buildWish7', { left: 0, top: 84, width: 232, height: 44, size: 18 }),
      button('_btnSeeHero', '5_buildWish4', {
        left: 0,
        top: 136,
        width: 232,
        height: 44,
        size: 18,
        icon: 'ui/icon/search',
      }),
    ]),
    text('rates', { key: 'wishpool_rate_title', size: 17, weight: 600, ...words, top: 244, color: color.dim }),
    rateRows('_rates', { left: 16, top: 270, height: 96 }),
    text('_labDiamondTimes', {
      ...{ ...words, top: 376, height: 44, size: 16 },
      ...{ flow: 'fit', align: 'left', valign: 'top', color: color.dim },
    }),
    text('_openTIme', { ...words, bottom: 12, height: 60, size: 16, flow: 'fit', valign: 'bottom', color: color.dim }),
    buildTimesRewards('_buildTimesRewards', { left: 16, top: 244, active: false }),
  ]),
]);

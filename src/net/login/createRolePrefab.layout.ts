/*
 * Lays out the screen on which a commander is made: a hangar with a unit on the left, two
 * portraits, a name box and a confirm button on the right. Pieces are only described here;
 * createRolePrefab reaches them through $ui by their underscored names, so a renamed piece has to
 * be renamed there as well. The unit itself starts as an empty skeleton that the class fills.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { Button } from '../../engine/ui/Button';
import { amberButton, input } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { createRolePrefab } from './createRolePrefab';
import { air } from './hangarAir';

/**
 * The name is built from who: 'Female' gives _btnFemale, _femaleOn and _imgFemale. The picture is
 * anchored at its lower edge, so it grows upwards from the bottom of the clipped window when its
 * scale changes.
 */
const portrait = (who: 'Female' | 'Male', bust: number): Piece =>
  framed(`_btn${who}`, 'ui/panelBig', { width: 300, height: 372, with: has(Button) }, [
    framed(`_${who.toLowerCase()}On`, 'ui/panelBigOn', { ...whole, active: false }),
    clipped('window', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture(`_img${who}`, `$bundleRes/public/userImageBust/${bust}`, {
        bottom: 0,
        width: 296,
        height: 364,
        anchorY: 0,
      }),
    ]),
  ]);

/** Where its feet stand, from the middle of the screen: on the lit floor of the picture behind. */
const spot = { centerX: -80, centerY: -246 };

/**
 * The glow in air and the spot of _stand share -80 and -246, so that the light lies under the
 * unit's feet; move them together.
 */
export default screen(
  createRolePrefab,
  [
    // The home screen lies beneath, and the picture may take a moment.
    fill('night', color.ink, whole),
    box('hangar', { centerX: -250 }, [
      picture('background', 'ui/bg/hangar', { width: 2200, height: 960 }),
      air([{ x: -80, y: -246, width: 620, height: 130 }]),
      box('_stand', spot, [box('_unit', { scale: 1.6, with: has(Skeleton) })]),
    ]),
    box('choice', { centerX: 270, width: 660, height: 720 }, [
      text('title', { key: 'ui_chooseCommander', size: 34, bold: true, top: 60, width: 640 }),
      row('portraits', { top: 124, width: 624, height: 372, gap: 24 }, [portrait('Female', 1), portrait('Male', 2)]),
      box('name', { bottom: 144, width: 400, height: 50 }, [
        input('_editName', { hint: 'ui_commanderName', left: 0, width: 336, height: 50, maxLength: 18, size: 22 }),
        framed('_btnDice', 'ui/button', { right: 0, width: 56, height: 50, with: has(Button) }, [
          picture('_imgDice', 'ui/icon/dice', { width: 28, height: 28 }),
        ]),
      ]),
      amberButton('_btnConfirm', 'ui_takeCommand', { bottom: 68, width: 260, height: 56, size: 22 }),
    ]),
  ],
  { blocks: true },
);

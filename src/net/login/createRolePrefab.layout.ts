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

const portrait = (who: 'Female' | 'Male', bust: number): Piece =>
  framed(`_btn${who}`, 'ui/panelBig', { width: 330, height: 400, with: has(Button) }, [
    framed(`_${who.toLowerCase()}On`, 'ui/panelBigOn', { ...whole, active: false }),
    clipped('window', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture(`_img${who}`, `$bundleRes/public/userImageBust/${bust}`, {
        bottom: 0,
        width: 320,
        height: 392,
        anchorY: 0,
      }),
    ]),
  ]);

/** The machine that waits beside its commander; its feet stand 24 units above its lower edge. */
const machine = (who: 'Female' | 'Male', unit: number, centerX: number): Piece =>
  picture(`_machine${who}`, `$bundleRes/public/heroPicture/${unit}`, {
    centerX,
    bottom: 70,
    width: 560,
    height: 665,
    anchorY: 0,
  });

export default screen(
  createRolePrefab,
  [
    // The home screen lies beneath, and the picture may take a moment.
    fill('night', color.ink, whole),
    picture('background', 'ui/bg/hangar', { width: 1700, height: 960 }),
    fill('shade', color.ink, { ...whole, opacity: 110 }),
    air([{ x: -80, y: -246, width: 620, height: 130 }]),
    box('stage', { width: 1280, height: 720 }, [
      machine('Female', 23401, -450),
      machine('Male', 21201, 430),
      text('title', { key: 'ui_chooseCommander', size: 34, bold: true, top: 36, width: 800 }),
      row('portraits', { centerY: 52, width: 700, height: 400, gap: 40 }, [portrait('Female', 1), portrait('Male', 2)]),
      box('name', { bottom: 110, width: 400, height: 50 }, [
        input('_editName', { hint: 'ui_commanderName', left: 0, width: 336, height: 50, maxLength: 18, size: 22 }),
        framed('_btnDice', 'ui/button', { right: 0, width: 56, height: 50, with: has(Button) }, [
          picture('_imgDice', 'ui/icon/dice', { width: 28, height: 28 }),
        ]),
      ]),
      amberButton('_btnConfirm', 'ui_takeCommand', { bottom: 36, width: 260, height: 56, size: 22 }),
    ]),
  ],
  { blocks: true },
);

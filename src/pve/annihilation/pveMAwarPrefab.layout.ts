/*
 * Lays out the hunters' camp as a full screen: a centred stage with three quarries, their plates,
 * the player's own two figures and the fire, and around it the menu buttons and the quarry's card.
 * Nodes for quarries are made by functions from the types 1 to 3, and the class finds them again
 * by the same numbered names. The quarries all start in the middle with hidden plates, because the
 * class gives them their places when it selects one.
 */
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import card from './pveMAwarItem1Prefab.layout';
import { pveMAwarPrefab } from './pveMAwarPrefab';

/**
 * The currency shown at the top of the screen.
 */
const huntMark = 20;

/** A quarry stands by the fire, or waits in the dark. */
const quarry = (type: number): Piece =>
  box(`_quarry${type}`, { width: 400, height: 460, centerX: 0, centerY: 0, with: has(Button) }, [
    picture(`_figure${type}`, '', { bottom: 0, anchorY: 0, width: 460, height: 546 }),
  ]);

/** Whoever waits has its name and days before it. */
const plate = (type: number): Piece =>
  fill(`_plate${type}`, color.ink, { width: 200, height: 56, centerX: 0, centerY: -150, opacity: 225, active: false }, [
    text(`_labName${type}`, { left: 6, right: 6, top: 4, size: 19, bold: true, align: 'center', color: '#d8c8e0' }),
    text(`_labDays${type}`, { left: 6, right: 6, bottom: 4, size: 17, align: 'center', color: '#b8a3c8' }),
  ]);

/**
 * A negative horizontal scale flips the picture, which makes the second of the player's figures
 * face the other way.
 */
const mirrored = (node: Node) => {
  node.scaleX = -1;
};
/**
 * Common to the three menu buttons, which differ in top by 84: with a height of 76 that leaves 8
 * between them.
 */
const menu = { left: 16, width: 92, height: 76, safe: true } as const;

/**
 * The class relies on the underscored names here. The figure hangs inside its quarry's box and
 * moves and scales with it, whereas the plate is a separate node that the class places on its own.
 */
export default fullScreen(
  pveMAwarPrefab,
  {
    title: 'jump_22',
    home: true,
    currencies: [huntMark],
    background: picture('background', 'ui/sorties/huntersCamp', { width: 1740, height: 980 }),
  },
  [
    box('_camp', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      box('_quarries', { width: 1280, height: 720 }, [1, 2, 3].map(quarry)),
      ...[1, 2, 3].map(plate),
      picture('_own0', '', { left: 14, bottom: 48, width: 140, height: 166 }),
      picture('_own1', '', { left: 620, bottom: 22, width: 140, height: 166, with: mirrored }),
      picture('_fire', 'ui/sorties/campfire', { left: 200, bottom: 74, width: 250, height: 150 }),
    ]),
    menuButton('_btnNews', { icon: 'search', key: '4_MA17', top: 80, ...menu }),
    menuButton('_btnFirst', { icon: 'gift', key: '4_MA5', top: 164, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '4_MA6', top: 248, ...menu }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 256, top: 10, ink: color.cyan, safe: true }),
    text('_labWeekend', { key: '4_MA2', left: 128, right: 420, bottom: 24, size: 18, color: '#d8c0b0' }),
    placed('_card', card, { right: 16, top: 80, safe: true }),
  ],
);

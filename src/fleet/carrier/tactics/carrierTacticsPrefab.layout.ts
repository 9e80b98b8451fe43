/*
 * Lays out the full screen for tactics: on the left a table with five tactic cells around the
 * total level, on the right a panel about the chosen one. The table has a fixed size inside
 * _space, which follows the screen, and carrierTacticsPrefab scales the one to fit the other. The
 * panel's _attributes, _effects and _cost start empty and are filled from code.
 */
import { Graphics } from '../../../engine/draw/Graphics';
import { amberButton, button } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text } from '../../../foundation/layout/pieces';
import { fullScreen } from '../../../home/fullScreen';
import { TACTICS_MANUAL } from '../materials';
import carrierIconTactics from './carrierIconTactics.layout';
import { carrierTacticsPrefab } from './carrierTacticsPrefab';

/**
 * Inside the panel of 402 this leaves 354 for each piece that spans it.
 */
const sides = { left: 24, right: 24 };

/** Five places around the middle of the table, the first one above. */
const places = Array.from({ length: 5 }, (_, index) => {
  // Each place is 72 degrees further clockwise from the top: 90, 18, -54, -126 and -198.
  const angle = ((90 - index * 72) * Math.PI) / 180;
  // The radii differ, 300 across and 224 up, so the places lie on an ellipse that suits the wide
  // table. Index 0 gives (0, 206) and index 1 gives (285, 51). The 18 taken off matches the
  // centerY of the ring and the middle plate.
  return { centerX: Math.round(Math.cos(angle) * 300), centerY: Math.round(Math.sin(angle) * 224) - 18 };
});

/**
 * _btnMain and _top share the foot of the panel, so only one of them may be active at a time. The
 * cells are named by index, and carrierTacticsPrefab pairs them with the tactics in table order.
 */
export default fullScreen(
  carrierTacticsPrefab,
  { title: 'ui_fleetTactics', help: '_btnHelp', currencies: [TACTICS_MANUAL], home: true },
  [
    box('_space', { left: 16, right: 434, top: 72, bottom: 16 }, [
      box('_table', { width: 820, height: 620 }, [
        picture('_ring', 'ui/unit/standRing', { centerY: -18, width: 560, height: 560, opacity: 60 }),
        box('_lines', { width: 10, height: 10, with: has(Graphics) }),
        framed('middle', 'ui/panelAmber', { centerY: -18, width: 232, height: 150 }, [
          text('word', {
            key: 'ui_fleetTotal',
            size: 16,
            color: color.dim,
            left: 8,
            right: 8,
            top: 12,
            align: 'center',
          }),
          text('_total', { size: 44, bold: true, left: 8, right: 8, top: 32, height: 52, align: 'center' }),
          button('_btnSynergy', '1_tactics_10018', { width: 176, height: 46, bottom: 12, size: 19 }),
        ]),
        ...places.map((place, index) => placed(`_tactic${index}`, carrierIconTactics, place)),
      ]),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      picture('_icon', '', { left: 24, top: 18, width: 68, height: 68 }),
      text('_name', { size: 27, bold: true, left: 108, right: 24, top: 18 }),
      text('_level', { size: 22, weight: 600, color: color.cyan, left: 108, top: 54, width: 80 }),
      button('_btnReset', '1_tactics_10001', { right: 24, top: 50, width: 130, height: 40, size: 17 }),
      text('_desc', { size: 17, color: color.dim, ...sides, top: 100 }),
      heading('1_tactics_10002', { ...sides, top: 134 }),
      column('_attributes', { ...sides, top: 158, height: 80, gap: 4 }),
      heading('1_tactics_10003', { ...sides, top: 212 }),
      row('_effects', { ...sides, top: 236, height: 92, gap: 9 }),
      text('_costName', { size: 16, weight: 600, color: color.dim, ...sides, top: 350 }),
      row('_cost', { ...sides, top: 376, height: 100, justify: 'center' }),
      amberButton('_btnMain', '1_tactics_10007', { ...sides, bottom: 22, height: 54, size: 24 }),
      text('_top', {
        key: '1_tactics_10009',
        size: 22,
        weight: 600,
        color: color.amber,
        ...sides,
        bottom: 36,
        align: 'center',
      }),
    ]),
  ],
);

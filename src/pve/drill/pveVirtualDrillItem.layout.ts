/*
 * Lays out a drill's card, 416 by 656, as a shaft with rungs and a lift, a crate and a reward
 * band, and a foot with the name, the floor and the way in. Pieces whose names begin with an
 * underscore are the ones the component reaches through $ui; the others are only decoration.
 * Pictures with an empty path get their image when the component shows a drill.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { button, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveVirtualDrillItem } from './pveVirtualDrillItem';

/** The well goes on above a small window's edge. */
const above = -320;
/**
 * Shared by both rails, so that the two sides of the shaft match.
 */
const steel = '#4a6a80';
/**
 * The size of one strip of rungs. The height equals that of the box "rungs", and bottom 0 keeps a
 * strip standing on its foot when the clipped box around it changes height.
 */
const rungs = { width: 24, height: 404, bottom: 0 } as const;
/**
 * The challenge button, the battling button, the done text and the closed note all take this one
 * slot in the foot, so no two of them may be active together.
 */
const foot = { left: 12, right: 12, bottom: 12, height: 60 };
/**
 * A dark outline that keeps the crate's texts readable over the picture.
 */
const onPicture = { color: '#0b1722', width: 3 };

/**
 * One strip for each wall, the right one turned by 180 degrees. It is used twice, dim for the
 * whole shaft and bright inside "_climbed"; both boxes share left, right and bottom, so the bright
 * rungs lie exactly over the dim ones and the clipping decides how many are seen.
 */
const rungsAt = (tint: string): Piece[] => [
  picture('left', 'ui/sorties/rungs', { ...rungs, left: 0, color: tint }),
  picture('right', 'ui/sorties/rungs', { ...rungs, right: 0, color: tint, angle: 180 }),
];

/**
 * Bottoms are measured from the card's lower edge: the foot ends at 16 + 200 = 216 and the
 * milestone band begins at 222. The cables are 1400 high and start at the platform's bottom, so
 * they run out of the card's top wherever the lift hangs.
 */
export default widget(pveVirtualDrillItem, 416, 656, [
  picture('well', 'ui/sorties/well', { left: 0, right: 0, top: above, bottom: 0 }),
  picture('_light', 'ui/sorties/wellLight', { left: 8, right: 8, bottom: 0, anchorY: 0 }),
  fill('railLeft', steel, { left: 0, width: 9, top: above, bottom: 0 }),
  fill('railRight', steel, { right: 0, width: 9, top: above, bottom: 0 }),
  box('rungs', { left: 12, right: 12, bottom: 230, height: 404 }, rungsAt('#35495a')),
  clipped('_climbed', { left: 12, right: 12, bottom: 230, anchorY: 0 }, rungsAt(color.cyan)),
  box('_platform', { centerX: 0, bottom: 260 }, [
    fill('cableLeft', color.ink, { centerX: -125, bottom: 0, width: 4, height: 1400 }),
    fill('cableRight', color.ink, { centerX: 125, bottom: 0, width: 4, height: 1400 }),
    picture('_lift', '', { width: 404, height: 129, centerY: -5 }),
    picture('_opponent', '', { width: 290, height: 280, bottom: -5 }),
  ]),
  box('_gift', { centerX: 0, bottom: 500, width: 110, height: 116, with: has(Button) }, [
    picture('glow', 'ui/glow', { width: 150, height: 150, centerY: 16, color: color.amber, opacity: 130 }),
    picture('crate', 'public/itemIcon/chest_4', { width: 60, height: 60, top: 8 }),
    text('_labGift', { bottom: 22, size: 20, bold: true, color: '#ffe9a8', outline: onPicture }),
    text('_labToGo', { bottom: 0, size: 17, weight: 600, color: '#d8ecf6', outline: onPicture }),
  ]),
  framed('_milestone', 'ui/panelOn', { left: 6, right: 6, bottom: 222, height: 132, active: false, blocks: true }, [
    text('_labMilestone', { left: 12, right: 12, top: 8, height: 42, size: 17, flow: 'fit', align: 'center' }),
    rewards('_giftRewards', { left: 8, right: 8, bottom: 10, size: 64, most: 3, justify: 'center' }),
  ]),
  framed('_foot', 'ui/panel', { left: 0, right: 0, bottom: 16, height: 200 }, [
    text('_labName', { left: 16, right: 12, top: 12, height: 30, size: 23, bold: true }),
    picture('_camp1', '', { right: 10, top: 13, width: 26, height: 26 }),
    picture('_camp0', '', { right: 39, top: 13, width: 26, height: 26 }),
    row('_floor', { left: 15, top: 48, height: 50, width: 160, gap: 7, align: 'end' }, [
      text('_labFloor', { size: 46, height: 50, bold: true }),
      text('_labOf', { size: 18, height: 44, weight: 600, color: color.dim }),
    ]),
    progressBar('_bar', { left: 16, width: 124, top: 102, height: 7 }),
    rewards('_rewards', { right: 12, width: 130, top: 50, size: 58, gap: 6, most: 2, justify: 'end' }),
    framed('_btnChallenge', 'ui/button', dressed({ ...foot, with: has(Reminder) }, has(Button)), [
      text('_labChallenge', { left: 10, right: 10, size: 28, bold: true, align: 'center' }),
      redDot(),
    ]),
    button('_btnBattling', '3_pveVirtualDrill14', { ...foot, size: 22 }),
    text('_labDone', {
      ...foot,
      key: '3_pveVirtualDrill4',
      size: 20,
      weight: 600,
      align: 'center',
      color: color.synced,
    }),
    box('_closed', foot, [
      picture('lock', 'ui/icon/lock', { left: 4, width: 26, height: 26, color: color.dim }),
      text('_labClosed', { left: 38, right: 0, height: 56, size: 18, flow: 'fit', color: '#b9c8d4' }),
    ]),
  ]),
]);

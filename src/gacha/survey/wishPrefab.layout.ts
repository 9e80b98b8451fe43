/*
 * Lays out the survey screen: the field with ship and beam behind, an empty `_slots` box over it,
 * tabs and notices on the left, and the clues and buttons along the bottom. The buttons are placed
 * from the right edge and leave gaps of 16: ten surveys take 16 to 344, one takes 360 to 560, and
 * the refresh starts at 576. `_tenDot` repeats the place of `_wishTen`, so the two must be moved
 * together. `_cost` and `_labFree` share one spot, so only one should show at a time.
 * `_blockLayer` comes last and spans the whole screen, but begins inactive.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { progressBar, redDot, tab, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, framed, has, picture, placed, row, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum';
import { drawButton } from '../pieces/DrawButton';
import { at } from '../pieces/scenery';
import { wishPrefab } from './wishPrefab';

/**
 * The background alone. `_dark` lies over the picture of the field but under the beam and the
 * ship, so raising its opacity dims the field and leaves those two bright.
 */
const field = box('place', whole, [
  picture('_field', '', { width: 1700, height: 960 }),
  fill('_dark', color.shade, { ...whole, opacity: 0 }),
  picture('_beam', 'ui/draw/surveyBeam', {
    width: 1100,
    height: 280,
    anchorX: 0,
    shines: true,
    opacity: 150,
    // Puts the beam's start on the ship: 262 - 640 = -378 and 360 - 372 = -12 are the ship's place
    // counted from the middle. As `anchorX` is 0, the beam turns about that end, and a new angle
    // leaves it at the ship. Whoever moves the ship has to change these numbers too.
    with: (node) => {
      node.x = -378;
      node.y = -12;
      node.angle = 5;
    },
  }),
  picture('ship', 'ui/draw/surveyShip', { ...at(262, 372), width: 260, height: 120 }),
  picture('foot', 'ui/draw/stageFoot', { ...at(640, 700), width: 1720, height: 280 }),
]);

/**
 * Keeps the two counters at one height; they differ only in `right`.
 */
const counter = { top: 14, safe: true };
/**
 * Two tabs of 62 and the gap of 8 make 132, which just fits the column of 134; a third would need
 * more height.
 */
const tabLook = { width: 184, height: 62, size: 19 };

/** A field of wrecks: what the beam finds is the player's. */
export default fullScreen(wishPrefab, { title: '4_wish1', help: '_btnHelp', home: true, background: field }, [
  placed('_itemNumGold', itemNum, { right: 240, ...counter }),
  placed('_itemNumDiamond', itemNum, { right: 80, ...counter }),
  box('_slots', { width: 1280, height: 720 }),
  text('change', { key: '4_wish10', ...at(1166, 116), width: 216, size: 16, align: 'center', outline: 2 }),
  column('tabs', { left: 16, top: 84, width: 184, height: 134, gap: 8, safe: true, with: has(ToggleGroup) }, [
    tab('_toggle1', { ...tabLook, key: '4_wish1', icon: 'ui/icon/radar' }),
    tab('_toggle2', { ...tabLook, key: '4_wish2', icon: 'ui/icon/wish' }),
  ]),
  box('_notice', { left: 20, bottom: 130, width: 420, height: 110, safe: true }),
  box('_bottom', { left: 0, right: 0, bottom: 0, height: 100, safe: true }, [
    text('clues', { key: '4_wish3', size: 19, left: 20, top: 2, width: 240, color: color.dim }),
    text('_labClues', { size: 22, bold: true, left: 280, width: 150, top: 0, align: 'right' }),
    progressBar('_clues', { left: 20, top: 32, width: 410, height: 12, tint: color.amber }),
    text('note', {
      key: '4_wish4',
      left: 20,
      top: 50,
      width: 440,
      height: 44,
      size: 16,
      flow: 'fit',
      align: 'left',
      valign: 'top',
      color: '#ffe6c4',
    }),
    countdown('_labTime', { size: 16, right: 576, bottom: 92, width: 200, align: 'center', outline: 2 }),
    framed('_refresh', 'ui/button', { right: 576, bottom: 16, width: 200, height: 70, with: has(Button) }, [
      row('words', { centerY: 14, width: 184, height: 26, gap: 6, justify: 'center' }, [
        text('label', { key: '4_wish5', size: 20, bold: true }),
        text('_labCount', { size: 17, color: color.dim }),
      ]),
      row('_cost', { centerY: -14, width: 184, height: 26, gap: 4, justify: 'center' }, [
        picture('_costIcon', '', { width: 24, height: 24 }),
        text('_labCost', { size: 17, bold: true }),
      ]),
      text('_labFree', {
        key: '4_wish28',
        size: 17,
        left: 6,
        right: 6,
        centerY: -14,
        align: 'center',
        color: color.cyan,
      }),
    ]),
    drawButton('_wishOne', { right: 360, bottom: 16, width: 200, height: 70 }),
    drawButton('_wishTen', { right: 16, bottom: 16, width: 328, height: 70 }, true),
    framed('_vipMoney', 'ui/panel', { right: 56, bottom: 21, width: 56, height: 28 }, [
      text('vip', { key: 'recharge_vip', size: 17, bold: true, color: color.amber }),
    ]),
    box('_tenDot', { right: 16, bottom: 16, width: 328, height: 70, with: has(Reminder) }, [redDot()]),
  ]),
  touchArea('_blockLayer', { ...whole, active: false }),
]);

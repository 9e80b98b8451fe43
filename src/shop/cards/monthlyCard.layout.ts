/*
 * Arranges the nodes that monthlyCard fills: above, the card with its photo, name and day boxes;
 * below, a panel with the rewards at once and daily, their sum, and the buttons. Several nodes of
 * the panel lie over each other, and the class's updateUI decides which are visible. Nodes the
 * class works with are found by the names given here.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, grid, has, picture, richText, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { monthlyCard } from './monthlyCard';

/**
 * Shared by the card's name, text and days left, which are drawn over its picture.
 */
const outline = { color: color.ink, width: 2 };
const caption = { size: 17, weight: 600, color: color.dim } as const;
/**
 * Thirty boxes, one for each day of a card's month. monthlyCard colors them by their index among
 * the children, so their number has to match its daysOnCard and nothing else may be added to the
 * grid.
 */
const days = Array.from({ length: 30 }, () => fill('day', '#ffffff', { width: 15, height: 18 }));

/**
 * _btnBuy, _btnClaim and _labClaimed share the lower right corner, and _labEnds and _btnRenew the
 * lower left. A change of the conditions in updateUI must keep each corner to one of them at a
 * time.
 */
export default widget(monthlyCard, 512, 640, [
  box('_card', { left: 0, top: 0, width: 524, height: 334, anchorY: 1 }, [
    picture('_paper', '', { left: 0, top: 0, width: 524, height: 334 }),
    picture('_photo', '', { left: 18, top: 100, width: 146, height: 180 }),
    text('_labPhoto', { key: 'shop_cardPhoto', left: 22, top: 242, width: 138, size: 17, bold: true, align: 'center' }),
    text('_labName', { left: 186, top: 92, width: 250, size: 34, bold: true, outline }),
    text('_labText', { left: 187, top: 136, width: 200, size: 18, outline }),
    text('_labDays', { left: 187, top: 214, width: 220, size: 22, bold: true, outline }),
    grid('_days', { left: 186, top: 252, width: 312, height: 44, gap: 6 }, days),
  ]),
  framed('offer', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 302 }, [
    text('atOnce', { key: '3_monthlyCard2', left: 22, top: 14, width: 220, ...caption }),
    rewards('_atOnce', { left: 22, top: 42, width: 224, size: 68, gap: 6 }),
    fill('line', color.line, { left: 256, top: 18, width: 1, height: 92 }),
    text('daily', { key: '3_monthlyCard3', left: 274, top: 14, width: 220, ...caption }),
    rewards('_daily', { left: 274, top: 42, width: 224, size: 68, gap: 6 }),
    richText('_labSum', { left: 22, top: 132, size: 18, color: color.dim }),
    text('_labVip', { right: 22, top: 142, width: 200, size: 16, color: color.dim }),
    fill('foot', color.line, { left: 22, right: 22, top: 180, height: 1 }),
    text('_labEnds', { key: 'shop_cardEnds', left: 22, bottom: 51, width: 258, size: 17, color: '#b9d3e0' }),
    button('_btnBuy', '', { right: 22, bottom: 28, width: 200, height: 66 }, [
      text('_labPrice', { left: 8, right: 8, size: 28, bold: true, align: 'center', color: color.amber }),
    ]),
    button('_btnRenew', '2_10020', { left: 22, bottom: 28, width: 180, height: 66, second: '_labRenew' }),
    amberButton(
      '_btnClaim',
      '2_10019',
      { right: 22, bottom: 28, width: 276, height: 66, size: 24, second: '_labToday', with: has(Reminder) },
      [redDot()],
    ),
    text('_labClaimed', {
      key: '3_monthlyCard5',
      right: 22,
      bottom: 48,
      width: 276,
      size: 20,
      align: 'center',
      color: color.dim,
    }),
  ]),
]);

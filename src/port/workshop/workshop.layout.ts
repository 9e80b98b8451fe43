/*
 * Arranges the workshop popup in two columns: income, made items, finds and the collect button on
 * the left, the speed-up offer and the privilege on the right. The class reaches pieces such as
 * _most and _idle by name through $ui, so a name changed here has to change there too.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { amberButton, popup, progressBar, redDot } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import speedUpOffer from './speedUpOffer.layout';
import { workshop } from './workshop';

/**
 * The left column is 590 wide and the right one 332, each held to its own edge, so the spare width
 * becomes the gap between them.
 */
const main = { left: 0, width: 590 };
const side = { right: 0, width: 332 };
/**
 * Keeps 20 free on both sides within a panel, so no width has to be given.
 */
const inside = { left: 20, right: 20 };
/**
 * Takes the kind first and the node later, because the "with" option wants a function of the node
 * alone.
 */
const dot = (kind: Kind) => (node: Parameters<ReturnType<typeof has>>[0]) =>
  node.addComponent(Reminder).refreshReminder(kind);

/**
 * The tops in the left column build on each other: the income panel ends at 128, the heading
 * follows at 142, the made row fills 168 to 268 and the finds row 306 to 406. A taller row means
 * moving what lies under it, except the collect button, which hangs on the bottom edge.
 */
export default screen(
  workshop,
  [
    popup('5_spacePort2', { width: 1000, height: 590 }, [
      framed('income', 'ui/panel', { ...main, top: 0, height: 128 }, [
        text('incomeName', { key: '3_workShop1', size: 18, weight: 600, color: color.dim, left: 20, top: 14 }),
        text('_most', { size: 17, color: color.dim, right: 20, width: 200, align: 'right', top: 14 }),
        text('_idle', { size: 38, bold: true, color: color.cyan, left: 20, top: 36, width: 240, height: 46 }),
        row('_nextLevel', { right: 20, width: 340, top: 50, height: 30, gap: 8, justify: 'end' }, [
          text('nextName', { key: '5_workShop3', size: 17, color: color.dim }),
          text('_next', { size: 20, weight: 600 }),
        ]),
        progressBar('_progress', { ...inside, bottom: 18, height: 12 }),
      ]),
      heading('5_workShop1', { ...main, top: 142 }),
      row('_made', { ...main, top: 168, height: 100, gap: 12 }),
      heading('5_workShop2', { ...main, top: 280 }),
      picture('place', 'ui/port/workshop', { left: 446, top: 288, width: 144, height: 149, opacity: 200 }),
      row('_finds', { ...main, top: 306, height: 100, gap: 12 }),
      amberButton(
        '_btnCollect',
        '3_workShop6',
        { ...main, bottom: 0, height: 60, size: 26, with: dot(Kind.WorkshopResources) },
        [redDot({ right: -4, top: -6 })],
      ),
      placed('_offer', speedUpOffer, { ...side, top: 0 }),
      framed('_privilege', 'ui/panel', { ...side, top: 250, bottom: 0, with: has(Button) }, [
        picture('crown', 'ui/icon/crown', { left: 20, top: 20, width: 32, height: 32, color: color.amber }),
        text('name', { key: 'recharge_privilege', size: 21, bold: true, left: 66, width: 130, top: 22 }),
        text('_state', { size: 18, weight: 600, right: 20, width: 120, top: 24, align: 'right' }),
        text('effect1', {
          key: '5_workshopPrivilege2',
          size: 18,
          color: '#b9d3e0',
          ...inside,
          top: 64,
          flow: 'fit',
          height: 50,
        }),
        text('effect2', {
          key: '5_workshopPrivilege3',
          size: 18,
          color: '#b9d3e0',
          ...inside,
          top: 116,
          flow: 'fit',
          height: 50,
        }),
      ]),
    ]),
  ],
  { blocks: true },
);

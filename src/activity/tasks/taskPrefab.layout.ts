/*
 * Lays out the full screen of the tasks: the chief and the three tabs on the left, and on the
 * right _nodeTask, which stays empty here until the component puts in the panel of the chosen tab.
 * The tabs belong to one ToggleGroup, while their counts are separate texts laid over them.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, column, has, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { talker } from '../../foundation/widgets/Talker';
import { fullScreen } from '../../home/fullScreen';
import { taskPrefab } from './taskPrefab';

/**
 * The counts end at 216 + 82 = 298, inside the tabs, which end at 316. Being aligned right, they
 * keep that edge when a number grows.
 */
const counts = { left: 216, width: 82, size: 18, bold: true, align: 'right' as const };
/**
 * The tops follow the tabs by hand: the column starts at 20 and moves on by 62, a tab of 54 and a
 * gap of 8, and each count sits 16 below the top of its tab, at 36, 98 and 160.
 */
const count = (name: string, top: number): Piece => text(name, { ...counts, top });

/**
 * The chief is 840 high and hangs 470 below the edge, so the clipped box is what cuts the figure
 * off.
 */
export default fullScreen(
  taskPrefab,
  {
    title: 'ui_tasks',
    currencies: [2, 3],
    background: picture('office', '$bundleRes/public/bg/img_tasks_bg', { width: 1700, height: 960 }),
  },
  [
    box('chief', { left: 0, top: 64, bottom: 0, width: 330, safe: true }, [
      clipped('person', whole, [
        picture('notes', 'ui/event/pinboard', { left: 0, bottom: 280, width: 330, height: 160 }),
        talker('_chief', 'chief', { left: -103, bottom: -470, width: 490, height: 840 }),
        picture('foot', 'ui/event/footShade', { left: 0, right: 0, bottom: 0, height: 170 }),
      ]),
      text('_txtChief', {
        left: 22,
        bottom: 24,
        width: 286,
        height: 76,
        size: 19,
        weight: 600,
        flow: 'wrap',
        valign: 'bottom',
        outline: { color: color.ink, width: 2 },
      }),
      column('tabs', { left: 16, top: 20, width: 300, height: 178, gap: 8, with: has(ToggleGroup) }, [
        tab('_toggle1', { key: '3_taskPrefab1', width: 300 }),
        tab('_toggle2', { key: '3_taskPrefab2', width: 300 }),
        tab('_toggle3', { key: '3_taskPrefab3', width: 300 }),
      ]),
      count('_lab1', 36),
      count('_lab2', 98),
      count('_lab3', 160),
    ]),
    box('_nodeTask', { left: 338, right: 0, top: 84, bottom: 0, safe: true }),
  ],
);

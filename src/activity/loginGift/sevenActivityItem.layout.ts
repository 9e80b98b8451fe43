/*
 * Builds the two kinds of door from one function, which places picture, gift, check mark and
 * labels around a round window given by its middle and radius. The parts keep the names that
 * `sevenActivityItem` fills, and the pictures left blank here get theirs when a door is shown.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { sevenActivityItem } from './sevenActivityItem';

const outline = { color: color.ink, width: 2 };

/**
 * Sizes of one kind of door; `letters` is the base text size, from which the day's plate is scaled
 * as well.
 */
interface Door {
  width: number;
  height: number;
  /** Middle of the round window below the door's upper edge, and its radius. */
  window: number;
  radius: number;
  letters: number;
}

const door = (kind: sevenActivityItem['kind'], { width, height, window, radius, letters }: Door): Piece => {
  // A radius of 44 gives a gift of 83.6, a little less than the window's 88 across.
  const gift = radius * 1.9;
  const words = { left: 14, right: 14, size: letters, align: 'center' as const, outline };
  return widget(
    sevenActivityItem,
    width,
    height,
    [
      picture('_light', 'ui/event/doorLight', { bottom: -88, width: width * 1.9, height: 90 }),
      picture('_door', '', { top: 0, width, height }),
      picture('_gift', '', { top: window - gift / 2 - 6, width: gift, height: gift }),
      text('_labNum', { ...words, top: window + radius * 0.5, bold: true }),
      picture('_gou', 'ui/check', { top: window - 17, width: 36, height: 34 }),
      countdown('_labState', { ...words, top: window + radius + 22, size: letters + 1, weight: 600 }),
      fill('plate', '#e9dcc0', { top: 6, width: letters * 4.6, height: letters + 9 }, [
        text('_labDay', { left: 4, right: 4, size: letters, bold: true, align: 'center', color: '#2a2418' }),
      ]),
    ],
    {
      // One component serves both kinds, so each node is told its own.
      with: (node) => {
        has(Button)(node);
        node.getComponent(sevenActivityItem)!.kind = kind;
      },
    },
  );
};

/** The doors of the first days. */
export default door('cabin', { width: 124, height: 372, window: 122, radius: 44, letters: 18 });

/** The last and largest. */
export const suite = door('suite', { width: 256, height: 436, window: 176, radius: 88, letters: 22 });

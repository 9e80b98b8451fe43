/*
 * Lays out the savings panel: the jar with its day count and round timer on the left, the list of
 * claim rows on the right. The jar is layered as back, coins and glass. The coins are a heap of
 * full height inside a clipped box that starts at height 0, and dailySavingsPrefab raises that box
 * to show the level.
 */
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, row, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import claimRow from '../../home/items/claimRow.layout';
import { activityHead } from '../activityHead';
import { dailySavingsPrefab } from './dailySavingsPrefab';
import { jar } from './jar';

/**
 * Together with the list's right margin of 16 it also sets where the jar's side ends, 706 from the
 * right edge.
 */
const listWidth = 690;
const { width, height } = jar;

export default screen(dailySavingsPrefab, [
  box('jarSide', { left: 0, right: listWidth + 16, top: 0, bottom: 0 }, [
    box('jar', { centerY: -22, width, height }, [
      picture('back', 'ui/event/jarBack', { width, height }),
      clipped('_coins', { bottom: jar.floor, width, height: 0, anchorY: 0 }, [
        picture('heap', 'ui/event/jarCoins', { bottom: 0, width, height: jar.full }),
      ]),
      picture('glass', 'ui/event/jarGlass', { width, height }),
    ]),
    text('_labDays', { left: 28, right: 20, bottom: 46, size: 24, bold: true, align: 'center' }),
    row('round', { left: 28, right: 20, bottom: 16, height: 24, justify: 'center' }, [
      text('label', { key: '8_dailySavings_5', size: 17, color: '#c9dde8' }),
      countdown('_timeRound', { size: 17, weight: 600, color: color.cyan }),
    ]),
  ]),
  list('_list', { right: 16, top: 20, bottom: 12, width: listWidth, cell: claimRow, stretch: true, gap: 10 }),
  ...activityHead,
]);

/*
 * Lays out the time left at the top right and, along the bottom, the row that the component fills
 * with presents.
 */
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { christmasGiftPrefab } from './christmasGiftPrefab';

/**
 * Shared by label and countdown, so that they look like one line.
 */
const outline = { color: color.ink, width: 2 };

/**
 * The row is 500 high, just as a present is.
 */
export default screen(christmasGiftPrefab, [
  row('time', { right: 16, top: 28, width: 480, height: 24, justify: 'end' }, [
    picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
    text('label', { key: '4_activity11', size: 17, color: '#dcebf5', outline }),
    countdown('_timeLeft', { size: 18, weight: 600, color: color.cyan, outline }),
  ]),
  row('_presents', { left: 20, right: 16, bottom: 20, height: 500, gap: 12, align: 'end', justify: 'center' }),
]);

import { color } from '../foundation/layout/look';
import { type Piece, picture, row, text } from '../foundation/layout/pieces';
import { countdown } from '../foundation/widgets/Countdown';

const outline = { color: color.ink, width: 2 };

/** The head of an event's place: its name, one dry line and, at the right edge, how long it stays. */
export const activityHead: Piece[] = [
  text('_labEvent', { left: 28, top: 16, width: 560, size: 40, bold: true, outline }),
  text('_labEventText', { left: 29, top: 65, width: 560, size: 18, color: '#c9dde8', outline }),
  row('_eventTime', { right: 16, top: 28, width: 300, height: 24, justify: 'end' }, [
    picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
    countdown('_timeLeft', { size: 18, weight: 600, color: color.cyan, outline }),
  ]),
];

import { type Piece, text } from '../foundation/layout/pieces';
import { clockRow } from '../foundation/widgets/Countdown';

/** At the right edge of an event's place: how long it stays, after a `caption`. */
export const eventClock = (caption?: string): Piece =>
  clockRow('_eventTime', { right: 16, top: 28, width: 480 }, '_timeLeft', {
    outline: 2,
    caption: caption ? text('caption', { key: caption, size: 17, color: '#dcebf5', outline: 2 }) : undefined,
  });

/** The head of an event's place: its name, one dry line, and the clock with its `caption`. */
export const activityHead = (caption?: string): Piece[] => [
  text('_labEvent', { left: 28, top: 16, width: 560, size: 40, bold: true, outline: 2 }),
  text('_labEventText', { left: 29, top: 65, width: 560, size: 18, color: '#c9dde8', outline: 2 }),
  eventClock(caption),
];

import { emptyNote, iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, picture, placed, type ScreenClass, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum';
import activityPoster from './activityPoster';

const barHeight = 64;
const railWidth = 176;
/** More than any notch takes. */
const notch = 200;

const background = picture('_bg', '', { width: 1700, height: 960 });

const frame: Piece[] = [
  box('_NodeA', { left: railWidth, right: 0, top: barHeight, bottom: 0, safe: true }),
  box('shade', { left: 0, top: barHeight, bottom: 0, width: 200, safe: true }, [
    fill('besideNotch', color.ink, { ...whole, left: -notch, right: 200, opacity: 240 }),
    picture('underRail', 'ui/event/railShade', whole),
  ]),
  // All that runs for everybody stands on it at once: a red dot further down goes unseen.
  list('_scrollview', {
    left: 0,
    top: barHeight + 8,
    bottom: 0,
    width: 190,
    gap: 4,
    cell: activityPoster,
    safe: true,
  }),
  box('_nothing', { ...whole, active: false }, [emptyNote('ui_noEvents', 'ui/icon/calendar', { active: true })]),
  placed('_itemNum1', itemNum, { right: 240, top: 14, safe: true }),
  placed('_itemNum2', itemNum, { right: 80, top: 14, safe: true }),
];

/** One frame for every event: what is in it belongs to the event's own panel. */
export const activityHost = (type: ScreenClass, title: string): Piece =>
  fullScreen(type, { title, home: true, background }, frame);

export const limitedActivityHost = (type: ScreenClass, title: string): Piece =>
  fullScreen(type, { title, home: true, background, isQuiet: true }, [
    ...frame,
    iconButton('_btnHelp', 'ui/icon/help', { right: 404, top: 10, ink: color.cyan, safe: true, active: false }),
  ]);

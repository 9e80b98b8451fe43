import { application } from '../../device';

/** So many "backs" may come while the game stands still. */
const spare = 3;
let isLeaving = false;

/** Entries of the page in the browser's history before the present one. */
const place = (): number => Number(history.state) || 0;

/**
 * The browser's "back" is the game's: it leads to an earlier entry of the page in its history, which tells the game and
 * returns to the last one. Browsers honour none that was made without a touch: each touch makes one until there are enough.
 */
export function useBackButton(): void {
  let last = place();
  const hold = () => {
    isLeaving = false;
    if (place() < spare) history.pushState(place() + 1, '');
    last = place();
  };
  window.addEventListener('pointerup', hold, { capture: true });
  window.addEventListener('popstate', () => {
    if (isLeaving) return history.back();
    if (place() === last) return;
    history.go(last - place());
    application.emit('back');
  });
}

/** To the page from which the game was opened. Where there is none, the next "back" is the browser's own. */
export function leavePage(): void {
  isLeaving = true;
  // Browsers close only what a page has opened.
  window.close();
  history.go(-place());
}

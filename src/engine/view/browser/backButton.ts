import { application } from '../../device';

let isLeaving = false;

/**
 * The browser's "back" is the game's: it leads to a second entry of the page in its history, which tells the game and is
 * put back. Browsers honour such an entry only when the page was touched before.
 */
export function useBackButton(): void {
  const hold = () => {
    isLeaving = false;
    if (!history.state) history.pushState('game', '');
  };
  window.addEventListener('pointerup', hold, { capture: true });
  window.addEventListener('popstate', () => {
    if (isLeaving) return;
    hold();
    application.emit('back');
  });
}

/** To the page from which the game was opened. Where there is none, the next "back" is the browser's own. */
export function leavePage(): void {
  isLeaving = true;
  history.go(-2);
  setTimeout(() => {
    window.close();
    if (history.state) history.back();
  }, 500);
}

import { application } from '../device';

/**
 * The browser's "back" is the game's: it leads to a second entry of the page in its history, which tells the game and is
 * put back. Browsers honour such an entry only when the page was touched before.
 */
export function useBackButton(): void {
  const hold = () => {
    if (!history.state) history.pushState('game', '');
  };
  window.addEventListener('pointerup', hold, { capture: true });
  window.addEventListener('popstate', () => {
    hold();
    application.emit('back');
  });
}

/** To the page from which the game was opened; a window without one closes, where browsers let it. */
export function leavePage(): void {
  history.go(history.state ? -2 : -1);
  setTimeout(() => window.close(), 500);
}

import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, screen, text } from '../../foundation/layout/pieces';
import { loadGamePrefab } from './loadGamePrefab';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };
const notices = [1, 2, 3, 4, 5].map((n) => `cnInt_gameInfo${n}`);

export default screen(loadGamePrefab, [
  picture('background', 'ui/bg/login', { width: 1700, height: 960 }),
  fill('shade', color.ink, { ...whole, opacity: 90 }),
  box('notice', { bottom: 150, width: 900, height: 130 }, [
    text('title', { key: notices[0], size: 18, weight: 600, color: color.dim, top: 0 }),
    ...notices.slice(1).map((key, i) => text(key, { key, size: 15, color: color.dim, top: 28 + i * 22 })),
  ]),
  box('loading', { bottom: 60, width: 800, height: 70 }, [
    text('_labProgressTitle', { key: 'cnInt_gameLoad1', size: 18, left: 0, top: 0 }),
    text('_labProgress', { text: '0%', size: 20, bold: true, right: 0, top: 0 }),
    progressBar('_progressBar', { left: 0, right: 0, top: 32, height: 8 }),
    text('_labTip', { size: 14, color: color.dim, left: 0, top: 48 }),
  ]),
  button('_btnReHot', 'cnInt_hotFailRetry', { bottom: 150, width: 320, active: false }),
]);

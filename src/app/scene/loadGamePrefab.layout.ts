/*
 * Lays out the loading screen as a tree of nodes bound to the loadGamePrefab class. The names that
 * begin with an underscore are the ones that class reaches through $ui or through a touch handler,
 * so a rename here has to be made there too.
 */
import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, screen, text } from '../../foundation/layout/pieces';
import { loadGamePrefab } from './loadGamePrefab';

/**
 * The edge line lies at this height and the retry button 16 above it, at 206, so both move along
 * with the band.
 */
const bandHeight = 190;
/**
 * Two columns of 440, from 0 and from 460, leave a gap of 20 and fill the 900 of their box.
 */
const half = { width: 440, height: 20 };
const notice = (n: number) => ({ key: `cnInt_gameInfo${n}`, size: 14, color: color.dim });

/** A band at the foot of the login picture. The page shows the same bar at the same place until the game runs. */
export default screen(loadGamePrefab, [
  fill('band', color.ink, { left: 0, right: 0, bottom: 0, height: bandHeight, opacity: 230 }),
  fill('edge', color.line, { left: 0, right: 0, bottom: bandHeight, height: 1 }),
  box('loading', { bottom: 102, width: 900, height: 70 }, [
    text('_labProgressTitle', { key: 'cnInt_gameLoad1', size: 18, left: 0, top: 0 }),
    text('_labProgress', { text: '0%', size: 20, bold: true, right: 0, top: 0 }),
    progressBar('_progressBar', { left: 0, right: 0, top: 30, height: 8 }),
    text('_labTip', { size: 16, color: color.cyan, left: 0, top: 46, width: 900 }),
  ]),
  box('notice', { bottom: 14, width: 900, height: 72 }, [
    text('title', { ...notice(1), weight: 600, left: 0, top: 0 }),
    text('line1', { ...notice(2), ...half, left: 0, top: 24 }),
    text('line2', { ...notice(3), ...half, left: 460, top: 24 }),
    text('line3', { ...notice(4), ...half, left: 0, top: 46 }),
    text('line4', { ...notice(5), ...half, left: 460, top: 46 }),
  ]),
  button('_btnReHot', 'cnInt_hotFailRetry', { bottom: bandHeight + 16, width: 320, active: false }),
]);

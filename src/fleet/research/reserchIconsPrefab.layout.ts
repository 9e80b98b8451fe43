/*
 * Lays out the small research display, 136 by 28: a line of state text above a thin progress bar.
 */
import { progressBar } from '../../foundation/layout/controls';
import { text, widget } from '../../foundation/layout/pieces';
import { reserchIconsPrefab } from './reserchIconsPrefab';

export default widget(reserchIconsPrefab, 136, 28, [
  text('_state', { left: 0, right: 0, top: 0, size: 16, color: '#b9d3e0' }),
  progressBar('_bar', { left: 0, right: 4, bottom: 1, height: 4 }),
]);

/*
 * Lays out the small wave counter that pveFABattleWave fills during a fortress battle.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { pveFABattleWave } from './pveFABattleWave';

/**
 * The caption ends at 104, just where the count begins (168 - 12 - 52), so neither can grow
 * without the other shrinking.
 */
export default widget(
  pveFABattleWave,
  168,
  62,
  [
    framed('ground', 'ui/panel', whole),
    text('caption', { key: '5_pveFABattleWave_1', left: 12, width: 92, top: 10, size: 17, color: color.dim }),
    text('_labLeft', { right: 12, width: 52, top: 8, size: 20, bold: true }),
    progressBar('_bar', { left: 12, width: 144, bottom: 12 }),
  ],
  { left: 16, top: 84, safe: true },
);

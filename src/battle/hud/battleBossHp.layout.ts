/*
 * Lays out the boss's gauge: the bars in their well, with race, name, count, head and buffs around
 * them.
 */
import { color } from '../../foundation/layout/look';
import { box, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { GraphicsMask } from '../../foundation/widgets/GraphicsMask';
import bossBuffs from './battleBossBuff.layout';
import { battleBossHp } from './battleBossHp';

/**
 * Shared by the bar behind, the mask and the bar in front, so that all three cover each other
 * exactly.
 */
const bar = { width: 632, height: 24 };

/**
 * The order matters: _nextBar comes before _cut, so the masked front bar lies over it and uncovers
 * it as it shrinks.
 */
export default widget(battleBossHp, 640, 64, [
  box('_gauge', { width: 640, height: 64 }, [
    picture('well', 'ui/bossWell', { width: 640, height: 32, bottom: 0 }),
    picture('_nextBar', '', { ...bar, bottom: 4 }),
    box('_cut', { ...bar, bottom: 4, with: has(GraphicsMask) }, [picture('_frontBar', '', bar)]),
    picture('_race', '', { left: 0, top: 2, width: 24, height: 24 }),
    text('_labName', { left: 32, top: 1, size: 20, bold: true, outline: { color: color.shade, width: 4 } }),
    text('_labCount', { right: 12, bottom: 5, size: 22, bold: true, outline: { color: color.shade, width: 4 } }),
    picture('headBack', 'ui/hudSkill', { left: -64, bottom: 0, width: 64, height: 64 }, [
      picture('_head', '', { width: 58, height: 58 }),
    ]),
    placed('_buffs', bossBuffs, { right: 4, top: 0 }),
  ]),
]);

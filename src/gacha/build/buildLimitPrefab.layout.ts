import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text, whole } from '../../foundation/layout/pieces';
import { unitLine } from '../pieces/unitLine.layout';
import { buildLimitPrefab } from './buildLimitPrefab';
import { buildTimesRewards } from './buildTimesRewards.layout';

/** A build of an event, around one unit. */
export default screen(buildLimitPrefab, [
  panel(whole, [
    text('title', { key: '8_build_7', size: 20, bold: true, left: 16, right: 16, top: 12, color: color.amber }),
    unitLine('_hero', { left: 16, top: 44 }),
    button('_btnSeeHero', '5_buildWish4', {
      left: 16,
      top: 128,
      width: 232,
      height: 44,
      size: 18,
      icon: 'ui/icon/search',
    }),
    buildTimesRewards('_buildTimesRewards', { left: 16, top: 184 }),
  ]),
]);

/*
 * Lays out one splinter of the map as a widget: two full-height views, then the air, both
 * fighters, the chips and the plate, in that order. The component reaches the underscored names
 * through $ui, so a name changed here must change there too.
 */
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, widget } from '../../foundation/layout/pieces';
import { DayAir } from './DayAir';
import { pveSpaceTimeItemPrefab } from './pveSpaceTimeItemPrefab';
import { splinter } from './splinters';
import { stars } from './threeStars';

const high = splinter.foot - splinter.top;
/**
 * Shared by both fighters, which differ in name and centerX. They start hidden until their level
 * is shown as chosen.
 */
const figure = { bottom: 166, width: 107, height: 127, active: false };

export default widget(
  pveSpaceTimeItemPrefab,
  splinter.width,
  high,
  [
    picture('_view', '', { bottom: 0, height: high }),
    picture('_near', '', { bottom: 0, height: high }),
    box('_air', { centerX: 0, bottom: 60, width: splinter.chosen - 70, height: 440, with: has(DayAir) }),
    picture('_own', '', { centerX: -82, ...figure }),
    picture('_foe', '', { centerX: 88, ...figure }),
    picture('_chips', '', { left: -24, bottom: 90, width: 48, height: 440 }),
    framed('_plate', 'ui/panel', { centerX: 0, bottom: 50 }, [
      text('_labLev', { left: 4, right: 4, top: 4, size: 24, bold: true, align: 'center' }),
      stars('_stars', 20, { bottom: 6 }),
      picture('_lock', 'ui/icon/lock', { width: 24, height: 24, color: color.dim }),
    ]),
  ],
  { left: 0, bottom: 0, blocks: true },
);

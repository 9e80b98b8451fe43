/*
 * Builds the 84 by 104 widget of guildAdventureMapItemPrefab, with ring, flag, figure, statue and
 * mark measured from feet so that they stand on the same square.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { guildAdventureMapItemPrefab } from './guildAdventureMapItemPrefab';

/** How far the middle of the square lies above the lower edge. */
export const feet = 26;
/**
 * An eighth of 640 by 760, thus 80 by 95.
 */
const figure = { width: 640 * 0.125, height: 760 * 0.125 };

/**
 * The middle one of the three sits in the centre and the others 16 to either side: -16, 0 and 16.
 */
const hit = (index: number): Piece =>
  fill(`_hit${index}`, '#3a4c5c', { centerX: (index - 1) * 16, width: 9, height: 9, angle: 45 });

/**
 * The class reaches the underscored pieces by name through $ui, so a name changed here has to
 * change there too.
 */
export default widget(
  guildAdventureMapItemPrefab,
  84,
  104,
  [
    picture('_aim', 'ui/guild/aimRing', { bottom: feet - 23, width: 84, height: 46 }),
    picture('_flag', 'ui/guild/ownFlag', { centerX: 10, bottom: feet, width: 34, height: 48, anchorY: 0 }),
    picture('_figure', '', { bottom: feet - 6, ...figure }),
    picture('_statue', '', { bottom: feet + 2, natural: true, anchorY: 0 }),
    picture('_mark', 'ui/guild/markFlag', { left: 0, bottom: feet - 8, width: 44, height: 62 }),
    fill('_tag', color.ink, { top: -16, width: 58, height: 24, opacity: 226 }, [
      hit(0),
      hit(1),
      hit(2),
      text('_labHits', { width: 58, size: 17, bold: true, align: 'center', color: '#ffe9a8' }),
    ]),
  ],
  { with: has(Button) },
);

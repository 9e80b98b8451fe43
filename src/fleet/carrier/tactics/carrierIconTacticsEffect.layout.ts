/*
 * Lays out the small cell for one effect of a tactic, a well with a picture above a level text,
 * which carrierIconTacticsEffect fills through _icon and _level.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierIconTacticsEffect } from './carrierIconTacticsEffect';

/**
 * Three cells with gaps of 9 take 3 * 112 + 2 * 9 = 354.
 */
export default widget(
  carrierIconTacticsEffect,
  112,
  92,
  [
    framed('ground', 'ui/well', whole, [
      picture('_icon', '', { top: 10, width: 44, height: 44 }),
      text('_level', { size: 16, weight: 600, color: color.dim, left: 4, right: 4, bottom: 9, align: 'center' }),
    ]),
  ],
  { with: has(Button) },
);

/*
 * Lays out the attribute popup as one row per entry of `unitAttributes`, each with an icon, a name
 * and a value. Names end in the row's index, by which the class finds them, and rows stay hidden
 * until it fills them.
 */
import { unitAttributes } from '../../data/attrKeys';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, grid, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { torvikHeroAttrPrefab } from './torvikHeroAttrPrefab';

export default screen(torvikHeroAttrPrefab, [
  popup('6_torvik_10019', { width: 760, height: 540 }, [
    grid(
      'rows',
      { ...whole, gap: 6 },
      unitAttributes.map((_, index) =>
        framed(`_txt_lkey${index}`, 'ui/row', { width: 352, height: 39, active: false }, [
          picture(`_icon${index}`, '', { left: 10, width: 24, height: 24 }),
          text(`_name${index}`, { size: 17, color: color.dim, left: 44, width: 190 }),
          text(`_value${index}`, { size: 19, bold: true, right: 14, width: 100 }),
        ]),
      ),
    ),
  ]),
]);

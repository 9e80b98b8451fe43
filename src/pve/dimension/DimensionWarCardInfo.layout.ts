/*
 * Lays out the popup that shows one unit: on the left its portrait, skills, equipment and chips,
 * on the right a scrolling list of attributes. The skills row starts empty and is filled by
 * DimensionWarCardInfo, while the equipment and chip places are fixed and numbered. That class
 * builds the same numbered names when it looks them up, so both sides have to count alike:
 * equipment from 1 to 6, chips from 0 to 1.
 */
import { range } from 'es-toolkit';
import { Button } from '../../engine/ui/Button';
import chip from '../../equipment/chips/chipIconPrefab.layout';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, row, screen, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { starRow } from '../../units/pieces/starRow';
import { DimensionWarCardInfo } from './DimensionWarCardInfo';
import { DimensionWarInfoItem } from './DimensionWarInfoItem';

/**
 * Headings share a left edge and differ only in name, text and top. Each stands 26 above its row,
 * such as 116 for the skills at 142.
 */
const caption = (name: string, key: string, top: number) =>
  text(name, { key, left: 0, top, width: 200, size: 17, weight: 600, color: color.dim });

/**
 * The cell of the attribute list; its width of 396 equals the list's own.
 */
const attribute = widget(DimensionWarInfoItem, 396, 36, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 14, width: 240, size: 17, color: color.dim }),
  text('_labValue', { right: 14, width: 120, size: 18, bold: true }),
]);

/**
 * Six equipment wells of 74 with five gaps of 8 take 484 of the row's 490, so a seventh would not
 * fit. Each chip box has a Button because it answers touches, which the equipment wells don't.
 */
export default screen(DimensionWarCardInfo, [
  popup('2_10222', { width: 960, height: 580 }, [
    box('unit', { left: 0, top: 0, width: 490, height: 100 }, [
      picture('_frame', '', { left: 0, width: 98, height: 98 }),
      picture('_head', '', { left: 4, width: 90, height: 90 }),
      text('_labName', { left: 114, width: 250, top: 0, size: 25, bold: true }),
      text('_labLevel', { right: 0, width: 110, top: 2, size: 20, weight: 600 }),
      placed('_stars', starRow(24), { left: 114, top: 36 }),
      picture('_camp', '', { left: 246, top: 34, width: 28, height: 28 }),
      picture('_job', '', { left: 280, top: 34, width: 28, height: 28 }),
      row('power', { left: 114, bottom: 2, width: 370, height: 28, gap: 10 }, [
        text('caption', { key: '4_reinforce2', size: 18, color: color.dim }),
        text('_labPower', { size: 22, bold: true }),
      ]),
    ]),
    caption('skills', '2_10223', 116),
    row('_skills', { left: 0, top: 142, width: 490, height: 64, gap: 12 }),
    caption('equips', '2_10224', 222),
    row(
      'equipment',
      { left: 0, top: 248, width: 490, height: 74, gap: 8 },
      range(1, 7).map((slot) =>
        framed(`_equip${slot}`, 'ui/well', { width: 74, height: 74 }, [
          placed(`_item${slot}`, itemIcon, { width: 74, height: 74 }),
        ]),
      ),
    ),
    caption('chips', '2_10225', 338),
    row(
      'places',
      { left: 0, top: 364, width: 490, height: 80, gap: 12 },
      [0, 1].map((slot) =>
        box(`_chip${slot}`, { width: 80, height: 80, with: has(Button) }, [
          placed(`_chipIcon${slot}`, chip, { width: 80, height: 80 }),
        ]),
      ),
    ),
    list('_attributes', { right: 0, top: 0, bottom: 0, width: 396, cell: attribute, gap: 5 }),
  ]),
]);

/*
 * Builds the piece tree of an equipment card: a head with icon, name, power and lock, and below it
 * a column of attribute rows and a trait. The names given here are those by which `equipCard`
 * finds the nodes in `$ui`, so a renamed piece has to be renamed there too. The power is written
 * through `inThousands`.
 */
import { figure, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, type Piece, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import traitCard from '../pieces/traitCard.layout';
import { equipCard } from './equipCard';
import equipPropertyItem from './equipPropertyItemPrefab.layout';
import { lockButton } from './lockButton';

/**
 * The background ends here and the column starts 12 below, at 144.
 */
const headHeight = 132;

/** Fills its place; its rows are `width` wide. */
export const equipCardOf = (width: number): Piece => {
  // The number becomes part of the name: 1 and 2 take the first attributes, 3 and 4 the random
  // ones.
  const property = (number: number): Piece => placed(`_property_node${number}`, equipPropertyItem, { width });
  // Named, so that the card can hide a caption together with what stands under it.
  const caption = (name: string, key: string): Piece =>
    text(name, { key, width, size: 16, weight: 600, height: 24, align: 'left', color: color.dim });
  return screen(equipCard, [
    picture('_bg', '', { left: 1, right: 1, top: 1, height: headHeight }),
    placed('_itemIconPrefab1', itemIcon, { left: 20, top: 16 }),
    text('_equip_name', {
      left: 134,
      right: 62,
      top: 14,
      height: 56,
      size: 24,
      bold: true,
      flow: 'fit',
      align: 'left',
    }),
    row('power', { left: 134, width: 220, top: 78, height: 40, gap: 10 }, [
      text('word', { key: '2_10111', size: 17, weight: 600 }),
      figure('_equip_combat', { size: 30 }, inThousands),
    ]),
    ...lockButton({ right: 12, top: 14 }),
    column('_equipProperty', { top: headHeight + 12, width, height: 400, gap: 6, justify: 'start' }, [
      property(1),
      property(2),
      caption('_title_node2', '2_10059'),
      property(3),
      property(4),
      caption('_skillCaption', '2_10123'),
      placed('_skill_node', traitCard, { width }),
    ]),
  ]);
};

/*
 * Lays out a chip row through gearRow: the chip icon, two skill boxes side by side and a touch
 * area around the icon. The node names are those that cardWearChipListItem fills and listens to.
 */
import { touchArea } from '../../foundation/layout/controls';
import { box, type Piece, picture, placed } from '../../foundation/layout/pieces';
import chipIcon from '../chips/chipIconPrefab.layout';
import { cardWearChipListItem } from './cardWearChipListItem';
import { gearRow } from './gearRowLayout';

/**
 * Skill numbers start at 1: the first box stands at 116 and the second at 178, 8 units after the
 * first one ends.
 */
const skill = (index: number): Piece =>
  box(`_btn_skill${index}`, { left: 116 + (index - 1) * 62, top: 48, width: 54, height: 54, blocks: true }, [
    picture(`_skill${index}`, '', { width: 50, height: 50 }),
    picture(`_badge${index}`, '', { right: 0, bottom: 0, width: 22, height: 22 }),
    picture(`_rare${index}`, 'ui/icon/star', { left: 0, top: 0, width: 18, height: 18, color: '#ffb52e' }),
  ]);

export default gearRow(
  cardWearChipListItem,
  placed('_icon', chipIcon, { left: 6, scale: 0.88 }),
  [skill(1), skill(2)],
  [touchArea('_btn_icon', { left: 6, width: 100, height: 100 })],
);

/*
 * Lays out the band for a chip gained by merging: a node for the skeleton animation, the chip icon
 * at scale 1.4, and the name and attribute lines, which mergeBand sets in amber light.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { color } from '../../foundation/layout/look';
import { box, has, placed, text } from '../../foundation/layout/pieces';
import chipIcon from '../chips/chipIconPrefab.layout';
import { cardChipCompoundSuccPrefab } from './cardChipCompoundSuccPrefab';
import { mergeBand } from './mergeBand';

export default mergeBand(cardChipCompoundSuccPrefab, '1_cardChipCompound_10023', color.amber, [
  box('_spine', { with: has(Skeleton) }),
  placed('_icon', chipIcon, { centerY: 44, scale: 1.4 }),
  text('_labName', { size: 26, bold: true, bottom: 82 }),
  text('_labAttributes', { size: 20, weight: 600, bottom: 48 }),
]);

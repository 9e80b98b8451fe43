/*
 * Lays out the popup for one tactical chip: a head with icon, name, power and lock, then a column
 * of two attributes and two skills, then a row of buttons. The screen class finds its nodes by
 * these names, and it builds `_attr1`, `_attr2`, `_skill1` and `_skill2` from a loop over 0 and 1,
 * so the numbering has to start at 1.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { figure, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import equipPropertyItem from '../card/equipPropertyItemPrefab.layout';
import { lockButton } from '../card/lockButton';
import traitCard from '../pieces/traitCard.layout';
import { cardChipDetailsPrefab } from './cardChipDetailsPrefab';
import chipIcon from './chipIconPrefab.layout';

const width = 444;
/**
 * The head picture starts at -17 and so ends at 115. The rows start 4 less than this height, at
 * 128, which leaves 13 between the two.
 */
const headHeight = 132;
const size = { width: 106, height: 50, size: 18 };
const caption = (name: string, key: string) =>
  text(name, { key, width, size: 16, weight: 600, height: 24, align: 'left', color: color.dim });

/**
 * Six buttons are declared, but they share the row in turns: the screen class shows at most four
 * at once, and four of 106 with three gaps of 8 take 448.
 */
export default screen(cardChipDetailsPrefab, [
  popup('1_cardChipCompound_10057', { width: 492, height: 620 }, [
    picture('_bg', '', { left: -23, right: -23, top: -17, height: headHeight }),
    placed('_icon', chipIcon, { left: 0, top: -1 }),
    text('_labName', { left: 114, right: 62, top: -4, height: 56, size: 24, bold: true, flow: 'fit', align: 'left' }),
    row('power', { left: 114, width: 220, top: 60, height: 40, gap: 10 }, [
      text('word', { key: '1_cardChipCompound_10058', size: 17, weight: 600 }),
      figure('_labPower', { size: 30 }, inThousands),
    ]),
    ...lockButton({ right: -10, top: -3 }),
    text('_labLock', { size: 16, right: -33, top: 44, width: 90, align: 'center', color: color.dim }),
    column('rows', { top: headHeight - 4, width, height: 360, gap: 6, justify: 'start' }, [
      caption('attributes', '1_cardChipCompound_10027'),
      placed('_attr1', equipPropertyItem, { width }),
      placed('_attr2', equipPropertyItem, { width }),
      caption('_skills', '1_cardChipCompound_10041'),
      placed('_skill1', traitCard, { width }),
      placed('_skill2', traitCard, { width }),
    ]),
    row('_buttons', { left: -8, right: -8, bottom: 0, height: 50, gap: 8, justify: 'end' }, [
      button('_btnResolve', '1_cardChipCompound_10062', size),
      button('_btnUnwear', '1_cardChipCompound_10061', size),
      button('_btnChange', '1_cardChipCompound_10060', size),
      button('_btnPreview', '1_cardChipCompound_10042', size),
      amberButton('_btnRecase', '1_cardChipCompound_10036', size),
      amberButton('_btnWear', '1_cardChipCompound_10004', size),
    ]),
  ]),
]);

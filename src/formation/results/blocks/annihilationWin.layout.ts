import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { blockWidth } from '../endScreen.layout';
import card from './annihilationCard.layout';
import { annihilationWin } from './annihilationWin';

export default widget(annihilationWin, blockWidth, 336, [
  panel(whole),
  text('_labRounds', { left: 24, top: 16, width: 300, size: 20, weight: 600, color: color.dim }),
  text('_labLeft', { right: 24, top: 16, width: 300, size: 20, weight: 600, color: color.cyan }),
  row('_cards', { left: 24, right: 24, bottom: 20, height: 264, gap: 16 }, [
    ...[1, 2, 3, 4].map((number) => placed(`_card${number}`, card)),
  ]),
]);

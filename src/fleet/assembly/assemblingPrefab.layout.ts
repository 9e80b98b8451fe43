import { Currency } from '../../data/itemKinds';
import { iconButton, list } from '../../foundation/layout/controls';
import { placed, row } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import asDisassembleItemPrefab from './asDisassembleItemPrefab.layout';
import asDisassemblePrefab from './asDisassemblePrefab.layout';
import { assemblingPrefab } from './assemblingPrefab';
import { campButton } from './assemblingProfessionPrefab.layout';

const SCRAP = 9;
const panelWidth = 546;
/** The camps from left to right. */
const camps = [1, 2, 3, 6, 4, 5];

export default fullScreen(
  assemblingPrefab,
  { title: '7_torvik_1', currencies: [SCRAP, Currency.combatData], home: true, background: 'ui/bg/bay' },
  [
    row('_camps', { left: 16, top: 80, width: 520, height: 48, gap: 8, safe: true }, camps.map(campButton)),
    iconButton('_btnHelp', 'ui/icon/help', { left: 300, top: 10, width: 44, size: 22, safe: true }),
    list('_list', {
      left: 16,
      right: panelWidth + 28,
      top: 140,
      bottom: 0,
      safe: true,
      cell: asDisassembleItemPrefab,
      gap: 12,
      empty: 'ui_noUnits',
      emptyIcon: 'ui/icon/mech',
    }),
    placed('_panel', asDisassemblePrefab, { right: 16, top: 80, bottom: 16, width: panelWidth, safe: true }),
  ],
);

import { ToggleGroup } from '../../../engine/ui/Toggle';
import { amberButton, button, progressBar, tab } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text } from '../../../foundation/layout/pieces';
import { fullScreen } from '../../../home/fullScreen';
import captainFigure from '../captainFigure.layout';
import { COMMAND_MANUAL } from '../materials';
import commanderPrefab from './commanderPrefab.layout';
import { knowledgePrefab } from './knowledgePrefab';

const sides = { left: 24, right: 24 };
const middle = { centerX: 0, width: 400 };

export default fullScreen(
  knowledgePrefab,
  { title: 'ui_fleetStudies', currencies: [COMMAND_MANUAL, 2], home: true, background: 'ui/bg/bay' },
  [
    picture('shadow', 'ui/carrier/shadow', { left: 0, width: 420, top: 64, bottom: 0 }),
    captainFigure,
    row('tabs', { left: 16, bottom: 82, width: 336, height: 54, gap: 8, safe: true, with: has(ToggleGroup) }, [
      tab('_tab1', { key: '4_knowledge11', width: 164, align: 'center' }),
      tab('_tab2', { key: '4_knowledge12', width: 164, align: 'center' }),
    ]),
    button('_btnAttributes', '4_knowledge5', { left: 16, bottom: 24, width: 336, safe: true }),
    box('pages', { left: 360, right: 434, top: 64, bottom: 0 }, [
      column('_types', { ...middle, height: 520, gap: 16, justify: 'center' }),
      placed('_commands', commanderPrefab, { centerX: 0 }),
    ]),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 28, bold: true, left: 24, width: 240, top: 18 }),
      text('_level', { size: 26, weight: 600, color: color.cyan, right: 24, width: 100, align: 'right', top: 20 }),
      text('_text', {
        ...{ size: 17, color: color.dim, ...sides, top: 60, height: 46 },
        ...{ flow: 'fit', valign: 'top' },
      }),
      heading('4_knowledge4', { ...sides, top: 118 }),
      column('_attributes', { ...sides, top: 142, height: 122, gap: 4 }),
      progressBar('_step', { ...sides, top: 276, height: 10 }),
      text('_costName', { key: '4_knowledge7', size: 16, weight: 600, color: color.dim, ...sides, top: 306 }),
      row('_cost', { ...sides, top: 330, height: 100, gap: 12, justify: 'center' }),
      text('_closed', { key: '4_knowledge2', size: 18, color: color.amber, ...sides, bottom: 92, align: 'center' }),
      text('_top', {
        key: '4_knowledge10',
        size: 21,
        weight: 600,
        color: color.amber,
        ...sides,
        bottom: 92,
        align: 'center',
      }),
      row('buttons', { ...sides, bottom: 22, height: 54, gap: 10, justify: 'center' }, [
        button('_btnReset', '4_knowledge13', { width: 120, height: 54 }),
        amberButton('_btnStudy', '4_knowledge6', { width: 224, height: 54, size: 24 }),
      ]),
    ]),
  ],
);

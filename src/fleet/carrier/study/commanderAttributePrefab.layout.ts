import { ToggleGroup } from '../../../engine/ui/Toggle';
import { popup, tab } from '../../../foundation/layout/controls';
import { column, has, row, screen } from '../../../foundation/layout/pieces';
import { commanderAttributePrefab } from './commanderAttributePrefab';

export default screen(
  commanderAttributePrefab,
  [
    popup('4_knowledge5', { width: 480, height: 480 }, [
      row('tabs', { left: 0, right: 0, top: 0, height: 50, gap: 8, justify: 'center', with: has(ToggleGroup) }, [
        tab('_tab1', { key: '4_knowledge11', width: 172, height: 50, align: 'center' }),
        tab('_tab2', { key: '4_knowledge12', width: 172, height: 50, align: 'center' }),
      ]),
      column('_attributes', { left: 0, right: 0, top: 70, bottom: 0, gap: 5 }),
    ]),
  ],
  { blocks: true },
);

import { ToggleGroup, toggled } from '../../../engine/ui/Toggle';
import { popup, tab } from '../../../foundation/layout/controls';
import { column, has, row, screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import type { AttrMap } from '../../../units/power/attributes';
import attributeLine from '../attributeLine';
import { commanderHelper } from './commanderHelper';

/** Everything that the studies add by now. */
export class commanderAttributePrefab extends Thor {
  override start(): void {
    const { _tab1, _tab2 } = this.$ui;
    _tab1.$Toggle.isChecked = true;
    _tab1.on(toggled, () => this.draw(true));
    _tab2.on(toggled, () => this.draw(false));
    this.draw(true);
  }

  private draw(isKnowledge: boolean): void {
    const studied = isKnowledge
      ? commanderHelper.getKnowledgeListData().flatMap(({ element }) => element.atr)
      : commanderHelper.getCommanderAtrDatas().values();
    const sum: AttrMap = {};
    for (const atr of studied) {
      for (const attr in atr) sum[attr] = (sum[attr] ?? 0) + atr[attr];
    }
    fillRows(
      this.$ui._attributes,
      attributeLine,
      Object.entries(sum).map(([attr, value]) => ({ attr, value })),
    );
  }
}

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

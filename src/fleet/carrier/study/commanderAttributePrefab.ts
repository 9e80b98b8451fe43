import { toggled } from '../../../engine/ui/Toggle';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import type { AttrMap } from '../../../units/attributes';
import attributeLine from '../attributeLine.layout';
import { commanderHelper } from './commanderHelper';

/** Everything that the studies add by now. */
export class commanderAttributePrefab extends Thor {
  static override readonly className: string = 'commanderAttributePrefab';

  override start(): void {
    const { _tab1, _tab2 } = this.$ui;
    _tab1.$Toggle.isChecked = true;
    _tab1.on(toggled, () => this.draw(true));
    _tab2.on(toggled, () => this.draw(false));
    this.draw(true);
  }

  private draw(isKnowledge: boolean): void {
    const entries = isKnowledge ? commanderHelper.getKnowledgeListData() : commanderHelper.getCommanderListData();
    const sum: AttrMap = {};
    for (const { element } of entries) {
      const [atr] = element.getValFromColName('atr');
      for (const attr in atr) sum[attr] = (sum[attr] ?? 0) + atr[attr];
    }
    fillRows(
      this.$ui._attributes,
      attributeLine,
      Object.entries(sum).map(([attr, value]) => ({ attr, value })),
    );
  }
}

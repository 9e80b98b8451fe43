import { ItemAttrConst } from '../../data/PropertyManager';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

export interface Rise {
  /** In snake case. */
  attr: string;
  before: number;
  after: number;
  /** The new value counts up from the old one. */
  isCounting?: boolean;
}

/** An attribute before and after. */
export class card_up_text extends DataThor<Rise> {
  static override readonly className: string = 'card_up_text';

  protected override show({ attr, before, after, isCounting = false }: Rise): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _icon, _name, _num1, _num2 } = this.$ui;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _icon.$Sprite);
    _name.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
    const write = (value: number) =>
      Object.hasOwn(ItemAttrConst, attr) ? String(Math.round(value)) : PropertyMgr.getDatasByAttrRate(attr, value);
    _num1.$Label.string = write(before);
    _num2.$UpdateLabelValue.write = write;
    _num2.$UpdateLabelValue.jumpTo(Math.round(isCounting ? before : after));
    if (isCounting) _num2.$UpdateLabelValue.value = Math.round(after);
  }

  /** Ends the counting. */
  finish(): void {
    if (this.data) this.$ui._num2.$UpdateLabelValue.jumpTo(Math.round(this.data.after));
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    card_up_text: card_up_text;
  }
}

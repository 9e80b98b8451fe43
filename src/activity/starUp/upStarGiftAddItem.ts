import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';

export interface UnitToRaise {
  id: number;
  isGet: boolean;
  isSelect: boolean;
  select(): void;
}

/** A unit whose stars may count; only one that the player has had can be chosen. */
export class upStarGiftAddItem extends DataThor<UnitToRaise> {
  static override readonly className: string = 'upStarGiftAddItem';

  protected override show({ id, isGet, isSelect }: UnitToRaise): void {
    const { _icon, _labName, _mask, _chosen } = this.$ui;
    _icon.$itemIconPrefab.setData({ id });
    _labName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    _mask.active = !isGet;
    _chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    const { isGet, select } = this.data!;
    if (isGet) select();
    else TooltipText.i18nShow('7_activity17');
  }
}

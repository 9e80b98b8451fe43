import { AppMain } from '../../../foundation/AppMain';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../../net/protocol';
import { roleName } from '../../../units/pieces/typeNames';
import { resetPopup } from '../resetPopup';
import { commanderHelper } from './commanderHelper';
import { spentOnCommand } from './studies';

const result = 'mainScene/prefabs/carrierPrefab/carrierTactics/carrierTacticsResetSuccPrefab';

/** Asks whether the command over a role shall begin anew, and shows what comes back. */
export class commanderResetPrefab extends DataThor<number> {
  protected override show(type: number): void {
    const { _name, _before, _items } = this.$ui;
    const level = commanderHelper.getKnowledgeSerDatas().commandTypeMap[type] ?? 0;
    _name.$i18nLabel.init(roleName(type));
    _before.$Label.string = `Lv.${level}`;
    fillRows(
      _items,
      itemIcon,
      spentOnCommand(AppMain.Invoke.Config, type, level).map((item) => ({ ...item, isClickShowInfo: true })),
    );
  }

  _onBtnOkTouchEnd(): void {
    commanderHelper.resetCommand({ type: this.content }, ({ code, result: returned }) => {
      if (code === 200) this.done(returned?.rewards ?? []);
    });
  }

  @isComponentValid
  private done(items: ItemEntry[]): void {
    openPopup(result, items);
    this.close();
  }
}

export default resetPopup(commanderResetPrefab, {
  title: '4_knowledge14',
  text: 'tactics_reset_desc',
  returned: '4_wish87',
  cancel: '3_common1',
  ok: '3_common2',
  level: 'Lv.0',
});

import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { DataThor } from '../../foundation/ui/DataThor';

/** What one chip skill does. */
export class cardChipTipPrefab extends DataThor<TableRow<'tactics_chip_skill'>> {
  static override readonly className: string = 'cardChipTipPrefab';

  protected override show(row: TableRow<'tactics_chip_skill'>): void {
    const { Chip, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const badge = `chipLv_Lv${row.getValFromColName('quality')}`;
    Loader.loadSpriteFrame(`$bundleRes/public/chipSkillIcon/${row.getValFromColName('icon')}`, $ui._icon.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/img/chipSkillIcon/${badge}`, $ui._badge.$Sprite);
    $ui._rare.active = Chip.GetRareByChipId(row.getValFromColName('skill'));
    $ui._labName.$i18nLabel.init(row.getValFromColName('name'));
    $ui._labDesc.$i18nLabel.init(row.getValFromColName('desc'));
    const rounds = row.getValFromColName('cd');
    if (rounds) $ui._labCd.$i18nLabel.init('1_cardChipCompound_10001', [rounds]);
    else $ui._labCd.$i18nLabel.init('2_10051');
  }
}

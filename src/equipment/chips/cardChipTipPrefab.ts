/*
 * Fills a small popup with one row of the chip skill table: icon, quality badge, star for a rare
 * skill, name, description and cooldown text. The row arrives whole as the popup's data, so show
 * looks up nothing but the rarity, and the layout below supplies the nodes it writes to.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** What one chip skill does. */
export class cardChipTipPrefab extends DataThor<TableRow<'tactics_chip_skill'>> {
  protected override show(row: TableRow<'tactics_chip_skill'>): void {
    const { Chip, Loader } = AppMain.Invoke;
    const { $ui } = this;
    // The badge follows the skill's quality: 3 gives `chipLv_Lv3`. A new quality needs a picture
    // of that name.
    const badge = `chipLv_Lv${row.quality}`;
    Loader.loadSpriteFrame(`$bundleRes/public/chipSkillIcon/${row.icon}`, $ui._icon.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/img/chipSkillIcon/${badge}`, $ui._badge.$Sprite);
    $ui._rare.active = Chip.GetRareByChipId(row.skill);
    $ui._labName.$i18nLabel.init(row.name);
    $ui._labDesc.$i18nLabel.init(row.desc);
    // The number goes in as an argument, so the wording around it stays with the translation.
    $ui._labCd.$i18nLabel.init('1_cardChipCompound_10001', [row.cd]);
  }
}

export default screen(cardChipTipPrefab, [
  popup('1_cardChipCompound_10041', { width: 480, height: 250 }, [
    picture('_icon', '', { left: 0, top: 4, width: 84, height: 84 }),
    picture('_badge', '', { left: 58, top: 62, width: 32, height: 32 }),
    picture('_rare', 'ui/icon/star', { left: 2, top: 6, width: 24, height: 24, color: color.amber }),
    text('_labName', { size: 24, bold: true, left: 104, right: 0, top: 4 }),
    text('_labCd', { size: 17, left: 104, right: 0, top: 38, color: color.dim }),
    text('_labDesc', { size: 19, left: 104, right: 0, top: 68, bottom: 0, flow: 'fit', valign: 'top', align: 'left' }),
  ]),
]);

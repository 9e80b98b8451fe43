/*
 * Fills the small cells for the skills of a carrier and of a tactic. Both classes start from an
 * id, look the rest up in the shared rules or config, and write it to the nodes that the widgets
 * below name. The player card hands these widgets to fillRows, with objects that hold an id for
 * ship skills and bare ids for tactics.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A skill that somebody's carrier uses; a tap tells its name. */
export class pvpPointsRaceUserInfoSkill extends DataThor<{ id: number }> {
  protected override show({ id }: { id: number }): void {
    const icon = AppMain.Invoke.Carrier.rules.skill(id)?.icon;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${icon}`, this.$ui._icon.$Sprite);
  }

  /**
   * A tap before any data has come, or on an id without a row, does nothing.
   */
  _onTouchEnd(): void {
    const row = this.data && AppMain.Invoke.Carrier.rules.skill(this.data.id);
    if (row) TooltipText.i18nShow(row.name);
  }
}

/** What a tactic does from some level on. */
export class userInfoTacticsSkill extends DataThor<number> {
  protected override show(id: number): void {
    const { Config } = AppMain.Invoke;
    this.$ui._labName.$i18nLabel.init(Config.getRowAttr('tactics_skill', 'id', id, 'name') ?? '');
    this.$ui._labLevel.$Label.string = `Lv.${Config.getRowAttr('tactics_skill', 'id', id, 'skill_lev')}`;
  }
}

const pressable = { with: has(Button) };

export const shipSkill = widget(
  pvpPointsRaceUserInfoSkill,
  60,
  60,
  [framed('ground', 'ui/cell', whole, [picture('_icon', '', { width: 38, height: 38, color: color.cyan })])],
  pressable,
);

/**
 * The name's box ends at 5 + 40 = 45 and the level starts at about 72 - 7 - 16 = 49, so even a
 * name that fills its box stays clear of the level.
 */
export const tacticsSkill = widget(userInfoTacticsSkill, 116, 72, [
  framed('ground', 'ui/cell', whole, [
    text('_labName', { left: 8, right: 8, top: 5, height: 40, size: 16, weight: 600, flow: 'fit', align: 'center' }),
    text('_labLevel', { left: 8, right: 8, bottom: 7, size: 16, align: 'center', color: color.dim }),
  ]),
]);

import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** A skill of an equipment or a chip: what it is, and what it does. */
export class wornSkill extends DataThor<{ skill: number; isChip: boolean }> {
  static override readonly className: string = 'wornSkill';

  protected override show({ skill, isChip }: { skill: number; isChip: boolean }): void {
    const { Config, Loader } = AppMain.Invoke;
    const chip = isChip ? Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill) : null;
    const equip = isChip ? null : Config.get('equip_skill_desc')?.getRowFromColName('id', skill);
    const read = (column: 'icon' | 'name' | 'desc') =>
      chip?.getValFromColName(column) ?? equip?.getValFromColName(column) ?? '';
    const folder = isChip ? 'chipSkillIcon' : 'equipSkillIcon';
    Loader.loadSpriteFrame(`$bundleRes/public/${folder}/${read('icon')}`, this.$ui._icon.$Sprite);
    this.$ui._name.$i18nLabel.init(read('name'));
    this.$ui._desc.$i18nLabel.init(read('desc'));
  }
}

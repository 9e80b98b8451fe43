/*
 * Shows one skill of an equipment or a chip as icon, name and description, or a substitute while
 * there is none. show looks the skill up in the table of its kind, and whether a row turns up
 * decides between the two appearances. Each showing sets the visibility of all four pictures
 * again, so nothing stays behind from the previous skill.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface TraitData {
  /**
   * undefined and 0 both count as no skill.
   */
  skill: number | undefined;
  kind: 'equip' | 'chip';
  /** What stands there while there is no skill, above and below: language keys and their parameters. */
  instead?: string;
  insteadBelow?: string;
  params?: (string | number)[];
  /** It isn't closed: chance will tell. */
  isRandom?: boolean;
}

/** What a piece of equipment or a chip can do beside its attributes. */
export class traitCard extends DataThor<TraitData> {
  protected override show({ skill, kind, instead = '', insteadBelow = '', params, isRandom }: TraitData): void {
    const { Chip, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const isChip = kind === 'chip';
    // At most one of `chip` and `equip` is set, since the kind picks the table. The two tables
    // also name their key column differently: 'skill' for chips, 'id' for equipment.
    const chip = skill && isChip ? Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill) : null;
    const equip = skill && !isChip ? Config.get('equip_skill_desc')?.getRowFromColName('id', skill) : null;
    const read = (column: 'icon' | 'name' | 'desc') => chip?.[column] ?? equip?.[column] ?? '';
    // Judged by the row, not by the number: a skill that its table doesn't know is shown as if
    // there were none.
    const isThere = Boolean(chip ?? equip);
    $ui._empty.active = !isThere;
    $ui._icon.active = isThere;
    $ui._badge.active = Boolean(chip);
    $ui._rare.active = Boolean(chip && skill && Chip.GetRareByChipId(skill));
    $ui._name.$Label.color = isThere ? color.text : color.dim;
    if (!isThere) {
      // Dice where chance will decide, a lock otherwise. The return below leaves out the icon and
      // badge, which are already hidden.
      Loader.loadSpriteFrame(`ui/icon/${isRandom ? 'dice' : 'lock'}`, $ui._empty.$Sprite);
      $ui._desc.$i18nLabel.init(insteadBelow, params);
      return $ui._name.$i18nLabel.init(instead, params);
    }
    $ui._desc.$i18nLabel.init(read('desc'));
    const folder = isChip ? 'chipSkillIcon' : 'equipSkillIcon';
    Loader.loadSpriteFrame(`$bundleRes/public/${folder}/${read('icon')}`, $ui._icon.$Sprite);
    if (chip) {
      // A chip of quality 3 gets chipLv_Lv3. The badges lie under public/img/chipSkillIcon, the
      // skill icons under public/chipSkillIcon.
      const badge = `chipLv_Lv${chip.quality}`;
      Loader.loadSpriteFrame(`$bundleRes/public/img/chipSkillIcon/${badge}`, $ui._badge.$Sprite);
      // The name column holds a language key, as the other branch shows; as a parameter inside
      // another text it takes the prefix LAN.
      $ui._name.$i18nLabel.init('1_cardChipCompound_10059', [chip.quality, `LAN.${read('name')}`]);
    } else $ui._name.$i18nLabel.init(read('name'));
  }
}

/**
 * The substitute picture, 26 wide, sits beside the name, while the real icon takes the whole 56.
 * They share the left side, and show makes only one of them visible.
 */
export default widget(traitCard, 360, 66, [
  picture('_empty', '', { left: 15, top: -1, width: 26, height: 26, color: '#5b7790' }),
  picture('_icon', '', { left: 0, top: 5, width: 56, height: 56 }),
  picture('_badge', '', { left: 36, top: 41, width: 24, height: 24 }),
  picture('_rare', 'ui/icon/star', { left: 0, top: 3, width: 20, height: 20, color: color.amber }),
  text('_name', { size: 19, weight: 600, left: 70, right: 0, top: 0 }),
  text('_desc', {
    size: 16,
    left: 70,
    right: 0,
    top: 25,
    height: 42,
    color: color.dim,
    flow: 'fit',
    valign: 'top',
    align: 'left',
  }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    traitCard: traitCard;
  }
}

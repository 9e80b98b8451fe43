/*
 * Draws one skill that a level opens or raises, and opens its details on a tap. `card_step_up`
 * fills the cells with entries of `openedSkills`, to which it adds the unit's id and level. The
 * tap reads the cell's data again, so `show` has nothing to store.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, picture, text, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { PASSIVE } from '../power/HeroCalculator';
import { passiveMark } from '../skill/skillMarks';
import type { OpenedSkill } from './openedSkills';

interface OpenedSkillOf extends OpenedSkill {
  heroID: number;
  /** The unit's level, by which the details count. */
  level: number;
}

/** A skill that has just opened or risen; a tap tells what it does. */
export class openedSkillCell extends DataThor<OpenedSkillOf> {
  /**
   * Without a description row the name stays blank, and without `lev` so does the level.
   */
  protected override show({ skill_id = 0, lev, type = 0 }: OpenedSkillOf): void {
    const { _icon, _skill_level, _skill_passive, _name } = this.$ui;
    const desc = AppMain.Invoke.Config.get('skill_desc')?.getRowFromColName('id', skill_id);
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/skillico/${desc?.icon}`, _icon.$Sprite);
    _name.$i18nLabel.init(desc?.name ?? '');
    _skill_level.$Label.string = lev ?? '';
    // Types from PASSIVE upwards carry the mark; a missing type counts as 0.
    _skill_passive.active = type >= PASSIVE;
  }

  _onTouchEnd(): void {
    // With no data yet, or with no skill in it, the tap does nothing.
    const { skill_id, heroID, level } = this.data ?? {};
    if (skill_id) openPopup('public/prefabs/cardSkill/skill_details', { SkillID: skill_id, heroID, level });
  }
}

/**
 * Centred in 160, the icon spans 48 to 112, and the level box ends on the same edge at 91 + 21.
 */
export default widget(openedSkillCell, 160, 92, [
  picture('_icon', '', { top: 0, width: 64, height: 64 }),
  passiveMark({ left: 100, top: 7 }),
  fill('level', color.line, { left: 91, top: 43, width: 21, height: 21 }, [
    fill('ground', color.ink, { width: 19, height: 19 }),
    text('_skill_level', { size: 16, bold: true, width: 20, align: 'center' }),
  ]),
  text('_name', { size: 16, left: 2, right: 2, bottom: 0, align: 'center' }),
]);

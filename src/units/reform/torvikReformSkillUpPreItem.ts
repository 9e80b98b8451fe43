/*
 * Draws one skill tab of the preview popup and reports taps on it. The tab gets just an index and
 * the unit, and looks up the skill's group, icon and name by itself. A tap changes nothing here:
 * it sends the index through TORVIKREFORMUPDATE, and the popup stores it and fills the tabs again
 * with a new isSelected.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../power/HeroCalculator';
import { isPassive } from '../skill/skillLevels';
import { activeMark, passiveMark } from '../skill/skillMarks';

interface SkillTab {
  /** The skill's place among those of the unit. */
  index: number;
  heroInfo: HeroRecord;
  isSelected: boolean;
}

/** One of a unit's skills in the preview of what reforms make of them. */
export class torvikReformSkillUpPreItem extends DataThor<SkillTab> {
  protected override show({ index, heroInfo, isSelected }: SkillTab): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    // The index counts from 0 and must refer to the same skill array that the popup maps over, or
    // the tab would show another skill.
    const group = Card.GetHeroSkillArryById(heroInfo.id)[index];
    const desc = Config.get('skill_desc')?.getRowFromColName('id', group);
    const { _icon, _name, _on, _skill_active, _skill_passive } = this.$ui;
    Loader.loadSpriteFrame(`$bundleRes/public/skillico/${desc?.icon}`, _icon.$Sprite);
    _name.$i18nLabel.init(desc?.name ?? '');
    _skill_passive.active = isPassive(group);
    // Derived from the passive mark so that exactly one of the two is active; the layout puts both
    // at the same spot.
    _skill_active.active = !_skill_passive.active;
    _on.active = isSelected;
  }

  _onTouchEnd(): void {
    // Without data the index is undefined, and the popup ignores such an event.
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateSkillUpPreSel', this.data?.index);
  }
}

export default widget(torvikReformSkillUpPreItem, 230, 64, [
  framed('ground', 'ui/panel', whole),
  framed('_on', 'ui/panelOn', whole),
  picture('_icon', '', { left: 8, width: 48, height: 48 }),
  activeMark({ left: 42, top: 13 }),
  passiveMark({ left: 42, top: 13 }),
  text('_name', { size: 18, weight: 600, left: 68, right: 10 }),
]);

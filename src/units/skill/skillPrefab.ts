/*
 * Draws a skill as an icon with its mark, level and name, and opens the details popup on a tap.
 * show turns the options into a skill id and keeps it; the tap handler reads that id later, so a
 * tap does nothing until show has found a skill. Two layouts share the class: a square one, and a
 * wider one with the name beside the icon, which showSkills uses for its rows.
 */
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, grid, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { skill_details } from './skill_details';
import { isPassive, skillLevelOf } from './skillLevels';
import { activeMark, passiveMark } from './skillMarks';

interface SkillIconOptions {
  /** Unit type, or monster. */
  heroID?: number;
  /** The skill's place among those of the unit type. */
  index?: number;
  /**
   * Counts when sync_level is 0 or missing; with neither given the unit is taken as level 1.
   */
  hero_level?: number;
  /** Above 0 it takes the place of the unit's own level. */
  sync_level?: number;
  isMonster?: boolean;
  /** A monster's skill. */
  skillId?: number;
  showName?: boolean;
}

const detailsPath = 'public/prefabs/cardSkill/skill_details';
const sealed = '#4b4b4b';

/** A skill with its level in the corner; dark until the unit's level opens it. A tap tells what it does. */
export class skillPrefab extends DataThor<SkillIconOptions> {
  private skill = 0;

  protected override show(options: SkillIconOptions): void {
    const { heroID, isMonster, skillId, showName } = options;
    if (!heroID) return;
    const { Card, Config, Loader } = AppMain.Invoke;
    // An index past the end of the unit's skills gives 0, which ends show here and keeps a tap
    // from opening anything.
    this.skill = isMonster ? (skillId ?? 0) : (Card.GetHeroSkillArryById(heroID)[options.index ?? 0] ?? 0);
    if (!this.skill) return;
    const { _icon, _skill, _level, _skill_active, _skill_passive, _name } = this.$ui;
    _skill_passive.active = isPassive(this.skill, isMonster);
    _skill_active.active = !_skill_passive.active;
    // The 100 is never seen, since a monster's level corner is hidden; it just keeps the icon
    // bright. For a unit, 0 hides the corner and darkens the icon.
    const level = isMonster ? 100 : skillLevelOf(heroID, this.skill, this.unitLevel);
    _skill.active = level > 0 && !isMonster;
    _level.$Label.string = level;
    _icon.$Sprite.color = level ? '#ffffff' : sealed;
    const desc = Config.get('skill_desc')?.getRowFromColName('id', this.skill);
    Loader.loadSpriteFrame(`$bundleRes/public/skillico/${desc?.icon}`, _icon.$Sprite);
    _name.active = Boolean(showName);
    _name.$i18nLabel.init(desc?.name ?? '');
  }

  _onTouchEnd(): void {
    const { heroID, isMonster } = this.data ?? {};
    if (!this.skill || !heroID) return;
    // The id is a skill group for a unit but a skill for a monster, so isMonster has to go along
    // with it.
    const asked = { SkillID: this.skill, heroID, level: this.unitLevel, isMonster };
    openPopup<skill_details>(detailsPath, asked);
  }

  private get unitLevel(): number {
    // With || a sync_level of 0 falls through to the unit's own level: 0 and 35 give 35, while 50
    // and 35 give 50.
    return this.data?.sync_level || (this.data?.hero_level ?? 1);
  }
}

const icon = (size: number): Piece =>
  box('icon', { left: 0, width: size, height: size }, [
    picture('_icon', '', { width: size, height: size }),
    activeMark({ right: 6, top: 6 }),
    passiveMark({ right: 6, top: 6 }),
    fill('_skill', color.line, { right: 0, bottom: 0, width: 21, height: 20 }, [
      fill('ground', color.ink, { width: 19, height: 18 }),
      text('_level', { size: 16, bold: true, width: 20, align: 'center' }),
    ]),
  ]);

export default widget(skillPrefab, 60, 60, [
  icon(60),
  text('_name', { size: 16, width: 66, height: 60, centerY: -62, flow: 'fit', valign: 'top', align: 'center' }),
]);

const besideIcon = widget(skillPrefab, 120, 48, [
  icon(46),
  text('_name', { size: 16, left: 51, right: 4, height: 46, flow: 'fit', align: 'left' }),
]);

/** The skills of a unit, three in a line, each with its name beside it: there is room for long words. */
export const skillGrid = (place: { left: number; right: number; top: number }): Piece =>
  grid('_skills', { ...place, height: 104, gap: 2, justify: 'start' });

/**
 * showName is spread last, so the name shows whatever the caller passed.
 */
export function showSkills(skillGrid: Node, skills: SkillIconOptions[]): void {
  fillRows(
    skillGrid,
    besideIcon,
    skills.map((skill) => ({ ...skill, showName: true })),
  );
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    skillPrefab: skillPrefab;
  }
}

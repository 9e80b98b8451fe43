import { AppMain } from '../../foundation/AppMain';
import { popup, scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, type Piece, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import wornSkill from './wornSkill';

/** The skills that a unit has from its equipment and its chips: a reform may replace one of them. */
export class torvikReformSkillPrePrefab extends DataThor<string> {
  protected override show(idAlias: string): void {
    const { chipData, equipData, heroData } = AppMain.Invoke;
    const hero = heroData.getMap(true)[idAlias];
    const skillsOf = (worn: object | undefined, owned: Record<string, { skill: number[] }>) =>
      Object.keys(worn ?? {}).flatMap((key) => owned[key]?.skill ?? []);
    const equip = skillsOf(hero?.wearEquipMap, equipData.getMap(true));
    const chip = skillsOf(hero?.wearChipMap, chipData.getMap(true));
    const { _equipSkills, _chipSkills, _noEquip, _noChip } = this.$ui;
    _noEquip.active = !equip.length;
    _noChip.active = !chip.length;
    fillRows(
      _equipSkills,
      wornSkill,
      equip.map((skill) => ({ skill, isChip: false })),
    );
    fillRows(
      _chipSkills,
      wornSkill,
      chip.map((skill) => ({ skill, isChip: true })),
    );
  }
}

const section = (title: string, rows: string, none: string, left: number): Piece =>
  box('section', { left, top: 0, bottom: 0, width: 340 }, [
    heading(title, { left: 0, top: 0 }),
    text(none, { key: 'ui_noSkills', size: 18, top: 60, left: 0, right: 0, align: 'center', color: color.dim }),
    scrollArea('scroll', { left: 0, right: 0, top: 30, bottom: 0 }, column(rows, { width: 340, gap: 8, fit: true })),
  ]);

export default screen(torvikReformSkillPrePrefab, [
  popup('6_reform_10004', { width: 760, height: 480 }, [
    section('6_reform_10023', '_equipSkills', '_noEquip', 0),
    section('6_reform_10024', '_chipSkills', '_noChip', 372),
  ]),
]);

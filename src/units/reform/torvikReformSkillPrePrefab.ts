import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import wornSkill from './wornSkill.layout';

/** The skills that a unit has from its equipment and its chips: a reform may replace one of them. */
export class torvikReformSkillPrePrefab extends DataThor<string> {
  static override readonly className: string = 'torvikReformSkillPrePrefab';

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

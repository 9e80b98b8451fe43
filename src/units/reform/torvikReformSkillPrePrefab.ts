/*
 * Lists in two columns the skills of a unit's worn equipment and worn chips. Given the unit's
 * alias, show goes from the worn maps to the owned records, from those to skill numbers, and from
 * the numbers to config rows, which fillRows turns into cells.
 */
import chipRow from '../../equipment/chips/cardPreviewChipListItem';
import { AppMain } from '../../foundation/AppMain';
import { popup, scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, type Piece, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import equipRow from './torvikReformSkillPreEquipItem';

/** The skills that a unit has from its equipment and its chips. */
export class torvikReformSkillPrePrefab extends DataThor<string> {
  protected override show(idAlias: string): void {
    const { chipData, Config, equipData, heroData } = AppMain.Invoke;
    const hero = heroData.getMap(true)[idAlias];
    // The keys of the worn map pick the owned records. Nothing worn, or a key without a record,
    // adds no skill, while a skill found twice stays twice: records with [3, 5] and [5] give [3,
    // 5, 5].
    const skillsOf = (worn: object | undefined, owned: Record<string, { skill: number[] }>) =>
      Object.keys(worn ?? {}).flatMap((key) => owned[key]?.skill ?? []);
    // A skill without a config row becomes an empty array, which flatMap drops, so the lengths
    // tested below count only rows that can be drawn.
    const equip = skillsOf(hero?.wearEquipMap, equipData.getMap(true)).flatMap(
      (skill) => Config.get('equip_skill_desc')?.getRowFromColName('id', skill) ?? [],
    );
    // Chip rows are found by their skill column, not by id as for equipment.
    const chip = skillsOf(hero?.wearChipMap, chipData.getMap(true)).flatMap(
      (skill) => Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill) ?? [],
    );
    const { _equipSkills, _chipSkills, _noEquip, _noChip } = this.$ui;
    _noEquip.active = !equip.length;
    _noChip.active = !chip.length;
    fillRows(_equipSkills, equipRow, equip);
    fillRows(_chipSkills, chipRow, chip);
  }
}

const width = 360;

/**
 * The names given as rows and none are the ones that show reads from $ui, so both places must
 * change together.
 */
const section = (title: string, rows: string, none: string, place: { left: number } | { right: number }): Piece =>
  box('section', { ...place, top: 0, bottom: 0, width }, [
    heading(title, { left: 0, top: 0 }),
    text(none, { key: 'ui_noSkills', size: 18, top: 60, left: 0, right: 0, align: 'center', color: color.dim }),
    scrollArea('scroll', { left: 0, right: 0, top: 30, bottom: 0 }, column(rows, { width, gap: 8, fit: true })),
  ]);

export default screen(torvikReformSkillPrePrefab, [
  popup('6_reform_10004', { width: 800, height: 480 }, [
    section('6_reform_10023', '_equipSkills', '_noEquip', { left: 0 }),
    section('6_reform_10024', '_chipSkills', '_noChip', { right: 0 }),
  ]),
]);

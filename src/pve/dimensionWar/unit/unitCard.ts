import { AppMain } from '../../../foundation/AppMain';
import type { AttrMap } from '../../../units/power/attributes';
import type { DimensionWarUnit } from '../DimensionWarHelper';

/** Something that a unit wears, and its place there. */
interface Worn {
  pos: number;
  id: number;
  idAlias: string;
  strong?: number;
}

/** All that is shown of a unit, whoever it belongs to. */
export interface UnitCard extends Pick<DimensionWarUnit, 'id' | 'star' | 'level' | 'syncLevel' | 'combat'> {
  attr?: AttrMap;
  wearEquipMap?: Worn[] | Record<string, Worn>;
  wearChipMap?: Worn[] | Record<string, Worn>;
}

/** A unit of the run: of the player's own, all that it wears, too. */
export function cardOf(unit: DimensionWarUnit): UnitCard {
  const { heroData, equipData, chipData } = AppMain.Invoke;
  const own = heroData.getMap(true)[unit.idAlias];
  const worn = (map: Record<string, { pos: number }> = {}, thing: (key: string) => { id: number } | null | undefined) =>
    Object.entries(map).flatMap(([idAlias, { pos }]) => {
      const id = thing(idAlias)?.id;
      return id ? [{ ...thing(idAlias), id, idAlias, pos }] : [];
    });
  return {
    ...unit,
    attr: own?.attr,
    wearEquipMap: worn(own?.wearEquipMap, (key) => equipData.getDataByIdAlias(key)),
    wearChipMap: worn(own?.wearChipMap, (key) => chipData.getDataByIdAlias(key)),
  };
}

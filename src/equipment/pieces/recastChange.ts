/*
 * Works out and shows how much power would change if a waiting recast were saved. The two recast
 * functions each build the piece as it would be after saving, and gain compares it with the
 * present one by the same measure; showRecastChange then fills the pieces that recastChange laid
 * out. Nothing is written to the records: the saved piece is a new object.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Box, type Piece, picture, row, text } from '../../foundation/layout/pieces';
import type { Thor } from '../../foundation/ui/Thor';
import type { ChipRecord } from '../chips/chipData';
import type { EquipRecord } from '../equipData';

/** What saving a recast would change of the power. */
export const recastChange = (place: Box): Piece =>
  row('change', { width: 200, height: 30, gap: 6, justify: 'end', ...place }, [
    text('_gain', { size: 20, bold: true }),
    picture('_gainUp', '$bundleRes/public/img/arrow_green', { width: 18, height: 18 }),
    picture('_gainDown', '$bundleRes/public/img/arrow_red', { width: 18, height: 18 }),
  ]);

/** null: nothing waits to be saved. */
export function showRecastChange({ $ui }: Thor, gain: number | null): void {
  // null hides everything, while 0 keeps the text without an arrow, in the dim colour.
  $ui._gain.active = gain !== null;
  $ui._gainUp.active = gain !== null && gain > 0;
  $ui._gainDown.active = gain !== null && gain < 0;
  $ui._gain.$i18nLabel.init('6_torvik_10027', [gain !== null && gain > 0 ? `+${inThousands(gain)}` : (gain ?? 0)]);
  $ui._gain.$Label.color = gain ? (gain > 0 ? '#B9DF1B' : '#F43F69') : color.dim;
}

/** What saving the recast would change of its wearer's power; of the piece's own score while nobody wears it. */
export function equipRecastGain(equip: EquipRecord): number {
  const { equipData } = AppMain.Invoke;
  const { reloadAttr, reloadSkill, randomAttr, skill } = equip;
  // With two recast attributes and three present ones, the first two come from the recast and
  // slice(2) keeps the third. An empty reloadSkill leaves the present skills in place.
  const saved = {
    ...equip,
    // What strengthening has unlocked since the recast stays.
    randomAttr: [...reloadAttr, ...randomAttr.slice(reloadAttr.length)],
    skill: reloadSkill.length ? reloadSkill : skill,
  };
  return gain(equip, saved, 'equipMap', (one) => equipData.getDataByEquipData(one, one.attr, null));
}

export function chipRecastGain(chip: ChipRecord): number {
  // Here both lists are replaced whole: an empty reloadSkill counts as no skills, unlike with
  // equipment.
  const saved = { ...chip, attr: chip.reloadAttr, skill: chip.reloadSkill };
  return gain(
    chip,
    saved,
    'chipMap',
    (one) => AppMain.Invoke.chipData.getChipComBat([{ ...one }], null)[0].combat ?? 0,
  );
}

function gain<Piece extends EquipRecord | ChipRecord>(
  present: Piece,
  saved: Piece,
  map: 'equipMap' | 'chipMap',
  score: (piece: Piece) => number,
): number {
  const { heroData } = AppMain.Invoke;
  // With a wearer, the power of the whole unit is computed with just this piece swapped, under its
  // idAlias, which the saved copy shares. Without one, the piece's own score has to do.
  const wearer = heroData.getDataByIdAlias(present.toHeroIdAlias);
  const power = (piece: Piece) =>
    wearer ? heroData.combatWithGear(wearer, { [map]: { [piece.idAlias]: piece } }) : score(piece);
  // Both sides go through the same measure. A power of 5120 after saving against 5000 now gives
  // 120; a loss comes out negative.
  return power(saved) - power(present);
}

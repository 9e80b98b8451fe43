/*
 * Handles the life of chips in a player's bag: wearing, merging, recasting and breaking them up.
 * Requests name chips by alias, and the helpers below look them up and refuse those that are
 * missing, worn or locked where that matters. A worn chip is recorded twice, on the chip and in
 * the unit's wearChipMap, so both sides have to change together. Recasts are paid first and write
 * only to the reload fields, which a separate save moves into place. Luck per chip type and
 * research points are kept on the user.
 */
import { tactics_chip_config, tactics_chip_skill } from '../../content/tables/chips';
import { isChipPlaceOpen } from '../../src/equipment/chips/chipPlaces';
import { LEAST_CHIPS, MOST_CHIPS } from '../../src/equipment/merge/materials';
import type { ChipData } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take, times } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { layDown, ownedUnit } from '../units/ownedUnits';
import { chipRow, rollChip } from './gear';

const [settings] = tactics_chip_config;
const LUCKY_PICKS = 3;
const mostAtOnce = 500;

/** Tactical chips: worn, merged, recast and dismantled. */
export const chips = feature({
  'game.chipHandler.getList': ({ user }) => ({
    chipGrade: user.chipGrade ?? 0,
    chipLuckMap: user.chipLuckMap ?? {},
  }),

  'game.chipHandler.lock': (player, { chipId }) => {
    const chip = ownedChip(player, chipId);
    chip.lock = chip.lock ? 0 : 1;
    return {};
  },

  'game.chipHandler.wear': (player, { heroId, opType, chips }) => {
    for (const { chipId, pos } of chips) {
      // Any opType but 0 takes off, and a chip that this unit isn't wearing is passed over without
      // a refusal.
      if (opType === 0) wear(player, heroId, chipId, pos);
      else if (ownedChip(player, chipId).toHeroIdAlias === heroId) takeOff(player, chipId);
    }
    return {};
  },

  /** Two to five chips of one type may become the next better one; a failure earns research points. */
  'game.chipHandler.merge': (player, { chipIds }) => {
    // The set holds chip types, so a second entry means that types are mixed. An empty request
    // leaves type undefined, and the count check below refuses it before chipRow is asked.
    const [type, ...others] = new Set(chipIds.map((idAlias) => spareChip(player, idAlias).id));
    // Aliases are counted without repeats: the same chip sent twice gives 1 against a length of 2
    // and is refused, so no chip counts double.
    const count = new Set(chipIds).size;
    if (others.length || count !== chipIds.length || count < LEAST_CHIPS || count > MOST_CHIPS) {
      throw refuse(Code.notUsable);
    }
    const { next_id, merge_cost, merge_rate, merge_score } = chipRow(type);
    if (!next_id) throw refuse(Code.atItsLimit);
    take(player, merge_cost);
    // The chips are gone before the roll, whether it succeeds or not.
    for (const idAlias of chipIds) delete player.bag.chipMap[idAlias];
    // The rates are percentages listed from the smallest allowed count on: if that is 2, three
    // chips read merge_rate[1].
    const isWin = player.random.happens(merge_rate[count - LEAST_CHIPS] / 100);
    if (isWin) {
      give(player, [{ id: next_id, num: 1 }]);
      return { isWin };
    }
    return { isWin, ...research(player, merge_score * count) };
  },

  /** The result waits beside what the chip has, until it is saved or replaced by another one. */
  'game.chipHandler.reload': (player, { chipId }) => {
    const chip = ownedChip(player, chipId);
    const { lucky_ref_num } = chipRow(chip.id);
    const luck = luckOf(player, chip.id);
    // Luck belongs to the chip type, not to the single chip, and stops at lucky_ref_num. A type
    // with 0 there never gathers any.
    if (luck < lucky_ref_num) setLuck(player, chip.id, luck + 1);
    return recast(player, chip);
  },

  'game.chipHandler.luckReload': (player, { chipId, skills }) => {
    const chip = ownedChip(player, chipId);
    const { lucky_ref_num, lucky_skill_quality } = chipRow(chip.id);
    // The first test is needed because a luck of 0 isn't less than a lucky_ref_num of 0, which
    // would let types without lucky recasts through.
    if (!lucky_ref_num || luckOf(player, chip.id) < lucky_ref_num) throw refuse(Code.notActive);
    const picked = new Set(skills);
    const fits = tactics_chip_skill.filter(
      ({ skill, quality }) => picked.has(skill) && quality === lucky_skill_quality,
    );
    // Both counts matter: picks 5, 5, 7 have the right length, but the set keeps two of them and
    // so finds too few rows.
    if (skills.length !== LUCKY_PICKS || fits.length !== LUCKY_PICKS) throw refuse(Code.notUsable);
    setLuck(player, chip.id, 0);
    // One of the three picks, drawn by chance, is sure to be in the result; rollChip fills up the
    // rest.
    return recast(player, chip, player.random.some(skills, 1));
  },

  'game.chipHandler.reloadSave': (player, { chipId }) => {
    const chip = ownedChip(player, chipId);
    if (!chip.reloadAttr.length) throw refuse(Code.notUsable);
    // Emptying the reload fields also makes a second save of the same result fail the check above.
    Object.assign(chip, { attr: chip.reloadAttr, skill: chip.reloadSkill, reloadAttr: [], reloadSkill: [] });
    return { chipInfo: chip };
  },

  'game.chipHandler.dismantle': (player, { chipIds }) => {
    if (!chipIds.length || chipIds.length > mostAtOnce) throw refuse(Code.notUsable);
    const yields = chipIds.flatMap((idAlias) => {
      const { id } = spareChip(player, idAlias);
      // Deleting inside the loop makes an alias that is listed twice fail as not owned the second
      // time, so it yields only once.
      delete player.bag.chipMap[idAlias];
      return chipRow(id).dismantle;
    });
    return { rewards: give(player, yields) };
  },
});

function ownedChip({ bag }: Player, idAlias: string): ChipData {
  if (!Object.hasOwn(bag.chipMap, idAlias)) throw refuse(Code.notOwned);
  return bag.chipMap[idAlias];
}

/** One that may be used up: neither worn nor locked. */
function spareChip(player: Player, idAlias: string): ChipData {
  const chip = ownedChip(player, idAlias);
  if (chip.isWear || chip.lock) throw refuse(Code.inUse);
  return chip;
}

/** Puts a chip into its place, which whatever was there leaves; so does the chip the unit that wore it. */
function wear(player: Player, heroId: string, chipId: string, pos: number): void {
  const unit = ownedUnit(player, heroId);
  const chip = ownedChip(player, chipId);
  const { star, level, syncLevel } = unit;
  const isPlace = pos === 0 || pos === 1;
  // A unit lifted by the sync centre is measured by the higher of its two levels.
  if (!isPlace || !isChipPlaceOpen(configTables, pos, { star, level: Math.max(level, syncLevel) })) {
    throw refuse(Code.notActive);
  }
  // Both removals must come before the new entry is written. A chip that only changes its place on
  // the same unit would otherwise have its fresh entry deleted by takeOff.
  takeOff(player, chipId);
  for (const worn of Object.values(unit.wearChipMap)) if (worn.pos === pos) takeOff(player, worn.idAlias);
  unit.wearChipMap[chipId] = { idAlias: chipId, pos };
  chip.isWear = 1;
  chip.toHeroIdAlias = heroId;
}

function takeOff({ bag }: Player, chipId: string): void {
  const chip = bag.chipMap[chipId];
  // Nobody is found for a chip that isn't worn; it is then merely laid down.
  const wearer = bag.heroMap[chip.toHeroIdAlias];
  if (wearer) delete wearer.wearChipMap[chipId];
  layDown(chip);
}

/** Points that fill the measure become its reward; the rest counts on. */
function research(player: Player, points: number) {
  const { user } = player;
  const sum = (user.chipGrade ?? 0) + points;
  // With a score_max of 100, 80 points and 50 new ones make 130: one reward is given and 30 points
  // stay.
  const rewards = Math.floor(sum / settings.score_max);
  user.chipGrade = sum % settings.score_max;
  const sendFailReward = rewards ? give(player, times(settings.reward, rewards)) : undefined;
  return { chipGrade: user.chipGrade, ...(sendFailReward && { sendFailReward }) };
}

function recast(player: Player, chip: ChipData, settled?: number[]) {
  take(player, chipRow(chip.id).ref_expend);
  const { attr, skill } = rollChip(player.random, chip.id, settled);
  chip.reloadAttr = attr;
  chip.reloadSkill = skill;
  return { reloadAttr: attr, reloadSkill: skill };
}

function luckOf({ user }: Player, type: number): number {
  return user.chipLuckMap?.[type] ?? 0;
}

function setLuck({ user }: Player, type: number, count: number): void {
  user.chipLuckMap = { ...user.chipLuckMap, [type]: count };
}

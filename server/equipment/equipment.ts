/*
 * Raises equipment by using up items and spare pieces, and rolls new secondary attributes and
 * skills for it. Strengthening gathers experience from what is fed in, charges a price for it,
 * raises the piece and then opens whatever the new level allows. Recasting only fills the reload
 * fields; saving copies them over the current values and empties them, which marks that nothing is
 * waiting any more.
 */
import { equip_config } from '../../content/tables/equipment';
import {
  expOfEquip,
  levelCapOf,
  strengthened,
  strengtheningItems,
  strengtheningPrice,
} from '../../src/equipment/forge/strengthening';
import type { EquipData, ItemEntry } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { equipRow, rollEquipSkill, rollSubAttributes } from './gear';

const [settings] = equip_config;
const itemExp = new Map(strengtheningItems(configTables).map(({ id, exp }) => [id, exp]));

/** Locking, strengthening and recasting of equipment. */
export const equipment = feature({
  'game.equipHandler.lockEquip': (player, { equipId }) => {
    const equip = ownedEquip(player, equipId);
    equip.lock = equip.lock ? 0 : 1;
    return {};
  },

  'game.equipHandler.strong': (player, { equipId, cost }) => {
    const equip = ownedEquip(player, equipId);
    // Checked before the loop, which uses up items and pieces as it goes.
    if (equip.strong >= levelCapOf(configTables, equip.id)) throw refuse(Code.atItsLimit);
    let exp = 0;
    for (const { id, num } of cost) {
      // The ids in cost are of two kinds: one found in itemExp is an item with a number, and any
      // other is taken as the alias of a piece of equipment.
      const ofItem = itemExp.get(Number(id));
      if (ofItem) exp += ofItem * takeItem(player, { id: Number(id), num });
      else exp += feed(player, equipId, String(id));
    }
    if (!exp) throw refuse(Code.notUsable);
    // The price has to be worked out while the piece still has its old level and experience.
    const price = strengtheningPrice(configTables, equip, exp);
    if (price.num) take(player, [price]);
    Object.assign(equip, strengthened(configTables, equip, exp));
    // Comes after the assignment, since it compares the level just reached with the limits.
    unlock(player, equip);
    return {};
  },

  /** The result waits beside what the piece has, until it is saved or replaced by another one. */
  'game.equipHandler.reloadEquip': (player, { equipAlias, isLock }) => {
    const equip = ownedEquip(player, equipAlias);
    if (equip.strong < settings.recast_openlev || !equip.randomAttr.length) throw refuse(Code.notActive);
    // Asking for the lock on a piece without a skill costs nothing extra.
    const keepsSkill = isLock && equip.skill.length > 0;
    take(player, [...equipRow(equip.id).recast_cost, ...(keepsSkill ? settings.lockskill_item : [])]);
    const { random } = player;
    // As many attributes are rolled as the piece has now. The present ones aren't passed on, so
    // they may turn up again.
    equip.reloadAttr = rollSubAttributes(random, equip.id, equip.randomAttr.length);
    if (keepsSkill) equip.reloadSkill = [...equip.skill];
    else equip.reloadSkill = equip.skill.length ? rollEquipSkill(random, equip.id) : [];
    const { reloadAttr, reloadSkill } = equip;
    return { reloadAttr, reloadSkill };
  },

  'game.equipHandler.reloadEquipSave': (player, { equipAlias }) => {
    const equip = ownedEquip(player, equipAlias);
    if (!equip.reloadAttr.length) throw refuse(Code.notUsable);
    // What strengthening has unlocked since the recast stays.
    equip.randomAttr = [...equip.reloadAttr, ...equip.randomAttr.slice(equip.reloadAttr.length)];
    // An empty result leaves the skill alone, so one that was unlocked after the recast isn't
    // lost.
    if (equip.reloadSkill.length) equip.skill = equip.reloadSkill;
    equip.reloadAttr = [];
    equip.reloadSkill = [];
    const { reloadAttr, reloadSkill, randomAttr, skill } = equip;
    return { reloadAttr, reloadSkill, randomAttr, skill };
  },
});

function ownedEquip({ bag }: Player, idAlias: string): EquipData {
  if (!Object.hasOwn(bag.equipMap, idAlias)) throw refuse(Code.notOwned);
  return bag.equipMap[idAlias];
}

function takeItem(player: Player, price: ItemEntry): number {
  // Written as a negation so that NaN is refused along with zero and negative numbers.
  if (!(price.num > 0)) throw refuse(Code.notUsable);
  take(player, [price]);
  return price.num;
}

/** Uses a spare piece up; one that is worn or locked stays. */
function feed(player: Player, target: string, idAlias: string): number {
  const fodder = ownedEquip(player, idAlias);
  // A piece can't be fed to itself. One listed twice is refused as not owned the second time,
  // because the first use deleted it.
  if (fodder.isWear || fodder.lock || idAlias === target) throw refuse(Code.inUse);
  delete player.bag.equipMap[idAlias];
  return expOfEquip(configTables, fodder);
}

/** Secondary attributes and the skill come with the strengthening level. */
function unlock({ random }: Player, equip: EquipData): void {
  const { second_num, skill_group } = equipRow(equip.id);
  const limits = [settings.first_attr_limit, settings.second_attr_limit];
  // second_num caps how many limits count. With 2 of them and a level between the first and second
  // limit, one attribute is open.
  const open = limits.slice(0, second_num).filter((level) => equip.strong >= level).length;
  // Only the difference is rolled, so calling this again at the same level adds nothing, and a
  // jump past both limits adds two at once.
  const missing = open - equip.randomAttr.length;
  if (missing > 0) {
    equip.randomAttr = [...equip.randomAttr, ...rollSubAttributes(random, equip.id, missing, equip.randomAttr)];
  }
  if (skill_group && !equip.skill.length && equip.strong >= settings.skill_limit) {
    equip.skill = rollEquipSkill(random, equip.id);
  }
}

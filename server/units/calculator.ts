import { mapValues } from 'es-toolkit';
import { equipMainAttributes } from '../../src/equipment/powerScore';
import { featsOf, specialBonus } from '../../src/fleet/pilots/specialBonus';
import { HeroCalculator } from '../../src/units/power/HeroCalculator';
import { allFeatsOf, arePilotsOpen } from '../fleet/pilotRules';
import { syncOf } from '../fleet/syncRecord';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';

type Owner = Pick<Player, 'user' | 'bag' | 'now'> & { own?: { guildLevel?: number } };

/** Attributes and combat power of a player's units, by the rules that the client shows them with. */
export function calculatorFor({ user, bag, own, now }: Owner): HeroCalculator {
  const { titleMap, reformData, atlasData, commandKnowledgeData, heroFettersData } = user;
  return new HeroCalculator(configTables, {
    serverTime: now,
    guildLevel: own?.guildLevel ?? 0,
    syncLinkLevel: syncOf({ user }).linkLevel,
    isPilotOpen: arePilotsOpen(user),
    pilotMap: bag.pilotMap,
    pilotBonus: (pilot) => specialBonus(configTables, pilot, allFeatsOf(user)),
    bonds: heroFettersData?.starActiveCountMap ?? {},
    equipMap: mapValues(bag.equipMap, (equip) => ({ ...equip, attr: equipMainAttributes(configTables, equip) })),
    chipMap: bag.chipMap,
    titleMap,
    reformData,
    atlasData,
    commandKnowledgeData,
  });
}

/** Everything beside the units that the calculator reads: as long as these parts are the same, so are its results. */
export const accountOf = ({ user, bag, own, now }: Owner): unknown[] => [
  ...[user.reformData, user.atlasData, user.commandKnowledgeData, user.heroFettersData, user.titleMap],
  // Titles end by themselves.
  Object.values(user.titleMap ?? {}).filter((end) => end > now).length,
  ...[own?.guildLevel ?? 0, syncOf({ user }).linkLevel, arePilotsOpen(user)],
  ...[bag.pilotMap, bag.equipMap, bag.chipMap],
  ...[...Object.values(featsOf(user)), user.virtualDrillData, user.pveFortData, user.pveRiftData],
];

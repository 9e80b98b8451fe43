/*
 * Feeds the calculator shared with the client from a player's record and bag. Equipment gets its
 * main attributes worked out on the way, and missing bonds become an empty map.
 */
import { mapValues } from 'es-toolkit';
import { equipMainAttributes } from '../../src/equipment/powerScore';
import { specialBonus } from '../../src/fleet/pilots/specialBonus';
import { HeroCalculator } from '../../src/units/HeroCalculator';
import type { Player } from '../players/Player';
import { allDeedsOf, arePilotsOpen } from './pilots';
import { syncOf } from './sync';
import { configTables } from './tables';

/**
 * Without `own` the guild level counts as 0.
 */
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
    // Deeds are gathered at each call, whereas sync level and `isPilotOpen` are fixed here: after
    // a level-up, build a new calculator.
    pilotBonus: (pilot) => specialBonus(configTables, pilot, allDeedsOf(user)),
    bonds: heroFettersData?.starActiveCountMap ?? {},
    equipMap: mapValues(bag.equipMap, (equip) => ({ ...equip, attr: equipMainAttributes(configTables, equip) })),
    chipMap: bag.chipMap,
    titleMap,
    reformData,
    atlasData,
    commandKnowledgeData,
  });
}

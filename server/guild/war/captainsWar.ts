import { guildWarHold } from '../../../content/tables/guild';
import { WarStatus } from '../../../src/guild/war/season';
import { teamKey, type WarSide } from '../../../src/guild/war/WarRecord';
import { Random } from '../../battle/Random';
import type { Captain } from '../../captains/Captain';
import { guildOf } from '../../captains/guilds';
import type { Hand } from '../../Hand';
import { captainsIn, guilds } from '../Guild';
import { assault, enlist, type Fielded, teamByKey } from './warFight';
import { type KeptMap, teamsAt } from './warMap';

/** So many captains of each guild take up a place an hour, until their strongholds are kept. */
const placedAnHour = 2;
/** Each of the strongholds keeps as many teams of captains as it has rooms, less the last one for players. */
const keptFree = 1;

/** An hour of the captains' war: they fill what is theirs, and one of each guild attacks. */
export async function letCaptainsFight(hand: Hand, map: KeptMap, at: number, status: number): Promise<void> {
  for (const side of Object.keys(map.sides).map(Number)) {
    const chance = Random.of('guildWar', map.sides[side].guildId, at);
    const free = captainsOf(hand, map.sides[side]).filter(({ userId }) => {
      const team = map.teams[teamKey(userId, 1)];
      return !team || (!team.hold && team.backAt <= at);
    });
    const chosen = chance.some(free, placedAnHour + 1);
    const own = guildWarHold.filter(({ id }) => map.holds[id].owner === side);
    for (const { userId } of chosen.slice(0, placedAnHour)) {
      const open = own.filter(({ id, room }) => teamsAt(map, id).length < room - keptFree);
      const key = teamKey(userId, 1);
      const fielded = open.length ? await teamByKey(hand, key) : undefined;
      if (!fielded) continue;
      // Captains do what their commanders say.
      Object.assign(enlist(map, key, side, fielded), { hold: chance.some(open, 1)[0].id, entrusted: true });
    }
    const attacker = chosen[placedAnHour];
    if (status === WarStatus.war && attacker) await attack(hand, map, side, attacker.userId, at, chance);
  }
}

/** Nobody but captains is in a guild that isn't kept. */
function captainsOf(hand: Hand, { guildId, gameId }: WarSide): Captain[] {
  const kept = hand.shared.look(guilds, guildId);
  if (kept) return kept.isOver ? [] : captainsIn(hand, kept);
  return hand.game.captains.crewOf(gameId).filter((captain) => guildOf(captain) === guildId);
}

/** Rather where few stand. */
async function attack(hand: Hand, map: KeptMap, side: number, userId: number, at: number, chance: Random) {
  const foes = guildWarHold.filter(({ id }) => map.holds[id].owner !== side);
  const strength = (id: number) => teamsAt(map, id).length + map.holds[id].machines;
  const [target] = chance.some(foes, 4).sort((a, b) => strength(a.id) - strength(b.id));
  const key = teamKey(userId, 1);
  const fielded: Record<string, Fielded | undefined> = {};
  if (!target) return;
  for (const one of [key, ...teamsAt(map, target.id)]) fielded[one] = await teamByKey(hand, one);
  const own = fielded[key];
  if (!own) return;
  enlist(map, key, side, own);
  assault({ now: at, random: chance, game: hand.game }, map, key, target.id, fielded);
}

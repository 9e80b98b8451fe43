import { clamp } from 'es-toolkit';
import { baseStarOf } from '../../content/cast';
import { player_upgrade } from '../../content/tables/fleet';
import { honorConfig } from '../../content/tables/social';
import type { PlayerRecord } from '../players/PlayerRecord';
import { type Captain, topLevel } from './Captain';
import { seasoned } from './units';

/** From this level on players have a carrier to train, and ranks to rise in. */
export const trained = 12;

/** From this level on captains wear a title. */
const honoured = 40;

const faces = 6;
/** Plain, of the arena, of the guild. */
const frames = 3;
const titles = honorConfig.filter(({ time }) => !time).map(({ id }) => id);

/** The first step up comes with the carrier, the others as far as a player's star charts go. */
export const rankAt = (level: number) =>
  level < trained ? 1 : clamp(Math.floor(level / 12), 2, player_upgrade.length);

/** Name, looks and rank: what others see in passing. */
export function profileOf(captain: Captain, level: number): PlayerRecord['user'] {
  const { userId, nickname, home } = captain;
  const chance = captain.chance('looks');
  const of = (count: number) => Math.floor(chance.next() * count);
  const face = 1 + of(faces);
  const isSeasoned = level >= seasoned;
  // Many show one of their best units instead of their face.
  const unit = isSeasoned && chance.happens(0.6) && captain.favourites().find(({ id }) => baseStarOf(id) > 3);
  const picture = String(unit ? unit.id : face);
  return {
    userId,
    uid: `captain ${userId}`,
    gameId: home.gameId,
    nickname,
    // The first two faces are a woman's and a man's.
    gender: String(face <= 2 ? face : 1 + of(2)),
    flag: picture,
    bust: picture,
    headFrame: isSeasoned ? 1 + of(frames) : 1,
    title: level >= honoured ? titles[of(titles.length)] : 0,
    level: Math.min(topLevel, level),
    userStep: rankAt(level),
    vip: 0,
    guildId: 0,
    createTime: home.opening,
    bCreateRole: 1,
  };
}

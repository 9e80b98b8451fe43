/*
 * Works out what the plate of each room has to say: a line about its state, a badge for what
 * waits, and for the cellar the share of life left. The entries are functions that read the guild,
 * adventure, boss and war data when called, so the hall gets current values by calling them again.
 * Where several things wait, the later condition in a list wins.
 */
import { AppMain } from '../../foundation/AppMain';
import { currentAdventure, enemies, isAdventureOpen } from '../adventure/adventureState';
import { guardsDown } from '../adventure/board';
import { guildAdventureData } from '../adventure/guildAdventureData';
import { currentBoss, lifeLeft, unitOf } from '../boss/bossState';
import { addedLevels } from '../lab/groups';
import { barrier } from '../war/gate';
import { periodNames } from '../war/warRows';
import { currentSeason } from '../war/warState';
import type { RoomState } from './guildRoom';
import type { RoomName } from './places';

/** The last of the conditions that are met has the word. */
const badge = (...words: [isMet: unknown, key: string][]): string | null =>
  words.filter(([isMet]) => Boolean(isMet)).at(-1)?.[1] ?? null;

const store = () => AppMain.Invoke.guildData;

function dockState(): RoomState['state'] {
  // Without a current adventure both defaults apply, so an open dock counts the guards with no
  // hits.
  const { clearedAt = 0, hits = {} } = currentAdventure() ?? {};
  // The lock comes first: until the adventure is open, the level that unlocks it is shown whatever
  // else is known.
  if (!isAdventureOpen()) return ['9_guild_41', [guildAdventureData.getInstance().getAdventureUnlockLv()]];
  return clearedAt ? ['9_guild_26'] : ['guild_raidGuards', [guardsDown(enemies(), hits)]];
}

/** What the plate of each room says. */
export const roomStates: Record<RoomName, () => Omit<RoomState, 'enter'>> = {
  // Requests count only for positions up to 2. If a request and a box wait together, the box has
  // the word, as it comes last.
  council: () => ({
    state: ['7_guild9', [store().getData()?.level ?? 1]],
    badge: badge(
      [store().getOwnPosition() <= 2 && store().getRed(), '7_guild8'],
      [store().getBuildRed(), '7_guild56'],
      [store().getActiveBoxRed(), '7_guild201'],
    ),
  }),
  gifts: () => ({
    badge: badge([store().getLucketGiftsRed(), '7_guild27'], [store().getGiftsRed(), '7_guild7']),
  }),
  office: () => ({
    badge: badge(
      [store().getInteriorGoRed(), '7_guild203'],
      [store().getInteriorRed(), '7_guild201'],
      [store().getInteriorUpRed(), '7_guild202'],
    ),
  }),
  lab: () => ({ state: ['guild_labLevel', [addedLevels()]] }),
  shop: () => ({}),
  // Without a boss the state is empty, which also hides the bar because `share` is undefined.
  cellar: () => {
    const boss = currentBoss();
    if (!boss) return {};
    return {
      state: [AppMain.Invoke.Card.GetNameById(unitOf(boss))],
      badge: badge([store().getBossRed(), '7_guild55']),
      share: lifeLeft(boss),
    };
  },
  dock: () => ({
    state: dockState(),
    badge: badge([store().getAdventureChallengeRed(), '9_guild_62'], [store().getAdventureBoxRed(), '9_guild_61']),
  }),
  // Any barrier takes the line from the name of the season's current period.
  war: () => ({
    state: [barrier() ? '4_wish47' : periodNames[currentSeason().status]],
    badge: badge(
      [store().getWarRed(), '7_guild155'],
      [store().getWarSignUpRed(), '7_guild163'],
      [store().getWaringRed(), '7_guild189'],
    ),
  }),
  twisted: () => ({}),
  bounties: () => ({}),
};

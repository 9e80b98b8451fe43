import { pvp_qualifying_challenge } from '../../content/tables/arena';
import type { PvpBattleRecord } from '../../src/net/protocol';
import type { QualifyingData } from '../../src/pvp/qualifying/QualifyingData';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { sendBoxes } from '../social/letters';

/** What the server keeps of a player's way up the ladder. */
export interface ClimberRecord {
  /** Whose places are offered, and whose the fight that runs is about. */
  offered: number[];
  against?: number;
  /** The place that it is about. */
  stake?: number;
  /** The best place ever, by group. */
  best: Record<number, number>;
  /** The newest first; `visits` counts the attacks that the player hasn't read of. */
  reports: PvpBattleRecord[];
  visits: number;
  /** The start of the last game day on which somebody tried to take the place. */
  triedOn: number;
}

/** To be changed freely. */
export function climberOf({ own, calendar, now }: Player): ClimberRecord {
  own.climber ??= { offered: [], best: {}, reports: [], visits: 0, triedOn: calendar.startOf('day', now) };
  return own.climber;
}

/** This week's; it begins anew by itself. */
export function weekOf(player: Player): QualifyingData {
  const { user, calendar, now } = player;
  const season = calendar.startOf('week', now);
  const data = user.pvpQualifyingData;
  if (data?.season !== season) {
    const { battleCount = 0, battleCountRewardMap = {} } = data ?? {};
    sendBoxes(player, pvp_qualifying_challenge, battleCount, (count) => count in battleCountRewardMap);
    user.pvpQualifyingData = { season, battleCount: 0, battleCountRewardMap: {} };
  }
  return user.pvpQualifyingData as QualifyingData;
}

// The client counts what can be claimed.
atNewDay((player) => {
  if (player.user.pvpQualifyingData) weekOf(player);
});

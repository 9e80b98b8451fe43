import { chunk, groupBy, meanBy, orderBy } from 'es-toolkit';
import { letterOf } from '../../../content/letters';
import { guildWarHold, guildWarPersonal, guildWarReward } from '../../../content/tables/guild';
import { nextPeriod, seasonAt, tiers, WarStatus } from '../../../src/guild/war/season';
import type { WarSide } from '../../../src/guild/war/WarRecord';
import { bandAt } from '../../../src/rank/bands';
import { moment } from '../../Agenda';
import type { Hand } from '../../Hand';
import { type Award, award } from '../../social/titles';
import { changeGuild } from '../changeGuild';
import {
  captainAtHead,
  earnersOf,
  type Guild,
  guilds,
  LogType,
  leaderOf,
  memberIds,
  membersOfWeek,
  noteIn,
  placesBy,
  playersIn,
} from '../Guild';
import { guildsOn } from '../guilds';
import { serversAround } from '../neighbours';
import { prize } from '../prizes';
import { letCaptainsFight } from './captainsWar';
import { signUp, tierOf } from './warData';
import { earn } from './warFight';
import { changeMap, type KeptMap, mayFight, warMaps, warStateOf } from './warMap';

const hour = 3_600_000;
const guildsOnMap = 4;

const mapsOf = ({ shared }: Hand, season: number): Readonly<KeptMap>[] =>
  [...shared.lookAll(warMaps).values()].filter((map) => map.season === season);

const withPlayers = ({ shared }: Hand): Guild[] =>
  ([...shared.lookAll(guilds).values()] as Guild[]).filter((guild) => !guild.isOver && playersIn(guild).length > 0);

/** From then on nobody could fight in a season any more: one that the server slept through until then isn't fought. */
const lastChance = (hand: Hand, at: number): number => seasonAt(hand.calendar, at).periods.at(-1)!.from;

/** Every full hour strongholds pay, and captains move. */
moment(
  'guildWarHours',
  (after) => after - (after % hour) + hour,
  async (hand, at) => {
    // What ends with this hour still belongs to the period before.
    const { start, status } = seasonAt(hand.calendar, at - 1);
    const maps = status === WarStatus.garrison || status === WarStatus.war ? mapsOf(hand, start) : [];
    if (!maps.length) return Math.min(hand.now, nextPeriod(hand.calendar, at - 1));
    for (const { id } of maps) {
      await changeMap(hand, id, async (map) => {
        if (status === WarStatus.war) payHour(map);
        await letCaptainsFight(hand, map, at - 1, status);
      });
    }
    return at;
  },
);

function payHour(map: KeptMap): void {
  for (const { id, points } of guildWarHold) {
    const { owner } = map.holds[id];
    if (owner >= 0) map.sides[owner].points += points;
  }
  for (const team of Object.values(map.teams)) if (team.hold) earn(map, team, 1);
}

/** Guilds that captains lead sign up at once, or at the last moment if players have come or they have grown up since. */
moment(
  'guildWarSignUps',
  (after, calendar) => nextPeriod(calendar, after),
  async (hand, at) => {
    const { start, end, status } = seasonAt(hand.calendar, at);
    if (status > WarStatus.garrison || hand.now >= lastChance(hand, at)) return end - 1;
    for (const { guildId, war } of withPlayers(hand)) {
      if (war?.season === start) continue;
      await changeGuild(hand, guildId, (guild) => {
        if (!captainAtHead(hand, guild) || !mayFight(hand, guild)) return;
        // Captains give the seats to whoever asks first, for a season.
        signUp(guild, start).commanders = [];
      });
    }
    return at;
  },
);

/** A new period: maps are drawn, fought over, and paid for. */
moment(
  'guildWarPeriods',
  (after, calendar) => nextPeriod(calendar, after),
  async (hand, at) => {
    const { start, end, status } = seasonAt(hand.calendar, at);
    if (status === WarStatus.signUp && hand.now >= lastChance(hand, at)) return end - 1;
    if (status === WarStatus.signUp) await clear(hand, start);
    if (status === WarStatus.garrison) await draw(hand, start, at);
    if (status === WarStatus.results) for (const map of mapsOf(hand, start)) await settle(hand, map);
    return at;
  },
);

/** Once that is done, everybody hears of it; of periods that the server slept through only the last one, when its map is there. */
moment(
  'guildWarNews',
  (after, calendar) => nextPeriod(calendar, after),
  (hand, at) => {
    if (nextPeriod(hand.calendar, at) <= hand.now) return;
    for (const guild of withPlayers(hand)) {
      const gvgData = warStateOf(hand, guild);
      hand.tellOthers(playersIn(guild), 'on_gvg_data', { gvgData });
      hand.tellOthers(playersIn(guild), 'on_gvg_change', { status: gvgData.status });
    }
  },
);

/** Old maps go. */
async function clear(hand: Hand, start: number): Promise<void> {
  for (const { id, season } of hand.shared.lookAll(warMaps).values()) {
    if (season !== start) await hand.shared.remove(warMaps, id);
  }
}

/** Four guilds of a tier share a map; where players' guilds are missing, captains' take their places. */
async function draw(hand: Hand, start: number, at: number): Promise<void> {
  const taking = withPlayers(hand).filter(({ war }) => war?.season === start);
  const neighbours = (guild: Guild) =>
    serversAround(hand, guild.gameId)
      .sort((a, b) => a - b)
      .join();
  for (const [servers, around] of Object.entries(groupBy(taking, neighbours))) {
    const others = guildsOn(hand, servers.split(',').map(Number)).filter((guild) => !playersIn(guild).length);
    for (const [tier, group] of Object.entries(groupBy(around, (guild) => String(tierOf(guild))))) {
      for (const players of chunk(group, guildsOnMap)) {
        const near = orderBy(others, [(one) => Math.abs(tierOf(one) - Number(tier)), 'guildId'], ['asc', 'asc']);
        const chosen = [...players, ...near.slice(0, guildsOnMap - players.length)];
        for (const one of chosen) if (others.includes(one)) others.splice(others.indexOf(one), 1);
        const map = newMap(hand, start, Number(tier), chosen);
        map.id = await hand.shared.create(warMaps, map);
        // The first captains are there when the gates open.
        await letCaptainsFight(hand, map, at, WarStatus.garrison);
      }
    }
  }
}

function newMap({ game }: Hand, season: number, tier: number, taking: Guild[]): KeptMap {
  const levels = taking.flatMap((guild) => memberIds(guild).map((userId) => game.briefs.get(userId)?.level ?? 1));
  const sides = taking.map(({ guildId, gameId, name, flag }, side) => [
    side,
    { guildId, gameId, name, flag, points: 0 },
  ]);
  const holds = guildWarHold.map(({ id, home, machines }) => {
    const owner = home < taking.length ? home : -1;
    return [id, { owner, machines: owner < 0 ? machines : 0 }];
  });
  return {
    id: 0,
    season,
    tier,
    level: Math.round(meanBy(levels, (level) => level)),
    sides: Object.fromEntries(sides),
    holds: Object.fromEntries(holds),
    teams: {},
    personal: {},
    wounds: {},
    reports: [],
  };
}

const tierPoints = [100, 60, 30, 10];
const leaderShare = 1.2;

/** A frame for everybody of the best guild. */
export const warAward = (place: number): Award | undefined => (place === 1 ? { frame: 3 } : undefined);

/** The best guild goes up, the last one down. One that has ended takes nobody's place: it stands behind them. */
async function settle(hand: Hand, map: Readonly<KeptMap>): Promise<void> {
  await hand.shared.hold();
  const isOver = ({ guildId }: WarSide) => hand.shared.look(guilds, guildId)?.isOver ?? false;
  const places = orderBy(Object.values(map.sides), [isOver, 'points', 'guildId'], ['asc', 'desc', 'asc']);
  for (const [index, { guildId }] of places.entries()) {
    const kept = hand.shared.look(guilds, guildId) as Guild | undefined;
    if (!kept || !playersIn({ members: membersOfWeek(kept) }).length) continue;
    paySeason(hand, map, kept, index + 1);
    if (kept.isOver) continue;
    await changeGuild(hand, guildId, (guild) => {
      const war = guild.war ?? signUp(guild, map.season);
      const step = index === 0 ? 1 : index === guildsOnMap - 1 ? -1 : 0;
      war.tier = Math.max(1, Math.min(tiers, war.tier + step));
      war.points += tierPoints[index];
      noteIn(guild, hand, LogType.warOver);
    });
  }
}

/** Whoever came after the maps were drawn, and hasn't fought for this guild, isn't paid. */
function paySeason(hand: Hand, map: Readonly<KeptMap>, guild: Guild, place: number): void {
  const drawnAt = seasonAt(hand.calendar, map.season).periods.find(({ status }) => status === WarStatus.garrison)!.from;
  const fighters = placesBy(hand, map.personal);
  const row = guildWarReward.find(({ tier, min_rank }) => tier === map.tier && min_rank === place)!;
  const { foughtFor = {}, personal } = map;
  const hasFought = (one: number) => one in personal && (foughtFor[one]?.includes(guild.guildId) ?? true);
  for (const userId of earnersOf(guild, drawnAt, hasFought)) {
    const share = leaderOf(guild) === userId || guild.war?.commanders.includes(userId) ? leaderShare : 1;
    const reward = [
      ...row.reward.map(({ id, num }) => ({ id, num: Math.round(num * share) })),
      ...(bandAt(guildWarPersonal, fighters.indexOf(userId) + 1)?.reward ?? []),
    ];
    hand.send(userId, prize, { name: 'war', week: map.season, format: letterOf('guild_war'), params: [place], reward });
    const honour = warAward(place);
    if (honour) hand.send(userId, award, honour);
  }
}

/*
 * Logs one player in, swaps the record in that player's seat for a much bigger one, and then takes
 * the median time of two kinds of request. The swap has to come after the login, which creates the
 * seat, and before the first measurement.
 */
import { itemEquip } from '../../content/tables/equipment';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import type { Message, RouteName } from '../../src/net/protocol';
import { FreshServer } from './FreshServer';
import { atMost, type Figure, median } from './figures';

const units = 850;
const pieces = 2000;
const rounds = 31;

/** What a small request of a player with a big bag costs the server. */
export async function requests(): Promise<Figure[]> {
  const server = await FreshServer.open();
  await server.time('connector.entryHandler.login', { uid: 'collector', gameId: 101 });
  await server.time('game.testHandler.giveItems', { items: [{ id: itemEquip[0].id, num: 1 }] });
  const [collector] = server.game.playersOnline();
  const seat = server.game['seats'].get(collector)!;
  // `grown` works on a clone, so the seat must be given the result; the unit locked below is then
  // read from this new record.
  seat.record = grown(seat.record);
  const [unit] = Object.values(seat.record.bag.heroMap);

  const cost = async <R extends RouteName>(route: R, message: (round: number) => Message<R>) => {
    const times: number[] = [];
    // Each request is awaited before the next one starts, so their times don't overlap. The round
    // goes into the message, which gives the note a new value each time.
    for (let round = 0; round < rounds; round++) {
      times.push(await server.time(route, message(round)));
    }
    return median(times);
  };
  const figures = [
    atMost(
      6,
      ' ms',
      'a request that changes a note of a player with 850 units',
      await cost('game.userHandler.setClientData', (round) => ({ data: { round } })),
    ),
    atMost(
      12,
      ' ms',
      'one that changes a unit',
      await cost('game.heroHandler.lockHero', () => ({ heroId: unit.idAlias })),
    ),
  ];
  await server.close();
  return figures;
}

/** The same things again and again. */
function grown(record: PlayerRecord): PlayerRecord {
  const { bag, ...others } = structuredClone(record);
  // The map needs at least one entry to copy from. With 3 known entries, copy 4 is a clone of
  // number 1 under the key `more4`, and its `idAlias` is set to the same text so that key and
  // record agree.
  const more = <T extends object>(map: Record<string, T>, count: number): Record<string, T> => {
    const known = Object.values(map);
    const copy = (i: number) => [`more${i}`, { ...structuredClone(known[i % known.length]), idAlias: `more${i}` }];
    return { ...map, ...Object.fromEntries(Array.from({ length: count }, (_, i) => copy(i))) };
  };
  return {
    ...others,
    bag: {
      ...bag,
      heroMap: more(bag.heroMap, units),
      equipMap: more(bag.equipMap, pieces),
    },
  };
}

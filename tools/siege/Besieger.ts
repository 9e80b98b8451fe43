/*
 * Stands in for a game client within the game's own process. Orders go out through ask(), and what
 * the game pushes back reaches push(), which keeps two pictures of the player: user, and bag with
 * its lists turned into maps. Login pushes replace them and change pushes merge into them, so
 * login() has to come before strayParts(), which compares both with the game's record.
 */
import { isEqual, keyBy } from 'es-toolkit';
import type { Game } from '../../server/Game';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import type { Client } from '../../server/Seats';
import { mergeData } from '../../src/data/mergeData';
import { checkPush, type NetReply, type RouteName } from '../../src/net/protocol';

type Lists = Record<string, Record<string, unknown>[]>;

/** A client without a screen: it merges what it hears, as the real one does. */
export class Besieger implements Client {
  userId?: number;
  isOpen = true;
  user: object = {};
  bag: object = {};
  readonly faults: string[] = [];
  /** Never says that it has heard of its orders. */
  isDeaf = false;

  constructor(
    readonly game: Game,
    readonly uid: string,
    private readonly gameId = 1,
  ) {}

  /**
   * The JSON copy drops undefined fields and shares no object with the sender, so merging here
   * can't change the server's data. A push of the wrong form is noted in faults but still taken
   * in.
   */
  push: Client['push'] = (name, sent, onReceived) => {
    if (!this.isDeaf) onReceived?.();
    const fault = checkPush(name, sent);
    if (fault) this.faults.push(`${name} doesn't fit: ${fault}`);
    const body = JSON.parse(JSON.stringify(sent));
    if (name === 'on_login_data') this.user = body.userData;
    if (name === 'on_login_other_data') this.bag = asMaps(body.bagData);
    if (name === 'on_user_change') mergeData(this.user, body);
    if (name === 'on_bag_change') mergeData(this.bag, body);
  };

  kick(): void {}

  ask(route: RouteName, message: object): Promise<NetReply> {
    return new Promise((resolve) => void this.game.request(this, route, message as never, resolve, 'siege'));
  }

  login(): Promise<NetReply> {
    return this.ask('connector.entryHandler.login', { uid: this.uid, gameId: this.gameId });
  }

  async record(): Promise<PlayerRecord> {
    return (await this.game.recordOf(this.userId!)) as PlayerRecord;
  }

  /** Where the client's state isn't the server's. */
  async strayParts(): Promise<string[]> {
    const { user, bag } = JSON.parse(JSON.stringify(await this.record()));
    return [...strays(this.user, user), ...strays(this.bag, bag)];
  }
}

function strays(seen: object, kept: object): string[] {
  const [here, there] = [seen, kept] as Record<string, unknown>[];
  // Keys of both sides count: { a: 1 } against { a: 1, b: 2 } gives ['b']. A difference deeper
  // down is told by its top key alone.
  return [...new Set([...Object.keys(here), ...Object.keys(there)])].filter((key) => !isEqual(here[key], there[key]));
}

/** The bag as the login brings it, in maps. */
function asMaps({ heroList, equipList, chipList, pilotList, reinforceList, propList, ...rest }: Lists) {
  const heroes = heroList.map(({ wearEquipList, wearChipList, reformList, ...hero }) => ({
    ...hero,
    wearEquipMap: byKey(wearEquipList as Lists[string]),
    wearChipMap: byKey(wearChipList as Lists[string]),
    reformMap: byKey(reformList as Lists[string], 'reformType'),
  }));
  return {
    ...rest,
    heroMap: byKey(heroes),
    equipMap: byKey(equipList),
    chipMap: byKey(chipList),
    pilotMap: byKey(pilotList),
    reinforceMap: byKey(reinforceList),
    propMap: byKey(propList, 'id'),
  };
}

/**
 * [{ idAlias: 5 }] becomes { '5': { idAlias: 5 } }. Of two rows with the same key the later one
 * stays.
 */
const byKey = (list: Lists[string], key = 'idAlias') => keyBy(list, (one) => String(one[key]));

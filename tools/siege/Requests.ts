/*
 * Makes random messages whose form fits a route while their values may be wrong. message() may try
 * a sensible one first; otherwise make() walks the route's schema, leaves numbers and texts to
 * number() and text(), and parts of an accepted message may be laid over the result. The caller
 * hands back through accept() what the server took. The choices draw from one random, so a draw
 * more or less shifts those that follow.
 */
import type * as v from 'valibot';
import { guild_adv_enemy } from '../../content/tables/guild';
import { activitiesAt } from '../../server/activity/schedule';
import type { Random } from '../../server/battle/Random';
import type { Game } from '../../server/Game';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import { type Deeds, deeds } from '../../src/activity/deeds';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { checkMessage, type RouteName, routes } from '../../src/net/protocol';
import {
  bagMaps,
  captains,
  guilds,
  idLists,
  idsOf,
  oddNumbers,
  oddTexts,
  tablesByField,
  tablesByRoute,
} from './fields';
import { sceneFor } from './scenes';
import { sensibleMessage } from './sensible';

// biome-ignore lint/suspicious/noExplicitAny: a schema is read by its parts, whatever it describes
type Schema = any;
type Field = [name: string, schema: v.GenericSchema];

const mostKnown = 40;

/** Messages of the right form for every route. What was accepted once comes again, in part or changed. */
export class Requests {
  private readonly accepted = new Map<RouteName, object[]>();
  /** What the route at hand is about: where it fights, and whose rows it names. */
  private scene: number = BATTLE_SCENE.MAIN;
  private table: string | undefined;

  /**
   * players is asked anew whenever an id is drawn, so the caller may replace its list in between.
   */
  constructor(
    private readonly random: Random,
    private readonly players: () => number[],
  ) {}

  message(route: RouteName, record: PlayerRecord, game: Game): object {
    // Both are set before anything is made, since place() reads the scene and number() the table.
    // A route ending in .sweep finds 'guildWarBand'; one without an entry leaves the table
    // undefined.
    this.scene = sceneFor(route);
    this.table = tablesByRoute[route.split('.')[2]];
    if (route === 'game.activityHandler.activitySendMsg' && this.chance(0.9)) return this.deedInEvent(record, game);
    const sensible = this.chance(0.7) && sensibleMessage(route, record, (list) => this.pick(list));
    if (sensible && !checkMessage(route, sensible)) return sensible;
    // Goes on until the form fits, as an odd value can break it. Fields of the old message win
    // over new ones. The JSON copy drops undefined, so an optional field without a value is really
    // absent.
    for (;;) {
      const made = this.make(['', routes[route].message], record) as object;
      const known = this.accepted.get(route);
      const message = known?.length && this.chance(0.6) ? { ...made, ...this.part(this.pick(known)) } : made;
      if (!checkMessage(route, message)) return JSON.parse(JSON.stringify(message));
    }
  }

  accept(route: RouteName, message: object): void {
    const known = this.accepted.get(route) ?? [];
    // Up to forty are added in turn; after that a new one takes a random place, so the list never
    // grows further.
    if (known.length < mostKnown) known.push(message);
    else known[this.below(mostKnown)] = message;
    this.accepted.set(route, known);
  }

  /** The one request of all events: each kind has its own form. */
  private deedInEvent(record: PlayerRecord, game: Game): object {
    const { info } = this.pick(activitiesAt({ user: record.user, calendar: game.calendar }, game.now()));
    const { type, activityId, dataList } = info;
    const form = deeds[type as keyof Deeds];
    const args = form && (this.make(['', form], record) as Record<string, unknown>);
    if (args && 'mapId' in args) {
      // The same numbers go into the fields and into mapId, so the two agree. With activityId 7,
      // id 2 and order 4, a form with battleList gives '501_7_2_4' and one with only mapId
      // '513_7_2_4'; a boss of type 3 gives '500_3_7'.
      const [id, order] = [1 + this.below(3), 1 + this.below(4)];
      const isBoss = 'bossType' in args;
      const scene = isBoss ? 500 : 'battleList' in args ? 501 : 513;
      const place = isBoss ? [dataList.bossType, activityId] : [activityId, id, order];
      Object.assign(args, { id, order, activityId, mode: 1 + this.below(2), mapId: [scene, ...place].join('_') });
      if ('battleList' in args)
        args.battleList = Object.values(record.bag.heroMap)
          .slice(0, 6)
          .map((unit) => unit.id);
    }
    return JSON.parse(JSON.stringify({ type, args }));
  }

  private part(message: object): object {
    return this.chance(0.5) ? message : Object.fromEntries(Object.entries(message).filter(() => this.chance(0.7)));
  }

  /**
   * The name goes down through wrappers and lists, so the entries of taskIds are still drawn as
   * ids of tasks. Fields of an object bring their own names.
   */
  private make([name, schema]: Field, record: PlayerRecord): unknown {
    const { type, entries, wrapped, item, items, options, literal } = schema as Schema;
    const within = (inner: Schema) => this.make([name, inner], record);
    switch (type) {
      case 'loose_object':
        return Object.fromEntries(
          Object.entries(entries as object).map(([key, field]) => [key, this.make([key, field], record)]),
        );
      case 'optional':
        return this.chance(0.5) ? undefined : within(wrapped);
      case 'nullable':
        return this.chance(0.2) ? null : within(wrapped);
      case 'array': {
        const list = Array.from({ length: this.pick([0, 1, 1, 2, 3, 6]) }, () => within(item));
        // One list in five comes twice over: [3, 8] becomes [3, 8, 3, 8].
        return this.chance(0.2) ? [...list, ...list] : list;
      }
      case 'tuple':
        return items.map(within);
      case 'union':
        return within(this.pick(options));
      case 'literal':
        return literal;
      case 'number':
        return this.number(name);
      case 'string':
        return this.text(name, record);
      case 'boolean':
        return this.chance(0.5);
      case 'record':
        return { [this.text('', record)]: this.number() };
      default:
        return this.pick([undefined, {}, this.number(), this.text('', record)]);
    }
  }

  private number(name = ''): number {
    // One draw serves all the branches, so their order matters. At 0.55 an id is a row of the
    // route's table, or a player or captain if there is no table, and guildId is a listed guild.
    // At 0.2 each of them is just 0 to 11.
    const draw = this.random.next();
    if (draw > 0.3 && /userId/i.test(name)) return this.pick([...this.players(), ...captains]);
    if (draw > 0.3 && name === 'guildId') return this.pick(guilds);
    if (draw > 0.3 && name in tablesByField) return Number(this.pick(idsOf(tablesByField[name])));
    if (draw < 0.1) return this.pick(oddNumbers);
    if (draw < 0.5) return this.below(12);
    if (draw < 0.9 && name === 'id' && this.table) return Number(this.pick(idsOf(this.table)));
    return draw < 0.6 ? this.pick([...this.players(), ...captains]) : this.pick(this.pick(idLists));
  }

  private text(name: string, { user, bag, own }: PlayerRecord): string {
    if (this.chance(0.1)) return this.pick(oddTexts);
    if (name === 'mapId') return this.place({ user, own });
    if (/userId/i.test(name) && this.chance(0.8)) return String(this.pick([...this.players(), ...captains]));
    // heroId has a table but is left out here: its pattern in bagMaps leads to the heroes that the
    // player owns.
    if (name !== 'heroId' && name in tablesByField && this.chance(0.9))
      return String(this.pick(idsOf(tablesByField[name])));
    const owned = bagMaps.find(([fits]) => fits.test(name));
    const ownedKeys = owned ? Object.keys(bag[owned[1]]) : [];
    if (ownedKeys.length && this.chance(0.9)) return this.pick(ownedKeys);
    // heroMap stands twice and so comes up in two of five picks. If the picked map is empty, a
    // number as text takes its place.
    const kinds = [bag.heroMap, bag.heroMap, bag.equipMap, bag.chipMap, bag.pilotMap];
    const keys = Object.keys(this.pick(kinds));
    return keys.length && this.chance(0.8) ? this.pick(keys) : String(this.number());
  }

  /** Of a battle that runs, or of one that might begin. */
  private place({ user, own }: Pick<PlayerRecord, 'user' | 'own'>): string {
    const running = Object.values(own.battles.running);
    if (running.length && this.chance(0.6)) return this.pick(running).mapId;
    const { enemy_id, xy } = this.pick(guild_adv_enemy);
    const { threadId = 1 } = user.threadData ?? {};
    // Scenes whose places are known. Other scenes, and one in ten of these, get one to three
    // numbers from 1 to 4 instead. In the main scene a threadId of 10020 gives the scene, 10020
    // and a number from 1 to 3, joined by underscores.
    const known: Record<number, number[]> = {
      [BATTLE_SCENE.GUILD_ADV]: [enemy_id, 1 + this.below(3), ...xy],
      [BATTLE_SCENE.MAIN]: [threadId, 1 + this.below(3)],
    };
    const scene = this.chance(0.9) ? this.scene : this.pick(Object.values(BATTLE_SCENE));
    const drawn = Array.from({ length: 1 + this.below(3) }, () => 1 + this.below(4));
    return [scene, ...((this.chance(0.9) && known[scene]) || drawn)].join('_');
  }

  pick<T>(list: readonly T[]): T {
    return list[this.below(list.length)];
  }

  below(end: number): number {
    return Math.floor(this.random.next() * end);
  }

  chance(share: number): boolean {
    return this.random.next() < share;
  }
}

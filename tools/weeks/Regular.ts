import type { Game } from '../../server/Game';
import { Player } from '../../server/players/Player';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import type { Client } from '../../server/Seats';
import { sceneOf } from '../../src/battle/BattleSceneMapIdMgr';
import type { Message, NetReply, Result, RouteName } from '../../src/net/protocol';

/** Seconds that a fight takes at double speed, with the way to it; a tap, and one of many in a row. */
const fightTakes = 45;
const tapTakes = 2;
const nextTakes = 0.3;

/** Somebody who plays every day, for so many seconds: a client without a screen that keeps count of what it does. */
export class Regular implements Client {
  userId?: number;
  readonly isOpen = true;
  record!: PlayerRecord;
  secondsLeft = 0;
  /** Units of the team, by `idAlias`. */
  team: string[] = [];
  /** They and, with those who aren't thorough, two more that somebody likes. */
  raised: string[] = [];
  /** By scene: fights won and lost. */
  fights: Record<number, [won: number, lost: number]> = {};
  /** By item: what came in. */
  earned: Record<number, number> = {};
  /** Combat power by evening, and by chapter the day on which it ended. */
  powers: number[] = [];
  readonly ends: number[] = [];

  constructor(
    readonly game: Game,
    readonly name: string,
    /** Looks after everything that makes units stronger, not only after their levels and stars. */
    readonly isThorough: boolean,
  ) {}

  push(): void {}
  kick(): void {}

  /** The record as the server's rules want it. */
  get player(): Player {
    return new Player(this.record, this.game);
  }

  has = (id: number): number => this.record.bag.propMap[id]?.num ?? 0;

  /** What a request brings; nothing when the server refuses it. */
  async ask<R extends RouteName>(route: R, message: Message<R>, seconds = tapTakes): Promise<Result<R> | undefined> {
    const { code, result } = await new Promise<NetReply<Result<R>>>((resolve) => {
      void this.game.request(this, route, message, resolve as never, 'weeks');
    });
    if (code !== 200) return undefined;
    this.secondsLeft -= seconds;
    const before = this.record.bag.propMap;
    this.record = (await this.game.recordOf(this.userId!))!;
    for (const [id, { num }] of Object.entries(this.record.bag.propMap)) {
      this.earned[Number(id)] = (this.earned[Number(id)] ?? 0) + Math.max(0, num - (before[id]?.num ?? 0));
    }
    return result ?? ({} as Result<R>);
  }

  /** One after the other, each until the server refuses it. */
  async repeat<R extends RouteName>(route: R, ...messages: Message<R>[]): Promise<void> {
    for (const message of messages) while (await this.ask(route, message, nextTakes));
  }

  /** Whether a fight was won; nothing when there is no time for it, or the server doesn't let it begin. */
  async fight<S extends RouteName, E extends RouteName>(
    start: S,
    end: E,
    message: Message<S> & Message<E> & { mapId: string },
  ): Promise<boolean | undefined> {
    if (this.secondsLeft < fightTakes || !(await this.ask(start, message, fightTakes))) return undefined;
    const scene = sceneOf(message.mapId);
    const isWon = this.record.own.battles.running[scene]?.winTeamId === 1;
    this.fights[scene] ??= [0, 0];
    this.fights[scene][isWon ? 0 : 1]++;
    await this.ask(end, message);
    return isWon;
  }
}

export const idsOf = (rows: readonly { id: number }[]) => rows.map(({ id }) => ({ id }));

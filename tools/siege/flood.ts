import { fork } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { range } from '../../content/rows';
import { type ServerOptions, startServer } from '../../server/start';
import { TestPlayer } from '../../server/TestPlayer';
import type { RouteName } from '../../src/net/protocol';
import { RankListType } from '../../src/rank/RankListType';

export type Question = [route: RouteName, message: object];

/** As much as one client may send. */
const questionsASecond = 100;
/** Who plays on meanwhile. */
export const others = range(1, 12).map((number) => `player ${number}`);
const time = 6000;
const pause = 250;

/** What players ask for all the time. */
const usual: Question[] = [
  ['game.rankHandler.getRankList', { type: RankListType.drill }],
  ['game.friendHandler.getList', {}],
  ['game.userHandler.setClientData', { data: { guide: 1 } }],
  ['game.guildHandler.getList', {}],
  ['game.guildHandler.getMyGuild', {}],
  ['game.chatHandler.getMessages', { tab: 1 }],
];

/** Begins, and returns how to end it. */
export type Flood = (port: number) => Promise<() => void>;

/** One client asks for more than it may. */
export const requests =
  (uid: string, questions: Question[]): Flood =>
  async (port) => {
    const player = await TestPlayer.login(port, uid);
    let sent = 0;
    const asking = setInterval(() => player.ask(...questions[sent++ % questions.length]), 1000 / questionsASecond);
    return () => {
      clearInterval(asking);
      player.cut();
    };
  };

/** Strangers without any rights, on a computer of their own. */
export const strangers: Flood = async (port) => {
  const crowd = fork(fileURLToPath(new URL('strangers.ts', import.meta.url)), [String(port)]);
  return () => crowd.kill();
};

/** How long 95 of a hundred answers take at most, in ms: for twelve players alone, and beside each flood. */
export async function waitBeside(options: ServerOptions, floods: Flood[]): Promise<number[]> {
  const server = await startServer(options);
  const players = await Promise.all(
    others.map(async (uid) => {
      const player = await TestPlayer.login(server.port, uid);
      await player.request('game.userHandler.modifyUserData', { nickname: uid.replace(' ', '') });
      return player;
    }),
  );
  // The first answers work out what the next ones find.
  await waitOf(players);
  const waits = [await waitOf(players)];
  for (const flood of floods) {
    const end = await flood(server.port);
    waits.push(await waitOf(players));
    end();
  }
  await server.close();
  return waits;
}

async function waitOf(players: TestPlayer[]): Promise<number> {
  const waits: number[] = [];
  const end = performance.now() + time;
  const play = async (player: TestPlayer, index: number) => {
    for (let asked = index; performance.now() < end; asked++) {
      await wait(pause);
      const begin = performance.now();
      await player.request(...(usual[asked % usual.length] as [never, never]));
      waits.push(performance.now() - begin);
    }
  };
  await Promise.all(players.map(play));
  return waits.sort((a, b) => a - b)[Math.floor(waits.length * 0.95)];
}

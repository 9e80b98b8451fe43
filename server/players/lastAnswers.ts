import type { RouteName } from '../../src/net/protocol';
import type { Player } from './Player';

/** What a client asked for last, by the keys of its requests: who lost an answer with the line looks it up here. */
export interface LastAnswer {
  key: string;
  result: unknown;
}

/** More are never on their way at once. */
const most = 4;

/** In characters: what brings or costs something is answered in far fewer, and each save writes them all. */
const longest = 65_536;

export function keepAnswer({ own }: Pick<Player, 'own'>, route: RouteName, key: string, result: unknown): void {
  // An answer that was looked up would hold the one before, and that the one before it.
  if (route === 'game.userHandler.findAnswer') return;
  const text = JSON.stringify(result ?? {});
  if (text.length > longest) return;
  // A copy, since the result may hold parts of the record itself.
  const answer: LastAnswer = { key, result: JSON.parse(text) };
  own.lastAnswers = [...(own.lastAnswers ?? []), answer].slice(-most);
}

/** Nothing when the request never came, or was refused. */
export const findAnswer = ({ own }: Pick<Player, 'own'>, key: string): unknown =>
  own.lastAnswers?.find((answer) => answer.key === key)?.result;

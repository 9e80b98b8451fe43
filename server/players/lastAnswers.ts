import type { Player } from './Player';

/** What a client asked for last, by the keys of its requests: who lost an answer with the line looks it up here. */
export interface LastAnswer {
  key: string;
  result: unknown;
}

/** More are never on their way at once. */
const most = 4;

export function keepAnswer({ own }: Player, key: string, result: unknown): void {
  // A copy, since the result may hold parts of the record itself.
  const answer: LastAnswer = { key, result: JSON.parse(JSON.stringify(result ?? {})) };
  own.lastAnswers = [...(own.lastAnswers ?? []), answer].slice(-most);
}

/** Nothing when the request never came, or was refused. */
export const findAnswer = ({ own }: Player, key: string): unknown =>
  own.lastAnswers?.find((answer) => answer.key === key)?.result;

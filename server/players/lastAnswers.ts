import type { RouteName } from '../../src/net/protocol';
import type { Player } from './Player';
import type { PlayerRecord } from './PlayerRecord';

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
  own.lastAnswers = [...own.lastAnswers, answer].slice(-most);
}

/**
 * Whether a request has used something up, or brought it: if its answer couldn't be found again, the player might pay twice,
 * or never see what came. What a battle takes and gives isn't lost, since that waits for its player.
 */
export function hasTraded(before: PlayerRecord, after: PlayerRecord): boolean {
  if (before.own.battles !== after.own.battles) return false;
  return (['propMap', 'heroMap', 'equipMap', 'chipMap'] as const).some((kind) => {
    const [had, has]: Record<string, { num?: number } | object>[] = [before.bag[kind], after.bag[kind]];
    return had !== has && Object.keys({ ...had, ...has }).some((key) => numberOf(has[key]) !== numberOf(had[key]));
  });
}

const numberOf = (thing?: { num?: number }) => (thing ? (thing.num ?? 1) : 0);

/** Nothing when the request never came, or was refused. */
export const findAnswer = ({ own }: Pick<Player, 'own'>, key: string): unknown =>
  own.lastAnswers.find((answer) => answer.key === key)?.result;

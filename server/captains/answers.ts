import type { Hand } from '../Hand';
import type { Deed, SentDeed } from '../players/deeds';
import type { Captain } from './Captain';

type Answer<Details extends object> = (hand: Hand, captain: Captain, details: Details) => void | Promise<void>;

// biome-ignore lint/suspicious/noExplicitAny: each answer knows its own details
const known = new Map<string, Answer<any>>();

/**
 * Says what follows when a player's deed meets one of the server's captains; a deed without an answer has no effect on
 * them. It is saved together with the deed. What takes time is a deed back, sent with a time:
 * `hand.send(from, accepted, {...}, captain.answerTime(hand.now, [1, 10]))`.
 */
export function answers<Details extends object>({ name }: Deed<Details>, answer: Answer<Details>): void {
  if (known.has(name)) throw new Error(`captains have two answers to ${name}`);
  known.set(name, answer);
}

export const hasAnswer = ({ name }: Pick<SentDeed, 'name'>): boolean => known.has(name);

export async function answer(hand: Hand, { userId, name, details }: SentDeed): Promise<void> {
  await known.get(name)!(hand, hand.game.captains.find(userId)!, details);
}

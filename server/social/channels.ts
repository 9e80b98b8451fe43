import { sortBy } from 'es-toolkit';
import * as v from 'valibot';
import type { ChatMessage } from '../../src/net/protocol';
import { MessageType } from '../../src/social/chat/chatTypes';
import { Code, refuse } from '../codes';
import type { Hand } from '../Hand';
import { publicPart } from '../players/brief';
import { sharedKind } from '../store/SharedRecords';

/** What was said in a channel. Lines of the server's captains bring the key of their text, so that each reader has it in the own language. */
export interface ChatLine {
  /** When it was said, made unique within its channel. */
  id: number;
  from: number;
  text: string;
  key?: string;
}

/** What players say. */
export type PlayerMessage = Exclude<(typeof MessageType)[keyof typeof MessageType], typeof MessageType.system>;

export interface Channel {
  type: PlayerMessage;
  /** Under which its lines are kept. */
  id: string;
}

export const serverChannel = (gameId: number): Channel => ({ type: MessageType.server, id: `server-${gameId}` });
export const guildChannel = (guildId: number): Channel => ({ type: MessageType.guild, id: `guild-${guildId}` });
export const crossChannel: Channel = { type: MessageType.cross, id: 'cross' };
export const privateChannel = (one: number, other: number): Channel => ({
  type: MessageType.private,
  id: `pair-${Math.min(one, other)}-${Math.max(one, other)}`,
});

const kept: Record<PlayerMessage, number> = { 1: 100, 2: 300, 4: 300, 5: 300 };

const shape = v.looseObject({
  lines: v.array(v.looseObject({ id: v.number(), from: v.number(), text: v.string() })),
});
const channels = sharedKind<{ lines: ChatLine[] }>('chat', shape, () => ({ lines: [] }));

export const linesOf = ({ shared }: Pick<Hand, 'shared'>, { id }: Channel): readonly ChatLine[] =>
  shared.look(channels, id)!.lines;

/** How much one may say: so many lines within so many ms. */
export interface Pace {
  lines: number;
  within: number;
}

/** Adds a line to a channel, or refuses when somebody talks faster than that. */
export async function say(
  hand: Hand,
  channel: Channel,
  { at = hand.now, ...line }: Omit<ChatLine, 'id'> & { at?: number },
  pace?: Pace,
): Promise<ChatLine> {
  const record = await hand.shared.open(channels, channel.id);
  const { lines } = record;
  const lately = pace && lines.filter(({ from, id }) => from === line.from && id > at - pace.within);
  if (lately && lately.length >= pace.lines) throw refuse(Code.tooFast);
  const said = { id: Math.max(at, (lines.at(-1)?.id ?? 0) + 1), ...line };
  record.lines = [...lines, said].slice(-kept[channel.type]);
  return said;
}

/** A line as clients get it; nothing when its writer is gone. A private one also tells to whom it went. */
export function messageOf(
  { game }: Pick<Hand, 'game'>,
  type: PlayerMessage,
  { id, from, text, key }: ChatLine,
  receiver?: number,
): ChatMessage[] {
  const brief = game.briefs.get(from);
  if (!brief) return [];
  return [{ id, type, content: text, createTime: id, senderInfo: publicPart(brief), key, receiver }];
}

/** The last lines of several sources before some time, the oldest first. */
export const lastLines = (lines: readonly ChatLine[], before: number, count: number): ChatLine[] =>
  sortBy(
    lines.filter(({ id }) => id < before),
    ['id'],
  ).slice(-count);

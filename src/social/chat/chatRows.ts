import { wrap } from '../../engine/text/measure';
import type { ChatMessage } from './chatData';

/** How the lines of a talk stand below each other. */
export const look = {
  /** The list's width. */
  width: 508,
  /** What stands beside a head. */
  indent: 66,
  text: { size: 18, weight: 500 },
  lineHeight: 18 * 1.25,
  padding: { x: 16, y: 9 },
  /** Above a head, with name and time. */
  gap: 20,
  heading: 24,
  system: 34,
  systemGap: 10,
} as const;

/** Where the words of a line break. */
export const widest = look.width - look.indent - 34 - 2 * look.padding.x;
const systemCell = 2;

export const isSystemLine = ({ cellType }: ChatMessage) => cellType === systemCell;

let sizes = new WeakMap<ChatMessage, { width: number; height: number }>();

/** Letters have arrived that were guessed before. */
export function measureAnew(): void {
  sizes = new WeakMap();
}

/** The size of what is round the words. */
export function bubbleOf(message: ChatMessage): { width: number; height: number } {
  const known = sizes.get(message);
  if (known) return known;
  const lines = wrap(message.content, look.text, widest);
  const size = {
    width: Math.ceil(Math.max(...lines.map(({ width }) => width))) + 2 * look.padding.x,
    height: lines.length * look.lineHeight + 2 * look.padding.y,
  };
  sizes.set(message, size);
  return size;
}

export const heightOf = (message: ChatMessage): number =>
  isSystemLine(message) ? look.system + look.systemGap : look.gap + look.heading + bubbleOf(message).height;

import * as v from 'valibot';
import { int, num, shape, text } from '../protocol/shapes';

const body = v.optional(v.unknown());

/** What travels on the socket: one JSON object a frame, with exactly one of these shapes. */
export const clientFrame = v.variant('t', [
  /** `version` may end in "+" and the page's build. */
  v.object({ t: v.literal('hello'), version: text }),
  v.object({ t: v.literal('beat') }),
  /** By the `key` the client can ask for the answer again, after another login. */
  v.object({
    t: v.literal('request'),
    id: int,
    route: text,
    msg: body,
    key: v.optional(v.pipe(text, v.maxLength(40))),
  }),
  v.object({ t: v.literal('notify'), route: text, msg: body }),
  /** The push of that number has been dealt with. */
  v.object({ t: v.literal('received'), id: int }),
]);
export type ClientFrame = v.InferOutput<typeof clientFrame>;

export const serverFrame = v.variant('t', [
  /** The answer to hello: the connection is open; a beat is expected every `beat` seconds. `now` is the server's time. */
  v.object({ t: v.literal('welcome'), beat: v.pipe(num, v.minValue(1)), now: num }),
  v.object({ t: v.literal('beat'), now: num }),
  /** `reply` is the NetReply: code and result, and what a route adds. */
  v.object({ t: v.literal('reply'), id: int, reply: shape({ code: num, result: body }) }),
  /** With an `id` the server wants to know that it was received. */
  v.object({ t: v.literal('push'), id: v.optional(int), name: text, msg: body }),
  /** The server closes the connection next and says why. */
  v.object({ t: v.literal('kick'), reason: text }),
]);
export type ServerFrame = v.InferOutput<typeof serverFrame>;

/** Nothing when the text is no frame of that kind. */
export function readFrame<S extends typeof clientFrame | typeof serverFrame>(
  kind: S,
  text: string,
): v.InferOutput<S> | undefined {
  try {
    const frame = v.safeParse(kind, JSON.parse(text), { abortEarly: true });
    return frame.success ? frame.output : undefined;
  } catch {
    return undefined;
  }
}

/** Codes of the frame layer itself; a route's own codes are rows of the config table "code". */
export const FrameCode = {
  ok: 200,
  badMessage: 400,
  notLoggedIn: 401,
  unknownRoute: 404,
  tooMany: 429,
  failed: 500,
} as const;

/** The reason of a kick that only a newer page helps against. */
export const oldPage = 'the server has a newer page';

export const maxFrameBytes = 256 * 1024;

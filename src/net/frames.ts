/** What travels on the socket: one JSON object a frame, with exactly one of these shapes. */
export type ClientFrame =
  | { t: 'hello'; version: string }
  | { t: 'beat' }
  | { t: 'request'; id: number; route: string; msg: unknown }
  | { t: 'notify'; route: string; msg: unknown };

export type ServerFrame =
  /** The answer to hello: the connection is open; a beat is expected every `beat` seconds. */
  | { t: 'welcome'; beat: number }
  | { t: 'beat' }
  /** `reply` is the NetReply: code and result, and what a route adds. */
  | { t: 'reply'; id: number; reply: { code: number; result?: unknown } }
  | { t: 'push'; name: string; msg: unknown }
  /** The server closes the connection next and says why. */
  | { t: 'kick'; reason: string };

/** Codes of the frame layer itself; a route's own codes are rows of the config table "code". */
export const FrameCode = {
  ok: 200,
  badMessage: 400,
  notLoggedIn: 401,
  unknownRoute: 404,
  tooMany: 429,
  failed: 500,
} as const;

export const maxFrameBytes = 256 * 1024;

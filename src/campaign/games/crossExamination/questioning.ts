/** What papers can tell; a guard asks about what they told. */
export const paperLines = 4;
/** Names, ships, cargoes and hosts to choose from: each has so many. */
export const linePossibilities = 6;
export const feignCount = 6;

/** What "game.threadHandler.tortureEvent" is asked for. */
export const TortureStep = { begin: 0, handOver: 1, answer: 2, bribe: 3 } as const;
/** The answer of those who say nothing in time. */
export const silence = -1;

/** How much one answer changes the chance, in percent. */
export const answerWeight = 15;

interface Feign {
  /** A trade: mechanic, courier and so on. */
  id: number;
  /** The chance that it begins with, in percent. */
  rate: number;
  /** How many lines its papers have: more to remember. */
  lines: number;
}

/** A questioning by a guard, as the player may know it. */
export interface Torture {
  event: number;
  feigns: Feign[];
  /** The chosen one. */
  feign?: Feign;
  /** What the papers say, line by line, until they are handed over. */
  papers?: number[];
  question?: { line: number; answers: number[] };
  /** How the questions so far were answered. */
  answers: boolean[];
  questions: number;
  /** The chance that the guard believes it all, in percent. */
  rate: number;
  /** Whether the guard did: 1 or 0. */
  whether?: number;
}

/** Every question was answered, and the guard hasn't made up their mind. */
export const isAskedOut = ({ feign, papers, question, whether }: Torture) =>
  Boolean(feign) && !papers && !question && whether === undefined;

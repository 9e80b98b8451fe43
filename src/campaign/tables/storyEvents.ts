/** What an event of the story asks of the player. */
export const EventKind = {
  /** Only words, or a fight after them where the event has an enemy. */
  talk: 1,
  standoff: 2,
  battle: 3,
  supplies: 4,
  camp: 5,
  /** Nobody knows what waits there: the server draws it as the player arrives. */
  hub: 6,
  /** Against the player's own team. */
  mirror: 7,
  interrogation: 8,
  infiltration: 9,
  decipher: 10,
  unknown: 11,
  market: 12,
  moveOn: 13,
};

/** What of its hit points a machine has in a mirror. */
export const paleness = 0.8;

/** Where the events of a thread stand. */
export const slots = [1, 2, 3] as const;
/** Offered where a thread has nothing for the player; it leads on. */
export const placeholderEvent = 1_100_024;

/** How a played event ended. */
export const WON = 1;
export const LOST = 2;

import type { ItemEntry, PushBody } from './protocol';

/** What the session needs of the features. `src/app` hands it in, so that this folder loads none of them. */
export interface SessionFeatures {
  /** Who takes a key of the player record: the whole value at login, a delta with `isChange`. */
  // biome-ignore lint/suspicious/noExplicitAny: each feature knows the form of its own part
  recordParts: Record<string, (part: any, isChange: boolean) => void>;
  notifyBattle(battle: PushBody<'on_battle'>): void;
  /** Registers every red dot; acts once. */
  registerReminder(): void;
  /** Asks for what the home screen shows beside the player's own state; ends when it is there, or was refused. The login doesn't wait long. */
  loadLists(): Promise<void>;
  /** The reward popup; `cbClick` runs when the player closes it. */
  showItems(options: { getItemList: ItemEntry[]; cbClick?: () => void }): void;
  /** The floor reached in a sub-mode of the virtual drill. */
  getPveProgress(subMode: number): number;
}

export let features: SessionFeatures = {
  recordParts: {},
  notifyBattle: () => {},
  registerReminder: () => {},
  loadLists: async () => {},
  showItems: () => {},
  getPveProgress: () => 1,
};

export function setFeatures(next: Partial<SessionFeatures>): void {
  features = { ...features, ...next };
}

let bring = async (): Promise<Partial<SessionFeatures>> => ({});
let arriving: Promise<void> | undefined;

/** The login screen does without the features: `load` brings them while it shows. */
export function bringFeaturesBy(load: typeof bring): void {
  bring = load;
  arriving = undefined;
}

/** Settles when they are there; asked again after a failure, it tries again. */
export function bringFeatures(): Promise<void> {
  arriving ??= bring().then(setFeatures);
  arriving.catch(() => {
    arriving = undefined;
  });
  return arriving;
}

import type { checkPush, checkReply, ItemEntry, PushBody, UserInfo } from './protocol';

type OnPart<Key extends keyof UserInfo> = (part: Partial<NonNullable<UserInfo[Key]>>, isChange: boolean) => void;
export type RecordParts = { [Key in keyof UserInfo]?: OnPart<Key> };

/** What the session needs of the features. `src/app` hands it in, so that this folder loads none of them. */
export interface SessionFeatures {
  /** What is wrong with something that the server has sent; nobody needs these rules before it does. */
  checkPush: typeof checkPush;
  checkReply: typeof checkReply;
  /** Who does something when a part of the player record has come: all of it at login, what changed with `isChange`. */
  recordParts: RecordParts;
  notifyBattle(battle: PushBody<'on_battle'>): void;
  /** Registers every red dot; acts once. */
  registerReminder(): void;
  /** Asks for what the home screen shows beside the player's own state; ends when it is there, or was refused. The login doesn't wait long. */
  loadLists(): Promise<void>;
  /** The new day's dialog has dropped the friends, and their dots count by them. */
  renewFriends(): void;
  /** The reward popup; `cbClick` runs when the player closes it. */
  showItems(options: { getItemList: ItemEntry[]; cbClick?: () => void }): void;
  /** The floor reached in a sub-mode of the virtual drill. */
  getPveProgress(subMode: number): number;
}

export let features: SessionFeatures = {
  checkPush: () => undefined,
  checkReply: () => undefined,
  recordParts: {},
  notifyBattle: () => {},
  registerReminder: () => {},
  loadLists: async () => {},
  renewFriends: () => {},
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

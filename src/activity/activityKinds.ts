import type { ActivityInfo } from '../net/protocol';
import { ActivityType } from './activities';
import { sevenActivityHelper } from './loginGift/sevenActivityHelper';

/** How the client shows a kind of activity. */
export interface ActivityKind {
  /** Its panel: the path behind "ActivityPrefab/". */
  panel: string;
  /** The picture behind the panel. */
  background: string;
  /** Language key of its rules. */
  i18nHelp?: string;
  /** Whether something in it waits for the player; `state` is what the server keeps of the player in it. */
  // biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state
  isWaiting?(activity: ActivityInfo, state: any): boolean;
  /** For those that always run: false once nothing in it is left to come. */
  isOpen?(): boolean;
}

/** The kinds of activities that a screen of events can show. The others have screens of their own, or are still to come. */
export const activityKinds: Partial<Record<number, ActivityKind>> = {
  [ActivityType.sevenActivity]: {
    panel: 'sevenActivity/sevenActivity',
    background: 'img_sevenActivity_bg',
    isWaiting: sevenActivityHelper.sevenActivityRed,
  },
};

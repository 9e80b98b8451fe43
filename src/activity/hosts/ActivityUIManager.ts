import { once } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { Thor } from '../../foundation/ui/Thor';
import { ActivityHelper } from '../ActivityHelper';
import { activityKinds } from '../activityKinds';

const folder = 'mainScene/prefabs/ActivityPrefab/';

/** What a screen of events shows of a type. */
interface ActivityUICfg {
  /** Its tab, and that tab while it is chosen. */
  imgTab0Path: string;
  imgTab1Path: string;
  /** Language key of its rules. */
  i18nHelp?: string;
}

type AnyPanel = Thor & { setActivityId?(activityId: number): void };

/** Brings the panels of all types of activities. */
export class ActivityUIManager {
  static readonly getInstance = once(() => new ActivityUIManager());

  /** Nothing for a type that the client doesn't know. */
  getActivityUICfg(type: number): ActivityUICfg | undefined {
    const kind = activityKinds[type];
    if (!kind) return undefined;
    const poster = `ui/poster/${ActivityHelper.getActivityInfoByType(type)?.poster ?? 'unknown'}`;
    return { imgTab0Path: poster, imgTab1Path: `${poster}_on`, i18nHelp: kind.i18nHelp };
  }

  /** Puts the panel of an activity into a node, which goes when there is none to be had. */
  addActivityPanel(node: Node, type: number, activityId: number): void {
    const kind = activityKinds[type];
    if (!kind) return;
    const tell = (panel: Node) => panel.getComponent<AnyPanel>('Thor')?.setActivityId?.(activityId);
    AppMain.Invoke.Loader.loadPrefab(folder + kind.panel, node, tell, () => node.destroy());
  }
}

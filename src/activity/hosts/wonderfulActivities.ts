import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag } from '../activities';
import { ActivityHost } from './ActivityHost';

/** What runs for everybody at any time. */
export class wonderfulActivities extends ActivityHost {
  static override readonly className: string = 'wonderfulActivities';

  protected override activities(): ActivityInfo[] {
    return ActivityHelper.getActivityListByTag(ActivityTag.wonderfulActivity);
  }
}

import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHost } from './ActivityHost';
import { ActivityUIManager } from './ActivityUIManager';

/** A screen of events that come and go. It opens and closes without a sound, and tells the rules of what was tapped. */
export abstract class LimitedActivityHost extends ActivityHost {
  protected override onChoice(activity: ActivityInfo): void {
    super.onChoice(activity);
    this.$ui._btnHelp.active = Boolean(this.help);
  }

  private get help(): string | undefined {
    return ActivityUIManager.getInstance().getActivityUICfg(this.chosen?.type ?? 0)?.i18nHelp;
  }

  _onBtnHelpTouchEnd(): void {
    if (this.help) Help.i18nShow('summon_help_title', this.help);
  }

  override _onBtnCloseTouchEnd(): void {
    this.close();
  }

  override _onBtnHomeTouchEnd(): void {
    Event.emit(EventKeyEnum.switch_main, 'home');
  }
}

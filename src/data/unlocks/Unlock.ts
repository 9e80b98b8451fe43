import { assets } from '../../engine/assets/assets';
import { Renderable } from '../../engine/draw/Renderable';
import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { capture, Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Reminder } from '../reminders/Reminder';
import { UnlockManager } from './UnlockManager';

/**
 * Locks an entry until its feature opens: one of the targets is hidden, greyed or covered, and a tap tells what is
 * missing instead of reaching the entry.
 */
export class Unlock extends Component {
  cfgId = 0;
  /** The screen behind the entry: one that this build doesn't have keeps it locked, too. */
  screen: (() => string) | null = null;
  /** Hidden while locked; it may be the entry itself. */
  hideTarget: Node | null = null;
  grayTarget: Node | null = null;
  /** A cover that shows while locked. */
  maskTarget: Node | null = null;

  private wasLocked = false;
  /** It has opened since the player last saw it. */
  private isNews = false;

  override onLoad(): void {
    Event.on(EventKeyEnum.unlock_cfgids, this.onOpened, this);
    // A screen may stand before the player is known.
    Event.on(EventKeyEnum.login_succ, this.check, this);
    this.node.on(capture(Touch.end), this.onTap, this);
    this.check();
  }

  override onEnable(): void {
    if (this.isNews) this.beat();
  }

  override onDisable(): void {
    if (!this.isNews) return;
    tweens.stop(this.node);
    this.node.scale = 1;
  }

  override onDestroy(): void {
    Event.targetOff(this);
  }

  get isLocked(): boolean {
    return this.waits || this.isMissing;
  }

  private get waits(): boolean {
    return this.cfgId > 0 && !UnlockManager.getInstance().isUnlockByCfgId(this.cfgId);
  }

  private get isMissing(): boolean {
    return this.screen !== null && !assets.hasPrefab(this.screen());
  }

  check(): void {
    const { isLocked, hideTarget, grayTarget, maskTarget } = this;
    if (hideTarget) hideTarget.active = !isLocked;
    if (maskTarget) maskTarget.active = isLocked;
    if (grayTarget && isLocked !== this.wasLocked) setGray(grayTarget, isLocked);
    if (isLocked !== this.wasLocked) this.getComponent<Reminder>('Reminder')?.show();
    this.wasLocked = isLocked;
  }

  private onOpened(): void {
    const { wasLocked } = this;
    this.check();
    if (!wasLocked || this.wasLocked) return;
    this.isNews = true;
    if (this.node.activeInHierarchy) this.beat();
  }

  /** A door that has opened beats three times, once its screen is there to see. */
  private beat(): void {
    const beats = tween(this.node).delay(0.6);
    for (let times = 0; times < 3; times++) {
      beats.to(0.16, { scale: 1.16 }, 'sineOut').to(0.34, { scale: 1 }, 'sineInOut');
    }
    beats.call(() => (this.isNews = false)).start();
  }

  private onTap(event: TouchEvent): void {
    if (!this.isLocked) return;
    event.stopPropagation();
    if (this.isMissing) TooltipText.i18nShow('ui_notOpen');
    else UnlockManager.getInstance().showUnlockTips(this.cfgId);
  }
}

function setGray(target: Node, gray: boolean): void {
  for (const picture of target.getComponentsInChildren(Renderable)) picture.gray = gray;
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Unlock: Unlock;
  }
}

import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { redPointMap } from './quickGroups';
import { isWaiting } from './quickJumpPrefab';

const tab = 'mainScene/prefabs/quickEntryPrefab';
const menu = 'mainScene/prefabs/quickJumpPrefab/quickJumpPrefab';

/** The button in a screen's title bar that unfolds the quick-jump menu. */
export class quickEntryPrefab extends Thor {
  /** The tabs by the name of the screen that each was added to. */
  static readonly quickEntryNodeList = new Map<string, Node>();

  /**
   * A screen that starts gets its tab; with a second one of its name the first goes. Where the upper edge is taken, the tab
   * stands at the right one.
   */
  static openQuickEntryView(screenName: string, screenNode?: Node | null, atRightEdge = false): void {
    if (!screenNode || !UnlockManager.getInstance().isUnlockByCfgId(Feature.quickEntry)) return;
    AppMain.Invoke.Loader.loadPrefab(tab, screenNode, (node) => {
      quickEntryPrefab.closeQuickEntryView(screenName);
      quickEntryPrefab.quickEntryNodeList.set(screenName, node);
      if (atRightEdge) node.$quickEntryPrefab.standAtRightEdge();
    });
  }

  static closeQuickEntryView(screenName: string): void {
    quickEntryPrefab.quickEntryNodeList.get(screenName)?.destroy();
    quickEntryPrefab.quickEntryNodeList.delete(screenName);
  }

  private isLoading = false;

  private standAtRightEdge(): void {
    this.$ui._img_mu_right.$Widget.place = { right: 0, centerY: 0, safe: 'right' };
    this.$ui._node_jump.$Widget.place = { right: 72, centerY: 0, safe: 'right' };
  }

  override start(): void {
    Event.on(EventKeyEnum.QUICKENTRYPREFAB, this.onEventRedPoint, this);
    this.onEventRedPoint();
  }

  /** Opens the menu, or closes it. */
  _onImg_mu_rightTouchEnd(): void {
    const { _node_close, _node_jump } = this.$ui;
    this.loadMenu();
    const isOpen = !_node_jump.active;
    _node_close.active = isOpen;
    _node_jump.active = isOpen;
    if (!isOpen) return;
    if (_node_jump.children.length) Event.emit(EventKeyEnum.QUICKJUMPPREFAB);
    tweens.stop(_node_jump);
    _node_jump.opacity = 0;
    tween(_node_jump).to(0.2, { opacity: 255 }, 'sineOut').start();
  }

  _onNode_closeTouchEnd(): void {
    this._onImg_mu_rightTouchEnd();
  }

  /** A jump leaves the menu closed behind it. */
  _onNode_jumpTouchEnd(_holder: Node, event: TouchEvent): void {
    if (this.isValid && event.target.getComponent(Button)) this._onImg_mu_rightTouchEnd();
  }

  private loadMenu(): void {
    const { _node_jump } = this.$ui;
    if (this.isLoading || _node_jump.children.length) return;
    this.isLoading = true;
    const done = () => {
      this.isLoading = false;
    };
    AppMain.Invoke.Loader.loadPrefab(menu, _node_jump, done, done);
  }

  private onEventRedPoint(): void {
    this.$ui._img_red.active = Object.keys(redPointMap).some(isWaiting);
  }
}

/** Between title and currencies: the one place of a full screen where it covers nothing. */
const centerX = -104;

export default screen(quickEntryPrefab, [
  fill('_node_close', color.shade, { ...whole, opacity: 130, blocks: true, active: false }),
  box('_node_jump', { centerX, top: 72, width: 432, height: 392, active: false }),
  box('_img_mu_right', { centerX, top: 0, width: 76, height: 64, with: has(Button) }, [
    framed('tab', 'ui/panel', { width: 60, height: 44 }, [
      picture('icon', 'ui/icon/grid', { width: 24, height: 24, color: color.cyan }),
    ]),
    picture('_img_red', 'ui/dot', { right: 3, top: 5, width: 16, height: 16, active: false }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    quickEntryPrefab: quickEntryPrefab;
  }
}

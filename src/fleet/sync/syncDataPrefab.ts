import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { capture, Touch } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';
import { netSyncDataHelper } from './netSyncDataHelper';
import { folder } from './paths';

/** The panel on the right with its distance from the edge. */
const panelWidth = 418;
/** The socket's middle stands so high above the lower edge. */
const socketHeight = 186;
const mostScale = 1.2;
/** From the outermost capsule to the other. */
const capsules = 830;
const seconds = 0.2;
const fromSide = 40;
/** Nearer to the crystal, while the link is open. */
const near = 1.2;
/** The crystal, where it has the hall for itself. */
const grown = 1.45;

const panels = {
  _breach: 'syncBreachLevel',
  _upgrade: 'syncUpgrade',
  _slots: 'syncTarget',
  _link: 'syncLink',
} as const;
type Root = keyof typeof panels;

/** The sync centre: the hall with its crystal, the slots beside it, and behind a button the link of all units. */
export class syncDataPrefab extends Thor {
  static override readonly className: string = 'syncDataPrefab';

  private readonly loadedPanels = new Set<Root>();

  override start(): void {
    Event.on(EventKeyEnum.sync_breach_level, this.openCentre, this);
    Event.on(EventKeyEnum.syncTarget_updateUI, this.showLevel, this);
    Event.on(EventKeyEnum.login_succ, this.onLoginAgain, this);
    this.node.on(capture(Touch.start), this.onTouch, this);
    this.node.on(NodeEvent.sizeChanged, () => this.arrange(), this);
    this.$ui._btnLink.$Reminder.refreshReminder([Kind.SyncDataLinkUpgrade, Kind.SyncDataLinkReward]);
    this.$ui._txtLevel.$UpdateLabelValue.jumpTo(AppMain.Invoke.syncData.getSyncMinLevel());
    this.live();
    this.openCentre();
    this.arrange();
  }

  override onDestroy(): void {
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateResetShowUI');
  }

  private get isLinkView(): boolean {
    return this.$ui._link.active;
  }

  private onTouch(): void {
    Event.emit(EventKeyEnum.syncTarget_ListDown);
  }

  private onLoginAgain(): void {
    if (!this.isLinkView) this.openCentre();
  }

  // ---- views

  private openCentre(): void {
    const isBreached = AppMain.Invoke.syncData.isBreachLevel();
    this.show('_breach', !isBreached);
    this.show('_upgrade', isBreached);
    this.show('_slots', true);
    this.show('_link', false);
    this.$ui._btnLink.active = this.$ui._level.active = true;
    this.showLevel();
    this.arrange(seconds);
  }

  private openLink(): void {
    for (const root of ['_breach', '_upgrade', '_slots'] as const) this.show(root, false);
    this.$ui._btnLink.active = this.$ui._level.active = false;
    this.show('_link', true);
    this.arrange(seconds);
    netSyncDataHelper.getSyncLinkReward((_, rewards) => this.showRewards(rewards));
  }

  @isComponentValid
  private showRewards(rewards: ItemEntry[]): void {
    if (rewards.length) openPopup(`${folder}syncLinkReward`, rewards);
  }

  /** A panel is loaded when it is first needed, and then kept. */
  private show(root: Root, isShown: boolean): void {
    this.$ui[root].active = isShown;
    if (!isShown || this.loadedPanels.has(root)) return;
    this.loadedPanels.add(root);
    const wait = Wait.show(panels[root]);
    const arrive = () => {
      Wait.hide(wait);
      // The link's panels have a way of their own.
      if (root !== '_link') slideIn(this.$ui[root], root === '_slots' ? { x: fromSide } : {});
    };
    AppMain.Invoke.Loader.loadPrefab(folder + panels[root], this.$ui[root], arrive, () => {
      this.loadedPanels.delete(root);
      Wait.hide(wait);
    });
  }

  private showLevel(): void {
    this.$ui._txtLevel.$UpdateLabelValue.value = AppMain.Invoke.syncData.getSyncMinLevel();
  }

  // ---- the hall

  /** The crystal rises and sinks, its light with it. */
  private live(): void {
    const { _crystal, _glow } = this.$ui;
    tween<Node>(_crystal).by(2.4, { y: 7 }, 'sineInOut').by(2.4, { y: -7 }, 'sineInOut').forever().start();
    tween<Node>(_glow).to(2.4, { opacity: 180 }, 'sineInOut').to(2.4, { opacity: 110 }, 'sineInOut').forever().start();
  }

  /** The hall stands in the middle of what the panels leave. */
  private arrange(inSeconds = 0): void {
    const { _hall, _stage, _effect, _core } = this.$ui;
    const { width, height } = this.node;
    const { isLinkView } = this;
    const fits = Math.min(mostScale, height / 720, (width - panelWidth) / capsules);
    const middle = { x: isLinkView ? 0 : -panelWidth / 2, y: socketHeight * fits - height / 2 };
    Object.assign(_stage, { ...middle, scale: fits });
    const isAlone = isLinkView || AppMain.Invoke.syncData.isBreachLevel();
    moveTo(_hall, { ...middle, scale: isLinkView ? fits * near : fits }, inSeconds);
    moveTo(_core, { scale: isAlone ? grown : 1 }, inSeconds);
    _effect.scale = isLinkView ? near : 1;
  }

  // ---- touches

  _onBtnLinkTouchEnd(): void {
    this.openLink();
  }

  override _onBtnCloseTouchEnd(): void {
    if (this.isLinkView) this.openCentre();
    else super._onBtnCloseTouchEnd();
  }

  _onBtnHelpTouchEnd(): void {
    if (this.isLinkView) AppMain.Invoke.Loader.loadPrefab(`${folder}syncLinkHelp`, 'Canvas');
    else Help.show({ strTitle: '3_commonHelp', isI18nTitle: true, strText: 'sync_desc', isI18nText: true });
  }
}

function moveTo(node: Node, place: { x?: number; y?: number; scale: number }, inSeconds: number): void {
  tweens.stop(node);
  if (inSeconds) tween(node).to(inSeconds, place, 'sineOut').start();
  else Object.assign(node, place);
}

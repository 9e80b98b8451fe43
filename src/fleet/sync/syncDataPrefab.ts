/*
 * Runs the sync screen, which switches between two views on one node tree: the centre, with either
 * the breach or the upgrade panel plus the slots, and the link view. Both openers follow the same
 * path: set which roots are active, load a panel's prefab on first use, then let arrange move and
 * scale the hall to suit. Which view is open is read from the _link node itself, so the roots must
 * be switched before arrange runs. The level and the breach state come from the shared sync data,
 * and events bring the screen up to date when they change.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { capture, Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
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
/**
 * How long the hall glides when the view changes; a resize passes no time and places it at once.
 */
const seconds = 0.2;
const fromSide = 40;
/** Nearer to the crystal, while the link is open. */
const near = 1.2;
/** The crystal, where it has the hall for itself. */
const grown = 1.45;

/**
 * Each key is a node name in the layout below, each value the prefab that show loads into that
 * node.
 */
const panels = {
  _breach: 'syncBreachLevel',
  _upgrade: 'syncUpgrade',
  _slots: 'syncTarget',
  _link: 'syncLink',
} as const;
type Root = keyof typeof panels;

/** The sync centre: the hall with its crystal, the slots beside it, and behind a button the link of all units. */
export class syncDataPrefab extends Thor {
  /**
   * Holds roots whose load is still under way as well as those that have arrived.
   */
  private readonly loadedPanels = new Set<Root>();

  override start(): void {
    Event.on(EventKeyEnum.sync_breach_level, this.openCentre, this);
    Event.on(EventKeyEnum.syncTarget_updateUI, this.showLevel, this);
    Event.on(EventKeyEnum.login_succ, this.onLoginAgain, this);
    this.node.on(capture(Touch.start), this.onTouch, this);
    // Wrapped in an arrow function so that nothing the event passes can land in inSeconds.
    this.node.on(NodeEvent.sizeChanged, () => this.arrange(), this);
    this.$ui._btnLink.$Reminder.refreshReminder([Kind.SyncDataLinkUpgrade, Kind.SyncDataLinkReward]);
    this.$ui._txtLevel.$UpdateLabelValue.jumpTo(AppMain.Invoke.syncData.getSyncMinLevel());
    this.live();
    this.openCentre();
    // openCentre has just begun a glide; this call without a duration stops it and puts the hall
    // in place, so the screen doesn't open with the hall moving.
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
    // The link view stays as it is; the centre is opened anew because the fresh state may call for
    // the other panel.
    if (!this.isLinkView) this.openCentre();
  }

  // ---- views

  private openCentre(): void {
    // Exactly one of the two panels is shown: a breach value that is missing or 0 gives _breach,
    // any other number _upgrade.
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
    // Asked each time the link opens. The answer comes later, and an empty list opens no popup.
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
    // Entered before the load ends, so a second call in the meantime doesn't load the same panel
    // twice.
    this.loadedPanels.add(root);
    const wait = Wait.show(panels[root]);
    // Runs once per successful load, so a kept panel that is shown again appears without sliding.
    // The slots come in from 40 to the side.
    const arrive = () => {
      Wait.hide(wait);
      // The link's panels have a way of their own.
      if (root !== '_link') slideIn(this.$ui[root], root === '_slots' ? { x: fromSide } : {});
    };
    AppMain.Invoke.Loader.loadPrefab(folder + panels[root], this.$ui[root], arrive, () => {
      // Forgotten after a failed load, so the next show of this root tries again.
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
    // Both steps are relative and cancel out, so the crystal doesn't drift however long it runs.
    // The loops sit on _crystal and _glow, while arrange moves the nodes around them.
    tween(_crystal).by(2.4, { y: 7 }, 'sineInOut').by(2.4, { y: -7 }, 'sineInOut').forever().start();
    tween(_glow).to(2.4, { opacity: 180 }, 'sineInOut').to(2.4, { opacity: 110 }, 'sineInOut').forever().start();
  }

  /** The hall stands in the middle of what the panels leave. */
  private arrange(inSeconds = 0): void {
    const { _hall, _stage, _effect, _core } = this.$ui;
    const { width, height } = this.node;
    const { isLinkView } = this;
    // The tightest of three limits wins. At 1280 by 720 they are 1.2, 1 and 862 / 830, about 1.04,
    // so fits is 1 and the centre's middle lies at x -209, y 186 - 360 = -174. The panel's width
    // counts in the link view too, so opening the link changes only x and the factor near.
    const fits = Math.min(mostScale, height / 720, (width - panelWidth) / capsules);
    const middle = { x: isLinkView ? 0 : -panelWidth / 2, y: socketHeight * fits - height / 2 };
    // The breach and upgrade panels take the same middle as the hall but jump there, and never get
    // the factor near.
    Object.assign(_stage, { ...middle, scale: fits });
    const isAlone = isLinkView || AppMain.Invoke.syncData.isBreachLevel();
    moveTo(_hall, { ...middle, scale: isLinkView ? fits * near : fits }, inSeconds);
    moveTo(_core, { scale: isAlone ? grown : 1 }, inSeconds);
    // Multiplies with the scales of _hall and _core: in the link view at fits 1 the crystal is
    // drawn at 1.2 * 1.2 * 1.45, about 2.09 times its size.
    _effect.scale = isLinkView ? near : 1;
  }

  // ---- touches

  _onBtnLinkTouchEnd(): void {
    this.openLink();
  }

  /**
   * Closing from the link view only leads back to the centre; a second press leaves the screen.
   */
  override _onBtnCloseTouchEnd(): void {
    if (this.isLinkView) this.openCentre();
    else super._onBtnCloseTouchEnd();
  }

  _onBtnHelpTouchEnd(): void {
    if (this.isLinkView) AppMain.Invoke.Loader.loadPrefab(`${folder}syncLinkHelp`, 'Canvas');
    else Help.i18nShow('3_commonHelp', 'sync_desc');
  }
}

function moveTo(node: Node, place: { x?: number; y?: number; scale: number }, inSeconds: number): void {
  // An earlier glide that is still running would go on writing the same fields and pull the node
  // away from its new place.
  tweens.stop(node);
  if (inSeconds) tween(node).to(inSeconds, place, 'sineOut').start();
  else Object.assign(node, place);
}

/** Its middle is the socket over which the crystal floats. */
const hall = box('_hall', {}, [
  picture('ground', 'ui/bg/sync', { width: 2500, height: 1180, centerY: 310 }),
  picture('socket', 'ui/sync/socket', { width: 320, height: 130, centerY: 19 }),
  box('_effect', {}, [
    box('_core', {}, [
      picture('_glow', 'ui/glow', { width: 260, height: 260, centerY: 98, color: color.cyan, opacity: 110 }),
      picture('_crystal', 'ui/sync/core', { width: 184, height: 184, centerY: 98 }),
    ]),
  ]),
]);

/**
 * The class reaches these nodes by name through $ui, so renaming one means renaming it there too.
 * _link has to start inactive, since that is what makes the screen begin in the centre view.
 */
export default fullScreen(
  syncDataPrefab,
  {
    title: 'ui_sync',
    help: '_btnHelp',
    currencies: [Currency.linkCrystal],
    home: true,
    background: hall,
    sound: 'enter_sync',
  },
  [
    box('_stage', {}, [box('_breach'), box('_upgrade')]),
    box('_level', { left: 24, top: 82, width: 260, height: 76, safe: true }, [
      heading('ui_syncLevel', { left: 0, top: 0, color: color.text, outline: 3 }),
      figure('_txtLevel', { size: 46, left: 0, top: 20, height: 56, outline: 3 }, (level) => `Lv.${level}`),
    ]),
    framed(
      '_btnLink',
      'ui/button',
      dressed({ left: 24, bottom: 24, width: 186, height: 58, safe: true, with: has(Reminder) }, has(Button)),
      [
        picture('icon', 'ui/icon/sync', { left: 16, width: 28, height: 28, color: color.cyan }),
        text('label', { key: '3_syncDataPrefab2', size: 20, bold: true, left: 54, right: 10 }),
        redDot({ right: -4, top: -5 }),
      ],
    ),
    box('_slots', { right: 16, top: 84, bottom: 24, width: 402, safe: true }),
    box('_link', { ...whole, top: 64, active: false }),
  ],
);

/*
 * Runs the carrier setup popup with its three tabs. A tap on a tab and a call from outside both
 * end in switchShow, which shows one body, hides the others and loads the tab's prefab into its
 * body the first time. The loaded prefabs bring their own components, so this class knows nothing
 * of their content. On closing it sends an event and hands its reminder kinds to ReminderProxy.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { popup, tab } from '../../foundation/layout/controls';
import { box, column, has, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

const folder = 'battleScene/prefabs/battleCfgCarrier/';
/**
 * The keys are also parts of node names: `tech` stands for the body `_tech` and the tab
 * `_tab_tech`. A new key needs both nodes in the screen below.
 */
const tabs = {
  tech: `${folder}battleCfgCarrierList`,
  tactics: `${folder}battleCfgCarrierTactics`,
  support: `${folder}battleCfgCarrierSupport`,
};
type Tab = keyof typeof tabs;
const kinds = [
  Kind.EmbattleShip,
  Kind.EmbattleTactics,
  Kind.EmbattleSupport1,
  Kind.EmbattleSupport2,
  Kind.EmbattleQueue,
];

/** What the shown team takes along: a combat tech of the mother ship, a tactic, two robots. */
export class battleCfgCarrier extends Thor {
  private showType: Tab = 'tech';
  /**
   * Tabs whose prefab has been asked for already.
   */
  private readonly openMap = new Set<Tab>();

  override start(): void {
    Event.on('closeUI://embattle', this.close, this);
    for (const tab of Object.keys(tabs) as Tab[]) this.$ui[`_tab_${tab}`].on(toggled, () => this.switchShow(tab));
    this.switchShow(this.showType);
  }

  /** Before the start it tells with which tab the popup begins. */
  switchShow(tab: Tab): void {
    this.showType = tab;
    // Until the start the choice is just noted in showType; start then passes it in again.
    if (!this.started) return;
    for (const each of Object.keys(tabs)) this.$ui[`_${each}`].active = each === tab;
    // Keeps the tab column in step when the call didn't come from a tap. Should this emit
    // `toggled` and call switchShow again, the prefab still loads once, as the inner call fills
    // openMap and the outer one stops at the check.
    this.$ui[`_tab_${tab}`].$Toggle.isChecked = true;
    if (this.openMap.has(tab)) return;
    // Noted before the load and not after it, so that switching back and forth during a slow load
    // doesn't add a second copy.
    this.openMap.add(tab);
    AppMain.Invoke.Loader.loadPrefab(tabs[tab], this.$ui[`_${tab}`]);
  }

  override onDestroy(): void {
    Event.emit(EventKeyEnum.battleCfg_close);
    ReminderProxy.changeValues(kinds);
  }
}

/**
 * All three bodies have the same place, so no more than one may be active.
 */
const body = (name: string) => box(name, { left: 180, right: 0, top: 0, bottom: 0, active: false });

export default screen(battleCfgCarrier, [
  popup('ui_teamSetup', { width: 1060, height: 640 }, [
    column('tabs', { left: -4, top: 0, width: 168, height: 200, gap: 8, with: has(ToggleGroup) }, [
      tab('_tab_tech', { key: '3_battleCfgCarrier2', icon: 'ui/icon/ship', width: 168, height: 56 }),
      tab('_tab_tactics', { key: '3_battleCfgCarrier3', icon: 'ui/icon/embattle', width: 168, height: 56 }),
      tab('_tab_support', { key: '3_battleCfgCarrier4', icon: 'ui/icon/mech', width: 168, height: 56 }),
    ]),
    body('_tech'),
    body('_tactics'),
    body('_support'),
  ]),
]);

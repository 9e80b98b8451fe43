/*
 * Runs the tournament screen: three tabs that swap panels in one room, and the popups that tell
 * how things stand. The method start builds the panels, wires the tabs and then asks for the
 * lobby; greet decides from the answer whether to tell of the last result or of a tournament
 * without the player. A push about a changed status leads through hear to the same tellResult.
 * What was told is remembered by isNews.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, fill, has, picture, row, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import type { EliteLobby, EliteResult } from '../../net/protocol';
import { keyOf, pvpEliteHelper } from './pvpEliteHelper';

const folder = 'mainScene/prefabs/pvpElite/';
const tabs = { hall: 'pvpEliteHall', interact: 'pvpEliteInteract', schedule: 'pvpEliteSchedule' } as const;
type Tab = keyof typeof tabs;
/**
 * Has the same keys as tabs, so one name leads both to the toggle and to the prefab: 'hall' gives
 * _tabHall and pvpEliteHall.
 */
const toggles = { hall: '_tabHall', interact: '_tabInteract', schedule: '_tabSchedule' } as const;

/** The tournament: who plays, who watches, who won. */
export class pvpElite extends Thor {
  /**
   * Null until start has run, which setSelectTab takes as the sign to remember the tab and do no
   * more.
   */
  private panels: Panels | null = null;
  private tab: Tab = 'hall';

  override start(): void {
    this.panels = new Panels(this.$ui._room);
    for (const name of Object.keys(tabs) as Tab[]) {
      this.$ui[toggles[name]].on(toggled, () => this.setSelectTab(name));
    }
    // Shows the tab that was chosen before start, or else the hall. The panels must exist by now.
    this.setSelectTab(this.tab);
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.hear, this);
    pvpEliteHelper.requestLobbyInfo(({ result }) => this.greet(result));
  }

  /** May come before the screen stands. */
  setSelectTab(name: Tab): void {
    this.tab = name;
    if (!this.panels) return;
    this.$ui[toggles[name]].$Toggle.isChecked = true;
    this.panels.show(name, folder + tabs[name]);
  }

  /** Each tournament is told once: that it goes on without the player, or how it went. */
  @isComponentValid
  private greet({ status, isIn, startTime }: EliteLobby): void {
    if (status === -1) return pvpEliteHelper.requestLastMatchResult(({ result }) => this.tellResult(result));
    // The test of isIn comes first because isNews also stores the start: a player who takes part
    // leaves no mark.
    if (!isIn && isNews('_pvpEliteNotMatch', startTime)) {
      openPopup(`${folder}pvpEliteNotMatch`, () => this.setSelectTab('interact'));
    }
  }

  /** Whoever has stayed to the end sees the champion, and how it went. */
  private hear(push: string): void {
    if (push !== 'on_pve_elite_status_change' || pvpEliteHelper.getLobbyInfo()?.status !== -1) return;
    // While a battle is watched, the same push is tried again a second later. The status is
    // checked anew each time, so the wait also ends when it is no longer -1.
    if (BattleMgr.isWatched()) return this.scheduleOnce(() => this.hear(push), 1);
    this.setSelectTab('schedule');
    pvpEliteHelper.requestLastMatchResult(({ result }) => this.tellResult(result));
  }

  @isComponentValid
  private tellResult(last: EliteResult): void {
    // Without a start, or with neither a rank nor winnings, there is nothing to tell. The call of
    // isNews stands last, since asking it already marks the tournament as told.
    if (last.start && (last.rank || last.won) && isNews('_pvpEliteEnd', last.start))
      openPopup(`${folder}pvpEliteEnd`, last);
  }
}

/**
 * Compares with the stored start and stores the new one at once, so a second call with the same
 * start gives false. One start is kept per suffix: after 100, a start of 200 is news.
 */
function isNews(suffix: string, start: number): boolean {
  const key = keyOf(suffix);
  if (StorageEx.getString(key) === String(start)) return false;
  StorageEx.set(key, String(start));
  return true;
}

const one = { width: 138, height: 44, align: 'center', size: 19 } as const;

export default fullScreen(
  pvpElite,
  {
    title: '5_pvpElite7',
    currencies: [Currency.arenaMedal],
    home: true,
    background: fill('background', color.ink, { ...whole, blocks: true }, [
      picture('ring', 'ui/arena/ring', { bottom: -130, width: 1740, height: 1120 }),
      picture('shade', 'ui/arena/shade', { left: 0, right: 0, bottom: 0, height: 300 }),
    ]),
  },
  [
    clipped('_room', { left: 0, right: 0, top: 64, bottom: 0 }),
    row(
      '_tabs',
      { right: 256, top: 10, width: 430, height: 44, gap: 8, justify: 'end', safe: true, with: has(ToggleGroup) },
      [
        tab('_tabHall', { key: '5_pvpElite12', ...one }),
        tab('_tabInteract', {
          key: '5_pvpElite13',
          ...one,
          // This tab carries the reminders for a running tournament and for its tasks, whose
          // values pvpEliteHelper registers.
          with: (node) => node.$Reminder.refreshReminder([Kind.pvpEliteMatch, Kind.pvpEliteTask]),
        }),
        tab('_tabSchedule', { key: '5_pvpElite14', ...one }),
      ],
    ),
  ],
);

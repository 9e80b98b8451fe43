import { toggled } from '../../engine/ui/Toggle';
import { openPopup } from '../../foundation/loader/openPopup';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import type { EliteLobby, EliteResult } from '../../net/protocol';
import { keyOf, pvpEliteHelper } from './pvpEliteHelper';

const folder = 'mainScene/prefabs/pvpElite/';
const tabs = { hall: 'pvpEliteHall', interact: 'pvpEliteInteract', schedule: 'pvpEliteSchedule' } as const;
type Tab = keyof typeof tabs;
const toggles = { hall: '_tabHall', interact: '_tabInteract', schedule: '_tabSchedule' } as const;

/** The tournament: who plays, who watches, who won. */
export class pvpElite extends Thor {
  static override readonly className: string = 'pvpElite';

  private panels: Panels | null = null;
  private tab: Tab = 'hall';

  override start(): void {
    this.panels = new Panels(this.$ui._room);
    for (const name of Object.keys(tabs) as Tab[]) {
      this.$ui[toggles[name]].on(toggled, () => this.setSelectTab(name));
    }
    this.setSelectTab(this.tab);
    pvpEliteHelper.requestLobbyInfo(({ result }) => this.greet(result!));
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
    if (status === -1) return pvpEliteHelper.requestLastMatchResult(({ result }) => this.tellResult(result!));
    if (!isIn && isNews('_pvpEliteNotMatch', startTime)) {
      openPopup(`${folder}pvpEliteNotMatch`, () => this.setSelectTab('interact'));
    }
  }

  @isComponentValid
  private tellResult(last: EliteResult): void {
    if (last.start && last.rank && isNews('_pvpEliteEnd', last.start)) openPopup(`${folder}pvpEliteEnd`, last);
  }
}

function isNews(suffix: string, start: number): boolean {
  const key = keyOf(suffix);
  if (StorageEx.getString(key) === String(start)) return false;
  StorageEx.set(key, String(start));
  return true;
}

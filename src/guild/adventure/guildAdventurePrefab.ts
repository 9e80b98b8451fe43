import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { relabel } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildAdventure } from '../GuildRecord';
import { currentAdventure, enemies, ownBoxes } from './adventureState';
import { guardsDown, moraleOf } from './board';
import { comeBackToMap } from './wayBackToMap';

const folder = 'mainScene/prefabs/guildPrefab/guildAdventure/';

/** The dock from which the guild's expeditions leave. */
export class guildAdventurePrefab extends Thor {
  static override readonly className: string = 'guildAdventurePrefab';

  override start(): void {
    if (comeBackToMap()) return this.go();
    const adventure = currentAdventure();
    if (!adventure) return;
    this.$ui._labMorale.$Label.string = `+${moraleOf(enemies(), adventure.hits)}%`;
    this.$ui._item.$guildAdventureItemPrefab.setData({ adventure, go: () => this.go() });
  }

  private go(): void {
    this.close();
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildAdventureMapPrefab`, 'TopFullScreen');
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '9_guild_16', isI18nTitle: true, strText: 'guild_raidHelp', isI18nText: true });
  }
}

interface Expedition {
  adventure: GuildAdventure;
  go(): void;
}

/** This week's expedition. */
export class guildAdventureItemPrefab extends DataThor<Expedition> {
  static override readonly className: string = 'guildAdventureItemPrefab';

  protected override show({ adventure }: Expedition): void {
    const { $ui } = this;
    const all = enemies();
    $ui._time.$Countdown.until(adventure.endTime, { around: '9_guild_15' });
    $ui._labPower.$Label.string = CoinTool.overLength(adventure.powers[1]);
    $ui._labGuards.$Label.string = `${guardsDown(all, adventure.hits)} / 3`;
    relabel($ui._btnGo, this.isKnown ? '9_guild_18' : '9_guild_17');
    $ui._btnGo.$Reminder.refreshReminder(Kind.GuildAdventureChallenge);
    $ui._btnBoxes.$Reminder.refreshReminder(Kind.GuildAdventureBox);
    $ui._btnBoxes.active = ownBoxes() > 0;
  }

  /** The expedition began by itself; for each member it begins with the first visit. */
  private get key(): string {
    return Constants.StorageName.FIRSTENTRYADVENTURE + AppMain.Invoke.userData.getUserInfo().userId;
  }

  private get isKnown(): boolean {
    return StorageEx.getFloat(this.key) === this.data!.adventure.startTime;
  }

  _onBtnGoTouchEnd(): void {
    StorageEx.set(this.key, this.data!.adventure.startTime);
    this.data!.go();
  }

  _onBtnBoxesTouchEnd(): void {
    openPopup(`${folder}guildAdventureBoxEntrancePrefab`);
  }

  _onBtnPreviewTouchEnd(): void {
    openPopup(`${folder}guildAdventureMiniMapPrefab`);
  }

  _onBtnRewardsTouchEnd(): void {
    openContributionRewards();
  }
}

/** What the places by contribution bring at the end of the week. */
export function openContributionRewards(): void {
  const bands = rowsOf(AppMain.Invoke.Config, 'guild_adv_rank').map((row) => ({
    min_rank: row.getValFromColName('min_rank'),
    max_rank: row.getValFromColName('max_rank'),
    reward: row.getValFromColName('reward'),
  }));
  openPopup('mainScene/prefabs/rankSinglePrefab/rankSingleReward', bands, true);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureItemPrefab: guildAdventureItemPrefab;
  }
}

import dayjs from 'dayjs';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildMember } from '../GuildRecord';
import { currentAdventure, enemies } from './adventureState';
import { raidsADay } from './board';
import { guildAdventureHelper, type Raids } from './guildAdventureHelper';

/** How often everybody has fought, and who fell by whom. */
export class guildAdventureRecordPrefab extends Thor {
  static override readonly className: string = 'guildAdventureRecordPrefab';

  override start(): void {
    const { $ui } = this;
    $ui._tabRecords.on(toggled, () => this.turnTo(true));
    $ui._tabLog.on(toggled, () => this.turnTo(false));
    $ui._tabRecords.$Toggle.isChecked = true;
    this.turnTo(true);
    guildAdventureHelper.getRecords((raids) => this.take(raids));
  }

  private turnTo(toRecords: boolean): void {
    this.$ui._captions.active = this.$ui._records.active = toRecords;
    this.$ui._log.active = !toRecords;
  }

  @isComponentValid
  private take({ raidLog, today }: Raids): void {
    const contribution = currentAdventure()?.contribution ?? {};
    const rows = AppMain.Invoke.guildData
      .getMembers()
      .flatMap(({ userId, userData }): Scout[] =>
        userData ? [{ face: userData, today: today[userId] ?? 0, hits: contribution[userId] ?? 0 }] : [],
      )
      .sort((a, b) => b.hits - a.hits);
    this.$ui._records.$ScrollViewE.initScrollview(rows, 'guildAdventureRecordTipPrefab');
    const names = new Map(enemies().map(({ enemy_id, name }) => [enemy_id, name]));
    const lines = raidLog.map(({ time, nickname, enemyId }) => [
      dayjs(time).format('MM/DD HH:mm'),
      escapeText(nickname),
      `LAN.${names.get(enemyId)}`,
    ]);
    this.$ui._log.$ScrollViewE.initScrollview(lines, 'guildAdventureRecordLogPrefab');
  }
}

interface Scout {
  face: NonNullable<GuildMember['userData']>;
  today: number;
  hits: number;
}

/** A member's part. */
export class guildAdventureRecordTipPrefab extends DataThor<Scout> {
  static override readonly className: string = 'guildAdventureRecordTipPrefab';

  protected override show({ face, today, hits }: Scout): void {
    const { $ui } = this;
    $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(face.nickname);
    $ui._labPower.$Label.string = CoinTool.overLength(face.combat);
    $ui._labToday.$Label.string = `${today} / ${raidsADay}`;
    $ui._labHits.$Label.string = String(hits);
  }
}

/** Who has beaten whom, and when. */
export class guildAdventureRecordLogPrefab extends DataThor<string[]> {
  static override readonly className: string = 'guildAdventureRecordLogPrefab';

  protected override show(params: string[]): void {
    this.$ui._labLine.$i18nLabel.init('7_adventure11', params);
  }
}

/*
 * Fills a popup with two lists: how often each member has fought, and who beat which enemy. The
 * tabs are set up first, then the records are requested, and take turns the answer into rows by
 * joining it with the guild's members and the current adventure. Both lists are filled from that
 * one answer, so changing tabs just switches what is visible and requests nothing. The rows are
 * drawn by two small classes, which the lists name by string and which must therefore keep their
 * names.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, placed, row, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import head from '../../home/items/heads/headPrefab';
import type { GuildMember } from '../GuildRecord';
import { currentAdventure, enemies } from './adventureState';
import { raidsADay } from './board';
import { guildAdventureHelper, type Raids } from './guildAdventureHelper';

/** How often everybody has fought, and who fell by whom. */
export class guildAdventureRecordPrefab extends Thor {
  override start(): void {
    const { $ui } = this;
    $ui._tabRecords.on(toggled, () => this.turnTo(true));
    $ui._tabLog.on(toggled, () => this.turnTo(false));
    $ui._tabRecords.$Toggle.isChecked = true;
    // Called directly, so the first view does not depend on whether a toggle that is set by code
    // reports the change.
    this.turnTo(true);
    guildAdventureHelper.getRecords((raids) => this.take(raids));
  }

  private turnTo(toRecords: boolean): void {
    this.$ui._captions.active = this.$ui._records.active = toRecords;
    this.$ui._log.active = !toRecords;
  }

  /**
   * Joins the counts of today, the contribution and the members by user id. Whoever has no entry
   * counts as 0, so a member with 2 fights today and no contribution gets 2 and 0.
   */
  @isComponentValid
  private take({ raidLog, today }: Raids): void {
    // Without an adventure all contributions are 0 and the rows still appear.
    const contribution = currentAdventure()?.contribution ?? {};
    // Members without userData are left out, as their row would have no face, name or power to
    // show. The sort works on the new array from flatMap, so the guild's own list keeps its order;
    // the most hits come first.
    const rows = AppMain.Invoke.guildData
      .getMembers()
      .flatMap(({ userId, userData }): Scout[] =>
        userData ? [{ face: userData, today: today[userId] ?? 0, hits: contribution[userId] ?? 0 }] : [],
      )
      .sort((a, b) => b.hits - a.hits);
    this.$ui._records.$ScrollViewE.initScrollview(rows, 'guildAdventureRecordTipPrefab');
    // Built once, so that a log line finds its enemy's name by id without searching the list
    // again.
    const names = new Map(enemies().map(({ enemy_id, name }) => [enemy_id, name]));
    // The text '7_adventure11' gets these three by position, so their order must stay: time,
    // player, enemy. The nickname is free text and is escaped before it goes in, whereas the
    // enemy's name is a text key.
    const lines = raidLog.map(({ time, nickname, enemyId }) => [
      AppMain.Invoke.userData.getServerMomentBy(time).format('MM/DD HH:mm'),
      escapeText(nickname),
      `LAN.${names.get(enemyId)}`,
    ]);
    this.$ui._log.$ScrollViewE.initScrollview(lines, 'guildAdventureRecordLogPrefab');
  }
}

/**
 * The face cannot be missing here, because take drops members without it before it makes a row.
 */
interface Scout {
  face: NonNullable<GuildMember['userData']>;
  today: number;
  hits: number;
}

/** A member's part. */
export class guildAdventureRecordTipPrefab extends DataThor<Scout> {
  protected override show({ face, today, hits }: Scout): void {
    const { $ui } = this;
    $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    // A nickname is shown as it is and not looked up as a text key, unlike the labels set with
    // init.
    $ui._labName.$i18nLabel.showPlain(face.nickname);
    $ui._labPower.$Label.string = CoinTool.overLength(face.combat);
    $ui._labToday.$Label.string = `${today}/${raidsADay}`;
    $ui._labHits.$Label.string = hits;
  }
}

/** Who has beaten whom, and when. */
export class guildAdventureRecordLogPrefab extends DataThor<string[]> {
  protected override show(params: string[]): void {
    this.$ui._labLine.$i18nLabel.init('7_adventure11', params);
  }
}

/**
 * Shared by the captions and the cells; moving a column here moves its heading too.
 */
const columns = { power: 290, today: 430, hits: 570 };
const caption = (key: string, left: number) =>
  text(key, { key, left, width: 130, size: 17, color: color.dim, align: 'center' });
const value = (name: string, left: number) => text(name, { left, width: 130, size: 20, weight: 600, align: 'center' });

const scout = widget(guildAdventureRecordTipPrefab, 712, 58, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 10, width: 46, height: 46 }),
  text('_labName', { left: 70, width: 210, size: 20, bold: true }),
  value('_labPower', columns.power),
  value('_labToday', columns.today),
  value('_labHits', columns.hits),
]);
const line = widget(guildAdventureRecordLogPrefab, 712, 40, [text('_labLine', { left: 12, right: 12, size: 18 })]);
/**
 * The list that spreads this may override a value only after the spread, as the log does with its
 * top.
 */
const under = { left: 0, right: 0, top: 86, bottom: -8, stretch: true, gap: 4 };

export default screen(guildAdventureRecordPrefab, [
  popup('9_guild_11', { width: 760, height: 600 }, [
    row('_tabs', { left: 0, top: 0, width: 420, height: 44, gap: 8, justify: 'start', with: has(ToggleGroup) }, [
      tab('_tabRecords', { key: '7_adventure2', width: 200, height: 44 }),
      tab('_tabLog', { key: '7_adventure3', width: 200, height: 44 }),
    ]),
    box('_captions', { left: 0, right: 0, top: 56, height: 28 }, [
      caption('1_friend_100008', columns.power),
      caption('7_adventure4', columns.today),
      caption('guild_raidHitsDone', columns.hits),
    ]),
    list('_records', { ...under, cell: scout }),
    list('_log', { ...under, top: 60, cell: line, empty: '4_guild90' }),
  ]),
]);

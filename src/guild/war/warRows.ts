/*
 * Builds the rows that guild war lists are made of: candidates for command, teams, periods, tiers
 * and attack reports. Each row is a DataThor class paired with a widget layout, and show() fills
 * the pieces through $ui under the names the layout gives them, so a name has to change in both
 * places. Touch handlers read the row's data again from this.content and hand the work on to
 * guildWarHelper, the choose() callback, a popup or the battle replay. Own side, tier and
 * strongholds are not part of the row data but are read from warState while show() runs, so they
 * are as fresh as the last show().
 */
import type { Dayjs } from 'dayjs';
import { range } from 'es-toolkit';
import { BattleRecordMgr } from '../../battle/BattleRecordMgr';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { button, iconButton, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  dressFrame,
  fill,
  framed,
  has,
  picture,
  placed,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { countdown } from '../../foundation/widgets/Countdown';
import head from '../../home/items/heads/headPrefab';
import type { GuildMember } from '../GuildRecord';
import { guildWarHelper } from './guildWarHelper';
import type { WarPeriod } from './season';
import { nameOfTeam, showUnits, showWhere } from './teams/teamTexts';
import type { WarReport } from './WarRecord';
import { colorOf, type currentSeason, holds, type OwnTeam, ownSide, warPart } from './warState';

export const folder = 'mainScene/prefabs/guildPrefab/guildWar/';
/**
 * The tier goes straight into the path, so tier 3 loads badge_3.
 */
export const badgeOf = (tier: number) => `$bundleRes/public/itemIcon/badge_${tier}`;

type Face = NonNullable<GuildMember['userData']>;

/**
 * The list's owner works out mayDecide beforehand; the row only turns it into visible buttons and
 * checks no rights itself.
 */
export interface Candidate {
  face: Face;
  role: 'commander' | 'applicant';
  mayDecide: boolean;
}

const roleNames = { commander: '7_guild101', applicant: '7_guild124' };

/**
 * Sets how many pictures the team row creates: 6 gives _unit0 to _unit5, which showUnits()
 * receives through $ui.
 */
const mostUnits = 6;

/**
 * The row doesn't know what sending means: choose() comes from whoever builds the list, so the
 * same row can serve different target pickers.
 */
export interface Listed {
  team: OwnTeam;
  choose(): void;
}

/**
 * Being a Record over WarPeriod, this fails to compile when a period is added without a name.
 */
export const periodNames: Record<WarPeriod, string> = {
  11: '7_guild59',
  21: '7_guild60',
  31: '7_guild61',
  41: 'guild_warResults',
};

type Period = ReturnType<typeof currentSeason>['periods'][number];

/**
 * Returns the seven values for the text 7_guild162 in a fixed order: name, then month, day and
 * time of the start, then the same of the end. A period of status 21 from 5 March 09:00 to 6 March
 * 21:00 gives the tagged 7_guild60, 3, 5, '09:00', 3, 6, '21:00'. Day.js counts months from 0,
 * hence the + 1.
 */
export const spanOf = ({ status, from, to }: Period): (string | number)[] => {
  const [a, b] = [from, to].map((time) => AppMain.Invoke.userData.getServerMomentBy(time));
  const time = (one: Dayjs) => one.format('HH:mm');
  const name = `<LAN>${periodNames[status]}</LAN>`;
  return [name, a.month() + 1, a.date(), time(a), b.month() + 1, b.date(), time(b)];
};

/** A commander, or a member who applies. */
export class warCandidate extends DataThor<Candidate> {
  protected override show({ face, role, mayDecide }: Candidate): void {
    const { $ui } = this;
    // The spread makes a new object, so isClickShowInfo doesn't end up on the guild member's own
    // record.
    $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(face.nickname);
    $ui._labPower.$Label.string = CoinTool.overLength(face.combat);
    $ui._labState.$i18nLabel.init(roleNames[role]);
    $ui._labState.$Label.color = role === 'applicant' ? color.dim : color.amber;
    $ui._btnAccept.active = mayDecide && role === 'applicant';
    // Dismiss shows for both roles, unlike accept: it turns an applicant down and also removes a
    // sitting commander.
    $ui._btnDismiss.active = mayDecide;
  }

  _onBtnAcceptTouchEnd(): void {
    guildWarHelper.setCommander(this.content.face.userId, true);
  }

  /**
   * The same call with false serves both roles, so the helper isn't told whether this was a
   * refusal or a removal.
   */
  _onBtnDismissTouchEnd(): void {
    guildWarHelper.setCommander(this.content.face.userId, false);
  }
}

/**
 * The two buttons take up the right end without touching: dismiss covers 8 to 68 from the right
 * edge and accept 74 to 178. That leaves 434 on the left, and _labState ends at 426.
 */
export const candidate = widget(warCandidate, 612, 64, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 10, width: 48, height: 48 }),
  text('_labName', { left: 72, width: 170, size: 20, bold: true }),
  text('_labPower', { left: 246, width: 80, size: 18, weight: 600 }),
  text('_labState', { left: 326, width: 100, size: 17 }),
  button('_btnAccept', 'guild_warAccept', { right: 74, width: 104, height: 46, size: 17 }),
  iconButton('_btnDismiss', 'ui/icon/close', { right: 8, width: 60, height: 46 }),
]);

/** A team in the list: whose it is, where it is, and whether commanders may send it. */
export class guildWarTipTeamPrefab extends DataThor<Listed> {
  protected override show({ team }: Listed): void {
    const { $ui } = this;
    const { userId, units, power, state, isEntrusted } = team;
    $ui._labName.$i18nLabel.init(...nameOfTeam(team));
    // A power of 0, as for a team without units, shows as blank and not as a zero.
    $ui._labPower.$Label.string = power ? CoinTool.overLength(power) : '';
    showWhere($ui._labWhere, team);
    showUnits($ui, units);
    $ui._lineup.active = units.length > 0;
    // Leaves 'ready' and 'holds'. A team that already holds a place can still be sent, but its
    // button then carries another label.
    $ui._btnSend.active = state !== 'none' && state !== 'repairs';
    relabel($ui._btnSend, state === 'holds' ? '7_guild114' : '7_guild106');
    // userId is set only on teams that belong to somebody else, so commanders can't change the
    // entrusting of a team they merely command. An own team with state 'none' has nothing to
    // entrust.
    $ui._btnEntrust.active = !userId && state !== 'none';
    $ui._tick.active = isEntrusted;
    $ui._labEntrust.$i18nLabel.init(isEntrusted ? 'guild_warEntrusted' : '7_guild128');
    $ui._labEntrust.$Label.color = isEntrusted ? color.green : color.text;
  }

  _onBtnSendTouchEnd(): void {
    this.content.choose();
  }

  /**
   * Asks for the opposite of what the row was last shown with. The tick doesn't flip here; it
   * follows the team data at the next show().
   */
  _onBtnEntrustTouchEnd(): void {
    const { queue, isEntrusted } = this.content.team;
    guildWarHelper.entrust(queue, !isEntrusted);
  }
}

/**
 * Both buttons are 42 high in a row of 100, so with margins of 6 they stand 4 apart. In _lineup
 * six pictures of 34 and six gaps of 4 take 228 of the 314, which leaves 86 for the caption;
 * raising mostUnits eats into that.
 */
export const tipTeam = widget(guildWarTipTeamPrefab, 452, 100, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 14, width: 230, top: 8, size: 19, bold: true }),
  text('_labPower', { right: 124, width: 80, top: 8, size: 19, bold: true, align: 'right' }),
  countdown('_labWhere', { left: 14, width: 310, top: 34, size: 17, weight: 600 }),
  row('_lineup', { left: 14, width: 314, bottom: 6, height: 34, gap: 4, justify: 'start' }, [
    text('caption', { key: '7_guild179', size: 16, color: color.dim }),
    ...range(mostUnits).map((index) => picture(`_unit${index}`, '', { width: 34, height: 34 })),
  ]),
  framed('_btnEntrust', 'ui/button', { right: 8, top: 6, width: 104, height: 42, with: has(Button) }, [
    row('label', { left: 4, right: 4, height: 24, gap: 5, justify: 'center', fit: true }, [
      picture('_tick', 'ui/check', { width: 16, height: 16, color: color.green }),
      text('_labEntrust', { size: 16, bold: true }),
    ]),
  ]),
  button('_btnSend', '7_guild106', { right: 8, bottom: 6, width: 104, height: 42, size: 17 }),
]);

/** A period with its time. */
export class warPeriodRow extends DataThor<{ period: Period; isNow: boolean }> {
  protected override show({ period, isNow }: { period: Period; isNow: boolean }): void {
    const { $ui } = this;
    // The layout starts with the plain frame, and both cases are set here so that a row shown
    // again with another period doesn't keep the highlight.
    dressFrame($ui._ground, isNow ? 'ui/panelOn' : 'ui/row');
    $ui._labTime.$i18nLabel.init('7_guild162', spanOf(period));
    $ui._labTime.$Label.color = isNow ? color.text : color.dim;
    $ui._labText.$i18nLabel.init(`guild_warPeriod${period.status}`);
  }
}

export const periodRow = widget(warPeriodRow, 672, 74, [
  framed('_ground', 'ui/row', whole),
  text('_labTime', { left: 18, right: 18, top: 12, size: 19, bold: true }),
  text('_labText', { left: 18, right: 18, bottom: 11, size: 17, color: color.dim }),
]);

/** A tier. */
export class warStageRow extends DataThor<{ tier: number; count: number }> {
  protected override show({ tier, count }: { tier: number; count: number }): void {
    const { $ui } = this;
    // Without guild data the tier to compare with is undefined, so no row is highlighted.
    dressFrame($ui._ground, tier === warPart()?.tier ? 'ui/panelOn' : 'ui/row');
    $ui._labName.$i18nLabel.init(`gvg_rank_${tier}`);
    AppMain.Invoke.Loader.loadSpriteFrame(badgeOf(tier), $ui._badge.$Sprite);
    $ui._labCount.$Label.string = count;
  }

  /**
   * The tier is the popup's only input; the count stays in the row.
   */
  _onTouchEnd(): void {
    openPopup(`${folder}guildWarStageRewardPrefab`, this.content.tier);
  }
}

/**
 * The Button goes on the row as a whole, since there is no separate button piece and the handler
 * above answers for the entire row.
 */
export const stageRow = widget(
  warStageRow,
  512,
  64,
  [
    framed('_ground', 'ui/row', whole),
    picture('_badge', '', { left: 10, width: 52, height: 52 }),
    text('_labName', { left: 78, width: 180, size: 21, bold: true }),
    text('caption', { key: '7_guild73', right: 70, width: 160, size: 17, color: color.dim, align: 'right' }),
    text('_labCount', { right: 18, width: 44, size: 21, bold: true, align: 'right' }),
  ],
  { with: has(Button) },
);

/** An attack. */
export class warReportRow extends DataThor<WarReport> {
  protected override show({ time, nickname, side, hold, against, beaten, taken, uuid }: WarReport): void {
    const { $ui } = this;
    // The report carries just the id of the stronghold, so its name is looked up in the config
    // table.
    const name = holds().find(({ id }) => id === hold)?.name;
    $ui._edge.$Sprite.color = colorOf(side);
    $ui._labTime.$i18nLabel.showPlain(AppMain.Invoke.userData.getServerMomentBy(time).format('MM/DD HH:mm'));
    // The nickname becomes part of a formatted text, so it is escaped first; a name that fills a
    // label alone goes through showPlain() instead. The stronghold name is passed as a LAN. key
    // for translation.
    $ui._labText.$i18nLabel.init(taken ? 'guild_warReportTaken' : 'guild_warReportLost', [
      escapeText(nickname),
      `LAN.${name}`,
      beaten,
    ]);
    // Only a stronghold taken from the own guild counts as a loss. With own side 2, one taken from
    // side 2 is reddish, one taken from side 3 has the normal text colour, and an attack that took
    // nothing is dim.
    const isLoss = taken && against === ownSide();
    $ui._labText.$Label.color = isLoss ? '#ff9a7a' : taken ? color.text : color.dim;
    // An attack without a uuid has no replay to ask for, so its button is hidden.
    $ui._btnWatch.active = Boolean(uuid);
  }

  _onBtnWatchTouchEnd(): void {
    if (this.content.uuid) watchWarFight(this.content.uuid);
  }
}

/**
 * The class above uses this constant before it is assigned, which works because the handler runs
 * on a touch, after the module has loaded.
 */
export const watchWarFight = (uuid: string): void => BattleRecordMgr.playBattleVideo(uuid, false, true);

/**
 * The text stops 76 short of the right edge while the replay button reaches 64 in, so 12 stay free
 * between them even in a long report.
 */
export const report = widget(warReportRow, 712, 50, [
  fill('ground', color.ink, { ...whole, opacity: 120 }),
  fill('_edge', color.text, { left: 0, top: 0, bottom: 0, width: 5 }),
  text('_labTime', { left: 18, width: 120, size: 17, color: color.dim }),
  text('_labText', { left: 146, right: 76, size: 18 }),
  iconButton('_btnWatch', 'ui/icon/replay', { right: 4, width: 60, height: 46, ink: color.cyan }),
]);

/**
 * Merges an entry into ComponentNames for the type checker alone and adds nothing at run time.
 * Renaming the class means renaming it here too.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildWarTipTeamPrefab: guildWarTipTeamPrefab;
  }
}

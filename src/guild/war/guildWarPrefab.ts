/*
 * Shows the own side of the guild war on a full screen: tier, season clock, commander, teams and
 * one large button whose meaning follows the state of the war. Events and a clock that ticks each
 * second lead to `updateUI`, which draws everything anew from `warState`, so the component itself
 * remembers nothing but the period it drew last. The touch handlers read the state again at the
 * tap instead of relying on what is drawn. The layout at the end creates the nodes that the class
 * finds by name through `$ui`, so names have to change in both places together.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressFrame,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import head from '../../home/items/heads/headPrefab';
import { menuButton } from '../../home/menuButton';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { followGuild } from '../followGuild';
import { breathe } from '../pieces/breathe';
import { GuildRight } from '../rights';
import { barrier } from './gate';
import { guildWarHelper } from './guildWarHelper';
import { openWarHelp, openWarRanks } from './map/guildWarMapPrefab';
import { mostCommanders, type WarPeriod, WarStatus } from './season';
import { editTeam } from './teams/editTeam';
import { showWhere } from './teams/teamTexts';
import { badgeOf, folder, periodNames } from './warRows';
import { currentSeason, type OwnTeam, ownPlace, ownTeams, warMap, warPart, warState } from './warState';

/**
 * Bound to the layout: `places` has three entries, and `standing` makes the figures 0 to 2 for
 * each team. A larger number here would look for nodes that don't exist.
 */
const shownUnits = 3;
const signed = '#b9df1b';

/** The own teams in the hold of a lander; outside lies the wreck that everybody wants. */
export class guildWarPrefab extends Thor {
  /**
   * Undefined until the first complete draw, which makes `followClock` try again at every tick
   * until then.
   */
  private period: WarPeriod | undefined;

  override start(): void {
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    followGuild(this);
    for (const { queue } of ownTeams()) {
      for (let index = 0; index < shownUnits; index++) {
        // The last argument differs for each figure, so that they don't move in step: from 3.3 for
        // the first of team 1 to 4.3 for the last of team 3.
        breathe(this.$ui[`_figure${queue}_${index}`], 0.008, 3 + queue * 0.3 + index * 0.2);
      }
    }
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.schedule(this.followClock, 1);
    this.updateUI();
  }

  /** The server may tell of a period before it has begun by this clock. */
  private followClock(): void {
    // Between two periods the tick costs one comparison; a full redraw comes when the status has
    // changed.
    if (currentSeason().status !== this.period) this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Leaving early also keeps `period` as it was, so a screen opened before the data is there
    // fills itself at a later tick. The helpers below rely on this check when they read
    // `warPart()!`.
    const part = warPart();
    if (!part) return;
    const { $ui } = this;
    const { status, periods, end } = currentSeason();
    this.period = status;
    $ui._labTier.$i18nLabel.init(`gvg_rank_${part.tier}`);
    AppMain.Invoke.Loader.loadSpriteFrame(badgeOf(part.tier), $ui._badge.$Sprite);
    $ui._labStagePoints.$i18nLabel.init('7_guild96', [part.points]);
    $ui._labPlace.$Label.color = part.bUnlock ? signed : '#ff9a7a';
    // Three cases in order: not signed up, signed up with a map and therefore a place, signed up
    // but still waiting for a map.
    if (!part.bUnlock) $ui._labPlace.$i18nLabel.init('7_guild123');
    else if (warMap()) $ui._labPlace.$i18nLabel.init('guild_warPlace', [ownPlace()]);
    else $ui._labPlace.$i18nLabel.init('guild_warSigned');
    $ui._labSeason.$i18nLabel.init('7_guild63', [warState()?.season ?? 1]);
    $ui._labPeriod.$i18nLabel.init(periodNames[status]);
    // The periods have to contain one with the status `results`; without it `find` gives undefined
    // and reading `from` throws.
    const settlement = periods.find((one) => one.status === WarStatus.results)!.from;
    // Up to the results the clock runs towards their beginning, with the caption `_settles` before
    // it. From then on it runs to the end of the current period, with its own text around the
    // time, and the caption would be wrong.
    $ui._settles.active = status < WarStatus.results;
    if ($ui._settles.active) $ui._time.$Countdown.until(settlement);
    else $ui._time.$Countdown.until(end, { around: 'guild_warNext' });
    this.showCommander();
    for (const team of ownTeams()) this.showTeam(team);
    this.showWay(status);
  }

  /**
   * The face is the guild's leader from `guildData`, while the seats are counted from the
   * commanders of the war. Without a leader the portrait is hidden and the name is emptied, so
   * that no earlier one stays behind.
   */
  private showCommander(): void {
    const { $ui } = this;
    const { commanders } = warPart()!;
    const face = AppMain.Invoke.guildData.getLeader()?.userData;
    $ui._head.active = Boolean(face);
    if (face) $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labCommander.$i18nLabel.showPlain(face?.nickname ?? '');
    $ui._labSeats.$i18nLabel.init('guild_warSeats', [mostCommanders - commanders.length, mostCommanders]);
  }

  /**
   * Node names are put together from the queue, so it has to be one of the 1, 2 and 3 that the
   * layout knows. Team 2's second figure, for example, is `_figure2_1`.
   */
  private showTeam(team: OwnTeam): void {
    const { $ui } = this;
    const { queue, units, power, state } = team;
    for (let index = 0; index < shownUnits; index++) {
      const figure = $ui[`_figure${queue}_${index}`];
      // A team may have fewer units than there are figures. The spare ones are hidden and load
      // nothing, since their path would end in "undefined".
      figure.active = units[index] !== undefined;
      // White gives the picture its own colours back after a repair has darkened it.
      figure.$Sprite.color = state === 'repairs' ? '#5a5560' : '#ffffff';
      const path = `$bundleRes/public/heroPicture/${units[index]}`;
      if (figure.active) AppMain.Invoke.Loader.loadSpriteFrame(path, figure.$Sprite);
    }
    dressFrame($ui[`_btnTeam${queue}`], state === 'ready' ? 'ui/panelOn' : 'ui/panel');
    $ui[`_power${queue}`].active = power > 0;
    $ui[`_labPower${queue}`].$Label.string = power;
    showWhere($ui[`_labWhere${queue}`], team);
  }

  // ---- the way out

  private showWay(status: number): void {
    // With a map the button leads there, whatever the right of the player. Without one it either
    // offers the sign-up or says that it has been done.
    const { _btnGo, _labSigns } = this.$ui;
    const { bUnlock } = warPart()!;
    if (warMap()) relabel(_btnGo, '4_guild109');
    else relabel(_btnGo, bUnlock ? 'guild_warSigned' : 'guild_warSignUp');
    const maySign = AppMain.Invoke.guildData.may(GuildRight.war);
    // Lit when a tap gets somewhere: there is a map, or the player may sign up, nobody has yet,
    // and the period allows it.
    lightAmber(_btnGo, Boolean(warMap()) || (maySign && !bUnlock && status === WarStatus.signUp));
    // Others only read who does it.
    _btnGo.active = Boolean(warMap()) || bUnlock || maySign;
    // Button and hint share the corner at the lower right, so exactly one of them is visible.
    _labSigns.active = !_btnGo.active;
  }

  /**
   * The first case that fits wins, and the order matters: a guild that has signed up hears that
   * the draw is pending even after the sign-up period, not that it missed it. `barrier` comes last
   * and gives the text key of what still stands in the way, or nothing. After the request nothing
   * is drawn here; that is left to the events from `start`.
   */
  _onBtnGoTouchEnd(): void {
    if (warMap()) {
      AppMain.Invoke.Loader.loadPrefab(`${folder}guildWarMapPrefab`, 'TopFullScreen');
      return;
    }
    const { status } = currentSeason();
    if (warPart()?.bUnlock) return TooltipText.i18nShow('guild_warDraw');
    if (status !== WarStatus.signUp) return TooltipText.i18nShow('guild_warMissed');
    const closed = barrier();
    if (closed) return TooltipText.i18nShow(closed);
    guildWarHelper.signUp();
  }

  /**
   * The number is the team's queue, the same one that ends the name of its button in `plate`.
   */
  _onBtnTeam1TouchEnd(): void {
    editTeam(1);
  }

  _onBtnTeam2TouchEnd(): void {
    editTeam(2);
  }

  _onBtnTeam3TouchEnd(): void {
    editTeam(3);
  }

  // ---- what belongs to it

  _onBtnTierTouchEnd(): void {
    openPopup(`${folder}guildWarStageListPrefab`);
  }

  _onBtnCommanderTouchEnd(): void {
    openPopup(`${folder}guildWarRequstCommanderPrefab`);
  }

  /**
   * Unlike the other menu entries this one needs a map, and answers with a short text without it.
   */
  _onBtnReportsTouchEnd(): void {
    if (!warMap()) return TooltipText.i18nShow('4_guild90');
    openPopup(`${folder}guildWarRecordPrefab`);
  }

  _onBtnRanksTouchEnd(): void {
    openWarRanks();
  }

  _onBtnScheduleTouchEnd(): void {
    openPopup(`${folder}guildWarSchedulePrefab`);
  }

  _onBtnRewardsTouchEnd(): void {
    openPopup(`${folder}guildWarSeasonRewardsPrefab`);
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.war);
  }

  _onBtnHelpTouchEnd(): void {
    openWarHelp();
  }
}

const badge = 19;
/**
 * Shared by the five menu buttons, which stand 84 apart, from 202 down to 538.
 */
const menu = { left: 16, width: 90, safe: true } as const;

/** From the middle: the first team stands there, a little larger. */
const teams = [
  { queue: 2, x: -340, size: 0.86 },
  { queue: 3, x: 340, size: 0.86 },
  { queue: 1, x: 0, size: 1 },
];
/** Two stand behind the first one. */
const places = [
  { x: 0, y: 0, size: 0.4 },
  { x: -82, y: 30, size: 0.33 },
  { x: 82, y: 30, size: 0.33 },
];

/**
 * The order 1, 2, 0 puts the first unit last among its siblings and so in front of the other two.
 * Offsets to the side shrink with the team, heights above the ground don't: figure 1 of team 2 has
 * the scale 0.33 * 0.86 = 0.2838, is about 182 wide, and stands at -340 - 82 * 0.86 = -410.5, 146
 * + 30 = 176 above the bottom.
 */
const standing = ({ queue, x, size }: (typeof teams)[number]): Piece[] =>
  [1, 2, 0].map((index) => {
    const one = places[index];
    const scale = one.size * size;
    const look = { width: 640 * scale, height: 760 * scale };
    return picture(`_figure${queue}_${index}`, '', { centerX: x + one.x * size, bottom: 146 + one.y, ...look });
  });

/**
 * The whole plate is the button. Its texts end 50 from the right, because the pencil takes 14 + 26
 * = 40 of that. The power row is pushed to its right end, so a shorter number doesn't leave a gap
 * there.
 */
const plate = ({ queue, x }: (typeof teams)[number]): Piece =>
  framed(`_btnTeam${queue}`, 'ui/panel', { centerX: x, bottom: 80, width: 260, height: 64, with: has(Button) }, [
    text('name', { key: `guild_warTeam${queue}`, left: 16, width: 66, top: 8, size: 19, bold: true }),
    row(`_power${queue}`, { right: 50, width: 126, top: 6, height: 26, gap: 6, justify: 'end' }, [
      text('caption', { key: '7_guild68', size: 16, color: color.dim }),
      text(`_labPower${queue}`, { size: 19, bold: true }),
    ]),
    countdown(`_labWhere${queue}`, { left: 16, right: 50, bottom: 8, size: 17, weight: 600 }),
    picture('edit', 'ui/icon/edit', { right: 14, width: 26, height: 26, color: color.cyan }),
  ]);

/**
 * Earlier pieces lie behind later ones: the teams come first, so that the panels and menus stay
 * above them, and all figures come before the plates. `_labSigns` starts inactive because it lies
 * where `_btnGo` is, until `showWay` chooses between them.
 */
export default fullScreen(
  guildWarPrefab,
  {
    title: '7_guild6',
    help: '_btnHelp',
    home: true,
    currencies: [badge],
    background: picture('background', 'ui/guild/lander', { width: 1740, height: 980 }),
  },
  [
    box('_teams', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
      ...teams.flatMap(standing),
      ...teams.map(plate),
    ]),
    fill('season', color.ink, { centerX: 0, top: 76, width: 470, height: 40, opacity: 200 }, [
      row('line', { width: 450, height: 30, gap: 12, justify: 'center' }, [
        text('_labSeason', { size: 19, weight: 600 }),
        text('_labPeriod', { size: 19, bold: true, color: color.amber }),
        text('_settles', { key: '7_guild65', size: 17, color: color.dim }),
        countdown('_time', { size: 19 }),
      ]),
    ]),
    framed('_btnTier', 'ui/panel', { left: 16, top: 80, width: 250, height: 112, safe: true, with: has(Button) }, [
      picture('_badge', '', { left: 4, width: 92, height: 92 }),
      text('_labTier', { left: 102, right: 10, top: 14, size: 24, bold: true }),
      text('_labStagePoints', { left: 102, right: 10, top: 46, size: 17, color: color.dim }),
      text('_labPlace', { left: 102, right: 10, bottom: 12, size: 17, weight: 600 }),
    ]),
    menuButton('_btnReports', { icon: 'report', key: 'guild_warReports', top: 202, ...menu }),
    menuButton('_btnRanks', { icon: 'rank', key: '4_guild120', top: 286, ...menu }),
    menuButton('_btnSchedule', { icon: 'calendar', key: '7_guild136', top: 370, ...menu }),
    menuButton('_btnRewards', { icon: 'gift', key: '7_guild67', top: 454, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '7_guild66', top: 538, ...menu }),
    box('_command', { right: 16, top: 80, width: 250, height: 112, safe: true }, [
      framed('ground', 'ui/panel', whole),
      placed('_head', head, { left: 12, top: 10, width: 60, height: 60 }),
      text('caption', { key: '7_guild69', left: 84, right: 10, top: 12, size: 16, color: color.dim }),
      text('_labCommander', { left: 84, right: 10, top: 34, size: 20, bold: true }),
      text('_labSeats', { left: 14, width: 88, bottom: 14, size: 16, color: '#b9df1b' }),
      button('_btnCommander', '7_guild70', { right: 8, bottom: 6, width: 134, height: 42, size: 16 }),
    ]),
    amberButton('_btnGo', '4_guild109', { right: 16, bottom: 8, width: 270, height: 66, size: 26, safe: true }),
    text('_labSigns', {
      key: 'guild_warLeaderSigns',
      right: 16,
      bottom: 16,
      width: 270,
      height: 50,
      size: 18,
      safe: true,
      flow: 'fit',
      align: 'right',
      active: false,
    }),
    text('line', {
      key: 'guild_warLine',
      left: 124,
      bottom: 22,
      width: 560,
      size: 18,
      color: '#ffe6c4',
      safe: true,
      outline: { color: color.ink, width: 2 },
    }),
  ],
);

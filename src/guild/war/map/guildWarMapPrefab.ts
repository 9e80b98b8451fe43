/*
 * Runs the war map: it sets a mark on each stronghold once, then redraws owners, grounds, teams,
 * standings and details from the war state in updateUI. The chosen hold and the chosen team are
 * the shared state; taps and popups change one of them and call updateUI again. An attack comes in
 * through march, strike and settle, and between march and settle the redraw is suspended. Reports
 * are looked up apart from this, for the dot on their button.
 */
import { orderBy } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { showDot } from '../../../foundation/layout/controls';
import { openPopup } from '../../../foundation/loader/openPopup';
import { StorageEx } from '../../../foundation/tools/StorageEx';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { shopPrefab } from '../../../shop/openShop';
import { ShopId } from '../../../shop/ShopId';
import { guildWarHelper } from '../guildWarHelper';
import { sortiesADay, WarStatus } from '../season';
import type { guildWarRanksPrefab } from '../seasons/guildWarRanksPrefab';
import { editTeam } from '../teams/editTeam';
import { nameOfTeam } from '../teams/teamTexts';
import type { WarReport } from '../WarRecord';
import { folder } from '../warRows';
import standing from '../warStanding';
import {
  colorOf,
  commandedTeams,
  currentSeason,
  type Hold,
  holds,
  type OwnTeam,
  ownSide,
  ownTeams,
  sortiesLeft,
  standings,
  sweepsLeft,
  teamsAt,
  warMap,
  warState,
} from '../warState';
import { drawGrounds } from './drawGrounds';
import { groundOnScreen, groundsOf } from './grounds';
import type { Battlefield } from './guildWarBuildDetailsPrefab';
import { camp, groundOf, type guildWarBuildPrefab, piece } from './holdMark';

const lander = `${folder}guildWarPrefab`;
const capital = 1;
/**
 * A function, so that the user id is read at the moment of use; each user has a separate mark of
 * what was read.
 */
const reportsSeen = () => `${AppMain.Invoke.userData.getUserInfo().userId}guildwarreports`;

/**
 * The queue number alone is not enough, since an entrusted team can have the same number as an own
 * one. Own teams are those without a userId.
 */
const isSame = (one: OwnTeam) => (other: OwnTeam) => other.queue === one.queue && other.userId === one.userId;

/** The wreck and the desert around it: everybody's ground has their colour. */
export class guildWarMapPrefab extends Thor implements Battlefield {
  /**
   * True from march to settle. Meanwhile updateUI returns at once and choose ignores taps, so the
   * outcome doesn't show before the attack has played out.
   */
  isFighting = false;
  /**
   * Read once in start and kept, because the chosen hold is recognised by identity and the grounds
   * by their index in this list.
   */
  private all: Hold[] = [];
  /**
   * The owners as last drawn, joined by commas; empty until the first drawing.
   */
  private owners = '';
  private chosen!: Hold;
  /** An own one, or one that was entrusted to the commanders. */
  private team = ownTeams().find(({ state }) => state === 'ready') ?? ownTeams()[0];

  /**
   * The order matters: lay needs the list of holds, and updateUI needs the marks that lay has
   * added and the chosen hold. Without a map the screen closes before it listens to anything.
   */
  override start(): void {
    if (!warMap()) return this.close();
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.all = holds();
    this.chosen = this.all[capital - 1];
    this.lay();
    this.updateUI();
    this.lookForLosses();
  }

  // ---- the map

  private lay(): void {
    // Small holds sort first because false comes before true; within each group z rises.
    const { _marks } = this.$ui;
    // The names of the large ones lie over everything.
    for (const hold of orderBy(this.all, [({ size }) => size !== 'small', 'z'], ['asc', 'asc'])) {
      const isSmall = hold.size === 'small';
      const mark = (isSmall ? camp : piece)();
      const { x, y } = groundOnScreen(hold);
      _marks.addChild(mark);
      // updateUI finds the mark again by this name.
      mark.name = `hold${hold.id}`;
      // The position is the middle of the mark, but the spot on the ground has to meet the hold. A
      // camp of height 124 with its ground at 46 is raised by 62 - 46 = 16, a large piece of
      // height 150 by 75 - 66 = 9.
      mark.setPosition(x, y + mark.height / 2 - (isSmall ? groundOf.small : groundOf.large));
    }
  }

  @isComponentValid
  updateUI(): void {
    // While the connection comes back, nothing is known of the war.
    if (this.isFighting || !guildWarHelper.getGuildWarSeason()) return;
    const map = warMap();
    if (!map) {
      TooltipText.i18nShow('guild_warOver');
      return this.close();
    }
    const { $ui, chosen } = this;
    for (const hold of this.all) {
      const { owner } = map.holds[hold.id];
      const choose = () => this.choose(hold);
      const mark = $ui._marks.getChildByName(`hold${hold.id}`)!;
      // Looked up by the base class, which camps and pieces of the wreck share.
      mark.getComponent<guildWarBuildPrefab>('HoldMark')!.setData({ hold, owner, isChosen: hold === chosen, choose });
    }
    this.showGrounds();
    // Has to run before the details are set below, since it replaces this.team with its current
    // state.
    this.showBench();
    this.showTeamsOnMap();
    fillRows($ui._standings, standing, standings());
    $ui._details.$guildWarBuildDetailsPrefab.setData({ hold: chosen, team: this.team, field: this });
    this.showTime();
  }

  private showTime(): void {
    const { periods } = currentSeason();
    // If no period has the present status, the countdown runs to 0 with the text for status 41.
    const period = periods.find(({ status }) => status === warState()?.status);
    const keys = { 11: '', 21: 'guild_warBegins', 31: 'guild_warEnds', 41: 'guild_warNext' } as const;
    this.$ui._time.$Countdown.until(period?.to ?? 0, { around: keys[period?.status ?? 41] });
  }

  /**
   * Redraws the grounds only if an owner has changed. From '1,1,2' to '1,0,2' the index found is
   * 1, and that ground floods. If several changed at once, only the first floods, though all are
   * redrawn.
   */
  private showGrounds(): void {
    const map = warMap()!;
    const owners = this.all.map(({ id }) => map.holds[id].owner);
    const before = this.owners.split(',');
    this.owners = String(owners);
    if (before.join() === this.owners) return;
    // Splitting the empty string of the first call gives a single entry, so the opening of the map
    // floods nothing.
    const changed = owners.findIndex((owner, index) => before.length > 1 && String(owner) !== before[index]);
    if (changed >= 0) this.flood(changed);
    drawGrounds(this.$ui._grounds.$Graphics, this.all, owners);
  }

  /** Ground that was taken fills from its stronghold outwards. */
  private flood(index: number): void {
    const { _fresh } = this.$ui;
    const middle = groundOnScreen(this.all[index]);
    const owner = warMap()!.holds[this.all[index].id].owner;
    if (owner !== ownSide()) this.lookForLosses();
    const shape = groundsOf(this.all)[index].map(([x, z]) => groundOnScreen({ x, z }));
    // The node is reused for each flood, so one still running must end before the shape changes.
    tweens.stop(_fresh);
    _fresh.setPosition(middle.x, middle.y);
    _fresh.$Graphics.clear();
    // The corners are taken relative to the stronghold, where the node stands, so that scaling
    // grows the shape from there. With the middle at (100, 50) a corner at (130, 70) becomes (30,
    // 20).
    _fresh.$Graphics.polygon(shape.map(({ x, y }) => ({ x: x - middle.x, y: y - middle.y }))).fill(colorOf(owner), 0.5);
    tween<Node>(_fresh).set({ scale: 0.05, opacity: 255 }).to(0.8, { scale: 1, opacity: 0 }, 'cubicOut').start();
    AppMain.Invoke.AudioMgr.playSound('hit');
  }

  private choose(hold: Hold): void {
    if (this.isFighting) return;
    this.chosen = hold;
    this.updateUI();
  }

  // ---- teams

  private showBench(): void {
    const { $ui } = this;
    const all = ownTeams();
    // Looks the team up again in the current lists, so that its state is up to date. A team that
    // is no longer entrusted falls back to the first own one.
    this.team = [...all, ...commandedTeams()].find(isSame(this.team)) ?? all[0];
    $ui._commanded.active = this.team.userId !== undefined;
    if ($ui._commanded.active) $ui._labCommanded.$i18nLabel.init(...nameOfTeam(this.team));
    for (const team of all) {
      const isChosen = team === this.team;
      $ui[`_team${team.queue}`].$guildWarTeamItemPrefab.setData({ team, isChosen, choose: () => this.take(team) });
    }
    // With two sorties left, pips 0 and 1 are bright and the others faint.
    for (let index = 0; index < sortiesADay; index++) $ui[`_pip${index}`].opacity = index < sortiesLeft() ? 255 : 50;
    $ui._labSweeps.$i18nLabel.init('guild_warSweeps', [Math.max(0, sweepsLeft())]);
  }

  private take(team: OwnTeam): void {
    this.team = team;
    this.updateUI();
    // An empty team leads straight to the editor, but only before the results; an unknown status
    // counts as 0 and so as before them.
    if (team.state === 'none' && (warState()?.status ?? 0) < WarStatus.results) editTeam(team.queue);
  }

  /** The own machines stand where they keep watch, and walk there. */
  private showTeamsOnMap(): void {
    for (const team of ownTeams()) {
      const node = this.$ui[`_own${team.queue}`] as Node;
      const hold = this.all.find(({ id }) => id === team.hold);
      // Read before active is overwritten: a machine that was hidden is put in place at once, one
      // already on the map walks.
      const isNew = !node.active;
      node.active = hold !== undefined;
      if (!hold) continue;
      const { x, y } = groundOnScreen(hold);
      // Where more than three teams stand, the own machines move 6 lower.
      const rank = teamsAt(hold.id).length > 3 ? 6 : 0;
      // The three queues stand side by side, at x + 8, x + 34 and x + 60. For queue 3 at a hold on
      // (100, 200) with four teams the place is (160, 188).
      const place = { x: x + 34 + (team.queue - 2) * 26, y: y - 6 - rank };
      const picture = this.$ui[`_machine${team.queue}`].$Sprite;
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${team.units[0]}`, picture);
      tweens.stop(node);
      if (isNew) node.setPosition(place.x, place.y);
      else tween(node).to(0.6, place, 'cubicOut').start();
    }
  }

  // ---- an attack

  march({ queue, units, userId }: OwnTeam, hold: Hold): void {
    this.isFighting = true;
    this.$ui._badges.$itemNum.hold(true);
    // An entrusted team has no machine here; its queue number would move one of the player's own.
    if (userId) return;
    const node = this.$ui[`_own${queue}`] as Node;
    const { x, y } = groundOnScreen(hold);
    if (!node.active) {
      AppMain.Invoke.Loader.loadSpriteFrame(
        `$bundleRes/public/heroPicture/${units[0]}`,
        this.$ui[`_machine${queue}`].$Sprite,
      );
      // From home, which lies before the map.
      Object.assign(node, { active: true, x: x - 120, y: y - 170 });
    }
    tweens.stop(node);
    tween(node)
      .to(0.6, { x: x - 10, y: y - 26 }, 'sineInOut')
      .start();
  }

  strike(hold: Hold): void {
    const { _flash } = this.$ui;
    const { x, y } = groundOnScreen(hold);
    tweens.stop(_flash);
    _flash.setPosition(x, y + 16);
    tween<Node>(_flash).set({ scale: 0.5, opacity: 255 }).to(0.3, { scale: 1.2, opacity: 0 }, 'cubicOut').start();
  }

  /**
   * The flag has to fall before updateUI, which would otherwise return at once. The redraw also
   * sends the machine from the fight to its place, or hides it if its team holds none.
   */
  settle(): void {
    this.isFighting = false;
    this.$ui._badges.$itemNum.hold(false);
    this.updateUI();
  }

  /** Commanders send whoever was entrusted to them. */
  command(team: OwnTeam): void {
    this.team = team;
    this.updateUI();
  }

  /** Back to an own team. */
  _onCommandedTouchEnd(): void {
    this.command(ownTeams()[0]);
  }

  // ---- ways on

  /** A dot on the reports while the guild has lost a place that the player hasn't read of. */
  private lookForLosses(): void {
    const seen = StorageEx.getFloat(reportsSeen()) ?? 0;
    // With 500 stored, a place lost at 501 counts as news and one lost at 450 doesn't. Without a
    // stored time each loss is news.
    const isNews = ({ time, against, taken }: WarReport) => taken && against === ownSide() && time > seen;
    guildWarHelper.getReports((reports) => this.showLosses(reports.some(isNews)));
  }

  @isComponentValid
  private showLosses(isNews: boolean): void {
    showDot(this.$ui._btnReports, isNews);
  }

  _onBtnCommandTouchEnd(): void {
    openPopup(`${folder}guildWarTeamPrefab`, (team: OwnTeam) => this.command(team));
  }

  _onBtnReportsTouchEnd(): void {
    // Server time is stored on opening, so losses up to now no longer raise the dot.
    StorageEx.set(reportsSeen(), AppMain.Invoke.userData.getServerTime());
    this.showLosses(false);
    openPopup(`${folder}guildWarRecordPrefab`);
  }

  _onBtnRanksTouchEnd(): void {
    openWarRanks();
  }

  _onBtnRewardsTouchEnd(): void {
    openPopup(`${folder}guildWarSeasonRewardsPrefab`);
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.war);
  }

  _onBtnSweepTouchEnd(): void {
    openPopup(`${folder}guildWarClearPrefab`, (team: OwnTeam) => this.command(team));
  }

  _onBtnHelpTouchEnd(): void {
    openWarHelp();
  }

  /** From the map one goes back to the lander, also when the hall has led straight here. */
  override _onBtnCloseTouchEnd(): void {
    const { Loader } = AppMain.Invoke;
    // Loaded only if it isn't there already, so that no second one is opened.
    if (!Loader.findPrefabNode(lander)) Loader.loadPrefab(lander, 'TopFullScreen');
    this.close();
  }
}

export const openWarRanks = (): void =>
  AppMain.Invoke.Loader.loadPrefab(`${folder}guildWarRanksPrefab`, 'TopFullScreen', (node) =>
    node.getComponent<guildWarRanksPrefab>('guildWarRanksPrefab')?.setData('guildWar'),
  );
export const openWarHelp = (): void => Help.i18nShow('7_guild6', 'guild_warHelp');

/*
 * Runs the arena screen, where slanted posters lead to the ways to fight and tell how long each
 * stays as it is. On start it arranges the posters, lets them rise into place, asks the server for
 * the season data and then refreshes once a second. Two paths run side by side: dressWays settles
 * what is open and greys the rest, while showTimes writes states and countdowns, which begin once
 * the server has answered. The open flags kept by dressWays also decide whether a tap on Rank or
 * Champion leads anywhere.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { openMode } from '../../battle/openMode';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { Renderable } from '../../engine/draw/Renderable';
import { game } from '../../engine/Game';
import { windowChanged } from '../../engine/Screen';
import { tween } from '../../engine/time/Tween';
import { Widget } from '../../engine/ui/Widget';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { day, hour } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { getActivityTime } from '../../foundation/tools/Util';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer } from '../../net/askServer';
import type { Result } from '../../net/protocol';
import { stageNames } from '../elite/EliteCalendar';
import { pvpEliteHelper } from '../elite/pvpEliteHelper';
import { pvpQualifyingHelper } from '../qualifying/pvpQualifyingHelper';

/** From left to right, with the width of each at the design size; each leans by as much from its top to its foot. */
const widths = { _nodePointsRace: 380, _nodeRank: 346, _nodeChampion: 336, _nodePeak: 110, _nodeDimension: 180 };
export type Way = keyof typeof widths;
/**
 * Key order is screen order, from left to right; arrange and enter both walk this list.
 */
export const ways = Object.keys(widths) as Way[];
/**
 * The first three ways share any extra width, so the ways that can be entered must come first in
 * widths.
 */
const open = 3;
const lean = 74;
const gap = 8;
const designWidth = 1280;
/**
 * The row starts this far beyond the left edge, so the slanted foot of the first poster begins off
 * screen.
 */
const leftOut = 40;
export const barHeight = 104;

const raceType = 2;

type Info = Result<'game.currencyHandler.getPvpInfo'>;

/** The arena: each way to fight somebody, and until when. */
export class pvpPrefab extends Thor {
  /**
   * Null until the server answers; until then showTimes writes nothing, not even for the ways that
   * don't use this data.
   */
  private pvpsInfo: Info | null = null;
  /**
   * Both flags hold what was last dressed: onSecond compares against them to see a change, and the
   * taps rely on them.
   */
  private isQualifyingOpen = false;
  private isEliteOpen = false;

  override start(): void {
    game.screen.on(windowChanged, this.arrange, this);
    this.arrange();
    // Comes after arrange, since enter takes the y that each poster has now as the place to rise
    // to.
    this.enter();
    this.updateUI();
    this.schedule(this.onSecond, 1);
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnPvp');
  }

  override onDestroy(): void {
    game.screen.off(windowChanged, this.arrange, this);
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    if (opacity) this.arrange();
  }

  updateUI(): void {
    askServer('game.currencyHandler.getPvpInfo', {}, ({ result }) => this.takeInfo(result));
    // Does not wait for the answer: locks and colours need only the unlock data and the elite
    // helper.
    this.dressWays();
  }

  private dressWays(): void {
    this.isQualifyingOpen = UnlockManager.getInstance().isUnlockByCfgId(Feature.qualifying);
    this.isEliteOpen = pvpEliteHelper.isOpen();
    this.dress('Rank', this.isQualifyingOpen, Feature.qualifying);
    this.dress('Champion', this.isEliteOpen, Feature.eliteTournament);
  }

  /** One of them may open while the player looks. */
  private onSecond(): void {
    const { isQualifyingOpen, isEliteOpen } = this;
    const isQualifyingOpenNow = UnlockManager.getInstance().isUnlockByCfgId(Feature.qualifying);
    // Dressing walks through all the pictures of a poster, so it is repeated only when a flag has
    // changed; the times are written every second.
    if (isQualifyingOpenNow !== isQualifyingOpen || pvpEliteHelper.isOpen() !== isEliteOpen) this.dressWays();
    this.showTimes();
  }

  @isComponentValid
  private takeInfo(info: Info): void {
    this.pvpsInfo = info;
    this.showTimes();
  }

  /** What is shut has no colour, and tells what opens it. */
  private dress(name: string, isOpen: boolean, feature: number): void {
    // The lock follows the feature alone, the grey follows isOpen. An elite tournament that is
    // unlocked but not yet open is therefore grey without a lock, and showElite tells the day
    // instead.
    const tips = UnlockManager.getInstance().isUnlockByCfgId(feature)
      ? null
      : UnlockManager.getInstance().getI18nUnlockTips(feature);
    this.$ui[`_lock${name}`].active = Boolean(tips);
    if (tips) this.$ui[`_labLock${name}`].$i18nLabel.init(tips.string, tips.params);
    const art = this.$ui[`_art${name}`];
    for (const picture of art.getComponentsInChildren(Renderable)) picture.gray = !isOpen;
    art.opacity = isOpen ? 255 : 130;
  }

  // ---- times

  private showTimes(): void {
    if (!this.pvpsInfo) return;
    this.showRace(this.pvpsInfo[raceType]);
    this.showQualifying();
    this.showElite();
  }

  /**
   * A null state keeps the words that were there, an empty key hides them; a null time hides the
   * time. The icon goes when both labels are hidden.
   */
  private write(name: string, state: Line | null, time: Line | null): void {
    const [labState, labTime] = [this.$ui[`_labState${name}`], this.$ui[`_labTime${name}`]];
    if (state) labState.$i18nLabel.init(...state);
    if (time) labTime.$i18nLabel.init(...time);
    // What is empty takes no room.
    if (state) labState.active = Boolean(state[0]);
    labTime.active = Boolean(time);
    this.$ui[`_icon${name}`].active = labState.active || labTime.active;
  }

  private showRace(season: Info[typeof raceType]): void {
    if (!season) return;
    const now = AppMain.Invoke.userData.getServerTime();
    const { endTimestamp: end } = season;
    const off = settingsOf(AppMain.Invoke.Config, 'public').offtime?.[0] || 1800;
    // After a season's end the next begin is reckoned from the pause, in seconds: with 1800, a
    // season ending at 10:00 counts down to 10:30. Past that, until newer data comes, the clock
    // stands at zero and the state keeps its words.
    const begin = now >= end ? end + off * 1000 : season.beginTimestamp;
    if (now < begin) this.write('Race', ['3_pvpPrefab4'], raceTime(begin - now));
    else if (now < end) this.write('Race', ['3_pvpPrefab1'], raceTime(end - now));
    else this.write('Race', null, raceTime(0));
  }

  private showQualifying(): void {
    const now = AppMain.Invoke.userData.getServerTime();
    const { matchTime0, challengeTime0, challengeTime1, lastMatchTime0 } = pvpQualifyingHelper.getTimeInfo();
    // It is on its way.
    if (!lastMatchTime0) return;
    // Both ends of a window count, and the earlier window wins where they touch. Outside the two
    // windows the countdown runs to lastMatchTime0.
    const [key, until] =
      matchTime0 <= now && now <= challengeTime0
        ? ['5_pvpQualifying37', challengeTime0]
        : challengeTime0 <= now && now <= challengeTime1
          ? ['5_pvpQualifying38', challengeTime1]
          : ['5_pvpQualifying39', lastMatchTime0];
    this.write('Rank', [String(key)], timeTo(Number(until) - now));
  }

  private showElite(): void {
    // The order of the cases matters: locked shows nothing here because the lock has its own
    // words, then comes not yet open, then the countdown on the day itself, then the running
    // stage, and last the general notice.
    if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.eliteTournament)) {
      return this.write('Champion', [''], null);
    }
    if (!pvpEliteHelper.isOpen()) {
      return this.write('Champion', ['5_pvpElite22', [pvpEliteHelper.getOpenServerDayOpenElite()]], null);
    }
    const start = pvpEliteHelper.getAcitvityDayStartTime();
    // Without a start time this is negative, so the countdown is skipped.
    const left = (start ?? 0) - AppMain.Invoke.userData.getServerTime();
    if (pvpEliteHelper.isAcitvityDay() && left > 0) return this.write('Champion', [''], timeTo(left));
    if (pvpEliteHelper.isAcitvityTime()) {
      const stage = pvpEliteHelper.getMatchProgressByCfg();
      return this.write('Champion', ['5_pvpElite23'], stage ? stageNames[stage] : null);
    }
    this.write('Champion', [pvpEliteHelper.isCross() ? 'pve_activityDay_cross' : 'pve_activityDay'], null);
  }

  // ---- the posters

  /** A longer screen makes those wider that can be entered; the outer ones reach under a notch, their words don't. */
  private arrange(): void {
    const { notch } = game.screen;
    // A screen 1400 wide without a notch has 120 to spare, 40 for each open way. A narrower one
    // than the design gives 0, and the widths stay as they are.
    const more = Math.max(0, this.node.width - notch.left - notch.right - designWidth);
    const height = this.node.height - 64 - barHeight;
    let x = -leftOut;
    ways.forEach((way, index) => {
      const [under, beside] = [index ? 0 : notch.left, index < ways.length - 1 ? 0 : notch.right];
      const width = widths[way] + (index < open ? more / open : 0) + under + beside;
      const { $Widget } = this.$ui[way];
      // The box is wider than its share by the slant, so neighbouring boxes overlap by 74 while
      // their cut shapes stay 8 apart.
      this.$ui[way].width = width + lean;
      $Widget.place = { top: 64, bottom: barHeight, left: x };
      const [half, side] = [height / 2, (width + lean) / 2];
      const cut = this.$ui[way].getChildByName('cut')!;
      // Corners are measured from the middle of the box, y upwards: the top edge lies 74 further
      // right than the foot.
      cut.$Mask.polygon = [
        { x: lean - side, y: half },
        { x: side - gap, y: half },
        { x: side - lean - gap, y: -half },
        { x: -side, y: -half },
      ];
      // They lean over one another: a finger means the one that it sees.
      this.$ui[way].clips = cut.clips;
      const words = this.$ui[way].getChildByName('words')?.getComponent(Widget);
      // The first poster starts at x = -40, so its words move in by 64 to stand 24 from the
      // screen's edge, plus the notch. The others keep 34.
      if (words) words.place = { ...words.place, left: Math.max(24 - x, 34) + under };
      const upright = this.$ui[way].getChildByName('upright')?.getComponent(Widget);
      if (upright) upright.place = { ...upright.place, right: beside };
      x += width;
    });
  }

  /** From below, one after the other. */
  private enter(): void {
    ways.forEach((way, index) => {
      const node = this.$ui[way];
      const { y } = node;
      tween(node)
        .set({ y: y - 80, opacity: 1 })
        .delay(index * 0.06)
        .to(0.25, { y, opacity: 255 }, 'cubicOut')
        .start();
    });
  }

  // ---- taps

  _onNodePointsRaceTouchEnd(): void {
    openMode(BATTLE_SCENE.PVP_ING);
  }

  _onNodeRankTouchEnd(): void {
    // The check for a battle to go back to comes first, so it is made even while the mode is shut;
    // if it holds, the page is not loaded.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVP_QUALIFYING) || !this.isQualifyingOpen) return;
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpQualifying/pvpQualifying', 'TopFullScreen');
  }

  _onNodeChampionTouchEnd(): void {
    if (!this.isEliteOpen) return;
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpElite', 'TopFullScreen');
  }
}

/** Whole days, hours and so on count only beyond the next smaller one. */
function raceTime(left: number): Line {
  // Time left is in milliseconds. Each case shows two units: ninety minutes is over an hour but
  // under a day, so it is given in hours and minutes.
  const { day: days, hour: hours, minute, second } = TimeTool.parseRemainingTime(left);
  if (left > day) return ['3_time7', [String(days), String(hours)]];
  if (left > hour) return ['3_time8', [String(hours), String(minute)]];
  return ['3_time9', [String(minute), String(second)]];
}

/**
 * Reshapes the helper's answer into the key and parameters that write spreads into a label.
 */
function timeTo(left: number): Line {
  const { str, params } = getActivityTime(left);
  return [str, params];
}

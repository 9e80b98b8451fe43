/*
 * Runs the fortress screen. refreshUI takes the open corridor and the player's floor from
 * pveFortHelper, and updateUI draws the shaft, the gates, the panel and the buttons from them. The
 * screen's own state is the corridor and seeFloor, the floor being looked at; look changes the
 * latter without touching the player's progress, which is read anew for each drawing. So after
 * either field is set, updateUI has to follow. From here the player goes on to the formation, a
 * sweep, the ranks or the rewards.
 */
import { groupBy } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { tween, tweens } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { openPopup } from '../../foundation/loader/openPopup';
import { hour } from '../../foundation/tools/Calendar';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { openRanks } from '../../rank/openRanks';
import { gateNumbers, guards } from './gates';
import { progressAlong } from './progressAlong';
import floorItem, { type CorridorFloor } from './pveFALevItem';
import { pveFortHelper } from './pveFortHelper';
import waveIcon from './pveItemIconPrefab';

const folder = 'mainScene/prefabs/pveFortressAssault/';
/**
 * Corridors are numbered from 1 to this, and the arrays below are read with the number less one.
 */
const corridors = 4;
const camps = [1, 2, 3, 6];
/** The leaderboard of each corridor. */
const boards = ['pve2_3', 'pve2_1', 'pve2_2', 'pve2_4'];
/** Whoever waits at the end of a corridor stands against its light. */
const shadows = ['#1a3654', '#4a2418', '#4a1a1a', '#33205a'];
/**
 * The height of a plain row in the shaft, 72, and the gap of 8 below it. Both are set elsewhere,
 * in the row's widget and in the column, and have to agree with this.
 */
const floorStep = 80;
/**
 * How many floors stay in sight above the current one after scrolling.
 */
const floorsAbove = 3;

/** A corridor of the fortress: its floors beside it, the next wave before its gates. */
export class pveFortressAssaultPrefab extends Thor {
  /**
   * Stays at its last value while no corridor is open, so there is something to draw.
   */
  private corridor = 1;
  /** The floor that the corridor shows. */
  private seeFloor = 0;

  override start(): void {
    // A fortress battle in the background closes the screen before it listens to events or starts
    // timers.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_FORT)) return this.close();
    Event.on(EventKeyEnum.REFRESH_PVEFORTRESSASSAULT, this.refreshUI, this);
    Event.on(EventKeyEnum.change_userData, this.onUserChange, this);
    this.refreshUI();
    // The hours until the next corridor opens run down without an event, so they are written again
    // once a minute.
    this.schedule(this.showNext, 60);
    const breath = tween(this.$ui._fire);
    // The last step ends at 60, the opacity that the layout gives the glow, so the loop closes
    // without a jump.
    breath
      .to(0.5, { opacity: 74 })
      .to(0.3, { opacity: 52 })
      .to(0.4, { opacity: 68 })
      .to(0.6, { opacity: 60 })
      .forever()
      .start();
  }

  /** With a new day the next corridor may have opened. */
  private onUserChange(): void {
    // In the same corridor the player keeps the floor being looked at. In another one that floor
    // would mean nothing, so the view starts over.
    if (pveFortHelper.getCurOpenType() === this.corridor) this.updateUI();
    else this.refreshUI();
  }

  /** The view of the floor where the player stands. */
  @isComponentValid
  refreshUI(): void {
    // The corridor goes first: the current floor on the next line is worked out from it, and the
    // drawing needs both.
    this.corridor = pveFortHelper.getCurOpenType() ?? this.corridor;
    this.seeFloor = this.current;
    this.updateUI();
    this.scrollToCurrent();
  }

  private scrollToCurrent(): void {
    // The highest floor is on top, so this counts the rows to scroll past. With 10 floors and the
    // player on 4 it is 10 - 4 - 3 = 3, or 240 down: floors 10 to 8 leave, and 7 to 5 stay above.
    const above = this.floors().length - this.current - floorsAbove;
    // The floors have their heights from the next frame on.
    this.scheduleOnce(() => this.$ui._shaft.$ScrollView.scrollToOffset({ y: above * floorStep }));
  }

  private get current(): number {
    return pveFortHelper.getCurFloorByType(this.corridor);
  }

  @isComponentValid
  updateUI(): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _corridor, _labName, _labText, _floors } = this.$ui;
    Loader.loadSpriteFrame(`ui/sorties/corridor${this.corridor}`, _corridor.$Sprite);
    _labName.$i18nLabel.init(Config.getRowAttr('fb_fort_type', 'type', this.corridor, 'name') ?? '');
    _labText.$i18nLabel.init(`fb_fort_text${this.corridor}`);
    // floors counts upwards, the shaft shows the highest floor first.
    fillRows(_floors, floorItem, this.floors().reverse());
    this.showGates();
    this.showFloor();
    this.showNext();
    this.showWays();
  }

  // ---- the floors

  private floors(): CorridorFloor[] {
    const { current, corridor } = this;
    const isCleared = pveFortHelper.isCompleteAllByType(corridor);
    const waves = rowsOf(AppMain.Invoke.Config, 'fb_fort_floor', 'type', corridor);
    // Number-like keys of an object come in rising order, so the floors are sorted whatever the
    // order of the table's rows.
    return Object.entries(groupBy(waves, (row) => row.floor)).map(([key, { length }]) => {
      const floor = Number(key);
      // On the current floor the corridor decides: once it is cleared there is no floor left to
      // fight on, and the last one is done as well.
      const state = floor > current ? 'shut' : floor < current || isCleared ? 'done' : 'now';
      return {
        floor,
        state,
        waves: length,
        isSeen: floor === this.seeFloor,
        cleared: this.clearedOn(floor, length),
        look: () => this.look(floor),
      };
    });
  }

  /**
   * Floors below the current one count as full and those above as empty; the saved progress is
   * asked for the current floor alone.
   */
  private clearedOn(floor: number, waves: number): number {
    if (floor !== this.current) return floor < this.current ? waves : 0;
    return pveFortHelper.getCurFloorFinishWaveByType(this.corridor);
  }

  /** The view glides a gate on, or back. */
  private look(floor: number): void {
    if (floor === this.seeFloor) return;
    const { _view } = this.$ui;
    tweens.stop(_view);
    // Going up, the view starts small and grows, as if the gate came nearer; going back it starts
    // large and shrinks. This has to come before seeFloor changes, since it compares the two
    // floors.
    Object.assign(_view, { scale: floor > this.seeFloor ? 0.88 : 1.14, opacity: 90 });
    tween(_view).to(0.3, { scale: 1, opacity: 255 }, 'cubicOut').start();
    AppMain.Invoke.AudioMgr.playSound('crateClack');
    this.seeFloor = floor;
    this.updateUI();
  }

  _onBtnBackTouchEnd(): void {
    // If the player's floor is already in view, look returns at once and just the shaft scrolls.
    this.look(this.current);
    this.scrollToCurrent();
  }

  // ---- the corridor

  private showGates(): void {
    // The number of floors serves as the number of the last one, which holds as long as they are
    // numbered from 1 without a gap.
    const last = this.floors().length;
    for (const [index] of gateNumbers.entries()) {
      const { $Label } = this.$ui[`_gate${index}`];
      const floor = this.seeFloor + index;
      // Near the end there are fewer floors than signs: looking at floor 9 of 10, the signs read
      // 9, 10 and nothing.
      $Label.string = floor > last ? '' : `${floor}`;
      $Label.color = floor === this.current ? color.cyan : color.amber;
    }
    const [next, ...others] = this.nextFoes();
    // Ordered as guards is, from the back to the front: foes a, b and c give the last guard, c, b,
    // a. The guard is the first foe of the last floor's last wave.
    const figures = [this.foesOf(pveFortHelper.wavesOf(this.corridor, last).at(-1))[0], ...others.reverse(), next];
    for (const [index] of guards.entries()) {
      const figure = this.$ui[`_guard${index}`];
      const foe = figures[index];
      figure.active = Boolean(foe);
      if (!foe) continue;
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${foe}`, figure.$Sprite);
      // The figure at index 0 is darkened to a shadow in the corridor's colour, the ones in front
      // get a light tint.
      figure.$Sprite.color = index ? '#d8c8c0' : shadows[this.corridor - 1];
    }
  }

  /** Three of the wave that waits on the floor. */
  private nextFoes(): number[] {
    const waves = pveFortHelper.wavesOf(this.corridor, this.seeFloor);
    const cleared = this.clearedOn(this.seeFloor, waves.length);
    // The number of cleared waves is also the index of the next one. On a finished floor it would
    // point past the end, so the last wave is shown again: 5 of 5 gives index 4.
    return this.foesOf(waves[Math.min(cleared, waves.length - 1)]).slice(0, 3);
  }

  private foesOf(wave: ReturnType<typeof pveFortHelper.waveRow> | undefined): number[] {
    const group = wave?.unit_id ?? 0;
    const row = AppMain.Invoke.Config.get('npc')?.getRowFromColName('group', group);
    const slots = [1, 2, 3, 4, 5, 6] as const;
    // Empty slots and a missing row add nothing, so the foes close up in the order of their slots.
    return slots.flatMap((slot) => row?.[`monster${slot}`][0] || []);
  }

  // ---- the panel

  private showFloor(): void {
    const { _labFloor, _labWaves, _bar, _rewards } = this.$ui;
    const waves = pveFortHelper.wavesOf(this.corridor, this.seeFloor);
    const cleared = this.clearedOn(this.seeFloor, waves.length);
    // Just the waves with a reward count for the bar and the icons.
    const paying = waves.filter((row) => row.pass_item.length);
    const { rewardMap = {} } = pveFortHelper.getPveFortData();
    _labFloor.$i18nLabel.init('5_pveFA_1', [this.seeFloor]);
    _labWaves.$i18nLabel.init('5_pveFA_4', [`${cleared}/${waves.length}`]);
    // The icons stand at equal distances though their waves may not. With rewards at waves 2, 4
    // and 6 and 3 waves cleared, the bar is halfway between 0.35 and 0.68, at 0.515.
    _bar.$ProgressBar.progress = progressAlong(
      paying.map((row) => row.wave),
      cleared,
    );
    const rewards = paying.map((row) => ({
      wave: row.wave,
      item: row.pass_item[0],
      isPaid: Boolean(rewardMap[row.fb_id]),
    }));
    fillRows(_rewards, waveIcon, rewards);
  }

  private showNext(): void {
    const { Config, Loader, userData } = AppMain.Invoke;
    const { _nextCamp, _labNext, _labOpens } = this.$ui;
    // After the last corridor comes the first again: 4 % 4 + 1 = 1, while 2 leads to 3.
    const next = (this.corridor % corridors) + 1;
    Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camps[next - 1]}`, _nextCamp.$Sprite);
    _labNext.$i18nLabel.init('5_pveFA_2', [`LAN.${Config.getRowAttr('fb_fort_type', 'type', next, 'name')}`]);
    const { flushTime = 0 } = pveFortHelper.progressOf(next);
    // A started hour counts as a whole one, so an hour and a half shows as 2; a time that has
    // passed shows as 0.
    _labOpens.$i18nLabel.init('5_pveFA_3', [Math.max(0, Math.ceil((flushTime - userData.getServerTime()) / hour))]);
  }

  private showWays(): void {
    const { _btnSweep, _labSweeps, _btnChallenge, _btnBack } = this.$ui;
    const isHere = this.seeFloor === this.current;
    // Both act on the floor where the player stands, so on another floor the way back takes their
    // place.
    for (const way of [_btnSweep, _btnChallenge]) way.active = isHere;
    _btnBack.active = !isHere;
    _labSweeps.$Label.string = pveFortHelper.sweepCount();
    // The button is dimmed but can still be touched, and the touch tells the reason.
    _btnSweep.opacity = this.current > pveFortHelper.sweepFloor() && pveFortHelper.sweepsLeft() ? 255 : 130;
    const isCleared = pveFortHelper.isCompleteAllByType(this.corridor);
    lightAmber(_btnChallenge, !isCleared);
    _btnChallenge.$Button.interactable = !isCleared;
    relabel(_btnChallenge, isCleared ? '4_reinforce48' : '3_pveVirtualDrill1');
  }

  // ---- ways on

  _onBtnChallengeTouchEnd(): void {
    // Asked again and not taken from the field, since another corridor may have opened since the
    // last drawing.
    const corridor = pveFortHelper.getCurOpenType();
    if (!corridor) return logger.error('-------------------------获取当前开放类型失败');
    const fbId = pveFortHelper.getCurFbId(corridor);
    const wave = pveFortHelper.waveRow(fbId);
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_FORT,
      battleMode: BATTLE_MODE.ATTACK,
      fortInfo: { pveSubType: corridor, fbId },
      npcGroup: wave?.unit_id,
      race_limit: wave?.race_limit ?? [],
    });
  }

  _onBtnSweepTouchEnd(): void {
    const floor = pveFortHelper.sweepFloor();
    // The floor in the settings is itself still too low: with 5, a player on floor 5 is turned
    // away and one on 6 may sweep. The floor is checked first, so its message wins when no sweeps
    // are left either.
    if (this.current <= floor) TooltipText.i18nShow('4_wish105', [floor]);
    else if (!pveFortHelper.sweepsLeft()) TooltipText.i18nShow('4_wish106');
    else openPopup(`${folder}pveSweepPrefab`, { corridor: this.corridor });
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pve2');
  }

  _onBtnRewardsTouchEnd(): void {
    openPopup(`${folder}pveFARankPrefab`, boards[this.corridor - 1]);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('4_wish117', 'fb_fort_tips');
  }
}

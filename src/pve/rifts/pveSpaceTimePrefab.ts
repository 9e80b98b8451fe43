/*
 * Runs the screen of the rifts: one area's days on a map, the chosen level and the area's stars on
 * a deck, and the ways to battle, sweeps, ranks and rewards. The fields chapter and lev say what
 * is on show; select, goTo and reload change them and call updateUI, which draws days, level and
 * area anew. Data comes from the helper, whose refresh event leads to reload. The days' widths are
 * kept apart from the nodes, so that a tween can change them and arrange can place the row from
 * them.
 */
import { range, sum } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { game } from '../../engine/Game';
import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { openRanks } from '../../rank/openRanks';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { pveSpaceTimeHelper as rifts } from './pveSpaceTimeHelper';
import day, { type RiftDay } from './pveSpaceTimeItemPrefab';
import { isLocked, type RiftLevel, reachedIn } from './riftRules';
import { splinter } from './splinters';

const folder = 'mainScene/prefabs/pveSpaceTimePrefab/';
const slots = 3;
const deckSinks = 150;

/** An area of the rifts: the same shore on ten days, each a level with three goals. */
export class pveSpaceTimePrefab extends Thor {
  private chapter = 1;
  private lev = 1;
  private isListOpen = false;
  /**
   * While this is set, reload still passes on the progress but draws nothing.
   */
  private isCovered = false;
  /** The width of each splinter at rest: tweens move them apart. */
  private widths: number[] = [];

  override start(): void {
    // When this check holds, the screen closes before any listener is set or day drawn.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_PLANE)) return this.close();
    Event.on(EventKeyEnum.REFRESH_PVEST, this.reload, this);
    Event.on(EventKeyEnum.PVEST_CLICK_ITEM, ({ chapterId }: { chapterId: number }) => this.goTo(chapterId), this);
    this.$ui._chapters.on('fold', this.toggleList, this);
    this.$ui._map.on(NodeEvent.sizeChanged, this.arrange, this);
    [this.chapter, this.lev] = reachedIn(rifts.getSerData());
    this.updateUI();
    // Comes after updateUI, which gives the row of days its size; before that there is nothing to
    // scroll over.
    this.centre();
    tween(this.$ui._light)
      .to(1.2, { opacity: 178 }, 'sineInOut')
      .to(1.2, { opacity: 255 }, 'sineInOut')
      .forever()
      .start();
  }

  override onDestroy(): void {
    rifts.clear();
    rifts.markFindStar();
  }

  /** Stars that were won meanwhile fall before the player's eyes. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    this.isCovered = opacity === 0;
    if (!this.isCovered && this.started) this.reload();
  }

  /** Whoever looks at a level stays with it; who doesn't goes on with the furthest one. */
  @isComponentValid
  private reload(): void {
    const data = rifts.getSerData();
    const [chapterId, lev] = reachedIn(data);
    const { sweepCount = 0 } = data;
    // Told before the check for cover, so that pveHelper stays up to date even when nothing is
    // drawn here.
    pveHelper.tell(ENUM_PVE_TYPE.PLANE, { chapterId, lev, sweepCount });
    if (this.isCovered) return;
    const [chapter, chosen] = rifts.getChapterId();
    const before = [this.chapter, this.lev];
    [this.chapter, this.lev] = chapter && chosen ? [chapter, chosen] : [chapterId, lev];
    this.updateUI();
    // Scrolls when the level on show has changed; otherwise the player's scroll position is left
    // alone.
    if (before[0] !== this.chapter || before[1] !== this.lev) this.centre(0.25);
  }

  updateUI(): void {
    // Must come before showArea, as the helper marks the open area by this index.
    rifts.setChapterIndex(this.chapter);
    this.showDays();
    this.showLevel();
    this.showArea();
  }

  private get level(): RiftLevel {
    return rifts.level(this.chapter, this.lev);
  }

  // ---- the map

  private showDays(): void {
    const data = rifts.getSerData();
    const days = rifts.levelsOf(this.chapter).map((level): RiftDay => {
      const lev = level.lev;
      return {
        level,
        stars: data.dunStarMap?.[level.dun_id] ?? 0,
        isLocked: isLocked(data, this.chapter, lev),
        isChosen: lev === this.lev,
        select: () => this.select(level),
      };
    });
    fillRows(this.$ui._days, day, days);
    const widths = days.map(({ isChosen }) => (isChosen ? splinter.chosen : splinter.width));
    // Without widths, at the first drawing or after goTo, the days take their places at once
    // instead of gliding.
    if (this.widths.length) this.widen(widths);
    else {
      this.widths = widths;
      this.arrange();
    }
  }

  /** The chosen day takes the room that the one before had. */
  private widen(widths: number[]): void {
    // The copy keeps the start fixed while the callback replaces widths. From 100 to 300, a share
    // of 0.5 gives 200; the day that narrows by the same share makes up for it, so the row keeps
    // its length.
    const from = [...this.widths];
    const way = { share: 0 };
    tween(way)
      .bind(this.$ui._days)
      .to(0.25, { share: 1 }, 'cubicOut', () => {
        this.widths = widths.map((width, index) => from[index] + (width - from[index]) * way.share);
        this.arrange();
      })
      .start();
  }

  private arrange(): void {
    const { _days, _map } = this.$ui;
    const { notch } = game.screen;
    // The row leaves room for both notches: with 40 on the left and widths of 100 and 300, the
    // days begin at 40 and 140, and the right notch's room at 440.
    _days.setSize(notch.left + sum(this.widths) + notch.right, _map.height);
    let { left } = notch;
    for (const [index, node] of _days.children.entries()) {
      node.$pveSpaceTimeItemPrefab.spread(left, this.widths[index]);
      left += this.widths[index];
    }
  }

  private centre(seconds = 0): void {
    const { _map } = this.$ui;
    // Takes the days before the chosen one as narrow, as they are at rest, so the target is right
    // even while widen is running. With no notch and widths of 100 and 300, level 3 has its middle
    // at 200 + 150 = 350.
    const middle = game.screen.notch.left + (this.lev - 1) * splinter.width + splinter.chosen / 2;
    _map.$ScrollView.scrollToOffset({ x: middle - _map.width / 2 }, seconds);
  }

  private select(level: RiftLevel): void {
    if (this.refuses(level)) return;
    const lev = level.lev;
    if (lev === this.lev) return;
    AppMain.Invoke.AudioMgr.playSound('lockTurn');
    this.lev = lev;
    // Without this note, the next reload would go back to the furthest level.
    this.remember();
    this.updateUI();
  }

  /** The furthest level needs no note: it moves on by itself. */
  private remember(): void {
    const [chapter, lev] = reachedIn(rifts.getSerData());
    const isFurthest = chapter === this.chapter && lev === this.lev;
    // With 3-5 as the furthest, choosing 3-5 stores nulls and choosing 3-2 stores 3 and 2.
    rifts.setChapterId(isFurthest ? null : this.chapter, isFurthest ? null : this.lev);
  }

  private refuses(level: RiftLevel): boolean {
    const barrier = rifts.barrier(level);
    if (barrier) TooltipText.i18nShow(...barrier);
    return barrier !== undefined;
  }

  // ---- the level

  private showLevel(): void {
    const { level, chapter, lev, $ui } = this;
    $ui._labLevel.$Label.string = `${chapter} - ${lev}`;
    $ui._labDay.$i18nLabel.init(`rift_day_${lev}`);
    const goals = level.cond_info;
    const met = rifts.goalsMet(level);
    for (const slot of range(slots)) {
      const goal = $ui[`_goal${slot}`];
      goal.active = goals[slot] !== undefined;
      if (goal.active) goal.$pveDetailLabelPrefab.setData({ id: goals[slot], isMet: met.includes(goals[slot]) });
    }
    const isComplete = goals.every((goal) => met.includes(goal));
    // A barred level leaves the button unlit but usable, as the barrier is handed on to the
    // formation with the tap.
    lightAmber($ui._btnChallenge, !isComplete && !rifts.barrier(level));
    $ui._btnChallenge.$Button.interactable = !isComplete;
    relabel($ui._btnChallenge, isComplete ? '4_SPACE15' : '3_pveVirtualDrill1');
    // An entry in the map is enough, even one with 0 stars.
    const isCleared = rifts.getSerData().dunStarMap?.[level.dun_id] !== undefined;
    $ui._first.$rewardRow.setData(level.first_reward);
    $ui._first.opacity = isCleared ? 110 : 255;
    $ui._cleared.active = isCleared;
    $ui._labSweeps.$Label.string = rifts.sweepCount();
    // Dimmed, yet a tap is still answered: it tells how many stars a sweep needs.
    $ui._btnSweep.opacity = rifts.sweepTarget() ? 255 : 150;
  }

  // ---- the area

  private showArea(): void {
    const { _labArea, _labStars, _track, _btnFindStar, _chapters } = this.$ui;
    const chapters = rifts.getPveSpaceTimeData();
    // Taken by position, so area ids must run from 1 without gaps.
    const shown = chapters[this.chapter - 1];
    _labArea.$i18nLabel.init('rift_stars', [this.chapter]);
    _labStars.$Label.string = String(shown.star).padStart(2, '0');
    _track.$pveStarRewardLayerPrefab.setData(shown);
    _btnFindStar.active = rifts.findStarChapter() !== undefined;
    _chapters.$pveChaptersPrefab.setData(chapters);
    this.showTitle();
  }

  private showTitle(): void {
    const { _labTitle, _labNumber, _labName, _arrow } = this.$ui;
    const { isListOpen } = this;
    _labTitle.$i18nLabel.init(isListOpen ? '4_SPACE2' : '4_SPACE3');
    _labNumber.$Label.string = String(this.chapter).padStart(2, '0');
    _labName.$i18nLabel.init(rifts.boxesOf(this.chapter)[0].name);
    _arrow.angle = isListOpen ? 90 : -90;
  }

  /** While the list lies over the map, the deck sinks. */
  private toggleList(): void {
    const { _chapters, _deck } = this.$ui;
    this.isListOpen = !this.isListOpen;
    const list = _chapters.$pveChaptersPrefab;
    if (this.isListOpen) list.open();
    else list.fold();
    if (this.isListOpen) list.setScrollviewIndex(this.chapter - 1);
    tweens.stop(_deck);
    // Stopping the slide and aligning put the deck back at rest, so a quick second tap doesn't
    // shift the y that is read next. Opening then goes from y to y - 150, and closing from y - 150
    // to y.
    _deck.$Widget.align();
    const { y } = _deck;
    const [from, to] = this.isListOpen ? [0, -deckSinks] : [-deckSinks, 0];
    tween(_deck)
      .set({ y: y + from })
      .to(0.15, { y: y + to, opacity: this.isListOpen ? 100 : 255 })
      .start();
    this.showTitle();
  }

  /** Another area, at its furthest level or the first that lacks stars. */
  private goTo(chapter: number): void {
    const data = rifts.getSerData();
    const [furthest, last] = reachedIn(data);
    // A level without a record counts as full here, so the search finds levels that have a record
    // but fewer than 3 stars.
    const lacking = rifts.levelsOf(chapter).find((level) => (data.dunStarMap?.[level.dun_id] ?? slots) < slots);
    this.chapter = chapter;
    this.lev = chapter === furthest ? last : (lacking?.lev ?? 1);
    this.remember();
    if (this.isListOpen) this.toggleList();
    // Emptied so that showDays places the new area's days directly and doesn't glide from the old
    // area's widths.
    this.widths = [];
    this.updateUI();
    this.centre();
  }

  // ---- ways on

  _onBtnChaptersTouchEnd(): void {
    this.toggleList();
  }

  _onBtnChallengeTouchEnd(): void {
    const { level } = this;
    // Each goal gives its own lists of camps and roles. The flatMap calls below join them, and a
    // value wanted by two goals appears twice.
    const wishes = level.cond_info.map(rifts.getRaceAndJobPriority);
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_PLANE,
      battleMode: BATTLE_MODE.ATTACK,
      pveSceneParam: { pveSubType: this.chapter, pveFloor: this.lev },
      barrier: rifts.barrier(level),
      npcGroup: level.unit_id,
      race_limit: [],
      job_limit: [],
      race_priority: wishes.flatMap((wish) => wish.race_priority),
      job_priority: wishes.flatMap((wish) => wish.job_priority),
      race_max_priority: wishes.flatMap((wish) => wish.race_max_priority),
      job_max_priority: wishes.flatMap((wish) => wish.job_max_priority),
    });
  }

  _onBtnSweepTouchEnd(): void {
    const level = rifts.sweepTarget();
    if (!level) return TooltipText.i18nShow('4_SPACE13', [rifts.sweepStars()]);
    openPopup(`${folder}pveSpaceTimeSweepPrefab`, level);
  }

  _onBtnFindStarTouchEnd(): void {
    const chapter = rifts.findStarChapter();
    // Marked at each tap, so the dot goes out for the day even if no area is found.
    rifts.markFindStar();
    if (chapter) this.goTo(chapter.chapter_id);
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pve3');
  }

  _onBtnRewardsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}pveSTStarRewardPrefab`, 'Canvas');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('4_SPACE1', 'fb_cracks_tips');
  }
}

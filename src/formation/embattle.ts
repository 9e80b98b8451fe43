/*
 * Lets the player set up one or more teams on a grid and then save them or start the battle. The
 * lineup comes from CurEmbattleMgr, an OwnSide holds the units on the grid, and changeHeros writes
 * the grid back to the store and refreshes whatever depends on it. Taps, drags and guide steps
 * arrive as global events, so the handlers share only the grid and the store. The order is fixed:
 * start takes the param, onLineup marks the units of all teams as deployed, and draw builds the
 * shown team, as it does again after a switch of team.
 */
import { sumBy } from 'es-toolkit';
import type { plotChallengeEmbattleTips } from '../activity/story/plotChallengeEmbattleTips';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { BattleMgr } from '../battle/BattleMgr';
import { modeOf } from '../battle/modes';
import type { BattleMode } from '../battle/modes/BattleMode';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import type { Point } from '../engine/node/matrix';
import { type Node, NodeEvent } from '../engine/node/Node';
import { tween, tweens } from '../engine/time/Tween';
import type { TouchEvent } from '../engine/touch/TouchEvent';
import { toggled } from '../engine/ui/Toggle';
import { AppMain } from '../foundation/AppMain';
import { clickTips } from '../foundation/dialogs/clickTips';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { GuideManager } from '../foundation/guide/GuideManager';
import { openPopup } from '../foundation/loader/openPopup';
import { isComponentValid, throttle } from '../foundation/ui/GameDecorator';
import { Thor } from '../foundation/ui/Thor';
import { CombatChange } from '../units/CombatChange';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import type { EmbattleHeroInfo, EmbattleParam } from './EmbattleParam';
import { FormationCfg } from './FormationCfg';
import { EnemySide } from './grid/EnemySide';
import { OwnSide, type PosInfo } from './grid/OwnSide';
import { teamSize } from './lineups';
import { netBattleHelper } from './netBattleHelper';
import { layoutChosen } from './parts/layoutChooser';
import { quickFill } from './quickFill';
import { startBattle } from './startBattle';
import { teamPower } from './teamPower';

const picker = 'battleScene/prefabs/embattle/embattleHeroSelect';
const storyTips = 'mainScene/prefabs/ActivityPrefab/plotChallenge/plotChallengeEmbattleTips';
/**
 * The same id ends the name of the guide event heard in onLoad, so the two have to change
 * together.
 */
const guidedUnit = 21401;
/** A step of the guide waits for it. */
const unitMoved = 'guide_embattle_move';
/**
 * Each number names a node, _toggleQueue1 to _toggleQueue3, and is the queue id that the toggle
 * switches to.
 */
const queueToggles = [1, 2, 3];
/**
 * These reminders are counted for the shown team only, so switchQueue has to ask for them again.
 */
const setupKinds = [Kind.EmbattleShip, Kind.EmbattleTactics, Kind.EmbattleSupport1, Kind.EmbattleSupport2];

/**
 * What a drag event brings: the place where the drag began, which stays the same during the whole
 * drag, and the finger in world coordinates.
 */
interface Carried {
  pos: number;
  posWorld: Point;
}

/** The teams before a battle, opposite their enemy, or as they are kept for the fights of others. */
export class embattle extends Thor {
  private param!: EmbattleParam;
  private own!: OwnSide;
  private enemy!: EnemySide;
  /**
   * Power at the last count, whichever team that was. It serves as the old value when the next
   * change by hand is announced.
   */
  private lastCombat = 0;
  /** A team is being filled: its power is no change. */
  private bInitHeros = false;
  /**
   * Is set once and not reset, so drawing another team doesn't load the picker and the part of the
   * mode a second time.
   */
  private hasFurtherParts = false;
  /**
   * Hint on the toggle of the second team; it exists only if that team came with an empty list,
   * and goes when team 2 is chosen.
   */
  private nodeQueue2NullTip: Node | undefined;

  /**
   * Read from the store at each use, so a switch of team has to set it in one place only.
   */
  private get queue(): number {
    return CurEmbattleMgr.getCurEmbattleQueueId();
  }

  /**
   * Undefined for a scene without a mode of its own, which is why its readers go through optional
   * chaining.
   */
  private get mode(): BattleMode | undefined {
    return modeOf(this.param.battleScene);
  }

  private get isAttack(): boolean {
    return this.param.battleMode === BATTLE_MODE.ATTACK;
  }

  // ---- opening

  override onLoad(): void {
    const { _own, _rects, _enemy, _layout } = this.$ui;
    // Both sides exist before the listeners below are added, since the handlers for drags, adding
    // and removing work on them.
    this.own = new OwnSide(_own, _rects);
    this.enemy = new EnemySide(_enemy);
    this.node.on(NodeEvent.sizeChanged, this.fitGrid, this);
    this.fitGrid();
    Event.on(EventKeyEnum.start_battle, this.close, this);
    Event.on(EventKeyEnum.battle_drag_mecha_pos_start, this.onDragStart, this);
    Event.on(EventKeyEnum.battle_drag_mecha_pos_move, this.onDragMove, this);
    Event.on(EventKeyEnum.battle_drag_mecha_pos_end, this.onDragEnd, this);
    Event.on(EventKeyEnum.battle_add_mecha_to_null_pos, this.onAdd, this);
    Event.on(EventKeyEnum.battle_del_mecha_by_idAlias, this.onRemoveUnit, this);
    Event.on(EventKeyEnum.battle_del_mecha_by_pos, this.onRemoveAt, this);
    Event.on('guide_embattle_add_hero_21401', this.onGuideAdds, this);
    _layout.on(layoutChosen, this.onLayout, this);
    for (const queue of queueToggles) {
      this.$ui[`_toggleQueue${queue}`].on(toggled, () => this.switchQueue(queue));
    }
  }

  /** As the ground behind it. */
  private fitGrid(): void {
    // The grid shrinks but doesn't grow: at half of WIDTH_IN_SIGHT the scale is 0.5, at twice that
    // width it stays 1.
    this.$ui._grid.scale = Math.min(1, this.node.width / FormationCfg.WIDTH_IN_SIGHT);
  }

  override start(): void {
    const param = CurEmbattleMgr.getCurEmbattleParam();
    if (!param) return this.close();
    this.param = param;
    // Comes after param is set, because giveWay compares this param with that of the next
    // formation.
    Event.on(EventKeyEnum.embattle_begin, this.giveWay, this);
    // Hidden until the lineup has come; draw shows it again.
    this.$ui._content.active = false;
    CurEmbattleMgr.initEmbattleInfo(param, () => this.onLineup());
  }

  @isComponentValid
  private onLineup(): void {
    // The marks start empty and are then set for the units of all teams, not just the shown one.
    // So a unit of team 2 counts as taken while team 1 is being filled.
    CurEmbattleMgr.clearEmbattleHeroIdMap();
    const teams = CurEmbattleMgr.getCurBattleData();
    // Whoever has fallen leaves the fight to another one of that type.
    for (const idAlias of teams.flatMap(CurEmbattleMgr.standingIn)) {
      // deploy takes its argument apart, so each alias named by standingIn has to be known to the
      // store.
      deploy(CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias)!);
    }
    this.draw();
    // Heard only after draw: reading the units again asks the grid for its lineup, and there are
    // no places to ask before the first build.
    for (const change of [EventKeyEnum.change_bag_heroList, EventKeyEnum.UPDATEALLHEROATTR]) {
      Event.on(change, () => this.onUnitsChanged(), this);
    }
    if (this.isAttack) Event.emit('guide_embattle_attack');
    // With a single team teams[1] is undefined and there is no hint. A list of nulls has a length
    // and gets none either.
    if (teams[1]?.heroIdAliasList.length === 0) {
      this.nodeQueue2NullTip = clickTips.add({ parent: this.$ui._toggleQueue2 });
    }
  }

  // ---- drawing a team

  private draw(): void {
    const { _content, _haloFlash, _layout, _setup } = this.$ui;
    const { queue } = this;
    _content.active = true;
    _haloFlash.active = false;
    this.showButtons();
    if (this.param.battleScene === BATTLE_SCENE.MAIN) {
      const [chapter = 0, lev = 0] = AppMain.Invoke.PrincipalLineMgr.GetCurChapterLev() ?? [];
      // In chapter 3, level 5 the guide hears guide_main_embattle_3_5; without a current level it
      // hears guide_main_embattle_0_0.
      Event.emit(`guide_main_embattle_${chapter}_${lev}`);
    }
    _layout.$layoutChooser.showLayout(CurEmbattleMgr.getCurBattleData_formationId(queue));
    _setup.$teamSetup.showTeam();
    this.placeTeam();
    this.enemy.clear();
    // A switch within 0.2 seconds of the last one drops the enemy still to come, so one call stays
    // pending, and it reads the queue when it runs.
    this.unschedule(this.showEnemy);
    if (this.isAttack) this.scheduleOnce(this.showEnemy, 0.2);
    this.loadFurtherParts();
  }

  private showButtons(): void {
    const { $ui, queue, isAttack } = this;
    const { attackOnlySave, queueId } = this.param;
    const teams = CurEmbattleMgr.getCurBattleQueueTotal();
    // A param with a queueId is about that one team, so there is nothing to switch between.
    $ui._queues.active = teams > 1 && !queueId;
    for (const each of queueToggles) {
      const toggle = $ui[`_toggleQueue${each}`];
      toggle.active = each <= teams;
      toggle.$Toggle.isChecked = each === queue;
      // The queue goes along as the argument of the reminder, whose command counts the free places
      // of just that team.
      if (toggle.active) toggle.$Reminder.refreshReminder(Kind.EmbattleQueue, each);
    }
    // Exactly one of the two buttons shows: saving for a defence or an attack that is only stored,
    // going to battle for other attacks.
    $ui._btn_save_formation.active = !isAttack || attackOnlySave === true;
    $ui._btn_go_battle.active = !$ui._btn_save_formation.active;
    $ui._foeTitle.active = isAttack;
    $ui._btnTips.active = this.hint !== '';
    $ui._setup.active = !this.mode?.lendsUnits;
  }

  private get hint(): string {
    return this.mode?.hint?.(this.param) ?? '';
  }

  private placeTeam(): void {
    const { own, queue } = this;
    // Building empties the grid, so the units have to be put on it afterwards. A list entry
    // belongs to the place of the same index in lineup order: if the layout lists places 2 and 5
    // first, units[0] goes to 2 and units[1] to 5.
    own.build(CurEmbattleMgr.getCurBattleData_formationId(queue));
    const units = CurEmbattleMgr.getCurBattleData_heroIdAliasList(queue);
    own.inLineupOrder.forEach((place, index) => {
      const idAlias = units[index];
      const hero = idAlias ? CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias) : null;
      // A fallen unit leaves its place free, and the count at the end then stores null there.
      if (!hero || hero.hpRate <= 0) return;
      own.put(place, hero);
      deploy(hero);
    });
    this.fillQuietly();
  }

  /** Counts a team that nobody has changed by hand. */
  private fillQuietly(): void {
    // The flag is read inside this one synchronous call, by showCombat and by the redraw of a
    // mirror. If either came to run later, it would find the flag down and treat the filling as a
    // change by hand.
    this.bInitHeros = true;
    this.changeHeros();
    this.bInitHeros = false;
  }

  /**
   * Kept as a field because schedule and unschedule have to be given the same function, and it
   * needs its own this.
   */
  private readonly showEnemy = (): void => {
    const units = this.enemy.show(this.queue);
    const { _halo2, _labFoe, _foeSetup } = this.$ui;
    _foeSetup.$foeSetup.setData(CurEmbattleMgr.getCurBattleDataEnemy(this.queue));
    _halo2.$haloSign.setData({ halo: BattleMgr.getHaloByRaceArr(units.map(({ race }) => race)) });
    if (!this.isMirror) return _labFoe.$i18nLabel.init('3_embattle2');
    // Rounded down after adding: 10.6 and 10.6 make 21, not 20.
    const power = Math.floor(sumBy(units, ({ combat }) => combat));
    _labFoe.$i18nLabel.init('ui_reflection', [power]);
  };

  private get isMirror(): boolean {
    return this.param.isMirror ?? false;
  }

  /** They stay while the player goes from team to team. */
  private loadFurtherParts(): void {
    const { Loader } = AppMain.Invoke;
    if (this.hasFurtherParts) return;
    // Set before anything is loaded, so a second draw during the loading starts nothing.
    this.hasFurtherParts = true;
    const part = this.mode?.formationPart;
    if (part) Loader.loadPrefab(part, this.$ui._modePart);
    this.scheduleOnce(() => Loader.loadPrefab(picker, this.$ui._picker), 0.6);
  }

  // ---- after every change

  private changeHeros({ notUpdateHalo = false } = {}): void {
    const { own, queue, $ui } = this;
    // Stored before the rest, since the power, the limits and the reminder below are given at most
    // a queue number. The reminder counts the stored team, not the grid.
    CurEmbattleMgr.setCurBattleData_heroIdAliasList(queue, own.lineup);
    const units = own.occupied.map(({ pos, heroData }) => ({ pos, idAlias: heroData!.idAlias }));
    $ui._labDeployed.$i18nLabel.init('5_embattle_1', [`${units.length}/${teamSize}`]);
    Event.emit(EventKeyEnum.embattle_PosIdAliasList, units);
    const byPosition = own.places.map(({ heroData }) => heroData?.idAlias ?? null);
    // The null in front makes the index equal the place: the unit on place 3 is entry 3, and ten
    // places give eleven entries.
    Event.emit(EventKeyEnum.update_battle_id_alias_list, [null, ...byPosition]);
    // A new layout moves the units but keeps who they are, so the halo stays the same and needn't
    // flash again.
    if (!notUpdateHalo) this.showHalo();
    this.showCombat();
    $ui._limits.$embattleLimits.showTeam(queue);
    ReminderProxy.changeValue(Kind.EmbattleQueue);
    // Whoever stands before a mirror sees every move.
    if (this.isMirror && !this.bInitHeros) this.showEnemy();
    Event.emit(EventKeyEnum.embattle_changeHeros);
  }

  private showCombat(): void {
    const combatOld = this.lastCombat;
    const combatNew = teamPower(this.queue);
    // Updated on a quiet count too. If a team is filled at 1000 and a unit then brings it to 1200,
    // the change runs from 1000 and not from the team shown before.
    this.lastCombat = combatNew;
    const { $UpdateLabelValue } = this.$ui._labCombat;
    if (this.bInitHeros) return $UpdateLabelValue.jumpTo(combatNew);
    $UpdateLabelValue.value = combatNew;
    if (!this.mode?.lendsUnits) CombatChange.show({ combatOld, combatNew, evenUnchanged: true });
  }

  private showHalo(): void {
    const { _halo1, _haloFlash, _imgHaloFlash, _labHaloFlash } = this.$ui;
    const halo = BattleMgr.getHaloByRaceArr(this.own.occupied.map(({ heroData }) => heroData!.race));
    _halo1.$haloSign.setData({ halo });
    if (!halo) return;
    Event.emit('guide_formation');
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`battleScene/img/halo/${halo}`, _imgHaloFlash.$Sprite);
    _labHaloFlash.$i18nLabel.init(Config.getRowAttr('combat_halo_show', 'id', halo, 'desc') ?? '');
    // Without this the end of an earlier flash would hide the new one too soon: with changes at 0
    // and 0.5 seconds, it would vanish at 1 instead of 1.5.
    tweens.stop(_haloFlash);
    _haloFlash.active = true;
    tween(_haloFlash)
      .delay(1)
      .call(() => {
        _haloFlash.active = false;
      })
      .start();
  }

  /** Other screens may open over this one: units grow there, or are sold. */
  private onUnitsChanged(): void {
    // Several events in a row end in one reading, as each call replaces the one still waiting.
    this.unschedule(this.readUnitsAgain);
    this.scheduleOnce(this.readUnitsAgain);
  }

  private readonly readUnitsAgain = (): void => {
    CurEmbattleMgr.dropWhatIsGone();
    // occupied is a fresh array, so taking a unit off inside the loop skips nobody.
    for (const place of this.own.occupied) {
      const { id, idAlias } = place.heroData!;
      const hero = CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias);
      if (hero) this.own.update(place, hero);
      else {
        // Goes past this.takeOff on purpose of the check there: a unit that no longer exists has
        // to leave even if it is one that must fight.
        retire({ id, idAlias });
        this.own.takeOff(place);
      }
    }
    this.fillQuietly();
  };

  // ---- placing and taking off

  private onAdd({ heroData, callChangeHeros }: { heroData: EmbattleHeroInfo; callChangeHeros: boolean }): void {
    // Takes the lowest free place, not the first in lineup order: with 4 and 7 free the unit goes
    // to 4.
    const place = this.own.firstFree;
    if (!place) return TooltipText.i18nShow('3_embattle3');
    this.place(place, heroData);
    // Without the recount the grid and the marks have changed, but the stored lineup follows only
    // with the next changeHeros.
    if (callChangeHeros) this.changeHeros();
  }

  private place(place: PosInfo, hero: EmbattleHeroInfo): void {
    // Marks the unit even if it already stands here, because the quick fill has taken its marks
    // away before.
    deploy(hero);
    if (!place.heroData) this.own.put(place, hero, true);
    Event.emit(`embattle_add_hero_${hero.id}`);
  }

  private onRemoveUnit({ idAlias, callChangeHeros }: { idAlias: string; callChangeHeros: boolean }): void {
    const place = this.own.occupied.find(({ heroData }) => heroData?.idAlias === idAlias);
    if (place && this.takeOff(place) && callChangeHeros) this.changeHeros();
  }

  private onRemoveAt(pos: number): void {
    // Whoever is taught to carry a unit doesn't lose it by a tap.
    if (GuideManager.getCurGuide()?.end === unitMoved) return;
    const place = this.own.at(pos);
    if (place.heroData && this.takeOff(place)) this.changeHeros();
  }

  /** False for a unit that has to fight. */
  private takeOff(place: PosInfo): boolean {
    // The place has to be occupied. The ids are read first, as clearing the place drops its
    // heroData.
    const { id, idAlias } = place.heroData!;
    if (CurEmbattleMgr.isEmbattleMustHeroId(id)) {
      TooltipText.i18nShow('5_embattle_11');
      return false;
    }
    retire({ id, idAlias });
    this.own.takeOff(place);
    return true;
  }

  private onGuideAdds(): void {
    // If the unit isn't in the list nothing happens; otherwise it takes the same way as a tap,
    // including the tip when the grid is full.
    const heroData = CurEmbattleMgr.getEmbattleHeroList(true).find(({ id }) => id === guidedUnit);
    if (heroData) this.onAdd({ heroData, callChangeHeros: true });
  }

  /** Whoever already stands where the best team wants them stays there. */
  _onBtn_quick_add_heroTouchEnd(): void {
    const { own } = this;
    const isBound = ({ heroData }: PosInfo) => heroData !== null && CurEmbattleMgr.isEmbattleMustHeroId(heroData.id);
    const open = own.inLineupOrder.filter((place) => !isBound(place));
    // Only the marks go here, the figures stay. The units of this team can then be chosen again,
    // while bound ones and those of other teams still count as taken.
    for (const { heroData } of open) if (heroData) retire(heroData);
    const units = quickFill(
      CurEmbattleMgr.getEmbattleHeroList(true),
      this.param,
      ({ id, idAlias }) =>
        CurEmbattleMgr.isExistHeroEmbattleHeroIdMap(id) || CurEmbattleMgr.isExistHeroEmbattleIdAliasMap(idAlias),
    );
    // If the open places hold A and C and the best units are A and B, A keeps its figure, C is
    // taken off and B lands in its stead. With fewer units than places the rest are emptied.
    for (const [index, place] of open.entries()) {
      const next = units[index];
      if (place.heroData && place.heroData.idAlias !== next?.idAlias) own.takeOff(place);
      if (next) this.place(place, next);
    }
    this.changeHeros();
  }

  // ---- carrying

  private onDragStart({ pos, posWorld }: Carried): void {
    this.own.lift(pos, posWorld);
  }

  private onDragMove({ pos, posWorld }: Carried): void {
    this.own.carry(pos, posWorld);
  }

  private onDragEnd({ pos, posWorld }: Carried): void {
    // As text, so that two lineups can be compared: moving a from the first place to the free
    // third one turns "a,b,,," into ",b,a,,".
    const before = `${this.own.lineup}`;
    // A unit that walks back also gives true, so the team is counted again, but the guide hears of
    // a move only if the lineup differs.
    if (!this.own.drop(pos, posWorld)) return;
    this.changeHeros();
    if (`${this.own.lineup}` !== before) Event.emit(unitMoved);
  }

  // ---- layouts and teams

  private onLayout(layout: number): void {
    CurEmbattleMgr.setCurBattleData_formationId(this.queue, layout);
    // The units move before changeHeros reads the lineup, which follows the places of the new
    // layout.
    this.own.rearrange(layout);
    this.changeHeros({ notUpdateHalo: true });
  }

  /** A touch anywhere else folds the layouts and still does what it was meant for. */
  _onClickAllTouchStart(_root: Node, { target }: TouchEvent): void {
    const { _layout } = this.$ui;
    if (!target.isInside(_layout)) _layout.$layoutChooser.fold();
  }

  private switchQueue(queue: number): void {
    if (queue === 2) this.nodeQueue2NullTip?.destroy();
    // Drawing rebuilds the grid from nothing, so it is spared for the team already shown, which
    // startBattle may also name through showQueue.
    if (queue === this.queue) return;
    CurEmbattleMgr.setCurEmbattleQueueId(queue);
    this.draw();
    // Has to follow the new queue id, since these reminders look up the shown team themselves.
    ReminderProxy.changeValues(setupKinds);
  }

  // ---- the way out

  @throttle(500)
  _onBtn_save_formationTouchEnd(): void {
    const { queueId, battleScene: scene, battleMode: mode } = this.param;
    // Looks at the grid, that is at the shown team only; other teams may be empty.
    if (!this.own.occupied.length) return TooltipText.i18nShow('3_embattle7');
    const teams = CurEmbattleMgr.getCurBattleData();
    // Only the team in question is sent, at its own index: queueId 2 of three teams gives null,
    // team 2, null.
    const list = queueId ? teams.map((team, i) => (i === queueId - 1 ? team : null)) : teams;
    netBattleHelper.setBattleData({ mode, scene, list }, () => {
      TooltipText.i18nShow('5_embattle_10');
      this.leave();
    });
  }

  @throttle(1000)
  _onBtn_go_battleTouchEnd(): void {
    mainLineHelper.setProgress(false);
    startBattle({ showQueue: (queue) => this.switchQueue(queue), leave: () => this.leave() });
  }

  /** An event of the story is left with its formation, unless another one has begun. */
  private giveWay(next: EmbattleParam): void {
    this.close();
    const isStory = ({ battleScene }: EmbattleParam) => battleScene === BATTLE_SCENE.MAIN;
    if (isStory(this.param) && !isStory(next)) mainLineHelper.leaveEvent();
  }

  override onDestroy(): void {
    CombatChange.hide();
  }

  /**
   * The way out after saving and for startBattle. Unlike a plain close it also announces
   * battleMain_destroy, and unlike the close button it doesn't leave the story event.
   */
  @isComponentValid
  private leave(): void {
    Event.emit(EventKeyEnum.battleMain_destroy);
    this.close();
  }

  override _onBtnCloseTouchEnd(): void {
    Event.emit(EventKeyEnum.battleMain_destroy);
    super._onBtnCloseTouchEnd();
    mainLineHelper.leaveEvent();
  }

  override _onBtnHomeTouchEnd(): void {
    mainLineHelper.setProgress(false);
    super._onBtnHomeTouchEnd();
  }

  _onBtnTipsTouchEnd(): void {
    // The hint isn't empty here, because showButtons hides the button otherwise.
    openPopup<plotChallengeEmbattleTips>(storyTips, this.hint);
  }
}

/**
 * Both marks belong together: a unit counts as taken if either its id or its idAlias is marked. So
 * a second unit with the same id is barred as well.
 */
function deploy({ id, idAlias }: EmbattleHeroInfo): void {
  CurEmbattleMgr.addHeroEmbattleHeroIdMap(id);
  CurEmbattleMgr.addHeroEmbattleIdAliasMap(idAlias);
}

/**
 * Needs no more than the two ids, so it also works for a unit the store no longer knows.
 */
function retire({ id, idAlias }: Pick<EmbattleHeroInfo, 'id' | 'idAlias'>): void {
  CurEmbattleMgr.delHeroEmbattleHeroIdMap(id);
  CurEmbattleMgr.delHeroEmbattleIdAliasMap(idAlias);
}

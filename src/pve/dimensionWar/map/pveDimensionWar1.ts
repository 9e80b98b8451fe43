/*
 * Runs the map screen: it fetches the run, lays out stops, tags, roads, gate and star track, and
 * turns taps into popups. The helper holds the run; an update event or the uncovering of the
 * screen calls updateUI, which fills the rows first and then places them through step and look.
 * The view itself owns `from`, moved by the finger or by a walk, and `walk`, the stop last stood
 * on. Taps on stops arrive as DimensionWarMove with a name such as 3_1, and goTo decides what
 * opens.
 */
import { clamp, range } from 'es-toolkit';
import { BATTLE_SCENE } from '../../../battle/BattleGNS';
import { BattlingDataMgr } from '../../../battle/running/BattlingDataMgr';
import { game } from '../../../engine/Game';
import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { capture, Touch, type TouchEvent } from '../../../engine/touch/TouchEvent';
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { Confirm } from '../../../foundation/dialogs/Confirm';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { openPopup } from '../../../foundation/loader/openPopup';
import { TimeTool } from '../../../foundation/tools/TimeTool';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { getItems } from '../../../home/items/rewards/getItems';
import { shopPrefab } from '../../../shop/openShop';
import { ShopId } from '../../../shop/ShopId';
import { leaderIn } from '../../leader';
import { DimensionWarHelper as war } from '../DimensionWarHelper';
import { beforeGate, canMove, floorSizes, lastFloor, nameOf, standsAt, waysFrom } from '../runRules';
import starBox from '../stops/DimensionWarBox';
import stop, { type MapStop } from './DimensionWarMovePoint1';
import { gateView, type Spot, shore, spotOf } from './mapView';
import { openStop } from './openStop';
import { drawNextSteps, drawRoads } from './roads';
import { inLight } from './runLight';
import { flyStars, newStars } from './starsWon';
import { stopTagPiece, tagWidth } from './stopTag';
import { tagOf } from './tagOf';

const folder = 'mainScene/prefabs/pveDimensionWar/';
const hardest = 3;
/** A finger moves so far for the next floor. */
const dragAFloor = 220;
/**
 * Below this sideways distance a touch stays a tap on whatever it began on.
 */
const dragStart = 8;
const gateTag = { x: gateView.x, y: shore + 56 };

/** From the gate back: what is nearer lies over what is farther. */
const stops: MapStop[] = range(beforeGate, 0, -1).flatMap((floor) =>
  range(floorSizes[floor - 1]).map((index) => ({ floor, index })),
);

/** A way over black glass, floor by floor, to the gate where the lights are on. */
export class pveDimensionWar1 extends Thor {
  /** The floor in front; between two while the view moves. */
  private from = 1;
  /** Where the player was, and how much of the way from there is done. */
  private walk = { floor: 1, index: 0, share: 1 };
  /**
   * The walk under way, kept so that the next one can stop it before both write `from`.
   */
  private moving: Tween<{ share: number }> | undefined;
  /**
   * While another full screen lies over the map, walks, stars and spoils wait.
   */
  private isCovered = false;
  private seconds = 0;

  override start(): void {
    // Comes before any listener or request: if there is a battle to go back to, this screen closes
    // without having set anything up.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_RIFT)) return this.close();
    Event.on(EventKeyEnum.DimensionWarMove, this.goTo, this);
    Event.on(EventKeyEnum.DimensionWarUpdateMap, this.updateUI, this);
    this.watchFinger();
    AppMain.Invoke.Loader.loadSpriteFrame(
      `$bundleRes/public/heroPicture/${leaderIn(BATTLE_SCENE.PVE_RIFT)}`,
      this.$ui._me.$Sprite,
    );
    war.getList(() => this.arrive());
    tween<Node>(this.$ui._gate).to(2, { scale: 1.04 }, 'sineInOut').to(2, { scale: 1 }, 'sineInOut').forever().start();
    // The reset time is shown in minutes, so once a minute is enough.
    this.schedule(this.showReset, 60);
  }

  @isComponentValid
  private arrive(): void {
    // Puts view and machine straight on the current stop. Step then finds no difference, and the
    // first updateUI shows no walk.
    const here = standsAt(war.getDimensionWarData());
    this.walk = { ...here, share: 1 };
    this.from = here.floor;
    this.updateUI();
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    this.isCovered = opacity === 0;
    if (!this.isCovered) this.updateUI();
  }

  override update(seconds: number): void {
    this.seconds += seconds;
    const { _me, _tags, _ways } = this.$ui;
    // Behind the last gate nothing is left.
    _ways.active = _me.active && _tags.children.length > 0;
    if (_ways.active) drawNextSteps(_ways.$Graphics, this.spot, this.seconds);
  }

  updateUI(): void {
    const run = war.getDimensionWarData();
    if (!this.started || !run.mapData) return;
    fillRows(this.$ui._stops, stop, stops);
    this.showTags();
    this.showGate();
    this.showTrack();
    this.showReset();
    // Rows and labels are fresh by now. Since `walk` still holds the old stop, the walk is made up
    // for when the screen is uncovered and calls this again.
    if (this.isCovered) return;
    this.step();
    this.look();
    const won = newStars(run);
    const { _me, _labStars } = this.$ui;
    // Spoils wait until the stars have landed; without new stars they come after half a second.
    const pause = won ? flyStars(won, { from: _me, to: _labStars }, this.node) : 0;
    if (run.randomBuff?.length) this.scheduleOnce(this.offerSpoils, 0.5 + pause);
  }

  // ---- the view

  /** The own machine goes along its line, and all floors come one nearer. */
  private step(): void {
    const here = standsAt(war.getDimensionWarData());
    const { walk } = this;
    // Most updates leave the player where they were, and `walk` equals the current stop.
    if (walk.floor === here.floor && walk.index === here.index) return;
    // One floor up is walked. Anything else, such as a new run that starts at floor 1 again, is a
    // jump.
    const isForward = here.floor === walk.floor + 1;
    const from = this.from;
    this.moving?.stop();
    this.walk = { ...walk, share: isForward ? 0 : 1 };
    if (!isForward) {
      this.walk = { ...here, share: 1 };
      this.from = here.floor;
      return;
    }
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
    // One share drives both the machine and the view. From floor 3 to 4, at share 0.5, the machine
    // is halfway and `from` is 3.5; if a finger had moved the view elsewhere, it starts from
    // there.
    const way = { share: 0 };
    this.moving = tween(way)
      .bind(this.node)
      .to(0.5, { share: 1 }, 'sineInOut', () => {
        this.walk.share = way.share;
        this.from = from + (here.floor - from) * way.share;
        this.look();
      })
      .call(() => {
        // From here on `walk` names the new stop, so the next step has nothing to do.
        this.walk = { ...here, share: 1 };
        this.look();
      })
      .start();
  }

  /**
   * Kept as a bound function because drawRoads and drawNextSteps call it on their own, and they
   * need the present `from`.
   */
  private readonly spot = (floor: number, index: number): Spot =>
    spotOf(floor, index, floorSizes[floor - 1], this.from);

  private look(): void {
    const { _stops, _me, _ring } = this.$ui;
    stops.forEach(({ floor, index }, at) => {
      const { x, y, size } = this.spot(floor, index);
      const node = _stops.children[at];
      // Keeps the floor just passed in sight for a while: at `from` 3 floor 2 still shows, at 3.6
      // it is gone.
      node.active = floor > this.from - 1.6;
      // Spots count from the upper left corner with y down, nodes from the field's middle with y
      // up: a spot at (1146, 300) becomes (506, 60).
      node.setPosition(x - 640, 360 - y);
      node.scale = size;
    });
    const here = standsAt(war.getDimensionWarData());
    // Both ends are taken with the present `from`, so the line between them moves along with the
    // floors while the machine walks it.
    const [to, back] = [this.spot(here.floor, here.index), this.spot(this.walk.floor, this.walk.index)];
    const between = (a: number, b: number) => a + (b - a) * this.walk.share;
    const [x, y, size] = [between(back.x, to.x), between(back.y, to.y), between(back.size, to.size)];
    _me.active = _ring.active = true;
    _me.setPosition(x - 640, 360 - y - 8 * size);
    _ring.setPosition(x - 640, 360 - y);
    _me.scale = _ring.scale = size;
    // Relies on reachable giving the same order as when showTags filled the rows; if a tag isn't
    // there yet, it is skipped.
    for (const [at, tag] of this.reachable().entries()) {
      const spot = this.spot(tag.floor, tag.index);
      // A tag's left edge starts 46 to the right of its stop's middle. The gate's tag stays put,
      // as the gate doesn't move with the view.
      const place = tag.floor === lastFloor ? gateTag : { x: spot.x + 46 + tagWidth / 2, y: spot.y - 2 };
      this.$ui._tags.children[at]?.setPosition(place.x - 640, 360 - place.y);
    }
    drawRoads(this.$ui._roads.$Graphics, this.spot);
  }

  private watchFinger(): void {
    const { _view, _stops, _tags } = this.$ui;
    // Over the whole place: a stop under the finger moves along.
    this.node.on(capture(Touch.move), (event: TouchEvent) => {
      const { target, owner, distance, point, begin, delta } = event;
      // Until the finger belongs to the map, three things must hold: it began on the ground, a
      // stop or a tag, it has moved, and far enough sideways. Claiming it then takes it from the
      // stop or tag under it; later moves skip the test.
      if (owner !== this.node) {
        const isOnMap = target === _view || target.parent === _stops || target.parent === _tags;
        if (!isOnMap || !distance || Math.abs(point.x - begin.x) < dragStart) return;
        game.touch.claim(event, this.node);
      }
      // Dragging 110 to the left brings the view half a floor on. It stops at the first floor and
      // at the one before the gate.
      this.from = clamp(this.from - delta.x / dragAFloor, 1, beforeGate);
      this.look();
    });
  }

  // ---- what can be done

  private reachable(): MapStop[] {
    const run = war.getDimensionWarData();
    const { floor, index } = standsAt(run);
    // Before the gate there is just one place to go, and it gets a tag once the gate can pay or
    // already leads to a harder run.
    if (floor === beforeGate) return this.leadsOn() || war.isGateReady() ? [{ floor: lastFloor, index: 0 }] : [];
    return waysFrom(floor, index)
      .map((next) => ({ floor: floor + 1, index: next }))
      .filter((one) => canMove(run, one.floor, one.index));
  }

  private showTags(): void {
    const tags = this.reachable().map((stop) => ({
      ...tagOf(stop),
      // A tag does the same as a tap on its stop.
      go: () => this.goTo(nameOf(stop.floor, stop.index)),
    }));
    fillRows(this.$ui._tags, stopTagPiece, tags);
  }

  /** Whether the gate has paid and a harder run lies behind it. */
  private leadsOn(): boolean {
    // A run without a difficulty counts as the first. With 1 in bigRewards and difficulty 1 the
    // way goes on; at difficulty 3 it ends, paid or not.
    const { difficulty = 1, bigRewards = [] } = war.getDimensionWarData();
    return bigRewards.includes(difficulty) && difficulty < hardest;
  }

  private showGate(): void {
    const { _labGate, _gateRewards, _gate, _city, _completed } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(inLight('city'), _city.$Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(inLight('gate'), _gate.$Sprite);
    const { difficulty = 1, bigRewards = [] } = war.getDimensionWarData();
    const isPaid = bigRewards.includes(difficulty);
    const leadsOn = this.leadsOn();
    // Three states in this order: paid with a harder run ahead, paid for good, and not yet paid.
    // leadsOn implies isPaid, so it has to be asked first.
    if (leadsOn) _labGate.$i18nLabel.init('plane_gateOn', [`LAN.plane_difficulty_${difficulty + 1}`]);
    else if (isPaid) _labGate.$i18nLabel.init('2_10233');
    else _labGate.$i18nLabel.init('plane_gateFloor', [floorSizes.length, `LAN.plane_difficulty_${difficulty}`]);
    // The gate's rewards stand in the last row of the table.
    const gate = rowsOf(AppMain.Invoke.Config, 'dimensionWar_data').at(-1);
    _gateRewards.$rewardRow.setData(war.GetBattleRewardList(gate?.reward_list ?? []));
    _gateRewards.opacity = isPaid ? 110 : 255;
    const isOver = isPaid && !leadsOn;
    _completed.active = isOver;
    _gateRewards.active = !isOver;
    _gate.opacity = isOver ? 190 : 255;
  }

  private showTrack(): void {
    const { _labStars, _bar, _boxes } = this.$ui;
    const { starNum = 0 } = war.getDimensionWarData();
    const boxes = war.GetStarRewardList().map((row) => row.star);
    _labStars.$Label.string = starNum;
    // Measured against the last box's stars, and held at 1 when more have been won.
    _bar.$ProgressBar.progress = Math.min(1, starNum / boxes[boxes.length - 1]);
    fillRows(_boxes, starBox, boxes);
    boxes.forEach((_, index) => {
      // Boxes stand at equal distances with the last at the right end: four of them on a width of
      // 620 get x -155, 0, 155 and 310.
      _boxes.children[index].x = ((index + 1) / boxes.length - 0.5) * _boxes.width;
    });
  }

  private showReset(): void {
    const left = war.nextReset() - AppMain.Invoke.userData.getServerTime();
    const { day, hour, minute } = TimeTool.parseRemainingTime(left);
    this.$ui._labReset.$i18nLabel.init('2_10227', [day, hour, minute]);
  }

  // ---- stops

  private readonly offerSpoils = (): void => {
    // Runs after a delay, so everything is asked anew: the choice may have been made, the screen
    // covered or the popup opened meanwhile.
    const { randomBuff = [] } = war.getDimensionWarData();
    const path = `${folder}DimensionWarSpoils`;
    if (randomBuff.length && !this.isCovered && !AppMain.Invoke.Loader.isOpenPrefab(path)) openPopup(path, randomBuff);
  };

  private goTo(name: string): void {
    const run = war.getDimensionWarData();
    const [floor, index] = name.split('_').map(Number);
    // Floor 1 is where the run starts; nothing waits there.
    if (floor === 1) return;
    if (floor === lastFloor) return this._onGateTouchEnd();
    // A pending choice goes before other stops, even those one merely wants to look at.
    if (run.randomBuff?.length) return this.offerSpoils();
    openStop(floor, index);
  }

  /** It pays once on each difficulty, and then leads to the next. */
  _onGateTouchEnd(): void {
    const run = war.getDimensionWarData();
    const { difficulty = 1, bigRewards = [] } = run;
    // From farther back a tap on the gate does nothing.
    if (standsAt(run).floor !== beforeGate) return;
    // The first tap takes the reward and ends here; once bigRewards holds this difficulty, the
    // next tap goes on to the lines below.
    if (!bigRewards.includes(difficulty))
      return war.bigReward((getItemList) => getItems.show({ getItemList, i18nTitleString: '3_pvpPointsRace15' }));
    if (difficulty === hardest) return openPopup(`${folder}DimensionWarPass`);
    if (difficulty > 1) return openPopup(`${folder}DimensionDifficulty`, difficulty);
    Confirm.show({
      strTip: '2_10234',
      strBtnL: '3_common1',
      strBtnR: '3_common2',
      // Reached at difficulty 1 alone, so this asks for 2; from 2 on the difficulty popup takes
      // over.
      cbClickR: () => war.dimensionWar(difficulty + 1),
    });
  }

  _onBtnUnitsTouchEnd(): void {
    // The same popup as at repair and revive stops, but with its own kind and tied to no stop.
    openPopup(`${folder}DimensionWarRepair`, { kind: 2 });
  }

  _onBtnSuppliesTouchEnd(): void {
    // Before the first supply there may be no array; the popup then gets an empty one and shows
    // its text for that.
    openPopup(`${folder}DimensionWarMaterial`, war.getDimensionWarData().buffArr ?? []);
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.dimension);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('dimensionWar_title', 'fb_dimensionWar_tips');
  }
}

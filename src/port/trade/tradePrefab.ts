/*
 * Runs the trade board: it places cities and ship on the map, fills the panel from tradeHelper's
 * state, and plays the two halves of an action, the throw and the voyage. A throw goes from the
 * roll button through tradeHelper.roll to throwDie and rest; a tap on a city goes through sail,
 * tradeHelper.travel and move to arrive. isMoving is raised before either request and locks both
 * until rest or arrive lowers it. updateUI redraws everything and remembers the day and season
 * drawn, while updatePanel refreshes only the panel and the cities' marks, and falls back to
 * updateUI when the season differs.
 */
import type { Node } from '../../engine/node/Node';
import { NodeEvent } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { openRanks } from '../../rank/openRanks';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { advice, heldGoods } from './heldGoods';
import { heldCount } from './TradeRules';
import { tradeHelper } from './tradeHelper';
import type { tradeItemCityPrefab } from './tradeItemCityPrefab';

const warehouse = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeWarehouseLayerPrefab';
/**
 * The layout gives the map this size, and islandOf measures from half of it, so both have to use
 * the same numbers.
 */
export const mapSize = { width: 860, height: 640 };
/** The upper row first: what stands lower is drawn over it. */
export const cityIds = ['19', '11', '23', '3', '7', '15'];

/**
 * Has to match the _news rows that the layout places, since showNews and turnNews reach them by
 * index.
 */
const newsRows = 3;
const legSeconds = 0.4;
const mostScale = 1.25;
/** The island's middle, from where a marker stands. */
const toIsland = (city: string) => ({ x: city === '19' ? -96 : 96, y: -106 });

/** The board of trade. */
export class tradePrefab extends Thor {
  /**
   * Only counts up between new days; showNews wraps it to the pages there are.
   */
  private page = 0;
  /**
   * Day and season as last drawn by updateUI, not the current ones: arrive and updatePanel compare
   * them with the state to notice a change.
   */
  private day = 0;
  private season = 0;
  private isMoving = false;

  override start(): void {
    this.$ui._area.on(NodeEvent.sizeChanged, this.fit, this);
    this.fit();
    for (const id of cityIds) {
      const island = this.islandOf(id);
      const { x, y } = toIsland(id);
      // toIsland is the way from marker to island, so it is taken off. An island at (100, 100)
      // puts a usual marker at (4, 206), and that of city 19, whose island lies on its other side,
      // at (196, 206).
      this.$ui[`_city${id}`].setPosition(island.x - x, island.y - y);
      this.marker(id).onTap = (city) => this.sail(city);
    }
    this.updateUI();
    this.live();
    Event.on(EventKeyEnum.change_userData, this.updatePanel, this);
    Event.on(EventKeyEnum.login_succ, this.onLogin, this);
  }

  /** The ship may have sailed while the line was lost. */
  private onLogin(): void {
    // During a voyage a full redraw would stop the ship's tween, and with it the call to arrive
    // that ends the move.
    if (!this.isMoving) this.updateUI();
  }

  /** The ship rolls, the sea glitters, and others trade, too. */
  private live(): void {
    // The hull rocks inside _ship, and voyages move _ship itself, so the two motions don't disturb
    // each other.
    tween(this.$ui._hull)
      .by(1.6, { angle: 2, y: 2 }, 'sineInOut')
      .by(1.6, { angle: -2, y: -2 }, 'sineInOut')
      .forever()
      .start();
    for (let index = 0; this.$ui[`_wave${index}`]; index++) {
      const seconds = 1.6 + (index % 4) * 0.5;
      tween(this.$ui[`_wave${index}`])
        .delay((index * 7) % 5)
        .to(seconds, { opacity: 130 }, 'sineInOut')
        .to(seconds, { opacity: 0 }, 'sineInOut')
        .forever()
        .start();
    }
    for (const [ship, way, seconds] of [
      [this.$ui._trader1, 620, 50],
      [this.$ui._trader3, -620, 64],
    ] as const) {
      // The flips are worked out once, from the scaleX at the start: 1 turns to -1 by -2, then
      // back by 2. Each round thus ends where it began, and nothing drifts.
      tween(ship)
        .by(seconds, { x: way })
        .by(0.6, { scaleX: -2 * ship.scaleX })
        .by(seconds, { x: -way })
        .by(0.6, { scaleX: 2 * ship.scaleX })
        .forever()
        .start();
    }
  }

  private fit(): void {
    const { _area, _map } = this.$ui;
    // The tighter side decides, up to 1.25. An area of 1000 by 680 gives 1000 / 810 = 1.23 and 680
    // / 680 = 1, so the scale is 1. The width may overhang by 50, while the height keeps 40 to
    // spare.
    _map.scale = Math.min(mostScale, _area.width / (mapSize.width - 50), _area.height / (mapSize.height + 40));
  }

  private marker(city: string): tradeItemCityPrefab {
    return this.$ui[`_city${city}`].$tradeItemCityPrefab;
  }

  /** From the middle of the map. */
  private islandOf(city: string): { x: number; y: number } {
    const row = tradeHelper.rules.city(city);
    // The table counts from the upper left corner with y downwards, the map from its middle with y
    // upwards: (530, 220) becomes (100, 100).
    return {
      x: (row?.x ?? 0) - mapSize.width / 2,
      y: mapSize.height / 2 - (row?.y ?? 0),
    };
  }

  // ---- what it shows

  updateUI(): void {
    if (!tradeHelper.isStarted()) {
      for (const id of cityIds) this.marker(id).setData(tradeHelper.getTradeCityData(id), id);
      return;
    }
    const state = tradeHelper.getSerData();
    for (const id of cityIds) {
      this.marker(id).setData(tradeHelper.getTradeCityData(id), id);
      // Must follow setData, which hides the market and brings the island back.
      if (id === state.city) this.marker(id).showTrade(state);
    }
    const { _ship } = this.$ui;
    tweens.stop(_ship);
    _ship.setPosition(this.berth(state.city).x, this.berth(state.city).y);
    // Both are stored before updatePanel runs. With an old season it would call updateUI again,
    // and the two would go round without end.
    this.day = state.day;
    this.season = state.season;
    this.drawLanes();
    this.updatePanel();
  }

  /** On the side that the panel doesn't cover. */
  private berth(city: string): { x: number; y: number } {
    const { x, y } = this.islandOf(city);
    // Beyond x = 215 the ship lies to the left: an island at 250 gives 138, one at 100 gives 212.
    return { x: x > mapSize.width / 4 ? x - 112 : x + 112, y: y - 34 };
  }

  /** Dotted ways between the cities, those from here lit. */
  private drawLanes(): void {
    const pen = this.$ui._lanes.$Graphics.clear();
    const { city } = tradeHelper.getSerData();
    for (const from of cityIds) {
      for (const to of tradeHelper.rules.city(from)?.ways ?? []) {
        // Draws a way once although both ends may list it. The ids are compared as strings, so
        // '19' comes before '3' and draws the way between them.
        if (from > to) continue;
        const [a, b] = [this.islandOf(from), this.islandOf(to)];
        const isNear = from === city || to === city;
        const length = Math.hypot(b.x - a.x, b.y - a.y);
        // Leaves 90 free at both ends for the islands: a way of 260 gets dots at 90, 106, 122, 138
        // and 154, and one of 180 or less gets none.
        for (let at = 90; at < length - 90; at += 16) {
          const share = at / length;
          pen.circle(a.x + (b.x - a.x) * share, a.y + (b.y - a.y) * share, isNear ? 3 : 2.2);
          pen.fill(isNear ? color.cyan : '#9fc6d8', isNear ? 0.95 : 0.5);
        }
      }
    }
  }

  private updatePanel(): void {
    if (!tradeHelper.isStarted()) return;
    const state = tradeHelper.getSerData();
    // A new week has begun meanwhile: everything is elsewhere.
    if (!this.isMoving && state.season !== this.season) return this.updateUI();
    const { $ui } = this;
    const { rules } = tradeHelper;
    for (const id of cityIds) {
      this.marker(id).canReach = !this.isMoving && rules.canSail(state, id);
      this.marker(id).hasGift = state.gift === id;
    }
    $ui._btnSeason.active = tradeHelper.hasSeasonReward();
    $ui._labNewsIn.$i18nLabel.init('port_newsIn', [rules.setting('day_actions') - state.action]);
    this.showNews();
    $ui._labHold.$i18nLabel.init('port_hold', [heldCount(state), rules.setting('capacity')]);
    const held = heldGoods(state);
    for (const index of [0, 1, 2]) {
      $ui[`_held${index}`].active = index < held.length;
      if (held[index]) $ui[`_held${index}`].$tradeItem2Prefab.setData(held[index]);
    }
    // The hint for an empty hold is found by name beside the boxes, so _held0 has to stay in the
    // same row.
    $ui._held0.parent!.getChildByName('heading')!.active = !held.length;
    $ui._labAdvice.$i18nLabel.init(...advice(state));
    $ui._labDice.$Label.string = `${state.dice}/${rules.setting('daily_actions')}`;
    const canRoll = !this.isMoving && !state.roll && state.dice > 0;
    lightAmber($ui._btnRoll, canRoll);
    $ui._labDice.$Label.color = canRoll ? color.onAmber : color.dim;
  }

  private showNews(): void {
    const cities = Object.keys(tradeHelper.getSerData().eventMap);
    const pages = Math.ceil(cities.length / newsRows);
    // With 7 cities there are 3 pages, and page 5 wraps to 2, showing only the seventh. Without
    // news, pages is 0 and first becomes NaN; the comparison below then fails and hides the rows.
    const first = (this.page % pages) * newsRows;
    this.$ui._btnNext.active = pages > 1;
    for (let index = 0; index < newsRows; index++) {
      const row = this.$ui[`_news${index}`];
      row.active = first + index < cities.length;
      if (row.active) row.$tradeEventItemPrefab.setData(cities[first + index]);
    }
  }

  /** They turn over one by one. */
  private turnNews(): void {
    for (let index = 0; index < newsRows; index++) {
      tween(this.$ui[`_news${index}`])
        .delay(index * 0.08)
        .to(0.1, { scaleY: 0 })
        .to(0.15, { scaleY: 1 }, 'cubicOut')
        .start();
    }
  }

  // ---- an action: the dice, then the way

  _onBtnRollTouchEnd(): void {
    const { dice, roll } = tradeHelper.getSerData();
    // A tap during a move is dropped silently; the other refusals tell the player why.
    if (this.isMoving) return;
    if (roll) return TooltipText.i18nShow('port_sailFirst');
    if (!dice) return TooltipText.i18nShow('port_noDice');
    this.isMoving = true;
    tradeHelper.roll(
      (legs) => this.throwDie(legs),
      () => this.rest(),
    );
  }

  @isComponentValid
  private throwDie(legs: number): void {
    const { _die } = this.$ui;
    const face = (one: number) => AppMain.Invoke.Loader.loadSpriteFrame(`ui/trade/die${one}`, _die.$Sprite);
    tweens.stop(_die);
    Object.assign(_die, { active: true, opacity: 255, scale: 0.4, angle: -140 });
    const fall = tween(_die);
    for (let turn = 0; turn < 5; turn++) {
      // Five turns bring the angle from -140 to 0 and the scale from 0.4 to 1. For 2 legs the
      // faces run 3, 1, 2, 3, 1 before the rolled 2, so the picture changes at each step.
      fall.call(() => face(1 + ((legs + turn) % 3))).by(0.12, { angle: 28, scale: 0.12 });
    }
    fall
      .call(() => face(legs))
      .call(() => this.rest())
      .delay(0.7)
      .to(0.2, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  private sail(to: string): void {
    const state = tradeHelper.getSerData();
    if (this.isMoving || !tradeHelper.isStarted()) return;
    if (!state.roll) return TooltipText.i18nShow('port_rollFirst');
    if (!tradeHelper.rules.canSail(state, to)) return TooltipText.i18nShow('port_tooFar', [state.roll]);
    // Start and way are read before travel, because afterwards the state names the destination as
    // its city, which arrive relies on.
    const from = state.city;
    const way = tradeHelper.rules.way(from, to);
    this.isMoving = true;
    tradeHelper.travel(
      to,
      (getItemList) => this.move(from, way, () => getItems.show({ getItemList, i18nTitleString: '7_trade9' })),
      () => this.rest(),
    );
  }

  @isComponentValid
  private move(from: string, way: string[], onArrival: () => void): void {
    this.marker(from).showAction1();
    // Still moving here, so this takes away the marks of reachable cities and dims the roll
    // button.
    this.updatePanel();
    const { _ship } = this.$ui;
    const voyage: Tween<Node> = tween(_ship);
    for (const city of way) voyage.to(legSeconds, this.berth(city), 'sineInOut');
    voyage.call(() => this.arrive(onArrival)).start();
  }

  private arrive(onArrival: () => void): void {
    const state = tradeHelper.getSerData();
    // Lowered first, or the redraws below would still treat the ship as under way and mark no city
    // as reachable.
    this.isMoving = false;
    const isNewDay = state.day !== this.day;
    this.$ui._fresh.active = isNewDay;
    if (isNewDay) {
      this.page = 0;
      this.updateUI();
      this.turnNews();
      TooltipText.i18nShow('port_newDay', [state.day]);
    }
    this.drawLanes();
    this.updatePanel();
    // Comes after the redraws, since updateUI runs setData on the cities, which would stop the
    // fade of the name and the market's entrance with it.
    this.marker(state.city).showAction(state);
    onArrival();
  }

  @isComponentValid
  private rest(): void {
    this.isMoving = false;
    this.updatePanel();
  }

  // ---- the other buttons

  _onBtnNextTouchEnd(): void {
    this.page++;
    this.showNews();
    this.turnNews();
  }

  _onBtnWarehouseTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(warehouse, 'Canvas');
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.trade);
  }

  _onBtnRankTouchEnd(): void {
    openRanks('trade');
  }

  _onBtnSeasonTouchEnd(): void {
    tradeHelper.claimSeason((rank, getItemList) =>
      getItems.show({ getItemList, i18nTitleString: 'port_seasonRank', i18nTitleParams: [rank] }),
    );
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradePrefab: tradePrefab;
  }
}

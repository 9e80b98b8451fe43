/*
 * Runs the hub: it tells the news of the systems, fits the station to the window, keeps ships,
 * glows and the crane moving, and leads taps to the screens. `start` sets all this going, and
 * `updateUI` then runs each second, where the `tell` methods choose a text for each plate. Deck
 * taps pass through `enter` to `open`, plain entries go to `open` at once. `arrange` and
 * `approach` both move `_port`, so the first stops what the second began.
 */
import { NodeEvent } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { dispatchHelper } from '../dispatch/dispatchHelper';
import { tradeHelper } from '../trade/tradeHelper';
import { workshopHelper } from '../workshop/workshopHelper';
import { StationRing } from './StationRing';
import { popups, type SystemName, systems } from './systems';

const mostScale = 1.2;
/** The room that the station is built for. */
const room = { width: 1160, height: 560 };
const craneWay = 62;

/** The space port: the station alive over its world, and in each deck the way into a system. */
export class spacePortPrefab extends Thor {
  override start(): void {
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnKongjianzhan');
    // The ring can't draw without this and doesn't check for it, so the two are joined before
    // anything else gets going.
    this.$ui._ring.getComponent(StationRing)!.behind = this.$ui._ringBehind.$Graphics;
    this.node.on(NodeEvent.sizeChanged, this.arrange, this);
    this.arrange();
    this.live();
    this.updateUI();
    this.schedule(this.updateUI, 1);
    // `updateUI` must not send this event itself, or it would call itself again.
    Event.on(EventKeyEnum.DISPATCH_ENERGE, this.updateUI, this);
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    // Nothing needs doing when the hub is hidden. When it comes back, `arrange` undoes the growth
    // and the shift that `approach` left behind.
    if (!opacity) return;
    this.arrange();
    this.updateUI();
  }

  private arrange(): void {
    const { width, height } = this.node;
    // 160 of the height is left out of the reckoning. A node of 1280 by 720 gives the smaller of
    // 1.10 and 1, so the station keeps its size; the result is then held between 0.8 and
    // `mostScale`.
    const fits = Math.min(width / room.width, (height - 160) / room.height);
    const { _port } = this.$ui;
    // A running `approach` would otherwise write over the scale set next.
    tweens.stop(_port);
    _port.scale = Math.min(mostScale, Math.max(0.8, fits));
    // Comes after the scale and brings the station back to the place given in the layout.
    _port.$Widget.align();
  }

  // ---- what goes on

  updateUI(): void {
    this.$ui._energy.$energyCounter.updateUI();
    this.tellMissions();
    this.tellTrade();
    this.tellWorkshop();
  }

  private tellMissions(): void {
    const { eventList = [], processingList = [] } = dispatchHelper.getDispatchData();
    const done = processingList.filter(dispatchHelper.isFinished).length;
    // Finished missions go first, then those still out, then offers. With one done and two out,
    // only the one is told.
    if (done) return this.tell('_dispatch', 'port_missionsDone', [done], true);
    if (processingList.length) {
      // None is finished at this point, so the earliest end is the next return. The list isn't
      // empty here, or the minimum would be infinite.
      const next = Math.min(...processingList.map(({ endTime }) => endTime));
      const left = next - AppMain.Invoke.userData.getServerTime();
      return this.tell('_dispatch', 'port_missionsOut', [TimeTool.getStrHHmmss(left)]);
    }
    if (eventList.length) this.tell('_dispatch', 'port_missionsWait', [eventList.length]);
    else this.tell('_dispatch', 'port_noMissions');
  }

  private tellTrade(): void {
    if (!tradeHelper.isStarted()) return this.tell('_trade', 'port_tradeNew');
    const { day, city } = tradeHelper.getSerData();
    // News about the city takes the place of its name.
    const news = tradeHelper.newsOf(city)?.label_desc;
    const { cityName } = tradeHelper.getTradeCityData(city);
    this.tell('_trade', 'port_tradeState', [day, `LAN.${news ?? cityName}`]);
  }

  private tellWorkshop(): void {
    const { _bar_workshop } = this.$ui;
    // The factor of 1000 brings the limit to the unit of the idle time: 1800000 against a limit of
    // 7200 gives 0.25, told as 25.
    const share = workshopHelper.getIdleTime() / (workshopHelper.get_hook_max_time() * 1000);
    _bar_workshop.active = share > 0;
    _bar_workshop.$ProgressBar.progress = share;
    // Rounded down, so that 0.999 reads 99 and 100 appears only together with the amber.
    this.tell('_workshop', 'port_filled', [Math.floor(share * 100)], share >= 1);
  }

  /** What waits to be claimed is amber. */
  private tell(system: SystemName, key: string, params: (string | number)[] = [], isReady = false): void {
    // Works for plates with a state line; the one of `_research` has its own progress there
    // instead.
    const line = this.$ui[`_state${system}`];
    line.$i18nLabel.init(key, params);
    line.$Label.color = isReady ? color.amber : '#b9d3e0';
  }

  // ---- what moves

  private live(): void {
    const { _trolleyPart, _glow1, _glow2, _glow3, _far1, _far2, _far3 } = this.$ui;
    // The beam of the crane lies at an angle to the viewer.
    const way = { x: craneWay * 2, y: craneWay * 0.46 };
    // Starting half a way back makes the trolley swing evenly about its place in the layout: from
    // 62 before it to 62 after it in x.
    _trolleyPart.x -= way.x / 2;
    _trolleyPart.y -= way.y / 2;
    tween(_trolleyPart).by(3, way, 'sineInOut').by(3, { x: -way.x, y: -way.y }, 'sineInOut').forever().start();
    // Half a swing takes 0.9, 1.1 and 1.3 seconds, so the glows don't pulse together.
    for (const [index, glow] of [_glow1, _glow2, _glow3].entries()) {
      tween(glow)
        .to(0.9 + index * 0.2, { opacity: 90 }, 'sineInOut')
        .to(0.9 + index * 0.2, { opacity: 210 }, 'sineInOut')
        .forever()
        .start();
    }
    for (const [ship, seconds] of [
      [_far1, 60],
      [_far2, 80],
      [_far3, 110],
    ] as const) {
      // The second step takes no time: the ship drifts by 240, jumps back and starts again, so it
      // never wanders off.
      tween(ship).by(seconds, { x: 240 }).by(0, { x: -240 }).forever().start();
    }
    this.fly();
  }

  /** A freighter comes in, unloads, and leaves again. */
  private fly(): void {
    const { _freighter, _dispatch } = this.$ui;
    // Ship and deck both lie in `_port`, so the deck's place can be used as it is, and the flight
    // scales with the station. One round takes 3 + 5 + 3 + 5 = 16 seconds.
    const pad = { x: _dispatch.x + 40, y: _dispatch.y + 50 };
    const far = { x: pad.x + 260, y: pad.y + 190 };
    tween(_freighter)
      .set({ ...far, scale: 0.3, opacity: 0 })
      .to(3, { ...pad, scale: 0.85, opacity: 255 }, 'cubicOut')
      .delay(5)
      .to(3, { ...far, scale: 0.3, opacity: 0 }, 'cubicIn')
      .delay(5)
      .forever()
      .start();
  }

  // ---- ways on

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('ui_spacePort', 'port_help');
  }

  _onResearchTouchEnd(): void {
    this.enter('_research');
  }

  _onDispatchTouchEnd(): void {
    this.enter('_dispatch');
  }

  _onTradeTouchEnd(): void {
    this.enter('_trade');
  }

  _onWorkshopTouchEnd(): void {
    this.enter('_workshop');
  }

  /** Production can be had sooner. */
  _onSupplyTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workshopSpeedUp', 'Canvas');
  }

  _onFacilitiesTouchEnd(): void {
    this.open('_facilities');
  }

  _onStationTouchEnd(): void {
    this.open('_station');
  }

  /** The deck's edge flashes while its screen comes. */
  private enter(name: SystemName): void {
    const edge = this.$ui[`_line${name}`];
    // A second tap starts the flash afresh instead of running two at once.
    tweens.stop(edge);
    tween(edge).set({ opacity: 255 }).to(0.4, { opacity: 0 }).start();
    // Popups go to the `Canvas` layer, not to the one for full screens, and the station stays as
    // it is for them.
    if (!popups.includes(name)) this.approach(name);
    this.open(name);
  }

  /** The station grows towards the deck while its screen comes. */
  private approach(name: SystemName): void {
    const { _port } = this.$ui;
    const deck = this.$ui[name];
    // The shift holds the deck in place while the station grows by 6 percent: at scale 1 a deck at
    // x = 300 would move out by 18, and x = -18 takes that back. The 4 is the station's own height
    // in the layout.
    const scale = _port.scale * 1.06;
    tween(_port)
      .to(0.25, { scale, x: -deck.x * 0.06, y: 4 - deck.y * 0.06 }, 'cubicOut')
      .start();
  }

  private open(name: SystemName): void {
    const layer = popups.includes(name) ? 'Canvas' : 'TopFullScreen';
    // Whatever system is opened here must have a `screen` in its door; it is called anew at each
    // tap.
    AppMain.Invoke.Loader.loadPrefab(systems[name].door.screen!(), layer);
  }
}

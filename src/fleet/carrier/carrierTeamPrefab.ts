/*
 * Runs the bridge screen and lays out its pieces. At the start the class subscribes draw to the
 * events that change what is shown, and draw then copies everything afresh from the stores into
 * nodes found by name. Motion is separate: endless tweens are started once, while update moves the
 * escorts by the time that has passed. arrange fits the ship to the window and ties it to the
 * entries with lines, so it runs only after the layout has settled and again after each change of
 * size. A tap ends in go, which opens the screen that the ways table gives.
 */
import { sum } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { Graphics } from '../../engine/draw/Graphics';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  clipped,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { type Door, lock, lockCover } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import captainFigure from './captainFigure';
import { carrierHelper } from './carrierHelper';
import { HULL_PLATE } from './materials';
import { promotionText } from './promotion';
import { type WayName, ways } from './ways';

/**
 * The seconds count for one direction, so a full rise and fall takes 4.8 seconds.
 */
const floating = { height: 5, seconds: 2.4 };
/**
 * A full swell takes 5 seconds, so the ship drifts in and out of step with the floating pictures.
 */
const swell = { height: 3, seconds: 2.5 };
/**
 * In units per second: 100 units take an escort 25 seconds.
 */
const driftSpeed = 4;
const mostShipScale = 1.25;
/** The room that the ship is drawn for. */
const room = { width: 948, height: 432 };
/** Where on the ship each way leads to, from the middle of its picture. */
const places: [WayName, x: number, y: number][] = [
  ['_img_fl_zs', -229, -103],
  ['_img_fl_zy', -55, -138],
  ['_img_fl_mj', 115, -143],
  ['_img_fl_ts', 273, -143],
];

/** The bridge: the captain, the ship alive in orbit, and the ways into the fleet. */
export class carrierTeamPrefab extends Thor {
  /**
   * live comes last and is called only here, because its tweens never end and a second call would
   * stack more of them on the same nodes. draw and arrangeSoon can be repeated.
   */
  override start(): void {
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnMujian');
    for (const key of [
      'CHANGE_USERINFO',
      'CARRIERTEAMCAPTAIN',
      'CARRIERTEAMDETAIL',
      'change_bag_propertyList',
    ] as const) {
      // carrierHelper emits the two CARRIERTEAM events after each answer to its requests, refusals
      // included. draw takes no parameters, so the detail sent along with an event is ignored.
      Event.on(EventKeyEnum[key], this.draw, this);
    }
    Event.on(EventKeyEnum.login_succ, this.draw, this);
    this.node.on(NodeEvent.sizeChanged, this.arrangeSoon, this);
    this.arrangeSoon();
    this.draw();
    this.live();
  }

  // ---- what stands there

  private draw(): void {
    // Nothing is remembered between calls, so an event needn't say what has changed.
    const { Carrier, Config, Loader, carrierData, userData } = AppMain.Invoke;
    const { $ui } = this;
    const step = carrierData.getStep();
    // Reading combat works the power out anew from the fleet and the tactics.
    $ui._power.$UpdateLabelValue.value = carrierHelper.combat;
    $ui._rank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._badge.$Sprite);
    const [promotion, params] = promotionText('ui_fleetPromotionParts');
    this.tell('_img_fl_jz', promotion, ...params);

    // Only the first saved team is shown. Without a team, or with a team that has no tactic,
    // tactic 1 stands in, at level 0 if it isn't activated.
    const [team] = netBattleHelper.getSaveMainBattleTeamList();
    const tactic = team?.tacticsType || 1;
    const name = Config.getRowAttr('tactics', 'id', tactic, 'name') ?? '';
    Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${tactic}`, $ui._tactic.$Sprite);
    this.tell('_img_fl_zs', 'ui_fleetTactic', `LAN.${name}`, carrierData.getTacticsLevel(tactic));
    const { robotArr } = reinforceHelper.getReinforceData();
    this.tell('_img_fl_zy', 'ui_fleetRobots', robotArr.filter(({ unlock }) => unlock).length, robotArr.length);
    const ships = Carrier.getShips().map((row) => row.type);
    // isOpen can be passed on bare because it doesn't use this. With 2 of 5 ships in techMap the
    // line gets 2 and 5.
    this.tell('_img_fl_mj', 'ui_fleetShips', ships.filter(carrierHelper.isOpen).length, ships.length);
    // Both maps fall back to empty ones, so a player without studies gets 0. Levels of 3 and 4 in
    // one map and 2 in the other give 9.
    const { commandTypeMap = {}, knowledgeTypeMap = {} } = userData.getUserInfo().commandKnowledgeData ?? {};
    this.tell('_img_fl_ts', 'ui_fleetStudy', sum(Object.values(knowledgeTypeMap)) + sum(Object.values(commandTypeMap)));
  }

  /**
   * The way's name brings its own underscore: _img_fl_zs leads to the node _state_img_fl_zs.
   */
  private tell(way: WayName, key: string, ...params: (string | number)[]): void {
    this.$ui[`_state${way}`].$i18nLabel.init(key, params);
  }

  // ---- what moves

  private live(): void {
    const { _ship, _engine1, _engine2 } = this.$ui;
    // The third child is the picture of the ship, after the two engines. Another order of the
    // pieces in _ship would make an engine sway instead.
    sway(_ship.children[2], swell.height, swell.seconds);
    for (const engine of [_engine1, _engine2]) {
      // One flicker lasts 0.37 seconds. Both engines start together and so stay in step.
      tween(engine).to(0.12, { opacity: 170 }).to(0.09, { opacity: 235 }).to(0.16, { opacity: 200 }).forever().start();
    }
    // Nodes are found by the name floating, wherever they sit in the screen, so a new panel joins
    // in by using that name. The random sign lets some begin upwards and others downwards.
    for (const picture of this.node.walk()) {
      if (picture.name === 'floating')
        sway(picture, Math.random() < 0.5 ? floating.height : -floating.height, floating.seconds);
    }
  }

  override update(seconds: number): void {
    for (const kind of [1, 2, 3]) {
      const escort = this.$ui[`_escort${kind}`];
      // Half the room plus the escort's whole width, so it is out of sight before it jumps to the
      // other side. In a room of 948 an escort of 110 turns over at 584 and comes back at -584.
      // The width is read each time, so a resized window is followed.
      const edge = escort.parent!.width / 2 + escort.width;
      // The second escort is drawn at 0.6 of the size and moves at 0.6 of the speed, which makes
      // it look farther away.
      escort.x = escort.x > edge ? -edge : escort.x + driftSpeed * seconds * (kind === 2 ? 0.6 : 1);
    }
  }

  // ---- what depends on the window

  /** The parts find their places first. */
  private arrangeSoon(): void {
    this.scheduleOnce(() => this.arrange(), 0);
  }

  private arrange(): void {
    const { _space, _ship, _ties } = this.$ui;
    // The tighter direction decides. A space of 948 by 324 gives 1 and 0.75, so fits is 0.75, and
    // the lower limit then raises the scale to 0.8.
    const fits = Math.min(_space.width / room.width, _space.height / room.height);
    _ship.scale = Math.min(mostShipScale, Math.max(0.8, fits));
    // Without clearing, the lines of the former window size would remain.
    const ties = _ties.$Graphics.clear();
    for (const [way, x, y] of places) {
      // The point is given in the ship's own measure and passes through world coordinates into
      // those of _ties. The ship's scale must therefore be set before this loop.
      const from = _ties.fromWorld(_ship.toWorld({ x, y }));
      const entry = this.$ui[way];
      // The middle of the entry's top edge, as y grows upwards from the centre.
      const to = _ties.fromWorld(entry.toWorld({ x: 0, y: entry.height / 2 }));
      // Straight down 24 from the ship, slanting to a point 26 above the entry, then straight down
      // onto it.
      ties
        .moveTo(from.x, from.y)
        .lineTo(from.x, from.y - 24)
        .lineTo(to.x, to.y + 26)
        .lineTo(to.x, to.y);
      ties.stroke(color.cyan, 0.7, 1.5);
      // A diamond that reaches 7 units from the point on the ship.
      const mark = [
        { x: from.x, y: from.y + 7 },
        { x: from.x + 7, y: from.y },
        { x: from.x, y: from.y - 7 },
        { x: from.x - 7, y: from.y },
      ];
      // Filled after the line is drawn, so that it covers the line's first stretch, and outlined
      // last.
      ties.polygon(mark).fill(color.ink).polygon(mark).stroke(color.cyan, 1, 2);
    }
  }

  // ---- ways on

  _onImg_fl_mjTouchEnd(): void {
    // The name mirrors the node _img_fl_mj, as the handlers below mirror theirs.
    this.go('_img_fl_mj');
  }

  _onImg_fl_zsTouchEnd(): void {
    this.go('_img_fl_zs');
  }

  _onImg_fl_zyTouchEnd(): void {
    this.go('_img_fl_zy');
  }

  _onImg_fl_tsTouchEnd(): void {
    this.go('_img_fl_ts');
  }

  _onImg_fl_jzTouchEnd(): void {
    this.go('_img_fl_jz');
  }

  private go(way: WayName): void {
    const { path } = ways[way];
    // The last part of the path doubles as the name of the screen's component: a path ending in
    // /somePrefab asks for somePrefab. A path without a slash is taken whole.
    const name = path.slice(path.lastIndexOf('/') + 1);
    // A screen that lacks the component or an updateUI is simply left as it was loaded.
    AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', (screen: Node) =>
      screen.getComponent<Thor & { updateUI?(): void }>(name)?.updateUI?.(),
    );
  }
}

/**
 * Both moves are relative, so the node returns to wherever the layout had put it: up 5, then down
 * 5.
 */
function sway(node: Node, height: number, seconds: number): void {
  tween(node).by(seconds, { y: height }, 'sineOut').by(seconds, { y: -height }, 'sineOut').forever().start();
}

const barHeight = 104;
const wayHeight = 108;
/**
 * 104 and 12 make 116. The ship's space begins another 108 higher, at 224.
 */
const wayBottom = barHeight + 12;

/** A way on has a lock and a red dot. */
const door = (name: WayName) => (node: Node) => {
  // Looked up when the node is built. The button, the red dot and the lock all sit on the entry's
  // own node.
  const { unlock, path, kinds } = ways[name];
  has(Button)(node);
  node.addComponent(Reminder).refreshReminder(kinds);
  lock(node, { unlock, screen: () => path });
};
/**
 * The cover gets its own Door with the values that door hands to lock; a change to one belongs in
 * the other.
 */
const doorOf = (name: WayName): Door => ({ unlock: ways[name].unlock, screen: () => ways[name].path });

/** A picture that floats, a name, and how far it is. */
const way = (name: WayName, key: string, art: Piece): Piece =>
  framed(name, 'ui/panel', { width: 226, height: wayHeight, with: door(name) }, [
    clipped('room', { left: 2, right: 2, top: 2, bottom: 2 }, [
      box('floating', whole, [art]),
      picture('foot', 'ui/carrier/foot', { left: 0, right: 0, bottom: 0, height: 84 }),
    ]),
    text('name', { key, size: 21, bold: true, left: 14, right: 12, bottom: 28 }),
    text(`_state${name}`, { size: 16, left: 14, right: 12, bottom: 8, color: '#b9d3e0' }),
    lockCover(doorOf(name)),
    redDot({ right: -3, top: -5 }),
  ]);

/**
 * A size given in place wins over the default of 82 by 112.
 */
const robotBust = (robot: number, place: Box) =>
  picture('robot', `$bundleRes/public/heroBust/${robot}`, { width: 82, height: 112, ...place });

/**
 * Built by hand because it is wider than the entries in the row and carries a badge. It still
 * needs the _state name for tell and the floating box for live.
 */
const rank: Piece = framed(
  '_img_fl_jz',
  'ui/panelAmber',
  { left: 16, bottom: wayBottom, width: 300, height: wayHeight, safe: true, with: door('_img_fl_jz') },
  [
    heading('6_carrier_10004', { left: 16, top: 12, width: 170 }),
    text('_rank', { size: 28, bold: true, left: 16, top: 36, width: 186 }),
    text('_state_img_fl_jz', { size: 16, left: 16, bottom: 12, width: 186, color: '#b9d3e0' }),
    box('floating', { right: 8, width: 96, height: 96 }, [picture('_badge', '', { width: 96, height: 96 })]),
    lockCover(doorOf('_img_fl_jz')),
    redDot({ right: -3, top: -5 }),
  ],
);

/**
 * update expects the kinds 1 to 3 under these names.
 */
const escort = (kind: number, place: Box): Piece =>
  picture(`_escort${kind}`, `ui/carrier/escort${kind}`, { width: 110, height: 55, opacity: 190, ...place });

/**
 * The order within _ship matters to live, and _ties covers the whole screen so that a line can run
 * from the ship to any entry. The row begins at 332: the rank panel ends at 316, and 16 are left
 * between them.
 */
export default fullScreen(
  carrierTeamPrefab,
  {
    title: 'ui_carrier',
    currencies: [HULL_PLATE, Currency.gold],
    home: true,
    background: picture('background', 'ui/carrier/orbit', { width: 1700, height: 960 }),
  },
  [
    box('_space', { left: 332, right: 0, top: 64, bottom: wayBottom + wayHeight }, [
      escort(1, { centerX: 196, centerY: 150 }),
      escort(2, { centerX: 76, centerY: 178, width: 66, height: 33 }),
      escort(3, { centerX: 392, centerY: -170 }),
      box('_ship', { centerX: 0, centerY: 30, width: 930, height: 400 }, [
        picture('_engine1', 'ui/glow', { centerX: -400, centerY: -38, width: 120, height: 130, color: color.cyan }),
        picture('_engine2', 'ui/glow', { centerX: -348, centerY: -92, width: 100, height: 90, color: color.cyan }),
        picture('ship', 'ui/carrier/ship', { width: 930, height: 400 }),
      ]),
    ]),
    picture('shadow', 'ui/carrier/shadow', { left: 0, width: 420, top: 64, bottom: 0 }),
    captainFigure,
    box('_ties', { ...whole, with: has(Graphics) }),
    box('power', { left: 346, top: 82, width: 220, height: 70, safe: true }, [
      heading('6_carrier_10002', { left: 0, top: 0, width: 200 }),
      figure('_power', { size: 40, left: 0, top: 18, width: 220, height: 50 }),
    ]),
    rank,
    row('_ways', { left: 332, right: 16, bottom: wayBottom, height: wayHeight, share: true, safe: true }, [
      way('_img_fl_zs', 'ui_fleetTactics', picture('_tactic', '', { right: 14, top: 8, width: 74, height: 74 })),
      way(
        '_img_fl_zy',
        '4_reinforce9',
        box('robots', whole, [robotBust(6006, { right: 2, top: -4 }), robotBust(6002, { right: 70, top: -4 })]),
      ),
      way(
        '_img_fl_mj',
        'ui_fleetShip',
        picture('small', 'ui/carrier/ship', { centerX: 0, top: -14, width: 230, height: 99 }),
      ),
      way(
        '_img_fl_ts',
        'ui_fleetStudies',
        picture('manual', '$bundleRes/public/itemIcon/manual_4', { right: -20, top: -26, width: 136, height: 136 }),
      ),
    ]),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);

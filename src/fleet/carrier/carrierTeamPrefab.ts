import { sum } from 'es-toolkit';
import type { BoundNode, Node } from '../../engine/node/Node';
import { NodeEvent } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import type { navigationPrefab } from '../../home/navigation/navigationPrefab';
import { carrierHelper } from './carrierHelper';
import { type WayName, ways } from './ways';

const floating = { height: 5, seconds: 2.4 };
const swell = { height: 3, seconds: 2.5 };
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
  static override readonly className: string = 'carrierTeamPrefab';

  override start(): void {
    const bar = this.$ui._navigationPrefab.getComponentsInChildren<navigationPrefab>('navigationPrefab')[0];
    bar.switch('_btnMujian');
    for (const key of [
      'CHANGE_USERINFO',
      'CARRIERTEAMCAPTAIN',
      'CARRIERTEAMDETAIL',
      'change_bag_propertyList',
    ] as const) {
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
    const { Carrier, Config, Loader, carrierData, userData } = AppMain.Invoke;
    const { $ui } = this;
    const step = carrierData.getStep();
    const { level = 1 } = userData.getUserInfo();
    $ui._power.$UpdateLabelValue.value = carrierHelper.combat;
    $ui._rank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._badge.$Sprite);
    const needed = Carrier.GetDatasByStepLimitLv(step);
    if (!Carrier.GetDatasByStepIcon(step + 1)) this.tell('_img_fl_jz', '6_carrier_10006');
    else if (level < needed) this.tell('_img_fl_jz', 'ui_fleetPromotion', needed);
    else this.tell('_img_fl_jz', 'ui_fleetPromotionReady');

    const [team] = netBattleHelper.getSaveMainBattleTeamList();
    const tactic = team?.tacticsType || 1;
    const name = Config.getRowAttr('tactics', 'id', tactic, 'name') ?? '';
    Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${tactic}`, $ui._tactic.$Sprite);
    this.tell('_img_fl_zs', 'ui_fleetTactic', `LAN.${name}`, carrierData.getTacticsLevel(tactic));
    const { robotArr } = reinforceHelper.getReinforceData();
    this.tell('_img_fl_zy', 'ui_fleetRobots', robotArr.filter(({ unlock }) => unlock).length, robotArr.length);
    const ships = Carrier.getShips().map((row) => row.getValFromColName('type'));
    this.tell('_img_fl_mj', 'ui_fleetShips', ships.filter(carrierHelper.isOpen).length, ships.length);
    const { commandTypeMap = {}, knowledgeTypeMap = {} } = userData.getUserInfo().commandKnowledgeData ?? {};
    this.tell('_img_fl_ts', 'ui_fleetStudy', sum(Object.values(knowledgeTypeMap)) + sum(Object.values(commandTypeMap)));
  }

  private tell(way: WayName, key: string, ...params: (string | number)[]): void {
    this.$ui[`_state${way}`].$i18nLabel.init(key, params);
  }

  // ---- what moves

  private live(): void {
    const { _ship, _engine1, _engine2 } = this.$ui;
    sway(_ship.children[2], swell.height, swell.seconds);
    for (const engine of [_engine1, _engine2]) {
      tween<Node>(engine)
        .to(0.12, { opacity: 170 })
        .to(0.09, { opacity: 235 })
        .to(0.16, { opacity: 200 })
        .forever()
        .start();
    }
    for (const picture of this.node.walk()) {
      if (picture.name === 'floating')
        sway(picture, Math.random() < 0.5 ? floating.height : -floating.height, floating.seconds);
    }
  }

  override update(seconds: number): void {
    for (const kind of [1, 2, 3]) {
      const escort = this.$ui[`_escort${kind}`];
      const edge = escort.parent!.width / 2 + escort.width;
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
    const fits = Math.min(_space.width / room.width, _space.height / room.height);
    _ship.scale = Math.min(mostShipScale, Math.max(0.8, fits));
    const ties = _ties.$Graphics.clear();
    for (const [way, x, y] of places) {
      const from = _ties.fromWorld(_ship.toWorld({ x, y }));
      const entry = this.$ui[way];
      const to = _ties.fromWorld(entry.toWorld({ x: 0, y: entry.height / 2 }));
      ties
        .moveTo(from.x, from.y)
        .lineTo(from.x, from.y - 24)
        .lineTo(to.x, to.y + 26)
        .lineTo(to.x, to.y);
      ties.stroke(color.cyan, 0.7, 1.5);
      const mark = [
        { x: from.x, y: from.y + 7 },
        { x: from.x + 7, y: from.y },
        { x: from.x, y: from.y - 7 },
        { x: from.x - 7, y: from.y },
      ];
      ties.polygon(mark).fill(color.ink).polygon(mark).stroke(color.cyan, 1, 2);
    }
  }

  // ---- ways on

  _onImg_fl_mjTouchEnd(): void {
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
    const name = path.slice(path.lastIndexOf('/') + 1);
    AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', (screen: Node) =>
      screen.getComponent<Thor & { updateUI?(): void }>(name)?.updateUI?.(),
    );
  }
}

function sway(node: Node | BoundNode, height: number, seconds: number): void {
  tween<Node>(node).by(seconds, { y: height }, 'sineOut').by(seconds, { y: -height }, 'sineOut').forever().start();
}

import { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { tween } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/space/node2dFollowNode3dRoot';
import { HP_CHANGE_TYPE } from '../../BattleGNS';
import { playAnimation } from '../skeletons/playAnimation';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { battleDelay, startInBattle } from '../time/battleTime';
import { buffAttr } from '../unit/shownBuffs';
import { unitBar } from '../unit/unitBar';
import { freePlace, type Place } from './freePlace';
import { type NumberKind, writeNumber } from './writeNumber';

/** A number over a unit. */
export interface HpChange {
  id: number;
  hpChangeType: HP_CHANGE_TYPE;
  showAdd: string;
  follow3dNode: Node;
  /** 1: struck by the stronger type. */
  restrain?: number;
}

/** A word over a unit: a buff's name, or a language key. */
interface BuffText {
  id: number;
  buffId: number;
  i18nName?: string;
  follow3dNode: Node;
}

const skeletonPath = '$bundleBattle/spine/effectSpine/numbers';
const kinds: Record<HP_CHANGE_TYPE, NumberKind> = {
  [HP_CHANGE_TYPE.add]: 'heal',
  [HP_CHANGE_TYPE.sub]: 'hit',
  [HP_CHANGE_TYPE.subBaoji]: 'critical',
  [HP_CHANGE_TYPE.subBuff]: 'effect',
  [HP_CHANGE_TYPE.shield]: 'shield',
};
/** What covers others: a critical number brings its star along. */
const sizes: Record<NumberKind, { height: number; aside: number }> = {
  hit: { height: 36, aside: 6 },
  critical: { height: 76, aside: 60 },
  heal: { height: 36, aside: 6 },
  effect: { height: 30, aside: 6 },
  shield: { height: 34, aside: 6 },
};
const textHeight = 26;
/** A word knows its width only once it has been drawn. */
const leastWidth = 96;
/** How many numbers may show over one unit; a further one lets the first be read before that goes. */
const most = 2;
const readSeconds = 0.4;
const textColor = '#dff3ff';
/** From the screen's edges: what stands at the top stays free. */
const inset = { x: 70, top: 150 };
const bar = { width: 108, height: 28 };
/** Before the number of a blow that the type makes stronger. */
const strongSign = '^';

/** A number or a word that still shows. */
interface Shown {
  id: number;
  node: Node;
  isRead?: boolean;
  width: number;
  height: number;
  /** How far it has risen. */
  lift: () => number;
}

/** The numbers and words that rise from the units: each over the body of its own, none over another. */
export class battleNumbers extends Thor {
  private readonly shown = new Set<Shown>();

  override start(): void {
    Event.on(EventKeyEnum.battle3dAddHpChange, this.onEventAddHpChange, this);
    Event.on(EventKeyEnum.battle3dAddBuffText, this.onEventAddBuffText, this);
    void stageSkeletons.load(skeletonPath);
  }

  private onEventAddHpChange({ id, hpChangeType, showAdd, follow3dNode, restrain }: HpChange): void {
    const asset = stageSkeletons.get(skeletonPath);
    if (!asset || !follow3dNode.isValid) return;
    const kind = kinds[hpChangeType];
    const node = new Node('number');
    const skeleton = node.addComponent(Skeleton);
    node.addComponent(battleSpineCtrl);
    skeleton.skeletonData = asset;
    const width = writeNumber(skeleton, kind, (restrain === 1 ? strongSign : '') + grouped(showAdd));
    const { height, aside } = sizes[kind];
    const lift = () => skeleton.findBone('word')?.y ?? 0;
    const one = this.place({ id, node, width: width + aside, height, lift }, follow3dNode);
    playAnimation(skeleton, kind, false, null, () => this.leave(one));
  }

  private onEventAddBuffText({ id, buffId, i18nName, follow3dNode }: BuffText): void {
    const key = i18nName ?? buffAttr(buffId, 'name');
    if (!key || !follow3dNode.isValid) return;
    const word = text('word', {
      key,
      size: 22,
      weight: 700,
      color: textColor,
      outline: { color: '#05090e', width: 2.5 },
    })();
    const holder = new Node('text');
    holder.addChild(word);
    const lift = () => word.y;
    const one = this.place(
      { id, node: holder, width: Math.max(word.width, leastWidth), height: textHeight, lift },
      follow3dNode,
    );
    word.scale = 0.7;
    startInBattle(
      tween(word)
        .to(0.12, { scale: 1 }, 'backOut')
        .to(0.6, { y: 26 }, 'sineOut')
        .to(0.2, { y: 36, opacity: 0 })
        .call(() => this.leave(one)),
    );
  }

  private place(one: Shown, follow3dNode: Node): Shown {
    const { id, node, width, height } = one;
    this.getComponent(node2dFollowNode3dRoot)!.follow(node, follow3dNode, { x: 0, y: 0 }, inset);
    const wanted = { x: node.x, y: node.y + height / 2, width, height };
    const follower = node.$Follow3D;
    follower.offset = freePlace(wanted, [...this.shown].map(placeOf), this.bars());
    follower.follow();
    this.shown.add(one);
    this.makeRoom(id);
    battleDelay(node, readSeconds, () => {
      one.isRead = true;
      this.makeRoom(id);
    });
    return one;
  }

  /** In a hail of blows only the last ones stay. */
  private makeRoom(id: number): void {
    const early = [...this.shown].filter((one) => one.id === id).slice(0, -most);
    for (const { node, isRead } of early) if (isRead) startInBattle(tween(node).to(0.1, { opacity: 0 }));
  }

  private leave(one: Shown): void {
    this.shown.delete(one);
    one.node.destroy();
  }

  private bars(): Place[] {
    const bars = this.node.children.filter((node) => node.active && node.getComponent(unitBar));
    return bars.map(({ x, y }) => ({ x, y: y + bar.height / 2, ...bar }));
  }
}

const placeOf = ({ node, width, height, lift }: Shown): Place => ({
  x: node.x,
  y: node.y + lift() + height / 2,
  width,
  height,
});

/** "-48230" as "-48,230". */
const grouped = (text: string): string => text.replace(/(?<=\d)(?=(\d{3})+$)/g, ',');

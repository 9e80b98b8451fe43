import { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { Follow3D } from '../../../engine/space/Follow3D';
import { tween } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/node2dFollowNode3dRoot';
import { HP_CHANGE_TYPE } from '../../BattleGNS';
import { playAnimation } from '../skeletons/playAnimation';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { startInBattle } from '../time/battleTime';
import { buffAttr } from '../unit/shownBuffs';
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
export interface BuffText {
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
/** Neighbours stand so far aside. */
const step = 14;
const heights: Record<NumberKind, number> = { hit: 38, critical: 58, heal: 38, effect: 30, shield: 34 };
const textHeight = 24;
/** So many over one unit. */
const most = 2;
const textColor = '#dff3ff';
/** From the screen's edges: what stands at the top stays free. */
const inset = { x: 70, top: 150 };
/** Before the number of a blow that the type makes stronger. */
const strongSign = '^';

/** The numbers and words that rise from the units. */
export class battleNumbers extends Thor {
  static override readonly className: string = 'battleNumbers';

  /** What still shows over each unit. */
  private readonly shown = new Map<number, Follow3D[]>();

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
    writeNumber(skeleton, kind, (restrain === 1 ? strongSign : '') + grouped(showAdd));
    const leave = this.place(id, node, follow3dNode, heights[kind]);
    playAnimation(skeleton, kind, false, null, () => {
      leave();
      node.destroy();
    });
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
    const leave = this.place(id, holder, follow3dNode, textHeight);
    word.scale = 0.7;
    startInBattle(
      tween<Node>(word)
        .to(0.12, { scale: 1 }, 'backOut')
        .to(0.6, { y: 26 }, 'sineOut')
        .to(0.2, { y: 36, opacity: 0 })
        .call(() => {
          leave();
          holder.destroy();
        }),
    );
  }

  /** The newest stands lowest, and lifts the earlier ones of its unit. Gives back what is called when it has gone. */
  private place(id: number, node: Node, follow3dNode: Node, height: number): () => void {
    const earlier = this.shown.get(id) ?? [];
    for (const one of earlier) one.offset = { x: one.offset.x, y: one.offset.y + height };
    // Of a hail of blows the last ones count.
    const old = earlier.at(-most)?.node;
    if (old) startInBattle(tween<Node>(old).to(0.1, { opacity: 0 }));
    const aside = earlier.length ? step * (earlier.length % 2 ? 1 : -1) : 0;
    this.getComponent(node2dFollowNode3dRoot)!.follow(node, follow3dNode, { x: aside, y: 0 }, inset);
    const follower = node.getComponent(Follow3D)!;
    this.shown.set(id, [...earlier, follower]);
    return () => {
      const left = (this.shown.get(id) ?? []).filter((one) => one !== follower);
      if (left.length) this.shown.set(id, left);
      else this.shown.delete(id);
    };
  }
}

/** "-48230" as "-48,230". */
const grouped = (text: string): string => text.replace(/\B(?=(\d{3})+$)/g, ',');

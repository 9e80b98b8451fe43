import { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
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
/** Each further one of the same unit stands higher and a little aside. */
const step = { x: 14, y: 22 };
const textColor = '#dff3ff';
/** Before the number of a blow that the type makes stronger. */
const strongSign = '^';

/** The numbers and words that rise from the units. */
export class battleNumbers extends Thor {
  static override readonly className: string = 'battleNumbers';

  /** What still shows over each unit. */
  private readonly shown = new Map<number, number>();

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
    const leave = this.place(id, node, follow3dNode);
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
    const leave = this.place(id, holder, follow3dNode);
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

  /** Gives back what is called when it has gone. */
  private place(id: number, node: Node, follow3dNode: Node): () => void {
    const before = this.shown.get(id) ?? 0;
    const side = before % 2 ? -1 : 1;
    this.shown.set(id, before + 1);
    const offset = { x: before ? side * step.x : 0, y: before * step.y };
    this.getComponent(node2dFollowNode3dRoot)!.follow(node, follow3dNode, offset);
    return () => this.shown.set(id, Math.max(0, (this.shown.get(id) ?? 1) - 1));
  }
}

/** "-48230" as "-48,230". */
const grouped = (text: string): string => text.replace(/\B(?=(\d{3})+$)/g, ',');

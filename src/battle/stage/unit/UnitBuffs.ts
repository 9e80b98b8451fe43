import { Node } from '../../../engine/node/Node';
import { BoneFollower } from '../../../engine/skeleton/BoneFollower';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import type { HeldBuff } from '../../record/FightState';
import { battle3dSpine } from '../skeletons/battle3dSpine';
import type { hero3dPfb } from './hero3dPfb';
import { buffAttr, shownBuffs } from './shownBuffs';

/** Which of the two layers, before and behind the unit, an effect belongs to. */
type LoopColumn = 'loop_effect' | 'loop_effect_B';

/** What a lasting effect remembers of the buff that brought it. */
interface LoopInfo {
  buffId: number;
  uniqueId: number;
  column: LoopColumn;
  /** Buffs that name the same effect share it. */
  effect: string;
}

const greyBuff = 2005;
/** On this machine such a buff burns on the eye. */
const eye = { spine: '22501', buffType: 4603, bone: 'yanjing' };
const eyeSocket = 'spine_22501_buffType_4603_socket';

/** A unit's buffs: their icons over its head and their effects on its body. */
export class UnitBuffs {
  constructor(private readonly unit: hero3dPfb) {}

  private get held(): readonly HeldBuff[] {
    return BattleInfoMgr.getCurPlayBattleData()?.getBuffIdListById(this.unit.heroData.id) ?? [];
  }

  /** The types of the buffs that the unit has now. */
  types(): Set<number> {
    return new Set(this.held.map(({ buffId }) => Number(buffAttr(buffId, 'type'))));
  }

  updateBuffList(): void {
    this.unit.health.showBuffs(shownBuffs(this.held));
  }

  /** The fight has added it already; its effects play by `playBuffEffect`. */
  addBuff(_buffId: number, _uniqueId: number): void {
    this.unit.shade.checkBuffType46301();
    this.updateBuffList();
    if (this.unit.isIdle) this.unit.playAnimationIdle();
  }

  delBuff(buffId: number, uniqueId: number): void {
    this.unit.gray = this.types().has(greyBuff);
    this.delBuffLoopEffect(buffId, uniqueId);
    this.updateBuffList();
    if (this.unit.isIdle) this.unit.playAnimationIdle();
  }

  delAllBuff(): void {
    this.unit.health.clearBuffs();
    for (const layer of this.layers()) this.removeLoops(layer, () => true);
  }

  // --- effects

  getBuffEffectPosition(buffId: number, isLoop: boolean): { x: number; y: number } {
    const { unit } = this;
    const kind = Number(buffAttr(buffId, isLoop ? 'loop_effect_pos' : 'effect_pos') ?? 0);
    const [x, y] = (kind < 2 && unit.spineAttr(kind === 1 ? 'buff_head_pos' : 'buff_body_pos')) || [0, 0];
    return { x: x * unit.spineScale * unit.mirror, y: y * unit.spineScale };
  }

  /** The buff's arrival, and then what it shows for as long as it lasts. */
  playBuffEffect(buffId: number, uniqueId: number, isSkippedForLoop: boolean): void {
    if (isSkippedForLoop && buffAttr(buffId, 'loop_effect')) return;
    const effect = buffAttr(buffId, 'effect');
    if (!effect) {
      this.playBuffLoopEffect(buffId, uniqueId);
      return;
    }
    const behind = buffAttr(buffId, 'effect_B');
    if (behind) this.hang(this.unit.$ui._addSpineB, buffId, behind, false).playAndGo('skill0');
    this.hang(this.frontLayer(buffId), buffId, effect, false).playAndGo('skill0', null, () =>
      this.playBuffLoopEffect(buffId, uniqueId),
    );
  }

  playBuffLoopEffect(buffId: number, uniqueId: number): void {
    this.loop(this.unit.$ui._addSpineB, 'loop_effect_B', buffId, uniqueId);
    this.loop(this.frontLayer(buffId), 'loop_effect', buffId, uniqueId);
  }

  /** What other buffs of the unit still show stays. */
  delBuffLoopEffect(buffId: number, _uniqueId: number): void {
    for (const column of ['loop_effect_B', 'loop_effect'] as const) {
      const effect = buffAttr(buffId, column);
      if (!effect || this.held.some((buff) => buffAttr(buff.buffId, column) === effect)) continue;
      for (const layer of this.layers()) {
        this.removeLoops(layer, (info) => info.column === column && info.effect === effect);
      }
    }
  }

  private loop(layer: Node, column: LoopColumn, buffId: number, uniqueId: number): void {
    const effect = buffAttr(buffId, column);
    // The effect that came before it may have outlived the buff.
    if (!effect || !this.held.some((buff) => buff.uniqueId === uniqueId)) return;
    if (loopsOf(layer).some(({ info }) => info.column === column && info.effect === effect)) return;
    const saveInfo: LoopInfo = { buffId, uniqueId, column, effect };
    this.hang(layer, buffId, effect, true, saveInfo).playAnimation('skill0', true);
  }

  private hang(layer: Node, buffId: number, effect: string, isLoop: boolean, saveInfo?: LoopInfo): battle3dSpine {
    const spine = battle3dSpine.create(battle3dSpine, layer);
    spine.setData({ spinePath: `$bundleBattle/spine/effectSpine/${effect}`, saveInfo });
    if (layer.name !== eyeSocket) {
      const { x, y } = this.getBuffEffectPosition(buffId, isLoop);
      spine.node.setPosition(x, y, 0);
    }
    return spine;
  }

  private removeLoops(layer: Node, isIt: (info: LoopInfo) => boolean): void {
    for (const { info, node } of loopsOf(layer).reverse()) if (isIt(info)) node.destroy();
  }

  private layers(): Node[] {
    const { _addSpineT, _addSpineB, _spine } = this.unit.$ui;
    const socket = _spine.getChildByName(eyeSocket);
    return socket ? [_addSpineB, _addSpineT, socket] : [_addSpineB, _addSpineT];
  }

  private frontLayer(buffId: number): Node {
    const isOnEye = this.unit.spineName === eye.spine && Number(buffAttr(buffId, 'type')) === eye.buffType;
    return isOnEye ? this.eyeLayer() : this.unit.$ui._addSpineT;
  }

  private eyeLayer(): Node {
    const { _spine } = this.unit.$ui;
    const known = _spine.getChildByName(eyeSocket);
    if (known) return known;
    const socket = new Node(eyeSocket);
    Object.assign(socket.addComponent(BoneFollower), { skeleton: _spine.$Skeleton, bone: eye.bone });
    _spine.addChild(socket);
    return socket;
  }
}

function loopsOf(layer: Node): { info: LoopInfo; node: Node }[] {
  return layer.children.flatMap((node) => {
    const info = node.getComponent(battle3dSpine)?.getSaveInfo<LoopInfo>();
    return info ? { info, node } : [];
  });
}

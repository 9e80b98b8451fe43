import type { Node } from '../../../engine/node/Node';
import type { Skeleton } from '../../../engine/skeleton/Skeleton';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Follow3D } from '../../../engine/space/Follow3D';
import { Model } from '../../../engine/space/Model';
import { AppMain } from '../../../foundation/AppMain';
import { Thor } from '../../../foundation/ui/Thor';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/node2dFollowNode3dRoot';
import { SpineTool } from '../../../foundation/widgets/SpineTool';

/** A unit that idles in space, between a lit floor behind it and its name before it. */
export class unitBay extends Thor {
  static override readonly className: string = 'unitBay';

  private unitId = 0;

  override start(): void {
    const { _floor, _camera, _stand, _head, _tags, _tag } = this.$ui;
    const camera = _camera.getComponent(Camera3D)!;
    Object.assign(_floor.getComponent(Follow3D)!, { camera, target: _stand });
    const tags = _tags.getComponent(node2dFollowNode3dRoot)!;
    tags.init(_camera, this.node);
    tags.follow(_tag, _head);
  }

  get skeleton(): Skeleton {
    return this.$ui._unit.$Skeleton;
  }

  /** What carries the unit in space. */
  get stand(): Node {
    return this.$ui._stand;
  }

  show(unitId: number): void {
    this.unitId = unitId;
    const { _labType, _labName, _labRole, _unit } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    _labType.$Label.string = `HX-${unitId % 1000}`;
    _labRole.$i18nLabel.init(Config.getRowAttr('hero', 'id', unitId, 'location') ?? '');
    _labName.$i18nLabel.init(Config.getRowAttr('hero', 'id', unitId, 'name') ?? '');
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/side/${unitId}`, _unit.$Skeleton, () => this.idle());
    if (this.$ui._model.active) this.loadModel();
  }

  /** What the player wrote in place of the unit's name. */
  set callSign(text: string) {
    this.$ui._labName.$i18nLabel.showPlain(text);
  }

  async attack(): Promise<void> {
    await SpineTool.playOnce(this.skeleton, 'attack');
    if (this.isValid) this.idle();
  }

  /** The same unit as a solid body, to be seen from its sides. */
  showModel(on: boolean): void {
    this.$ui._unit.active = !on;
    this.$ui._model.active = on;
    if (on) this.loadModel();
  }

  private idle(): void {
    this.skeleton.setAnimation(0, 'idle', true);
  }

  private loadModel(): void {
    const { unitId } = this;
    const { Loader } = AppMain.Invoke;
    const model = this.$ui._model.getComponent(Model)!;
    Loader.load('model', `$bundleHero3d/${unitId}`).then((asset) => {
      if (!model.isValid || unitId !== this.unitId) return Loader.letGo(asset);
      Loader.tie(asset, model.node);
      model.modelData = asset;
      model.play('idle');
    });
  }
}

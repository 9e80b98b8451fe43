/*
 * Enters a light in the set of the viewport around its node while it is switched on and takes it
 * out again afterwards. Its look lives in private fields, and each setter stores the new value
 * before it asks that viewport to redraw.
 */
import { Component } from '../node/Component';
import { Viewport3D } from './Viewport3D';

type LightKind =
  /** Reaches everything alike. */
  | 'ambient'
  /** Shines along the node's own -z from far away. */
  | 'directional'
  /** Shines from the node in every direction, out to `range`. */
  | 'sphere';

export class Light extends Component {
  private shape: LightKind = 'directional';
  private tone = '#ffffff';
  private strength = 1;
  private reach = 10;
  /**
   * Null while switched off, and also when no node above holds a viewport. The setters then just
   * keep their values, and onEnable's redraw brings them in.
   */
  private viewport: Viewport3D | null = null;

  override onEnable(): void {
    this.viewport = Viewport3D.around(this.node);
    this.viewport?.lights.add(this);
    this.viewport?.redraw();
  }

  override onDisable(): void {
    this.viewport?.lights.delete(this);
    this.viewport?.redraw();
    this.viewport = null;
  }

  get type(): LightKind {
    return this.shape;
  }

  set type(type: LightKind) {
    this.shape = type;
    this.viewport?.redraw();
  }

  get color(): string {
    return this.tone;
  }

  set color(color: string) {
    this.tone = color;
    this.viewport?.redraw();
  }

  get intensity(): number {
    return this.strength;
  }

  set intensity(intensity: number) {
    this.strength = intensity;
    this.viewport?.redraw();
  }

  get range(): number {
    return this.reach;
  }

  set range(range: number) {
    this.reach = range;
    this.viewport?.redraw();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Light: Light;
  }
}

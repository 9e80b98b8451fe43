import { device } from './device';
import { Emitter } from './node/Emitter';
import type { Node } from './node/Node';

type FitPolicy =
  /** The design's height always fills the window; a wider window shows more, a narrower one keeps the whole width. */
  | 'fixedHeight'
  /** The design area and nothing more, with bars where the window's shape differs. */
  | 'showAll';

/** Told by the screen. The design's size may be the same as before, while a notch takes more or less of it. */
export const windowChanged = 'window-changed';

/** How the window shows the design: its size in design units decides the size of the root and of all that hangs on it. */
export class Screen extends Emitter {
  designWidth = 1280;
  designHeight = 720;
  policy: FitPolicy = 'fixedHeight';

  private windowWidth = 1280;
  private windowHeight = 720;

  constructor(private readonly root: Node) {
    super();
    this.fit();
  }

  get width(): number {
    return this.root.width;
  }

  get height(): number {
    return this.root.height;
  }

  /** Width over height of the window itself. */
  get windowRatio(): number {
    return this.windowWidth / this.windowHeight;
  }

  /** Window pixels of one design unit. */
  get scale(): number {
    return Math.min(this.windowWidth / this.width, this.windowHeight / this.height);
  }

  /** Design units that a notch takes on each side. */
  get notch(): { left: number; right: number } {
    return { left: device.notch.left / this.scale, right: device.notch.right / this.scale };
  }

  setDesignResolution(width: number, height: number, policy: FitPolicy): void {
    this.designWidth = width;
    this.designHeight = height;
    this.policy = policy;
    this.fit();
  }

  setWindow(width: number, height: number): void {
    if (width <= 0 || height <= 0) return;
    this.windowWidth = width;
    this.windowHeight = height;
    this.fit();
    this.emit(windowChanged);
  }

  private fit(): void {
    const { designWidth, designHeight } = this;
    if (this.policy === 'showAll') {
      this.root.setSize(designWidth, designHeight);
      return;
    }
    const ratio = this.windowRatio;
    if (ratio >= designWidth / designHeight) this.root.setSize(designHeight * ratio, designHeight);
    else this.root.setSize(designWidth, designWidth / ratio);
  }
}

import type { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../node/Component';
import { Viewport3D } from './Viewport3D';

interface SkyLook {
  /** Colours straight up, at the horizon and straight down. */
  top: string;
  horizon: string;
  bottom: string;
  /** Covers the colours; it moves against the camera's turns as something far away does. */
  picture: SpriteFrame | null;
  /** Between these distances models fade into the horizon's colour; 0, 0: no haze. */
  hazeFrom: number;
  hazeTo: number;
}

/** What stands behind everything in a viewport, and the haze that far models fade into. */
export class Sky extends Component {
  private readonly looks: SkyLook = {
    top: '#0b121b',
    horizon: '#1d3346',
    bottom: '#0b121b',
    picture: null,
    hazeFrom: 0,
    hazeTo: 0,
  };
  private viewport: Viewport3D | null = null;

  override onEnable(): void {
    this.viewport = Viewport3D.around(this.node);
    if (this.viewport) this.viewport.sky = this;
    this.viewport?.redraw();
  }

  override onDisable(): void {
    if (this.viewport?.sky === this) this.viewport.sky = null;
    this.viewport?.redraw();
    this.viewport = null;
  }

  get look(): Readonly<SkyLook> {
    return this.looks;
  }

  set(look: Partial<SkyLook>): void {
    Object.assign(this.looks, look);
    this.viewport?.redraw();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Sky: Sky;
  }
}

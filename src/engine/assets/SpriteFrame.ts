import { Asset } from './Asset';

/** A picture, or a rectangle of one. Sizes are design units; the view keeps the pixels. */
export class SpriteFrame extends Asset {
  constructor(
    bundle: string,
    path: string,
    readonly width: number,
    readonly height: number,
    /** The decoded picture where there is a browser. */
    readonly image: unknown,
  ) {
    super(bundle, path);
  }
}

import type { Node } from '../../engine/node/Node';

/** Told of every screen that a full screen covers or uncovers. Its pictures are off by then, so there is no more to do. */
export class CacheUIManager {
  static cacheUI(_node: Node): void {}

  static revertUI(_node: Node): void {}
}

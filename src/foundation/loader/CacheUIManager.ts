import type { Node } from '../../engine/node/Node';

/** The screens that a full screen covers: they keep their place and their state, and hear nothing until it is gone. */
export class CacheUIManager {
  private static readonly covered = new WeakSet<Node>();

  static cacheUI(node: Node): void {
    CacheUIManager.covered.add(node);
  }

  static revertUI(node: Node): void {
    CacheUIManager.covered.delete(node);
  }

  static isCached(node: Node): boolean {
    return CacheUIManager.covered.has(node);
  }
}

import type { Node } from '../../engine/node/Node';
import type { GuideNodeEnum } from './GuideNodeEnum';

/** The nodes that screens hand to the guide by name; the newest one of a name counts. */
export class GuideNodeMgr {
  private static readonly nodes = new Map<string, Node>();

  static addGuideNodeMap(name: GuideNodeEnum, node: Node): void {
    GuideNodeMgr.nodes.set(name, node);
  }

  static getGuideNode(name: string): Node | undefined {
    const node = GuideNodeMgr.nodes.get(name);
    if (node?.isValid) return node;
    GuideNodeMgr.nodes.delete(name);
    return undefined;
  }
}

import { Component } from '../../engine/node/Component';
import type { GuideNodeEnum } from './GuideNodeEnum';
import { GuideNodeMgr } from './GuideNodeMgr';

/** Stands in a layout and hands nodes beneath it to the guide: anchor name -> node name. */
export class GuideNodeAdd extends Component {
  anchors: Partial<Record<GuideNodeEnum, string>> = {};

  override onLoad(): void {
    for (const [anchor, name] of Object.entries(this.anchors)) {
      const node = this.node.find(name);
      if (node) GuideNodeMgr.addGuideNodeMap(anchor as GuideNodeEnum, node);
    }
  }
}

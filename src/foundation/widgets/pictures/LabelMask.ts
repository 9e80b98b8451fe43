import { Component } from '../../../engine/node/Component';
import { Label } from '../../../engine/text/Label';

/** Takes the colour out of the node's label, for what can't be chosen now. */
export class LabelMask extends Component {
  setLabelMask(masked: boolean): void {
    const label = this.getComponent(Label);
    if (label) label.gray = masked;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    LabelMask: LabelMask;
  }
}

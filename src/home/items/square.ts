import { Component } from '../../engine/node/Component';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { Label } from '../../engine/text/Label';
import { box, type Piece, type ScreenClass } from '../../foundation/layout/pieces';

const drawn = 100;
/** On a phone that is 8 points. */
const leastLetters = 16;

/**
 * A square widget is drawn at 100 x 100 and shown at whatever size its node has, or the smaller node that it's put into.
 * Its texts stay large enough to read: give it a size, not a `scale`.
 */
export function square(type: ScreenClass, children: Piece[]): Piece {
  return box(
    type.className,
    { width: drawn, height: drawn },
    [box('face', { width: drawn, height: drawn }, children)],
    (node) => {
      node.addComponent(ScaledFace);
      node.addComponent(type);
    },
  );
}

class ScaledFace extends Component {
  private face!: Node;
  private texts: { label: Label; size: number; plate: Node | null; width: number; height: number }[] = [];

  override onLoad(): void {
    const { node } = this;
    this.face = node.getChildByName('face')!;
    this.texts = this.face.getComponentsInChildren(Label).map((label) => {
      const { parent } = label.node;
      const plate = parent === this.face ? null : parent;
      return { label, size: label.fontSize, plate, width: plate?.width ?? 0, height: plate?.height ?? 0 };
    });
    node.on(NodeEvent.sizeChanged, this.fit, this);
    const room = sideOf(node.parent!) / node.scale;
    if (room > 0 && room < sideOf(node)) node.setSize(room, room);
    else this.fit();
  }

  private fit(): void {
    const scale = sideOf(this.node) / drawn;
    this.face.scale = scale;
    // What stretches has no size yet.
    if (!scale) return;
    for (const { label, size, plate, width, height } of this.texts) {
      const growth = Math.max(1, leastLetters / (size * scale));
      label.fontSize = size * growth;
      plate?.setSize(width * growth, height * growth);
    }
  }
}

const sideOf = (node: Node) => Math.min(node.width, node.height);

import { Component } from '../../engine/node/Component';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { box, type Piece, type ScreenClass } from '../../foundation/layout/pieces';

const drawn = 100;

/** A square widget is drawn at 100 x 100 and shown at whatever size its node has, or the smaller node that it's put into. */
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
  override onLoad(): void {
    const { node } = this;
    node.on(NodeEvent.sizeChanged, this.fit, this);
    const room = sideOf(node.parent!) / node.scale;
    if (room > 0 && room < sideOf(node)) node.setSize(room, room);
    else this.fit();
  }

  private fit(): void {
    this.node.getChildByName('face')!.scale = sideOf(this.node) / drawn;
  }
}

const sideOf = (node: Node) => Math.min(node.width, node.height);

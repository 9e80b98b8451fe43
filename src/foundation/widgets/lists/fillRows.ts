import type { Node } from '../../../engine/node/Node';
import type { Piece } from '../../layout/pieces';
import type { Thor } from '../../ui/Thor';

type Row = Thor & { setData(entry: unknown, index: number, all: unknown[]): void };

/** A short list whose rows all show: gives each entry a row under the node, and takes away the rows too many. */
export function fillRows(parent: Node, row: Piece, entries: unknown[]): void {
  while (parent.children.length > entries.length) parent.children[parent.children.length - 1].destroy();
  entries.forEach((entry, index) => {
    const isNew = index === parent.children.length;
    const node = isNew ? row() : parent.children[index];
    if (isNew) parent.addChild(node);
    node.getComponent<Row>('Thor')!.setData(entry, index, entries);
  });
}

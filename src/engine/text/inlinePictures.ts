import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Node } from '../node/Node';

/** Pictures inside rich texts are asked for here, for the node that shows them; the game says where they come from. */
export const inlinePictures: { load: (path: string, node: Node) => Promise<SpriteFrame | null> } = {
  load: async () => null,
};

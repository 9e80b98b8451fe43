import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { pictures } from '../pictures';

/** How a symbol looks: in the key once it is matched, and before; in a row while it is lit, and while not. */
const looks = { matched: '', locked: '_1', lit: '_2', unlit: '_3' } as const;

export function showSymbol(node: Node, symbol: number, look: keyof typeof looks): void {
  const path = `${pictures}${'abcde'[symbol]}${looks[look]}`;
  AppMain.Invoke.Loader.loadSpriteFrame(path, node.$Sprite);
}

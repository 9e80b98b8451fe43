import { compact, uniq } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { faceOf } from '../../home/items/itemFace';
import type { BattleResult } from '../../net/protocol';

export const shipOnBoard = (techId: number) => `$bundleRes/public/img/mothershipMin/${techId}`;

/** The heads and ships on the boards that tell of a fight come before the player opens one; `node` holds them. */
export function bringHeads({ heroDataArr1, heroDataArr2, shipData1, shipData2 }: BattleResult, node: Node): void {
  const units = compact([...heroDataArr1, ...heroDataArr2]).filter(({ heroId }) => heroId);
  const heads = units.map(({ heroId, type }) => faceOf({ id: heroId, isMonsterId: type === 3 }).picture);
  const ships = compact([shipData1?.techId, shipData2?.techId]).map(shipOnBoard);
  for (const path of uniq([...heads, ...ships])) void AppMain.Invoke.Loader.bring('picture', path, node);
}

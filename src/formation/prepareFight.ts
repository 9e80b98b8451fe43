import { compact } from 'es-toolkit';
import { bringCode } from '../engine/assets/code';
import type { Node } from '../engine/node/Node';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import { enemyOf } from './grid/enemyUnits';
import { unitsOf } from './lineups';

/** While the player is still on the screen `node`, the stage of the fight comes over for which the formation is set. */
export async function prepareFight(node: Node): Promise<void> {
  const own = unitsOf(CurEmbattleMgr.getCurBattleDataByQueueId(1)).map(CurEmbattleMgr.getEmbattleHeroInfoByIdAlias);
  const units = compact([...own, ...(enemyOf(1)?.units ?? [])]).map(({ spine }) => spine);
  // What can't come now comes with the battle.
  const code = await bringCode(() => import('../battle/stage/preloadStage')).catch(() => undefined);
  if (node.isValid) code?.preloadStage(node, units);
}

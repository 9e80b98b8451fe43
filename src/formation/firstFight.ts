import { compact } from 'es-toolkit';
import { assets } from '../engine/assets/assets';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { CurEmbattleMgr, formationScreen } from './CurEmbattleMgr';
import type { MainSceneParam } from './EmbattleParam';
import { enemyOf } from './grid/enemyUnits';
import { unitsOf } from './lineups';

/** The story begins with it, as soon as the player has a name. */
export const firstFight: MainSceneParam = { threadId: 10001, id: 2 };

/** While a new player still chooses that name, what the formation and the stage will show comes over; it stays with `holder`. */
export async function prepareFirstFight(holder: Node): Promise<void> {
  const { Loader } = AppMain.Invoke;
  CurEmbattleMgr.initEmbattleInfo(CurEmbattleMgr.paramOfStory(firstFight));
  const own = unitsOf(CurEmbattleMgr.getCurBattleDataByQueueId(1)).map(CurEmbattleMgr.getEmbattleHeroInfoByIdAlias);
  const units = compact([...own, ...(enemyOf(1)?.units ?? [])]);
  await assets.loadPrefab(formationScreen).catch(() => {});
  const { preloadStage } = await import('../battle/stage/preloadStage');
  // Whoever was faster is in the formation by now, which asks for the same.
  if (!holder.isValid) return;
  for (const { spine } of units) void Loader.bring('skeleton', `$bundleBattle/spine/heroSpine/${spine}`, holder);
  preloadStage(holder);
}

import { game } from '../../../src/engine/Game';
import type { Node } from '../../../src/engine/node/Node';
import { AppMain } from '../../../src/foundation/AppMain';
import { requestOnce } from '../../../src/net/requestOnce';
import { frames, until } from './screens';

export { count, enter } from './screens';

const folder = 'mainScene/prefabs/buildPrefab/';
/** The hangar is emptied before it is full. */
const most = 40;

const found = (name: string): Node | undefined => {
  const top = AppMain.Invoke.Loader.getNodeTop()!;
  return [...top.walk()].find((node) => node.name === name && node.activeInHierarchy && node.opacity > 0);
};
const screen = (name: string) => AppMain.Invoke.Loader.findPrefabNode(folder + name);
const isWhole = (node: Node | null) => node !== null && !AppMain.Invoke.Loader.isLoadingPictures(node);

export async function openBuild(): Promise<void> {
  AppMain.Invoke.Loader.loadPrefab(`${folder}buildPrefab`, 'TopFullScreen');
  await until(() => found('_openLevel') !== undefined && isWhole(screen('buildPrefab')));
  // The crate's pictures come behind those of the screen.
  await frames(60);
}

/** Draws so often and looks at all of it; answers how long each crate took to show after its tap, in ms. */
export async function draw(times: number): Promise<number[]> {
  const waits: number[] = [];
  for (let i = 0; i < times; i++) {
    if (Object.keys(AppMain.Invoke.bagData.getBagData().heroMap).length > most) await dismantle();
    // A button takes no hasty second tap.
    await new Promise((resolve) => setTimeout(resolve, 210));
    const begin = performance.now();
    game.touch.tap(found('_wishOne')!);
    await until(() => {
      // After thirty draws it asks for wishes.
      const yes = found('asToastPrefab') && found('_btnR');
      if (yes) game.touch.tap(yes);
      return isWhole(screen('buildDrawCardPrefab')) || isWhole(screen('buildCardPrefab'));
    });
    waits.push(performance.now() - begin);
    await until(() => {
      const next = found('_btnSkip') ?? found('buildDrawCardPrefab') ?? found('_qure');
      if (next) game.touch.tap(next);
      return !screen('buildDrawCardPrefab') && !screen('buildCardPrefab');
    });
    await until(() => !found('_blockLayer'));
  }
  await frames(240);
  return waits;
}

/** The newest units: nobody counts on them yet. */
async function dismantle(): Promise<void> {
  const heroIds = Object.values(AppMain.Invoke.bagData.getBagData().heroMap)
    .slice(-30)
    .map(({ idAlias }) => idAlias);
  let isDone = false;
  requestOnce('game.assemblyCenterHandler.resolveHero', { heroIds }, () => {
    isDone = true;
  });
  await until(() => isDone);
}

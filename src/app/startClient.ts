import { assets } from '../engine/assets/assets';
import { bringCode } from '../engine/assets/code';
import { application } from '../engine/device';
import { game } from '../engine/Game';
import { keys } from '../engine/keys';
import { AppMain } from '../foundation/AppMain';
import { goBack } from '../foundation/goBack';
import { GuideManager } from '../foundation/guide/GuideManager';
import { loadKit } from '../foundation/layout/kitPictures';
import { LoaderManager } from '../foundation/loader/LoaderManager';
import { AppConst } from '../foundation/settings/AppConst';
import { bringFeaturesBy } from '../net/features';
import { TASDKManager } from '../sdk/TASDKManager';
import { firstPicture } from './fetchAhead';
import { loadFonts } from './fonts';
import { hooks, services } from './services';
import { startPrefabs } from './startPrefabs';

/** Starts the services and the one scene of the client. */
export async function startClient(): Promise<void> {
  AppMain.use(services, hooks);
  bringFeaturesBy(async () => {
    const isForDevelopers = AppConst.isWebTest() || AppConst.ENABLE_GM;
    const [{ prefabs, sessionFeatures }, developers] = await Promise.all([
      bringCode(() => import('./sessionFeatures')),
      isForDevelopers && bringCode(() => import('./dev')),
      AppMain.Invoke.Config.loadTexts(),
    ]);
    assets.addPrefabs({ ...prefabs, ...(developers || undefined)?.devPrefabs });
    return sessionFeatures;
  });
  application.on('back', goBack);
  keys.on('down', (key: string) => key === 'Escape' && goBack());
  GuideManager.onStepDone = (id) => TASDKManager.Ta_track_guide_completed({ guide_step: id });
  assets.addPrefabs(startPrefabs);
  // The first picture stands complete. Nobody asks for `AppMain.Invoke` before the scene comes, and with it the built-in
  // texts: the page's own scripts take the services for a client that is ready. What fails here fails again in the loading chain, which tells of it.
  const early = [loadFonts(), LoaderManager.getInstance().load('picture', firstPicture)];
  await Promise.all([loadKit(), Promise.allSettled(early)]);
  const { default: createScene } = await import('./scene/mainScene');
  const canvas = createScene();
  canvas.name = 'Canvas';
  game.root.addChild(canvas);
}

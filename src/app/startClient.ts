import { assets } from '../engine/assets/assets';
import { bringCode } from '../engine/assets/code';
import { application, device } from '../engine/device';
import { game } from '../engine/Game';
import { AppConst } from '../foundation/AppConst';
import { AppMain } from '../foundation/AppMain';
import { setUpDownloads } from '../foundation/downloadSettings';
import { goBack } from '../foundation/goBack';
import { GuideManager } from '../foundation/guide/GuideManager';
import { loadKit } from '../foundation/layout/kitPictures';
import { bringFeaturesBy } from '../net/features';
import { TASDKManager } from '../sdk/TASDKManager';
import { loadFonts } from './fonts';
import { prefabs } from './prefabs';
import { fetchAhead } from './scene/loadingChain';
import { hooks, services } from './services';

/** Starts the services and the one scene of the client. */
export async function startClient(): Promise<void> {
  setUpDownloads();
  AppMain.use(services, hooks);
  bringFeaturesBy(async () => {
    const code = bringCode(() => import('./sessionFeatures'));
    await AppMain.Invoke.Config.loadLaterTexts();
    return (await code).sessionFeatures;
  });
  application.on('back', goBack);
  GuideManager.onStepDone = (id) => TASDKManager.Ta_track_guide_completed({ guide_step: id });
  assets.addPrefabs(prefabs);
  if (device.kind !== 'native') fetchAhead();
  const isForDevelopers = AppConst.isWebTest() || AppConst.ENABLE_GM;
  const developers = isForDevelopers && import('./dev').then(({ devPrefabs }) => assets.addPrefabs(devPrefabs));
  // The first picture stands complete. What fails here fails again in the loading chain, which tells of it.
  const early = [loadFonts(), AppMain.Invoke.Loader.load('picture', 'ui/bg/login')];
  await Promise.all([loadKit(), developers, Promise.allSettled(early)]);
  const { default: createScene } = await import('./scene/mainScene.layout');
  const canvas = createScene();
  canvas.name = 'Canvas';
  game.root.addChild(canvas);
}

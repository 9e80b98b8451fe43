import { pictures } from './engine/assets/kinds';
import { setDevice } from './engine/device';
import { BrowserDevice } from './engine/view/browser/BrowserDevice';

/** Each step is a file of script. The smallest comes first: it orders all else, which then comes beside the others. */
async function start(): Promise<void> {
  setDevice(new BrowserDevice());
  // What follows reads the device while it loads.
  const { fetchAhead } = await import('./app/fetchAhead');
  const opening = import('./engine/view/openView').then(({ openView }) => openView(document.getElementById('game')!));
  pictures.ready = opening;
  fetchAhead();
  await opening;
  const { startClient } = await import('./app/startClient');
  await startClient();
}

start().catch((error: unknown) => {
  console.error(error);
  const mayDraw = document.createElement('canvas').getContext('webgl2') !== null;
  (globalThis as { failCustomLoad?: (isFinal: boolean) => void }).failCustomLoad?.(!mayDraw);
});

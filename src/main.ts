import { setDevice } from './engine/device';
import { game } from './engine/Game';
import { BrowserDevice } from './engine/view/BrowserDevice';
import { useBackButton } from './engine/view/backButton';
import { useTextFields } from './engine/view/textField';
import { View } from './engine/view/View';
import { useWebAudio } from './engine/view/webAudio';

/** A function, because an entry that waits at its top level would wait for code that waits for it. */
async function start(): Promise<void> {
  setDevice(new BrowserDevice());
  const host = document.getElementById('game')!;
  const view = new View(game, host);
  await view.start();
  useTextFields(game, view.frame.element);
  useWebAudio();
  useBackButton();
  view.run();
  // What follows reads the device while it loads.
  const { startClient } = await import('./app/startClient');
  await startClient();
}

start().catch((error: unknown) => {
  console.error(error);
  (globalThis as { failCustomLoad?: () => void }).failCustomLoad?.();
});

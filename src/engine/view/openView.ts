import { game } from '../Game';
import { useBackButton } from './browser/backButton';
import { useTextFields } from './browser/textField';
import { useWebAudio } from './browser/webAudio';
import { View } from './View';

/** Shows the game in the page, and brings it whatever a player does there. */
export async function openView(host: HTMLElement): Promise<void> {
  const view = new View(game, host);
  await view.start();
  useTextFields(game, view.frame.element);
  useWebAudio();
  useBackButton();
  view.run();
}

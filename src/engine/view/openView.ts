import { game } from '../Game';
import { useBackButton } from './backButton';
import { useTextFields } from './textField';
import { View } from './View';
import { useWebAudio } from './webAudio';

/** Shows the game in the page, and brings it whatever a player does there. */
export async function openView(host: HTMLElement): Promise<void> {
  const view = new View(game, host);
  await view.start();
  useTextFields(game, view.frame.element);
  useWebAudio();
  useBackButton();
  view.run();
}

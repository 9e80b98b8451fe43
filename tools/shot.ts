import { mkdir } from 'node:fs/promises';
import type { Language } from '../src/foundation/i18n/i18nMgr';
import { PlayedGame } from './PlayedGame';

/** npm run shot -- <prefab path> [language] [width]x[height]: a picture of one screen of the running game. */
const [path = 'mainScene/prefabs/basePrefab', language = 'en', size = '1280x720'] = process.argv.slice(2);
const [width, height] = size.split('x').map(Number);

const game = await PlayedGame.open({ language: language as Language, width, height });
try {
  await game.enter();
  if (path !== 'mainScene/prefabs/basePrefab') await game.openPrefab(path, 'Canvas');
  await game.page.waitForTimeout(1200);
  await mkdir('shots', { recursive: true });
  const file = `shots/${path.split('/').pop()}-${language}.png`;
  await game.page.screenshot({ path: file });
  console.log(file);
} finally {
  await game.close();
}

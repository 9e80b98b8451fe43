import { range } from '../../content/rows';
import { TestPlayer } from '../../server/TestPlayer';

/*
 * A process that asks the server at a port, until it is ended, for what is dear to make, each time for another one, and for
 * accounts without end.
 */

const port = Number(process.argv[2]);
/** As a proxy on this computer tells it: who sits here may begin any number of accounts. */
const headers = { 'X-Forwarded-For': '203.0.113.7' };
const atOnce = 10;
const chinese = 0x4e00;
const row = 255;
let asked = 0;

function nextPath(): string {
  const first = chinese + ((asked * 7) % 0x4000);
  const letters = `${first.toString(16)}-${(first + row).toString(16)}`;
  const paths = [
    `resources/ttf/cn-700.ttf?of=${letters}`,
    `resources/ttf/cn-500.woff2?of=${letters}`,
    `resources/ttf/latin-500.woff2?of=${asked}`,
    `bundleAudio/audio/music/login.mp3?of=${asked}`,
    `bundleRes/pictures.json?of=${range(1, 100).map((number) => `public/heroPicture/${asked * 100 + number}`)}`,
    `bundleBattle/spine/heroSpine/${asked}.json?of=${'x'.repeat(3000)}`,
  ];
  return paths[asked++ % paths.length];
}

async function ask(): Promise<never> {
  for (;;) await (await fetch(`http://127.0.0.1:${port}/bundles/${nextPath()}`, { headers })).arrayBuffer();
}

async function begin(name: string): Promise<never> {
  const player = await TestPlayer.connect(port, headers);
  for (let account = 0; ; account++) {
    await player.request('connector.entryHandler.login', { uid: `${name} ${account}`, gameId: 1 });
  }
}

await Promise.all(range(1, atOnce).flatMap((one) => [ask(), begin(`stranger ${one}`)]));

import { once } from 'es-toolkit';
import { assets } from '../engine/assets/assets';
import type { Weight } from '../engine/text/measure';
import { lettersArrived, useFonts, wantLetters } from '../engine/view/letters/fonts';
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { firstLetters } from '../foundation/page/firstLetters';

const face = 'Barlow Semi Condensed';
const allWeights = [500, 600, 700] as const;
const latin = 'U+00A1-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122';
const vietnamese =
  'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0323,U+1EA0-1EF9,U+20AB';
const otherLatin =
  'U+0100-0101,U+0104-010F,U+0112-0127,U+012A-0130,U+0132-0151,U+0154-0167,U+016A-019F,U+01A2-01AE,U+01B1-02BA,' +
  'U+02BD-02C5,U+02C7-02CC,U+1E00-1E9F,U+1EFA-1EFF,U+2C60-2C7F,U+A720-A7FF';
const chinese = 'U+2191,U+2193,U+2E80-D7FF,U+F900-FFEF';

/** Tells the engine where all letters lie. Those that English needs set out at once, others when they are shown. */
const openFonts = once(async () => {
  const bundle = await assets.loadBundle('resources');
  const files = (name: string) => (weight: Weight, letters: string) =>
    bundle.address(`ttf/${name}-${weight}.ttf`, `of=${letters}`);
  const address = (weight: Weight) => bundle.address(`ttf/latin-${weight}.woff2`);
  const ours = { family: face, weights: allWeights };
  const first = useFonts({ ...ours, range: firstLetters, address }, [
    { ...ours, range: latin, address: files('latin') },
    { ...ours, range: vietnamese, address: files('vietnamese') },
    { ...ours, range: otherLatin, address: files('latin-ext') },
    { family: 'Noto Sans SC', weights: [500, 700], range: chinese, address: files('cn') },
    { family: 'Noto Sans Signs', weights: [500], range: 'U+25C6', address: files('signs') },
  ]);
  return { first };
});

/** Settles when the look's own letters are there. */
export async function loadFonts(): Promise<void> {
  await (await openFonts()).first;
}

/** Settles when the letters of all texts on the screens are there. */
export { lettersArrived };

/** Fetches the letters of texts before they are shown. Without the list of fonts the device's own letters do. */
export async function fetchLetters(keys: string[], weights: readonly Weight[] = allWeights): Promise<void> {
  if (!(await openFonts().catch(() => null))) return;
  const letters = new Set(keys.map((key) => i18nMgr._getLabel(key)).join(''));
  for (const weight of weights) wantLetters([...letters].join(''), weight);
}

import { assets } from '../engine/assets/assets';
import type { Weight } from '../engine/text/measure';
import { lettersArrived, useFonts, wantLetters } from '../engine/view/fonts';
import { i18nMgr } from '../foundation/i18n/i18nMgr';

const face = 'Barlow Semi Condensed';
const allWeights = [500, 600, 700] as const;
const latin = 'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122';
const vietnamese =
  'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0323,U+1EA0-1EF9,U+20AB';
const otherLatin =
  'U+0100-0101,U+0104-010F,U+0112-0127,U+012A-0130,U+0132-0151,U+0154-0167,U+016A-019F,U+01A2-01AE,U+01B1-02BA,' +
  'U+02BD-02C5,U+02C7-02CC,U+1E00-1E9F,U+1EFA-1EFF,U+2C60-2C7F,U+A720-A7FF';
const chinese = 'U+2191,U+2193,U+2E80-D7FF,U+F900-FFEF';

let loading: Promise<void> | undefined;

/** The look's letters, loaded once: the Latin ones at once, others when they are shown. */
export function loadFonts(): Promise<void> {
  loading ??= load();
  return loading;
}

async function load(): Promise<void> {
  const bundle = await assets.loadBundle('resources');
  const files = (name: string) => (weight: Weight, letters?: string) =>
    letters
      ? bundle.address(`ttf/${name}-${weight}.ttf`, `of=${letters}`)
      : bundle.address(`ttf/${name}-${weight}.woff2`);
  await useFonts({ family: face, range: latin, weights: allWeights, address: files('latin') }, [
    { family: face, range: vietnamese, weights: allWeights, address: files('vietnamese') },
    { family: face, range: otherLatin, weights: allWeights, address: files('latin-ext') },
    { family: 'Noto Sans SC', range: chinese, weights: [500, 700], address: files('cn'), inPieces: true },
    { family: 'Noto Sans Signs', range: 'U+25C6', weights: [500], address: files('signs'), inPieces: true },
  ]);
}

/** Settles when the letters of all texts on the screens are there. */
export { lettersArrived };

/** Fetches the letters of texts before they are shown. */
export function fetchLetters(keys: string[], weights: readonly Weight[] = allWeights): void {
  const letters = new Set(keys.map((key) => i18nMgr._getLabel(key)).join(''));
  for (const weight of weights) wantLetters([...letters].join(''), weight);
}

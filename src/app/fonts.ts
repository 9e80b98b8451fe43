import { assets } from '../engine/assets/assets';
import { type FontFile, useFonts } from '../engine/view/fonts';

const subsets = [
  {
    name: 'latin',
    letters: 'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122',
  },
  { name: 'latin-ext', letters: 'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+1E00-1E9F,U+1EF2-1EFF,U+2C60-2C7F,U+A720-A7FF' },
  {
    name: 'vietnamese',
    letters: 'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0323,U+1EA0-1EF9,U+20AB',
  },
];

const face = 'Barlow Semi Condensed';
const chineseFace = 'Noto Sans SC';
const signFace = 'Noto Sans Signs';

let loading: Promise<void> | undefined;

/** The look's letters, loaded once. The Chinese face is big, the one with the ◆ seldom needed: they come when they are. */
export function loadFonts(): Promise<void> {
  loading ??= load();
  return loading;
}

async function load(): Promise<void> {
  const bundle = await assets.loadBundle('resources');
  const file = (name: string) => bundle.address(`ttf/${name}.woff2`);
  const latin: FontFile[] = subsets.flatMap(({ name, letters }) =>
    ['500', '600', '700'].map((weight) => ({ family: face, url: file(`${name}-${weight}`), weight, letters })),
  );
  const chinese = ['500', '700'].map((weight) => ({ family: chineseFace, url: file(`cn-${weight}`), weight }));
  const signs = [{ family: signFace, url: file('signs-500'), weight: '500' }];
  await useFonts(face, latin, [
    { name: chineseFace, shows: /[\u2e80-\uffef]/, files: chinese },
    { name: signFace, shows: /◆/, files: signs },
  ]);
}

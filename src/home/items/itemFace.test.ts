/*
 * Runs `faceOf` on the content tables and a bag with one owned unit and one owned equipment. The
 * bag is filled once while the module loads, and both tests share it. `toMatchObject` compares
 * only the fields a case lists, so each case names just what it is about.
 */
import { expect, test } from 'vitest';
import { tables } from '../../../content/index';
import { useStores } from '../../data/testStores';
import { faceOf } from './itemFace';

const { bagData } = useStores(tables);
bagData.mergeBagData({
  heroMap: { u1: { id: 23401, idAlias: 'u1', level: 40, star: 14, syncLevel: 0 } },
  equipMap: { e1: { id: 4133, idAlias: 'e1', strong: 7 } },
});
// Own level 40 and synced level 60 differ, so the cases can tell which one is shown.
Object.assign(bagData.getBagData().heroMap.u1, { syncLevel: 60 });

const heads = '$bundleRes/public/heroHead/';
const glow = (skeleton: string, animation = 'skill0', loop = false) => ({ skeleton, animation, loop });

// The case of hidden stars calls `faceOf` while this list is built, so the stores must be filled
// above it. The unit has 14 stars, one above the first glowing star 13, hence 'skill1'.
test.each([
  ['a unit of a fixed star', { id: 215016 }, { picture: `${heads}21501`, star: 6, race: 1, level: 0 }],
  ['an owned unit that is synced', { id: 23401, idAlias: 'u1' }, { star: 14, level: 60, levelColor: '#b9df1b' }],
  ['its own level', { id: 23401, idAlias: 'u1', hideHeroSyncLevel: true }, { level: 40, levelColor: '#ffffff' }],
  ['a great unit glows', { id: 23401, idAlias: 'u1' }, { glow: glow('UI_0095_jtkp_wp', 'skill1', true) }],
  ['hidden stars leave the frame', { id: 215016, bHideStar: true }, { star: 0, frame: faceOf({ id: 215016 }).frame }],
  ['fragments', { id: 33401 }, { picture: `${heads}23401`, isFragment: true, star: 0, frame: 4 }],
  ['a sealed frame', { id: 3103 }, { star: 5, race: 3 }],
  ['an equipment', { id: 4133, idAlias: 'e1' }, { job: 1, star: 3, strong: 7 }],
  ['an equipment of nobody', { id: 4133 }, { strong: 0 }],
  ['a reward', { id: 2, isPlayColorEffect: true }, { frame: 4, glow: glow('UI_0055_wpcx_3cs') }],
  ['a thing in the bag', { id: 2 }, { glow: null }],
  ['another colour', { id: 2, fixedColor: 1000 }, { frame: 1000 }],
  ['an unknown id', { id: 987_654 }, { picture: 'ui/icon/help', star: 0 }],
])('%s', (_, options, face) => {
  expect(faceOf(options)).toMatchObject(face);
});

test('a monster shows a level only when it is given one', () => {
  // `heroLevel` 9 must not show on a monster: the level stays 0 until `fixedHeroLevel` gives 5.
  const { bid, head, race } = tables.monster[0];
  const monster = { id: bid, isMonsterId: true, heroLevel: 9 };
  expect(faceOf(monster)).toMatchObject({ picture: heads + head, race, level: 0 });
  expect(faceOf({ ...monster, fixedHeroLevel: 5 }).level).toBe(5);
});

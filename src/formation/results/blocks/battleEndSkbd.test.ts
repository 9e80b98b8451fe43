import { expect, test } from 'vitest';
import { useStores } from '../../../data/testStores';
import { game } from '../../../engine/Game';
import layout from './battleEndSkbd';

/**
 * The change lists hold pairs of camp and change: by default a win gives camp 2 five points, while
 * a failure takes seven from it and gives camp 3 one.
 */
const row = (event_id: number, event_type: number, more: object = {}) => ({
  event_id,
  event_type,
  renown_win_change: [2, 5, 0, 0],
  renown_fail_change: [2, -7, 3, 1],
  wave_change: 0,
  ...more,
});
const loader = { loadSpriteFrame: () => {}, isLoadingPictures: () => false };
useStores(
  {
    prcipal_event: [
      row(1, 3),
      row(2, 8),
      row(3, 10),
      row(4, 6, { renown_win_change: [0, 0, 0, 0], wave_change: -3 }),
      row(5, 1, { wave_change: 2 }),
      row(6, 8, { renown_fail_change: [0, 0, 0, 0], wave_change: 2 }),
      row(7, 1, { renown_win_change: [3, -5, 2, 9], wave_change: -12 }),
    ],
    principal_config: [
      { name: 'camp_renown_max', value: [40] },
      { name: 'wave_max', value: [100] },
    ],
  },
  { Loader: () => loader as never },
);

/**
 * Camp 3 is left out on purpose of the cases that move it: a camp without an entry counts from 0.
 */
const earlier = { campMap: { 2: 35 }, waveValue: 10 };

const [before, more, less] = ['#ffd97d', '#B7DF1C', '#ff3131'];
const told = (value: number, color: string, change: string) =>
  `<color=${before}>${value}</color>  <color=${color}>${change}</color>`;

// The last column is the expected width of the renown row, and 0 skips that check. In the final
// case camp 3 stays at 0 despite -5, so no change is told; 35 + 9 stops at 40 and reads +5; 10 -
// 12 stops at 0 and reads -10.
test.each([
  ['one camp', { event_id: 1, bWin: true }, [told(35, more, '+5')], 120],
  [
    'a lost trial has an outcome of its own',
    { event_id: 2, bWin: false },
    [told(35, less, '-7'), told(0, more, '+1')],
    250,
  ],
  ['a won one the usual', { event_id: 2, bWin: true }, [told(35, more, '+5')], 120],
  ['no camp sees a small game', { event_id: 3, bWin: true }, [], 0],
  ['who is sent away leaves the gauge alone', { event_id: 6, bWin: false }, [], 0],
  ['the gauge falls', { event_id: 4 }, [told(10, less, '-3')], 0],
  ['both', { event_id: 5 }, [told(35, more, '+5'), told(10, less, '+2')], 120],
  [
    'nothing leaves its bounds',
    { event_id: 7 },
    [`<color=${before}>0</color>`, told(35, more, '+5'), told(10, less, '-10')],
    250,
  ],
])('%s', (_, outcome, texts, width) => {
  const node = layout();
  game.root.addChild(node);
  const block = node.$battleEndSkbd;
  block.setData({ ...outcome, earlier });
  game.run(0.1);
  // Hidden parts keep their labels in the tree, so they have to be filtered out by visibility.
  const shown = node
    .getComponentsInChildren<never>('RichText')
    .filter(({ node }: { node: { activeInHierarchy: boolean } }) => node.activeInHierarchy);
  expect(shown.map((text: { string: string }) => text.string)).toEqual(texts);
  expect(node.active).toBe(texts.length > 0);
  if (width) expect(block.$ui._renown.width).toBe(width);
  node.destroy();
});

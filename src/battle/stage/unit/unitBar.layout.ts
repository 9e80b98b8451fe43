/*
 * Lays out the bar that unitBar fills, with the parts it reaches by name through `$ui`. There is a
 * back and a hit point bar for each side, of which unitBar shows one pair. The shield's bar comes
 * before both, so that the hit points cover its beginning.
 */
import { Sprite } from '../../../engine/draw/Sprite';
import { ProgressBar } from '../../../engine/ui/ProgressBar';
import { box, dressed, picture, row, text, widget } from '../../../foundation/layout/pieces';
import { unitBar } from './unitBar';

const dark = { color: '#05090e', width: 1.5 };
/**
 * Shared by the three bars so that their ends can be compared. It leaves an edge of 2 on every
 * side of the 88 by 13 back.
 */
const place = { left: 24, bottom: 1, width: 84, height: 9 } as const;

/** A picture that shows as much of itself as the bar's value tells. */
const bar = (name: string, path: string) =>
  picture(
    name,
    path,
    dressed({ ...place }, (node) => {
      // Filled, so that the progress cuts the picture off instead of squeezing it.
      node.getComponent(Sprite)!.type = 'filled';
      node.addComponent(ProgressBar).bar = node;
    }),
  );

export default widget(
  unitBar,
  108,
  25,
  [
    picture('_imgBg1', 'ui/hpBack', { left: 22, bottom: -1, width: 88, height: 13 }),
    picture('_imgBg2', 'ui/hpBack', { left: 22, bottom: -1, width: 88, height: 13, active: false }),
    bar('_progressBarHPShield', 'ui/hpShield'),
    bar('_progressBarHP1', 'ui/hpOwn'),
    bar('_progressBarHP2', 'ui/hpFoe'),
    picture('_imgRace', '', { left: -3, bottom: -6, width: 25, height: 25 }),
    text('_labLv', { left: 25, bottom: 9, width: 60, size: 15, bold: true, outline: dark }),
    row('_layoutBuff', { left: 22, bottom: 27, width: 92, height: 22, gap: 1 }),
    picture('_imgBuff', '', { width: 22, height: 22, active: false }, [
      picture('_imgDisClear', 'ui/lock', { left: -2, top: -2, width: 10, height: 10 }),
      text('_labBuffNum', { right: -1, bottom: -4, width: 20, size: 14, bold: true, align: 'right', outline: dark }),
    ]),
    box('_nodeStatus', { bottom: 50 }),
  ],
  { anchorY: 0 },
);

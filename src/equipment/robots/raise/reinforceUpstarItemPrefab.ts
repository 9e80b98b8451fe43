/*
 * A card that shows one robot at one star, with its attack and skill. `reinforceUpstarPrefab`
 * places two of them side by side and calls `setData` on each, once for the present star and once
 * for the next. The kind changes only the look, as the star passed in is already the one to show.
 */
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, framed, placed, richText, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { starRow } from '../../../units/pieces/starRow';
import { showSkillText } from '../pieces/skillText';
import { reinforceHelper } from '../reinforceHelper';

/** Before, and after the next star. */
export const UpstarKind = { now: 1, next: 2 } as const;
/**
 * The union of the values above, 1 | 2, under the same name as the object.
 */
export type UpstarKind = (typeof UpstarKind)[keyof typeof UpstarKind];

/** A robot at one of its stars: attack and skill. */
export class reinforceUpstarItemPrefab extends Thor {
  setData(id: number, star: number, lev: number, kind: UpstarKind): void {
    const { _after, _stars, _atrLb, _descrip, _descrip1 } = this.$ui;
    const robot = { id, star, lev };
    const isNext = kind === UpstarKind.next;
    _after.active = isNext;
    _stars.$starsPrefab.setStar(star);
    _atrLb.$Label.string = Math.floor(reinforceHelper.attackOf(robot));
    // The colour is set for the next star and never put back, so a card should keep one kind for
    // its whole life.
    if (isNext) _atrLb.$Label.color = '#b9df1b';
    showSkillText({ _approach: _descrip, _approachEffect: _descrip1 }, robot);
  }
}

/**
 * Margin on both sides. The effect text is 356 wide because 396 - 2 * 20 = 356.
 */
const edge = 20;

export default widget(reinforceUpstarItemPrefab, 396, 242, [
  framed('ground', 'ui/panelBig', whole),
  framed('_after', 'ui/panelBigOn', { ...whole, active: false }),
  placed('_stars', starRow(28), { left: edge - 3, top: 16 }),
  row('attack', { right: edge, top: 14, width: 190, height: 34, gap: 10, justify: 'end' }, [
    text('word', { key: '4_reinforce4', size: 17, color: color.dim }),
    text('_atrLb', { size: 28, bold: true }),
  ]),
  heading('4_reinforce6', { left: edge, top: 60 }),
  text('_descrip', { size: 18, left: edge, right: edge, top: 84 }),
  heading('4_reinforce7', { left: edge, top: 118 }),
  box('effect', { left: edge, right: edge, top: 142, height: 90 }, [
    richText('_descrip1', { size: 18, left: 0, top: 0, width: 356 }),
  ]),
]);

/**
 * Adds the class to the known component names, so that `$reinforceUpstarItemPrefab` on a node is
 * typed.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    reinforceUpstarItemPrefab: reinforceUpstarItemPrefab;
  }
}

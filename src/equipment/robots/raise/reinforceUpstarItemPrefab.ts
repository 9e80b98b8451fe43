import { Thor } from '../../../foundation/ui/Thor';
import { showSkillText } from '../pieces/skillText';
import { reinforceHelper } from '../reinforceHelper';

/** Before, and after the next star. */
export const UpstarKind = { now: 1, next: 2 } as const;
export type UpstarKind = (typeof UpstarKind)[keyof typeof UpstarKind];

/** A robot at one of its stars: attack and skill. */
export class reinforceUpstarItemPrefab extends Thor {
  static override readonly className: string = 'reinforceUpstarItemPrefab';

  setData(id: number, star: number, lev: number, kind: UpstarKind): void {
    const { _after, _stars, _atrLb, _descrip, _descrip1 } = this.$ui;
    const robot = { id, star, lev };
    const isNext = kind === UpstarKind.next;
    _after.active = isNext;
    _stars.$starsPrefab.setStar(star);
    _atrLb.$Label.string = String(Math.floor(reinforceHelper.attackOf(robot)));
    if (isNext) _atrLb.$Label.color = '#b9df1b';
    showSkillText({ _approach: _descrip, _approachEffect: _descrip1 }, robot);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    reinforceUpstarItemPrefab: reinforceUpstarItemPrefab;
  }
}

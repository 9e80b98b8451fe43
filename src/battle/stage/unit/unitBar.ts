/*
 * Shows a unit's state over its head and builds the widget for it. The callers hand over finished
 * values: parts of the whole bar for hit points and shield, and a ready list of buffs; nothing is
 * worked out from the fight here. `showSide` picks the back and the hit point bar of one side,
 * while `showHp` sets both bars and so needs no side. The buff signs are made at the first
 * `showBuffs` and used again by later calls.
 */
import type { Node } from '../../../engine/node/Node';
import { ProgressBar } from '../../../engine/ui/ProgressBar';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { dressed, picture, row, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { buffAttr, type ShownBuff } from './shownBuffs';

/**
 * Four signs of 22 with three gaps of 1 take 91 of the row's 92.
 */
const maxCountImgBuff = 4;

/** Over a unit's head: camp, level, hit points with the shield behind them, and up to four buffs. */
export class unitBar extends Thor {
  showSide(side: 1 | 2): void {
    const { _imgBg1, _imgBg2, _progressBarHP1, _progressBarHP2, _progressBarHPShield } = this.$ui;
    const isOwn = side === 1;
    _imgBg1.active = isOwn;
    _progressBarHP1.active = isOwn;
    _imgBg2.active = !isOwn;
    _progressBarHP2.active = !isOwn;
    // Hidden until `showHp` tells of a shield.
    _progressBarHPShield.active = false;
  }

  showLevel(level: number, syncLevel: number): void {
    const { $Label } = this.$ui._labLv;
    // A synced level above 0 takes the place of the own one: level 40 synced to 60 reads "Lv.60"
    // in the synced colour.
    $Label.string = `Lv.${syncLevel > 0 ? syncLevel : level}`;
    $Label.color = syncLevel > 0 ? color.synced : '#ffffff';
  }

  showRace(race: number): void {
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/raceMin/${race}`, this.$ui._imgRace.$Sprite);
  }

  /** Both ends are parts of the whole bar; the shield reaches from the hit points' end to its own. */
  showHp(hpEnd: number, shieldEnd: number): void {
    const { _progressBarHP1, _progressBarHP2, _progressBarHPShield } = this.$ui;
    _progressBarHP1.$ProgressBar.progress = hpEnd;
    _progressBarHP2.$ProgressBar.progress = hpEnd;
    // The shield's bar also begins at the left, and the hit points cover it up to their end. With
    // 0.6 and 0.8 the hit points fill 50.4 of 84, and the shield is seen from there to 67.2. With
    // equal ends there is nothing to see.
    _progressBarHPShield.active = shieldEnd > hpEnd;
    _progressBarHPShield.$ProgressBar.progress = shieldEnd;
  }

  showBuffs(buffs: readonly ShownBuff[]): void {
    const { _layoutBuff } = this.$ui;
    const places = _layoutBuff.children;
    // Relies on `children` being the live list: each added sign makes it longer, which ends the
    // loop.
    while (places.length < maxCountImgBuff) _layoutBuff.addChild(buffSign());
    places.forEach((place, i) => {
      // With two buffs the last two places go dark; buffs after the fourth are not shown.
      place.active = i < buffs.length;
      if (place.active) showBuff(place, buffs[i]);
    });
  }

  clearBuffs(): void {
    this.$ui._layoutBuff.destroyAllChildren();
  }
}

function showBuff(place: Node, { buffId, buffNum }: ShownBuff): void {
  // `shownBuffs` leaves out buffs without an icon, so its entries have a picture to load.
  AppMain.Invoke.Loader.loadSpriteFrame(`$bundleBattle/buff/${buffAttr(buffId, 'icon')}`, place.$Sprite);
  // Only the number 0 shows the lock; an empty cell comes back as null and does not.
  place.getChildByName('_imgDisClear')!.active = buffAttr(buffId, 'isClear') === 0;
  const count = place.getChildByName('_labBuffNum')!;
  // A single buff carries no number.
  count.$Label.string = buffNum > 1 ? String(buffNum) : '';
}

const dark = { color: '#05090e', width: 1.5 };
const place = { left: 24, bottom: 1, width: 84, height: 9 } as const;

/** A picture that shows as much of itself as the bar's value tells. */
const bar = (name: string, path: string) =>
  picture(
    name,
    path,
    dressed({ ...place }, (node) => {
      // The node is its own bar: the progress decides how much of its 84 is drawn.
      node.$Sprite.type = 'filled';
      node.addComponent(ProgressBar).bar = node;
    }),
  );

/** Each is made anew: the copy of one would stay dark when another screen lies over the battle at that moment. */
const buffSign = picture('_imgBuff', '', { width: 22, height: 22 }, [
  picture('_imgDisClear', 'ui/lock', { left: -2, top: -2, width: 10, height: 10 }),
  text('_labBuffNum', { right: -1, bottom: -4, width: 20, size: 16, bold: true, align: 'right', outline: dark }),
]);

/**
 * The buff row starts empty, because `showBuffs` fills it. It sits at 27, just above the widget's
 * height of 25.
 */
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
    text('_labLv', { left: 25, bottom: 9, width: 60, size: 16, bold: true, outline: dark }),
    row('_layoutBuff', { left: 22, bottom: 27, width: 92, height: 22, gap: 1 }),
  ],
  { anchorY: 0 },
);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    unitBar: unitBar;
  }
}

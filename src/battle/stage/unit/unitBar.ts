import { cloneNode } from '../../../engine/node/cloneNode';
import type { BoundNode } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { Thor } from '../../../foundation/ui/Thor';
import { buffAttr, type ShownBuff } from './shownBuffs';

const maxCountImgBuff = 4;

/** Over a unit's head: camp, level, hit points with the shield behind them, and up to four buffs. */
export class unitBar extends Thor {
  static override readonly className: string = 'unitBar';

  showSide(side: 1 | 2): void {
    const { _imgBg1, _imgBg2, _progressBarHP1, _progressBarHP2, _progressBarHPShield } = this.$ui;
    const isOwn = side === 1;
    _imgBg1.active = isOwn;
    _progressBarHP1.active = isOwn;
    _imgBg2.active = !isOwn;
    _progressBarHP2.active = !isOwn;
    _progressBarHPShield.active = false;
  }

  showLevel(level: number, syncLevel: number): void {
    const { $Label } = this.$ui._labLv;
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
    _progressBarHPShield.active = shieldEnd > hpEnd;
    _progressBarHPShield.$ProgressBar.progress = shieldEnd;
  }

  showBuffs(buffs: readonly ShownBuff[]): void {
    const { _layoutBuff, _imgBuff } = this.$ui;
    const places = _layoutBuff.children;
    while (places.length < maxCountImgBuff) _layoutBuff.addChild(cloneNode(_imgBuff));
    places.forEach((place, i) => {
      place.active = i < buffs.length;
      if (place.active) showBuff(place as BoundNode, buffs[i]);
    });
  }

  clearBuffs(): void {
    this.$ui._layoutBuff.destroyAllChildren();
  }
}

function showBuff(place: BoundNode, { buffId, buffNum }: ShownBuff): void {
  AppMain.Invoke.Loader.loadSpriteFrame(`$bundleBattle/buff/${buffAttr(buffId, 'icon')}`, place.$Sprite);
  place.getChildByName('_imgDisClear')!.active = buffAttr(buffId, 'isClear') === 0;
  const count = place.getChildByName('_labBuffNum')!;
  count.$Label.string = buffNum > 1 ? String(buffNum) : '';
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    unitBar: unitBar;
  }
}

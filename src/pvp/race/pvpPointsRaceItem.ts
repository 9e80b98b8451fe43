import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { openPlayerCard } from '../../home/items/openPlayerCard';
import type { RaceRival } from '../../net/protocol';
import { gainOf } from './points';

export interface Suspect {
  rival: RaceRival;
  ownPoints: number;
  /** The likeliest victory stands in warm light. */
  isLikeliest: boolean;
  challenge(): void;
}

const shade = '#d0d6dc';

/** One of those who can be challenged. */
export class pvpPointsRaceItem extends DataThor<Suspect> {
  static override readonly className: string = 'pvpPointsRaceItem';

  protected override show({ rival, ownPoints, isLikeliest }: Suspect): void {
    const { $ui } = this;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`ui/arena/lamp${isLikeliest ? 'Warm' : ''}`, $ui._lamp.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${rival.heroId}`, $ui._unit.$Sprite);
    $ui._unit.$Sprite.color = isLikeliest ? '#ffffff' : shade;
    $ui._unit.scale = isLikeliest ? 1.1 : 1;
    $ui._revenge.active = rival.isRevenge;
    $ui._labName.$i18nLabel.showPlain(rival.nickname);
    $ui._labLevel.$Label.string = `Lv.${rival.level}`;
    $ui._labServer.$Label.string = `[s${rival.gameId}]`;
    $ui._labPower.$Label.string = rival.combat.toLocaleString('en-US');
    $ui._labPoints.$Label.string = rival.integral.toLocaleString('en-US');
    $ui._labGain.$Label.string = `+${gainOf(ownPoints, rival.integral)}`;
    dressFrame($ui._plate, isLikeliest ? 'ui/panelOn' : 'ui/panel');
    dressFrame($ui._btnGo, isLikeliest ? 'ui/buttonMain' : 'ui/button');
    ($ui._btnGo.getChildByName('label') as typeof $ui._btnGo).$Label.color = isLikeliest ? color.onAmber : color.text;
  }

  /** Lamps go on from left to right. */
  appear(turn: number): void {
    tweens.stop(this.node);
    tween<Node>(this.node)
      .set({ opacity: 1 })
      .delay(0.1 + turn * 0.08)
      .call(() => AppMain.Invoke.AudioMgr.playSound('lockTurn'))
      .to(0.1, { opacity: 255 })
      .start();
  }

  _onUnitTouchEnd(): void {
    if (this.data) openPlayerCard({ userId: this.data.rival.userId });
  }

  _onBtnGoTouchEnd(): void {
    this.data?.challenge();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpPointsRaceItem: pvpPointsRaceItem;
  }
}

/*
 * Shows one rival of the points race and passes on the taps on it. The owner hands over a Suspect,
 * and show spreads it over the named parts of the widget built further down. The entrance is a
 * separate step: appear touches only the opacity of the whole node, so it can run before or after
 * the pictures arrive. Taps go back to the stored data, the unit to open the player's card and the
 * button to run the callback that came with it.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { button, dots, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressFrame,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { openPlayerCard } from '../../home/items/heads/openPlayerCard';
import type { RaceRival } from '../../net/protocol';
import { gainOf } from './points';

interface Suspect {
  rival: RaceRival;
  /**
   * The player's own points, needed beside the rival's to work out what a victory would bring.
   */
  ownPoints: number;
  /** The likeliest victory stands in warm light. */
  isLikeliest: boolean;
  /**
   * Supplied by the owner, so the item itself knows nothing of how a fight begins.
   */
  challenge(): void;
}

const shade = '#d0d6dc';

/** One of those who can be challenged. */
export class pvpPointsRaceItem extends DataThor<Suspect> {
  /**
   * Each choice writes both of its outcomes, so an item given another rival keeps no warm lamp,
   * tag or colour from the one before.
   */
  protected override show({ rival, ownPoints, isLikeliest }: Suspect): void {
    const { $ui } = this;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`ui/arena/lamp${isLikeliest ? 'Warm' : ''}`, $ui._lamp.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${rival.heroId}`, $ui._unit.$Sprite);
    $ui._unit.$Sprite.color = isLikeliest ? '#ffffff' : shade;
    // The picture is anchored at its lower edge, so the likeliest rival grows upwards from the
    // same floor: 366 high becomes about 403.
    $ui._unit.scale = isLikeliest ? 1.1 : 1;
    $ui._revenge.active = rival.isRevenge;
    $ui._labName.$i18nLabel.showPlain(rival.nickname);
    $ui._labLevel.$Label.string = `Lv.${rival.level}`;
    $ui._labServer.$Label.string = `[s${rival.gameId}]`;
    $ui._labPower.$Label.string = rival.combat;
    $ui._labPoints.$Label.string = rival.integral;
    // The plus sign is put here, in front of whatever number gainOf returns for the two scores.
    $ui._labGain.$Label.string = `+${gainOf(ownPoints, rival.integral)}`;
    dressFrame($ui._plate, isLikeliest ? 'ui/panelOn' : 'ui/panel');
    dressFrame($ui._btnGo, isLikeliest ? 'ui/buttonMain' : 'ui/button');
    // The label is the child that the button builder names 'label'; under another name this line
    // would throw. Its colour has to change together with the frame above.
    $ui._btnGo.getChildByName('label')!.$Label.color = isLikeliest ? color.onAmber : color.text;
  }

  /** Lamps go on from left to right. */
  appear(turn: number): void {
    // Called again while an entrance still runs, this ends the old one first, so two fades don't
    // pull at the same opacity.
    tweens.stop(this.node);
    // Turn 0 waits 0.1, turn 1 waits 0.18 and turn 2 waits 0.26. The sound belongs to the end of
    // the wait, just before the fade, so each lamp is heard as it lights up.
    tween(this.node)
      .set({ opacity: 1 })
      .delay(0.1 + turn * 0.08)
      .call(() => AppMain.Invoke.AudioMgr.playSound('lockTurn'))
      .to(0.1, { opacity: 255 })
      .start();
  }

  _onUnitTouchEnd(): void {
    // Before any data has come a tap does nothing.
    if (this.data) openPlayerCard({ userId: this.data.rival.userId });
  }

  _onBtnGoTouchEnd(): void {
    this.data?.challenge();
  }
}

export const rivalSize = { width: 292, height: 552 };
/** The pictures of units, their feet a little above the lower edge. */
const unit = { width: 308, height: 366, sole: 12 };
/** The floor, seen from the widget's lower edge. */
const floor = 144;

/** Somebody to challenge, under a lamp of their own. */
export const rival: Piece = widget(pvpPointsRaceItem, rivalSize.width, rivalSize.height, [
  picture('_lamp', '', { top: 0, width: 292, height: 430 }),
  picture('_unit', '', { ...unit, bottom: floor - unit.sole, anchorY: 0, with: has(Button) }),
  framed('_revenge', 'ui/tag', { top: 40, width: 196, height: 28, active: false }, [
    text('words', {
      key: 'arena_revenge',
      size: 17,
      bold: true,
      left: 6,
      right: 6,
      align: 'center',
      color: color.onAmber,
    }),
  ]),
  framed('_plate', 'ui/panel', { bottom: 0, width: 232, height: 154 }, [
    text('_labName', { left: 14, right: 72, top: 9, size: 22, bold: true }),
    text('_labLevel', { right: 14, width: 56, top: 11, size: 18, bold: true, align: 'right', color: color.dim }),
    text('_labServer', { left: 14, width: 52, top: 38, size: 16, color: color.dim }),
    row('power', { left: 66, right: 10, top: 36, height: 24, gap: 5 }, [
      text('caption', { key: '3_pvpPointsRace4', size: 16, color: color.dim }),
      text('_labPower', { size: 18, weight: 600 }),
    ]),
    picture('points', 'ui/icon/trophy', { left: 14, top: 64, width: 22, height: 22, color: color.dim }),
    text('_labPoints', { left: 42, width: 90, top: 63, size: 20, bold: true }),
    text('_labGain', { right: 14, width: 70, top: 63, size: 20, bold: true, align: 'right', color: '#7be89a' }),
    box('go', { left: 10, right: 10, bottom: 10, height: 48 }, [
      button('_btnGo', '3_pvpPointsRace9', { ...whole, size: 21, with: dots(Kind.PvpIngFreeCount) }, [redDot()]),
    ]),
  ]),
]);

/**
 * For the type checker only: it enters the class under its name in ComponentNames and leaves
 * nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpPointsRaceItem: pvpPointsRaceItem;
  }
}

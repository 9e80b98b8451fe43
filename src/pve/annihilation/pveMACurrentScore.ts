/*
 * Shows during a battle the grade that the current round would earn, and stamps a new picture
 * whenever that grade changes. A round event leads to the grade lookup, which remembers the result
 * and schedules the stamp; the stamp then reads the remembered grade. Pressing the widget shows an
 * explanation for as long as the finger is down.
 */
import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { besideKeys, besideKeysHeight } from '../../battle/hud/besideKeys';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { gradeOf } from './hunts';

const pictures = 'battleScene/img/battleScore/score_';

/** What a hunt would be graded if the quarry fell in this round. */
export class pveMACurrentScore extends Thor {
  private shown: string | undefined;

  /**
   * The event reports only later rounds, so the grade of the present one is asked for once by
   * hand.
   */
  override start(): void {
    Event.on(EventKeyEnum.battle_set_round, this.showGrade, this);
    this.showGrade();
  }

  private showGrade(): void {
    // Without a running battle the round counts as 1.
    const round = BattleInfoMgr.getCurPlayBattleInfo()?.getCurPlayBattleData()?.getCurRound() ?? 1;
    const grade = gradeOf(AppMain.Invoke.Config, round);
    // Many rounds share a grade; without this check the same picture would be stamped again in
    // each of them.
    if (!grade || grade === this.shown) return;
    // The first grade waits a second, a later one replaces its forerunner without delay.
    const wait = this.shown ? 0 : 1;
    this.shown = grade;
    // A grade that changes within that first second would otherwise be stamped twice.
    this.unschedule(this.stamp);
    this.scheduleOnce(this.stamp, wait);
  }

  /**
   * An arrow function kept in a field is one and the same reference bound to this component, which
   * unschedule needs to find it again.
   */
  private readonly stamp = (): void => {
    const { _score } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + this.shown, _score.$Sprite);
    // A stamp still in motion has to end first, or it would go on changing the scale and opacity
    // set below.
    tweens.stop(_score);
    Object.assign(_score, { scale: 6, opacity: 50 });
    tween(_score).to(0.5, { scale: 1, opacity: 255 }, 'cubicIn').start();
  };

  _onHelpTouchStart(): void {
    this.$ui._tip.active = true;
  }

  _onHelpTouchEnd(): void {
    this.$ui._tip.active = false;
  }

  _onHelpTouchCancel(): void {
    this.$ui._tip.active = false;
  }
}

export default widget(
  pveMACurrentScore,
  176,
  besideKeysHeight,
  [
    framed('ground', 'ui/panel', whole),
    text('caption', { key: '4_MA24', left: 14, width: 90, size: 17, weight: 600, color: color.dim }),
    picture('_score', '', { right: 12, width: 52, height: 52, opacity: 0 }),
    box('_help', { ...whole, with: has(Button) }),
    framed('_tip', 'ui/panel', { left: 0, bottom: 66, width: 340, height: 66, active: false }, [
      text('label', { key: '4_MA25', left: 14, right: 14, height: 54, size: 17, flow: 'fit' }),
    ]),
  ],
  besideKeys(1),
);

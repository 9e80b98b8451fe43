/*
 * Shows a short banner with a number and a word when a wave or battle gives way to the next, then
 * calls back whoever asked for it. Each switch first resets the root, orders the two texts by
 * language and lets the pieces pop in one after another; a tween on the root then fades everything
 * and reports the end.
 */
import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { tween, tweens } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { color } from '../../../foundation/layout/look';
import { box, has, localPicture, picture, screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { loadStrips } from './strips';

export interface SwitchBanner {
  /** 1: the next wave, 2: the next battle. */
  type: number;
  /**
   * The number that stands beside the word, written into `_lab`.
   */
  value: number;
  /**
   * Runs after the banner has faded and been hidden, 1.1 seconds after the switch.
   */
  cb?: () => void;
}

const words: Record<number, string> = { 1: 'battle/bo', 2: 'battle/chang' };
/** When each piece pops in, and how large it is for a moment. */
const pieces = [
  ['_di', 0.1, 2],
  ['_lab', 0.15, 2.3],
  ['_bo', 0.2, 2.6],
] as const;

/** Between two waves or two battles: which one comes now. It takes its time at every speed. */
export class battleAnimWitch extends Thor {
  override onLoad(): void {
    this.$ui._root.active = false;
    loadStrips({ switch: this.$ui._spineSwitchBattle });
    Event.on(EventKeyEnum.battleSwitch, this.onEventSwitch, this);
  }

  private onEventSwitch({ type, value, cb }: SwitchBanner): void {
    const { _root, _spineSwitchBattle, _lab, _bo } = this.$ui;
    // A fade still running from an earlier switch would otherwise hide the new banner too soon.
    tweens.stop(_root);
    // Needed at every switch, because the fade leaves the root at scale 3 and opacity 0.
    Object.assign(_root, { active: true, opacity: 255, scale: 1 });
    // Asked first, as the strip may lack the animation, for instance while it is still loading;
    // the texts appear either way.
    if (_spineSwitchBattle.$Skeleton.hasAnimation('skill0'))
      _spineSwitchBattle.$Skeleton.setAnimation(0, 'skill0', true);
    // "2 波", but "WAVE 2".
    const [first, second] = i18nMgr.getLanguage() === 'cn' ? [_lab, _bo] : [_bo, _lab];
    first.$Widget.place = { right: -10, centerY: 0 };
    second.$Widget.place = { left: 34, centerY: 0 };
    _lab.$Label.string = value;
    // A type other than 1 or 2 leaves the word empty.
    _bo.$i18nSprite.string = words[type] ?? '';
    // Each piece needs 0.15 seconds after its wait, so they settle at 0.25, 0.3 and 0.35, well
    // before the root starts to fade at 1.
    for (const [name, wait, size] of pieces) popIn(this.$ui[name], wait, size);
    // Started directly and not through `startInBattle`, as the camera's moves are, so the battle's
    // speed does not touch it.
    tween(_root)
      .delay(1)
      .to(0.1, { scale: 3, opacity: 0 })
      .call(() => {
        _root.active = false;
        cb?.();
      })
      .start();
  }
}

/**
 * The piece stays invisible during its wait, appears at full opacity, swells to `size` and shrinks
 * back to 1. Stopping its earlier tween first keeps two pops from pulling at the same node.
 */
function popIn(node: Node, wait: number, size: number): void {
  tweens.stop(node);
  Object.assign(node, { opacity: 0, scale: 1 });
  tween(node).delay(wait).set({ opacity: 255 }).to(0.05, { scale: size }).to(0.1, { scale: 1 }).start();
}

export default screen(battleAnimWitch, [
  box('_root', {}, [
    box('_spineSwitchBattle', { with: has(Skeleton) }),
    picture('_di', 'ui/glow', { width: 520, height: 150, color: color.amber }),
    text('_lab', { centerX: 0, size: 96, bold: true, color: '#fff3c4', outline: { color: '#3a1400', width: 6 } }),
    localPicture('_bo', '', { centerX: 0, natural: true }),
  ]),
]);

/*
 * Draws a boss's hit points as a stack of bars, of which the front one is cut by a slanted mask.
 * start subscribes, hides the gauge until the start banner has ended and fills it through
 * updateUI, which finds the boss and passes its current hit points to showHp. Later changes reach
 * showHp straight from the event.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { GraphicsMask } from '../../foundation/widgets/pictures/GraphicsMask';
import { BATTLE_PROCESS } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import bossBuffs from './battleBossBuff';
import { type Boss, bossOf } from './boss';

/** The slanted bar, and where its left end stands from the middle. */
const bar = { length: 621, top: -316, bottom: -305, height: 12 };

/** The health of a boss in several bars, one behind the other. */
export class battleBossHp extends Thor {
  /**
   * Found by updateUI; while it is null, showHp ignores changes.
   */
  private boss: Boss | null = null;
  /**
   * A battle that is come back to has no banner, so its gauge needn't wait for one.
   */
  private hasAppeared = BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing;

  override start(): void {
    Event.on(EventKeyEnum.battle3d_bossHpChange, this.showHp, this);
    Event.on(EventKeyEnum.battle3d_playStartSpine_end, this.appear, this);
    // Hidden only after both listeners are set, as the end of the banner is what brings the node
    // back.
    this.node.active = this.hasAppeared;
    this.updateUI();
  }

  appear(): void {
    // The flag is set as well as the node, so a call that comes before start isn't undone when
    // start applies the flag.
    this.hasAppeared = true;
    this.node.active = true;
  }

  updateUI(): void {
    const { _gauge, _head, _race, _labName } = this.$ui;
    this.boss = bossOf(BattleInfoMgr.getCurBattleData());
    _gauge.active = this.boss !== null;
    if (!this.boss) return;
    const { Config, Loader } = AppMain.Invoke;
    const row = Config.get('monster')?.getRowFromColName('bid', this.boss.unit.heroId);
    Loader.loadSpriteFrame(`$bundleBattle/bossHPHead/${row?.spine}`, _head.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/preload/raceMin/${row?.race}`, _race.$Sprite);
    _labName.$i18nLabel.init(row?.name ?? '');
    // The boss may be hurt already, so the hit points left come from the play data, and the unit's
    // own value serves only when there are none.
    this.showHp(BattleInfoMgr.getCurPlayBattleData()?.getHeroSurplusHp(this.boss.unit.id) ?? this.boss.unit.hp);
  }

  @isComponentValid
  private showHp(hp: number): void {
    if (!this.boss?.bars) return;
    const { _frontBar, _nextBar, _cut, _labCount } = this.$ui;
    // Multiplied before dividing: 1000 * 3 / 1000 is exactly 3, while a bar size of 333.33 could
    // bring a rounding error that Math.ceil turns into a fourth bar.
    const bars = (hp * this.boss.bars) / this.boss.unit.hpMax;
    const left = Math.ceil(bars);
    const pictures = ['ui/bossBarEven', 'ui/bossBarOdd'];
    // The two pictures alternate by the count. With 4 left the front is even and the one behind
    // odd; at 3 the odd one moves to the front, so the bar that was seen behind keeps its look.
    AppMain.Invoke.Loader.changeSpriteFrame(pictures[left % 2], _frontBar.$Sprite);
    AppMain.Invoke.Loader.changeSpriteFrame(pictures[(left + 1) % 2], _nextBar.$Sprite);
    // On the last bar nothing lies behind, so the empty well shows.
    _nextBar.active = left >= 2;
    _labCount.$i18nLabel.showPlain(`x${left}`);

    // The filled part of the front bar. 450 of 1000 in 5 bars gives 2.25: 3 left and 0.25 filled.
    // A whole quotient gives 1, a full bar. Zero needs its own case, since the formula would give
    // 1 there as well.
    const full = left > 0 ? bars - left + 1 : 0;
    // Corners run from upper left clockwise. Both right corners move by the same length, so the
    // edge keeps its slant: at 0.25 they stand at -160.75 and -149.75, still 11 apart.
    _cut.$GraphicsMask.v2Arr = [
      { x: bar.top, y: bar.height },
      { x: bar.length * full + bar.top, y: bar.height },
      { x: bar.length * full + bar.bottom, y: -bar.height },
      { x: bar.bottom, y: -bar.height },
    ];
  }
}

/**
 * The size of the pictures, not the 621 by which the mask's edge travels.
 */
const barSize = { width: 632, height: 24 };

/**
 * The front bar sits inside the masked _cut, so only it is trimmed; _nextBar lies outside and
 * stays whole.
 */
export default widget(battleBossHp, 640, 64, [
  box('_gauge', { width: 640, height: 64 }, [
    picture('well', 'ui/bossWell', { width: 640, height: 32, bottom: 0 }),
    picture('_nextBar', '', { ...barSize, bottom: 4 }),
    box('_cut', { ...barSize, bottom: 4, with: has(GraphicsMask) }, [picture('_frontBar', '', barSize)]),
    picture('_race', '', { left: 0, top: 2, width: 24, height: 24 }),
    text('_labName', { left: 32, top: 1, size: 20, bold: true, outline: { color: color.shade, width: 4 } }),
    text('_labCount', { right: 12, bottom: 5, size: 22, bold: true, outline: { color: color.shade, width: 4 } }),
    picture('headBack', 'ui/hudSkill', { left: -64, bottom: 0, width: 64, height: 64 }, [
      picture('_head', '', { width: 58, height: 58 }),
    ]),
    placed('_buffs', bossBuffs, { right: 4, top: 0 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleBossHp: battleBossHp;
  }
}

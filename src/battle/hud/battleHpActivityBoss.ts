/*
 * Adds up the damage done to an activity's boss and shows it as a gauge that fills anew for each
 * reward step. Loading reads the steps and the damage done so far, and puts the boxes already
 * earned in place at once. After that each damage event raises the total and redraws the gauge,
 * and passing a step sends a box flying from the hit to the row. The count in reached links the
 * two ways: it holds the steps that already have their box, so none is given twice.
 */
import { range } from 'es-toolkit';
import { ActivityHelper } from '../../activity/ActivityHelper';
import type { Point } from '../../engine/node/matrix';
import type { Node } from '../../engine/node/Node';
import { inThousands } from '../../engine/text/inThousands';
import { tween } from '../../engine/time/Tween';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, text, widget } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { Thor } from '../../foundation/ui/Thor';
import { BATTLE_PROCESS } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';

/**
 * Together with barEnd this places the bar's right edge: -938 + 627 = -311 when empty and 622
 * more, 311, when full. These are the two ends of the 622 wide window, measured from its middle.
 */
const bar = { length: 622, empty: -938 };
/** The bar's node ends at its right edge; this is where the gauge begins. */
const barEnd = 627;
const mostBoxes = 3;
const boxStep = 35;
const boxScale = 0.6;

/** The damage to the boss of an activity: step by step it earns better rewards, and a box flies in for each. */
export class battleHpActivityBoss extends Thor {
  /**
   * The damage that each reward needs. The search in showDamage takes the first step that isn't
   * below the total, so it relies on rising order.
   */
  private steps: number[] = [];
  private total = 0;
  private reached = 0;

  override onLoad(): void {
    // Shown at once only when the battle process is backBattleing; otherwise it waits for the
    // event that the start animation has ended.
    this.node.active = BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing;
    Event.on(EventKeyEnum.battle3d_playStartSpine_end, this.onBattleStarted, this);
    Event.on(EventKeyEnum.battle_damage_activity_boss, this.onDamage, this);
    // Comes after the node's first switch, since a refusal in here must be able to hide it again.
    this.readSteps();
  }

  private onBattleStarted(): void {
    // After a refusal the steps are still empty, so the start of the battle doesn't bring the
    // gauge back.
    this.node.active = this.steps.length > 0;
  }

  private readSteps(): void {
    const { activityBossInfo } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '');
    if (!activityBossInfo) return this.refuse('activityBossInfo');
    const activity = ActivityHelper.getActivityInfoById(activityBossInfo.activityId);
    if (!activity) return this.refuse('activityInfo');
    this.steps = activity.dataList.damageReward?.map(({ damage }) => damage) ?? [];
    // Starts from the damage that the battle data already holds, or from 0 without any, so later
    // hits add to the right sum.
    this.total = BattleInfoMgr.getCurPlayBattleData()?.getTaken(2) ?? 0;
    this.showDamage();
    this.showEarned();
  }

  private get stepsDone(): number {
    return this.steps.filter((step) => this.total >= step).length;
  }

  /** Whoever comes back finds the boxes there. */
  private showEarned(): void {
    const { _boxes, _labBoxes } = this.$ui;
    // Set before any hit is heard, so that onDamage sends no box for a step that was passed
    // earlier.
    this.reached = this.stepsDone;
    if (!this.reached) return;
    // At most three boxes stand in the row, at x 0, -35 and -70; the label tells the full number,
    // such as x5.
    for (const place of range(Math.min(this.reached, mostBoxes))) {
      const box = gift();
      _boxes.addChild(box);
      Object.assign(box, { x: -place * boxStep, y: 0, scale: boxScale });
    }
    _labBoxes.$i18nLabel.showPlain(`x${this.reached}`);
  }

  private refuse(what: string): void {
    logger.error(`battleHpActivityBoss: ${what} is null`);
    this.node.active = false;
  }

  private onDamage(damage: number, hitAt: Point): void {
    // Counts the size of the hit, whichever sign it comes with.
    this.total += Math.abs(damage);
    this.showDamage();
    // The steps done can only grow, as the total does, so a difference means that this hit has
    // passed one.
    if (this.stepsDone === this.reached) return;
    this.reached = this.stepsDone;
    this.flyBox(hitAt);
  }

  private showDamage(): void {
    // Without steps the tier would be -1, and there would be no range to fill.
    if (!this.steps.length) return;
    const damage = Math.floor(this.total);
    // With steps 100, 300 and 600 and a damage of 200, the tier is 1: the label says x2, the text
    // 200/300, and the bar is half full with x at 0. At exactly 300 it still shows this tier, now
    // full. Past 600 nothing is found, and the last tier stays.
    const above = this.steps.findIndex((step) => step >= damage);
    const tier = above < 0 ? this.steps.length - 1 : above;
    const [from, to] = [tier ? this.steps[tier - 1] : 0, this.steps[tier]];
    const { _labTier, _labDamage, _bar } = this.$ui;
    _labTier.$i18nLabel.showPlain(tier === this.steps.length - 1 ? 'MAX' : `x${tier + 1}`);
    _labDamage.$i18nLabel.showPlain(`${inThousands(damage)}/${inThousands(to)}`);
    // The part is capped at 1, so damage beyond the last step leaves the bar at its full end.
    _bar.x = bar.length * Math.min(1, (damage - from) / (to - from)) + bar.empty + barEnd;
  }

  /** From the hit to the row of boxes, where the newest stands first. */
  private flyBox(hitAt: Point): void {
    const { _boxes, _labBoxes } = this.$ui;
    const box = gift();
    this.node.addChild(box);
    // The hit is a point of the world, while the box is a child of this node, so the point is
    // brought into this node's space first.
    const { x, y } = this.node.fromWorld(hitAt);
    Object.assign(box, { x, y });
    // The origin of the row, seen from this node: the spot of the newest box.
    const place = { x: _boxes.x, y: _boxes.y };
    const arrive = () => {
      // Goes in as the first child, which keeps the row in order from newest to oldest. The
      // position is set anew because it now counts from the row and not from the gauge.
      _boxes.addChild(box, 0);
      box.setPosition(0, 0);
      _labBoxes.$i18nLabel.showPlain(`x${this.reached}`);
    };
    // After a second's wait the row moves aside while the box flies. Both take 0.5 seconds, so the
    // first place is free when it lands.
    tween(box)
      .delay(1)
      .call(() => moveAside(_boxes))
      .to(0.5, { ...place, scale: boxScale }, 'cubicIn')
      .call(arrive)
      .start();
  }
}

/**
 * Shifts each box one place to the left. In a full row the last child, the oldest, fades out
 * during the shift and is destroyed after it, which makes room for the newcomer.
 */
function moveAside(boxes: Node): void {
  for (const box of boxes.children) tween(box).by(0.5, { x: -boxStep }).start();
  if (boxes.children.length < mostBoxes) return;
  const last = boxes.children.at(-1)!;
  tween(last)
    .to(0.5, { opacity: 0 })
    .call(() => last.destroy())
    .start();
}

/**
 * A maker of nodes: each call gives a box of its own, for the row or for a flight.
 */
const gift = picture('gift', 'ui/icon/gift', { width: 30, height: 30, color: color.amber });
const outline = { color: color.shade, width: 4 };

/** Stands where other battles have the gauge of their boss. */
export default widget(
  battleHpActivityBoss,
  640,
  64,
  [
    picture('well', 'ui/bossWell', { width: 640, height: 32, bottom: 0 }),
    clipped('cut', { width: 622, height: 24, bottom: 4 }, [
      picture('_bar', 'ui/bossBarEven', { width: 632, height: 24, anchorX: 1 }),
    ]),
    text('_labDamage', { size: 20, bold: true, bottom: 5, outline }),
    text('_labTier', { right: 14, bottom: 5, size: 22, bold: true, outline }),
    box('_boxes', { right: 30, bottom: 34, width: 1, height: 30 }),
    text('_labBoxes', { right: -4, bottom: 38, size: 18, bold: true, align: 'left', outline }),
  ],
  { top: 146 },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleHpActivityBoss: battleHpActivityBoss;
  }
}

/*
 * Counts a total up on a skeleton whose slots hold the signs of the number. A change enters
 * through setChange, which stops the count that is still running and starts one from the old value
 * to the new. The tween moves shown.value, and write puts the rounded value on the skeleton as it
 * goes. After a rest the node switches itself off until the next change.
 */
import { range } from 'es-toolkit';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { inThousands } from '../../engine/text/inThousands';
import { type Tween, tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { box, has, picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { writeNumber } from '../stage/numbers/writeNumber';
import { startInBattle } from '../stage/time/battleTime';

const countSeconds = 0.3;
const restSeconds = 1.2;
/** The slots of the figures' signs, and the star behind a critical number. */
const slots = [...range(12).map(String), 'star'];

/** What a skill has done so far in all: counts up, and goes a while after its last change. */
export class battleDamageTotal extends Thor {
  /**
   * An object and not a bare number, because the tween works on a property of its target.
   */
  private readonly shown = { value: 0 };
  private counting: Tween | null = null;

  override start(): void {
    const { $Skeleton } = this.$ui._figures;
    // A change may come before the skeleton is loaded, so the current value is written once more
    // when it is there.
    AppMain.Invoke.Loader.loadSpineSkeleton('$bundleBattle/spine/effectSpine/numbers', $Skeleton, () => this.write());
  }

  setChange({ oldValue, newValue }: { oldValue: number; newValue: number }): void {
    // The earlier run would otherwise go on writing its own values, and hide the node in the
    // middle of this one.
    this.counting?.stop();
    this.node.active = true;
    this.node.scale = 1.15;
    this.shown.value = oldValue;
    this.write();
    tween(this.node).to(0.16, { scale: 1 }, 'backOut').start();
    this.counting = startInBattle(
      tween(this.shown)
        .bind(this.node)
        .to(countSeconds, { value: newValue }, 'quadOut', () => this.write())
        .delay(restSeconds)
        .call(() => {
          // Reached 1.5 seconds into the tween, 0.3 of counting and 1.2 of rest, unless another
          // change stops it first.
          this.node.active = false;
        }),
    );
  }

  private write(): void {
    const { $Skeleton } = this.$ui._figures;
    // Empties the slots first, so that no sign of a longer number stays beside a shorter one.
    for (const name of slots) {
      const slot = $Skeleton.findSlot(name);
      if (slot) slot.attachment = null;
    }
    writeNumber($Skeleton, 'critical', inThousands(Math.round(this.shown.value)));
  }
}

export default widget(
  battleDamageTotal,
  340,
  46,
  [
    picture('back', 'ui/hudTotal', { width: 340, height: 46 }),
    box('_figures', { centerY: -14, scale: 0.76, with: has(Skeleton) }),
  ],
  { active: false },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleDamageTotal: battleDamageTotal;
  }
}

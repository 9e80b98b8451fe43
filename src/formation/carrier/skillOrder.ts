/*
 * Shows up to three skills in a row and lets a finger rearrange them. `showSkills` fills the icons
 * and remembers the place of each skill; a touch then moves its icon through `carry`, which sorts
 * `order` and lets the others slide aside. `drop` ends the move and emits the remembered places in
 * their new order. Storing that order is left to whoever listens.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { GuideNodeEnum } from '../../foundation/guide/GuideNodeEnum';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** The node tells it with the places of the skills in their new order. */
export const orderChanged = 'order-changed';

/**
 * The width of an icon, 58, and a gap of 8.
 */
const step = 66;

/** Skills in the order of their release; a finger changes it. */
export class skillOrder extends Thor {
  /**
   * The visible icons from left to right. `places` keeps what each of them stood for at the last
   * `showSkills` and doesn't change during a drag.
   */
  private order: Node[] = [];
  private readonly places = new Map<Node, number>();

  override onLoad(): void {
    for (const [index, icon] of this.icons.entries()) {
      GuideNodeMgr.addGuideNodeMap(GuideNodeEnum[`carrierCfgActiveSkill${index as 0 | 1 | 2}`], icon);
      icon.on(Touch.move, (event: TouchEvent) => this.carry(icon, event));
      icon.on(Touch.end, () => this.drop());
      // A cancelled touch keeps the order reached so far, just like a lifted finger.
      icon.on(Touch.cancel, () => this.drop());
    }
  }

  showSkills(skills: { id: number; pos: number }[]): void {
    const { icons } = this;
    this.order = icons.slice(0, skills.length);
    icons.forEach((icon, index) => {
      const skill = skills[index];
      icon.active = skill !== undefined;
      if (!skill) return;
      this.places.set(icon, skill.pos);
      icon.x = index * step;
      const sign = AppMain.Invoke.Config.getRowAttr('mothership_skill', 'id', skill.id, 'icon') ?? 'skill';
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/icon/${sign}`, icon.find('sign')!.$Sprite);
    });
  }

  private get icons(): Node[] {
    return [this.$ui._skill1, this.$ui._skill2, this.$ui._skill3];
  }

  /** The others make way. */
  private carry(icon: Node, { point }: TouchEvent): void {
    // With three skills the icon stays between 0 and 132.
    const last = (this.order.length - 1) * step;
    icon.x = Math.min(last, Math.max(0, this.$ui._row.fromWorld(point).x));
    // A copy is needed because `sort` rearranges the array in place. The carried icon is compared
    // by x, the others by their former order, since their x may still be moving. Carried from 0 to
    // 70, the first icon passes the second at 66.
    const before = [...this.order];
    this.order.sort((a, b) => (a === icon || b === icon ? a.x - b.x : before.indexOf(a) - before.indexOf(b)));
    this.settle(icon);
  }

  private settle(carried?: Node): void {
    this.order.forEach((icon, index) => {
      if (icon !== carried)
        tween(icon)
          .to(0.1, { x: index * step })
          .start();
    });
  }

  private drop(): void {
    // Without an argument the released icon slides to its slot, too.
    this.settle();
    // Places 1, 2, 3 with the first two icons swapped are sent as 2, 1, 3. A touch that changes
    // nothing is reported as well.
    this.node.emit(
      orderChanged,
      this.order.map((icon) => this.places.get(icon)!),
    );
  }
}

const skill = (name: string): Piece =>
  framed(name, 'ui/panel', { width: 58, height: 52, active: false }, [
    picture('sign', '', { width: 30, height: 30, color: color.cyan }),
  ]);

export default widget(skillOrder, 200, 56, [
  box('_row', { left: 30 }, [skill('_skill1'), skill('_skill2'), skill('_skill3')]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    skillOrder: skillOrder;
  }
}

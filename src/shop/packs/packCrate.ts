import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { box, picture, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { showThings } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface Crate {
  /** From the smallest, 0, to the largest, 3. */
  step: number;
  contents: ItemEntry[];
}

export const crateSizes = [0.46, 0.63, 0.82, 1];
/** What is in small crates is as easy to make out as in large ones. */
const thingSizes = [1.56, 1.27, 1.1, 1];
const things = ['_thing0', '_thing1', '_thing2'];
const pictures = 'ui/shop/crate';
const widthBetween = 57;

/** A crate that stands open, with its contents looking over the edge. */
export class packCrate extends DataThor<Crate> {
  private isLast = false;

  protected override show({ step, contents }: Crate): void {
    const { $ui, node } = this;
    const { Loader } = AppMain.Invoke;
    node.scale = crateSizes[step];
    for (const part of ['Back', 'Front', 'Shut']) {
      Loader.loadSpriteFrame(`${pictures}${step}${part}`, $ui[`_${part.toLowerCase()}`].$Sprite);
    }
    const nodes = things.map((name) => $ui[name]);
    showThings(nodes, contents, widthBetween);
    for (const thing of nodes) thing.scale = thingSizes[step];
  }

  /** It was bought: the lid shuts, and it is carried off; another one comes if there are more. */
  leave(isLast: boolean): void {
    this.stopMoving();
    this.showLid(true);
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    this.isLast = isLast;
    this.schedule(this.carryOff, 0.3);
  }

  /** Not behind the popup that shows what was in it. */
  private carryOff(): void {
    if (getItems.isUp) return;
    this.unschedule(this.carryOff);
    const crate = this.$ui._crate;
    const away = tween(crate).to(0.35, { x: -120, opacity: 0 }, 'cubicIn');
    if (this.isLast) away.start();
    else
      away
        .call(() => this.bringNext())
        .to(0.3, { x: 0, opacity: 255 }, 'cubicOut')
        .start();
  }

  private bringNext(): void {
    this.showLid(false);
    this.$ui._crate.x = 60;
  }

  /** Without a way there: for a pack that was sold out before. */
  setGone(isGone: boolean): void {
    this.stopMoving();
    Object.assign(this.$ui._crate, { x: 0, opacity: isGone ? 0 : 255 });
    this.showLid(false);
  }

  private stopMoving(): void {
    this.unschedule(this.carryOff);
    tweens.stop(this.$ui._crate);
  }

  private showLid(isShut: boolean): void {
    this.$ui._open.active = !isShut;
    this.$ui._shut.active = isShut;
  }
}

const thing = (name: string, height: number, angle: number) =>
  picture(name, '', { bottom: height, width: 90, height: 90, angle });

/** Its floor is 28 above its lower edge. */
export default widget(
  packCrate,
  330,
  300,
  [
    box('_crate', whole, [
      box('_open', whole, [
        picture('_back', '', whole),
        thing('_thing0', 150, 9),
        thing('_thing1', 134, 0),
        thing('_thing2', 150, -9),
        picture('_front', '', whole),
      ]),
      picture('_shut', '', { ...whole, active: false }),
    ]),
  ],
  { anchorY: 28 / 300 },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    packCrate: packCrate;
  }
}

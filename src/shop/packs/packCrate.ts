import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { thingPicture } from '../../home/items/thingPicture';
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
  static override readonly className: string = 'packCrate';

  protected override show({ step, contents }: Crate): void {
    const { $ui, node } = this;
    const { Loader } = AppMain.Invoke;
    node.scale = crateSizes[step];
    for (const part of ['Back', 'Front', 'Shut']) {
      Loader.loadSpriteFrame(`${pictures}${step}${part}`, $ui[`_${part.toLowerCase()}`].$Sprite);
    }
    const inSight = contents.slice(0, things.length);
    things.forEach((name, index) => {
      const thing = $ui[name];
      thing.active = index < inSight.length;
      if (!thing.active) return;
      Loader.loadSpriteFrame(thingPicture(inSight[index].id), thing.$Sprite);
      thing.x = (index - (inSight.length - 1) / 2) * widthBetween;
      thing.scale = thingSizes[step];
    });
  }

  /** It was bought: the lid shuts, and it is carried off; another one comes if there are more. */
  leave(isLast: boolean): void {
    const { _open, _shut } = this.$ui;
    const crate = this.$ui._crate;
    tweens.stop(crate);
    _open.active = false;
    _shut.active = true;
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    const next = () => {
      _open.active = true;
      _shut.active = false;
      crate.x = 60;
    };
    const away = tween(crate).delay(0.3).to(0.35, { x: -120, opacity: 0 }, 'cubicIn');
    if (isLast) away.start();
    else away.call(next).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
  }

  /** Without a way there: for a pack that was sold out before. */
  setGone(isGone: boolean): void {
    const crate = this.$ui._crate;
    tweens.stop(crate);
    Object.assign(crate, { x: 0, opacity: isGone ? 0 : 255 });
    this.$ui._open.active = true;
    this.$ui._shut.active = false;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    packCrate: packCrate;
  }
}

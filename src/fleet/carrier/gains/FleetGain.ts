import { mainAttributes } from '../../../data/attributes/attrKeys';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Achievement } from '../../../foundation/ui/Achievement';
import type { AttrMap } from '../../../units/power/attributes';
import type { Rise } from '../../../units/rise/card_up_text';

export interface Gain {
  picture: string;
  /** What stood there before, when the picture itself has changed. */
  before?: string;
  /** Language key, then its parameters. */
  name: [key: string, ...params: (string | number)[]];
  rises: Rise[];
  onClose?: () => void;
}

/** The attributes that have grown, in their usual order. */
export const risesOf = (before: AttrMap, after: AttrMap, attributes: readonly string[] = mainAttributes): Rise[] =>
  attributes
    .filter((attr) => (after[attr] ?? 0) !== (before[attr] ?? 0))
    .map((attr) => ({ attr, before: before[attr] ?? 0, after: after[attr] ?? 0, isCounting: true }));

/** Something of the fleet has grown: its picture, and what it adds from now on. */
export abstract class FleetGain extends Achievement<Gain> {
  protected override show({ picture, before, name: [key, ...params], rises }: Gain): void {
    const { $ui } = this;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(picture, $ui._picture.$Sprite);
    $ui._old.active = before !== undefined;
    if (before) Loader.loadSpriteFrame(before, $ui._before.$Sprite);
    $ui._name.$i18nLabel.init(key, params);
    $ui._caption.active = rises.length > 0;
    for (const index of [0, 1, 2, 3]) {
      const row = $ui[`_rise${index}`];
      row.active = index < rises.length;
      if (row.active) row.$card_up_text.setData(rises[index]);
    }
    this.pop($ui._picture, 0.2);
    tween($ui._rays).by(60, { angle: -360 }).forever().start();
  }

  override close(): void {
    this.data?.onClose?.();
    super.close();
  }
}

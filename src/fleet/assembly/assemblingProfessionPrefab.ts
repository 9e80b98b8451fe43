/*
 * Shows a camp's sign as a button and passes the camp on through `onTap`. A tap alone changes no
 * highlight: whoever owns the buttons has to call `check` on them with the camp now chosen. The
 * layout below starts in the same unchosen look that `check` gives.
 */
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { framed, has, type Piece, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A camp to look at alone. */
export class assemblingProfessionPrefab extends DataThor<number> {
  onTap: (camp: number) => void = () => {};

  protected override show(camp: number): void {
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${camp}`, this.$ui._sign.$Sprite);
  }

  /** Marks the camp on show; 0 is none. */
  check(camp: number): void {
    // A button holding 2 lights up for `check(2)` and goes dim for `check(3)`.
    const isChosen = camp === this.data;
    this.$ui._img_select.active = isChosen;
    this.$ui._sign.opacity = isChosen ? 255 : 140;
  }

  _onTouchEnd(): void {
    this.onTap(this.content);
  }
}

const layout = widget(
  assemblingProfessionPrefab,
  60,
  48,
  [
    framed('ground', 'ui/panel', whole),
    framed('_img_select', 'ui/cellOn', { ...whole, active: false }),
    picture('_sign', '', { width: 36, height: 36, opacity: 140 }),
  ],
  { with: has(Button) },
);

export default layout;

export const campButton = (camp: number): Piece =>
  placed(`camp${camp}`, layout, {
    with: (node: Node) => node.getComponent(assemblingProfessionPrefab)!.setData(camp),
  });

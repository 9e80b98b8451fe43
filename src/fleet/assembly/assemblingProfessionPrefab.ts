import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** A camp to look at alone. */
export class assemblingProfessionPrefab extends DataThor<number> {
  static override readonly className: string = 'assemblingProfessionPrefab';

  onTap: (camp: number) => void = () => {};

  protected override show(camp: number): void {
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${camp}`, this.$ui._sign.$Sprite);
  }

  /** Marks the camp on show; 0 is none. */
  check(camp: number): void {
    const isChosen = camp === this.data;
    this.$ui._img_select.active = isChosen;
    this.$ui._sign.opacity = isChosen ? 255 : 140;
  }

  _onTouchEnd(): void {
    this.onTap(this.data!);
  }
}

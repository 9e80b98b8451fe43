import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { DataThor } from '../../foundation/ui/DataThor';

const halos = 'battleScene/prefabs/battleHalo';

/** What the camps of a team give it; a tap tells of all halos. */
export class haloSign extends DataThor<{ halo: number }> {
  static override readonly className: string = 'haloSign';

  protected override show({ halo }: { halo: number }): void {
    AppMain.Invoke.Loader.loadSpriteFrame(`battleScene/img/halo/${halo}`, this.$ui._imgHalo.$Sprite);
  }

  _onImgHaloTouchEnd(): void {
    const { Loader } = AppMain.Invoke;
    const waitId = Wait.show(halos);
    const done = () => Wait.hide(waitId);
    Loader.loadPrefab(
      halos,
      'Canvas',
      (node) => {
        node.getComponent<DataThor<{ selectId: number }>>('battleHalo')?.setData({ selectId: this.data?.halo ?? 0 });
        done();
      },
      done,
    );
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    haloSign: haloSign;
  }
}

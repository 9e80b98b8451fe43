import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';

const halos = 'battleScene/prefabs/battleHalo';

/** What the camps of a team give it; a tap tells of all halos. */
export class haloSign extends DataThor<{ halo: number }> {
  static override readonly className: string = 'haloSign';

  protected override show({ halo }: { halo: number }): void {
    const { _imgHalo, _labBonus } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`battleScene/img/halo/${halo}`, _imgHalo.$Sprite);
    const bonus = halo ? Config.getRowAttr('combat_halo_show', 'id', halo, 'desc', true) : null;
    _labBonus.$i18nLabel.init(bonus ?? '5_embattle_3');
    _labBonus.$Label.color = bonus ? color.green : color.dim;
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

/*
 * Shows the halo of a team as an icon with its bonus text, and opens the popup about halos on a
 * tap. show draws from the data it is given, while the tap handler reads the same halo from `data`
 * to mark it in the popup. haloAt builds the widget for either side of the screen by using the
 * edge's name as the layout key.
 */
import type { battleHalo } from '../../battle/hud/battleHalo';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

const halos = 'battleScene/prefabs/battleHalo';

/** What the camps of a team give it; a tap tells of all halos. */
export class haloSign extends DataThor<{ halo: number }> {
  protected override show({ halo }: { halo: number }): void {
    const { _imgHalo, _labBonus } = this.$ui;
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`battleScene/img/halo/${halo}`, _imgHalo.$Sprite);
    // Halo 0 has no row to look up, so it takes the dim default text; a row without a description
    // ends there too.
    const bonus = halo ? Config.getRowAttr('combat_halo_show', 'id', halo, 'desc', true) : null;
    _labBonus.$i18nLabel.init(bonus ?? '5_embattle_3');
    _labBonus.$Label.color = bonus ? color.green : color.dim;
  }

  _onImgHaloTouchEnd(): void {
    const { Loader } = AppMain.Invoke;
    const waitId = Wait.show(halos);
    // Handed over for failure as well as called on success, so the wait sign goes away either way.
    const done = () => Wait.hide(waitId);
    Loader.loadPrefab(
      halos,
      'Canvas',
      (node) => {
        // The halo is read when the popup has loaded, so a change during the wait is still taken
        // up; 0 stands in when there is no data.
        node.getComponent<battleHalo>('battleHalo')?.setData({ selectId: this.data?.halo ?? 0 });
        done();
      },
      done,
    );
  }
}

/** The sign stands at that edge; what the halo gives is written beside it, `below` its upper edge. */
export const haloAt = (edge: 'left' | 'right', below: number): Piece =>
  widget(haloSign, 360, 70, [
    box('sign', { [edge]: 0, top: 0, width: 48, height: 48 }, [
      framed('ground', 'ui/panel', { width: 48, height: 48 }),
      picture('_imgHalo', '', { width: 38, height: 38, with: has(Button) }),
    ]),
    text('_labBonus', {
      size: 16,
      weight: 600,
      [edge]: 58,
      top: below,
      width: 190,
      height: 62,
      flow: 'fit',
      valign: 'top',
    }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    haloSign: haloSign;
  }
}

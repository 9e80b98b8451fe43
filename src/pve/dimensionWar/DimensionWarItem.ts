/*
 * Fills one cell of the supplies list: the supply's id goes through supplyOffer, which yields a
 * picture and the init arguments of three labels.
 */
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { supplyOffer } from './stops/supplyOffer';

/** A supply on board. */
export class DimensionWarItem extends DataThor<number> {
  protected override show(id: number): void {
    const { _icon, _labName, _labWhat, _labGain } = this.$ui;
    // `what` and `note` may be missing from an offer; the defaults still give the spread calls
    // below one argument.
    const { picture, name, what = [''], note = [''] } = supplyOffer(id);
    AppMain.Invoke.Loader.loadSpriteFrame(picture, _icon.$Sprite);
    _labName.$i18nLabel.init(...name);
    _labWhat.$i18nLabel.init(...what);
    _labGain.$i18nLabel.init(...note);
  }
}

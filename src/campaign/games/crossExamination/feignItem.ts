/*
 * Shows one choice as a button that can be tapped, and later marks it as right or wrong. The data
 * fills the widget through show(), a tap goes back to the owner through the onTap that came with
 * the data, and mark() is called from outside once the answer is known. The item doesn't judge
 * anything itself.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { column, framed, has, picture, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

/** A disguise, or an answer. */
export interface Choice {
  /**
   * An i18n key rather than finished text: show() hands it to the label's init.
   */
  text: string;
  icon?: string;
  /** A second line, with its parameters. */
  detail?: [key: string, params: number[]];
  /**
   * Finished text, put on the label as it is, unlike the name and the detail.
   */
  rate?: string;
}

export class feignItem extends DataThor<Choice & { onTap: () => void }> {
  protected override show({ text, icon, detail, rate }: Choice): void {
    const { _img_icon, _txt_name, _txt_detail, _txt_chance, _img_mark } = this.$ui;
    // Showing other data takes away the mark of an earlier answer.
    _img_mark.active = false;
    // Without an icon the node is hidden and nothing is loaded for it.
    _img_icon.active = Boolean(icon);
    if (icon) AppMain.Invoke.Loader.loadSpriteFrame(icon, _img_icon.$Sprite);
    _txt_name.$i18nLabel.init(text);
    _txt_detail.active = Boolean(detail);
    if (detail) _txt_detail.$i18nLabel.init(...detail);
    // A choice without a rate gets an empty string, so the text of an earlier one can't stay.
    _txt_chance.$Label.string = rate ?? '';
  }

  /** After an answer: it was this one, and it was right or wrong. */
  mark(isRight: boolean): void {
    const { _img_mark } = this.$ui;
    _img_mark.active = true;
    AppMain.Invoke.Loader.loadSpriteFrame(isRight ? 'ui/icon/check' : 'ui/icon/close', _img_mark.$Sprite);
    _img_mark.$Sprite.color = isRight ? color.green : color.red;
  }

  /**
   * Without data a tap does nothing.
   */
  _onFrameTouchEnd(): void {
    this.data?.onTap();
  }
}

export default widget(feignItem, 512, 78, [
  framed('_frame', 'ui/button', { ...whole, with: has(Button) }, [
    row('line', { left: 18, right: 100, height: 78, gap: 16 }, [
      picture('_img_icon', '', { width: 40, height: 40, color: color.cyan }),
      column('words', { width: 330, height: 78, gap: 2, align: 'start', justify: 'center' }, [
        text('_txt_name', { size: 22, bold: true, width: 330, align: 'left' }),
        text('_txt_detail', { size: 17, width: 330, align: 'left', color: color.dim }),
      ]),
    ]),
    picture('_img_mark', '', { right: 22, width: 40, height: 40, active: false }),
    text('_txt_chance', { right: 18, width: 80, size: 26, bold: true, align: 'right', color: color.amber }),
  ]),
]);

/*
 * Shows a skill as a plain row of icon, name and description, given nothing but its id. The unlock
 * popup fills its list with these rows, one for each skill of the ship.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, picture, richText, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

/** A skill that a ship will have. */
export class carrierPageScienceUnLockItem extends DataThor<number> {
  protected override show(skill: number): void {
    // The id must have a rule row; the assertion only quiets the type checker and does not guard
    // against a missing one.
    const row = AppMain.Invoke.Carrier.rules.skill(skill)!;
    const { _icon, _name, _text } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${row.icon}`, _icon.$Sprite);
    _name.$i18nLabel.init(row.name);
    _text.$i18nLabel.init(row.desc);
  }
}

/**
 * No button here, unlike the row of the skill popup: it informs, and the decision is taken in the
 * popup around it.
 */
export default widget(carrierPageScienceUnLockItem, 460, 130, [
  framed('ground', 'ui/row', whole, [
    picture('_icon', '', { left: 16, width: 56, height: 56, color: color.cyan }),
    text('_name', { size: 20, bold: true, left: 90, right: 14, top: 12 }),
    richText('_text', { size: 17, left: 90, top: 42, width: 354 }),
  ]),
]);

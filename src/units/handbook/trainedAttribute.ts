import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface TrainedAttribute {
  attr: string;
  /** What it has gained, as tables hold it. */
  value: number;
  /** What the chosen unit data would add. */
  more?: number;
}

/** An attribute, how much it has gained, and how much it would gain now. */
export class trainedAttribute extends DataThor<TrainedAttribute> {
  protected override show({ attr, value, more = 0 }: TrainedAttribute): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _icon, _name, _value, _more } = this.$ui;
    const write = (gain: number) => `+${gain ? PropertyMgr.shownValue(attr, gain) : 0}`;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _icon.$Sprite);
    _name.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
    _more.active = more > 0;
    _value.active = value > 0 || !more;
    _value.$Label.string = write(value);
    _more.$Label.string = write(more);
  }
}

export default widget(trainedAttribute, 203, 32, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 6, width: 24, height: 24 }),
  text('_name', { size: 16, left: 34, width: 86, color: color.dim }),
  row('gains', { right: 10, width: 92, height: 32, gap: 6, justify: 'end' }, [
    text('_value', { size: 18, bold: true, color: color.dim }),
    text('_more', { size: 18, bold: true, color: '#7df08a' }),
  ]),
]);

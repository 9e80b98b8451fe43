/*
 * Draws one group of the ladder as a row to tap, for a player who has no group yet. The ladder
 * screen gives each row its group and a choose callback; show dresses the row from the group, and
 * a touch runs the callback whichever group it is. Only the first group is lit and has the arrow.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { firstGroup, groupMetals, groupNames, wayInto } from './groups';

/**
 * The group runs from 1 to 3 and is an index into the names and metals, whose entry 0 is empty.
 */
interface Step {
  group: number;
  choose(): void;
}

/** A group of the ladder, as whoever is in none yet sees it: where to begin, and what leads further up. */
export class groupStep extends DataThor<Step> {
  protected override show({ group }: Step): void {
    const { _ground, _cup, _labName, _labWay, _arrow } = this.$ui;
    // The text of the way up reads the rule of the group before, so the first group needs a text
    // of its own.
    const isFirst = group === firstGroup;
    dressFrame(_ground, isFirst ? 'ui/panelAmber' : 'ui/panel');
    _cup.$Sprite.color = groupMetals[group];
    _labName.$i18nLabel.init(groupNames[group]);
    _labName.$Label.color = groupMetals[group];
    if (isFirst) _labWay.$i18nLabel.init('arena_firstGroup');
    else _labWay.$i18nLabel.showPlain(wayInto(group));
    _arrow.active = isFirst;
  }

  /**
   * A touch before the row has its data does nothing.
   */
  _onTouchEnd(): void {
    this.data?.choose();
  }
}

export default widget(
  groupStep,
  368,
  104,
  [
    framed('_ground', 'ui/panel', whole),
    picture('_cup', 'ui/iconBig/trophy', { left: 16, width: 64, height: 64 }),
    text('_labName', { left: 98, right: 40, top: 12, size: 24, bold: true }),
    text('_labWay', {
      left: 98,
      right: 36,
      top: 44,
      height: 50,
      size: 17,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    picture('_arrow', 'ui/icon/right', { right: 10, width: 28, height: 28, color: color.amber }),
  ],
  { with: has(Button) },
);

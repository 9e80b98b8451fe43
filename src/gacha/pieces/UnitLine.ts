import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';

export class UnitLine extends Thor {
  static override readonly className: string = 'UnitLine';

  /** `second` is a text, or a language key; `isDone` covers what has come already. */
  show(id: number, second: string, isDone = false): void {
    const { _icon, _free, _labName, _labSecond, _done } = this.$ui;
    _icon.active = true;
    _free.active = false;
    _icon.$itemIconPrefab.setData({ id });
    _labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    _labName.$Label.color = isDone ? color.dim : color.text;
    _labSecond.active = true;
    _labSecond.$i18nLabel.init(second);
    _done.active = isDone;
  }

  /** Nobody stands there yet. */
  showEmpty(word: string): void {
    const { _icon, _free, _labName, _labSecond, _done } = this.$ui;
    _icon.active = _labSecond.active = _done.active = false;
    _free.active = true;
    _labName.$i18nLabel.init(word);
    _labName.$Label.color = color.cyan;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    UnitLine: UnitLine;
  }
}

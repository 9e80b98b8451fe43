import { Thor } from '../../foundation/ui/Thor';

/** One kind of find. */
export class wishHelpItem extends Thor {
  static override readonly className: string = 'wishHelpItem';

  setData([title, rate]: [string, string], index: number): void {
    this.$ui._bg.active = index % 2 === 0;
    this.$ui._title.$i18nLabel.init(title);
    this.$ui._rate.$Label.string = rate;
  }
}

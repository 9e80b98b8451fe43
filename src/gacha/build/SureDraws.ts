import { Thor } from '../../foundation/ui/Thor';
import type { Promised } from '../pools/Pool';

const most = 2;
const rowHeight = 44;

/** What is sure, and in how many draws. */
export class SureDraws extends Thor {
  static override readonly className: string = 'SureDraws';

  show(promises: Promised[], note: string): void {
    this.$ui._note.$Label.string = note;
    for (let index = 0; index < most; index++) {
      const row = this.$ui[`_sure${index}`];
      const promise = promises[index];
      row.active = Boolean(promise);
      if (!promise) continue;
      const { left, need, what, heroId } = promise;
      row.y = promises.length > 1 || note ? (0.5 - index) * rowHeight : 0;
      this.$ui[`_drawcardNum${index}`].$i18nLabel.init('4_wish42', [left]);
      if (heroId) this.$ui[`_what${index}`].$i18nLabel.init('ui_sureUnit', [`<LAN>${what}</LAN>`]);
      else this.$ui[`_what${index}`].$i18nLabel.init(what);
      this.$ui[`_bar${index}`].$ProgressBar.progress = 1 - left / need;
    }
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    SureDraws: SureDraws;
  }
}

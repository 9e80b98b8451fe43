import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';

interface Pouch {
  num: number;
  state: 'open' | 'ready' | 'taken' | 'locked';
  tap(): void;
}

export interface FundRow {
  level: number;
  free: Pouch;
  extra: Pouch;
}

/** The two pouches of a level. */
export class pilotgiftItem extends DataThor<FundRow> {
  static override readonly className: string = 'pilotgiftItem';

  protected override show({ level, free, extra }: FundRow): void {
    this.$ui._labLevel.$i18nLabel.init('fund_level', [level]);
    this.showPouch('Free', free);
    this.showPouch('Extra', extra);
  }

  private showPouch(which: 'Free' | 'Extra', { num, state }: Pouch): void {
    const { $ui } = this;
    const label = $ui[`_lab${which}`];
    $ui[`_ready${which}`].active = $ui[`_dot${which}`].active = state === 'ready';
    $ui[`_taken${which}`].active = state === 'taken';
    $ui[`_pouch${which}`].opacity = state === 'taken' ? 120 : 255;
    label.$Label.string = String(num);
    label.$Label.color = state === 'ready' ? color.text : '#d8cdb6';
    if (which === 'Extra') $ui._lock.active = state === 'locked';
  }

  _onPouchFreeTouchEnd(): void {
    this.data?.free.tap();
  }

  _onPouchExtraTouchEnd(): void {
    this.data?.extra.tap();
  }
}

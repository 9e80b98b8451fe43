import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

export interface HandbookFilter {
  isOwnedOnly: boolean;
  onChosen: (isOwnedOnly: boolean) => void;
}

/** What can be chosen: camps, roles, kinds of damage. */
export const filterKeys = { race: [1, 2, 3, 4, 5, 6], job: [1, 2, 3, 4, 5], type: [1, 2] };
const kinds = ['race', 'job', 'type'] as const;

/** Chooses what the handbook lists; a unit that fits any choice is in. */
export class handbookScreenPrefab extends DataThor<HandbookFilter> {
  static override readonly className: string = 'handbookScreenPrefab';

  protected override show({ isOwnedOnly }: HandbookFilter): void {
    const chosen = AppMain.Invoke.Card.getScreenObj();
    this.check((kind, number) => chosen[kind].map(Number).includes(number), isOwnedOnly);
  }

  _onBtnClearTouchEnd(): void {
    this.check(() => false, false);
  }

  _onBtnConfirmTouchEnd(): void {
    const chosen = (kind: (typeof kinds)[number]) =>
      filterKeys[kind].filter((number) => this.$ui[`_${kind}${number}`].$Toggle.isChecked);
    AppMain.Invoke.Card.setScreenObj({ race: chosen('race'), job: chosen('job'), type: chosen('type') });
    this.data?.onChosen(this.$ui._owned.$Toggle.isChecked);
    this.close();
  }

  private check(isChosen: (kind: (typeof kinds)[number], number: number) => boolean, isOwnedOnly: boolean): void {
    for (const kind of kinds) {
      for (const number of filterKeys[kind]) this.$ui[`_${kind}${number}`].$Toggle.isChecked = isChosen(kind, number);
    }
    this.$ui._owned.$Toggle.isChecked = isOwnedOnly;
  }
}

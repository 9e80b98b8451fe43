/*
 * A popup for choosing which units the handbook lists, by camp, role, kind of damage and
 * ownership. Opening it ticks the boxes from the filter stored in Card and from the ownership flag
 * it was given. Ticks stay in the boxes until they are confirmed; then the three lists go to Card
 * and the flag goes to the opener's callback. Box names are built from kind and number, such as
 * `_race3`, both in the layout and where they are read.
 */
import { AppMain } from '../../foundation/AppMain';
import { addToggle, amberButton, button, checkLine, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, row, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { campName, roleName } from '../pieces/typeNames';

export interface HandbookFilter {
  isOwnedOnly: boolean;
  onChosen: (isOwnedOnly: boolean) => void;
}

/** What can be chosen: camps, roles, kinds of damage. */
const filterKeys = { race: [1, 2, 3, 4, 5, 6], job: [1, 2, 3, 4, 5], type: [1, 2] };
const kinds = ['race', 'job', 'type'] as const;

/** Chooses what the handbook lists; a unit that fits any choice is in. */
export class handbookScreenPrefab extends DataThor<HandbookFilter> {
  protected override show({ isOwnedOnly }: HandbookFilter): void {
    // Stored choices are turned into numbers before the comparison, because `includes` would not
    // match '3' with 3.
    const chosen = AppMain.Invoke.Card.getScreenObj();
    this.check((kind, number) => chosen[kind].map(Number).includes(number), isOwnedOnly);
  }

  /**
   * Only unticks the boxes. The stored filter stays as it is until the player confirms.
   */
  _onBtnClearTouchEnd(): void {
    this.check(() => false, false);
  }

  _onBtnConfirmTouchEnd(): void {
    // Reads the ticked numbers of one kind from its boxes: with `_job2` and `_job5` ticked, 'job'
    // gives [2, 5]. Without a tick it gives an empty list, the value that the handbook itself sets
    // on start.
    const chosen = (kind: (typeof kinds)[number]) =>
      filterKeys[kind].filter((number) => this.$ui[`_${kind}${number}`].$Toggle.isChecked);
    AppMain.Invoke.Card.setScreenObj({ race: chosen('race'), job: chosen('job'), type: chosen('type') });
    // Must follow setScreenObj, since the handbook redraws inside this callback and reads the
    // stored filter while doing so.
    this.data?.onChosen(this.$ui._owned.$Toggle.isChecked);
    this.close();
  }

  /**
   * Sets every box, ticked or not, so nothing remains from an earlier state.
   */
  private check(isChosen: (kind: (typeof kinds)[number], number: number) => boolean, isOwnedOnly: boolean): void {
    for (const kind of kinds) {
      for (const number of filterKeys[kind]) this.$ui[`_${kind}${number}`].$Toggle.isChecked = isChosen(kind, number);
    }
    this.$ui._owned.$Toggle.isChecked = isOwnedOnly;
  }
}

const labels = {
  race: campName,
  job: roleName,
  // Kind 1 reads the text `6_handbook_10001`, kind 2 `6_handbook_10002`.
  type: (number: number) => `6_handbook_1000${number}`,
};

/**
 * One box with two faces, `off` and `on`, that carry the same label in different colors.
 */
const choice = (name: string, key: string): Piece => {
  const face = (ink: string) => [
    text('label', { key, size: 17, weight: 600, color: ink, left: 6, right: 6, align: 'center' }),
  ];
  return box(name, { width: 108, height: 46, with: addToggle }, [
    framed('off', 'ui/panel', whole, face(color.text)),
    framed('on', 'ui/panelOn', whole, face(color.cyan)),
  ]);
};

/**
 * A heading with its row of choices. Each group is 84 high and they start 86 apart, which leaves 2
 * between them.
 */
const group = (title: string, kind: keyof typeof labels, top: number): Piece =>
  box(kind, { left: 0, right: 0, top, height: 84 }, [
    heading(title, { left: 0, top: 0 }),
    row(
      'choices',
      { left: 0, right: 0, top: 28, height: 46, gap: 8 },
      filterKeys[kind].map((number) => choice(`_${kind}${number}`, labels[kind](number))),
    ),
  ]);

/**
 * The ownership line shares the height of the damage choices, 172 + 28 = 200. Those two boxes end
 * at 108 + 8 + 108 = 224, so it fits beside them from 300.
 */
export default screen(handbookScreenPrefab, [
  popup('9_handbook_1', { width: 742, height: 446 }, [
    group(campName(0), 'race', 0),
    group(roleName(0), 'job', 86),
    group('ui_damageType', 'type', 172),
    checkLine('_owned', '6_handbook_10003', { left: 300, top: 200, width: 340 }),
    button('_btnClear', 'ui_clearFilter', { left: 0, bottom: 0, width: 150, height: 52 }),
    button('_btnCancel', '1_cardChipCompound_10018', { right: 212, bottom: 0, width: 150, height: 52 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10019', { right: 0, bottom: 0, width: 200, height: 52 }),
  ]),
]);

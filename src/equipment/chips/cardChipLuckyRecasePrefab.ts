/*
 * Lets the player pick three skills from a list and sends them with the chip for a recast.
 * `setData` brings the chip, the callback and the pool of skills; each tap on a list entry changes
 * `picked` and redraws both the places and the list from it. Confirming needs a full set, and on
 * success the caller's callback runs before the popup closes.
 */
import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button, lightAmber, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import traitCard from '../pieces/traitCard';
import { cardChipHelper } from './cardChipHelper';
import chipCell, { cardPreviewChipListItem } from './cardPreviewChipListItem';
import type { ChipRecord } from './chipData';

const PICKS = 3;

/** Three skills are picked, and the recast grants one of them. */
export class cardChipLuckyRecasePrefab extends Thor {
  private chip: ChipRecord | null = null;
  private onDone: () => void = () => {};
  private pool: TableRow<'tactics_chip_skill'>[] = [];
  /** In the order of picking. */
  private picked: number[] = [];

  setData(chip: ChipRecord, onDone: () => void): void {
    this.chip = chip;
    this.onDone = onDone;
    // The chip's own row names the quality from which its skills are drawn. A missing value
    // becomes 0, which is then looked up like any other quality.
    const quality = AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chip.id, 'lucky_skill_quality') ?? 0;
    // The minus sign puts the highest skill number first.
    this.pool = sortBy(AppMain.Invoke.Chip.GetItemQualityList(quality), [(row) => -row.skill]);
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  updateUI(): void {
    // `setData` may come before the screen has started. Its data is kept then, and `start` draws
    // it.
    if (!this.started) return;
    const { $ui, picked, pool } = this;
    for (const index of [0, 1, 2]) {
      const skill = picked[index];
      $ui[`_add${index}`].active = !skill;
      $ui[`_trait${index}`].active = Boolean(skill);
      if (skill) $ui[`_trait${index}`].$traitCard.setData({ skill, kind: 'chip' });
    }
    // The button's look follows the count, but it can still be tapped with fewer picks, so the
    // handler checks again.
    lightAmber($ui._btnConfirm, picked.length === PICKS);
    $ui._list.$ScrollViewE.fill(pool, cardPreviewChipListItem, (item, row) => {
      item.onTap = ({ skill }) => this.toggle(skill);
      item.setChosen(picked.includes(row.skill));
      item.setData(row);
    });
  }

  private toggle(skill: number): void {
    const { picked } = this;
    // Taking a pick out moves the later ones up: with 7, 8 and 9 picked, a tap on 8 leaves 7 and
    // 9, and the third place is empty. A fourth skill is turned down with a message and no redraw.
    if (picked.includes(skill)) this.picked = picked.filter((one) => one !== skill);
    else if (picked.length < PICKS) picked.push(skill);
    else return TooltipText.i18nShow('1_cardChipCompound_10054');
    this.updateUI();
  }

  _onBtnConfirmTouchEnd(): void {
    const { chip, picked } = this;
    if (picked.length < PICKS) return TooltipText.i18nShow('1_cardChipCompound_10053');
    // This list stays as it was sent: at three picks nothing more is pushed, and a removal puts a
    // new array into `this.picked`.
    cardChipHelper.luckReloadChip(chip!.idAlias, picked, () => {
      this.onDone();
      TooltipText.i18nShow('1_cardChipCompound_10050');
      this.close();
    });
  }
}

const pick = (index: number): Piece =>
  framed(`_pick${index}`, 'ui/well', { width: 272, height: 84 }, [
    picture(`_add${index}`, 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
    placed(`_trait${index}`, traitCard, { left: 10, right: 8 }),
  ]);

export default screen(cardChipLuckyRecasePrefab, [
  popup('1_cardChipCompound_10048', { width: 890, height: 620 }, [
    text('hint', { key: '1_cardChipCompound_10052', size: 19, left: 0, right: 0, top: -2, align: 'center' }),
    row('picks', { left: 0, right: 0, top: 32, height: 84, gap: 12, justify: 'center' }, [0, 1, 2].map(pick)),
    list('_list', {
      left: 0,
      right: 0,
      top: 132,
      bottom: 66,
      cell: chipCell,
      columns: 2,
      stretch: true,
    }),
    button('_btnCancel', '3_common1', { left: 180, bottom: 0, width: 200, height: 54 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10051', { right: 180, bottom: 0, width: 200, height: 54, size: 22 }),
  ]),
]);

/*
 * Shows one tactical chip with its power, attributes, skills and lock, and offers the actions that
 * fit the place it was opened from. `show` looks the chip up in the store by alias, keeps it in
 * `chip` and switches buttons, height and lock by `userType`. The tap handlers work on that kept
 * record and take the unit from the content. Locking redraws the popup in place, while taking the
 * chip off closes it once the request is granted. Handlers that lead on to another screen mostly
 * close it at once.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import equipPropertyItem from '../card/equipPropertyItemPrefab';
import { lockButton } from '../card/lockButton';
import { followBag } from '../pieces/followBag';
import traitCard from '../pieces/traitCard';
import { cardChipHelper } from './cardChipHelper';
import type { cardChipRecasePrefab } from './cardChipRecasePrefab';
import type { ChipRecord } from './chipData';
import chipIcon from './chipIconPrefab';

/** What the details are opened for; without any they only tell. */
const Mode = { material: 0, spare: 1, worn: 2, wornElsewhere: 3, bag: 4, foreign: 5 } as const;

/**
 * `show` switches just these. `_btnPreview` isn't among them, so it appears whenever the row as a
 * whole does.
 */
const buttonNames = ['_btnResolve', '_btnUnwear', '_btnChange', '_btnRecase', '_btnWear'] as const;
/**
 * Names what to show, unlike a list of things to hide. `material` and `foreign` have no entry,
 * which leaves them without buttons and without a lock.
 */
const shown: Record<number, readonly (typeof buttonNames)[number][]> = {
  [Mode.spare]: ['_btnRecase', '_btnResolve', '_btnWear'],
  [Mode.worn]: ['_btnRecase', '_btnUnwear', '_btnChange'],
  [Mode.wornElsewhere]: ['_btnRecase', '_btnUnwear'],
  [Mode.bag]: ['_btnResolve', '_btnWear'],
};

interface ChipDetails {
  /**
   * The alias is enough for an owned chip, as the rest comes from the store. For `foreign` the
   * record has to be complete, because `show` reads its id, attributes and skills directly.
   */
  chipData: Pick<ChipRecord, 'idAlias'> & Partial<ChipRecord>;
  /** The unit that it is for; `selectIndex` is the place there. */
  heroInfo?: HeroRecord & { selectIndex: number };
  userType?: number;
}

const fullHeight = 620;
/**
 * The strip that the buttons take at the bottom: without them the panel shrinks from 620 to 558.
 * `fullHeight` has to match the popup's height in the layout below.
 */
const buttonsHeight = 62;
const previews = 'mainScene/prefabs/CardDetails/cardChip/cardPreviewChipPrefab';

/** One tactical chip, and what can be done with it where it was opened. */
export class cardChipDetailsPrefab extends DataThor<ChipDetails> {
  private chip!: ChipRecord;

  override start(): void {
    super.start();
    // Lets other screens close the details, for example after an action that leaves them open.
    Event.on(EventKeyEnum.closeCardChipDetailsUI, this.close, this);
    followBag(this.updateUI, this);
  }

  protected override show({ chipData: given, heroInfo, userType }: ChipDetails): void {
    const { Bag, Chip, Loader, chipData } = AppMain.Invoke;
    const { $ui } = this;
    const stored = chipData.getDataByIdAlias(given.idAlias);
    // If the store no longer holds the chip, the one shown last stays on display. On a first call
    // there is none, and the popup is left unfilled.
    const chip = userType === Mode.foreign ? (given as ChipRecord) : (stored ?? this.chip);
    if (!chip) return;
    this.chip = chip;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${Bag.GetColorById(chip.id)}`, $ui._bg.$Sprite);
    $ui._icon.$chipIconPrefab.setItemId(chip.id);
    $ui._labName.$i18nLabel.init(Chip.GetItemText(chip.id));
    $ui._labName.$Label.color = Chip.GetTacticsChipColor(chip.id);
    // `getChipComBat` writes the power into the records it gets. The copy keeps a power weighed
    // for this unit out of the stored chip, whose own is worked out for no unit in particular.
    const [{ combat = 0 }] = chipData.getChipComBat([{ ...chip }], heroInfo ?? null);
    $ui._labPower.$UpdateLabelValue.jumpTo(combat);
    for (const index of [0, 1]) {
      // A chip with one attribute gives the second line undefined and false.
      $ui[`_attr${index + 1}`].$equipPropertyItemPrefab.setData(chip.attr[index], index < chip.attr.length);
      const skill = chip.skill[index];
      $ui[`_skill${index + 1}`].active = Boolean(skill);
      $ui[`_skill${index + 1}`].$traitCard.setData({ skill, kind: 'chip' });
    }
    $ui._skills.active = chip.skill.length > 0;
    // Without a `userType` the chip counts as `material`, and a type that `shown` doesn't know
    // gets an empty list too.
    const buttons = shown[userType ?? Mode.material] ?? [];
    for (const name of buttonNames) $ui[name].active = buttons.includes(name);
    $ui._buttons.active = buttons.length > 0;
    $ui._panel.height = buttons.length ? fullHeight : fullHeight - buttonsHeight;
    this.showLock(chip, buttons.length > 0);
  }

  private showLock({ lock }: ChipRecord, canLock: boolean): void {
    const { _btn_lock, _btn_unlock, _labLock } = this.$ui;
    // At most one of the two lock buttons is active, and neither is when the popup has no buttons.
    // The label goes by the same condition, so the state isn't shown there either.
    _btn_lock.active = canLock && Boolean(lock);
    _btn_unlock.active = canLock && !lock;
    _labLock.active = canLock;
    _labLock.$i18nLabel.init(lock ? '1_cardChipCompound_10064' : '1_cardChipCompound_10063');
  }

  // ---- touches

  _onBtn_lockTouchEnd(): void {
    this.toggleLock();
  }

  _onBtn_unlockTouchEnd(): void {
    this.toggleLock();
  }

  private toggleLock(): void {
    // The callback runs after the store has the new state, so `updateUI` can draw the turned lock
    // from it. The event passes the change on to listeners outside this popup.
    cardChipHelper.lockChip(this.chip.idAlias, () => {
      this.updateUI();
      Event.emit(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, 'updateEquipInfomation');
    });
  }

  _onBtnUnwearTouchEnd(): void {
    const { heroInfo } = this.content;
    const { idAlias, toHeroIdAlias } = this.chip;
    // The unit comes from the content or, without one, from the chip itself. It is read before the
    // request, so the event in the callback names the unit that the chip was taken from, whatever
    // the chip's record says by then.
    const heroId = heroInfo?.idAlias ?? toHeroIdAlias;
    cardChipHelper.wearChip(heroId, 1, [{ chipId: idAlias, pos: heroInfo?.selectIndex ?? 0 }], () => {
      Event.emit(EventKeyEnum.drop_chip);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', heroId);
      this.close();
    });
  }

  _onBtnChangeTouchEnd(): void {
    openPopup('mainScene/prefabs/CardDetails/cardChip/cardWearChipPrefab', this.content.heroInfo);
    this.close();
  }

  /** Chips are put on from the places around a unit. */
  _onBtnWearTouchEnd(): void {
    // The bag gets its close event from the loader's callback, not straight from the tap; the
    // details themselves don't wait for that.
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/torvikPrefab/torvikPrefab', 'TopFullScreen', () =>
      Event.emit(EventKeyEnum.bagPrefab_CloseEvent),
    );
    this.close();
  }

  _onBtnPreviewTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(previews, 'Canvas');
  }

  _onBtnResolveTouchEnd(): void {
    const { id, idAlias } = this.chip;
    // Both lists describe the same chips in the same order, here just one. The details stay open
    // underneath.
    openPopup('public/prefabs/cardChipResolvePrefab', { chipAliasIds: [idAlias], chipIds: [id] });
  }

  _onBtnRecaseTouchEnd(): void {
    const { heroInfo } = this.content;
    // The kept record goes along, not the content's `chipData`, which may hold no more than an
    // alias.
    openPopup<cardChipRecasePrefab>(
      'mainScene/prefabs/CardDetails/cardChip/cardChipRecasePrefab',
      this.chip,
      heroInfo ?? null,
    );
    this.close();
  }
}

const width = 444;
const headHeight = 132;
const size = { width: 106, height: 50, size: 18 };
const caption = (name: string, key: string) =>
  text(name, { key, width, size: 16, weight: 600, height: 24, align: 'left', color: color.dim });

/**
 * Four buttons of 106 with three gaps of 8 need 448, which is 4 more than the 444 of the rows
 * above. The button row therefore reaches 2 further out on both sides.
 */
export default screen(cardChipDetailsPrefab, [
  popup('1_cardChipCompound_10057', { width: 492, height: 620 }, [
    picture('_bg', '', { left: -23, right: -23, top: -17, height: headHeight }),
    placed('_icon', chipIcon, { left: 0, top: -1 }),
    text('_labName', { left: 114, right: 62, top: -4, height: 56, size: 24, bold: true, flow: 'fit', align: 'left' }),
    row('power', { left: 114, width: 220, top: 60, height: 40, gap: 10 }, [
      text('word', { key: '1_cardChipCompound_10058', size: 17, weight: 600 }),
      figure('_labPower', { size: 30 }),
    ]),
    ...lockButton({ right: -10, top: -3 }),
    text('_labLock', { size: 16, right: -33, top: 44, width: 90, align: 'center', color: color.dim }),
    column('rows', { top: headHeight - 4, width, height: 360, gap: 6, justify: 'start' }, [
      caption('attributes', '1_cardChipCompound_10027'),
      placed('_attr1', equipPropertyItem, { width }),
      placed('_attr2', equipPropertyItem, { width }),
      caption('_skills', '1_cardChipCompound_10041'),
      placed('_skill1', traitCard, { width }),
      placed('_skill2', traitCard, { width }),
    ]),
    row('_buttons', { left: -2, right: -2, bottom: 0, height: 50, gap: 8, justify: 'end' }, [
      button('_btnResolve', '1_cardChipCompound_10062', size),
      button('_btnUnwear', '1_cardChipCompound_10061', size),
      button('_btnChange', '1_cardChipCompound_10060', size),
      button('_btnPreview', '1_cardChipCompound_10042', size),
      amberButton('_btnRecase', '1_cardChipCompound_10036', size),
      amberButton('_btnWear', '1_cardChipCompound_10004', size),
    ]),
  ]),
]);

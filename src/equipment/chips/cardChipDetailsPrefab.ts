import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Thor } from '../../foundation/ui/Thor';
import type { HeroRecord } from '../../units/HeroCalculator';
import { cardChipHelper } from '../cardChipHelper';
import type { ChipRecord } from '../chipData';
import { followBag } from '../pieces/followBag';

/** What the details are opened for; without any they only tell. */
const Mode = { material: 0, spare: 1, worn: 2, wornElsewhere: 3, bag: 4, foreign: 5 } as const;

const buttonNames = ['_btnResolve', '_btnUnwear', '_btnChange', '_btnRecase', '_btnWear'] as const;
const shown: Record<number, readonly (typeof buttonNames)[number][]> = {
  [Mode.spare]: ['_btnRecase', '_btnResolve', '_btnWear'],
  [Mode.worn]: ['_btnRecase', '_btnUnwear', '_btnChange'],
  [Mode.wornElsewhere]: ['_btnRecase', '_btnUnwear'],
  [Mode.bag]: ['_btnResolve', '_btnWear'],
};

interface ChipDetails {
  chipData: Pick<ChipRecord, 'idAlias'> & Partial<ChipRecord>;
  /** The unit that it is for; `selectIndex` is the place there. */
  heroInfo?: HeroRecord & { selectIndex: number };
  userType?: number;
}

type RecastPage = Thor & { setData(chip: ChipRecord, hero: HeroRecord | null): void };

const fullHeight = 620;
const buttonsHeight = 62;
const previews = 'mainScene/prefabs/CardDetails/cardChip/cardPreviewChipPrefab';

/** One tactical chip, and what can be done with it where it was opened. */
export class cardChipDetailsPrefab extends DataThor<ChipDetails> {
  static override readonly className: string = 'cardChipDetailsPrefab';

  private chip: ChipRecord | null = null;

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.closeCardChipDetailsUI, this.close, this);
    followBag(this.updateUI, this);
  }

  protected override show({ chipData: given, heroInfo, userType }: ChipDetails): void {
    const { Bag, Chip, Loader, chipData } = AppMain.Invoke;
    const { $ui } = this;
    const stored = chipData.getDataByIdAlias(given.idAlias);
    const chip = userType === Mode.foreign ? (given as ChipRecord) : (stored ?? this.chip);
    if (!chip) return;
    this.chip = chip;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${Bag.GetColorById(chip.id)}`, $ui._bg.$Sprite);
    $ui._icon.$chipIconPrefab.setItemId(chip.id);
    $ui._labName.$i18nLabel.init(Chip.GetItemText(chip.id));
    $ui._labName.$Label.color = Chip.GetTacticsChipColor(chip.id);
    const [{ combat = 0 }] = chipData.getChipComBat([{ ...chip }], heroInfo ?? null);
    $ui._labPower.$UpdateLabelValue.jumpTo(combat);
    for (const index of [0, 1]) {
      $ui[`_attr${index + 1}`].$equipPropertyItemPrefab.setData(chip.attr[index], index < chip.attr.length);
      const skill = chip.skill[index];
      $ui[`_skill${index + 1}`].active = Boolean(skill);
      $ui[`_skill${index + 1}`].$traitCard.setData({ skill, kind: 'chip' });
    }
    $ui._skills.active = chip.skill.length > 0;
    const buttons = shown[userType ?? Mode.material] ?? [];
    for (const name of buttonNames) $ui[name].active = buttons.includes(name);
    $ui._buttons.active = buttons.length > 0;
    $ui._panel.height = buttons.length ? fullHeight : fullHeight - buttonsHeight;
    this.showLock(chip, buttons.length > 0);
  }

  private showLock({ lock }: ChipRecord, canLock: boolean): void {
    const { _btn_lock, _btn_unlock, _labLock } = this.$ui;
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
    cardChipHelper.lockChip(this.chip!.idAlias, () => {
      this.updateUI();
      Event.emit(EventKeyEnum.TORVIKUPDATEUPDATEEQUIP, 'updateEquipInfomation');
    });
  }

  _onBtnUnwearTouchEnd(): void {
    const { heroInfo } = this.data!;
    const { idAlias, toHeroIdAlias } = this.chip!;
    const heroId = heroInfo?.idAlias ?? toHeroIdAlias;
    cardChipHelper.wearChip(heroId, 1, [{ chipId: idAlias, pos: heroInfo?.selectIndex ?? 0 }], () => {
      Event.emit(EventKeyEnum.drop_chip);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', heroId);
      this.close();
    });
  }

  _onBtnChangeTouchEnd(): void {
    openPopup('mainScene/prefabs/CardDetails/cardChip/cardWearChipPrefab', this.data!.heroInfo);
    this.close();
  }

  /** Chips are put on from the places around a unit. */
  _onBtnWearTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/torvikPrefab/torvikPrefab', 'TopFullScreen', () =>
      Event.emit(EventKeyEnum.bagPrefab_CloseEvent),
    );
    this.close();
  }

  _onBtnPreviewTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(previews, 'Canvas');
  }

  _onBtnResolveTouchEnd(): void {
    const { id, idAlias, isWear, lock } = this.chip!;
    if (Number(isWear) || lock) return TooltipText.i18nShow('code_613');
    openPopup('public/prefabs/cardChipResolvePrefab', { chipAliasIds: [idAlias], chipIds: [id] });
  }

  _onBtnRecaseTouchEnd(): void {
    const { heroInfo } = this.data!;
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/CardDetails/cardChip/cardChipRecasePrefab', 'Canvas', (node) =>
      node.getComponent<RecastPage>('cardChipRecasePrefab')?.setData(this.chip!, heroInfo ?? null),
    );
    this.close();
  }
}

/*
 * Lists the units of the run in one popup that serves three purposes, told apart by kind:
 * repairing, reviving, or looking them over and strengthening them with an item. The kind selects
 * the words, the order of the units and which button shows. Repairing and reviving end the stop
 * through DimensionWarHelper.finish and close the popup; using the item leaves it open and redraws
 * it.
 */
import { partition, sortBy } from 'es-toolkit';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { Confirm } from '../../../foundation/dialogs/Confirm';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, list } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { has, picture, row, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { itemInfoPrefab } from '../../../home/items/info/itemInfoPrefab';
import { DimensionWarHelper, type DimensionWarUnit } from '../DimensionWarHelper';
import { cardOf } from '../unit/unitCard';
import unit from './DimensionWarRepairItem';
import { backButton, glassPopup } from './glassPopup';

interface UnitList {
  /** A repair bay, a revival bay, or the units of the run with what strengthens them. */
  kind: 0 | 1 | 2;
  /**
   * Which stop of the floor this is, as finish needs it; 0 if left out.
   */
  index?: number;
  canMove?: boolean;
}

/**
 * Title, text and gain, in the order of kind, which is used as the index.
 */
const words = [
  ['2_10214', '7_dimensionWar9', 'plane_repairs'],
  ['2_10215', '7_dimensionWar6', 'plane_revivesAt'],
  ['2_10220', '7_dimensionWar5', ''],
] as const;
/**
 * Revival has no name because no branch asks for it: it is what remains when the other two are
 * ruled out.
 */
const [repair, , all] = [0, 1, 2];

/** The units of the run as it has left them, and what can be done for them here. */
export class DimensionWarRepair extends DataThor<UnitList> {
  override start(): void {
    // The event brings the unit whose card is to be opened.
    Event.on(
      EventKeyEnum.DimensionWarInfo,
      (unit: DimensionWarUnit) => openPopup('mainScene/prefabs/pveDimensionWar/DimensionWarCardInfo', cardOf(unit)),
      this,
    );
    super.start();
  }

  protected override show({ kind, canMove = false }: UnitList): void {
    const { _labTitle, _labText, _units, _labGain, _btnRepair, _btnUse, _held } = this.$ui;
    const [title, text, gain] = words[kind];
    _labTitle.$i18nLabel.init(title);
    _labText.$i18nLabel.init(text);
    _labGain.$i18nLabel.init(gain);
    // A bay that can't be entered yet can still be looked at, without its button.
    _btnRepair.active = kind !== all && canMove;
    _btnUse.active = _held.active = kind === all;
    if (kind === all) this.showHeld();
    _units.$ScrollViewE.initScrollview(this.units(kind), 'DimensionWarRepairItem');
  }

  /** Who needs it most comes first; who is beyond repair, last. */
  private units(kind: number): DimensionWarUnit[] {
    // Strongest first. The sort by health below is stable, so units with equal health stay in this
    // order.
    const units = sortBy(DimensionWarHelper.getHeroList(), [({ combat }) => -combat]);
    if (kind === all) return units;
    const sorted = sortBy(units, ['hpRate']);
    if (kind !== repair) return sorted;
    // Repairs leave a unit at 0 as it is, so the fallen go to the end. Rates of 1, 0 and 0.4 are
    // listed as 0.4, 1, 0 in a repair bay, but as 0, 0.4, 1 in a revival bay.
    const [fallen, standing] = partition(sorted, ({ hpRate }) => hpRate <= 0);
    return [...standing, ...fallen];
  }

  private showHeld(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { id } = DimensionWarHelper.powerUpItem();
    const { _item, _labHeld } = this.$ui;
    Loader.loadSpriteFrame(Bag.smallPicture(id), _item.$Sprite);
    _labHeld.$i18nLabel.init('plane_held', [Bag.getItemCount(id)]);
  }

  _onBtnRepairTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('heal');
    // Serves both bays, as the kind isn't sent. The popup closes in the callback, not at the
    // touch.
    DimensionWarHelper.finish({ mapId: '0', index: this.content.index ?? 0 }, () => this.close());
  }

  _onItemTouchEnd(): void {
    itemInfoPrefab.show({ id: DimensionWarHelper.powerUpItem().id });
  }

  _onBtnUseTouchEnd(): void {
    const { id, num } = DimensionWarHelper.powerUpItem();
    // Holding exactly the needed number is enough. With fewer, the player gets a message and no
    // question.
    if (AppMain.Invoke.Bag.getItemCount(id) < num) return TooltipText.i18nShow('4_wish23');
    Confirm.show({
      strTip: '7_dimensionWar8',
      strBtnL: '3_common1',
      strBtnR: '3_common2',
      // Nothing is used until this callback of the dialog runs; the redrawing waits in turn for
      // powerUp to call back.
      cbClickR: () => DimensionWarHelper.powerUp({}, () => this.refresh()),
    });
  }

  @isComponentValid
  private refresh(): void {
    this.updateUI();
  }
}

/**
 * Both buttons take the same place. That works because show never activates them together: one
 * needs the kind to be all, the other needs it not to be.
 */
const foot = { right: 24, bottom: 16, width: 250, height: 66, size: 26 } as const;

export default glassPopup(DimensionWarRepair, 'onGlass', [
  text('_labTitle', { left: 26, top: 16, width: 500, size: 24, bold: true }),
  list('_units', { left: 20, right: 20, top: 56, height: 372, cell: unit, gap: 12, horizontal: true }),
  text('_labText', { left: 26, width: 620, bottom: 60, height: 48, size: 18, flow: 'fit' }),
  text('_labGain', { left: 26, width: 620, bottom: 28, size: 18, weight: 600, color: color.synced }),
  row('_held', { left: 26, bottom: 18, width: 420, height: 48, gap: 8 }, [
    picture('_item', '', { width: 48, height: 48, with: has(Button) }),
    text('_labHeld', { size: 18, weight: 600, color: color.dim }),
  ]),
  backButton(284),
  amberButton('_btnRepair', '2_10216', foot),
  amberButton('_btnUse', '2_10221', foot),
]);

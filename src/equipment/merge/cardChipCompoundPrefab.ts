/*
 * Runs the merge screen from choosing chips to showing the outcome. The choice lives in
 * needMaterials and changes through choose, or through dropLost when the bag changes; both end in
 * updateUI, which redraws the whole screen from it. Picking by hand goes through a popup that
 * calls back into choose, while the fill button takes what quickFill proposes. A merge sends the
 * chips' keys to the server, and the reply decides which result popup opens. Nothing is taken from
 * the choice until that reply is there.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import type { Result } from '../../net/protocol';
import { cardChipHelper } from '../chips/cardChipHelper';
import type { ChipRecord } from '../chips/chipData';
import { followBag } from '../pieces/followBag';
import { turnToFront } from '../pieces/turnToFront';
import type { cardChipCompoundPickOnPrefab } from './cardChipCompoundPickOnPrefab';
import { failedMerges } from './failedMerges';
import { LEAST_CHIPS, quickFill } from './materials';

const folder = 'mainScene/prefabs/CardDetails/cardChip/';
/**
 * These numbers match the _icon0 to _icon4 names in the layout.
 */
const places = [0, 1, 2, 3, 4];

/** Merging: two to five chips of one type may become one of the next; the chance shows before anything is used up. */
export class cardChipCompoundPrefab extends Thor {
  private needMaterials: ChipRecord[] = [];
  /** The player can pay for the last choice that was shown. */
  private moneyEnough = false;

  override start(): void {
    followBag(this.dropLost, this);
    // The screen is drawn at once with what is known, and again when the reply has been stored.
    this.updateUI();
    cardChipHelper.getList((state) => {
      AppMain.Invoke.userData.setUserInfo(state);
      this.updateUI();
    });
  }

  setData(_: unknown): void {}

  /** What was used up, locked or put on meanwhile leaves its place. */
  private dropLost(): void {
    // The chips are looked up afresh by idAlias, because the records held here may be older than
    // the bag.
    const owned = AppMain.Invoke.chipData.getMap(true);
    const left = this.needMaterials.filter(({ idAlias }) => {
      const chip = owned[idAlias];
      // Number makes a worn flag of '0' count as not worn; as a string it would be truthy.
      return chip && !chip.lock && !Number(chip.isWear);
    });
    if (left.length < this.needMaterials.length) this.needMaterials = left;
    // The redraw is needed even if no chip was dropped, since the amount of currency owned may
    // have changed.
    this.updateUI();
  }

  private choose(materials: ChipRecord[]): void {
    this.needMaterials = materials;
    this.updateUI();
    // The icons turn after the redraw, when they already hold the new chips. The value passed
    // grows with the place: 0, 0.04, 0.08 and so on.
    for (const index of materials.keys()) turnToFront(this.$ui[`_icon${index}`], index * 0.04);
  }

  // ---- what it shows

  @isComponentValid
  updateUI(): void {
    if (!this.started) return;
    const { needMaterials, $ui } = this;
    for (const index of places) {
      const icon = $ui[`_icon${index}`].$chipIconPrefab;
      const chip = needMaterials[index];
      if (chip) icon.setItemId(chip.id);
      else icon.setAddIcon();
    }
    // The first chip stands for the whole choice, as the chips are of one type.
    const [first] = needMaterials;
    if (first) this.showResult(first.id, needMaterials.length);
    else this.showNothing();
    // This has to follow showResult, which sets moneyEnough. With no chips that flag keeps its
    // last value, and the length test keeps the button unlit.
    lightAmber($ui._btnMerge, needMaterials.length >= LEAST_CHIPS && this.moneyEnough);
    this.showResearch();
  }

  private showNothing(): void {
    const { $ui } = this;
    $ui._resultIcon.$chipIconPrefab.setUnAddIcon();
    $ui._labName.$i18nLabel.init('');
    $ui._labExplain.$i18nLabel.init('ui_addChips');
    $ui._labChance.$i18nLabel.init('1_cardChipCompound_10012', ['0%']);
    $ui._labConsolation.$Label.string = '';
    $ui._cost.active = false;
  }

  private showResult(type: number, count: number): void {
    const { Bag, Chip, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const result = Chip.GetItemNextLevId(type);
    $ui._resultIcon.$chipIconPrefab.setItemId(result);
    $ui._labName.$i18nLabel.init(Chip.GetNameByChipId(type));
    $ui._labName.$Label.color = Bag.GetColorValueById(result);
    $ui._labExplain.$i18nLabel.init(Chip.GetItemCompoundExplain(type));
    $ui._labChance.$i18nLabel.init('1_cardChipCompound_10012', [Chip.GetItemNeedMaterialsNum([type], count)]);
    const each = Config.getRowAttr('tactics_chip', 'id', type, 'merge_score') ?? 0;
    // Shows what a failure would earn: a score of 20 and 3 chips give +60.
    $ui._labConsolation.$Label.string = `+${inThousands(each * count)}`;
    const [cost] = Chip.GetItemOtherExpend([type], count);
    $ui._cost.active = true;
    Loader.loadSpriteFrame(Bag.smallPicture(cost.id), $ui._costIcon.$Sprite);
    const owned = Bag.getPropertyCount(cost.id);
    // The exact amount is enough: 500 owned pays a cost of 500.
    this.moneyEnough = owned >= cost.num;
    $ui._labCost.$Label.string = `${CoinTool.overLength(owned)}/${CoinTool.overLength(cost.num)}`;
    $ui._labCost.$Label.color = this.moneyEnough ? '#FFF200' : '#FF0000';
  }

  private showResearch(): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const { reward, points, needed, progress } = failedMerges();
    $ui._reward.$chipIconPrefab.setItemId(reward);
    $ui._labReward.$i18nLabel.init(Bag.GetNameById(reward));
    $ui._labReward.$Label.color = Bag.GetColorValueById(reward);
    $ui._bar.$ProgressBar.progress = progress;
    $ui._labPoints.$Label.string = `${inThousands(points)}/${inThousands(needed)}`;
  }

  // ---- choosing

  private pick(place: number): void {
    // The arrow function keeps this bound when the popup calls it later.
    const choose = (chosen: ChipRecord[]) => this.choose(chosen);
    openPopup<cardChipCompoundPickOnPrefab>(`${folder}cardChipCompoundPickOnPrefab`, this.needMaterials, place, choose);
  }

  _onMaterial0TouchEnd(): void {
    this.pick(0);
  }

  _onMaterial1TouchEnd(): void {
    this.pick(1);
  }

  _onMaterial2TouchEnd(): void {
    this.pick(2);
  }

  _onMaterial3TouchEnd(): void {
    this.pick(3);
  }

  _onMaterial4TouchEnd(): void {
    this.pick(4);
  }

  _onBtnFillTouchEnd(): void {
    const { Chip, chipData } = AppMain.Invoke;
    const materials = quickFill(chipData.getUnUseChipData2().filter(({ id }) => Chip.GetItemNextLevId(id)));
    // When there is nothing to fill in, the present choice stays.
    if (!materials.length) return TooltipText.i18nShow('1_cardChipCompound_10021');
    this.choose(materials);
  }

  // ---- merging

  _onBtnMergeTouchEnd(): void {
    const { needMaterials } = this;
    if (!this.moneyEnough) return TooltipText.i18nShow('1_cardChipCompound_10022');
    if (needMaterials.length < LEAST_CHIPS) return TooltipText.i18nShow('com_tips3');
    const [{ id }] = needMaterials;
    // Result, type and count are fixed before the request goes out. onMerged needs them after it
    // has emptied the places.
    const result = AppMain.Invoke.Chip.GetItemNextLevId(id);
    const keys = needMaterials.map(({ idAlias }) => idAlias);
    cardChipHelper.chipMerge(keys, (_, reply) => this.onMerged(reply, result, id, keys.length));
  }

  @isComponentValid
  private onMerged(reply: Result<'game.chipHandler.merge'>, result: number, itemId: number, chipNum: number): void {
    // The places are emptied for either outcome, before a popup covers the screen.
    this.choose([]);
    if (reply.isWin) {
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderHandler');
      return openPopup(`${folder}cardChipCompoundSuccPrefab`, result);
    }
    const { chipGrade, sendFailReward } = reply;
    // The new grade is stored first, so that the redraw after it comes with the current state.
    AppMain.Invoke.userData.setUserInfo({ chipGrade });
    this.updateUI();
    openPopup(`${folder}cardChipCompoundFailPrefab`, { itemId, chipNum });
    // The reward sent for a failure is shown in addition to the popup about the lost chips.
    getItems.show({ getItemList: sendFailReward });
  }

  // ---- looking closer

  private explain(place: number): void {
    const chip = this.needMaterials[place];
    // Holding an empty place does nothing.
    if (chip) openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: chip, userType: 0 });
  }

  _onMaterial0TouchLong(): void {
    this.explain(0);
  }

  _onMaterial1TouchLong(): void {
    this.explain(1);
  }

  _onMaterial2TouchLong(): void {
    this.explain(2);
  }

  _onMaterial3TouchLong(): void {
    this.explain(3);
  }

  _onMaterial4TouchLong(): void {
    this.explain(4);
  }

  _onResultTouchLong(): void {
    const id = this.$ui._resultIcon.$chipIconPrefab.getItemId();
    // Without a result there is no id, and nothing opens.
    if (id) itemInfoPrefab.show({ id });
  }

  _onBtnPreviewTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}cardPreviewChipPrefab`, 'Canvas');
  }

  _onBtnResearchTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}cardChipCompoundResearchRewardPrefab`, 'Canvas');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('1_cardChipCompound_10025', 'com_tips_int');
  }
}

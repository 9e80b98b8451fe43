import { uniq } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import { campName } from '../../units/pieces/typeNames';
import { type Blessing, blessingOf } from '../blessing';
import { ADVANCED, buildHelper } from '../buildHelper';
import { percent, WISHED_SHARE } from '../PoolRules';
import { AdvancedPool, wishes } from '../pools/LastingPool';
import type { Draw, DrawNum } from '../pools/Pool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './Stage';

const folder = 'mainScene/prefabs/buildPrefab/';
/** Who stands there before anybody is wished for. */
const poster = [23501, 21501, 24501];
const maskHeight = 104;

/** How far the player's blessing is. */
export function ownBlessing(): Blessing {
  const { Config, syncData } = AppMain.Invoke;
  return blessingOf(Config, buildHelper.getBuildDataById(ADVANCED), syncData.getSyncMinLevel());
}

/** Which list the picker sets: that of the wishes, or the one unit of the blessing. */
export type WishMode = 0 | 1;

export class buildSeniorPrefab extends PoolPanel {
  static override readonly className: string = 'buildSeniorPrefab';
  protected readonly rules = 'summon_help_1_desc';

  readonly pool = new AdvancedPool();

  sceneOf({ state }: AdvancedPool): Scene {
    const { wishList = [], blessingHeroId = 0 } = state;
    const { progress, span } = ownBlessing();
    const wished = wishList.length === wishes ? wishList : poster;
    const units = uniq([...(blessingHeroId ? [blessingHeroId] : []), ...wished]).slice(0, wishes);
    return { place: 'dock', units, light: '#ffc858', glow: span ? progress / span : 0 };
  }

  protected show(pool: AdvancedPool): void {
    const { $ui } = this;
    const { wishList = [], hitWishList = [] } = pool.state;
    $ui._openLayer.active = pool.toWishes > 0;
    $ui._wishBg.active = !$ui._openLayer.active;
    $ui._openLevel.$i18nLabel.init('8_build_11', [pool.toWishes]);
    $ui._labShare.$i18nLabel.init('ui_wishShare', [percent(WISHED_SHARE)]);
    const wished = [...wishList].sort((a, b) => a - b);
    for (let index = 0; index < wishes; index++) {
      const line = $ui[`_item${index + 1}`].$UnitLine;
      const id = wished[index];
      if (id) line.show(id, campName(AppMain.Invoke.Card.GetRaceById(id)), hitWishList.includes(id));
      else line.showEmpty('ui_addWish');
    }
    this.showBlessing(wishList.length === wishes, pool.state.blessingHeroId ?? 0);
  }

  private showBlessing(isOpen: boolean, heroId: number): void {
    const { $ui } = this;
    const { progress, span, remaining } = ownBlessing();
    $ui._itemNode.active = heroId > 0;
    if (heroId) {
      $ui._blessed.$itemIconPrefab.setData({ id: heroId });
      $ui._imgMask.height = Math.max(0, maskHeight * (1 - (span ? progress / span : 0)));
      $ui._labBlessed.$i18nLabel.init('ui_blessed', [`<LAN>${AppMain.Invoke.Card.GetNameById(heroId)}</LAN>`]);
    } else $ui._labBlessed.$i18nLabel.init(isOpen ? 'ui_chooseBlessed' : '4_wish57');
    if (!isOpen) $ui._persent.$i18nLabel.init('7_build_5');
    else if (remaining) $ui._persent.$i18nLabel.showPlain(`${progress} / ${span}`);
    else $ui._persent.$i18nLabel.init('7_build_6');
  }

  override draw(num: DrawNum, done: (draw: Draw) => void): void {
    this.pool.drawWithWishes(num, done, (mode) => openPicker(mode));
  }

  // ---- taps

  _onItem1TouchEnd(): void {
    openPicker(0);
  }

  _onItem2TouchEnd(): void {
    openPicker(0);
  }

  _onItem3TouchEnd(): void {
    openPicker(0);
  }

  _onItem4TouchEnd(): void {
    if ((this.pool.state.wishList ?? []).length < wishes) TooltipText.i18nShow('4_wish57');
    else openPicker(1);
  }

  _onBtnBlessTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}buildBlessLayerPrefab`, 'Canvas');
  }
}

const openPicker = (mode: WishMode) => openPopup(`${folder}buildSelectItemPrefab`, mode);

/*
 * Runs the advanced build's panel: it shows the wished units, the unit promised by the blessing
 * and how far that blessing has come, and it supplies the scene for the stage. `show` reads the
 * pool's state, picks the locked or the open layer, fills the wish rows and then hands over to
 * `showBlessing`. The scene's glow and the mask over the promised unit both come from
 * `ownBlessing`, so they move together. Draws and taps lead to one picker, opened with a mode that
 * says which list it sets.
 */
import { uniq } from 'es-toolkit';
import { percent } from '../../data/bag/dropGoods';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { iconButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import itemIcon from '../../home/items/itemIconPrefab';
import { campName } from '../../units/pieces/typeNames';
import { type Blessing, blessingOf, isResetByWishes, plusRow } from '../blessing';
import { buildHelper } from '../buildHelper';
import { ADVANCED, WISHED_SHARE, wishes } from '../PoolRules';
import { unitLine } from '../pieces/UnitLine';
import { AdvancedPool } from '../pools/LastingPool';
import type { Draw, DrawNum } from '../pools/Pool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';

const folder = 'mainScene/prefabs/buildPrefab/';
/** Who stands there before anybody is wished for. */
const poster = [23501, 21501, 24501];
/**
 * Height of the mask at zero progress; `showBlessing` scales it down from here.
 */
const maskHeight = 104;

/** How far the player's blessing is. */
export function ownBlessing(): Blessing {
  // The result depends on three things: the config, the stored data of the advanced pool and the
  // synced minimum level. It is worked out anew on every call, so callers see the present state
  // and keep no copy.
  const { Config, syncData } = AppMain.Invoke;
  return blessingOf(Config, buildHelper.getBuildDataById(ADVANCED), syncData.getSyncMinLevel());
}

/** Which list the picker sets: that of the wishes, or the one unit of the blessing. */
export type WishMode = 0 | 1;

/** The advanced build: whom the player wishes for, and who is sure to come one day. */
export class buildSeniorPrefab extends PoolPanel {
  protected readonly rules = 'summon_help_1_desc';

  readonly pool = new AdvancedPool();

  sceneOf({ state }: AdvancedPool): Scene {
    // The state may lack both fields, so a missing list counts as empty and a missing unit as 0,
    // which means nobody is chosen.
    const { wishList = [], blessingHeroId = 0 } = state;
    const { progress, span } = ownBlessing();
    // A partly filled list is not shown on the stage; the poster units stand in until the list is
    // full.
    const wished = wishList.length === wishes ? wishList : poster;
    // The blessed unit goes first so that the cut cannot drop it, and `uniq` keeps it from
    // appearing twice when it is also wished for. With three places, blessing 7 and wishes 5, 6, 8
    // give 7, 5, 6.
    const units = uniq([...(blessingHeroId ? [blessingHeroId] : []), ...wished]).slice(0, wishes);
    // A span of 0 would make the division yield NaN, so the glow is 0 then. Progress 30 of 120
    // gives 0.25.
    return { place: 'dock', units, light: '#ffc858', glow: span ? progress / span : 0 };
  }

  protected show(pool: AdvancedPool): void {
    const { $ui } = this;
    const { wishList = [], hitWishList = [] } = pool.state;
    // A positive `toWishes` means the wishes are still locked. Exactly one of the two layers is
    // active after these two lines, yet the texts and rows below are filled in either way.
    $ui._openLayer.active = pool.toWishes > 0;
    $ui._wishBg.active = !$ui._openLayer.active;
    $ui._openLevel.$i18nLabel.init('8_build_11', [pool.toWishes]);
    $ui._labShare.$i18nLabel.init('ui_wishShare', [percent(WISHED_SHARE)]);
    // Copied before sorting, because `sort` works in place and would reorder the list held in the
    // pool's state. Ordering by id keeps a unit's row independent of the order in which it was
    // picked.
    const wished = [...wishList].sort((a, b) => a - b);
    for (let index = 0; index < wishes; index++) {
      const line = $ui[`_item${index + 1}`].$UnitLine;
      // Past the end of a short list this is undefined, so with two wishes the third row falls
      // through to the empty prompt.
      const id = wished[index];
      if (id) line.show(id, campName(AppMain.Invoke.Card.GetRaceById(id)), hitWishList.includes(id));
      else line.showEmpty('ui_addWish');
    }
    // The blessing counts as open only with a full wish list, the same condition that
    // `_onItem4TouchEnd` applies before opening the picker.
    this.showBlessing(wishList.length === wishes, pool.state.blessingHeroId ?? 0);
  }

  /**
   * Handles the tile and the progress text separately: the tile follows `heroId`, the progress
   * text follows `isOpen`. A unit id of 0 hides the item and shows a prompt instead.
   */
  private showBlessing(isOpen: boolean, heroId: number): void {
    const { $ui } = this;
    const { progress, span, remaining } = ownBlessing();
    $ui._itemNode.active = heroId > 0;
    if (heroId) {
      $ui._blessed.$itemIconPrefab.setData({ id: heroId });
      // The mask shrinks as progress grows: 30 of 120 leaves 104 * 0.75 = 78. A span of 0 counts
      // as complete and gives height 0, and `Math.max` keeps the height from going negative if
      // progress exceeds the span.
      $ui._imgMask.height = Math.max(0, maskHeight * (1 - (span ? progress / span : 1)));
      const { Card, Config } = AppMain.Invoke;
      // The login day and the config decide whether wishes reset the blessing; that picks between
      // the two wordings below, which take the same arguments.
      const isSure = !isResetByWishes(Config, buildHelper.getLoginDay());
      const saved = plusRow(Config).summonplus_extrasave;
      $ui._labBlessed.$i18nLabel.init(isSure ? 'ui_blessed' : 'ui_blessedSoon', [
        `<LAN>${Card.GetNameById(heroId)}</LAN>`,
        saved,
      ]);
    } else $ui._labBlessed.$i18nLabel.init(isOpen ? 'ui_chooseBlessed' : '4_wish57');
    // Three cases: a fixed text while the wish list is short, plain numbers such as 30/120 while
    // something remains, and another fixed text once nothing does.
    if (!isOpen) $ui._persent.$i18nLabel.init('7_build_5');
    else if (remaining) $ui._persent.$i18nLabel.showPlain(`${progress}/${span}`);
    else $ui._persent.$i18nLabel.init('7_build_6');
  }

  override draw(num: DrawNum, done: (draw: Draw) => void): void {
    // The pool receives a callback rather than opening anything itself, so it can ask for the
    // picker in either mode without knowing about the popup.
    this.pool.drawWithWishes(num, done, (mode) => openPicker(mode));
  }

  // ---- taps

  _onOpenLayerTouchEnd(): void {
    TooltipText.i18nShow('summon_ui_text_2', [this.pool.toWishes]);
  }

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
    // The blessed unit can be chosen only after the wish list is full; before that a tap just
    // shows a tooltip. A missing list counts as empty.
    if ((this.pool.state.wishList ?? []).length < wishes) TooltipText.i18nShow('4_wish57');
    else openPicker(1);
  }

  _onBtnBlessTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}buildBlessLayerPrefab`, 'Canvas');
  }
}

/**
 * The class methods read this constant when they are called, not when the class is defined, so it
 * may stand below them.
 */
const openPicker = (mode: WishMode) => openPopup(`${folder}buildSelectItemPrefab`, mode);

/**
 * Must stay above the default export, which calls it while the module loads. The third row gets
 * top 50 + 2 * 86 = 222.
 */
const line = (index: number) => unitLine(`_item${index}`, { left: 16, top: 50 + (index - 1) * 86, with: has(Button) });

const blessing = box('_blessBg', { left: 1, right: 1, top: 314, height: 185 }, [
  fill('ground', color.amber, { ...whole, bottom: 18, opacity: 22 }),
  fill('rule', color.amber, { left: 0, right: 0, top: 0, height: 1, opacity: 110 }),
  text('title', { key: 'ui_blessing', size: 20, bold: true, left: 15, top: 11, width: 108, color: color.amber }),
  iconButton('_btnBless', 'ui/icon/help', { left: 116, top: 4, width: 40, height: 38, size: 20, ink: color.amber }),
  text('_persent', { size: 20, bold: true, right: 15, top: 11, width: 84 }),
  box('_item4', { left: 15, top: 48, width: 122, height: 122, blocks: true, with: has(Button) }, [
    picture('frame', '$bundleRes/public/common_frame/item_4', whole),
    picture('add', 'ui/icon/add', { width: 44, height: 44, color: color.amber }),
    box('_itemNode', { ...whole, active: false }, [
      placed('_blessed', itemIcon, { ...whole, width: 122, height: 122 }),
      // It sinks as the blessing fills.
      fill('_imgMask', color.ink, { left: 3, right: 3, top: 3, height: 100, opacity: 176 }, [
        fill('edge', color.amber, { left: 0, right: 0, bottom: 0, height: 2 }),
      ]),
    ]),
  ]),
  text('_labBlessed', {
    left: 150,
    right: 12,
    top: 48,
    height: 122,
    size: 17,
    flow: 'fit',
    align: 'left',
    color: '#ffe6c4',
  }),
]);

/**
 * Both layers fill the panel and `show` switches between them. `_openLayer` takes touches itself,
 * and a tap on it reports `toWishes` through `_onOpenLayerTouchEnd`.
 */
export default screen(buildSeniorPrefab, [
  panel(whole, [
    box('_wishBg', whole, [
      text('title', { key: 'ui_wishList', size: 20, bold: true, left: 16, top: 14, width: 110 }),
      text('_labShare', { size: 16, right: 16, top: 16, width: 124, color: color.dim }),
      ...[1, 2, 3].map(line),
      blessing,
    ]),
    box('_openLayer', { ...whole, blocks: true, active: false }, [
      picture('lock', 'ui/lock', { centerY: 60, width: 64, height: 64, color: color.amber }),
      text('title', { key: 'ui_wishList', size: 24, bold: true, centerY: 0, left: 16, right: 16, align: 'center' }),
      text('_openLevel', {
        centerY: -62,
        left: 24,
        right: 24,
        height: 80,
        size: 18,
        flow: 'fit',
        align: 'center',
        valign: 'top',
        color: color.dim,
      }),
    ]),
  ]),
]);

/*
 * Draws a small tile that stands for the price of a reform slot and leads to the popup where units
 * are picked to pay it. The slot card hands it a ReformMaterial; the picks themselves stay in
 * cardHelper, stored by slot type, and are read anew at each drawing. A tap passes the same data
 * on to the popup, which emits TORVIKREFORMUPDATE as it closes, and that event makes the tile draw
 * itself again.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { cardHelper } from '../cardHelper';
import { starRow } from '../pieces/starRow';
import type { SlotCost } from './reformSlots';

/**
 * Travels unchanged from the slot card to the tile and on to the popup, so both search for units
 * with the same cost and the same target unit.
 */
export interface ReformMaterial {
  cost: SlotCost;
  /** The slot's type. */
  type: number;
  /** The unit whose slot it is. */
  idAlias: string;
}

/** The units that open a reform slot: which ones it takes, and how many are chosen. */
export class torvikReformHeroItem extends DataThor<ReformMaterial> {
  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    super.start();
  }

  /**
   * A cost of kind 1 names the unit itself, so its icon shows even before anything is picked. For
   * kind 2 the first pick lends its icon; until then the camp picture and the stars stand in. With
   * key 3, star 5, count 2 and no picks, id is undefined: camp 3, five stars and the numbers 0 and
   * 2 are shown. Camp 0 takes any unit and gets no picture.
   */
  protected override show({ cost, type }: ReformMaterial): void {
    const { _icon, _race, _stars, _txtCount, _img_mask, _img_add } = this.$ui;
    const { heroData, Loader } = AppMain.Invoke;
    const owned = heroData.getMap(true);
    const picks = cardHelper.getTorvikReformRecord(type);
    // Undefined when nothing is picked, and also when the picked unit is no longer in the map.
    const first = owned[picks[0]];
    const id = cost.kind === 1 ? cost.key : first?.id;
    _icon.active = id !== undefined;
    _icon.$itemIconPrefab.setData({ id, fixedStar: cost.star });
    _race.active = !id && cost.key > 0;
    if (_race.active) Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${cost.key}`, _race.$Sprite);
    _stars.active = !id;
    _stars.$starsPrefab.setStar(cost.star);
    _txtCount.$i18nLabel.init('6_reform_10030', [picks.length, cost.count]);
    // One pick is enough to lift the shade and the plus; whether the count is reached shows only
    // in the text.
    _img_mask.active = _img_add.active = !picks.length;
  }

  /**
   * Looks for fitting units before opening the popup, so that a player who owns none gets a
   * message instead. The search takes the cost as a kind and a list in the order key, star, count.
   */
  _onTouchEnd(): void {
    if (!this.data) return;
    const { cost, type, idAlias } = this.data;
    const { kind, key, star, count } = cost;
    const fitting = cardHelper.GetHeroReformNeedHeros(kind, [key, star, count], idAlias);
    if (!fitting.length) return TooltipText.i18nShow('6_reform_10047');
    openPopup('mainScene/prefabs/torvikPrefab/torvikReformSelHeroPrefab', { cost, type, idAlias });
  }
}

export default widget(torvikReformHeroItem, 84, 108, [
  framed('ground', 'ui/well', { top: 0, width: 84, height: 84 }, [
    picture('_race', '', { width: 46, height: 46, centerY: 6, active: false }),
    placed('_stars', starRow(15, 'center'), { bottom: 5 }),
    placed('_icon', itemIcon, { width: 80, height: 80 }),
    fill('_img_mask', color.shade, { width: 80, height: 80, opacity: 110 }),
    picture('_img_add', 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
  ]),
  text('_txtCount', { size: 18, bold: true, bottom: 0, width: 84 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikReformHeroItem: torvikReformHeroItem;
  }
}

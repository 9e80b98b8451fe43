/*
 * Lays out the gift shop: four tabs on the left, a header with banner, title and remaining time,
 * and the goods beneath it. The banners lie on top of one another, as do the two lists, so
 * rechargeGift has to keep a single one of them active. The toggle group on the tab column ties
 * the four tabs together.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { list, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, column, framed, has, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { rechargeGift } from './rechargeGift';
import rechargeGiftItem from './rechargeGiftItem.layout';
import rechargeShopItem from './rechargeShopItem.layout';

/**
 * The names given to it are the ones that rechargeGift lists in its tabs array.
 */
const shelf = (name: string) => tab(name, { width: 160, height: 50 });
const pictures = 'mainScene/img/rechargePrefab/banner_';
/**
 * Starts inactive; switchGift() turns on the banner of the chosen shelf.
 */
const banner = (name: string, period: string) =>
  picture(name, pictures + period, { right: 0, top: 0, width: 700, height: 110, active: false });

export default screen(rechargeGift, [
  // Beneath the cell of the menu that opened it.
  column('_tabs', { left: 0, top: 62, width: 176, height: 300, align: 'end', with: has(ToggleGroup) }, [
    shelf('_toggle0'),
    shelf('_toggle1'),
    shelf('_toggle2'),
    shelf('_toggle3'),
  ]),
  framed('head', 'ui/panelBig', { left: 192, right: 0, top: 0, height: 112 }, [
    clipped('banners', { left: 1, right: 1, top: 1, bottom: 1 }, [
      banner('_imgBgDay', 'day'),
      banner('_imgBgWeek', 'week'),
      banner('_imgBgMonth', 'month'),
      banner('_imgBgMoney', 'money'),
    ]),
    column('words', { left: 28, top: 0, bottom: 0, width: 500, align: 'start', justify: 'center', gap: 6 }, [
      text('_labTitle', { size: 30, bold: true }),
      text('_labLevelTime', { size: 18, color: color.cyan }),
    ]),
  ]),
  box('_goods', { left: 192, right: 0, top: 128, bottom: 0 }, [
    list('_packs', { ...whole, columns: 4, stretch: true, cell: rechargeGiftItem }),
    list('_diamonds', { ...whole, columns: 3, stretch: true, cell: rechargeShopItem }),
  ]),
]);

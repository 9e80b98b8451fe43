/*
 * Builds the trade board's screen: a scaled map on the left, a column of menu buttons at the edge
 * and a panel with news, held goods, advice and the roll button on the right. Siblings are listed
 * from back to front, so on the map the wakes and lanes lie under the cities, and the ship and the
 * die pass over them. Numbered names such as _wave0, _news0 and _held0, and _city followed by an
 * id, are what tradePrefab looks up at run time, so a renamed or dropped part must change there
 * too. Parts marked active: false stay hidden until that class turns them on.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Graphics } from '../../engine/draw/Graphics';
import { Button } from '../../engine/ui/Button';
import { amberButton, panel } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { menuButton } from '../../home/menuButton';
import newsRow from './tradeEventItemPrefab';
import heldBox from './tradeItem2Prefab';
import city from './tradeItemCityPrefab';
import { cityIds, mapSize, tradePrefab } from './tradePrefab';

/**
 * Shared by the panel and the map's area, which keeps them apart: the panel takes 16 + 402 = 418
 * from the right edge and the area ends at 402 + 20 = 422, leaving a gap of 4.
 */
const panelWidth = 402;
/**
 * With left: 16 the buttons reach to 124, while the area of the map begins at a fixed 122. A wider
 * menu therefore needs that number raised by hand, or the buttons run further into the map.
 */
const menuWidth = 108;

/** Where the sea glitters, from the middle of the map. */
const waves = [
  [-290, 20],
  [-130, 60],
  [130, 20],
  [300, 60],
  [-150, 240],
  [150, 250],
  [-140, -250],
  [140, -240],
].map(([centerX, centerY], index) => ({ centerX, centerY, width: 50 + (index % 3) * 16, height: 18 }));

/** The map of cities; what is new, what the warehouse holds, and the dice. */
export default screen(tradePrefab, [
  box('_area', { left: 122, right: panelWidth + 20, top: 64, bottom: 0, safe: true }, [
    box('_map', { ...mapSize, centerY: -8 }, [
      ...waves.map((place, index) => picture(`_wave${index}`, 'ui/trade/wake', { ...place, opacity: 0 })),
      box('_lanes', { ...whole, with: has(Graphics) }),
      picture('_trader1', 'ui/port/trader1', { centerX: -320, centerY: 34, width: 62, height: 31 }),
      picture('_trader3', 'ui/port/trader3', {
        centerX: 310,
        centerY: -4,
        width: 62,
        height: 31,
        with: (node) => {
          // Turned round because this trader starts on the right and sails left first.
          // tradePrefab's live() reads this scaleX when it builds the endless trip and turns the
          // ship by twice its value, so from -1 it goes to 1 and back again.
          node.scaleX = -1;
        },
      }),
      ...cityIds.map((id) => placed(`_city${id}`, city)),
      box('_ship', {}, [
        picture('wake', 'ui/trade/wake', { centerX: -8, centerY: -14, width: 96, height: 28 }),
        picture('_hull', 'ui/port/trader2', { width: 112, height: 56 }),
      ]),
      picture('_die', 'ui/trade/die1', { width: 150, height: 150, active: false }),
    ]),
  ]),
  menuButton('_btnWarehouse', {
    icon: 'bag',
    key: '7_trade7',
    left: 16,
    width: menuWidth,
    top: 84,
    height: 76,
    safe: true,
  }),
  menuButton('_btnShop', {
    icon: 'shop',
    key: '7_trade5',
    left: 16,
    width: menuWidth,
    top: 168,
    height: 76,
    safe: true,
  }),
  menuButton('_btnRank', {
    icon: 'rank',
    key: '3_pvpPointsRace6',
    left: 16,
    width: menuWidth,
    top: 252,
    height: 76,
    safe: true,
  }),
  menuButton('_btnSeason', {
    icon: 'gift',
    key: 'port_lastSeason',
    kinds: Kind.TradeServer,
    left: 16,
    width: menuWidth,
    top: 336,
    height: 76,
    safe: true,
    active: false,
  }),
  panel({ right: 16, top: 80, bottom: 16, width: panelWidth, safe: true }, [
    text('news', { key: '7_trade6', left: 22, top: 14, width: 100, size: 27, bold: true }),
    text('_labNewsIn', { right: 22, top: 20, width: 140, size: 17, color: color.dim }),
    ...[0, 1, 2].map((index) => placed(`_news${index}`, newsRow, { left: 20, right: 20, top: 58 + index * 68 })),
    framed('_fresh', 'ui/tag', { left: 22, top: -11, width: 100, height: 24, active: false }, [
      text('label', {
        key: '7_trade8',
        left: 6,
        right: 6,
        size: 16,
        bold: true,
        align: 'center',
        color: color.onAmber,
      }),
    ]),
    box('_btnNext', dressed({ left: 124, top: 8, width: 110, height: 44 }, has(Button)), [
      text('label', { key: '7_trade12', right: 20, width: 84, size: 17, weight: 600, color: color.cyan }),
      picture('arrow', 'ui/next', { right: 6, width: 8, height: 14, color: color.cyan }),
    ]),
    text('_labHold', { left: 22, top: 270, width: 200, size: 18, weight: 600, color: color.dim }),
    row('held', { left: 20, right: 20, top: 304, height: 118, gap: 9 }, [
      ...[0, 1, 2].map((index) => placed(`_held${index}`, heldBox, { active: false })),
      heading('port_holdEmpty', { width: 340, height: 30 }),
    ]),
    text('_labAdvice', {
      left: 22,
      right: 22,
      bottom: 92,
      height: 66,
      size: 18,
      flow: 'fit',
      align: 'left',
      color: '#b9d3e0',
    }),
    amberButton('_btnRoll', 'port_roll', { left: 20, right: 20, bottom: 20, height: 62, size: 25 }, [
      picture('die', 'ui/trade/die3', { left: 14, width: 52, height: 52 }),
      text('_labDice', { right: 16, width: 66, size: 20, bold: true, color: color.onAmber }),
    ]),
  ]),
]);

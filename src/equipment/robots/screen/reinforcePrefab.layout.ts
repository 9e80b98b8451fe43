/*
 * Lays out the robot screen and binds it to its class: the robot list on the left, the details on
 * the right, the factory between them and the stand behind. The names given here are those by
 * which the class finds its parts.
 */
import { Currency } from '../../../data/itemKinds';
import { list } from '../../../foundation/layout/controls';
import { column, placed } from '../../../foundation/layout/pieces';
import { fullScreen } from '../../../home/fullScreen';
import itemNum from '../../../home/items/itemNum.layout';
import { menuButton } from '../../../home/menuButton';
import reinforceFactoryPrefab from '../pieces/reinforceFactoryPrefab.layout';
import { reinforcePrefab } from './reinforcePrefab';
import reinforceTagItemPrefab from './reinforceTagItemPrefab.layout';
import robotPanel from './robotPanel.layout';
import robotStand from './robotStand.layout';

/**
 * List and details stretch with the window: at a height of 720, 84 above and 30 below leave 606.
 */
const side = { top: 84, bottom: 30, safe: true } as const;

/**
 * The factory starts at 268, which is 16 + 236 + 16, and ends 434 from the right, which is 16 +
 * 402 + 16. The stand's centerX of -83 is the middle of that gap: (268 - 434) / 2.
 */
export default fullScreen(
  reinforcePrefab,
  {
    title: '4_reinforce9',
    help: '_btnHelp',
    currencies: [Currency.gold],
    home: true,
    background: placed('_stand', robotStand, { centerX: -83, bottom: 206 }),
  },
  [
    placed('_itemNum0', itemNum, { right: 400, top: 14, safe: true }),
    placed('_itemNum1', itemNum, { right: 240, top: 14, safe: true }),
    list('_robots', { left: 16, width: 236, ...side, cell: reinforceTagItemPrefab, gap: 9.5 }),
    column('_ways', { right: 434, top: 84, width: 100, height: 164, safe: true }, [
      menuButton('_btnCompose', { icon: 'factory', key: '4_reinforce8', width: 100, height: 76 }),
      menuButton('_btnMaterials', { icon: 'search', key: '7_reinforce3', width: 100, height: 76 }),
    ]),
    placed('_factory', reinforceFactoryPrefab, { left: 268, right: 434, bottom: 30, safe: true }),
    placed('_detail', robotPanel, { right: 16, width: 402, ...side }),
  ],
);

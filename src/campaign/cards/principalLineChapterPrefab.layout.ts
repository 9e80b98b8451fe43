/*
 * Lays out the chapter screen: the stage list down the left edge, the shop door below it, and the
 * row of chapters near the middle, over a background of two pictures. The row is empty here and
 * gets its items at run time.
 */
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { list } from '../../foundation/layout/controls';
import { box, picture, row, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { requisition, shop } from '../shop/campaignShop';
import stageItem from './principalLineChapterItem.layout';
import { principalLineChapterPrefab } from './principalLineChapterPrefab';
import { sideDoor } from './sideDoor';

const ribbon = 2019;
/**
 * Both background pictures take this one size, so the wrecks stay aligned with the picture they
 * belong to.
 */
const sky = { width: 1700, height: 960 };

export default fullScreen(
  principalLineChapterPrefab,
  {
    ...{ title: '6_principalline_10007', currencies: [ribbon, requisition], home: true },
    background: box('sky', whole, [picture('_img_bg', '', sky), picture('wrecks', 'ui/cards/wrecks', sky)]),
  },
  [
    list('_stages', { left: 16, top: 96, width: 262, height: 420, cell: stageItem, safe: true }),
    sideDoor('_btn_timeMgr', {
      ...{ icon: 'shop', key: '1_reversi_10004', kinds: Kind.PRINCIPALBACKCHAPTERSHOP, screen: shop },
      ...{ left: 16, bottom: 24, width: 256, safe: true },
    }),
    row('_chapters', { centerX: 140, centerY: -20, width: 960, height: 520, gap: 12, justify: 'center' }),
  ],
);

import { placed, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab.layout';
import eventPanel from '../events/mainLineEventPrefab.layout';
import chapterMap from './chapterMap.layout';
import { mainLinePrefab, shop } from './mainLinePrefab';
import top from './mainLineTopPrefab.layout';

const requisition = 13;

export default fullScreen(
  mainLinePrefab,
  { title: 'ui_campaign', currencies: [requisition], background: placed('_map', chapterMap, whole) },
  [
    placed('_top', top, { left: 16, top: 76, safe: true }),
    menuButton('_btn_timeMgr', {
      ...{ icon: 'shop', key: '1_reversi_10004', screen: () => shop },
      ...{ left: 16, bottom: 116, width: 100, height: 64, safe: true },
    }),
    placed('_event', eventPanel, { right: 16, top: 80, bottom: 114, safe: true }),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);

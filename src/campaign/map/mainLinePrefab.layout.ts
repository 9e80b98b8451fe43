/*
 * Lays out the campaign screen as a tree of named pieces that the mainLinePrefab component reaches
 * by those names. The chapter map fills the background, camps and tasks keep to the left, and a
 * strip lower down holds the chapter list beside the shop button. The event panel and the end
 * panel share one place at the right, with the end panel switched off at first.
 */
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { box, placed, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab.layout';
import chapterEnd from '../chapters/mainLineChapterBackPrefab.layout';
import chapters from '../chapters/mainLineChapterPrefab.layout';
import tasks from '../chapters/rewards/mainLineChapterTaskPrefab.layout';
import eventPanel from '../events/mainLineEventPrefab.layout';
import { requisition, shop } from '../shop/campaignShop';
import chapterMap from './chapterMap.layout';
import { mainLinePrefab } from './mainLinePrefab';
import top from './mainLineTopPrefab.layout';

/**
 * Both right-hand panels spread this same frame, so one can take the other's place and a change
 * here moves the two together.
 */
const beside = { right: 16, top: 80, bottom: 114, safe: true };

export default fullScreen(
  mainLinePrefab,
  { title: 'ui_campaign', help: '_btnHelp', currencies: [requisition], background: placed('_map', chapterMap, whole) },
  [
    placed('_top', top, { left: 16, top: 76, safe: true }),
    placed('_tasks', tasks, { left: 16, bottom: 190, safe: true }),
    box('below', { left: 16, right: 434, bottom: 116, height: 64, safe: true }, [
      placed('_chapters', chapters, { left: 0, right: 120, top: 0, bottom: 0 }),
      menuButton('_btn_timeMgr', {
        ...{ icon: 'shop', key: '1_reversi_10004', screen: () => shop },
        ...{ right: 0, width: 112, height: 64, kinds: ReminderProfessionType.MAINLINECHAPTERSHOP },
      }),
    ]),
    placed('_event', eventPanel, beside),
    placed('_end', chapterEnd, { ...beside, active: false }),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);

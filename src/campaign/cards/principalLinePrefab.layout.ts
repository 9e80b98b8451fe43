/*
 * Builds the node tree of the campaign screen: sky and wrecks behind, then the chapter header, the
 * camp list, the card stack, the ways on the right and the title or back button below. Parts that
 * depend on the story start inactive; principalLinePrefab switches them on in draw and in the
 * methods behind showHeader. It finds them by name through $ui, so a renamed node must be renamed
 * there too. Help and the growth road depend on no story state and are there from the start.
 */
import { range } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import type { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { button, iconButton, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import { fullScreen } from '../../home/fullScreen';
import campItem from '../camps/principalLineCampItem';
import { shop } from '../shop/campaignShop';
import stack from './principalLineItemTouch.layout';
import { campRows, growthRoad, principalLinePrefab } from './principalLinePrefab';
import { sideDoor } from './sideDoor';

/** The sky is larger than any window. */
const sky = { width: 1700, height: 960 };

/**
 * The framed panel becomes tappable by the added Button, and its Reminder is set to the space-time
 * kind, which sideDoor receives as an option for the other ways.
 */
const gauge = (node: Node) => {
  has(Button)(node);
  node.addComponent(Reminder).refreshReminder(Kind.PRINCIPALBACKCHAPTERSPACETIME);
};
/**
 * Makes the ring an arc: showWaves tweens fillRange on this sprite, which needs the filled type to
 * show as a part of the circle. The node must already have its Sprite.
 */
const filled = (node: Node & { $Sprite?: Sprite }) =>
  Object.assign(node.$Sprite!, { type: 'filled', fillType: 'radial' });

/**
 * The camp column holds campRows rows: 4 of 62 and 3 gaps of 8 make 272 of its 280. A fifth row
 * would need 342, so the height has to grow with that constant. The title shade and the back
 * button overlap at the bottom; that works because showChapter shows the title only on the
 * player's own page and the button only on other pages.
 */
export default fullScreen(
  principalLinePrefab,
  {
    title: '',
    currencies: [Currency.requisition],
    home: true,
    background: box('sky', whole, [picture('_img_chapterBg', '', sky), picture('_wrecks', 'ui/cards/wrecks', sky)]),
  },
  // What tells of the story shows once its state is there.
  [
    text('_txt_name_lb', { left: 92, top: 9, width: 340, size: 22, bold: true, safe: true, active: false }),
    progressBar('_img_bar', { left: 92, top: 46, width: 200, height: 6, safe: true, active: false }),
    text('_txt_replay', {
      key: '7_chapter1',
      left: 304,
      top: 38,
      width: 128,
      height: 22,
      size: 16,
      weight: 600,
      color: color.amber,
      safe: true,
      active: false,
    }),
    iconButton('_btnHelp', 'ui/icon/help', { left: 440, top: 10, ink: color.cyan, safe: true }),
    column(
      '_layout_campList',
      { left: 16, top: 84, width: 256, height: 280, gap: 8, safe: true, active: false },
      range(campRows).map((place) => placed(`_reversiCampItem${place}`, campItem, { width: 256, height: 62 })),
    ),
    placed('_stack', stack, { centerX: 0, centerY: -12, active: false }),
    column('ways', { right: 16, top: 84, width: 200, height: 400, gap: 8, safe: true }, [
      framed('_btn_spaceTime', 'ui/panel', { width: 200, height: 148, with: gauge, active: false }, [
        picture('ringBed', 'ui/cards/ring', { top: 8, width: 108, height: 108, color: '#26384a' }),
        picture('_ring', 'ui/cards/ring', { top: 8, width: 108, height: 108, with: filled }),
        text('_txt_spaceTime', { top: 42, width: 84, size: 34, bold: true, with: has(UpdateLabelValue) }),
        text('waves', {
          key: '1_reversi_10001',
          left: 8,
          right: 8,
          bottom: 6,
          size: 16,
          weight: 600,
          align: 'center',
          color: '#cdb6ee',
        }),
        redDot({ right: -3, top: -5 }),
      ]),
      sideDoor('_btn_chapterSel', {
        icon: 'map',
        key: '6_principalline_10007',
        active: false,
        kinds: [Kind.PRINCIPALBACKCHAPTER, Kind.PRINCIPALBACKCHAPTERING],
      }),
      sideDoor('_btn_timeMgr', {
        icon: 'shop',
        key: '1_reversi_10004',
        kinds: Kind.PRINCIPALBACKCHAPTERSHOP,
        screen: shop,
        active: false,
      }),
      sideDoor('_nodeTorvikRoad', {
        icon: 'flag',
        key: 'ui_growthRoad',
        kinds: Kind.TaskTorvikRoad,
        screen: growthRoad,
      }),
    ]),
    picture('_img_title_name', 'ui/cards/titleShade', { left: 0, right: 0, bottom: 0, height: 72, active: false }, [
      text('_txt_explain', { left: 180, right: 180, height: 56, size: 20, flow: 'fit', align: 'center' }),
    ]),
    button('_btn_back', '1_reversi_10007', {
      centerX: 0,
      bottom: 10,
      width: 280,
      height: 48,
      icon: 'ui/icon/refresh',
      active: false,
    }),
  ],
);

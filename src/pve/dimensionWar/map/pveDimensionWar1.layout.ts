/*
 * Lays out the map screen that pveDimensionWar1 runs. The map proper sits in a centred field of
 * 1280 by 720, the same measure mapView reckons in, while menus, reset time and star track hang on
 * the edges of the screen. Roads, stops and tags start as empty boxes that the class fills or
 * draws into, and nodes with an underscore are the ones it reaches through $ui.
 */
import { Graphics } from '../../../engine/draw/Graphics';
import { Button } from '../../../engine/ui/Button';
import { iconButton, progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, text, whole } from '../../../foundation/layout/pieces';
import { fullScreen } from '../../../home/fullScreen';
import { rewards } from '../../../home/items/rewards/rewardRow';
import { menuButton } from '../../../home/menuButton';
import { gateView, shore } from './mapView';
import { pveDimensionWar1 } from './pveDimensionWar1';
import { litPicture } from './runLight';

const phaseCrystal = 25;
/**
 * Shared place of the three menu buttons on the left; their tops, 84, 168 and 252, leave 8 between
 * them.
 */
const menu = { left: 16, width: 90, height: 76, safe: true } as const;
const pale = '#eef4dc';
const onPicture = { color: '#08131a', width: 4 };
/**
 * Texts under the gate, centred on its middle: 1146 - 150 = 996 to 1296, which is 16 beyond the
 * field's right edge.
 */
const gateWide = { left: gateView.x - 150, width: 300, align: 'center', outline: onPicture } as const;
/** What is said once the hardest run is done. */
const ofRun = { left: 0, right: 0, size: 17, align: 'center', outline: onPicture, color: pale } as const;
/**
 * Gives a box the Graphics that drawRoads and drawNextSteps need.
 */
const lines = has(Graphics);

/**
 * Later children lie over earlier ones, so roads come before stops, and the own machine before the
 * tags. `_view` covers the place below the title bar and takes touches that hit nothing else; the
 * class counts it as map when a finger drags. `_completed` and `_gateRewards` share nearly the
 * same spot, and showGate keeps one of them active. `_bar` and `_boxes` need the same left and
 * width, since showTrack places the boxes by the width of their own box.
 */
export default fullScreen(
  pveDimensionWar1,
  {
    title: 'dimensionWar_title',
    home: true,
    currencies: [phaseCrystal],
    background: litPicture('_city', 'city', { width: 1740, height: 980 }),
  },
  [
    box('_view', { ...whole, top: 64, blocks: true }),
    box('_field', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      litPicture('_gate', 'gate', {
        left: gateView.x - gateView.reach,
        top: shore - gateView.reach,
        width: gateView.reach * 2,
        height: gateView.reach * 2,
        with: has(Button),
      }),
      box('_roads', { width: 1280, height: 720, with: lines }),
      box('_ways', { width: 1280, height: 720, with: lines }),
      box('_stops', { width: 1280, height: 720 }),
      picture('_ring', 'ui/dimension/ringOwn', { width: 120, height: 50, active: false }),
      picture('_me', '', { width: 132, height: 157, anchorY: 0.06, active: false }),
      box('_tags', { width: 1280, height: 720 }),
      text('gate', { ...gateWide, key: 'plane_gate', top: 448, size: 22, bold: true }),
      text('_labGate', { ...gateWide, top: 476, size: 17, weight: 600, color: pale }),
      box('_completed', { left: gateView.x - 130, width: 260, top: 504, height: 72, active: false }, [
        text('done', { ...ofRun, key: '2_10230', top: 0 }),
        text('met', { ...ofRun, key: '2_10231', top: 24 }),
        text('all', { ...ofRun, key: '2_10232', top: 48 }),
      ]),
      rewards('_gateRewards', { left: gateView.x - 100, width: 200, top: 506, size: 54, gap: 7, justify: 'center' }),
    ]),
    menuButton('_btnUnits', { icon: 'mech', key: '2_10201', top: 84, ...menu }),
    menuButton('_btnSupplies', { icon: 'bag', key: '2_10202', top: 168, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '2_10203', top: 252, ...menu }),
    text('_labReset', {
      left: 124,
      top: 78,
      width: 380,
      size: 18,
      weight: 600,
      color: pale,
      outline: onPicture,
      safe: true,
    }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 248, top: 10, ink: color.cyan, safe: true }),
    picture('shade', 'ui/rift/deck', { left: 0, right: 0, bottom: 0, height: 116 }),
    box('_track', { left: 20, bottom: 0, width: 730, height: 124, safe: true }, [
      text('stars', {
        key: '8_spaceChallenge_2',
        left: 0,
        bottom: 62,
        width: 90,
        size: 17,
        weight: 600,
        color: '#a9bccb',
      }),
      text('_labStars', { left: 0, bottom: 14, width: 60, height: 48, size: 38, bold: true }),
      progressBar('_bar', { left: 64, width: 620, bottom: 31, height: 8, tint: color.amber, ground: color.line }),
      box('_boxes', { left: 64, width: 620, height: 124, bottom: 0 }),
    ]),
    text('line', {
      key: 'plane_line',
      right: 18,
      bottom: 20,
      width: 330,
      height: 50,
      size: 18,
      flow: 'fit',
      align: 'right',
      color: pale,
      outline: onPicture,
      safe: true,
    }),
  ],
);

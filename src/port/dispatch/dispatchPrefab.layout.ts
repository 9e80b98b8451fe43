/*
 * Describes the dispatch screen as a tree of pieces: the deck and the level panel on the left, the
 * energy row, the mission list and the buttons for refreshing and claiming on the right.
 * `dispatchPrefab` fills and switches the nodes through `$ui` by their underscored names, so a
 * name changed here must change there too. At the foot of the level panel `_btnUp`, `_labUpTip`
 * and `_labMax` share one place and rely on that class to show one at a time. The lists build
 * their rows from the cells given here.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { amberButton, button, dots, iconButton, list, redDot } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, dressed, fill, framed, has, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { shownIn, views } from '../hub/station';
import dispatchItem from './dispatchItem';
import dispatchLevelItem from './dispatchLevelItem';
import { dispatchPrefab } from './dispatchPrefab';
import energyCounter from './energyCounter';

/**
 * Stands first among the currencies in the header, before the diamonds.
 */
const order = 10_014;
/**
 * The deck and the level panel share this width and so form one column. Inside margins of 22 it
 * leaves 316 - 44 = 272, just the width of a `dispatchLevelItem`, so a change here touches the
 * goal rows and the headings as well.
 */
const levelWidth = 316;
/**
 * The left column runs from 16 to 332, so 348 keeps a gap of 16. The energy row, the list and the
 * lower buttons all start here and must stay in line. Among the lower buttons `_btnAll` takes the
 * outer 240 and `_btnPaid` ends at 254, which leaves 14 between them.
 */
const listLeft = levelWidth + 32;
/**
 * The hub sizes its picture of this deck from the same view, so both screens start from one size.
 * Only width and height are taken over.
 */
const { width, height } = shownIn(views.dispatch);

/** The deck from which units leave, how far dispatch has come, and the missions. */
export default fullScreen(
  dispatchPrefab,
  {
    title: '1_spacePort_100002',
    currencies: [order, Currency.diamond],
    home: true,
    background: picture('background', 'ui/port/orbit', { width: 1700, height: 960 }, [
      // The place steps back behind what is written over it.
      fill('veil', color.ink, { ...whole, opacity: 130 }),
    ]),
  },
  [
    // Both come in: the deck from below, the level from the left.
    box('deck', { left: 16, top: 84, width: levelWidth, height: 220, safe: true }, [
      picture('_img', 'ui/port/dispatch', { width, height }),
      picture('_ship', 'ui/port/trader4', { width: 112, height: 56, opacity: 0 }),
    ]),
    framed('_level_img', 'ui/panelBig', { left: 16, top: 288, bottom: 16, width: levelWidth, safe: true }, [
      heading('2_10302', { left: 22, top: 16, width: 270 }),
      text('_labLevel', { left: 22, right: 22, top: 36, size: 28, bold: true }),
      box('_goals', { left: 22, right: 22, top: 84, bottom: 176 }, [
        heading('2_10314', { left: 0, top: 0, width: 270 }),
        list('_scrollview1', { left: 0, right: 0, top: 26, bottom: 0, cell: dispatchLevelItem, stretch: true }),
      ]),
      box('_next', { left: 22, right: 22, bottom: 84, height: 84 }, [
        heading('3_workshopFacilities10', { left: 0, top: 0, width: 270 }),
        text('_labNextCap', { left: 0, right: 0, top: 26, size: 18 }),
        text('_labNextCrews', { left: 0, right: 0, top: 54, size: 18 }),
      ]),
      button(
        '_btnUp',
        '2_10319',
        { left: 22, right: 22, bottom: 20, height: 50, with: dots(Kind.DispatchIsLevelRed) },
        [redDot()],
      ),
      text('_labUpTip', {
        key: '5_dispatchUpTip',
        left: 22,
        right: 22,
        bottom: 18,
        height: 54,
        size: 17,
        flow: 'fit',
        align: 'center',
        color: color.dim,
      }),
      text('_labMax', { key: '2_10320', left: 22, right: 22, bottom: 30, size: 22, bold: true, align: 'center' }),
    ]),
    box('above', { left: listLeft, right: 16, top: 76, height: 48, safe: true }, [
      placed('_energy', energyCounter, { left: 0 }),
      iconButton('_btnAccess', 'ui/icon/plus', { left: 276, width: 48, ink: color.cyan }),
      iconButton('_btnHelp', 'ui/icon/help', { left: 332, width: 48, ink: color.cyan }),
      text('_labExtra', { left: 396, width: 230, size: 17, color: color.amber }),
      text('_labCrews', { right: 4, width: 220, size: 18, color: '#b9d3e0', align: 'right' }),
    ]),
    list('_scrollview', {
      left: listLeft,
      right: 16,
      top: 130,
      bottom: 80,
      safe: true,
      cell: dispatchItem,
      stretch: true,
      empty: 'port_noMissions',
      emptyIcon: 'ui/icon/rocket',
    }),
    box('below', { left: listLeft, right: 16, bottom: 16, height: 54, safe: true }, [
      // Whoever goes on tapping after the last free one pays nothing: the other stands elsewhere.
      button('_btnFree', '2_10311', { left: 0, width: 210, height: 54, icon: 'ui/icon/refresh' }),
      framed('_btnPaid', 'ui/button', dressed({ right: 254, width: 210, height: 54 }, has(Button)), [
        text('label', { key: '2_10310', left: 14, width: 92, size: 20, bold: true }),
        picture('_costIcon', '', { right: 62, width: 36, height: 36 }),
        text('_labCost', { right: 16, width: 44, size: 20, bold: true }),
      ]),
      amberButton(
        '_btnAll',
        '2_10309',
        { right: 0, width: 240, height: 54, size: 22, with: dots(Kind.DispatchIsReceiveRed) },
        [redDot()],
      ),
    ]),
  ],
);

/*
 * Lays out the chat's screen: a panel on the left with a column of tabs, the partners' drawer
 * below them, and the lines with the input bar at their right. The tabs' column is 80 wide, and
 * whatever belongs to the talk starts from that width. The pieces whose names begin with an
 * underscore are those the screen's code can look up, while the others are mere decoration or
 * grouping.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { addToggle, amberButton, emptyNote, input, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  column,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import chatListItem from './chatListItem';
import { chatPartners } from './chatPartners';
import chatPchatListItem from './chatPchatListItem';
import { chatPrefab } from './chatPrefab';

const dark = '#070c13';
const columnWidth = 80;
const tabHeight = 84;
const tabsTop = 6;
/**
 * Five is the number of channels in the column below; another one needs a higher count, or it
 * would run into the drawer. Now the tabs take 420 px and the drawer starts at 6 + 420 + 5 = 431.
 */
const tabsHeight = 5 * tabHeight;

/**
 * Makes new pieces at each call, since a tab holds the same face twice: once for off and once for
 * on, in another ink.
 */
const face = (icon: string, key: string, ink: string): Piece[] => [
  picture('icon', `ui/icon/${icon}`, { top: 12, width: 30, height: 30, color: ink }),
  text('word', {
    key,
    left: 3,
    right: 3,
    bottom: 0,
    height: 40,
    size: 16,
    weight: 600,
    flow: 'fit',
    align: 'center',
    color: ink,
  }),
];

const channel = (name: string, icon: string, key: string): Piece =>
  box(
    name,
    {
      width: columnWidth,
      height: tabHeight,
      // A function, because the node needs two things: the toggle, and the Reminder that goes with
      // its red dot.
      with: (node) => {
        addToggle(node);
        node.addComponent(Reminder);
      },
    },
    [
      box('off', whole, face(icon, key, color.text)),
      fill('on', '#1d4354', whole, [
        fill('edge', color.cyan, { left: 0, top: 0, bottom: 0, width: 4 }),
        ...face(icon, key, color.cyan),
      ]),
      redDot({ right: 4, top: 8 }),
    ],
  );

/**
 * The list lies inside the drawer, so both slide together. A shut drawer stands at y = the
 * widget's own height, just below its lower edge, where the clipped box around it hides it. The
 * 300 gives way to the height left below the tabs.
 */
const partners = widget(chatPartners, columnWidth, 300, [
  fill('_drawer', '#0d1620', whole, [
    fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
    list('_list', { left: 0, right: 0, top: 2, bottom: 0, cell: chatPchatListItem, gap: 0 }),
  ]),
]);

/**
 * The lines end 108 px above the bottom, 12 above the bar of 96. In the bar, 540 px wide, the
 * input ends at 406 and the button begins at 414. The cross that closes the chat stands outside
 * the panel, 12 px beyond its right edge.
 */
export default screen(chatPrefab, [
  fill('_mask', color.shade, { ...whole, opacity: 112, blocks: true }),
  box('_panel', { left: 0, top: 0, bottom: 0, width: 622, safe: 'left', blocks: true }, [
    // A notch may push the panel aside: its ground goes on below.
    fill('ground', '#0e1722', { left: -200, right: 0, top: 0, bottom: 0 }),
    fill('edge', color.line, { right: 0, top: 0, bottom: 0, width: 2 }),
    fill('side', dark, { left: -200, top: 0, bottom: 0, width: columnWidth + 200 }),
    column('tabs', { left: 0, top: tabsTop, width: columnWidth, height: tabsHeight, gap: 0, with: has(ToggleGroup) }, [
      channel('_tabServer', 'planet', '6_chatBase_10007'),
      channel('_tabCross', 'radar', '6_chatBase_10006'),
      channel('_tabGuild', 'guild', '1_chat_100003'),
      channel('_tabSystem', 'horn', '7_notice3'),
      channel('_tabPrivate', 'chat', '1_chat_100004'),
    ]),
    clipped('below', { left: 0, top: tabsTop + tabsHeight + 5, bottom: 0, width: columnWidth }, [
      placed('_partners', partners, whole),
    ]),
    text('_labTitle', { left: 96, top: 16, width: 420, size: 26, bold: true }),
    fill('line', color.line, { left: columnWidth, right: 2, top: 64, height: 1 }),
    list('_lines', { left: 96, right: 18, top: 65, bottom: 108, cell: chatListItem, gap: 0, stretch: true }),
    box('_empty', { left: columnWidth, right: 2, top: 65, bottom: 108, active: false }, [
      emptyNote('social_silence', 'ui/icon/chat', { active: true }),
    ]),
    fill('_bar', dark, { left: columnWidth, right: 2, bottom: 0, height: 96 }, [
      fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
      input('_editText', { left: 16, right: 134, height: 58, hint: '1_chat_100005' }),
      amberButton('_btnSend', '1_chat_100006', { right: 14, width: 112, height: 58 }, [
        fill('_cooldown', color.ink, { left: 0, bottom: 0, width: 0, height: 4, opacity: 150 }),
      ]),
    ]),
    framed('_btnClose', 'ui/button', { right: -64, top: 14, width: 52, height: 52, with: has(Button) }, [
      picture('icon', 'ui/close', { width: 18, height: 18 }),
    ]),
  ]),
]);

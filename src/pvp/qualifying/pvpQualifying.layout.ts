/*
 * Lays out the ladder screen and joins it with its class for fullScreen. The class finds its nodes
 * by the names given here: those with an underscore are read through $ui or matched to a handler,
 * as _btnBuy is to _onBtnBuyTouchEnd, so a name must be changed in both places. In the background
 * the gates come after the duelists and cover them while the ladder is closed. The columns _rungs
 * and _steps share one place, because the first serves members of a group and the second those who
 * have none yet.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { amberButton, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, framed, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import { duelistAt, duelistWords, type Side } from '../rivals/duelist';
import { team } from '../rivals/team';
import { pvpQualifying } from './pvpQualifying';
import { rungSize } from './pvpQualifyingItem';

/**
 * The common size of the tool buttons, spread first so that a later key wins. The right row does
 * this with a width of 102: four buttons and three gaps of 8 take 432 of its 440.
 */
const tool = { height: 68, width: 84 };
/**
 * The common look of the three lines under the rungs. Each adds only its distance from the bottom,
 * 52, 30 and 8, which keeps them 22 apart. `as const` keeps 'center' a literal instead of widening
 * it to string.
 */
const line = { width: 430, size: 17, align: 'center', color: '#c3d3df', outline: 3 } as const;

/**
 * Builds both halves from one recipe. The computed key pins the box to its edge of the screen, and
 * the name completes the node names: side('left', 'Left') gives sideLeft and _teamLeft. The teams
 * begin at the outer edges, so the left one is justified to the start and the right one to the
 * end. The class counts on these names for both sides.
 */
const side = (side: Side, name: string): Piece =>
  box(`side${name}`, { [side]: 24, bottom: 106, width: 360, height: 130, safe: true }, [
    ...duelistWords(side),
    team(`_team${name}`, { [side]: 0, bottom: 0, width: 356, justify: side === 'left' ? 'start' : 'end' }),
  ]);

/** The own side against whoever stands higher, and the rungs between them. */
export default fullScreen(
  pvpQualifying,
  {
    title: '5_pvpQualifying1',
    currencies: [Currency.arenaMedal],
    home: true,
    background: fill('background', color.ink, { ...whole, blocks: true }, [
      picture('sides', 'ui/arena/versus', { bottom: -130, width: 1740, height: 1120 }),
      box('_duel', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
        duelistAt('_mine', 'left'),
        duelistAt('_theirs', 'right'),
      ]),
      picture('_gates', 'ui/arena/gates', { bottom: -130, width: 1740, height: 1120, active: false }),
      picture('shade', 'ui/arena/shade', { left: 0, right: 0, bottom: 0, height: 270 }),
    ]),
  },
  [
    iconButton('_btnHelp', 'ui/icon/help', { right: 262, top: 10, ink: color.cyan, safe: true }),
    box('_middle', { centerX: 0, bottom: 100, width: 440, height: 550 }, [
      // The gates have stripes behind the title.
      framed('_plate', 'ui/panel', { top: -10, width: 400, height: 76, active: false }),
      text('_labGroup', { top: 0, width: 420, size: 30, bold: true, align: 'center', outline: 3 }),
      countdown('_labTime', { top: 40, width: 420, size: 17, align: 'center', color: '#c3d3df', outline: 3 }),
      fill('railLeft', '#a9b8c6', { left: 54, top: 72, width: 4, height: 400, opacity: 150 }),
      fill('railRight', '#a9b8c6', { right: 54, top: 72, width: 4, height: 400, opacity: 150 }),
      column('_rungs', { top: 72, width: rungSize.width, height: 400, gap: 15, justify: 'end' }),
      column('_steps', { top: 72, width: rungSize.width, height: 400, gap: 28, justify: 'center' }),
      text('_labPromote', { ...line, bottom: 52 }),
      text('_labPurchases', { ...line, bottom: 30 }),
      text('_labVip', { ...line, bottom: 8 }),
    ]),
    text('_labClosed', {
      key: '5_pvpQualifying44',
      right: 60,
      bottom: 330,
      width: 320,
      height: 120,
      active: false,
      size: 24,
      bold: true,
      flow: 'fit',
      align: 'center',
      outline: 3,
      safe: true,
    }),
    text('_labPlace', { left: 24, bottom: 240, width: 360, size: 18, weight: 600, outline: 3, safe: true }),
    side('left', 'Left'),
    side('right', 'Right'),
    row('toolsLeft', { left: 24, bottom: 16, width: 440, height: 68, gap: 8, safe: true }, [
      menuButton('_btnDefense', { ...tool, icon: 'shield', key: '5_pvpQualifying17' }),
      menuButton('_btnRefresh', { ...tool, icon: 'refresh', key: '3_pvpPointsRace12' }),
      menuButton('_btnSweep', { ...tool, icon: 'speed', key: '5_pvpQualifying16' }),
      menuButton('_btnPromote', { ...tool, icon: 'up', key: '5_pvpQualifying22' }),
      menuButton('_btnBuy', { ...tool, icon: 'plus', key: 'arena_buy' }),
    ]),
    amberButton('_btnChallenge', 'arena_takeRung', {
      centerX: 0,
      bottom: 16,
      width: 270,
      height: 80,
      size: 27,
      second: '_labLeft',
    }),
    row('toolsRight', { right: 24, bottom: 16, width: 440, height: 68, gap: 8, justify: 'end', safe: true }, [
      menuButton('_btnRecord', { ...tool, width: 102, icon: 'report', key: '5_pvpQualifying21' }),
      menuButton('_btnReward', {
        ...tool,
        width: 102,
        icon: 'gift',
        key: '5_pvpQualifying19',
        kinds: [Kind.pvpQualifyingReward],
      }),
      menuButton('_btnRank', { ...tool, width: 102, icon: 'rank', key: '5_pvpQualifying18' }),
      menuButton('_btnShop', { ...tool, width: 102, icon: 'shop', key: '5_pvpQualifying20' }),
    ]),
  ],
);

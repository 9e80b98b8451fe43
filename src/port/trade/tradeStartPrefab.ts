/*
 * Runs the entry screen of trade and holds a layout for it. On start it shows the welcome to
 * whoever has not begun, and draws the clock and the money, which are drawn again when user data
 * changes. Requests for tips come as events and share one note, which is filled, moved beside the
 * node that asked and then shown. The start button begins trade through tradeHelper, and only its
 * callback removes the welcome and redraws the board.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { tradeHelper } from './tradeHelper';
import money from './tradeItem1Prefab';
import clock from './tradeItem3Prefab';
import { cityIds } from './tradePrefab';
import board from './tradePrefab.layout';
import tips from './tradeTipsPrefab';

const help = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeHelpPrefab';
/**
 * The `index` of a request for the note about news; a request with another index is about a city.
 */
const ofNews = 1;

/** The entry of trade: the board, its clock and its money. Who comes for the first time reads how it goes. */
export class tradeStartPrefab extends Thor {
  override start(): void {
    // The layout leaves the welcome inactive, so it appears only when this line turns it on.
    this.$ui._welcome.active = !tradeHelper.isStarted();
    this.updateUI();
    // Redraws the clock and the money only; the board is not touched by this event.
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.TRADE_TIPS, this.showTips, this);
  }

  updateUI(): void {
    this.$ui._clock.$tradeItem3Prefab.updateUI();
    this.$ui._money.$tradeItem1Prefab.updateUI();
  }

  /** Beside what asks for them; without an argument they go. */
  private showTips(about?: { node: Node; index: number }): void {
    const { _tips } = this.$ui;
    // The note goes when nothing is passed, while trade has not begun, and when news are asked for
    // with a note already open, so that a second touch on the news closes it. A request about a
    // city replaces the open note instead.
    if (!about || !tradeHelper.isStarted() || (about.index === ofNews && _tips.active)) {
      _tips.active = false;
      return;
    }
    const { node, index } = about;
    if (index === ofNews) _tips.$tradeTipsPrefab.tellNews();
    else _tips.$tradeTipsPrefab.tellCity(cityIds.find((id) => node.name === `_city${id}`)!);
    // The asking node has a parent of its own, so its origin goes through world space to become a
    // place on this screen.
    const { x, y } = this.node.fromWorld(node.toWorld({ x: 0, y: 0 }));
    // The farthest that the note's centre may lie from the middle, with 16 left at the edge. On a
    // screen 1280 wide, a note of 360 gives 640 - 180 - 16 = 444.
    const side = this.node.width / 2 - _tips.width / 2 - 16;
    // The note stands 60 to the right of the node, held within `side` both ways: with a `side` of
    // 444, an x of 500 gives 560 and is cut to 444. Only x is limited, y is not.
    _tips.setPosition(Math.min(side, Math.max(-side, x + 60)), index === ofNews ? y - 94 : y);
    // Comes last, so that the note appears with its new text in its new place.
    _tips.active = true;
  }

  _onBtnStartTouchEnd(): void {
    // The welcome stays until `begin` calls back.
    tradeHelper.begin(() => this.enter());
  }

  @isComponentValid
  private enter(): void {
    const { _welcome, _board } = this.$ui;
    // Fades for a quarter of a second and only then turns the welcome off. The redraws below do
    // not wait for it, so the board is already up to date as it comes into view.
    tween(_welcome).to(0.25, { opacity: 0 }).set({ active: false }).start();
    _board.$tradePrefab.updateUI();
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(help, 'Canvas');
  }
}

/**
 * One line of the welcome card, with `index` counting from 1. The third line ends at 96 + 2 * 76 +
 * 66 = 314, and the start button begins at 430 - 26 - 60 = 344. A fourth line would reach 390 and
 * run into the button, so the card would have to grow with it.
 */
const rule = (index: number, icon: string): Piece =>
  box(`rule${index}`, { left: 40, right: 40, top: 96 + (index - 1) * 76, height: 66 }, [
    framed('sign', 'ui/well', { left: 0, width: 60, height: 60 }, [
      picture('icon', `ui/icon/${icon}`, { width: 34, height: 34, color: color.cyan }),
    ]),
    text('words', {
      key: `port_tradeHelp${index}`,
      left: 78,
      right: 0,
      height: 60,
      size: 19,
      flow: 'fit',
      align: 'left',
    }),
  ]);

/**
 * The names with an underscore are those by which the class above reaches its nodes and their
 * touch handlers.
 */
export default fullScreen(
  tradeStartPrefab,
  { title: '7_trade1', background: picture('background', 'ui/trade/sea', { width: 1700, height: 960 }) },
  [
    placed('_board', board, whole),
    placed('_clock', clock, { left: 262, top: 10, safe: true }),
    placed('_money', money, { right: 76, top: 12, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 16, top: 10, ink: color.cyan, safe: true }),
    placed('_tips', tips, { active: false }),
    box('_welcome', { left: 0, right: 0, top: 64, bottom: 0, blocks: true, active: false }, [
      fill('shade', color.shade, { ...whole, opacity: 150 }),
      framed('card', 'ui/panelBigOn', { width: 620, height: 430 }, [
        text('title', { key: '7_trade1', left: 30, right: 30, top: 26, size: 34, bold: true, align: 'center' }),
        rule(1, 'dice'),
        rule(2, 'coin'),
        rule(3, 'clock'),
        amberButton('_btnStart', 'port_setSail', { bottom: 26, width: 280, height: 60, size: 25 }),
      ]),
    ]),
  ],
);

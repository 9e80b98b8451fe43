/*
 * Shows the everyday floors in a list and keeps it up to date. Data goes one way: askForList has
 * pveBattleHelper fetch the list, and updateUI then draws from what the helper holds. The cards
 * report a sweep by an event, which only redraws, while pveBattleUpdate asks the server again. The
 * tick box changes autoResolve, which the cards read to show drops as items or as money.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Help } from '../../foundation/dialogs/Help';
import { tipsPrefab } from '../../foundation/dialogs/tipsPrefab';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { checkLine, iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum';
import { autoResolve } from './autoResolve';
import { pveBattleHelper } from './pveBattleHelper';
import floor from './pveBattleItemPrefab';

const cube = 1021;
/** How many floors show before the last open one when the screen opens. */
const before = 3;
/**
 * Per floor passed, so a longer way takes longer.
 */
const scrollSeconds = 0.1;

/** The ladder of bosses that come back every day. */
export class pveBattlePrefab extends Thor {
  private hasScrolled = false;

  override onLoad(): void {
    // Closing here comes before start, which then has to notice it.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_BATTLE)) this.close();
  }

  override start(): void {
    // A screen closed in onLoad must not listen to events or ask for the list.
    if (!this.isValid) return;
    Event.on(EventKeyEnum.pveBattleUpdate, this.askForList, this);
    // The sweep has already written its outcome to the helper, so a redraw is enough.
    Event.on(EventKeyEnum.pveBattleSweepnum, this.updateUI, this);
    this.$ui._itemNumGold.$itemNum.setData({ id: pveBattleHelper.ticket().id });
    this.askForList();
  }

  /** Floors open with the player's units, which may have grown elsewhere. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    // Until start has run, the request is left to it; otherwise opening the screen would ask
    // twice.
    if (opacity && this.started) this.askForList();
  }

  private askForList(): void {
    pveBattleHelper.getList({}, () => this.updateUI());
  }

  /**
   * The server's answer can come after the screen was closed.
   */
  @isComponentValid
  updateUI(): void {
    const { battleCount, clearList, floorData, floorId } = pveBattleHelper.getPveBattleData();
    const free = pveBattleHelper.setting('boss_free_num');
    // The count is capped, so it never falls below zero: of 3 free fights, 1 fought shows "2 / 3"
    // and 5 fought show "0 / 3".
    this.$ui._labFree.$i18nLabel.init('4_battle4', [`${free - Math.min(battleCount, free)} / ${free}`]);
    // With no cleared floor `some` gives false and the choice stays hidden.
    this.$ui._toggle.active = clearList.some((lev) => lev >= pveBattleHelper.setting('auto_resolve_lev'));
    this.$ui._check.$Toggle.isChecked = autoResolve.isOn();
    pveBattleHelper.tellHub();
    this.$ui._floors.$ScrollViewE.initScrollview(floorData, 'pveBattleItemPrefab');
    // Only the first fill scrolls. Later redraws, such as after a sweep, would otherwise pull the
    // player away from the card in view.
    if (this.hasScrolled) return;
    this.hasScrolled = true;
    // With floorId 10 the list goes to 7 in 0.7 seconds; with floorId 2 it stays at 0 and takes no
    // time.
    const first = Math.max(0, floorId - before);
    this.$ui._floors.$ScrollViewE.scrollToIndex(first, first * scrollSeconds);
  }

  /** Selling at once can't be undone: it is asked about when it is turned on. */
  _onCheckTouchEnd(): void {
    if (autoResolve.isOn()) return this.resolve(false);
    // The box stays empty while the question is open. Only resolve(true) ticks it, through
    // updateUI.
    this.$ui._check.$Toggle.isChecked = false;
    tipsPrefab.show({
      strTip: '7_pvebattle2',
      itemId: cube,
      cbClickL: () => this.resolve(false),
      cbClickR: () => this.resolve(true),
    });
  }

  @isComponentValid
  private resolve(isOn: boolean): void {
    // The switch is set before the redraw, because updateUI and the cards' drops read it.
    autoResolve.turn(isOn);
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('4_battle3', 'fb_battle_tips');
  }
}

/**
 * The box and its text are a single control that fills `_toggle`, which is hidden until updateUI
 * shows it.
 */
export default fullScreen(
  pveBattlePrefab,
  {
    title: '4_battle3',
    home: true,
    background: picture('background', 'ui/sorties/scrapyard', { width: 1740, height: 980 }),
  },
  [
    placed('_itemNumGold', itemNum, { right: 80, top: 14, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 250, top: 10, ink: color.cyan, safe: true }),
    list('_floors', {
      left: 16,
      right: 16,
      height: 536,
      centerY: -4,
      cell: floor,
      gap: 12,
      horizontal: true,
      safe: true,
    }),
    fill('_foot', color.ink, { left: 0, right: 0, bottom: 0, height: 56, opacity: 210 }, [
      text('_labFree', { left: 24, width: 400, size: 22, weight: 600, color: color.cyan, safe: true }),
      box('_toggle', { right: 24, width: 460, height: 52, active: false, safe: true }, [
        checkLine('_check', '7_pvebattle1', { ...whole, justify: 'end' }),
      ]),
    ]),
  ],
);

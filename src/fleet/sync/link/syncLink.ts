/*
 * Shows the link and lets the player raise its level. Everything on screen is read anew from
 * syncData and the bag whenever one of the subscribed events fires or an upgrade is granted; the
 * class keeps no copy of the level or the price. An unlocked link shows its attributes, price and
 * one of three endings (button, grey button or top notice), a locked one only the condition for
 * opening it. The list of unit types is filled in both cases. The screen's layout stands below the
 * class and provides the `$ui` names it uses.
 */
import { Reminder } from '../../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, list, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import ownedOf from '../../../home/prices/ownedOf';
import type { ItemEntry } from '../../../net/protocol';
import { netSyncDataHelper } from '../netSyncDataHelper';
import { iconOf, linkAmount, linkAttributes } from './linkAttributes';
import { linkCells } from './linkCells';
import syncLinkItem from './syncLinkItem';

/** From beyond the edges, as far as the panels are wide. */
const entrance = { _left: -386, _right: 390 } as const;

/** The link of all units: what it gives them, what its next level costs, and which unit types bring its material. */
export class syncLink extends Thor {
  /**
   * A change of the bag or of the sync data redraws the whole screen, since either can alter
   * whether the price is covered; a change of the unit list touches only the right panel. The
   * attribute icons don't depend on the level, so they are loaded once here and not in updateUI.
   */
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.showTypes, this);
    this.$ui._btnUp.$Reminder.refreshReminder(Kind.SyncDataLinkUpgrade);
    linkAttributes.forEach((attribute, index) => {
      const { Loader, PropertyMgr } = AppMain.Invoke;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(iconOf(attribute)), this.$ui[`_sign${index}`].$Sprite);
    });
    // Both boxes of the left panel start inactive, so this first call is what makes one of them
    // appear.
    this.updateUI();
    this.enter();
  }

  /**
   * Slides both panels in from the sides. With a locked link they simply stand in their places.
   * The resting x is read first, then the panel is moved out and brought back to it: a left panel
   * resting at -400 would start at -786.
   */
  private enter(): void {
    if (!AppMain.Invoke.syncData.isUnlockSyncLink()) return;
    for (const [name, way] of Object.entries(entrance)) {
      const panel = this.$ui[name];
      // Aligning first makes the x read below the true resting place; read earlier, it could send
      // the tween to the wrong spot.
      panel.$Widget.align();
      const { x } = panel;
      panel.x = x + way;
      tween(panel)
        .to(0.2, { x }, 'fade')
        .call(() => panel.$Widget.align())
        .start();
    }
  }

  @isComponentValid
  private updateUI(): void {
    const { syncData } = AppMain.Invoke;
    const { $ui } = this;
    // Decides which of the two boxes shows; exactly one of them is active after this. The level
    // label stands outside both, so it has to be emptied by hand while the link is locked.
    const isOpen = syncData.isUnlockSyncLink();
    $ui._open.active = isOpen;
    $ui._closed.active = !isOpen;
    $ui._txtLevel.$Label.string = isOpen ? `Lv.${syncData.getSyncLinkLevel()}` : '';
    if (isOpen) this.showAttributes();
    else $ui._txtClosed.$i18nLabel.init('ui_syncLinkClosed', [syncData.rules.linkOpensAt]);
    this.showTypes();
  }

  /**
   * Fills the left panel of an unlocked link and picks its ending. At the top level only `_top`
   * shows, and gains and price vanish; below it the amber button shows when the bag covers the
   * price, the grey one when it doesn't. A share of 250 at this level reads "2.5%", and a gain of
   * 50 reads "(+0.5%)".
   */
  private showAttributes(): void {
    const { Bag, syncData } = AppMain.Invoke;
    const { $ui } = this;
    const level = syncData.getSyncLinkLevel();
    const isTop = syncData.isMaxSyncLinkLevel();
    linkAttributes.forEach((attribute, index) => {
      $ui[`_value${index}`].$Label.string = linkAmount(attribute, level);
      $ui[`_gain${index}`].$Label.string = isTop ? '' : `(+${linkAmount(attribute, level, true)})`;
    });
    // The price of the next step stands in the row of the current level. A missing row or price
    // counts as an empty list, which hides the price line below.
    const cost: ItemEntry[] = syncData.rules.link(level)?.cost_item ?? [];
    const isPaid = Bag.covers(...cost);
    $ui._cost.active = $ui._txtCost.active = !isTop && cost.length > 0;
    fillRows($ui._cost, ownedOf, cost);
    $ui._top.active = isTop;
    $ui._btnUp.active = !isTop && isPaid;
    $ui._btnUpOff.active = !isTop && !isPaid;
  }

  /**
   * Hands over the cells of linkCells, nulls included, which syncLinkItem draws as empty places.
   * The number of cells is a multiple of nine, so the list's three columns come out even.
   */
  private showTypes(): void {
    this.$ui._list.$ScrollViewE.initScrollview(linkCells(), 'syncLinkItem');
  }

  /**
   * Nothing on screen changes until the request is granted; then onRisen runs. The price isn't
   * checked here, because showAttributes shows this button only when the bag covers it.
   */
  _onBtnUpTouchEnd(): void {
    netSyncDataHelper.syncLinkUpgrade(() => this.onRisen());
  }

  /**
   * By now the stores hold the new level and send has shown the change in combat power, so
   * updateUI draws the next price and gains at once.
   */
  @isComponentValid
  private onRisen(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    TooltipText.i18nShow('5_syncLink_2');
    this.updateUI();
  }

  /**
   * Tells why the upgrade can't be had, with the same message that syncCleanCD gives for a price
   * that isn't covered.
   */
  _onBtnUpOffTouchEnd(): void {
    TooltipText.i18nShow('3_common6');
  }
}

/**
 * Left and right margin of the contents, spread into the boxes below.
 */
const sides = { left: 22, right: 22 };
/**
 * Common to both panels; each adds only its own distance of 16 from its side of the screen. The
 * offsets in `entrance` go with the width of 402, so a wider panel may need a longer way in.
 */
const beside = { top: 20, bottom: 24, width: 402, safe: true, blocks: true };
const lineHeight = 46;

/**
 * Makes the line whose pieces start and showAttributes look up by index. Value and gain are both
 * right-aligned in columns of their own: the gain ends 12 from the edge and is 94 wide, so it
 * reaches to 106, and the value ends at 112.
 */
const attribute = (index: number): Piece => {
  const { name } = linkAttributes[index];
  return framed(`_attr${index}`, 'ui/well', { ...sides, top: 70 + index * (lineHeight + 6), height: lineHeight }, [
    picture(`_sign${index}`, '', { left: 10, width: 26, height: 26 }),
    text('name', { key: name, size: 18, color: color.dim, left: 46, width: 116 }),
    text(`_value${index}`, { size: 21, bold: true, right: 112, width: 96, align: 'right' }),
    text(`_gain${index}`, { size: 18, weight: 600, color: '#7df08a', right: 12, width: 94, align: 'right' }),
  ]);
};

/**
 * The place of both upgrade buttons. It reaches from 20 to 78 above the panel's bottom, which
 * leaves the price row at 92 clear.
 */
const wayOn: Box = { ...sides, bottom: 20, height: 58 };

/**
 * `_open` and `_closed` cover the same area and start inactive, so neither flashes up before
 * updateUI has chosen. The same goes for the list: its cells come from showTypes, not from here.
 */
export default screen(syncLink, [
  framed('_left', 'ui/panelBig', { left: 16, ...beside }, [
    text('title', { key: '3_syncDataPrefab2', size: 26, bold: true, ...sides, top: 18, right: 120 }),
    text('_txtLevel', { size: 26, bold: true, color: color.cyan, right: 22, top: 18, width: 100, align: 'right' }),
    box('_open', { ...whole, active: false }, [
      ...linkAttributes.map((_, index) => attribute(index)),
      text('_txtCost', { key: '3_syncLink8', size: 17, weight: 600, color: color.dim, ...sides, bottom: 134 }),
      row('_cost', { ...sides, bottom: 92, height: 34, gap: 10, justify: 'start' }),
      amberButton('_btnUp', '3_syncLink9', { ...wayOn, size: 24, with: has(Reminder) }, [
        redDot({ right: -4, top: -5 }),
      ]),
      framed('_btnUpOff', 'ui/buttonOff', dressed(wayOn, has(Button)), [
        text('label', {
          key: '3_syncLink9',
          size: 24,
          bold: true,
          color: color.dim,
          left: 10,
          right: 10,
          align: 'center',
        }),
      ]),
      text('_top', {
        key: '5_syncLink_4',
        size: 24,
        bold: true,
        color: color.amber,
        ...sides,
        bottom: 34,
        align: 'center',
      }),
    ]),
    box('_closed', { ...whole, active: false }, [
      picture('lock', 'ui/icon/lock', { width: 60, height: 60, centerY: 40, color: color.line }),
      text('_txtClosed', { size: 20, ...sides, centerY: -24, align: 'center', color: color.dim }),
    ]),
  ]),
  framed('_right', 'ui/panelBig', { right: 16, ...beside }, [
    text('about', { key: '5_syncLink_1', size: 20, weight: 600, ...sides, top: 20 }),
    list('_list', { left: 16, right: 22, top: 60, bottom: 16, cell: syncLinkItem, columns: 3, gap: 8 }),
  ]),
]);

/*
 * Draws one reform of the lab with its level, gains, effect and costs, and takes the taps that
 * raise it, reset it or open a purchase. Only the group's number is handed in: show and the raise
 * handler both ask labGroup for the state, so nothing derived is kept in between. A raise goes
 * through cardHelper, and the numbers are drawn again through the events that start binds to
 * updateUI. The layout at the end makes the pieces that show looks up by name in $ui.
 */
import { uniq } from 'es-toolkit';
import { inThousands } from '../../engine/text/inThousands';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import { ShopId } from '../../shop/ShopId';
import { buyPrefab } from '../../shop/shopPurchase';
import { cardHelper } from '../../units/cardHelper';
import { plainText } from '../../units/reform/reforms';
import { attributes, gainOf } from './effects';
import { canRaise, labGroup } from './groups';

const resetPopup = 'mainScene/prefabs/guildPrefab/guildReformLabResetPrefab';

/** Raises one reform by a level: what it costs, and what all units gain. Its data is the group's number. */
export class guildReformLabSkillLvPrefab extends DataThor<number> {
  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    super.start();
  }

  /**
   * Name, icon and gains are read from now without a check, so labGroup has to give one even at
   * level 0; next is checked, as it can be absent.
   */
  protected override show(group: number): void {
    const { $ui } = this;
    const lab = labGroup(group);
    const { type, now, next, level, last, cost, missing } = lab;
    const icon = now.icon;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${icon}`, $ui._icon.$Sprite);
    $ui._labName.$i18nLabel.init(now.name);
    $ui._labLevel.$i18nLabel.init('6_reform_10030', [level, last]);
    $ui._bar.$ProgressBar.progress = level / last;
    for (const [column] of attributes) {
      const [before, after] = [gainOf(now, column), next && gainOf(next, column)];
      // 0 now and 50 at the next level shows the row with both values; 0 and 0 hides it.
      $ui[`_rise_${column}`].active = before > 0 || Boolean(after);
      $ui[`_lab_${column}`].$Label.string = `+${inThousands(before)}`;
      // From 100 to 150 the second value shows; with no change or no next level it is emptied,
      // since the label may still hold the text of the last drawing.
      $ui[`_next_${column}`].$Label.string = after === undefined || after === before ? '' : `› +${inThousands(after)}`;
    }
    $ui._labEffectTitle.$i18nLabel.init(type === 3 ? '6_reform_10038' : '6_reform_10037');
    // At level 0 there is no present effect to tell, so the next one stands alone; without a next
    // level the present one does. Two equal texts are merged into one by uniq.
    const effects = [...(level ? [now] : []), ...(next ? [next] : [])].map(plainText);
    $ui._labEffect.$i18nLabel.showPlain(uniq(effects).join('\n› '));
    showCosts($ui._costs, markCosts(cost));
    // An empty cost means that nothing is left to raise: both buttons go, and _labFull shows in
    // the corner of the raise button.
    $ui._btnRaise.active = $ui._btnBuy.active = cost.length > 0;
    $ui._labFull.active = !cost.length;
    lightAmber($ui._btnRaise, canRaise(lab));
    $ui._condition.active = missing > 0;
    $ui._labMissing.$i18nLabel.init('guild_labMissing', [missing]);
    $ui._btnReset.active = level > 0;
  }

  _onBtnRaiseTouchEnd(): void {
    const groupId = this.content;
    // Asked anew at the tap, so the checks use the state of this moment and not the one last
    // drawn. A missing condition is told before the costs are looked at.
    const { cost, missing } = labGroup(groupId);
    if (missing) return TooltipText.i18nShow('guild_labMissing', [missing]);
    if (!checkCosts(cost)) return;
    cardHelper.upGroupLevel({ groupId }, () => {
      // The sound needs no popup and plays even if the reply comes after closing; the icon does
      // need it, hence the check in between.
      AppMain.Invoke.AudioMgr.playSound('levelTick');
      if (!this.isValid) return;
      const { _icon } = this.$ui;
      tween(_icon).set({ scale: 1.25 }).to(0.35, { scale: 1 }, 'cubicOut').start();
    });
  }

  _onBtnResetTouchEnd(): void {
    openPopup(resetPopup, this.content);
  }

  _onBtnBuyTouchEnd(): void {
    buyPrefab.show({ shopId: ShopId.lab, goodsId: 1 });
  }
}

/**
 * Builds the row of one attribute, two to a line: index 3 lands at left 16 + 240 = 256 and top 46
 * + 36 = 82. The panel is 128 high, so two lines fit (82 + 30 = 112), but a fifth attribute would
 * need a higher one. The names end in the column, as show puts them together the same way.
 */
const rise = ([column, icon]: (typeof attributes)[number], index: number): Piece =>
  row(
    `_rise_${column}`,
    { left: 16 + (index % 2) * 240, top: 46 + Math.floor(index / 2) * 36, width: 230, height: 30 },
    [
      picture('icon', `$bundleRes/public/preload/property/${icon}`, { width: 26, height: 26 }),
      text(`_lab_${column}`, { size: 19, weight: 600 }),
      text(`_next_${column}`, { size: 19, bold: true, color: color.synced }),
    ],
  );

export default screen(guildReformLabSkillLvPrefab, [
  popup('6_reform_10035', { width: 860, height: 560 }, [
    box('left', { left: 0, top: 0, bottom: 0, width: 270 }, [
      framed('ground', 'ui/well', { top: 0, width: 270, height: 236 }, [
        picture('_icon', '', { width: 170, height: 170 }),
      ]),
      text('_labName', { top: 250, width: 270, size: 26, bold: true, align: 'center' }),
      row('level', { top: 284, width: 270, height: 28, gap: 8, justify: 'center' }, [
        text('caption', { key: '6_reform_10040', size: 18, color: color.dim }),
        text('_labLevel', { size: 21, weight: 600, color: color.cyan }),
      ]),
      progressBar('_bar', { top: 320, width: 230, height: 10 }),
      button('_btnReset', '6_reform_10044', { bottom: 0, width: 230, height: 56 }),
    ]),
    framed('rise', 'ui/panel', { left: 290, right: 0, top: 0, height: 128 }, [
      text('caption', { key: '6_reform_10036', left: 16, top: 12, size: 18, color: color.dim }),
      ...attributes.map(rise),
    ]),
    framed('effect', 'ui/panel', { left: 290, right: 0, top: 138, height: 118 }, [
      text('_labEffectTitle', { left: 16, top: 12, size: 18, color: color.dim }),
      text('_labEffect', {
        left: 16,
        right: 16,
        top: 40,
        height: 66,
        size: 19,
        flow: 'fit',
        align: 'left',
        valign: 'top',
      }),
    ]),
    text('cost', { key: '6_pilot_10008', left: 290, top: 272, size: 18, color: color.dim }),
    row('_costs', { left: 290, top: 300, width: 280, height: 100, gap: 10 }),
    button('_btnBuy', '6_reform_10042', { right: 0, top: 318, width: 170, height: 50 }),
    amberButton('_btnRaise', '6_reform_10035', { right: 0, bottom: 0, width: 300, height: 64, size: 26 }),
    box('_condition', { left: 290, bottom: 4, width: 214, height: 56 }, [
      text('caption', { key: '6_reform_10039', left: 0, right: 0, top: 2, size: 17, color: color.dim }),
      text('_labMissing', { left: 0, right: 0, bottom: 2, size: 19, weight: 600, color: '#ff9a7a' }),
    ]),
    text('_labFull', {
      key: '6_reform_10043',
      right: 0,
      bottom: 18,
      width: 300,
      size: 24,
      bold: true,
      align: 'center',
    }),
  ]),
]);

/*
 * Shows the yield of the units ticked in assemblingPrefab and sends them off to be dismantled. It
 * keeps no choice of its own: each change of ticks arrives through ASSEMBLING_DISASSEMBLE_NUM, and
 * show works out the yield from it. A tap on the amber button passes the ids to assemblyHelper,
 * and its callback opens the reward dialog and sends ASSEMBLING_REDUCTION_TAG. That makes
 * assemblingPrefab clear its choice and send a fresh count back here.
 */
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { addToggle, amberButton, button, lightAmber, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/rewards/getItems';
import rewardItem from '../../home/items/rewards/rewardItem';
import type { ItemEntry } from '../../net/protocol';
import { assemblyHelper, autoDismantle } from './assemblyHelper';
import type { DismantleUnit } from './DismantleChoice';
import { dismantled } from './dismantling';

export interface DismantleNews {
  /** Ticked for dismantling. */
  data: DismantleUnit[];
  /**
   * A plain count, not a percentage: assemblingPrefab sends the number of ticked units here and
   * the limit in persentAll. With 3 ticked and a limit of 20 the label gets "3 / 20".
   */
  persent: number;
  persentAll: number;
}

/** What the ticked units would yield, and the way to take them apart. */
export class asDisassemblePrefab extends DataThor<DismantleNews> {
  /**
   * The yield last drawn, kept so that a tap on dismantle can hand the same list to the reward
   * dialog.
   */
  private rewards: ItemEntry[] = [];

  override onLoad(): void {
    // assemblingPrefab sends this event already during its own start, so the listener has to be in
    // place by then.
    Event.on(EventKeyEnum.ASSEMBLING_DISASSEMBLE_NUM, this.setData, this);
  }

  override start(): void {
    const { _auto } = this.$ui;
    // The stored setting goes onto the toggle before the listener is attached, so this first
    // assignment cannot write itself back through turn.
    _auto.$Toggle.isChecked = autoDismantle.isOn();
    _auto.on(toggled, () => autoDismantle.turn(_auto.$Toggle.isChecked));
    super.start();
  }

  protected override show({ data, persent, persentAll }: DismantleNews): void {
    const { Config, chipData, equipData } = AppMain.Invoke;
    const gear = { equipMap: equipData.getMap(true), chipMap: chipData.getMap(true) };
    // Worked out on the spot from the config, the two gear maps and the ticked units, so no answer
    // has to be awaited when a tick changes.
    this.rewards = dismantled(Config, gear, data).all;
    const { _count, _rewards, _btnDismantle } = this.$ui;
    _count.$i18nLabel.init('4_wish79', [`${persent} / ${persentAll}`]);
    // The cells get copies with the extra flag, while this.rewards keeps the plain entries for the
    // reward dialog.
    _rewards.$ScrollViewE.initScrollview(
      this.rewards.map((item) => ({ ...item, isClickShowInfo: true })),
      'rewardItem',
    );
    lightAmber(_btnDismantle, persent > 0);
  }

  _onBtnSelectTouchEnd(): void {
    Event.emit(EventKeyEnum.ASSEMBLING_ONEKEY_SELECT);
  }

  _onBtnDismantleTouchEnd(): void {
    // Before the first event there is no data, and the fallback treats that like an empty choice:
    // a hint appears and nothing is sent.
    const units = this.data?.data ?? [];
    if (!units.length) return TooltipText.i18nShow('4_wish73');
    // Taken before the request, because another event may replace this.rewards while the answer is
    // on its way.
    const { rewards } = this;
    assemblyHelper.resolveHero(
      units.map(({ idAlias }) => idAlias),
      () => this.onDismantled(rewards),
    );
  }

  @isComponentValid
  private onDismantled(rewards: ItemEntry[]): void {
    getItems.show({ getItemList: rewards });
    // assemblingPrefab answers this by clearing its ticks and reloading, which brings a new count
    // and yield to this panel.
    Event.emit(EventKeyEnum.ASSEMBLING_REDUCTION_TAG, 1);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', '-1');
  }
}

const edge = 24;

/**
 * Counted from the bottom, the buttons fill 20 to 76, the toggle 88 to 134 and the tip 142 to 208,
 * and the well begins at 224. Changing one height means moving whatever lies above it.
 */
export default widget(asDisassemblePrefab, 546, 624, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: '4_wish76', size: 26, bold: true, left: edge, width: 270, top: 16 }),
    text('_count', { size: 21, weight: 600, right: edge, width: 210, top: 19, align: 'right', color: color.cyan }),
    framed('well', 'ui/well', { left: 16, right: 16, top: 62, bottom: 224 }, [
      list('_rewards', {
        left: 12,
        right: 12,
        top: 4,
        bottom: 4,
        cell: rewardItem,
        columns: 4,
        gap: 2,
        empty: '4_wish73',
        emptyIcon: 'ui/icon/mech',
      }),
    ]),
    text('tip', {
      key: '4_wish77',
      size: 17,
      color: color.dim,
      left: edge,
      right: edge,
      bottom: 142,
      height: 66,
      flow: 'fit',
      valign: 'center',
    }),
    box('_auto', { left: edge, right: edge, bottom: 88, height: 46, with: addToggle }, [
      picture('box', 'ui/box', { left: 0, width: 28, height: 28 }),
      picture('on', 'ui/check', { left: 4, width: 20, height: 20 }),
      text('text', { key: '4_wish78', size: 19, left: 42, right: 0 }),
    ]),
    button('_btnSelect', '4_wish81', { left: edge, bottom: 20, width: 200, height: 56 }),
    amberButton('_btnDismantle', '4_wish80', { left: edge + 212, right: edge, bottom: 20, height: 56, size: 24 }),
  ]),
]);

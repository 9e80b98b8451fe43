/*
 * Shows one piece of equipment in a popup and offers the actions that fit the place it was opened
 * from. `show` settles which record is meant, keeps it in `equip` and switches the buttons by
 * `type`. The tap handlers then act on that kept record, with the unit and place from the content.
 * Wearing and taking off close the popup in their callback, while handlers that open another popup
 * close this one straight away.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, popup, redDot } from '../../foundation/layout/controls';
import { has, placed, row, screen } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../../units/cardHelper';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import type { EquipRecord } from '../equipData';
import { EQUIPSTRONGVIEW } from '../forge/EQUIPSTRONGVIEW';
import { equipCardOf } from './equipCard';

/** What the details are opened for. */
const Mode = { worn: 0, offered: 1, chosen: 2, material: 3, bag: 4, foreign: 5 } as const;

type Button = '_btn_unwear' | '_btn_wear' | '_btn_up';
/**
 * Names what to hide, so an empty list leaves all three buttons showing. `_btn_recast` is absent
 * because it follows `_btn_up`. A `type` without an entry here would throw in `show` once there is
 * equipment.
 */
const hidden: Record<number, Button[]> = {
  [Mode.worn]: [],
  [Mode.offered]: ['_btn_unwear', '_btn_up'],
  [Mode.chosen]: [],
  [Mode.material]: ['_btn_unwear', '_btn_wear', '_btn_up'],
  [Mode.bag]: ['_btn_wear', '_btn_unwear', '_btn_up'],
  [Mode.foreign]: ['_btn_wear', '_btn_unwear', '_btn_up'],
};
const buttonsHeight = 62;
const closed = { attribute: '2_10063', trait: '2_10065', level: '2_10064' };

interface Details {
  /** The unit that the buttons act for. */
  info?: HeroRecord;
  /** Its place, 1 to 6. */
  pos?: number;
  type: number;
  equipdata?: EquipRecord;
}

/** One piece of equipment, and what can be done with it where it was opened. */
export class equip_details extends DataThor<Details> {
  private equip: EquipRecord | null = null;

  protected override show({ info, pos = 0, type, equipdata }: Details): void {
    const { Config, equipData, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const worn = heroData.getHeroWearEquipInfo(info, pos)?.idAlias ?? '';
    // In `worn` mode the unit's place decides, even if a record was passed, so a repeated `show`
    // finds what is worn by then. The other modes take the passed record and fall back to the worn
    // one without it.
    const idAlias = type === Mode.worn || !equipdata ? worn : equipdata.idAlias;
    const given = equipdata && type === Mode.foreign ? equipdata : null;
    // A foreign record is used just as it was passed; otherwise the store is asked by alias.
    this.equip = given ?? equipData.getDataByIdAlias(idAlias);
    const { equip } = this;
    $ui._card.active = Boolean(equip);
    for (const button of ['_btn_unwear', '_btn_wear', '_btn_up'] as const) {
      $ui[button].active = Boolean(equip) && !hidden[type].includes(button);
    }
    const openLevel = Config.getRowAttr('equip_config', 'id', 1, 'recast_openlev') ?? 0;
    // Recasting needs the upgrade button to be showing and enough `strong`: with an `openLevel` of
    // 10, a piece at 9 hides the button and one at 10 shows it. A missing setting counts as 0.
    $ui._btn_recast.active = $ui._btn_up.active && (equip?.strong ?? 0) >= openLevel;
    // This has to follow the lines that switch the buttons, since it reads their `active` flags.
    this.fitHeight($ui._btnnode.children.some(({ active }) => active));
    $ui._btn_up.$Reminder.refreshReminder(ReminderProfessionType.MainHeroEquipByHeroIdAliasCostItem, {
      heroIdAlias: info?.idAlias ?? '',
      pos,
    });
    if (!equip) return;
    $ui._card.$equipCard.isForeign = type === Mode.foreign;
    $ui._card.$equipCard.setData({ equip, hero: info, closed });
  }

  /** Without buttons the panel ends where the words do. */
  private fitHeight(hasButtons: boolean): void {
    // 620 is the popup's height in the layout below. Without buttons it becomes 558, and the
    // card's bottom goes from 62 to 0 to take over the freed strip.
    const { _panel, _card } = this.$ui;
    _panel.height = 620 - (hasButtons ? 0 : buttonsHeight);
    _card.$Widget.place = { ..._card.$Widget.place, bottom: hasButtons ? buttonsHeight : 0 };
  }

  /**
   * In `offered` mode the tap wears the piece, in `worn` it opens the equipment popup for the same
   * unit and place, and in `chosen` it just closes the details.
   */
  _onBtn_wearTouchEnd(): void {
    const { info, pos, type } = this.content;
    if (type === Mode.offered) return this.wear(0);
    if (type === Mode.worn) {
      openPopup('mainScene/prefabs/torvikPrefab/torvikEquipPrefab', { heroInfo: info, equipPos: pos });
    }
    this.close();
  }

  _onBtn_unwearTouchEnd(): void {
    this.wear(1);
  }

  /**
   * 0 puts the piece on and 1 takes it off. Without a unit or a piece nothing is sent. The events
   * and the closing sit in the callback, so the popup stays open until that runs.
   */
  private wear(operation: 0 | 1): void {
    const { info } = this.content;
    if (!info || !this.equip) return;
    cardHelper.wearEquip(info.idAlias, operation, [this.equip.idAlias], () => {
      Event.emit(EventKeyEnum.update_card_equip);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', info.idAlias);
      this.close();
    });
  }

  _onBtn_upTouchEnd(): void {
    this.openForge(EQUIPSTRONGVIEW.strong);
  }

  _onBtn_recastTouchEnd(): void {
    this.openForge(EQUIPSTRONGVIEW.recast);
  }

  private openForge(type: number): void {
    const { info, pos } = this.content;
    // The settled record is passed on, because the content may have come without one.
    openPopup('mainScene/prefabs/CardDetails/cardEquip/equipStrongResonateContentPrefab', {
      info,
      equipdata: this.equip,
      pos,
      type,
    });
    this.close();
  }
}

const size = { width: 104, height: 50, size: 18 };

export default screen(equip_details, [
  popup('2_10224', { width: 492, height: 620 }, [
    placed('_card', equipCardOf(442), { left: -23, right: -23, top: -17, bottom: 62 }),
    row('_btnnode', { left: 0, right: 0, bottom: 0, height: 50, gap: 8, justify: 'end' }, [
      button('_btn_unwear', '6_torvik_10026', size),
      button('_btn_wear', '1_cardChipCompound_10060', size),
      button('_btn_recast', '2_10110', size),
      amberButton('_btn_up', '2_10060', { ...size, with: has(Reminder) }, [redDot()]),
    ]),
  ]),
]);

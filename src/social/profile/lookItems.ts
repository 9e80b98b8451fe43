/*
 * Draws the choices for how a player looks, and decides what a tap on them does. LookItem covers
 * the picture cells and personalHonorItem the titles; both draw from data in show and read it
 * again from content on a tap. An open choice calls its own choose, while a locked one explains
 * how it is earned and may offer a jump there. The widgets at the end give each class its pieces.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  clipped,
  dressFrame,
  framed,
  has,
  localPicture,
  type Piece,
  picture,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { DataThor } from '../../foundation/ui/DataThor';
import { endOfTitle, type TitleEntry } from './titles';

const dark = '#505050';
const grey = '#7d7d7d';

/** Something that a player can look like. */
export interface Look {
  id: number;
  /** Its picture in the list. */
  picture: string;
  isChosen: boolean;
  isLocked: boolean;
  /** Language key of how it is earned. */
  desc: string;
  /** Where it is earned, for those that ask. */
  jump?: number;
  isLimited?: boolean;
  /**
   * Tapping takes this function off its object and calls it bare, so it must not rely on this.
   */
  choose(): void;
}

/** A locked one tells how it is earned, and leads there. */
function askToGo(strTip: string, params: string[], jump: number): void {
  Confirm.show({
    strTip,
    strTipParams: params,
    strBtnL: '6_personal_10013',
    strBtnR: '6_personal_10014',
    isModal: true,
    // The left button gets no callback here; only the right one jumps.
    cbClickR: () => JumpManager.jump(jump),
  });
}

/** A portrait, a head or a frame. */
class LookItem extends DataThor<Look> {
  protected override show({ picture, isChosen, isLocked, isLimited = false }: Look): void {
    const { _ground, _picture, _tick, _lock, _time } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/cell');
    AppMain.Invoke.Loader.loadSpriteFrame(picture, _picture.$Sprite);
    // White leaves the picture's own colours, the dark tint marks a locked one.
    _picture.$Sprite.color = isLocked ? dark : '#ffffff';
    _tick.active = isChosen;
    _lock.active = isLocked;
    _time.active = isLimited;
  }

  _onTouchEnd(): void {
    const { isLocked, desc, jump, choose } = this.content;
    if (!isLocked) return choose();
    // A look without a jump, or with 0, has nowhere to lead, so a short tip must do.
    if (jump) askToGo(desc, [], jump);
    else TooltipText.i18nShow(desc);
  }
}

/**
 * Same behaviour as LookItem, under a name of its own for halfItem's widget.
 */
export class personalHalfItem extends LookItem {}

export class personalHeadItem extends LookItem {}

/**
 * The order matters: when a title has too many bonuses, the ones further back are dropped.
 */
const bonuses = ['hp_max', 'atk', 'speed', 'hp_max_per', 'atk_per'] as const;
const mostBonuses = 3;

export interface TitleChoice extends TitleEntry {
  isChosen: boolean;
  choose(): void;
}

/** A title: what it gives, and what it takes to earn it. */
export class personalHonorItem extends DataThor<TitleChoice> {
  protected override show({ row, isNew, isValid, isChosen }: TitleChoice): void {
    const { $ui } = this;
    dressFrame($ui._ground, isChosen ? 'ui/panelOn' : 'ui/row');
    // The picture follows the title's id: 12 gives heroHonor/12.
    $ui._honor.$i18nSprite.string = `heroHonor/${row.id}`;
    $ui._honor.$Sprite.color = isValid ? '#ffffff' : grey;
    $ui._labName.$i18nLabel.init(row.name);
    $ui._labName.$Label.color = isValid ? color.text : color.dim;
    $ui._labWay.$i18nLabel.init(row.desc);
    $ui._new.active = isNew;
    $ui._lock.active = !isValid;
    this.showBonuses(row);
    this.showTime(row.id, isValid);
  }

  private showBonuses(row: TitleEntry['row']): void {
    const { PropertyMgr, i18n } = AppMain.Invoke;
    const { _labFor, _labBonuses } = this.$ui;
    // Zero bonuses go first, then the cut is made, so with hp_max, atk, speed and atk_per above 0
    // the line shows hp_max, atk and speed.
    const lines = bonuses
      .filter((name) => row[name] > 0)
      .slice(0, mostBonuses)
      .map((name) => {
        const value = row[name];
        const shown = name.endsWith('_per') ? PropertyMgr.shownValue(name, value) : value;
        // The LAN tag has the bonus name translated as a language key before it is put in the
        // label.
        return i18n._getLabel('6_personal_10011', [`<LAN>${name}</LAN>`, shown]);
      });
    // Without bonuses the caption goes too, and the joined line is empty.
    _labFor.active = lines.length > 0;
    _labFor.$i18nLabel.init(row.is_add_leader_attr === 1 ? '6_personal_10008' : '6_personal_10009');
    _labBonuses.$Label.string = lines.join('   ');
  }

  private showTime(title: number, isValid: boolean): void {
    // No known end counts as 0, which hides the label for titles without a limit.
    const end = endOfTitle(title) ?? 0;
    const { _labTime } = this.$ui;
    _labTime.active = isValid && end > 0;
    // Full days are counted: 2.5 days left show as 2, and less than one day gets a label without a
    // number.
    const days = Math.floor((end - AppMain.Invoke.userData.getServerTime()) / day);
    if (days >= 1) _labTime.$i18nLabel.init('6_personal_10015', [days]);
    else _labTime.$i18nLabel.init('6_personal_10017');
  }

  _onTouchEnd(): void {
    const { row, isValid, choose } = this.content;
    if (isValid) return choose();
    const jump = row.jump_id;
    // If the table has no name for the jump, the question shows an empty place.
    const place = AppMain.Invoke.Config.getRowAttr('jump', 'id', jump, 'name') ?? '';
    askToGo('6_personal_10012', [`<LAN>${place}</LAN>`], jump);
  }
}

const pressable = { with: has(Button) };
const marks: Piece[] = [
  text('_time', {
    key: '1_personalSet_100012',
    params: [7],
    left: 6,
    bottom: 4,
    width: 60,
    size: 16,
    color: color.amber,
  }),
  picture('_lock', 'ui/lock', { width: 24, height: 28 }),
  picture('_tick', 'ui/check', { right: 6, top: 6, width: 24, height: 24 }),
];

export const halfItem = widget(
  personalHalfItem,
  148,
  196,
  [
    framed('_ground', 'ui/cell', whole),
    clipped('room', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture('_picture', '', { top: 8, width: 140, height: 202 }),
    ]),
    ...marks,
  ],
  pressable,
);

export const headItem = widget(
  personalHeadItem,
  116,
  116,
  [framed('_ground', 'ui/cell', whole), picture('_picture', '', { width: 92, height: 92 }), ...marks],
  pressable,
);

/**
 * The name ends 190 from the right, since the time takes 16 + 170 = 186 there.
 */
export const honorItem = widget(
  personalHonorItem,
  640,
  112,
  [
    framed('_ground', 'ui/row', whole),
    localPicture('_honor', '', { left: 14, width: 150, height: 40 }),
    text('_labName', { left: 182, right: 190, top: 12, size: 21, bold: true }),
    text('_labTime', { right: 16, top: 14, width: 170, size: 17, color: color.amber }),
    row('bonus', { left: 182, right: 16, top: 42, height: 24, gap: 6 }, [
      text('_labFor', { size: 17, color: color.dim }),
      text('_labBonuses', { size: 17, weight: 600, color: color.green }),
    ]),
    row('way', { left: 182, right: 16, bottom: 12, height: 24, gap: 6 }, [
      text('caption', { key: '6_personal_10010', size: 17, color: color.dim }),
      text('_labWay', { size: 17 }),
    ]),
    picture('_lock', 'ui/lock', { left: 77, width: 24, height: 28 }),
    tag('_new', 'social_new', { left: 6, top: 6, width: 54, height: 24 }),
  ],
  pressable,
);

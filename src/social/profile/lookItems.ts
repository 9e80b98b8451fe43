import { JumpManager } from '../../data/JumpManager';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { endOfTitle, type TitleEntry } from './titles';

const day = 86_400_000;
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
  choose(): void;
}

/** A locked one tells how it is earned, and leads there. */
function askToGo(strTip: string, params: string[], jump: number): void {
  Confirm.show({
    ...{ strTip, strTipParams: params, strBtnL: '6_personal_10013', strBtnR: '6_personal_10014', isModal: true },
    cbClickR: () => JumpManager.jump(jump),
  });
}

/** A portrait, a head or a frame. */
class LookItem extends DataThor<Look> {
  static override readonly className: string = 'LookItem';

  protected override show({ picture, isChosen, isLocked, isLimited = false }: Look): void {
    const { _ground, _picture, _tick, _lock, _time } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/cell');
    AppMain.Invoke.Loader.loadSpriteFrame(picture, _picture.$Sprite);
    _picture.$Sprite.color = isLocked ? dark : '#ffffff';
    _tick.active = isChosen;
    _lock.active = isLocked;
    _time.active = isLimited;
  }

  _onTouchEnd(): void {
    const { isLocked, desc, jump, choose } = this.data!;
    if (!isLocked) return choose();
    if (jump) askToGo(desc, [], jump);
    else TooltipText.i18nShow(desc);
  }
}

export class personalHalfItem extends LookItem {
  static override readonly className: string = 'personalHalfItem';
}

export class personalHeadItem extends LookItem {
  static override readonly className: string = 'personalHeadItem';
}

const bonuses = ['hp_max', 'atk', 'speed', 'hp_max_per', 'atk_per'] as const;
const mostBonuses = 3;

export interface TitleChoice extends TitleEntry {
  isChosen: boolean;
  choose(): void;
}

/** A title: what it gives, and what it takes to earn it. */
export class personalHonorItem extends DataThor<TitleChoice> {
  static override readonly className: string = 'personalHonorItem';

  protected override show({ row, isNew, isValid, isChosen }: TitleChoice): void {
    const { $ui } = this;
    dressFrame($ui._ground, isChosen ? 'ui/panelOn' : 'ui/row');
    $ui._honor.$i18nSprite.string = `heroHonor/${row.getValFromColName('id')}`;
    $ui._honor.$Sprite.color = isValid ? '#ffffff' : grey;
    $ui._labName.$i18nLabel.init(row.getValFromColName('name'));
    $ui._labName.$Label.color = isValid ? color.text : color.dim;
    $ui._labWay.$i18nLabel.init(row.getValFromColName('desc'));
    $ui._new.active = isNew;
    $ui._lock.active = !isValid;
    this.showBonuses(row);
    this.showTime(row.getValFromColName('id'), isValid);
  }

  private showBonuses(row: TitleEntry['row']): void {
    const { PropertyMgr, i18n } = AppMain.Invoke;
    const { _labFor, _labBonuses } = this.$ui;
    const lines = bonuses
      .filter((name) => row.getValFromColName(name) > 0)
      .slice(0, mostBonuses)
      .map((name) => {
        const value = row.getValFromColName(name);
        const shown = name.endsWith('_per') ? PropertyMgr.getDatasByAttrRate(name, value) : value;
        return i18n._getLabel('6_personal_10011', [`<LAN>${name}</LAN>`, shown]);
      });
    _labFor.active = lines.length > 0;
    _labFor.$i18nLabel.init(
      row.getValFromColName('is_add_leader_attr') === 1 ? '6_personal_10008' : '6_personal_10009',
    );
    _labBonuses.$Label.string = lines.join('   ');
  }

  private showTime(title: number, isValid: boolean): void {
    const end = endOfTitle(title) ?? 0;
    const { _labTime } = this.$ui;
    _labTime.active = isValid && end > 0;
    const days = Math.floor((end - AppMain.Invoke.userData.getServerTime()) / day);
    if (days >= 1) _labTime.$i18nLabel.init('6_personal_10015', [days]);
    else _labTime.$i18nLabel.init('6_personal_10017');
  }

  _onTouchEnd(): void {
    const { row, isValid, choose } = this.data!;
    if (isValid) return choose();
    const jump = row.getValFromColName('jump_id');
    const place = AppMain.Invoke.Config.getRowAttr('jump', 'id', jump, 'name') ?? '';
    askToGo('6_personal_10012', [`<LAN>${place}</LAN>`], jump);
  }
}

/*
 * Runs the wardrobe page: choices are tried on in the mirror and reach the player's record only
 * through the save button. The fields of the class hold the look being tried; they are filled from
 * the user record once in start, changed by wear, and read by updateUI, which refills the visible
 * list and the mirror. Each list entry carries a choose callback that leads back to wear, so a tap
 * runs the whole circle again. Saving sends the fields through personalHelper and closes the page
 * on success. The node tree that the class works on is declared at the end.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Mask } from '../../engine/draw/Mask';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, list, tab } from '../../foundation/layout/controls';
import {
  box,
  clipped,
  column,
  fill,
  has,
  localPicture,
  picture,
  placed,
  row,
  text,
} from '../../foundation/layout/pieces';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { circle } from '../../home/items/heads/headPrefab';
import bustFigure from '../card/bustFigure';
import { halfItem, headItem, honorItem, type Look, type TitleChoice } from './lookItems';
import { personalHelper } from './personalHelper';
import { isWorn, listTitles, setNewTitles } from './titles';

type Tab = 'half' | 'head' | 'frame' | 'title';

/**
 * Ties each tab node to its tab and to the list that openTab scrolls and slides in. Head and frame
 * share _heads, so that list is refilled whenever one takes over from the other.
 */
const tabs: [node: string, tab: Tab, list: string][] = [
  ['_tabHalf', 'half', '_halves'],
  ['_tabHead', 'head', '_heads'],
  ['_tabFrame', 'frame', '_heads'],
  ['_tabTitle', 'title', '_titles'],
];
const heads = '$bundleRes/public/peopleHead/';
const busts = '$bundleRes/public/userImageBust/';
/**
 * Both numbers are handed to rowsOf as the value for the 'default' column of avatarConfig, so they
 * must match what that table holds.
 */
const commanders = 1;
const units = 0;

/** The mirror: portrait, head, frame and title are tried on, and kept or not. */
export class personalHeadPrefab extends Thor {
  private tab: Tab = 'half';
  private group = commanders;
  /**
   * Kept as a string, while the head and the frame are numbers. The portraits therefore compare
   * String(id) with it; a plain id === bust would never match.
   */
  private bust = '1';
  private headId = 1;
  private headFrameId = 1;
  /** Chosen in this visit. */
  private title = 0;
  /**
   * Read once when the page is created. The entries stay as they were for the whole visit, even
   * after openTab has emptied the list of new titles.
   */
  private titles = listTitles();

  /**
   * The worn look is read first, because every later redraw draws from the fields. Listeners are
   * attached before a toggle is checked, so that a toggled event raised by the checking finds its
   * handler. The last updateUI draws the page in any case.
   */
  override start(): void {
    const { userData } = AppMain.Invoke;
    const { bust, flag, headFrame } = userData.getUserInfo();
    // A missing, empty or zero bust falls back to portrait '1'.
    this.bust = String(bust || 1);
    this.headId = this.idIn('headiconConfig', Number(flag));
    this.headFrameId = this.idIn('headframeConfig', Number(headFrame));
    for (const [node, tab] of tabs) this.$ui[node].on(toggled, () => this.openTab(tab));
    this.$ui._tabHalf.$Toggle.isChecked = true;
    this.$ui._tabTitle.$Reminder.refreshReminder(Kind.PersonalHonor);
    for (const [node, group] of [
      ['_groupCommanders', commanders],
      ['_groupUnits', units],
    ] as const) {
      this.$ui[node].on(toggled, () => this.openGroup(group));
    }
    this.$ui._groupCommanders.$Toggle.isChecked = true;
    // A frame may have come meanwhile.
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  /** What isn't in the table any more gives way to the first row. */
  private idIn(table: 'headiconConfig' | 'headframeConfig', id: number): number {
    // With ids 1, 2 and 5, an id of 5 stays 5 and an id of 9 becomes 1. A flag that isn't numeric
    // arrives as NaN, is not found either, and also ends at the first row.
    const ids = rowsOf(AppMain.Invoke.Config, table).map((row) => row.id);
    return ids.includes(id) ? id : ids[0];
  }

  /**
   * The tab must be set before updateUI, which decides by it what to show and fill. Scrolling and
   * sliding come last, when the list is active and has its new content.
   */
  private openTab(tab: Tab): void {
    this.tab = tab;
    // Opening the titles counts as having seen them. The reminder that personalHelper registers
    // counts newTitles().
    if (tab === 'title') setNewTitles([]);
    this.updateUI();
    // The find can't fail, since each value of Tab has a row in tabs. For 'frame' it yields
    // '_heads'.
    const [, , list] = tabs.find(([, one]) => one === tab)!;
    this.$ui[list].$ScrollView.scrollToTop();
    slideIn(this.$ui[list], { y: -16 });
  }

  /**
   * Changes only which portraits are offered. The bust being tried on stays in the mirror, even if
   * the other group doesn't contain it.
   */
  private openGroup(group: number): void {
    this.group = group;
    this.updateUI();
  }

  /**
   * Also the listener for change_userData. It recomputes locks and marks from the current data but
   * never rereads the worn look, so an update from the server doesn't undo what is being tried on.
   * Only the list of the open tab is filled.
   */
  updateUI(): void {
    const { tab, $ui } = this;
    $ui._groups.active = $ui._halves.active = tab === 'half';
    $ui._heads.active = tab === 'head' || tab === 'frame';
    $ui._titles.active = tab === 'title';
    if (tab === 'half') $ui._halves.$ScrollViewE.initScrollview(this.portraits(), 'personalHalfItem');
    if (tab === 'head') $ui._heads.$ScrollViewE.initScrollview(this.headIcons(), 'personalHeadItem');
    if (tab === 'frame') $ui._heads.$ScrollViewE.initScrollview(this.frames(), 'personalHeadItem');
    if (tab === 'title') $ui._titles.$ScrollViewE.initScrollview(this.titleChoices(), 'personalHonorItem');
    this.showMirror();
  }

  // ---- what there is

  private portraits(): Look[] {
    // Without handbook data the map is empty, and every portrait with an unlockid shows as locked.
    const { heroCountMap = {} } = AppMain.Invoke.handbookData.getHandBookInfo();
    return rowsOf(AppMain.Invoke.Config, 'avatarConfig', 'default', this.group).map((row) => {
      const id = row.id;
      return {
        id,
        picture: busts + id,
        desc: row.desc,
        isChosen: String(id) === this.bust,
        isLocked: Boolean(row.unlockid) && !heroCountMap[id],
        choose: () => this.wear({ bust: String(id) }),
      };
    });
  }

  /**
   * The name of a row serves twice: as the picture's file name and, if it is a positive number, as
   * the key of the hero that unlocks the icon. A name such as '1001' is locked until heroCountMap
   * has a count for it; a name that isn't a number gives NaN > 0, which is false, so it is open to
   * everybody.
   */
  private headIcons(): Look[] {
    const { heroCountMap = {} } = AppMain.Invoke.handbookData.getHandBookInfo();
    return rowsOf(AppMain.Invoke.Config, 'headiconConfig').map((row) => {
      const [id, name] = [row.id, row.name];
      return {
        id,
        picture: heads + name,
        desc: row.desc,
        isChosen: id === this.headId,
        isLocked: Number(name) > 0 && !heroCountMap[name],
        isLimited: row.time_limit === 1,
        choose: () => this.wear({ headId: id }),
      };
    });
  }

  /**
   * A frame is locked only if its row has default 0 and the player's map has no entry for it. The
   * test is against undefined, so an entry whose value is 0 still counts as owned.
   */
  private frames(): Look[] {
    const { headframeMap = {} } = AppMain.Invoke.userData.getUserInfo();
    return rowsOf(AppMain.Invoke.Config, 'headframeConfig').map((row) => {
      const id = row.id;
      return {
        id,
        desc: row.desc,
        jump: row.jump_id,
        picture: heads + row.name,
        isChosen: id === this.headFrameId,
        isLocked: row.default === 0 && headframeMap[id] === undefined,
        isLimited: row.time_limit === 1,
        choose: () => this.wear({ headFrameId: id }),
      };
    });
  }

  /**
   * The mark follows the title picked in this visit, not the one already worn, so it starts from
   * 0.
   */
  private titleChoices(): TitleChoice[] {
    return this.titles.map((entry) => {
      const id = entry.row.id;
      return { ...entry, isChosen: id === this.title, choose: () => this.wear({ title: id }) };
    });
  }

  /**
   * Overwrites just the fields named in the choice and leaves the rest of the look alone. The keys
   * must equal the field names of this class, because Object.assign copies them as they are.
   */
  private wear(choice: { bust?: string; headId?: number; headFrameId?: number; title?: number }): void {
    Object.assign(this, choice);
    this.updateUI();
  }

  private showMirror(): void {
    const { Config, Loader, userData } = AppMain.Invoke;
    const { _person, _head, _frame, _honor, _labName } = this.$ui;
    const { nickname = '', title } = userData.getUserInfo();
    // Every tap and data update comes through here, so the figure is set up again only when the
    // bust has really changed.
    if (_person.$bustFigure.shown !== this.bust) _person.$bustFigure.setData(this.bust);
    Loader.loadSpriteFrame(heads + Config.getRowAttr('headiconConfig', 'id', this.headId, 'name'), _head.$Sprite);
    // The worn frame is found by its id: 3 loads kuang3 from the heads folder. The list takes the
    // row's name instead, so the two must lead to the same picture.
    Loader.loadSpriteFrame(`${heads}kuang${this.headFrameId}`, _frame.$Sprite);
    _labName.$i18nLabel.showPlain(nickname);
    // A title picked now goes before the one in the record. With title 0 and a worn title 12 the
    // mirror shows heroHonor/12; with neither, worn is false and the picture is hidden.
    const worn = this.title || (isWorn(title) && title);
    _honor.active = Boolean(worn);
    if (worn) _honor.$i18nSprite.string = `heroHonor/${worn}`;
  }

  /**
   * The head goes out as a string under the name flag, the frame as a number under headFrame. A
   * title of 0 spreads nothing, so the message has no title field and the current one isn't
   * touched.
   */
  _onBtnSaveTouchEnd(): void {
    const { headId, bust, headFrameId, title } = this;
    const fields = { flag: String(headId), bust, headFrame: headFrameId, ...(title && { title }) };
    personalHelper.modifyUserData(fields, (code) => {
      // On any other code the page stays open with the choices intact, so the player can try
      // again.
      if (code !== 200) return;
      TooltipText.i18nShow('1_personalSet_100026');
      Event.emit(EventKeyEnum.CHANGE_USERINFO);
      this._onBtnCloseTouchEnd();
    });
  }

  /**
   * Leaves without sending anything; the choices lived only in this instance.
   */
  _onBtnBackTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}

const mirror = 388;
/**
 * The mirror's right edge is 208 + 388 = 596, and 16 of gap puts the lists at 612. Changing the
 * mirror's width moves them along.
 */
const lists = { left: 208 + mirror + 16, right: 16, top: 84, bottom: 96, safe: true } as const;

/**
 * The handlers _onBtnSaveTouchEnd and _onBtnBackTouchEnd carry the names of the _btnSave and
 * _btnBack nodes. The name and the title picture sit inside the mirror but outside the clipped
 * glass, as does the head with its frame.
 */
export default fullScreen(personalHeadPrefab, { title: '6_personal_10018', home: true, background: 'ui/bg/wardrobe' }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 300, align: 'start', safe: true, with: has(ToggleGroup) }, [
    tab('_tabHalf', { key: '6_personal_10002' }),
    tab('_tabHead', { key: '6_personal_10003' }),
    tab('_tabFrame', { key: '6_personal_10004' }),
    tab('_tabTitle', { key: '6_personal_10005' }),
  ]),
  fill('mirror', '#5b7790', { left: 208, top: 84, bottom: 24, width: mirror, safe: true }, [
    clipped('glass', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('wall', 'ui/people/studio', { top: 0, bottom: 0, width: 1260 }),
      placed('_person', bustFigure, { bottom: -60, width: 410, height: 592 }),
      picture('foot', 'ui/people/foot', { left: 0, right: 0, bottom: 0, height: 150 }),
    ]),
    box('headRoom', { left: 14, top: 14, width: 96, height: 96 }, [
      box('round', { width: 84, height: 84, scale: 0.93, with: has(Mask, { polygon: circle }) }, [
        picture('_head', '', { width: 90, height: 90 }),
      ]),
      picture('_frame', '', { width: 96, height: 96 }),
    ]),
    text('_labName', {
      left: 16,
      right: 16,
      bottom: 66,
      height: 44,
      size: 34,
      bold: true,
      align: 'center',
      outline: 3,
    }),
    localPicture('_honor', '', { bottom: 18, width: 165, height: 44 }),
  ]),
  row('_groups', { ...lists, bottom: undefined, height: 48, gap: 8, with: has(ToggleGroup) }, [
    tab('_groupCommanders', { key: '6_personal_10006', width: 150, height: 48, align: 'center' }),
    tab('_groupUnits', { key: '6_personal_10007', width: 150, height: 48, align: 'center' }),
  ]),
  list('_halves', { ...lists, top: 142, cell: halfItem, columns: 4, stretch: true }),
  list('_heads', { ...lists, cell: headItem, columns: 5, stretch: true }),
  list('_titles', { ...lists, cell: honorItem, stretch: true }),
  button('_btnBack', '1_personalSet_100014', { right: 232, bottom: 28, width: 230, height: 54, safe: true }),
  amberButton('_btnSave', '1_personalSet_100013', { right: 16, bottom: 28, width: 208, height: 54, safe: true }),
]);

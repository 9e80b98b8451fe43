/*
 * Shows the unit types of the handbook and narrows them by camp, by the filter popup and by
 * ownership. On start it resets the shared filter, listens for changes and asks for the handbook
 * list; once that arrives it fills the cards and scrolls to a waiting reward. Later changes go
 * through updateUI, which rebuilds the entries before it draws them. The unit page steps through
 * the same entries by way of the HANDBOOKPREFAB event, so its arrows follow whatever is listed at
 * that moment.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list, progressBar, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, has, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { campName } from '../pieces/typeNames';
import { HandBookState } from './handbookData';
import { handbookHelper } from './handbookHelper';
import unitCard, { type HandbookEntry } from './handbookItem';

const camps = [0, 1, 2, 3, 4, 5, 6];

/** Every type of unit there is, known or still to be met. */
export class handbookPrefab extends Thor {
  /**
   * The types that pass the present filters, in table order. Rebuilt as a whole, so positions in
   * it hold only until the next updateUI.
   */
  private entries: HandbookEntry[] = [];
  /**
   * 0 lets every camp through.
   */
  private camp = 0;
  private isOwnedOnly = false;

  override start(): void {
    const { _camp0 } = this.$ui;
    // The filter lives in Card and not in this screen, so choices from an earlier visit would
    // otherwise still apply.
    AppMain.Invoke.Card.setScreenObj({ race: [], job: [], type: [] });
    Event.on(EventKeyEnum.HANDBOOKPREFAB, this.onHandbook, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    // Checked before the listeners below are added, as the list is first filled when the handbook
    // data has come.
    _camp0.$Toggle.isChecked = true;
    for (const camp of camps) {
      this.$ui[`_camp${camp}`].on(toggled, () => {
        this.camp = camp;
        this.updateUI();
      });
    }
    handbookHelper.getList(this.openList, this);
  }

  /** Where a reward waits comes into sight. */
  @isComponentValid
  private openList(): void {
    // Has to come first: it fills the entries that are searched below.
    this.updateUI();
    const { rewardWaits } = HandBookState;
    const waiting = ({ config }: HandbookEntry) =>
      AppMain.Invoke.handbookData.getHandBookState(config.id) === rewardWaits;
    // Only listed entries are searched; without a waiting reward the index is -1.
    this.$ui._list.$ScrollViewE.showWhole(this.entries.findIndex(waiting), 0);
  }

  @isComponentValid
  updateUI(): void {
    // Events can ask for a redraw before start has run.
    if (!this.started) return;
    this.readTypes();
    const { _list, _txt_known, _bar } = this.$ui;
    _list.$ScrollViewE.initScrollview(this.entries, 'handbookItem');
    const { Config, handbookData } = AppMain.Invoke;
    // Both numbers cover the whole handbook, whatever the filters hide.
    const [known, all] = [handbookData.getHaveRobotNumber(), Config.get('heroIndex')?.size() ?? 0];
    _txt_known.$i18nLabel.init('ui_knownTypes', [known, all]);
    // With 30 of 120 types known the bar stands at 0.25. An empty or absent table gives 0 instead
    // of a division by zero.
    _bar.$ProgressBar.progress = all ? known / all : 0;
  }

  private readTypes(): void {
    const { Card, Config, handbookData } = AppMain.Invoke;
    this.entries = [];
    Config.forEachTable('heroIndex', (config) => {
      const id = config.id;
      const race = Card.GetRaceById(id);
      // A type has to pass all three tests: the camp tab, the ownership choice and the shared
      // filter.
      const isHidden =
        (this.camp && race !== this.camp) ||
        (this.isOwnedOnly && handbookData.getHandBookState(id) === HandBookState.neverOwned) ||
        !Card.filterScreen({ id, race } as Parameters<typeof Card.filterScreen>[0]);
      // The index counts listed entries, not table rows, so it has no gaps and matches the
      // position that onHandbook looks up.
      if (!isHidden) this.entries.push({ config, index: this.entries.length });
    });
  }

  /** A step over either end of the list leads to its other end. */
  private onHandbook(change: string, position?: number): void {
    // The event also carries this screen's own answer, `updatHeroInfo`, which the check on the
    // change name keeps from being handled again. With nothing listed there is no entry to send,
    // and the remainder below would be NaN.
    const { length } = this.entries;
    if (change !== 'updateHandBookSelect' || position === undefined || !length) return;
    // With 5 entries, position -1 gives (-1 + 5) % 5 = 4, the last one, and position 5 gives 0,
    // the first.
    Event.emit(EventKeyEnum.HANDBOOKPREFAB, 'updatHeroInfo', this.entries[(position + length) % length]);
  }

  _onBtn_fetterTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/fetterPrefab/fetterPrefab', 'Canvas');
  }

  _onBtn_filterTouchEnd(): void {
    openPopup('mainScene/prefabs/handbookPrefab/handbookScreenPrefab', {
      isOwnedOnly: this.isOwnedOnly,
      // The popup has already stored camps, roles and damage kinds in Card by now, so this redraw
      // applies them together with the ownership choice.
      onChosen: (isOwnedOnly: boolean) => {
        this.isOwnedOnly = isOwnedOnly;
        this.updateUI();
      },
    });
  }
}

/**
 * The names `_camp0` to `_camp6` are the ones start looks up to attach its listeners.
 */
const campTabs = camps.map((camp) =>
  tab(`_camp${camp}`, {
    key: camp ? campName(camp) : 'ui_all',
    icon: `$bundleRes/public/preload/race/${camp}`,
    size: 18,
    height: 50,
  }),
);

export default fullScreen(handbookPrefab, { title: 'ui_codex', home: true }, [
  column(
    '_camps',
    { left: 16, top: 84, width: 176, height: 400, gap: 7, align: 'start', safe: true, with: has(ToggleGroup) },
    campTabs,
  ),
  text('_txt_known', { left: 18, bottom: 160, width: 172, size: 18, color: color.dim, safe: true }),
  progressBar('_bar', { left: 18, bottom: 148, width: 172, height: 6, safe: true }),
  button('_btn_fetter', '6_fetter_10007', { left: 16, bottom: 86, width: 176, height: 48, safe: true }),
  button('_btn_filter', '6_fetter_10006', { left: 16, bottom: 30, width: 176, height: 48, safe: true }),
  list('_list', {
    left: 208,
    right: 16,
    top: 76,
    bottom: 0,
    safe: true,
    cell: unitCard,
    columns: 'fit',
    gap: 2,
    empty: 'ui_noUnits',
    emptyIcon: 'ui/icon/mech',
  }),
]);

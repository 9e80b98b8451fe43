/*
 * Runs the screen where units are picked for dismantling. DismantleChoice holds the ticks, the
 * camp filter and the limit, while this class turns taps into changes of that choice and draws the
 * result. After each change, tell sends the ticked units to the panel, which returns its wishes by
 * events: select all, or start anew after a dismantling. Units that are held by something are not
 * ticked; the player is offered their release or told why not.
 */
import { Currency } from '../../data/bag/itemKinds';
import { tween } from '../../engine/time/Tween';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, placed, row, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { cardHelper } from '../../units/cardHelper';
import { announceFreed } from '../../units/material';
import { netSyncDataHelper } from '../sync/netSyncDataHelper';
import unitCell, { asDisassembleItemPrefab } from './asDisassembleItemPrefab';
import asDisassemblePrefab from './asDisassemblePrefab';
import { assemblingProfessionPrefab, campButton } from './assemblingProfessionPrefab';
import { assemblyHelper } from './assemblyHelper';
import { DismantleChoice, type DismantleUnit } from './DismantleChoice';
import { Held, heldBy, heldText } from './heldUnits';

/** Where units are taken apart: all that are owned, and beside them what they would yield. */
export class assemblingPrefab extends Thor {
  /**
   * The single source for what is ticked and shown. Change it first and redraw afterwards.
   */
  private readonly choice = new DismantleChoice();
  /**
   * The list last given to the scroll view, kept because tell sends it along as allData.
   */
  private shown: DismantleUnit[] = [];
  /** The type of the unit before the fire. */
  private best = 0;

  override start(): void {
    Event.on(EventKeyEnum.ASSEMBLING_REDUCTION_TAG, this.startAnew, this);
    Event.on(EventKeyEnum.ASSEMBLING_ONEKEY_SELECT, this.selectAll, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.reload, this);
    Event.on(EventKeyEnum.login_succ, this.reload, this);
    // Each camp button reports its camp here and is checked again from filter, so the buttons need
    // not know of one another.
    for (const button of this.campButtons) button.onTap = (camp) => this.filter(camp);
    // The glow swells to 130 and falls back to 60, the opacity it has in the layout, so the loop
    // closes without a jump.
    tween(this.$ui._heat).to(1, { opacity: 130 }, 'sineInOut').to(1, { opacity: 60 }, 'sineInOut').forever().start();
    assemblyHelper.getList();
    this.reload();
  }

  // ---- the units

  private startAnew(): void {
    // Clearing comes before the reload, or the list and the panel would be drawn with ticks that
    // no longer apply.
    this.choice.clear();
    this.reload();
  }

  @isComponentValid
  private reload(): void {
    // The order matters: the choice is brought up to date first, showList takes its units from it,
    // and tell reports both.
    this.choice.refresh();
    this.showList();
    this.tell();
  }

  private showList(): void {
    this.shown = this.choice.shown;
    this.$ui._list.$ScrollViewE.fill(this.shown, asDisassembleItemPrefab, (item, unit) => {
      // Handlers are set while a cell is being filled, before its data, so each filled cell leads
      // back to onTap.
      item.onTap = (tapped) => this.onTap(tapped);
      item.setData(unit);
    });
  }

  private refreshCells(): void {
    // For changed ticks only: the list itself is the same, so it is not filled again. A new camp
    // or changed units need showList.
    this.$ui._list.$ScrollViewE.refreshScrollview();
    this.tell();
  }

  private tell(): void {
    const { ticked, limit } = this.choice;
    // The last ticked unit is the one put before the fire. An empty choice gives undefined, which
    // takes the picture away.
    this.showBest(ticked.at(-1));
    const choice = { data: ticked, persent: ticked.length, persentAll: limit, allData: this.shown };
    Event.emit(EventKeyEnum.ASSEMBLING_DISASSEMBLE_NUM, choice);
  }

  /** The best of those that would go stands before the fire. */
  private showBest(unit: DismantleUnit | undefined): void {
    // 0 stands for no unit, which matches the starting value of best, so an empty choice at the
    // start changes nothing.
    const id = unit?.id ?? 0;
    // Compares the type and not the single unit, so ticking a second unit of the same type neither
    // loads the picture nor slides it in again.
    if (id === this.best) return;
    this.best = id;
    const { _chosen } = this.$ui;
    const { Card, Loader } = AppMain.Invoke;
    _chosen.active = id > 0;
    if (!id) return;
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${Card.GetIconById(id)}`, _chosen.$Sprite);
    slideIn(_chosen, { y: 40 });
  }

  // ---- choosing

  private onTap(unit: DismantleUnit): void {
    const held = heldBy(unit);
    // This case alone has no release to offer, so the player only gets the reason. It has to come
    // before the general check below, which would take it for one that can be released.
    if (held === Held.carriesSync) return TooltipText.i18nShow(heldText[held]);
    if (held) return this.offerRelease(unit, held);
    // toggle returns false when the unit could not be ticked; the hint names the limit and nothing
    // is redrawn.
    if (!this.choice.toggle(unit)) return TooltipText.i18nShow('4_wish82', [this.choice.limit]);
    this.refreshCells();
  }

  private offerRelease({ idAlias, team }: DismantleUnit, held: Held): void {
    // Runs after the release has been answered. The reload shows the unit as it now stands, but
    // does not tick it, so another tap is needed.
    const done = () => {
      announceFreed(idAlias);
      this.reload();
    };
    // Each hold has its own question and its own request, and all three end in done. The last
    // branch takes whatever is neither locked nor placed; carriesSync does not get here, since
    // onTap has turned it away.
    if (held === Held.locked) {
      asToastPrefab.show('4_wish122', null, null, () => cardHelper.lockHero(idAlias, done));
    } else if (held === Held.placed) {
      // The unit's team text is the question itself. The exclamation mark only quiets the type
      // checker, so a placed unit has to come with a team.
      asToastPrefab.show(team!, null, null, () => netBattleHelper.unlockBattleData(idAlias, done));
    } else asToastPrefab.show('4_wish121', null, null, () => netSyncDataHelper.delSyncHeroByIdAlias(idAlias, done));
  }

  private selectAll(): void {
    // The reason matters only when nothing is ticked afterwards. If some units could be ticked,
    // those passed over go without a message.
    const reason = this.choice.tickPlain();
    if (!this.choice.ticked.length) {
      // A reason means that units were held back, and the hint names it; without one the general
      // hint appears.
      if (reason) TooltipText.i18nShow(heldText[reason], ['<LAN>4_wish134</LAN>']);
      else TooltipText.i18nShow('4_wish92');
    }
    this.refreshCells();
  }

  // ---- camps

  private get campButtons(): assemblingProfessionPrefab[] {
    // Looked up anew on each use, so no list of buttons has to be kept in step with the row.
    return this.$ui._camps.getComponentsInChildren(assemblingProfessionPrefab);
  }

  private filter(camp: number): void {
    // The buttons follow the camp that the choice returns, not the one tapped, so they still match
    // if the choice settles on another.
    const shown = this.choice.filter(camp);
    for (const button of this.campButtons) button.check(shown);
    this.showList();
    // Sent after showList, so that allData holds the units of the new camp and not those of the
    // last one.
    this.tell();
    // The new list may be shorter than the place scrolled to in the old one.
    this.$ui._list.$ScrollView.scrollToTop();
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('summon_help_title', 'massproduce_help_sale');
  }
}

/**
 * The panel's width and, through it, the list's right edge and the scene's middle; change it here
 * and the three stay in step.
 */
const panelWidth = 546;
/** The camps from left to right. */
const camps = [1, 2, 3, 6, 4, 5];

/** The furnace burns in the middle of what the panel leaves free, and waits for those who are chosen. */
const middle = { centerX: (28 - panelWidth) / 2 };
/**
 * The scene's pieces share the offset of -259 except for the wall and the dusk, which cover the
 * whole screen. The dusk comes after the furnace and before the glow, so it dims the picture but
 * not the fire.
 */
const hall = box('hall', whole, [
  fill('wall', '#101b28', whole),
  picture('furnace', 'public/bg/furnace', { width: 1827, height: 1029, top: 30, ...middle }),
  fill('dusk', color.ink, { ...whole, opacity: 70 }),
  picture('_heat', 'ui/glow', { width: 760, height: 760, top: 62, ...middle, color: '#ff8a2a', opacity: 60 }),
  picture('_chosen', '', { width: 320, height: 380, top: 290, ...middle, active: false }),
]);

/**
 * The list leaves 546 + 28 = 574 free on the right: 16 for the panel's margin, its width, and 12
 * as a gap.
 */
export default fullScreen(
  assemblingPrefab,
  {
    title: '7_torvik_1',
    help: '_btnHelp',
    currencies: [Currency.scrap, Currency.combatData],
    home: true,
    background: hall,
  },
  [
    row('_camps', { left: 16, top: 80, width: 520, height: 48, gap: 8, safe: true }, camps.map(campButton)),
    list('_list', {
      left: 16,
      right: panelWidth + 28,
      top: 140,
      bottom: 0,
      safe: true,
      cell: unitCell,
      columns: 'fit',
      gap: 12,
      empty: 'ui_noUnits',
      emptyIcon: 'ui/icon/mech',
    }),
    placed('_panel', asDisassemblePrefab, { right: 16, top: 80, bottom: 16, width: panelWidth, safe: true }),
  ],
);

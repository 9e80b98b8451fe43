/*
 * Shows one quarry at one floor and starts the hunt or the sweep from there. The owner passes
 * type, floor and a choose callback; a tap on a floor only calls back, and the card changes when
 * the owner sets new data. Both buttons stay pressable when dimmed, and their handlers check the
 * day and the fights left before anything opens. The type and floor shown last are remembered to
 * decide between sliding in, scrolling and standing still.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button, lightAmber, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { slideIn } from '../../foundation/ui/slideIn';
import { rewards } from '../../home/items/rewards/rewardRow';
import { askForMore } from './moreHunts';
import { pveMAHelper, type QuarryRow } from './pveMAHelper';
import floor from './quarryFloor';

const sweepPath = 'mainScene/prefabs/pveMAwarPrefab/pveMASweepPrefab';
/**
 * Monday comes first, for days count from 1: the days 1 and 7 give 4_MA7 and 4_MA13, joined by a
 * backslash.
 */
const weekdays = ['4_MA7', '4_MA8', '4_MA9', '4_MA10', '4_MA11', '4_MA12', '4_MA13'];

/** The weekdays of a quarry as one text. */
export const daysOf = (days: number[]) => days.map((day) => `<LAN>${weekdays[day - 1]}</LAN>`).join('\\');

interface Quarry {
  type: number;
  /** The floor that is looked at. */
  floor: number;
  /**
   * The owner must answer with new data, since the card does not change its own floor.
   */
  choose(floor: number): void;
}

/** A quarry's card: what it is weak to, its floors, what it drops, and the way to it. */
export class pveMAwarItem1Prefab extends DataThor<Quarry> {
  /**
   * The type and floor of the last filling; 0 matches no quarry, so the first filling counts as a
   * change.
   */
  private shownType = 0;
  private shownFloor = 0;

  protected override show({ type, floor }: Quarry): void {
    const { $ui } = this;
    const line = this.line;
    const camp = line.camp_weak;
    $ui._labName.$i18nLabel.init(line.boss_name);
    $ui._labDesc.$i18nLabel.init(line.drop_desc);
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camp}`, $ui._camp.$Sprite);
    $ui._labWeak.$i18nLabel.init('sorties_weakTo', [`LAN.camp_${camp}`]);
    $ui._labBonus.$i18nLabel.init(line.boss_weakdesc_main);
    $ui._drops.$rewardRow.setData(line.reward);
    this.showFloors(type, floor);
    this.showWays(type, floor);
    // The parts slide in only for another quarry, not when a floor is chosen or data is refreshed.
    // The type may be remembered only after this and after showFloors, as both compare with the
    // old one.
    if (this.shownType !== type) this.runAction();
    this.shownType = type;
  }

  /**
   * Read from the content at each use, so it follows the chosen floor without being stored.
   */
  private get line(): QuarryRow {
    const { type, floor } = this.content;
    return pveMAHelper.floorsOf(type)[floor - 1];
  }

  /**
   * Floors up to one past the last cleared are open: with 4 cleared, the indexes 0 to 4 pass,
   * which are floors 1 to 5.
   */
  private showFloors(type: number, chosen: number): void {
    const { _floors } = this.$ui;
    const floors = pveMAHelper.floorsOf(type).map((_, index) => ({
      floor: index + 1,
      grade: pveMAHelper.gradeAt(type, index + 1),
      isOpen: index <= pveMAHelper.cleared(type),
      isChosen: index + 1 === chosen,
      // The content is looked up at the tap, so the callback then in force is used.
      choose: () => this.content.choose(index + 1),
    }));
    _floors.$ScrollViewE.initScrollview(floors, 'quarryFloor');
    // A new quarry jumps so that two floors stand before the chosen one: floor 5 scrolls to index
    // 2, and floor 2 would give -1 and is held at 0. Within the same quarry the list moves only if
    // the choice changed, so a mere refresh leaves the player's scrolling alone.
    if (this.shownType !== type) _floors.$ScrollViewE.scrollToIndex(Math.max(0, chosen - 3));
    else if (this.shownFloor !== chosen) _floors.$ScrollViewE.showWhole(chosen - 1);
    this.shownFloor = chosen;
  }

  /**
   * Dimming here is only a look; the touch handlers make their own checks and tell the player why
   * a way is closed.
   */
  private showWays(type: number, floor: number): void {
    const { _labHint, _btnSweep, _labSweep, _btnHunt, _labLeft } = this.$ui;
    const isOpen = pveMAHelper.isOpenToday(type);
    const sweep = pveMAHelper.sweepFloor(type);
    _labHint.$i18nLabel.init('4_MA3', [daysOf(this.line.open_day)]);
    // The sweep needs an open day and a floor of sufficient grade, whichever floor is looked at.
    _btnSweep.opacity = isOpen && sweep ? 255 : 130;
    _labSweep.$i18nLabel.init(sweep ? '3_pvePrefab1' : '', sweep ? [sweep] : []);
    // With 4 floors cleared the button is lit for floor 5 but not for floor 6.
    lightAmber(_btnHunt, isOpen && floor <= pveMAHelper.cleared(type) + 1);
    _labLeft.$i18nLabel.init('4_MA1', [`${pveMAHelper.fightsLeft()}/${pveMAHelper.fightsToday()}`]);
  }

  runAction(): void {
    const { _head, _weakness, _drops, _floors } = this.$ui;
    // Each part starts a fifth of its own width to the left, so wider parts travel further.
    for (const part of [_head, _weakness, _floors, _drops]) slideIn(part, { x: -part.width * 0.2 });
  }

  _onBtnHuntTouchEnd(): void {
    const { type, floor } = this.content;
    // Comes before the other checks: if it reports a battle to go back to, no new one is prepared.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_ANNI)) return;
    if (!this.mayFight()) return;
    // The list may show floors beyond reach, so the limit is checked again before the formation
    // screen opens.
    if (floor > pveMAHelper.cleared(type) + 1) return TooltipText.i18nShow('5_pveFA1_2');
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_ANNI,
      battleMode: BATTLE_MODE.ATTACK,
      pveSceneParam: { pveSubType: type, pveFloor: floor },
      npcGroup: this.line.unit_id,
      race_priority: [this.line.camp_weak, 6],
    });
  }

  _onBtnSweepTouchEnd(): void {
    const { type } = this.content;
    // Day and fights come first, so a missing grade is mentioned only when a sweep would otherwise
    // be possible.
    if (!this.mayFight()) return;
    if (pveMAHelper.sweepFloor(type)) openPopup(sweepPath, { type });
    else TooltipText.i18nShow('sorties_noSweep', ['A']);
  }

  /**
   * Answers whether a fight can begin now, and if not has already told the player why; callers
   * just stop.
   */
  private mayFight(): boolean {
    const { type } = this.content;
    // The day is checked before the fights, so nobody is offered another fight for a quarry that
    // is closed today.
    if (!pveMAHelper.isOpenToday(type)) {
      TooltipText.i18nShow('4_MA3', [daysOf(this.line.open_day)]);
      return false;
    }
    if (pveMAHelper.fightsLeft() > 0) return true;
    // The offer is only a dialog whose purchase is settled later, so this press ends here and the
    // player has to press again afterwards.
    askForMore();
    return false;
  }
}

/**
 * Read while the layout below is built, so it has to be defined before it.
 */
const second = { size: 17, weight: 600 } as const;

export default widget(pveMAwarItem1Prefab, 360, 532, [
  panel(whole),
  box('_head', { left: 20, right: 20, top: 16, height: 66 }, [
    text('_labName', { left: 0, right: 0, top: 0, size: 30, bold: true }),
    text('_labDesc', { left: 0, right: 0, bottom: 0, size: 18, color: color.dim }),
  ]),
  fill('_weakness', color.ink, { left: 1, right: 1, top: 88, height: 62, opacity: 200 }, [
    picture('_camp', '', { left: 18, width: 38, height: 38 }),
    text('_labWeak', { left: 68, right: 16, top: 7, size: 19, bold: true }),
    text('_labBonus', { left: 68, right: 16, bottom: 7, ...second, color: color.synced }),
  ]),
  text('floor', { key: 'sorties_floor', left: 20, top: 160, size: 17, color: color.dim }),
  list('_floors', { left: 14, right: 14, top: 186, height: 70, cell: floor, gap: 6, horizontal: true }),
  text('drops', { key: '4_MA4', left: 20, top: 268, size: 17, color: color.dim }),
  rewards('_drops', { left: 20, top: 294, size: 58, gap: 7, most: 5 }),
  text('_labHint', { left: 20, right: 20, top: 362, height: 48, size: 17, flow: 'fit', color: '#b9c8d4' }),
  button('_btnSweep', '4_wish100', { left: 14, bottom: 16, width: 116, height: 84, size: 21, second: '_labSweep' }),
  amberButton('_btnHunt', '3_pveVirtualDrill1', {
    right: 14,
    bottom: 16,
    width: 208,
    height: 84,
    size: 30,
    second: '_labLeft',
  }),
]);

/**
 * Adds the card to the typed component names; the camp reaches it as $pveMAwarItem1Prefab on the
 * card's node.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveMAwarItem1Prefab: pveMAwarItem1Prefab;
  }
}

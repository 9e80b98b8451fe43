/*
 * Sets the two teams against each other before a fight and leads on to the battle or to the
 * formation screen. The enemy's side comes with the popup's data and is drawn at once. The
 * player's side belongs to CurEmbattleMgr, so it is drawn when initEmbattleInfo calls back, and
 * again when the embattle screen closes. The param built for this stop ties the steps together: it
 * is handed to the manager, opens the formation screen, and tells this popup's embattle from
 * another.
 */
import { range } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../../formation/CurEmbattleMgr';
import type { Embattle } from '../../../formation/EmbattleParam';
import { FormationCfg } from '../../../formation/FormationCfg';
import { gridPoint, type Side } from '../../../formation/grid/gridPoints';
import { unitsOf } from '../../../formation/lineups';
import { setOut } from '../../../formation/startBattle';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, placed, row, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import head from '../../../home/items/heads/headPrefab';
import { rewards } from '../../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../../net/protocol';
import { ownLooks } from '../../../rank/records';
import { DimensionWarHelper, type InvaderTeam } from '../DimensionWarHelper';
import slot from './BattlePrefab';
import { backButton, glassPopup } from './glassPopup';

interface BattleStop {
  team: InvaderTeam;
  floor: number;
  index: number;
  rewards: ItemEntry[];
  canMove: boolean;
}

/**
 * The queue whose team is both drawn here and checked before the battle, so the two must go on
 * using the same id.
 */
const firstTeam = 1;
/**
 * Matches the numbers in the names of the nodes, _own0 to _own5 and _foe0 to _foe5, that the
 * layout below creates.
 */
const slots = range(6);

/** Both teams on their sides of the glass, before they meet. */
export class DimensionWarBattle extends DataThor<BattleStop> {
  private param: Embattle | undefined;

  override start(): void {
    // The team may have been changed there, so the own side is read and drawn anew.
    Event.on('closeUI://embattle', this.showOwn, this);
    Event.on(EventKeyEnum.start_battle, this.close, this);
    // Compared by identity: the embattle begun with this popup's own param leaves it open, any
    // other closes it. A copy of the param with equal contents would count as another.
    Event.on(EventKeyEnum.embattle_begin, (begun: Embattle) => begun !== this.param && this.close(), this);
    super.start();
  }

  protected override show({ team, floor, index, rewards }: BattleStop): void {
    const { userData, heroDataArr, npcId } = team;
    const { $ui } = this;
    const own = ownLooks();
    $ui._labFloor.$i18nLabel.init('5_pveFA_1', [floor]);
    $ui._headOwn.$headPrefab.setData(own);
    $ui._labOwn.$i18nLabel.showPlain(own.nickname ?? '');
    $ui._labOwnPower.$Label.string = Math.floor(AppMain.Invoke.userData.getMaxCombat());
    $ui._headFoe.$headPrefab.setData(userData);
    $ui._labFoe.$i18nLabel.showPlain(userData.nickname);
    $ui._labFoePower.$Label.string = userData.combat;
    $ui._labRewards.active = rewards.length > 0;
    $ui._rewards.$rewardRow.setData(rewards);
    // One slot number picks three things: the position in the formation, the unit in the team and
    // the node on the screen. A slot without a unit gets null, which clears what it showed before.
    const places = FormationCfg.getFormationPosList(userData.formationId);
    for (const slot of slots) {
      this.place(2, slot, places[slot]);
      $ui[`_foe${slot}`].$BattlePrefab.setData(2, heroDataArr[slot] ?? null);
    }
    // Falls back to 0 when the table has no row for the stop.
    const id = DimensionWarHelper.stopRow(floor, index)?.id ?? 0;
    // A team with an npcId is named by its group; without one, the param carries an empty list of
    // enemy data instead.
    this.param = {
      battleScene: BATTLE_SCENE.PVE_RIFT,
      battleMode: BATTLE_MODE.ATTACK,
      riftInfo: { id, floorId: floor, index },
      ...(npcId ? { npcGroup: npcId } : { battleDataEnemy: [] }),
    };
    // The own team is read from the manager, so drawing it waits for this callback.
    CurEmbattleMgr.initEmbattleInfo(this.param, () => this.showOwn());
  }

  /**
   * Runs later than show, from a callback or an event, and therefore takes the team from the
   * manager each time instead of keeping a copy.
   */
  @isComponentValid
  private showOwn(): void {
    const { $ui, data } = this;
    // Both buttons start hidden in the layout. A stop that can be looked at but not entered keeps
    // them hidden, while the teams are still drawn.
    $ui._btnFormation.active = $ui._btnBattle.active = data!.canMove;
    const { formationId, heroIdAliasList } = CurEmbattleMgr.getCurBattleDataByQueueId(firstTeam);
    const places = FormationCfg.getFormationPosList(formationId);
    for (const slot of slots) {
      this.place(1, slot, places[slot]);
      $ui[`_own${slot}`].$BattlePrefab.setData(1, heroIdAliasList[slot] ?? null);
    }
  }

  /** As the formation screen has them, closer together; who stands lower is nearer. */
  private place(side: Side, slot: number, position: number): void {
    // A grid point at x 100, y -50 lands at 86, 43 with zIndex 50. One at y 50 gets zIndex -50 and
    // so lies behind it.
    const { x, y } = gridPoint(side, position);
    const node = this.$ui[`_${side === 1 ? 'own' : 'foe'}${slot}`];
    node.setPosition(x * 0.8 + 6, y * 1.1 + 98);
    node.zIndex = Math.round(-y);
  }

  /** Whoever has nobody to send chooses a team first. */
  _onBtnBattleTouchEnd(): void {
    // Read again at the touch, since the team may have changed since it was drawn. With anybody in
    // standingIn the battle starts. A team with units but none of them standing gets a message and
    // then the formation screen; an empty one goes there without a message.
    const team = CurEmbattleMgr.getCurBattleDataByQueueId(firstTeam);
    if (CurEmbattleMgr.standingIn(team).length) return setOut();
    if (unitsOf(team).length) TooltipText.i18nShow('plane_allFallen');
    this._onBtnFormationTouchEnd();
  }

  _onBtnFormationTouchEnd(): void {
    // The param exists once show has run; until then a touch does nothing. The very same object is
    // passed on, which the embattle_begin listener relies on.
    if (this.param) CurEmbattleMgr.goEmbattle(this.param);
  }
}

const outline = { color: color.ink, width: 4 };
/**
 * Shared by both buttons so that they stand on one line.
 */
const foot = { bottom: 16, height: 66 } as const;

/**
 * The slots are placed without coordinates, as place() sets them from the formation. Renaming a
 * node here means changing the names that show, showOwn and place put together.
 */
export default glassPopup(DimensionWarBattle, 'bothSides', [
  box('_teams', { left: 1, top: 1, width: 1102, height: 404 }, [
    ...range(6).map((place) => placed(`_own${place}`, slot)),
    ...range(6).map((place) => placed(`_foe${place}`, slot)),
  ]),
  placed('_headOwn', head, { left: 20, top: 14, width: 72, height: 72 }),
  text('_labOwn', { left: 104, top: 18, width: 320, size: 18, bold: true, outline }),
  row('ownPower', { left: 104, top: 44, width: 320, height: 42, gap: 8 }, [
    text('caption', { key: '2_10057', size: 17, color: '#b9cbd6', outline }),
    text('_labOwnPower', { height: 42, size: 34, bold: true, outline }),
  ]),
  text('_labFloor', { centerX: 40, top: 14, size: 24, bold: true, outline }),
  placed('_headFoe', head, { right: 20, top: 14, width: 72, height: 72 }),
  row('foe', { right: 104, top: 18, width: 320, height: 26, gap: 8, justify: 'end' }, [
    text('caption', { key: '2_10209', size: 18, color: '#d8f0b0', outline }),
    text('_labFoe', { size: 18, bold: true, outline }),
  ]),
  row('foePower', { right: 104, top: 44, width: 320, height: 42, gap: 8, justify: 'end' }, [
    text('caption', { key: '2_10057', size: 17, color: '#d8f0b0', outline }),
    text('_labFoePower', { height: 42, size: 34, bold: true, outline }),
  ]),
  text('_labRewards', {
    key: '5_dimensionWarReward',
    left: 26,
    width: 200,
    bottom: 138,
    size: 18,
    weight: 600,
    color: color.dim,
  }),
  rewards('_rewards', { left: 26, width: 300, bottom: 38, size: 84, gap: 8, most: 3 }),
  text('stars', { key: 'plane_stars', right: 24, width: 560, bottom: 138, size: 18 }),
  text('wounds', { key: 'plane_wounds', right: 24, width: 600, bottom: 108, size: 17, color: color.dim }),
  backButton(454),
  button('_btnFormation', '2_10208', { ...foot, right: 284, width: 160, size: 20, active: false }),
  amberButton('_btnBattle', '2_10207', { ...foot, right: 24, width: 250, size: 28, active: false }),
]);

/*
 * Lines up a lift for each type of drill, those open today in front, and lets the row scroll when
 * it is wider than the screen. `updateUI` rebuilds the whole row from the tables and the helper,
 * and runs at the start, on changed drill or user data and on a new size. Scrolling alone only
 * refreshes the arrows. The layout at the end supplies the nodes that the class looks up by name.
 */
import { sortBy } from 'es-toolkit';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { NodeEvent } from '../../engine/node/Node';
import { ScrollEvent, ScrollView } from '../../engine/ui/ScrollView';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, dots, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, type Piece, picture, row } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import { openRanks } from '../../rank/openRanks';
import { pveVirtualDrillHelper } from './pveVirtualDrillHelper';
import item, { type Lift } from './pveVirtualDrillItem';

/**
 * Has to equal the gap of the `_lifts` row, because the width of the row is added up with it.
 */
const gap = 12;
const closedWidth = 224;

/** What can be fought has room: the more it is, the less each gets. */
const widthOf = (index: number, open: number) => {
  // Three or more fightable drills get 296 each. With one or two, the first in the row gets 416
  // and the other 320.
  if (open > 2) return 296;
  return index ? 320 : 416;
};

/** The tower from inside, with a lift for each drill. */
export class pveVirtualDrill extends Thor {
  override start(): void {
    // Leaves before anything is listened to or drawn when the check says so.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_VIR)) return this.close();
    Event.on(EventKeyEnum.pveVirtualDrill_updateUI, this.onEventUpdateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.$ui._drills.on(ScrollEvent.scrolling, this.showMore, this);
    // The row is at least as wide as the view, so a new size calls for a new reckoning.
    this.node.on(NodeEvent.sizeChanged, this.updateUI, this);
    this.updateUI();
  }

  override onDestroy(): void {
    // Leaving the screen ends the first visit; the reminder for fights is told afterwards.
    pveVirtualDrillHelper.isFirstEnter = false;
    ReminderProxy.changeValue(ReminderProfessionType.PveVirtualDrillCombat);
  }

  onEventUpdateUI(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { isOpenByPveSubType, isUnlockByPveSubType } = pveVirtualDrillHelper;
    const rows = rowsOf(AppMain.Invoke.Config, 'Virtual_drill_type');
    // False sorts before true, so drills open today come first, and within both groups the type
    // decides. If 2 and 4 of four are open, the order is 2, 4, 1, 3.
    const types = sortBy(rows, [({ type }) => !isOpenByPveSubType(type), 'type']).map(({ type }) => type);
    // Room is given only to what is both open today and unlocked. A locked drill can still stand
    // in front by its day, but keeps the closed width.
    const open = types.filter((type) => isOpenByPveSubType(type) && isUnlockByPveSubType(type));
    const lifts = types.map(
      (pveSubType, index): Lift => ({
        pveType: 1,
        pveSubType,
        isMain: index === 0,
        width: open.includes(pveSubType) ? widthOf(index, open.length) : closedWidth,
      }),
    );
    const { _drills, _lifts } = this.$ui;
    // Starting at minus one gap leaves gaps only between lifts: 416, 320, 224 and 224 make 1184,
    // and three gaps bring it to 1220.
    const all = lifts.reduce((sum, { width }) => sum + width + gap, -gap);
    // Never narrower than the view, so that a few lifts stand centred in it instead of at the left
    // edge.
    _lifts.setSize(Math.max(all, _drills.width), _drills.height);
    fillRows(_lifts, item, lifts);
    // Comes last, as the new width of the row also changes how far it can scroll.
    this.showMore();
  }

  /** Arrows tell that there are more beyond the edges. */
  private showMore(): void {
    const { _drills, _moreLeft, _moreRight } = this.$ui;
    const { offset, maxOffset } = _drills.$ScrollView;
    // The margin of 2 keeps an arrow from showing for a tiny remainder at either end.
    _moreLeft.active = offset.x > 2;
    _moreRight.active = offset.x < maxOffset.x - 2;
  }

  _onBtnRewardTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pveVirtualDrill/pveVirtualDrillReward', 'Canvas');
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pve5');
  }

  _onBtnMoreRanksTouchEnd(): void {
    TooltipText.i18nShow('3_common3');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('3_spaceStation3', 'Virtual_drill_tips');
  }
}

/**
 * Both arrows start hidden and wait for the first `showMore`.
 */
const more = (name: string, angle: number, place: { left: number } | { right: number }): Piece =>
  picture(name, 'ui/next', { ...place, top: 240, width: 24, height: 30, angle, active: false });

const small = { top: 10, height: 44, size: 18, safe: true } as const;

export default fullScreen(
  pveVirtualDrill,
  {
    title: '3_spaceStation3',
    home: true,
    background: picture('background', 'ui/sorties/shaft', { width: 1740, height: 980 }),
  },
  [
    clipped(
      '_drills',
      {
        left: 16,
        right: 16,
        top: 64,
        bottom: 0,
        with: (node) => {
          // The content is taken by position: `_lifts` must remain the first child, or something
          // else would scroll.
          const fields = { content: node.children[0], horizontal: true, vertical: false };
          Object.assign(node.addComponent(ScrollView), fields);
        },
      },
      [row('_lifts', { gap: 12, align: 'end', justify: 'center' })],
    ),
    more('_moreLeft', 180, { left: 4 }),
    more('_moreRight', 0, { right: 4 }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 88, top: 10, ink: color.cyan, safe: true }),
    iconButton('_btnMoreRanks', 'ui/icon/trophy', { right: 148, top: 10, ink: color.cyan, safe: true }),
    button('_btnRank', '3_pvpPointsRace6', { ...small, right: 208, width: 164, icon: 'ui/icon/rank' }),
    button(
      '_btnReward',
      '3_pveVirtualDrill6',
      {
        ...small,
        right: 380,
        width: 160,
        icon: 'ui/icon/gift',
        with: dots(ReminderProfessionType.PveVirtualDrillReward),
      },
      [redDot()],
    ),
  ],
);

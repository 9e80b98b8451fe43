/*
 * Shows one drill as a card whose lift hangs higher the further the player has come, and opens the
 * line-up screen for the next floor. A call of show fills the card from the helper's answers and
 * the drill's table row, picks one of four ways in for the foot, and last of all moves the lift.
 * The heights last shown are kept by drill type outside the component, so a card made anew can
 * still play the climb after a win. The layout at the end shares its sizes with the code that
 * computes the heights.
 */
import { chunk } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Sprite } from '../../engine/draw/Sprite';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { button, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  dressed,
  dressFrame,
  fill,
  framed,
  has,
  type Piece,
  picture,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { rewards } from '../../home/items/rewards/rewardRow';
import { drillColor } from './drills';
import { pveVirtualDrillHelper as drills } from './pveVirtualDrillHelper';

/**
 * What a card is told to show. The drill type in pveSubType picks the table row, the pictures and
 * the tint, and width sets the scale of the platform and the icons.
 */
export interface Lift {
  pveType: 1;
  pveSubType: number;
  width: number;
  /** The first of those that are open. */
  isMain: boolean;
}

/** Where the rungs on the wall begin, and where the lift of the first floor hangs. */
const [rungsFoot, lowest] = [230, 322];
/**
 * The width the pieces are drawn for; a card 208 wide shows its platform at half size.
 */
const drawnWidth = 416;
const cardHeight = 656;
/**
 * Used for the layout and for the highest place of the lift, which have to agree or the opponent's
 * head would leave the card.
 */
const opponentHeight = 255;
/** On a narrower card the rewards are smaller. */
const roomy = 296;
/** The floors at which the lifts were last seen, by the drill's type. */
const seen = new Map<number, number>();

/** A drill: a lift that hangs as high as one has come, with an opponent made of light. */
export class pveVirtualDrillItem extends DataThor<Lift> {
  protected override show({ pveSubType: type, width, isMain }: Lift): void {
    const { $ui, node } = this;
    node.width = width;
    // Two grades: an unlocked drill shows its floor and rewards, but it is bright only if it is
    // also open today.
    const isUnlocked = drills.isUnlockByPveSubType(type);
    const isBright = isUnlocked && drills.isOpenByPveSubType(type);
    dressFrame($ui._foot, isMain ? 'ui/panelOn' : 'ui/panel');
    $ui._labName.$i18nLabel.init(this.row.name);
    $ui._labName.$Label.color = isBright ? color.text : color.dim;
    this.showCamps();
    this.showOpponent(type, width, isBright);
    this.showWays(type, isMain, isUnlocked);
    $ui._reached.active = isUnlocked;
    // Both are hidden first, because showMilestone runs only for an unlocked drill and a card may
    // have shown another one before.
    $ui._gift.active = $ui._milestone.active = false;
    if (isUnlocked) {
      this.showFloor(type, isMain);
      this.showMilestone(type);
    }
    this.climb(type);
  }

  /**
   * The type must exist in the table, since both lookups are asserted to succeed.
   */
  private get row() {
    return AppMain.Invoke.Config.get('Virtual_drill_type')!.getRowFromColName('type', this.content.pveSubType)!;
  }

  /**
   * Once all floors are beaten the progress is one past the end, so it is capped for display: with
   * 50 floors, 51 becomes 50. Whether the drill is finished has to be asked of the uncapped
   * progress, as showWays does.
   */
  private get floor(): number {
    return Math.min(drills.getPveProgress(this.content.pveSubType), this.row.max_floor);
  }

  private showCamps(): void {
    // The limits come in pairs of which only the first value is the camp: [1, 5, 2, 5] gives the
    // camps 1 and 2.
    const camps = chunk(this.row.race_limit ?? [], 2).map(([camp]) => camp);
    for (const [index, badge] of [this.$ui._camp0, this.$ui._camp1].entries()) {
      badge.active = index < camps.length;
      if (badge.active) {
        AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camps[index]}`, badge.$Sprite);
      }
    }
    const { _labName } = this.$ui;
    // The name gives way to the badges: with two camps its right margin is 18 + 58 = 76, while the
    // badges reach 39 + 26 = 65.
    _labName.$Widget.place = { ..._labName.$Widget.place, right: 18 + camps.length * 29 };
  }

  private showOpponent(type: number, width: number, isBright: boolean): void {
    const { _platform, _lift, _opponent, _light, _climbed, _bar } = this.$ui;
    const tint = drillColor(type);
    _platform.scale = width / drawnWidth;
    // Scaling the platform takes the lift, the opponent and the cables along.
    for (const [part, picture] of [
      [_lift, 'lift'],
      [_opponent, 'opponent'],
    ] as const) {
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/sorties/${picture}${type}`, part.$Sprite);
      // White leaves the picture's own colours, the dark tint dims them for a drill that is locked
      // or closed today.
      part.$Sprite.color = isBright ? '#ffffff' : '#3c5264';
    }
    _light.$Sprite.color = tint;
    _light.active = _climbed.active = isBright;
    // Only the rungs inside the clipped box take the drill's colour; the dim ones behind them stay
    // as they are.
    for (const rungs of _climbed.getComponentsInChildren(Sprite)) rungs.color = tint;
    _bar.$ProgressBar.bar!.$Sprite.color = isBright ? tint : color.line;
  }

  // ---- what there is to reach

  private showFloor(type: number, isMain: boolean): void {
    const { _labFloor, _bar, _rewards } = this.$ui;
    const { floor } = this;
    _labFloor.$Label.fontSize = isMain ? 34 : 26;
    _labFloor.$i18nLabel.init('3_pvePrefab1', [floor]);
    // The floor to fight counts as reached here: floor 10 of 40 fills a quarter. The cap in floor
    // keeps this at 1 or less.
    _bar.$ProgressBar.progress = floor / this.row.max_floor;
    _rewards.scale = this.iconScale;
    _rewards.$rewardRow.setData(drills.floorRow(type, floor)?.reward ?? []);
  }

  private get iconScale(): number {
    return this.content.width < roomy ? 0.78 : 1;
  }

  /** The next floor that pays, on a band above the foot and as a crate in the shaft. */
  private showMilestone(type: number): void {
    const { _gift, _labGift, _labToGo, _milestone, _giftRewards, _labMilestone } = this.$ui;
    const progress = drills.getPveProgress(type);
    // The first row at or above the next floor wins, so the table has to list a drill's floors in
    // rising order. With floor 7 next and rewards at 5, 10 and 15, this finds 10; a reward at 5 is
    // passed over even if it was not claimed.
    const milestone = rowsOf(AppMain.Invoke.Config, 'Virtual_drill_floor_reward', 'type', type).find(
      (row) => row.floor >= progress,
    );
    // Past the last paying floor there is nothing to announce, and both stay hidden.
    _gift.active = _milestone.active = Boolean(milestone);
    if (!milestone) return;
    const goal = milestone.floor;
    _labGift.$Label.string = goal;
    // Counts the wins still needed, the goal's own included: from floor 7 to floor 10 that is 10 -
    // 7 + 1 = 4.
    _labToGo.$i18nLabel.init('sorties_toGo', [goal - progress + 1]);
    _giftRewards.scale = this.iconScale;
    _giftRewards.$rewardRow.setData(milestone.reward);
    _labMilestone.$i18nLabel.init('5_pveVirtualDrill1', [progress - 1, goal]);
    const { width } = this.content;
    // The crate hangs above the height the lift will have at the goal. The limit of 536 keeps it
    // on the card, as 536 plus its height of 116 is 652 of 656.
    const bottom = Math.min(536, this.heightOf(goal) + (width > 360 ? 190 : 150));
    _gift.$Widget.place = { centerX: width * 0.34, bottom };
  }

  /** On the last floor, too, the opponent's head stays in sight. */
  private heightOf(floor: number): number {
    // At full width the highest place is 656 - 255 = 401, so halfway up the lift hangs at 322 + 79
    // / 2 = 361.5. A narrower card has a smaller opponent and lets the lift rise further.
    const highest = cardHeight - (opponentHeight * this.content.width) / drawnWidth;
    return lowest + ((highest - lowest) * floor) / this.row.max_floor;
  }

  /** Won: the lift climbs from where it was last seen, and what it passes lights up. */
  private climb(type: number): void {
    const { node, floor } = this;
    // A drill seen for the first time counts as already there, so it is placed without a climb.
    const before = seen.get(type) ?? floor;
    // Noted before the climb starts: if the card is shown again meanwhile, the lift is put at its
    // goal instead of climbing twice.
    seen.set(type, floor);
    // The tween changes this object's height, and place carries each new value over to the pieces.
    const at = { height: this.heightOf(before) };
    const place = () => this.hang(at.height);
    // Ends a climb still bound to this node, which would otherwise go on moving the lift away from
    // the place set next.
    tweens.stop(node);
    place();
    if (before === floor) return;
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
    tween(at)
      .bind(node)
      .delay(0.4)
      .to(0.5, { height: this.heightOf(floor) }, 'cubicOut', place)
      .start();
    const { _opponent } = this.$ui;
    // Timed to match the lift: 0.2 + 0.5 + 0.2 seconds equal its wait of 0.4 and climb of 0.5, so
    // the opponent is fully back when the lift arrives.
    tween(_opponent).to(0.2, { opacity: 0 }).delay(0.5).to(0.2, { opacity: 255 }).start();
  }

  /**
   * One height drives three pieces, so they have to be set together. The light grows from the
   * card's bottom up to the platform, while the clipped rungs begin at 230: a height of 322 shows
   * 322 - 230 - 4 = 88 of them. The limit at 0 guards against a negative size.
   */
  private hang(height: number): void {
    const { _platform, _light, _climbed } = this.$ui;
    _platform.$Widget.place = { centerX: 0, bottom: height };
    _light.height = height;
    _climbed.height = Math.max(0, height - rungsFoot - 4);
  }

  // ---- the way in

  private showWays(type: number, isMain: boolean, isUnlocked: boolean): void {
    // Exactly one of the four ways is active: back to the battle, done, challenge or closed. A
    // running battle goes before the others.
    const { _btnChallenge, _btnBattling, _labDone, _closed, _labClosed } = this.$ui;
    // Asked by scene and not by drill, so one running drill battle shows the way back on each
    // unlocked card.
    const isBattling = isUnlocked && BattlingDataMgr.isBattlingByScene(BATTLE_SCENE.PVE_VIR);
    const isOpen = isUnlocked && !isBattling && drills.isOpenByPveSubType(type);
    const isDone = drills.getPveProgress(type) > this.row.max_floor;
    _btnBattling.active = isBattling;
    _labDone.active = isOpen && isDone;
    _btnChallenge.active = isOpen && !isDone;
    _closed.active = !isBattling && !isOpen;
    if (_btnChallenge.active) this.showChallenge(type, isMain);
    // Days 1 and 3 become the keys drill_day1 and drill_day3, each in a LAN tag and joined by a
    // slash.
    const days = this.row.open_day.map((day) => `<LAN>drill_day${day}</LAN>`).join('/');
    // A locked drill tells its own condition; an unlocked one that is closed names its days.
    const note: Line = isUnlocked ? ['3_pveVirtualDrill5', [days]] : [this.row.unlock_desc];
    _labClosed.$i18nLabel.init(...note);
  }

  private showChallenge(type: number, isMain: boolean): void {
    const { _btnChallenge, _labChallenge } = this.$ui;
    const canFight = drills.isHaveChallengeNum(type);
    // Having no fights left goes before being the main card, here and for the text colour.
    dressFrame(_btnChallenge, !canFight ? 'ui/buttonOff' : isMain ? 'ui/buttonMain' : 'ui/button');
    _btnChallenge.$Button.interactable = canFight;
    _btnChallenge.$Reminder.refreshReminder(Kind.PveVirtualDrillCombat, type);
    _labChallenge.$Label.color = !canFight ? color.dim : isMain ? color.onAmber : color.text;
    _labChallenge.$Label.fontSize = isMain ? 28 : 21;
    const total = drills.getChallengeTotal(type);
    // Held at 0 in case more fights are counted than the total allows. With 1 of 3 used the label
    // gets 2/3; without a daily limit it shows no count.
    const left = Math.max(0, total - drills.getChallengeNum(type));
    if (total) _labChallenge.$i18nLabel.init('5_pveVirtualDrill2', [`${left}/${total}`]);
    else _labChallenge.$i18nLabel.init('3_pveVirtualDrill1');
  }

  _onBtnBattlingTouchEnd(): void {
    // If there is no battle to return to, the card is refreshed so that the button does not stay
    // on an old state.
    if (!BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_VIR)) this.updateUI();
  }

  _onBtnChallengeTouchEnd(): void {
    const { pveSubType } = this.content;
    // Asked again at the touch, as the count may have changed since the button was drawn.
    if (!drills.isHaveChallengeNum(pveSubType)) return;
    // The uncapped progress will do, because the button is shown only while it is within
    // max_floor.
    const pveFloor = drills.getPveProgress(pveSubType);
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_VIR,
      battleMode: BATTLE_MODE.ATTACK,
      pveSceneParam: { pveSubType, pveFloor },
      battleData: CurEmbattleMgr.getStoragePveVirEmbattle(pveSubType),
      npcGroup: drills.floorRow(pveSubType, pveFloor)?.npc_group,
      race_limit: this.row.race_limit ?? [],
      job_limit: [],
    });
  }
}

/** The well goes on above a small window's edge. */
const above = -320;
const steel = '#4a6a80';
const rungs = { width: 24, height: 404, bottom: 0 } as const;
const foot = { left: 12, right: 12, bottom: 12, height: 60 };
/**
 * Shared by both reward rows. The anchor at the right edge keeps the icons in line there when
 * iconScale shrinks them.
 */
const icons = { right: 12, width: 100, anchorX: 1, size: 48, gap: 4, most: 2, justify: 'end' } as const;
const onPicture = { color: '#0b1722', width: 3 };

/**
 * Drawn once dim and once bright, at the same place, so that the clipped box uncovers bright rungs
 * over dim ones.
 */
const rungsAt = (tint: string): Piece[] => [
  picture('left', 'ui/sorties/rungs', { ...rungs, left: 0, color: tint }),
  picture('right', 'ui/sorties/rungs', { ...rungs, right: 0, color: tint, angle: 180 }),
];

/**
 * The starting bottom of "_platform" and the size of "_climbed" are replaced by hang. The
 * milestone text leaves 112 free at the right, which is the icons' width of 100 plus their margin
 * of 12.
 */
export default widget(pveVirtualDrillItem, drawnWidth, cardHeight, [
  picture('well', 'ui/sorties/well', { left: 0, right: 0, top: above, bottom: 0 }),
  picture('_light', 'ui/sorties/wellLight', { left: 8, right: 8, bottom: 0, anchorY: 0 }),
  fill('railLeft', steel, { left: 0, width: 9, top: above, bottom: 0 }),
  fill('railRight', steel, { right: 0, width: 9, top: above, bottom: 0 }),
  box('rungs', { left: 12, right: 12, bottom: 230, height: 404 }, rungsAt('#35495a')),
  clipped('_climbed', { left: 12, right: 12, bottom: 230, anchorY: 0 }, rungsAt(color.cyan)),
  box('_platform', { centerX: 0, bottom: 260 }, [
    fill('cableLeft', color.ink, { centerX: -125, bottom: 0, width: 4, height: 1400 }),
    fill('cableRight', color.ink, { centerX: 125, bottom: 0, width: 4, height: 1400 }),
    picture('_lift', '', { width: 404, height: 129, centerY: -5 }),
    picture('_opponent', '', { width: 264, height: opponentHeight, bottom: -5 }),
  ]),
  box('_gift', { centerX: 0, bottom: 500, width: 110, height: 116 }, [
    picture('glow', 'ui/glow', { width: 150, height: 150, centerY: 16, color: color.amber, opacity: 130 }),
    picture('crate', 'public/itemIcon/chest_4', { width: 60, height: 60, top: 8 }),
    text('_labGift', { bottom: 22, size: 20, bold: true, color: '#ffe9a8', outline: onPicture }),
    text('_labToGo', { bottom: 0, size: 17, weight: 600, color: '#d8ecf6', outline: onPicture }),
  ]),
  framed('_milestone', 'ui/panel', { left: 0, right: 0, bottom: 220, height: 64 }, [
    text('_labMilestone', { left: 14, right: 112, height: 60, size: 16, flow: 'fit' }),
    rewards('_giftRewards', icons),
  ]),
  framed('_foot', 'ui/panel', { left: 0, right: 0, bottom: 16, height: 200 }, [
    text('_labName', { left: 16, right: 12, top: 12, height: 30, size: 23, bold: true }),
    picture('_camp1', '', { right: 10, top: 13, width: 26, height: 26 }),
    picture('_camp0', '', { right: 39, top: 13, width: 26, height: 26 }),
    box('_reached', { left: 0, right: 0, top: 44, height: 72 }, [
      text('_labFloor', { left: 15, right: 112, top: 6, height: 44, size: 34, bold: true }),
      progressBar('_bar', { left: 16, width: 96, top: 58, height: 7 }),
      text('rewards', { key: '3_pveVirtualDrill3', right: 12, top: 0, width: 104, size: 16, color: color.dim }),
      rewards('_rewards', { ...icons, bottom: 2 }),
    ]),
    framed('_btnChallenge', 'ui/button', dressed({ ...foot, with: has(Reminder) }, has(Button)), [
      text('_labChallenge', { left: 10, right: 10, size: 28, bold: true, align: 'center' }),
      redDot(),
    ]),
    button('_btnBattling', '3_pveVirtualDrill14', { ...foot, size: 22 }),
    text('_labDone', {
      ...foot,
      key: '3_pveVirtualDrill4',
      size: 20,
      weight: 600,
      align: 'center',
      color: color.synced,
    }),
    box('_closed', foot, [
      picture('lock', 'ui/icon/lock', { left: 4, width: 26, height: 26, color: color.dim }),
      text('_labClosed', { left: 38, right: 0, height: 56, size: 18, flow: 'fit', color: '#b9c8d4' }),
    ]),
  ]),
]);

/**
 * Adds the component's name for the type checker only; nothing of it exists at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveVirtualDrillItem: pveVirtualDrillItem;
  }
}

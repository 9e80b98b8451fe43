/*
 * Lets the player choose between normal and ace invitations, and shows how many there are of each
 * and some of what they bring. The choice is kept in `buildHelper`, not in the panel, so the
 * panel, the pool data and the reward popup can all ask for it there. `choose` writes it, clears
 * what the player has now seen, tells listeners and refreshes; `show` then reads everything back.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { PILOTS } from '../../data/jumps/jumpIds';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button, panel, redDot } from '../../foundation/layout/controls';
import { box, framed, has, type Piece, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import itemIcon from '../../home/items/itemIconPrefab';
import { buildHelper } from '../buildHelper';
import { pilotPools } from '../PoolRules';
import { PilotPool } from '../pools/LastingPool';
import { poolRow } from '../pools/poolRows';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';

/**
 * The index is also the type of invitation in `buildHelper`, 0 for normal and 1 for ace, and the
 * index into `pilotPools` and `dots`.
 */
const invitations = ['normal', 'ace'];
/**
 * The dot of an invitation listens to both of its kinds, and `choose` updates the same two.
 */
const dots = [
  [Kind.BuildPilotNormal, Kind.BuildPilotTenNormal],
  [Kind.BuildPilotAdvance, Kind.BuildPilotTenAdvance],
];

/** Pilots don't come in crates: they are invited. */
export class buildPilotPrefab extends PoolPanel {
  protected readonly rules = '6_build_10002';

  /**
   * Each read makes a new `PilotPool`, so anything set on one is gone with the next read.
   */
  get pool(): PilotPool {
    return new PilotPool();
  }

  override get note(): string {
    // A limit of 0 means no note. With a limit of 50 and 20 draws left, the note gets 30 and 50:
    // how many are used, and out of how many.
    const most = this.pool.row.costdiamond_limit;
    return most ? i18nMgr._getLabel('6_build_10008', [most - this.pool.diamondDrawsLeft, most]) : '';
  }

  /** The featured pilot invites to what may bring them; elsewhere the best of those who come does. */
  sceneOf({ odds }: PilotPool): Scene {
    const { pilot: featured } = buildHelper.getPilotByStepData();
    // The featured pilot counts only if the odds of this pool contain them. Otherwise the first
    // prize of the first group stands in, and the dates are left out, since they belong to the
    // featured pilot.
    const isThere = odds.prizes.some(({ id }) => id === featured);
    const pilot = isThere ? featured : odds.first[0].prizes[0].id;
    const dates = isThere ? buildHelper.getPilotByStepDataStr() : undefined;
    return { place: 'readyRoom', units: [], pilot, dates, light: '#ffd98a', glow: 0 };
  }

  protected show(): void {
    const { $ui } = this;
    const { Bag, Loader } = AppMain.Invoke;
    for (const [index, name] of invitations.entries()) {
      // Picture and count come from the first item that a single draw of that pool costs, so both
      // invitations show their own stock whichever is chosen.
      const [{ id }] = poolRow(pilotPools[index]).one_costitem;
      Loader.loadSpriteFrame(Bag.smallPicture(id), $ui[`_${name}Icon`].$Sprite);
      $ui[`_${name}Count`].$Label.string = CoinTool.overLength(Bag.getPropertyCount(id));
      $ui[`_${name}On`].active = index === buildHelper.getPilotType();
      $ui[`_${name}Dot`].$Reminder.refreshReminder(dots[index]);
    }
    // The layout has four places, `_item0` to `_item3`, so the list may not be longer than that.
    for (const [index, { num, ...item }] of buildHelper.getNormalPilotData().entries()) {
      // A single piece gets no number: 1 becomes undefined, while 5 stays 5.
      $ui[`_item${index}`].$itemIconPrefab.setData({ ...item, num: num > 1 ? num : undefined });
    }
  }

  /** Who has looked at them needs no dot for them any more. */
  private choose(type: 0 | 1): void {
    // The type has to be set first, as `show` lights the chosen invitation by it when `refresh`
    // runs.
    buildHelper.setPilotType(type);
    if (type === 0) buildHelper.setBuildPilotNormalFirst(false);
    else buildHelper.setBuildPilotAdvTenFirst(false);
    // The flags above are cleared before this, so that whatever reads them on the way finds the
    // new state. Only the chosen invitation is touched; the dot of the other stays.
    for (const kind of dots[type]) ReminderProxy.changeValue(kind);
    Event.emit(EventKeyEnum.BUILD_PILOT);
    this.refresh();
  }

  _onNormalTouchEnd(): void {
    this.choose(0);
  }

  _onAceTouchEnd(): void {
    this.choose(1);
  }

  _onBtnPilotsTouchEnd(): void {
    JumpManager.jump(PILOTS);
  }

  _onBtnRewardsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/buildPrefab/buildPilotReward', 'Canvas');
  }
}

/** One kind of invitation, and how many there are. */
const invitation = (name: string, key: string, left: number): Piece =>
  framed(`_${name}`, 'ui/panel', { left, top: 46, width: 112, height: 84, with: has(Button) }, [
    framed(`_${name}On`, 'ui/panelOn', { ...whole, active: false }),
    picture(`_${name}Icon`, '', { left: 12, top: 10, width: 36, height: 36 }),
    text(`_${name}Count`, { size: 22, bold: true, right: 12, top: 14, width: 50 }),
    text('word', { key, size: 18, weight: 600, left: 6, right: 6, bottom: 8, align: 'center' }),
    box(`_${name}Dot`, { ...whole, with: has(Reminder) }, [redDot()]),
  ]);

/**
 * The four items form a grid of two columns: index 3 lands at left 16 + 120 = 136 and top 142 +
 * 116 = 258.
 */
export default screen(buildPilotPrefab, [
  panel(whole, [
    text('title', { key: 'ui_invitations', size: 20, bold: true, left: 16, right: 16, top: 12 }),
    invitation('normal', 'ui_inviteOrdinary', 16),
    invitation('ace', 'ui_inviteAces', 136),
    ...[0, 1, 2, 3].map((index) =>
      placed(`_item${index}`, itemIcon, {
        left: 16 + (index % 2) * 120,
        top: 142 + Math.floor(index / 2) * 116,
        width: 112,
        height: 112,
      }),
    ),
    button('_btnRewards', '6_build_10004', { left: 16, bottom: 68, width: 232, height: 44 }),
    button('_btnPilots', 'ui_pilots', { left: 16, bottom: 16, width: 232, height: 44 }),
  ]),
]);

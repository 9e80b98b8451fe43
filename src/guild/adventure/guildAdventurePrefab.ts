/*
 * Runs the popup from which a member enters the guild adventure. The outer class reads the current
 * adventure, shows the morale and hands the record to the card together with a go callback, so the
 * card can send the player to the map without knowing the popup that has to close on the way. The
 * card derives its labels and buttons from that record, and keeps the start time of the last
 * adventure entered in storage to tell a first visit from a later one. The layout at the end names
 * the nodes that both classes look up.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { amberButton, button, iconButton, popup, redDot, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { countdown } from '../../foundation/widgets/Countdown';
import { followGuild } from '../followGuild';
import type { GuildAdventure } from '../GuildRecord';
import { countDays, currentAdventure, enemies, isOver, ownBoxes } from './adventureState';
import { dayOf, gradeOn, guardsDown, moraleOf } from './board';

/**
 * Names of prefabs are appended directly, so the slash at the end has to stay.
 */
const folder = 'mainScene/prefabs/guildPrefab/guildAdventure/';

/** The dock from which the guild's adventures leave. */
export class guildAdventurePrefab extends Thor {
  override start(): void {
    followGuild(this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const adventure = currentAdventure();
    // Without an adventure the labels stay as they are and the card gets no data from here.
    if (!adventure) return;
    this.$ui._labMorale.$Label.string = `+${moraleOf(enemies(), adventure.hits)}%`;
    // The arrow function keeps this bound to the popup when the card calls go later.
    this.$ui._item.$guildAdventureItemPrefab.setData({ adventure, go: () => this.go() });
  }

  private go(): void {
    this.close();
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildAdventureMapPrefab`, 'TopFullScreen');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('9_guild_16', 'guild_raidHelp');
  }
}

/**
 * The card keeps this as its content, so its button handlers can still use the record and the
 * callback after show has run.
 */
interface WeekCard {
  adventure: GuildAdventure;
  go(): void;
}

/** This week's adventure. */
export class guildAdventureItemPrefab extends DataThor<WeekCard> {
  protected override show({ adventure }: WeekCard): void {
    const { $ui } = this;
    const all = enemies();
    countDays($ui._time.$Countdown, adventure);
    const day = dayOf(adventure.startTime, adventure.clearedAt);
    // A clearedAt of 0 means that the adventure has not fallen yet. The text below is set in
    // either case and just stays hidden until then.
    $ui._labFell.active = adventure.clearedAt > 0;
    $ui._labFell.$i18nLabel.init('guild_raidFell', [day, gradeOn(day).name]);
    // Index 1 belongs to the second of the three difficulties, the one a card on the map starts
    // with.
    $ui._labPower.$Label.string = CoinTool.overLength(adventure.powers[1]);
    $ui._labGuards.$Label.string = `${guardsDown(all, adventure.hits)}/3`;
    // That the adventure is over counts before the visit: only while it still runs does the stored
    // start time choose between the other two texts.
    relabel($ui._btnGo, isOver(adventure) ? 'guild_raidVisit' : this.isKnown ? '9_guild_18' : '9_guild_17');
    $ui._btnGo.$Reminder.refreshReminder(Kind.GuildAdventureChallenge);
    $ui._btnBoxes.$Reminder.refreshReminder(Kind.GuildAdventureBox);
    $ui._btnBoxes.active = ownBoxes() > 0;
  }

  /** The adventure began by itself; for each member it begins with the first visit. */
  private get key(): string {
    // The user's id is part of the key, so accounts that use the same storage do not take over
    // each other's visits.
    return Constants.StorageName.FIRSTENTRYADVENTURE + AppMain.Invoke.userData.getUserInfo().userId;
  }

  /**
   * The stored time has to equal the start of this very adventure. If 1000 is stored and the next
   * adventure starts at 2000, the member counts as new again, and nothing has to be deleted in
   * between.
   */
  private get isKnown(): boolean {
    return StorageEx.getFloat(this.key) === this.content.adventure.startTime;
  }

  _onBtnGoTouchEnd(): void {
    // Stored before go closes the popup, so the next time it opens the button already has the text
    // for a known adventure.
    StorageEx.set(this.key, this.content.adventure.startTime);
    this.content.go();
  }

  _onBtnBoxesTouchEnd(): void {
    openPopup(`${folder}guildAdventureBoxEntrancePrefab`);
  }

  _onBtnPreviewTouchEnd(): void {
    openPopup(`${folder}guildAdventureMiniMapPrefab`);
  }

  _onBtnRewardsTouchEnd(): void {
    openContributionRewards();
  }
}

/** What the places by contribution bring at the end of the week. */
export function openContributionRewards(): void {
  // The table is read at each call and passed on whole; the opened popup gets all its rows.
  const bands = rowsOf(AppMain.Invoke.Config, 'guild_adv_rank');
  openPopup('mainScene/prefabs/rankSinglePrefab/rankSingleReward', bands, true);
}

const outline = { color: color.ink, width: 4 };

/**
 * A caption and its value as two separate pieces; the name serves both, so '_labPower' also makes
 * 'caption_labPower'.
 */
const fact = (key: string, name: string, left: number): Piece[] => [
  text(`caption${name}`, { key, left, bottom: 124, width: 170, size: 17, color: '#b9d4c8' }),
  text(name, { left, bottom: 90, width: 170, size: 26, bold: true }),
];

/**
 * _labFell starts inactive, so it stays out of sight until show has a record to judge by.
 */
const weekCard = widget(guildAdventureItemPrefab, 852, 460, [
  clipped('view', whole, [
    picture('forest', 'ui/guild/forest', { width: 1160, height: 653 }),
    picture('board', 'ui/guild/board', { centerX: 150, centerY: 56, width: 640, height: 419 }),
  ]),
  fill('shade', color.ink, { left: 0, right: 0, bottom: 0, height: 170, opacity: 170 }),
  countdown('_time', { left: 24, top: 20, width: 420, size: 18, weight: 600 }),
  text('_labFell', { left: 24, top: 48, width: 420, size: 22, bold: true, color: color.amber, outline, active: false }),
  ...fact('9_guild_22', '_labPower', 24),
  ...fact('6_guildAdventure_10002', '_labGuards', 214),
  button('_btnPreview', '9_guild_21', { left: 24, bottom: 20, width: 150, height: 56 }),
  button('_btnRewards', '9_guild_20', { left: 186, bottom: 20, width: 150, height: 56 }),
  button('_btnBoxes', 'guild_raidBoxes', { left: 348, bottom: 20, width: 190, height: 56, with: has(Reminder) }, [
    redDot(),
  ]),
  amberButton(
    '_btnGo',
    '9_guild_17',
    { right: 24, bottom: 20, width: 270, height: 72, size: 26, with: has(Reminder) },
    [redDot()],
  ),
]);

export default screen(guildAdventurePrefab, [
  popup('9_guild_16', { width: 900, height: 590 }, [
    placed('_item', weekCard, { left: 0, top: 44 }),
    box('morale', { left: 0, top: -4, width: 400, height: 40 }, [
      text('caption', { key: '9_guild_24', left: 0, width: 120, size: 18, color: color.dim }),
      text('_labMorale', { left: 124, width: 120, size: 24, bold: true, color: '#b9df1b' }),
    ]),
    iconButton('_btnHelp', 'ui/icon/help', { right: 0, top: -6, width: 44, height: 44, ink: color.cyan }),
  ]),
]);

/**
 * This merges into the interface of the engine's module for the type checker and does nothing at
 * run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureItemPrefab: guildAdventureItemPrefab;
  }
}

/*
 * Draws the council popup and handles its tabs and its donate button. Data goes one way: events
 * about the guild, the user and the bag call `updateUI`, which reads the guild's record and the
 * config tables anew and passes on to the donation, the tasks and the boxes. A press on the button
 * asks the helper to donate and changes no label by itself. The tabs are separate from this: they
 * switch nodes on and off and draw nothing. The layout at the end makes the nodes that the class
 * looks up by name in `$ui`.
 */
import { sortBy } from 'es-toolkit';
import { inThousands } from '../../engine/text/inThousands';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, list, progressBar } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import { followGuild } from '../followGuild';
import { doneToday } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';
import { flag } from '../pieces/guildFlag';
import { activeBox } from './activeBox';
import { activeBoxes, nextDonation } from './donations';
import type { guildBuildItemPrefab } from './guildBuildItemPrefab';
import guildBuildManage from './guildBuildManagePrefab';
import guildTaskItemPrefab, { columns, type GuildTask } from './guildTaskItemPrefab';
import { nearRoom, roomHeight } from './nearRoom';

/**
 * How many donation sentences there are to pick from. The text keys run from `guild_donationLine1`
 * to `guild_donationLine4`, so a higher number needs new texts as well.
 */
const lines = 4;
/**
 * The keys serve twice: as fields of a level's `stats_bonus` and as the ends of node names, such
 * as `_lab_atk`. The values are the text keys. The layout makes its labels from the same object,
 * so a bonus added here gets its node too.
 */
const bonuses = { hp_max: '4_guild78', atk: '4_guild79', def: '4_guild80' };
/**
 * Callers of `setData` pass these numbers to choose the page.
 */
const [build, manage] = [1, 2];

/** The council: the guild grows here by donations, tasks and everybody's work, and is managed on the other page. */
export class guildBuildPrefab extends Thor {
  private tab = build;
  private readonly line = 1 + Math.floor(Math.random() * lines);

  /**
   * May come before `start`. Then the tab is just remembered, and `start` shows it once the
   * listeners are in place.
   */
  setData(tab: number): void {
    this.tab = tab;
    if (this.started) this.showTab();
  }

  override start(): void {
    const { _tabBuild, _tabManage } = this.$ui;
    _tabBuild.on(toggled, () => this.open(build));
    _tabManage.on(toggled, () => this.open(manage));
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    // The donate button is lit by what the bag covers, so a change in the bag needs a redraw even
    // if the guild stays the same.
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    this.showTab();
    this.updateUI();
  }

  private showTab(): void {
    this.$ui[this.tab === manage ? '_tabManage' : '_tabBuild'].$Toggle.isChecked = true;
    // Called directly, so that the right page shows even if the toggle was checked already and
    // reports no change.
    this.open(this.tab);
  }

  /**
   * Shows one page and hides the other. The flag has to be switched by itself because it isn't a
   * child of `_build`.
   */
  private open(tab: number): void {
    this.tab = tab;
    this.$ui._build.active = tab === build;
    this.$ui._flag.active = tab === build;
    this.$ui._manage.active = tab === manage;
  }

  /**
   * Redraws the whole building page, at the start and on each event. Without a guild, as after
   * leaving it, the popup closes, and what follows can rely on a record being there.
   */
  @isComponentValid
  updateUI(): void {
    const { guildData, Config } = AppMain.Invoke;
    const guild = guildData.getData();
    if (!guild) return this.close();
    const { $ui } = this;
    const level = Config.get('guildLevel')?.getRowFromColName('id', guild.level);
    // 0 means that there is nothing to reach: the level has no row, or its row asks for no exp.
    // The text is then empty and the bar full, which also avoids dividing by 0. Otherwise 300 of
    // 1200 fills a quarter.
    const goal = level?.exp ?? 0;
    $ui._flag.$guildFlag.show(guild.flag);
    $ui._labLevel.$i18nLabel.init('7_guild9', [guild.level]);
    $ui._labProgress.$Label.string = goal ? `${inThousands(guild.exp)}/${inThousands(goal)}` : '';
    $ui._exp.$ProgressBar.progress = goal ? guild.exp / goal : 1;
    // The bonuses are the first entry of a list. If the level has no row or the row has no list,
    // the empty object makes all three labels show 0.
    const [added] = level?.stats_bonus ?? [{}];
    for (const [name, key] of Object.entries(bonuses)) $ui[`_lab_${name}`].$i18nLabel.init(key, [added[name] ?? 0]);
    this.showDonation();
    this.showTasks();
    this.showBoxes(guild.todayActive);
  }

  private showDonation(): void {
    const { $ui } = this;
    const made = doneToday(ownWork, 'donations');
    const rows = rowsOf(AppMain.Invoke.Config, 'guildDonation');
    const next = nextDonation();
    // When the day's donations are all made there is no next one. The last row is shown instead,
    // so that the panel keeps its reward and numbers, while the cost is hidden and the button
    // isn't lit.
    const shown = next ?? rows[rows.length - 1];
    $ui._labDonations.$i18nLabel.init('4_guild88', [`${made}/${rows.length}`]);
    $ui._labLine.$i18nLabel.init(`guild_donationLine${this.line}`);
    $ui._rewards.$rewardRow.setData(shown.reward);
    $ui._labExp.$Label.string = `+${inThousands(shown.exp)}`;
    $ui._labActive.$Label.string = `+${inThousands(shown.active)}`;
    $ui._cost.active = next !== undefined;
    const [cost] = shown.cost;
    $ui._cost.$costCount.setData(cost);
    // Lit if there is a next donation and the bag covers its first cost. `_onBtnDonateTouchEnd`
    // makes its own checks and doesn't rely on this.
    lightAmber($ui._btnDonate, next !== undefined && AppMain.Invoke.Bag.covers(cost));
  }

  /** What is still to be done comes first. */
  private showTasks(): void {
    // A task without an entry in `taskMap`, or no map at all, counts as not begun.
    const tasks = rowsOf(AppMain.Invoke.Config, 'guildTask').map(
      (row): GuildTask => ({ row, done: ownWork.taskMap?.[row.id] ?? 0 }),
    );
    const isDone = ({ row, done }: GuildTask) => done >= row.num;
    // `false` sorts before `true`, and the sort is stable. If the first of three tasks is done,
    // the order becomes second, third, first, and the open ones keep the order of the table.
    this.$ui._tasks.$ScrollViewE.initScrollview(sortBy(tasks, [isDone]), 'guildTaskItemPrefab');
  }

  private showBoxes(today: number): void {
    const { $ui } = this;
    const boxes = activeBoxes();
    // The goal of the last box is the full length of the bar, so the boxes must come with the
    // highest goal last. `|| 1` keeps a goal of 0 from becoming a divisor.
    const most = boxes[boxes.length - 1].goal || 1;
    $ui._labToday.$UpdateLabelValue.value = today;
    // Work beyond the last goal leaves the bar full; the figure beside it still shows the real
    // sum.
    $ui._work.$ProgressBar.progress = Math.min(1, today / most);
    for (const box of boxes) {
      const node = $ui[`_box${box.id}`];
      // Puts the middle of the box at its goal's share of the bar. On a bar 600 wide, a goal of 50
      // out of 100 and a box 80 wide give 300 - 40 = 260. The node is found by the box's id, and
      // the layout makes ids 1 to 3.
      node.$Widget.place = { left: ($ui._boxes.width * box.goal) / most - node.width / 2, top: 0 };
      node.getComponent<guildBuildItemPrefab>('guildBuildItemPrefab')!.setData(box);
    }
  }

  /**
   * Asks for the next donation afresh instead of keeping the one drawn last. With none left, a tip
   * is all that happens; if the costs aren't met, nothing is sent. The items received are shown
   * from the callback of `donate`.
   */
  _onBtnDonateTouchEnd(): void {
    const next = nextDonation();
    if (!next) return TooltipText.i18nShow('guild_donatedAll');
    if (!checkCosts(next.cost)) return;
    guildHelper.donate((getItemList) => getItems.show({ getItemList }));
  }
}

/**
 * The text key is also the name of the node, so a key can't be used twice in the same box. `right`
 * and `width` come from the task cell's `columns`, which puts the caption centred above its
 * values.
 */
const caption = (key: string, right: number, width: number): Piece =>
  text(key, { key, right, width, top: 0, size: 16, align: 'center', color: color.dim });

/**
 * The reward row holds one item at most, and the numbers for exp and activity start to the right
 * of it at 116. `_cost` is a node of its own above the button, so it can vanish without moving
 * anything else.
 */
const donation = framed('_donation', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
  text('title', { key: '7_guild56', left: 20, top: 14, width: 96, size: 24, bold: true }),
  text('_labDonations', { right: 20, top: 20, width: 196, size: 17, align: 'right', color: color.dim }),
  text('_labLine', { left: 20, right: 20, top: 48, size: 17, color: '#b9d3e0' }),
  text('caption', { key: '4_guild87', left: 20, top: 80, size: 16, color: color.dim }),
  rewards('_rewards', { left: 20, top: 104, width: 90, size: 84, most: 1 }),
  row('exp', { left: 116, top: 112, width: 200, height: 30, gap: 8 }, [
    picture('icon', 'ui/icon/guild', { width: 24, height: 24, color: color.cyan }),
    text('_labExp', { size: 20, bold: true }),
    text('words', { key: '7_guild10', size: 17, color: color.dim }),
  ]),
  row('active', { left: 116, top: 148, width: 200, height: 30, gap: 8 }, [
    picture('icon', 'ui/icon/fire', { width: 24, height: 24, color: color.amber }),
    text('_labActive', { size: 20, bold: true }),
    text('words', { key: '4_guild85', size: 17, color: color.dim }),
  ]),
  placed('_cost', costCount, { left: 20, bottom: 86 }),
  amberButton('_btnDonate', '7_guild56', { left: 20, right: 20, bottom: 16, height: 58, size: 24 }),
]);

/**
 * `_boxes` and `_work` share left 190 and right 40. `showBoxes` takes positions from the width of
 * the one to mark points on the other, so they must be changed together. The captions end at 30 +
 * 22 = 52 below the room and the list begins at 54. The last caption has the right 4 and width 110
 * of the cell's `_btnGo`, which isn't among `columns`.
 */
export default screen(guildBuildPrefab, [
  nearRoom(
    '7_guild1',
    'nearCouncil',
    [
      flag('_flag', 150, { top: -10 }),
      box('_build', whole, [
        text('_labLevel', { left: 2, top: 130, size: 34, bold: true, outline: 4 }),
        text('_labProgress', { left: 222, top: 146, width: 170, size: 17, align: 'right', outline: 4 }),
        progressBar('_exp', { left: 2, top: 180, width: 390, height: 10, tint: color.amber }),
        text('everybody', { key: '4_guild75', right: 2, top: 138, width: 380, size: 17, outline: 4 }),
        row(
          'bonus',
          { right: 2, top: 166, width: 500, height: 32, justify: 'end', gap: 24 },
          Object.keys(bonuses).map((name) => text(`_lab_${name}`, { size: 20, bold: true, outline: 4 })),
        ),
        donation,
        text('tasks', { key: '4_guild81', left: 354, top: roomHeight + 4, width: 300, size: 19, weight: 600 }),
        box('columns', { left: 352, right: 0, top: roomHeight + 30, height: 22 }, [
          text('name', { key: '4_guild82', left: 82, top: 0, size: 16, color: color.dim }),
          ...columns.map(({ key, right, width }) => caption(key, right, width)),
          caption('4_guild13', 4, 110),
        ]),
        list('_tasks', {
          left: 352,
          right: 0,
          top: roomHeight + 54,
          bottom: 112,
          cell: guildTaskItemPrefab,
          gap: 6,
          stretch: true,
        }),
        framed('_activity', 'ui/well', { left: 352, right: 0, bottom: 0, height: 104 }, [
          text('caption', { key: '4_guild100', left: 18, top: 14, width: 160, size: 16, color: color.dim }),
          figure('_labToday', { left: 17, top: 38, width: 150, size: 32, align: 'left' }),
          fill('way', '#26384a', { left: 190, right: 40, top: 46, height: 8 }),
          progressBar('_work', { left: 190, right: 40, top: 46, height: 8, ground: color.line }),
          box(
            '_boxes',
            { left: 190, right: 40, top: 0, bottom: 0 },
            [1, 2, 3].map((id) => activeBox(`_box${id}`)),
          ),
        ]),
      ]),
      placed('_manage', guildBuildManage, { left: 0, right: 0, top: 0, bottom: 0, active: false }),
    ],
    [
      ['_tabBuild', '7_guild11'],
      ['_tabManage', '7_guild12'],
    ],
  ),
]);

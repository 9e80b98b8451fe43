import { sortBy } from 'es-toolkit';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { checkCosts } from '../../home/prices/costs';
import { activeBoxes, nextDonation } from '../council';
import { followGuild } from '../followGuild';
import { doneToday } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';
import type { guildBuildItemPrefab } from './guildBuildItemPrefab';
import type { GuildTask } from './guildTaskItemPrefab';

const lines = 4;
const bonuses = ['hp_max', 'atk', 'def'] as const;
const [build, manage] = [1, 2];

/** The council: the guild grows here, and is managed on the other page. */
export class guildBuildPrefab extends Thor {
  static override readonly className: string = 'guildBuildPrefab';

  private tab = build;
  private readonly line = 1 + Math.floor(Math.random() * lines);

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
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.showTab();
    this.updateUI();
  }

  private showTab(): void {
    this.$ui[this.tab === manage ? '_tabManage' : '_tabBuild'].$Toggle.isChecked = true;
    this.open(this.tab);
  }

  private open(tab: number): void {
    this.tab = tab;
    this.$ui._build.active = tab === build;
    this.$ui._flag.active = tab === build;
    this.$ui._manage.active = tab === manage;
  }

  @isComponentValid
  updateUI(): void {
    const { guildData, Config } = AppMain.Invoke;
    const guild = guildData.getData();
    if (!guild) return this.close();
    const { $ui } = this;
    const level = Config.get('guildLevel')?.getRowFromColName('id', guild.level);
    const goal = level?.getValFromColName('exp') ?? 0;
    $ui._flag.$guildFlag.show(guild.flag);
    $ui._labLevel.$i18nLabel.init('7_guild9', [guild.level]);
    $ui._labProgress.$Label.string = goal
      ? `${guild.exp.toLocaleString('en-US')} / ${goal.toLocaleString('en-US')}`
      : '';
    $ui._exp.$ProgressBar.progress = goal ? guild.exp / goal : 1;
    const [added] = level?.getValFromColName('stats_bonus') ?? [{}];
    for (const name of bonuses) $ui[`_lab_${name}`].$Label.string = `+${added[name] ?? 0}`;
    this.showDonation();
    this.showTasks();
    this.showBoxes(guild.todayActive);
  }

  private showDonation(): void {
    const { $ui } = this;
    const made = doneToday(ownWork, 'donations');
    const rows = rowsOf(AppMain.Invoke.Config, 'guildDonation');
    const next = nextDonation();
    const shown = next ?? rows[rows.length - 1];
    $ui._labDonations.$i18nLabel.init('guild_ofToday', [made, rows.length]);
    $ui._labLine.$i18nLabel.init(`guild_donationLine${this.line}`);
    $ui._rewards.$rewardRow.setData(shown.getValFromColName('reward'));
    $ui._labExp.$Label.string = `+${shown.getValFromColName('exp')}`;
    $ui._labActive.$Label.string = `+${shown.getValFromColName('active')}`;
    $ui._cost.active = next !== undefined;
    const [cost] = shown.getValFromColName('cost');
    $ui._cost.$costCount.setData(cost);
    lightAmber($ui._btnDonate, next !== undefined && AppMain.Invoke.Bag.covers(cost));
  }

  /** What is still to be done comes first. */
  private showTasks(): void {
    const tasks = rowsOf(AppMain.Invoke.Config, 'guildTask').map(
      (row): GuildTask => ({ row, done: ownWork.taskMap?.[row.getValFromColName('id')] ?? 0 }),
    );
    const isDone = ({ row, done }: GuildTask) => done >= row.getValFromColName('num');
    this.$ui._tasks.$ScrollViewE.initScrollview(sortBy(tasks, [isDone]), 'guildTaskItemPrefab');
  }

  private showBoxes(today: number): void {
    const { $ui } = this;
    const boxes = activeBoxes();
    const most = boxes[boxes.length - 1].goal || 1;
    $ui._labToday.$UpdateLabelValue.value = today;
    $ui._work.$ProgressBar.progress = Math.min(1, today / most);
    for (const box of boxes) {
      const node = $ui[`_box${box.id}`];
      node.$Widget.place = { left: ($ui._boxes.width * box.goal) / most - node.width / 2, top: 0 };
      node.getComponent<guildBuildItemPrefab>('guildBuildItemPrefab')!.setData(box);
    }
  }

  _onBtnDonateTouchEnd(): void {
    const next = nextDonation();
    if (!next) return TooltipText.i18nShow('guild_donatedAll');
    if (!checkCosts(next.getValFromColName('cost'))) return;
    guildHelper.donate((getItemList) => getItems.show({ getItemList }));
  }
}

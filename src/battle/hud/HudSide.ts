/*
 * Fills the interface nodes of one side of a battle, finding them by names that carry the side's
 * number or letter. A call of show draws everything for a fight; the halo, the energy and the
 * cool-downs can also be redrawn alone. Names, tactics, skills and robots come from the fight
 * passed in, while halo, energy and cool-downs are read through BattleInfoMgr, so its current
 * fight has to be the same one. Skill ids and robot icons are remembered between calls, so the
 * single redraws need no fight.
 */
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { GrayTool } from '../../foundation/tools/GrayTool';
import type { BattleResult, BattleSide } from '../../net/protocol';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { ParseBattleData } from '../record/ParseBattleData';

const mostSkills = 4;

/** One side of the interface: name, halo, tactics, mother ship and support robots. */
export class HudSide {
  halo = 0;
  /**
   * The energy shown last, kept to tell a rise from a fall.
   */
  private energy = 0;
  private skillIds: number[] = [];
  /**
   * Robot id to its icon, for the fight shown last.
   */
  private readonly robotIcons = new Map<number, Node>();

  constructor(
    private readonly ui: Record<string, Node>,
    private readonly side: BattleSide,
  ) {}

  show(fight: BattleResult): void {
    const { side, ui } = this;
    const isOwn = side === 1;
    ui[`_playName${side}`].$i18nLabel.showPlain((isOwn ? fight.userData1 : fight.userData2).nickname ?? '');
    this.showHalo();
    this.showTactics(isOwn ? fight.tacticsMap1 : fight.tacticsMap2);
    this.showShip(fight);
    this.showRobots((isOwn ? fight.reinforceDataArr1 : fight.reinforceDataArr2) ?? []);
  }

  showHalo(): void {
    this.halo = BattleInfoMgr.getHaloByCurBattleDataTeamId(this.side);
    this.load(`_imgHalo_${this.side}`, `battleScene/img/halo/${this.halo}`);
  }

  private showTactics(tactics: BattleResult['tacticsMap1']): void {
    const image = this.ui[`_imgTactics${this.side}`];
    image.active = Boolean(tactics?.tacticsType);
    if (!tactics?.tacticsType) return;
    this.load(image.name, `$bundleRes/public/img/tacticsIcon/tacticsMin${tactics.tacticsType}`);
    const level = tactics.tacticsLevel ?? this.side;
    this.ui[`_labTacticsLevel${this.side}`].$i18nLabel.showPlain(`Lv.${level}`);
  }

  private showShip(fight: BattleResult): void {
    const isOwn = this.side === 1;
    const hasShip = isOwn ? ParseBattleData.isExistShip1(fight) : ParseBattleData.isExistShip2(fight);
    this.ui[`_nodeShipSkillInfo${this.side}`].active = hasShip;
    if (!hasShip) return;
    const skillIds = isOwn
      ? ParseBattleData.getShip1SkillGroupIds(fight)
      : ParseBattleData.getShip2SkillGroupIds(fight);
    // The layout has four icons a side, so further skills are dropped. With 2 skills, icons 0 and
    // 1 show while 2 and 3 are hidden.
    this.skillIds = skillIds.slice(0, mostSkills);
    for (let index = 0; index < mostSkills; index++) this.skillIcon(index).active = index < this.skillIds.length;
    // Needs the skillIds set above, since it fills one icon for each of them.
    this.showEnergy();
  }

  showEnergy(): void {
    const { side } = this;
    const reader = BattleInfoMgr.getCurPlayBattleData();
    const id = reader?.getShilpIdByTeamId(side);
    // Without a current fight, or a ship in it, the nodes are left as they stand.
    if (!reader || id === undefined) return;
    this.load(`_iconShipIcon${side}`, `$bundleRes/public/battleTechIcon/iconTech${reader.getTechIdByTeamId(side)}`);
    const shipEnergy = reader.getShipEnergy(side);
    const label = this.ui[`_labShipEnergy${side}`];
    // Only a rise makes the number swell: 3 to 5 does, 5 to 2 just changes the text. The
    // comparison has to come before energy is overwritten.
    if (shipEnergy > this.energy) {
      tween(label).to(0.1, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
    }
    this.energy = shipEnergy;
    label.$i18nLabel.showPlain(shipEnergy);
    this.skillIds.forEach((skillId, index) => {
      this.skillIcon(index).$battleShipSkillIcon.setData({ teamId: side, id, skillId, shipEnergy });
    });
  }

  private showRobots(robots: NonNullable<BattleResult['reinforceDataArr1']>): void {
    // Otherwise robots of an earlier fight would go on changing icons that now show others.
    this.robotIcons.clear();
    for (const index of [0, 1]) {
      const robot = robots[index];
      const icon = this.ui[`_iconReinforce${this.side === 1 ? 'L' : 'R'}${index}`];
      // The icon's parent is the cell around it, so an unused place vanishes together with its
      // frame.
      icon.parent!.active = Boolean(robot);
      if (!robot) continue;
      this.load(icon.name, `mainScene/img/reinforce/icon/${robot.heroId}`);
      this.robotIcons.set(robot.id, icon);
    }
    this.showCoolDowns();
  }

  /** A robot that rests is grey. */
  showCoolDowns(): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    // A missing fight or cool-down counts as 0, and the call is made for rested robots too, so
    // that their icons get their colour back.
    for (const [id, icon] of this.robotIcons) GrayTool.grayNode(icon, (reader?.getReinforceCDById(id) ?? 0) > 0);
  }

  private skillIcon(index: number): Node {
    return this.ui[`_battleShipSkillIcon${this.side}_${index}`];
  }

  private load(name: string, path: string): void {
    AppMain.Invoke.Loader.loadSpriteFrame(path, this.ui[name].$Sprite);
  }
}

/*
 * Shows a combat tech with its power and skills, and lets the team on screen send it out or call
 * it back. `show` derives everything from the config tables, `carrierHelper` and `CurEmbattleMgr`,
 * so the row has no state that could go stale between two redraws. Both choices run through
 * `choose`, which stores the tech for the team and then sends the event that the rows listen to.
 * The layout below has to use the same node names as `show` and the touch handlers.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { carrierHelper } from '../../fleet/carrier/carrierHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideNodeEnum } from '../../foundation/guide/GuideNodeEnum';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import { button, dottedButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { isKept, showTeamBadge, showUseButton, teamBadge } from './teamBadge';

type Tech = 1 | 2 | 3 | 4 | 5;

/** A combat tech with its skills; sent out, it belongs to the shown team. */
export class battleCfgCarrierTech extends DataThor<{ tech: Tech }> {
  override start(): void {
    // Sent by `choose`. A row for another tech listens, too, since the team may just have given
    // that tech up for this one.
    Event.on(EventKeyEnum.motherShip_setTechId, this.updateUI, this);
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.updateUI, this);
    super.start();
  }

  protected override show({ tech }: { tech: Tech }): void {
    const { $ui } = this;
    const { Config, Loader } = AppMain.Invoke;
    const row = Config.get('mothership_tech')?.getRowFromColName('type', tech);
    Loader.loadSpriteFrame(`$bundleRes/public/iconEmbattle/openShipCfg/iconTech${tech}`, $ui._imgShip.$Sprite);
    $ui._labName.$i18nLabel.init(row?.name ?? '');
    $ui._labPower.$Label.string = powerOf(tech);
    // Ids of the skills in use: their icons are drawn at full opacity, those of the others at 90
    // of 255.
    const inUse = carrierHelper.skillsOf(tech).map(({ id }) => id);
    (row?.skills ?? []).forEach((id, index) => {
      const skill = Config.get('mothership_skill')?.getRowFromColName('id', id);
      const icon = $ui[`_imgSkill${index + 1}`];
      // The layout has nodes for two skills; a third one in the table finds no `_imgSkill3` and is
      // passed over.
      if (!icon) return;
      Loader.loadSpriteFrame(`ui/icon/${skill?.icon ?? 'skill'}`, icon.$Sprite);
      icon.opacity = inUse.includes(id) ? 255 : 90;
      // The reminder is bound to the id of the skill, so each of the two buttons has a dot of its
      // own.
      $ui[`_btnSkill${index + 1}`].$Reminder.refreshReminder(Kind.CarrierActiveOrSetingSkillSingle, id);
      $ui[`_labSkill${index + 1}`].$i18nLabel.init(skill?.name ?? '');
      $ui[`_txtSkill${index + 1}`].$i18nLabel.init(skill?.desc ?? '');
    });
    const user = CurEmbattleMgr.getQueueIdByTechId(tech);
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    $ui._closed.active = !carrierHelper.isOpen(tech);
    // Being closed goes first: a closed tech shows just the notice, even if the team has it. An
    // open one shows either the sortie or the way back. `_closed` must be set before these two
    // lines read it.
    $ui._btnSortie.active = !$ui._closed.active && !isOwn;
    $ui._btnBack.active = !$ui._closed.active && isOwn;
    showUseButton($ui._btnSortie, user);
    // A battle with one team passes 0, which hides the badge.
    showTeamBadge($ui, CurEmbattleMgr.getCurBattleQueueTotal() > 1 ? user : 0);
    GuideNodeMgr.addGuideNodeMap(GuideNodeEnum[`carrierAttack${tech}`], $ui._btnSortie);
  }

  _onBtnSkill1TouchEnd(): void {
    this.openSkills();
  }

  _onBtnSkill2TouchEnd(): void {
    this.openSkills();
  }

  /** Where they are activated, and taken into use. */
  private openSkills(): void {
    // Both skill buttons lead here, and the popup gets the tech, not the skill that was touched.
    openPopup('mainScene/prefabs/carrierPrefab/carrierPage/carrierTeamDetailSkillPrefab', this.content.tech);
  }

  _onBtnSortieTouchEnd(): void {
    // The order decides what the player sees: a tech kept by another team ends the tap silently,
    // and only then is a tech without skills in use refused with a message.
    if (isKept(CurEmbattleMgr.getQueueIdByTechId(this.content.tech))) return;
    if (!carrierHelper.skillsOf(this.content.tech).length) return TooltipText.i18nShow('5_battleCfgCarrier_1');
    this.choose(this.content.tech);
  }

  _onBtnBackTouchEnd(): void {
    this.choose(null);
  }

  /**
   * `null` calls the tech back. The value is stored before the event goes out, because the
   * listeners read it from `CurEmbattleMgr` while they redraw.
   */
  private choose(techId: number | null): void {
    CurEmbattleMgr.setCurBattleData_techId(CurEmbattleMgr.getCurEmbattleQueueId(), techId);
    Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 1, techId });
  }
}

/** What it adds to the fleet by itself. */
function powerOf(tech: Tech): number {
  const { Carrier, carrierData } = AppMain.Invoke;
  const { techList } = carrierData.getFleet();
  // The levels are 0 and the list holds this tech alone, so the captain, the ship and the other
  // techs add nothing to the figure.
  return Carrier.rules.powerOf({
    captainStep: 0,
    captainLv: 0,
    monthershipLv: 0,
    techList: { [tech]: techList[tech] },
  });
}

const way = { right: 14, bottom: 14, width: 124, height: 48 };

/**
 * The whole column is the button, and its name has to match `_onBtnSkill1TouchEnd` and
 * `_onBtnSkill2TouchEnd`. It reaches down to 38 + 86 = 124, just inside the row's 128.
 */
const skill = (index: number, left: number): Piece =>
  box(`_btnSkill${index}`, { left, top: 38, width: 248, height: 86, with: dottedButton }, [
    picture(`_imgSkill${index}`, '', { left: 0, top: 4, width: 26, height: 26, color: color.cyan }),
    text(`_labSkill${index}`, { size: 17, weight: 600, left: 34, top: 0, width: 210 }),
    text(`_txtSkill${index}`, {
      size: 16,
      left: 34,
      top: 22,
      width: 208,
      height: 64,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    redDot({ left: 16, top: -4 }),
  ]);

export default widget(battleCfgCarrierTech, 830, 128, [
  framed('ground', 'ui/row', whole),
  picture('_imgShip', '', { left: 10, width: 150, height: 90 }),
  text('_labName', { size: 21, bold: true, left: 176, top: 10, width: 250 }),
  row('power', { left: 432, top: 10, width: 240, height: 26, gap: 8, justify: 'start' }, [
    text('word', { key: '2_10111', size: 16, weight: 600, color: color.dim }),
    text('_labPower', { size: 20, bold: true }),
  ]),
  skill(1, 176),
  skill(2, 432),
  teamBadge({ right: 14, top: 14 }),
  button('_btnSortie', '3_battleCfgCarrier19', way),
  framed('_btnBack', 'ui/panelOn', way, [
    text('label', {
      key: '3_battleCfgCarrier20',
      size: 19,
      bold: true,
      left: 8,
      right: 8,
      align: 'center',
      color: color.cyan,
    }),
  ]),
  text('_closed', {
    key: '1_carrier_10048',
    size: 17,
    ...way,
    flow: 'fit',
    align: 'center',
    color: color.dim,
    active: false,
  }),
]);

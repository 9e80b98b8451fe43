/*
 * Lets the player take one supply before the next wave. At the start it asks the server for the
 * offer, then reads it from the player record and drops the crates in. A touch on a crate redraws
 * the row with the new choice; the button sends it, and after the reply the crates leave, the next
 * wave is started and the screen closes. The field pveSubType doubles as the lock: while it is 0,
 * neither a crate nor the button does anything.
 */
import { BattleInfoMgr } from '../../battle/BattleInfoMgr';
import { BattleSceneMapIdMgr } from '../../battle/BattleSceneMapIdMgr';
import { FortressWaves } from '../../battle/modes/FortressWaves';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, row, screen, text, whole } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import crate, { type OfferedSupply, pveFASelectSkillItem, supplyPicture } from './pveFASelectSkillItem';
import { pveFortHelper } from './pveFortHelper';

/**
 * How far above its place a crate starts, the seconds between two crates, and the seconds one
 * falls. The third crate sets off after 0.16 s and lands at 0.41 s.
 */
const [above, apart, fall] = [640, 0.08, 0.25];
/** Where the supplies on board stand. */
const board = { x: -314, y: -292, scale: 0.2 };

/** Before a wave one of a few supplies is taken on board. There is no way around the choice. */
export class pveFASelectSkill extends Thor {
  /** The corridor, from its offer until the choice. */
  private pveSubType = 0;
  /**
   * The supply picked so far; 0 means none, and keeps the button hidden.
   */
  private selectSkillId = 0;

  override start(): void {
    const { fortInfo } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '');
    const corridor = fortInfo?.pveSubType ?? 0;
    // The supply belongs to the wave still to be fought, so this takes the unfinished wave and not
    // the one in the map id.
    const wave = pveFortHelper.getNextFbId(corridor) ?? 0;
    const number = pveFortHelper.waveRow(wave)?.wave ?? 0;
    this.$ui._labWave.$i18nLabel.init('sorties_waveOf', [number, pveFortHelper.getMaxWave(wave)]);
    this.showBoard();
    // The reply itself is not used: offer looks the supplies up in the record under the same wave.
    pveFortHelper.getSkills({ pveType: corridor }, () => this.offer(corridor, wave));
  }

  private showBoard(): void {
    const { _labBoard, _board } = this.$ui;
    const supplies = pveFortHelper.supplies();
    _labBoard.active = supplies.length > 0;
    // The second pair of brackets matters: picture gives back a maker, and calling it yields the
    // node that addChild takes.
    for (const id of supplies) _board.addChild(picture('supply', supplyPicture(id), { width: 82, height: 64 })());
  }

  @isComponentValid
  private offer(corridor: number, wave: number): void {
    const { skillMap } = pveFortHelper.getPveFortData();
    const offer = skillMap?.[wave];
    if (!offer?.randSkill) {
      // The log names the level that is absent: the whole map, the entry of this wave, or the list
      // within the entry. No crates appear then, and the lock stays closed.
      const missing = !skillMap ? '' : !offer ? `[${wave}]` : `[${wave}].randSkill`;
      return logger.log(`----------------pveFortHelper.getPveFortData().skillMap${missing} is null.`);
    }
    // Opens the lock, now that there is something to choose from.
    this.pveSubType = corridor;
    this.showOffer(offer.randSkill);
    this.$ui._supplies.children.forEach((crate, index) => {
      // The place is remembered before the crate is moved up, since the fall has to end exactly
      // there.
      const { y } = crate;
      crate.y = y + above;
      const land = () => AppMain.Invoke.AudioMgr.playSound('crateDown');
      tween(crate)
        .delay(index * apart)
        .to(fall, { y }, 'cubicOut')
        .call(land)
        .start();
    });
  }

  private showOffer(ids: number[]): void {
    // Choosing again simply moves the mark. The whole row is filled anew, so the crate chosen
    // before learns that it no longer is; the fall from above is not repeated, as it belongs to
    // offer.
    const choose = (id: number) => {
      if (!this.pveSubType) return;
      this.selectSkillId = id;
      this.showOffer(ids);
    };
    const supplies = ids.map(
      (id): OfferedSupply => ({ id, isChosen: id === this.selectSkillId, choose: () => choose(id) }),
    );
    fillRows(this.$ui._supplies, crate, supplies);
    this.$ui._btnSelect.active = this.selectSkillId !== 0;
  }

  _onBtnSelectTouchEnd(): void {
    const { pveSubType: pveType, selectSkillId: skillId } = this;
    if (!pveType || !skillId) return;
    // The crates leave after the server has answered. By then selectSkill has also stopped the
    // timer that would have made the choice by itself.
    pveFortHelper.selectSkill({ pveType, skillId }, () => this.goOn());
  }

  /** The others fall out of the picture. The next wave comes to the stage by itself. */
  private async goOn(): Promise<void> {
    // Closes the lock first, so that a touch during the farewell can't change the choice or send
    // it twice.
    this.pveSubType = 0;
    this.$ui._btnSelect.active = false;
    for (const crate of this.$ui._supplies.children) {
      const isChosen = crate.getComponent(pveFASelectSkillItem)!.isChosen;
      // The chosen crate shrinks to a fifth on its way to the supplies on board, while the others
      // drop 640 below their places.
      tween(crate)
        .to(fall, isChosen ? board : { y: crate.y - above }, isChosen ? 'cubicOut' : 'cubicIn')
        .start();
    }
    // The screen stays up until challengeFort has resolved, and closes after that.
    await FortressWaves.challengeFort(BattleInfoMgr.getCurBattleSceneMapId() ?? '', '堡垒突击选择技能后，挑战');
    this.close();
  }
}

export default screen(pveFASelectSkill, [
  fill('shade', color.shade, { ...whole, opacity: 224, blocks: true }),
  box('_choice', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
    text('title', { key: '5_pveFASelectSkill_1', top: 22, width: 700, height: 46, size: 38, bold: true }),
    text('_labWave', { top: 68, width: 400, size: 19, weight: 600, color: color.cyan }),
    row('_supplies', { top: 150, width: 1040, height: 418, gap: 62, justify: 'center' }),
    text('_labBoard', {
      key: 'sorties_onBoard',
      left: 120,
      width: 150,
      bottom: 58,
      size: 18,
      color: color.dim,
      align: 'right',
    }),
    row('_board', { left: 284, bottom: 36, width: 200, height: 64, gap: 6 }),
    amberButton('_btnSelect', '5_pveFASelectSkill_2', { bottom: 36, width: 280, height: 72, size: 30, active: false }),
  ]),
]);

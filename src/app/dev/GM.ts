import { BattleData } from '../../battle/BattleData';
import { BattleMgr } from '../../battle/BattleMgr';
import { JumpManager } from '../../data/JumpManager';
import { assets } from '../../engine/assets/assets';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';

/** The developers' command panel. */
export class GM extends Thor {
  static override readonly className: string = 'GM';

  _onBtnGiveTouchEnd(): void {
    const [id, num = 1] = this.numbers('_editItem', '_editCount') ?? [];
    if (!id) return;
    AppMain.Invoke.Net.request('game.testHandler.giveItems', { items: [{ id, num }] }, ({ code, result }) => {
      if (code === 200) getItems.show({ getItemList: result.rewards });
    });
  }

  _onBtnPlayerTouchEnd(): void {
    const [level, vip] = this.numbers('_editLevel', '_editVip') ?? [];
    if (level === undefined && vip === undefined) return;
    AppMain.Invoke.Net.request('game.testHandler.setPlayer', { level, vip }, ({ code }) => {
      if (code === 200) TooltipText.i18nShow('dev_done');
    });
  }

  _onBtnJumpTouchEnd(): void {
    const target = this.$ui._editJump.$EditBox.string.trim();
    if (/^\d+$/.test(target)) {
      this.close();
      JumpManager.jump(target);
    } else if (assets.hasPrefab(target)) this.open(target);
    else TooltipText.i18nShow('dev_unknownScreen', [escapeText(target)]);
  }

  /** The stage goes straight to the end of the battle, as by the skip button. */
  _onBtnBattleTouchEnd(): void {
    if (!BattleMgr.isPlayingBattle()) {
      TooltipText.i18nShow('dev_noBattle');
      return;
    }
    this.close();
    Event.emit(EventKeyEnum.battle_skip);
  }

  /** A battle opens with the editor over it; over one that runs it opens at once. */
  _onBtnCameraTouchEnd(): void {
    const text = (name: string) => this.$ui[name].$EditBox.string.trim();
    BattleData.import3dCameraHeroId = text('_editHero');
    BattleData.import3dCameraAnimName = text('_editAnimation');
    BattleData.import3dCameraTechId = text('_editTech');
    BattleData.importCameraShipAni = text('_editShipAnimation');
    if (BattleMgr.isPlayingBattle()) this.open('testScene/prefabs/cfgSkillCameraEvent');
    else TooltipText.i18nShow('dev_nextBattle');
  }

  _onBtnListsTouchEnd(): void {
    this.open('testScene/prefabs/listDebug');
  }

  _onBtnPiecesTouchEnd(): void {
    this.open('testScene/prefabs/layoutPieces');
  }

  /** Not as a full screen: that would put the login screen away for good. */
  private open(path: string): void {
    this.close();
    AppMain.Invoke.Loader.loadPrefab(path, 'Canvas');
  }

  /** What stands in the boxes; nothing for an empty one. One that holds no number stops the command. */
  private numbers(...names: string[]): (number | undefined)[] | null {
    const texts = names.map((name) => this.$ui[name].$EditBox.string.trim());
    if (texts.every((text) => /^\d*$/.test(text))) return texts.map((text) => (text ? Number(text) : undefined));
    TooltipText.i18nShow('dev_badNumber');
    return null;
  }
}

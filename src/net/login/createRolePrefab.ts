import { sample } from 'es-toolkit';
import { assets } from '../../engine/assets/assets';
import { tween } from '../../engine/time/Tween';
import { EditEvent } from '../../engine/ui/EditBox';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { EnumLanguage } from '../../foundation/i18n/i18nMgr';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { personalHelper } from '../../guild/personalHelper';
import { channel } from '../../sdk/channels';

const plotTips = 'public/prefabs/plotTipsPrefab';
const allowedName = /^[\u4e00-\u9fa5·A-Za-z0-9]+$/;
const firstBattle = { threadId: 10001, id: 2 };
const lit = '#ffffff';
const unlit = '#3b4c5e';
const female = '1';
const male = '2';

/** Where a new player becomes a commander: a face and a name. */
export class createRolePrefab extends Thor {
  static override readonly className: string = 'createRolePrefab';

  /** The portrait; it stands for the gender and the flag, too. */
  private bust = female;
  /** The player typed: from then on the word filter has its say. */
  private isChanged = false;

  override start(): void {
    const { _editName } = this.$ui;
    _editName.on(EditEvent.changed, this.onNameChanged, this);
    // The first battle begins with it.
    if (assets.hasPrefab(plotTips)) assets.loadPrefab(plotTips).catch(() => {});
    this.choose(female);
    this.proposeName();
    AppMain.Invoke.AudioMgr.playSound('createRole');
  }

  _onBtnFemaleTouchEnd(): void {
    this.choose(female);
  }

  _onBtnMaleTouchEnd(): void {
    this.choose(male);
  }

  _onBtnDiceTouchEnd(): void {
    const { _imgDice } = this.$ui;
    this.proposeName();
    _imgDice.angle = 0;
    tween(_imgDice).to(0.3, { angle: -180 }, 'cubicOut').start();
  }

  _onBtnConfirmTouchEnd(): void {
    const nickname = this.$ui._editName.$EditBox.string;
    if (this.isChanged && AppMain.Invoke.SensitiveWordFilter.containsBadWords(nickname)) {
      TooltipText.i18nShow('6_creatorole_10001');
      return;
    }
    if (!allowedName.test(nickname)) {
      TooltipText.i18nShow('6_creatorole_10002');
      return;
    }
    const { bust } = this;
    personalHelper.modifyUserData({ nickname, gender: bust, flag: bust, bust }, this.onCreated, this);
  }

  private onNameChanged(): void {
    this.isChanged = true;
  }

  private proposeName(): void {
    this.$ui._editName.$EditBox.string = namePart('name1') + namePart('name2');
  }

  private choose(bust: string): void {
    this.bust = bust;
    const { _femaleOn, _maleOn, _imgFemale, _imgMale, _machineFemale, _machineMale } = this.$ui;
    _femaleOn.active = bust === female;
    _maleOn.active = bust === male;
    for (const [portrait, machine, id] of [
      [_imgFemale, _machineFemale, female],
      [_imgMale, _machineMale, male],
    ] as const) {
      const isChosen = id === bust;
      const scale = isChosen ? 1.04 : 0.96;
      tween(portrait)
        .to(0.2, { opacity: isChosen ? 255 : 120, scale }, 'cubicOut')
        .start();
      tween(machine).to(0.4, { scale }, 'cubicOut').start();
      machine.$Sprite.color = isChosen ? lit : unlit;
    }
  }

  @isComponentValid
  private onCreated(code: number): void {
    if (code !== 200) return;
    AppMain.Invoke.userData.getUserInfo().bCreateRole = 1;
    Event.emit(EventKeyEnum.CHANGE_USERINFO);
    GuideManager.startServerGuide();
    this.$ui._btnConfirm.$Button.interactable = false;
    tween(this.node)
      .to(1, { opacity: 0 })
      .delay(0.2)
      .call(() => {
        this.close();
        CurEmbattleMgr.goMainEmbattle(firstBattle);
      })
      .start();
    channel()?.reportNewRole?.();
  }
}

/** Half of a name by chance: Chinese for Chinese players, else English. */
function namePart(table: 'name1' | 'name2'): string {
  const { Config, i18n } = AppMain.Invoke;
  const column = i18n.getLanguage() === EnumLanguage.CN ? 'CN' : 'EN';
  const names: string[] = [];
  Config.forEachTable(table, (row) => {
    names.push(row.getValFromColName(column));
  });
  return sample(names) ?? '';
}

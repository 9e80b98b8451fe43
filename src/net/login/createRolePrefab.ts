/*
 * Lets a new player pick one of two portraits and a name, sends both to the server and leads over
 * to the first battle. Showing the unit comes first; once its skeleton is in, the formation screen
 * and the first fight are prepared behind the choice. Confirming checks the name, and the server's
 * answer starts the way out: a dark sheet covers everything, this screen closes beneath it and the
 * battle's formation opens. The chosen bust is the one state that the portraits and the request
 * share.
 */
import { sample } from 'es-toolkit';
import { captainName, isAllowedName, typedName } from '../../data/names';
import { shownUnitOf } from '../../data/shownUnit';
import { assets } from '../../engine/assets/assets';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { EditEvent } from '../../engine/ui/EditBox';
import { CurEmbattleMgr, formationScreen } from '../../formation/CurEmbattleMgr';
import { prepareFight } from '../../formation/prepareFight';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { EnumLanguage } from '../../foundation/i18n/i18nMgr';
import { amberButton, input } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { channel } from '../../sdk/channels';
import { personalHelper } from '../../social/profile/personalHelper';
import { air } from './hangarAir';

/** The story begins with it. */
const firstFight = { threadId: 10001, id: 2 };
const plotTips = 'public/prefabs/plotTipsPrefab';
/**
 * The ids are also the picture numbers of the two portraits and go to the server as strings, so
 * they have to match the numbers given to portrait below.
 */
const female = '1';
const male = '2';

/** Where a new player becomes a commander: a face and a name. */
export class createRolePrefab extends Thor {
  /** The portrait; it stands for the gender and the flag, too. */
  private bust = female;
  /** The player typed: from then on the word filter has its say. */
  private isChanged = false;

  /**
   * The box gets its first name from proposeName, so that a player can confirm without typing at
   * all.
   */
  override start(): void {
    const { _editName } = this.$ui;
    _editName.on(EditEvent.changed, this.onNameChanged, this);
    // The first battle begins with it.
    if (assets.hasPrefab(plotTips)) assets.loadPrefab(plotTips).catch(() => {});
    // This also sets off the preparation of the first fight, by way of the skeleton's callback.
    this.showUnit();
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
    // The last roll left the dice at -180; without this a second roll would have no way to turn.
    _imgDice.angle = 0;
    tween(_imgDice).to(0.3, { angle: -180 }, 'cubicOut').start();
  }

  /**
   * Both checks end in a hint and send nothing, so the player stays here and can mend the name.
   */
  _onBtnConfirmTouchEnd(): void {
    const nickname = typedName(this.$ui._editName.$EditBox.string);
    // A name that was only rolled skips the filter. The flag is never taken back: after any
    // typing, a rolled name is checked as well.
    if (this.isChanged && AppMain.Invoke.SensitiveWordFilter.containsBadWords(nickname)) {
      TooltipText.i18nShow('6_creatorole_10001');
      return;
    }
    if (!isAllowedName(nickname)) {
      TooltipText.i18nShow('6_creatorole_10002');
      return;
    }
    const { bust } = this;
    // One id fills three fields: with the second portrait, gender, flag and bust are all '2'.
    personalHelper.modifyUserData({ nickname, gender: bust, flag: bust, bust }, this.onCreated, this);
  }

  private onNameChanged(): void {
    this.isChanged = true;
  }

  /**
   * Overwrites whatever stands in the box, a typed name included. The halves are joined without a
   * space.
   */
  private proposeName(): void {
    this.$ui._editName.$EditBox.string = namePart('name1') + namePart('name2');
  }

  /**
   * Safe to call again with the same id: every state is set from the id, none is toggled.
   */
  private choose(bust: string): void {
    this.bust = bust;
    const { _femaleOn, _maleOn, _imgFemale, _imgMale } = this.$ui;
    _femaleOn.active = bust === female;
    _maleOn.active = bust === male;
    for (const [portrait, id] of [
      [_imgFemale, female],
      [_imgMale, male],
    ] as const) {
      // For choose('2') the male portrait goes to opacity 255 and scale 1.04, the female one to
      // 120 and 0.96.
      const isChosen = id === bust;
      const scale = isChosen ? 1.04 : 0.96;
      tween(portrait)
        .to(0.2, { opacity: isChosen ? 255 : 120, scale }, 'cubicOut')
        .start();
    }
  }

  /**
   * The answer comes from the server and may arrive when the screen is already gone, hence the
   * guard. Any code but 200 leaves the screen as it was, ready for another try.
   */
  @isComponentValid
  private onCreated(code: number): void {
    if (code !== 200) return;
    // Set before the event goes out, so that whoever listens already reads a user with a role.
    AppMain.Invoke.userData.getUserInfo().bCreateRole = 1;
    Event.emit(EventKeyEnum.CHANGE_USERINFO);
    GuideManager.startServerGuide();
    // The screen stays for another 1.2 seconds while it darkens; a second tap must not ask for the
    // role again.
    this.$ui._btnConfirm.$Button.interactable = false;
    this.leave();
    channel()?.reportNewRole?.();
  }

  /** The lights go out here, and on over the field. */
  private leave(): void {
    // A piece is a function that makes its node, hence the second pair of brackets. The sheet
    // blocks touches while it darkens.
    const night = fill('night', color.ink, { ...whole, opacity: 0, blocks: true })();
    // It hangs beside this screen and not inside it, so it outlives close() and can still fade
    // away over the field.
    this.node.parent!.addChild(night);
    tween(night)
      .to(1, { opacity: 255 })
      .delay(0.2)
      .call(() => {
        // By now nothing of the change can be seen. Touches are let through before the field
        // opens, so the player needn't wait for the last 0.3 seconds of the fade.
        this.close();
        night.blocksTouch = false;
        CurEmbattleMgr.goMainEmbattle(firstFight);
        tween(night)
          .to(0.3, { opacity: 0 }, 'sineOut')
          .call(() => night.destroy())
          .start();
      })
      .start();
  }

  /** While the player chooses a name. */
  private async prepareFirstFight(): Promise<void> {
    // The formation screen has to be there before the fight's data are set and prepared.
    await AppMain.Invoke.Loader.bringScreen(formationScreen, this.node);
    // On a slow line the fight itself has begun its formation by now, which would give way to this one.
    if (!this.isValid) return;
    CurEmbattleMgr.initEmbattleInfo(CurEmbattleMgr.paramOfStory(firstFight));
    await prepareFight(this.node);
  }

  /** The one that the new commander finds in the hangar. */
  private showUnit(): void {
    const { $Skeleton } = this.$ui._unit;
    // The unit is that of the female id whichever portrait is chosen later; choose() doesn't touch
    // it.
    const path = `$bundleBattle/spine/heroSpine/${shownUnitOf(female)}`;
    AppMain.Invoke.Loader.loadSpineSkeleton(path, $Skeleton, () => {
      $Skeleton.setAnimation(0, 'idle', true);
      slideIn(this.$ui._stand, { x: -60 });
      // Begun only after the unit has loaded, so that the heavier preparation doesn't hold up what
      // the player sees first. Nobody waits for its promise.
      void this.prepareFirstFight();
    });
  }
}

/** Half of a name by chance: Chinese for Chinese players, else English. */
function namePart(table: 'name1' | 'name2'): string {
  // An empty table gives an empty half instead of the word undefined, since sample finds nothing
  // there.
  const { Config, i18n } = AppMain.Invoke;
  const column = i18n.getLanguage() === EnumLanguage.CN ? 'CN' : 'EN';
  return sample(rowsOf(Config, table).map((row) => row[column])) ?? '';
}

/**
 * Names are derived from who: 'Male' gives _btnMale, _maleOn and _imgMale, which choose() and the
 * tap methods rely on.
 */
const portrait = (who: 'Female' | 'Male', bust: number): Piece =>
  framed(`_btn${who}`, 'ui/panelBig', { width: 300, height: 372, with: has(Button) }, [
    framed(`_${who.toLowerCase()}On`, 'ui/panelBigOn', { ...whole, active: false }),
    clipped('window', { left: 4, right: 4, top: 4, bottom: 4 }, [
      picture(`_img${who}`, `$bundleRes/public/userImageBust/${bust}`, {
        bottom: 0,
        width: 296,
        height: 364,
        anchorY: 0,
      }),
    ]),
  ]);

/** Where its feet stand, from the middle of the screen: on the lit floor of the picture behind. */
const spot = { centerX: -80, centerY: -246 };

/**
 * The fields of captainName are spread last into the name box, so they win over settings of the
 * same name before them.
 */
export default screen(
  createRolePrefab,
  [
    // The home screen lies beneath, and the picture may take a moment.
    fill('night', color.ink, whole),
    box('hangar', { centerX: -250 }, [
      picture('background', 'ui/bg/hangar', { width: 2200, height: 960 }),
      air([{ x: -80, y: -246, width: 620, height: 130 }]),
      box('_stand', spot, [box('_unit', { scale: 1.6, with: has(Skeleton) })]),
    ]),
    box('choice', { centerX: 270, width: 660, height: 720 }, [
      text('title', { key: 'ui_chooseCommander', size: 34, bold: true, top: 60, width: 640 }),
      row('portraits', { top: 124, width: 624, height: 372, gap: 24 }, [portrait('Female', 1), portrait('Male', 2)]),
      box('name', { bottom: 144, width: 400, height: 50 }, [
        input('_editName', { hint: 'ui_commanderName', left: 0, width: 336, height: 50, size: 22, ...captainName }),
        framed('_btnDice', 'ui/button', { right: 0, width: 56, height: 50, with: has(Button) }, [
          picture('_imgDice', 'ui/icon/dice', { width: 28, height: 28 }),
        ]),
      ]),
      amberButton('_btnConfirm', 'ui_takeCommand', { bottom: 68, width: 260, height: 56, size: 22 }),
    ]),
  ],
  { blocks: true },
);

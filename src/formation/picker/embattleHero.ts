/*
 * Draws one unit of the bench and turns a tap into a request to place it or take it off. show
 * fills the parts that depend on the unit, then showQueue marks its team; the latter also runs
 * alone whenever embattle_changeHeros arrives. The team number found there is kept in `queueId`,
 * on which the tap handler relies. The cell does not change the team itself but emits events for
 * that.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { SystemTool } from '../../foundation/SystemTool';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { starRow } from '../../units/pieces/starRow';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { EmbattleHeroInfo } from '../EmbattleParam';

const signs = '$bundleRes/public/preload/';
/** Where damage takes its place: below the tick. */
const aboveStars = { left: 4, right: 4, top: 28 };

/** A unit on the bench. */
export class embattleHero extends DataThor<EmbattleHeroInfo> {
  /** The team in which it stands, 0 for none. */
  private queueId = 0;

  get idAlias(): string | undefined {
    return this.data?.idAlias;
  }

  override start(): void {
    Event.on(EventKeyEnum.embattle_changeHeros, this.showQueue, this);
    super.start();
  }

  protected override show({ id, level, syncLevel, star, race, hpRate }: EmbattleHeroInfo): void {
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const idShown = SystemTool.getUrlParamValue('showHeroId') === '1' ? `(${id})` : '';
    $ui._lock.active = CurEmbattleMgr.isEmbattleLockHeroId(id);
    // The synced level wins unless it is 0: level 80 with syncLevel 120 reads `Lv.120` in the
    // synced colour, with syncLevel 0 it reads `Lv.80` in white. The id is added in brackets when
    // the URL asks for it.
    $ui._labLv.$Label.string = `Lv.${syncLevel || level}${idShown}`;
    $ui._labLv.$Label.color = syncLevel ? color.synced : '#ffffff';
    $ui._stars.$starsPrefab.setStar(star);
    Loader.loadSpriteFrame(`${signs}race/${race}`, $ui._imgRace.$Sprite);
    Loader.loadSpriteFrame(`${signs}cardMin/img_color_min_${Card.GetHeroColoreByStar(star)}`, $ui._imgColor.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBustMin/${Card.GetHeroResourceById(id)}`, $ui._imgBust.$Sprite);
    // Damage is shown in this one scene; elsewhere the bar and its percentage stay hidden although
    // they are filled.
    const keepsDamage = CurEmbattleMgr.getServerBattleSceneId() === BATTLE_SCENE.PVE_RIFT;
    $ui._hp.active = keepsDamage;
    $ui._labHp.active = keepsDamage;
    $ui._hp.$ProgressBar.progress = hpRate;
    // Rounded down and capped: 0.256 gives 25% and 1.2 gives 100%. A rate of 0.004 reads 0% though
    // the unit still counts as alive.
    $ui._labHp.$Label.string = `${Math.min(100, Math.floor(hpRate * 100))}%`;
    // The bar lies at the bottom, where the level normally stands, so the level has to make room.
    if (keepsDamage) $ui._labLv.$Widget.place = aboveStars;
    GrayTool.grayNode($ui._card, this.isDead);
    this.showQueue();
  }

  private get isDead(): boolean {
    // A unit without a known rate counts as unhurt.
    return (this.data?.hpRate ?? 1) <= 0;
  }

  private showQueue(): void {
    // The event can arrive before the cell has been given a unit.
    if (!this.data) return;
    const { _chosen, _chosenGround, _queue, _labQueue } = this.$ui;
    // A dead unit is shown as standing in no team, whatever the manager answers.
    this.queueId = this.isDead ? 0 : CurEmbattleMgr.getQueueByIdAlias(this.data.idAlias);
    _chosenGround.active = this.queueId > 0;
    // Set before the tick, which depends on it: team 2 of 3 gets the badge with its number, team 1
    // of 1 gets the tick. The lit ground goes with both.
    _queue.active = this.queueId > 0 && CurEmbattleMgr.getCurBattleQueueTotal() > 1;
    // Where there are several teams, the number of the one says it all.
    _chosen.active = this.queueId > 0 && !_queue.active;
    if (!_queue.active) return;
    _labQueue.$i18nLabel.init('3_embattleHeroSelect15', [this.queueId]);
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/battleQueue/bg_queue${this.queueId}`, _queue.$Sprite);
  }

  /**
   * The checks go from the strongest refusal down, and the first that fits ends the handler. A
   * dead unit is passed over in silence, a locked one or one in another team gets a tip, and one
   * in the current team is taken off.
   */
  _onImgTouchTouchEnd(): void {
    const { data: heroData, queueId } = this;
    if (!heroData || this.isDead) return;
    const { id, idAlias } = heroData;
    if (CurEmbattleMgr.isEmbattleLockHeroId(id)) return TooltipText.i18nShow('5_embattle_12');
    if (queueId && queueId !== CurEmbattleMgr.getCurEmbattleQueueId()) {
      return TooltipText.i18nShow('5_embattle_6', [`<LAN>${AppMain.Invoke.Card.GetNameById(id)}</LAN>`, queueId]);
    }
    if (queueId) {
      return Event.emit(EventKeyEnum.battle_del_mecha_by_idAlias, {
        idAlias,
        callChangeHeros: true,
        bHeroNullTip: true,
      });
    }
    // Has to follow the removal above: a unit standing in the team would itself be found here and
    // could not be taken off. At this point `queueId` is 0, so a hit concerns the same id or alias
    // placed by other means.
    if (CurEmbattleMgr.isExistHeroEmbattleHeroIdMap(id) || CurEmbattleMgr.isExistHeroEmbattleIdAliasMap(idAlias)) {
      return TooltipText.i18nShow('3_embattleHeroSelect16');
    }
    Event.emit(EventKeyEnum.battle_add_mecha_to_null_pos, { heroData, callChangeHeros: true });
  }
}

/**
 * No call here registers the tap: `_imgTouch` and `_onImgTouchTouchEnd` belong together by name,
 * so rename them together.
 */
export default widget(embattleHero, 98, 88, [
  box('_card', { ...whole }, [
    framed('ground', 'ui/panel', whole),
    framed('_chosenGround', 'ui/panelOn', { ...whole, active: false }),
    clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_imgColor', '', { top: 0, width: 96, height: 130 }),
      picture('_imgBust', '', { top: 0, width: 94, height: 118 }),
    ]),
    picture('foot', 'ui/benchFoot', { left: 2, right: 2, bottom: 2, height: 42 }),
    picture('_imgRace', '', { left: 4, top: 5, width: 24, height: 24 }),
    placed('_stars', starRow(15, 'center'), { bottom: 24 }),
    text('_labLv', {
      size: 17,
      bold: true,
      left: 4,
      right: 4,
      bottom: 2,
      align: 'center',
      outline: { color: color.shade, width: 3 },
    }),
    progressBar('_hp', { bottom: 2, width: 88, height: 18, tint: color.green, active: false }),
  ]),
  text('_labHp', { size: 16, bold: true, bottom: 1, width: 80, active: false }),
  picture('_chosen', 'ui/benchTick', { right: 0, top: 0, width: 34, height: 34, active: false }),
  picture('_queue', '', { top: 4, right: 2, width: 62, height: 22, active: false }, [
    text('_labQueue', { size: 16, bold: true, left: 4, right: 4, align: 'center' }),
  ]),
  picture('_lock', 'ui/lock', { width: 26, height: 30, active: false }),
  box('_imgTouch', { ...whole, with: has(Button) }),
]);

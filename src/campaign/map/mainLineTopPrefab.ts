/*
 * Fills the campaign's top bar: two camps with the player's renown, and either the space-time
 * gauge or the chapter name. updateUI redraws everything for a chapter and remembers it, so that a
 * later event can redraw the same one. A change of the wave alone goes through updateSpaceTime,
 * which plays a flare and then hands over to showAlarm. Both animations drive the same _flare
 * node, so each stops the running one before it starts its own.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import { highWave } from '../state/campaignDots';

const pictures = '$bundleRes/public/img/mainLine/';
const spaceTime = 'mainScene/prefabs/principalLinePrefab/principalLineSpaceTimePrefab';

/** What the camps of the chapter think of the player, and the space-time gauge. */
export class mainLineTopPrefab extends Thor {
  /**
   * The chapter last shown, kept for redrawing; undefined until updateUI has run, which then falls
   * back to the player's own.
   */
  private chapter: number | undefined;

  override start(): void {
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    // It may have been told before it showed for the first time.
    this.updateUI(this.chapter);
  }

  private onCampaign(command: CampaignCommand): void {
    // A change of the wave touches the gauge alone, while the other command redraws the whole bar
    // for the remembered chapter.
    if (command === 'updateSpaceTime') this.updateSpaceTime();
    if (command === 'updatePrincipalLineShopRight') this.updateUI(this.chapter);
  }

  /** Without a chapter it tells of the one where the player stands. */
  @isComponentValid
  updateUI(chapter?: number): void {
    const { MainLineManager, Config, mainLineData } = AppMain.Invoke;
    // The chapter is the first entry of the result. If the focused thread belongs to none, the
    // empty array makes it 0 and nothing throws.
    const [current = 0] = mainLineData.GetChapterLev(mainLineData.getFocus().threadId) ?? [];
    this.chapter = chapter ?? current;
    const { campMap = {} } = mainLineData.getMainLineInfo();
    const camps = MainLineManager.GetChapterCamps(this.chapter);
    // A chapter may have fewer than two camps; the missing entry is then undefined and showCamp
    // hides its frame.
    this.showCamp(1, camps[0], campMap);
    this.showCamp(2, camps[1], campMap);

    const { _btn_spaceTime, _chapter, _txt_chapter_name } = this.$ui;
    // The gauge depends on the player's own chapter, not on the one shown. With a setting of 4, a
    // player in chapter 3 sees the chapter name and one in chapter 4 the gauge; during a replay
    // the gauge shows in either case.
    const isOpen = mainLineData.getBackChapterState() || current >= MainLineManager.setting('open_wave_chapter');
    _btn_spaceTime.active = isOpen;
    _chapter.active = !isOpen;
    const name = Config.getRowAttr('principal_renown_chapter', 'chapter', this.chapter, 'chapter_name', true);
    _txt_chapter_name.$i18nLabel.init(name ?? '');
    this.showSpaceTime();
  }

  private showCamp(place: 1 | 2, camp: number | undefined, campMap: Record<string, number>): void {
    // Hides the frame for a camp of undefined or 0, and the return below keeps such a value out of
    // the picture path.
    this.$ui[`_node_camp${place}`].active = Boolean(camp);
    if (!camp) return;
    // A camp without an entry in campMap has renown 0. With 300 out of 1200 the bar stands at 300
    // / 1200 = 0.25; the maximum is the divisor and must not be 0.
    const [renown, most] = [campMap[camp] ?? 0, AppMain.Invoke.MainLineManager.GetPrincipalRenownMax()];
    const bar = this.$ui[`_img_progressMask${place}`];
    AppMain.Invoke.Loader.loadSpriteFrame(`${pictures}img_camp${camp}`, this.$ui[`_img_camp${place}`].$Sprite);
    this.$ui[`_txt_camp${place}`].$Label.string = `${inThousands(renown)}/${inThousands(most)}`;
    bar.$ProgressBar.progress = renown / most;
    // The coloured part is a child that must be named 'bar'. A camp without a colour of its own
    // gets cyan.
    (bar.getChildByName('bar') as Node & { $Sprite: { color: string } }).$Sprite.color =
      color.camps[camp] ?? color.cyan;
  }

  private showSpaceTime(): void {
    // A full redraw sets the figure by jumpTo, unlike updateSpaceTime, which assigns the value so
    // that the change can be seen.
    this.$ui._txt_spaceTime.$UpdateLabelValue.jumpTo(this.wave);
    this.showAlarm();
  }

  /** It was calmed: the figure counts there, and the clock flares up once. */
  private updateSpaceTime(): void {
    const { _txt_spaceTime, _flare } = this.$ui;
    // The command can arrive with the wave unchanged, for instance after a full redraw has already
    // shown it; then there is nothing to flare for.
    if (_txt_spaceTime.$UpdateLabelValue.value === this.wave) return;
    _txt_spaceTime.$UpdateLabelValue.value = this.wave;
    // The alarm's pulse runs forever, so it has to be stopped first or two tweens would pull at
    // the same opacity.
    tweens.stop(_flare);
    _flare.$Sprite.color = color.cyan;
    tween(_flare)
      .set({ opacity: 255, scale: 0.6 })
      .to(0.5, { opacity: 0, scale: 1.4 }, 'cubicOut')
      .call(() => this.showAlarm())
      .start();
  }

  /** Space-time that is out of joint pulses until it is calmed. */
  private showAlarm(): void {
    const { _txt_spaceTime, _flare } = this.$ui;
    // The threshold itself already counts as high, so a wave equal to highWave turns the figure
    // red and starts the pulse.
    const isHigh = this.wave >= highWave;
    _txt_spaceTime.$Label.color = isHigh ? color.red : color.text;
    tweens.stop(_flare);
    // A stopped tween leaves the flare wherever it was, perhaps half visible and enlarged. This
    // reset also makes it vanish when the wave is no longer high.
    Object.assign(_flare, { opacity: 0, scale: 1 });
    if (!isHigh) return;
    _flare.$Sprite.color = color.red;
    // Each round climbs to opacity 200 and sinks to 40, not to 0, so the glow never quite goes out
    // between beats.
    tween(_flare).to(0.8, { opacity: 200 }, 'sineInOut').to(0.8, { opacity: 40 }, 'sineInOut').forever().start();
  }

  private get wave(): number {
    // Read from the campaign data at each use, with a missing value as 0, so no copy here can fall
    // behind.
    return AppMain.Invoke.mainLineData.getMainLineInfo().waveValue ?? 0;
  }

  _onBtn_spaceTimeTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(spaceTime, 'Canvas');
  }
}

/**
 * showCamp builds the same names from the same two places, so a change to a name here must be made
 * there as well.
 */
const camp = (place: 1 | 2): Piece =>
  framed(`_node_camp${place}`, 'ui/panel', { width: 200, height: 48 }, [
    picture(`_img_camp${place}`, '', { left: 8, width: 36, height: 36 }),
    text(`_txt_camp${place}`, { right: 12, top: 5, width: 130, size: 18, bold: true }),
    progressBar(`_img_progressMask${place}`, { left: 52, bottom: 9, width: 136, height: 8 }),
  ]);

/**
 * Passed as the frame's with option, so it gets the finished node and adds the button and the
 * reminder to it.
 */
const gauge = (node: Node) => {
  has(Button)(node);
  node.addComponent(Reminder).refreshReminder(ReminderProfessionType.PRINCIPALBACKCHAPTERSPACETIME);
};

/**
 * All four parts with their gaps would take 200 + 200 + 190 + 230 + 24 = 844, more than the 800
 * given. They fit because updateUI shows either the gauge, for 606, or the chapter name, for 646.
 */
export default widget(mainLineTopPrefab, 800, 48, [
  row('parts', { ...whole, gap: 8 }, [
    camp(1),
    camp(2),
    framed('_btn_spaceTime', 'ui/panel', { width: 190, height: 48, with: gauge }, [
      picture('_flare', 'ui/glow', { left: -12, width: 72, height: 72, opacity: 0 }),
      picture('icon', 'ui/icon/time', { left: 10, width: 28, height: 28, color: color.cyan }),
      text('label', {
        key: '1_reversi_10001',
        left: 46,
        width: 92,
        height: 42,
        size: 16,
        flow: 'fit',
        color: color.dim,
      }),
      text('_txt_spaceTime', { right: 12, width: 44, size: 20, bold: true, with: has(UpdateLabelValue) }),
      redDot(),
    ]),
    framed('_chapter', 'ui/panel', { width: 230, height: 48 }, [
      text('_txt_chapter_name', { left: 14, right: 14, size: 19, bold: true, align: 'center' }),
    ]),
  ]),
]);

/**
 * Adds the class to the engine's map of component names. This exists for the type checker only and
 * leaves nothing behind at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineTopPrefab: mainLineTopPrefab;
  }
}

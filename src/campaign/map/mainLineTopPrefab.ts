import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { highWave } from '../state/campaignDots';

const pictures = '$bundleRes/public/img/mainLine/';
const spaceTime = 'mainScene/prefabs/principalLinePrefab/principalLineSpaceTimePrefab';

/** What the camps of the chapter think of the player, and the space-time gauge. */
export class mainLineTopPrefab extends Thor {
  static override readonly className: string = 'mainLineTopPrefab';

  private chapter: number | undefined;

  override start(): void {
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    // It may have been told before it showed for the first time.
    this.updateUI(this.chapter);
  }

  private onCampaign(command: CampaignCommand): void {
    if (command === 'updateSpaceTime') this.updateSpaceTime();
    if (command === 'updatePrincipalLineShopRight') this.updateUI(this.chapter);
  }

  /** Without a chapter it tells of the one where the player stands. */
  @isComponentValid
  updateUI(chapter?: number): void {
    const { MainLineManager, Config, mainLineData } = AppMain.Invoke;
    const [current = 0] = mainLineData.GetChapterLev(mainLineData.getFocus().threadId) ?? [];
    this.chapter = chapter ?? current;
    const { campMap = {} } = mainLineData.getMainLineInfo();
    const camps = MainLineManager.GetChapterCamps(this.chapter);
    this.showCamp(1, camps[0], campMap);
    this.showCamp(2, camps[1], campMap);

    const { _btn_spaceTime, _chapter, _txt_chapter_name } = this.$ui;
    const isOpen = mainLineData.getBackChapterState() || current >= MainLineManager.setting('open_wave_chapter');
    _btn_spaceTime.active = isOpen;
    _chapter.active = !isOpen;
    const name = Config.getRowAttr('principal_renown_chapter', 'chapter', this.chapter, 'chapter_name', true);
    _txt_chapter_name.$i18nLabel.init(name ?? '');
    this.showSpaceTime();
  }

  private showCamp(place: 1 | 2, camp: number | undefined, campMap: Record<string, number>): void {
    this.$ui[`_node_camp${place}`].active = Boolean(camp);
    if (!camp) return;
    const [renown, most] = [campMap[camp] ?? 0, AppMain.Invoke.MainLineManager.GetPrincipalRenownMax()];
    const bar = this.$ui[`_img_progressMask${place}`];
    AppMain.Invoke.Loader.loadSpriteFrame(`${pictures}img_camp${camp}`, this.$ui[`_img_camp${place}`].$Sprite);
    this.$ui[`_txt_camp${place}`].$Label.string = `${renown}/${most}`;
    bar.$ProgressBar.progress = renown / most;
    (bar.getChildByName('bar') as Node & { $Sprite: { color: string } }).$Sprite.color =
      color.camps[camp] ?? color.cyan;
  }

  private showSpaceTime(): void {
    this.$ui._txt_spaceTime.$UpdateLabelValue.jumpTo(this.wave);
    this.showAlarm();
  }

  /** It was calmed: the figure counts there, and the clock flares up once. */
  private updateSpaceTime(): void {
    const { _txt_spaceTime, _flare } = this.$ui;
    if (_txt_spaceTime.$UpdateLabelValue.value === this.wave) return;
    _txt_spaceTime.$UpdateLabelValue.value = this.wave;
    tweens.stop(_flare);
    _flare.$Sprite.color = color.cyan;
    tween<Node>(_flare)
      .set({ opacity: 255, scale: 0.6 })
      .to(0.5, { opacity: 0, scale: 1.4 }, 'cubicOut')
      .call(() => this.showAlarm())
      .start();
  }

  /** Space-time that is out of joint pulses until it is calmed. */
  private showAlarm(): void {
    const { _txt_spaceTime, _flare } = this.$ui;
    const isHigh = this.wave >= highWave;
    _txt_spaceTime.$Label.color = isHigh ? color.red : color.text;
    tweens.stop(_flare);
    Object.assign(_flare, { opacity: 0, scale: 1 });
    if (!isHigh) return;
    _flare.$Sprite.color = color.red;
    tween<Node>(_flare).to(0.8, { opacity: 200 }, 'sineInOut').to(0.8, { opacity: 40 }, 'sineInOut').forever().start();
  }

  private get wave(): number {
    return AppMain.Invoke.mainLineData.getMainLineInfo().waveValue ?? 0;
  }

  _onBtn_spaceTimeTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(spaceTime, 'Canvas');
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineTopPrefab: mainLineTopPrefab;
  }
}

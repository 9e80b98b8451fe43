import { assets } from '../../engine/assets/assets';
import { device } from '../../engine/device';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import '../../foundation/i18n/compiled';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, screen, text } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { netHelper } from '../../net/connection/netHelper';
import { bringFeatures } from '../../net/features';
import { restart } from '../../sdk/restart';
import { fetchLetters } from '../fonts';
import { keepFirstUnit, runLoadingChain } from './loadingChain';
import './loadingTips';

const retryMessageSeconds = 4;
const restartAfter = 3300;

/** The screen from the first picture to the login: one step after the other, each with its tip and its share of the bar. */
export class loadGamePrefab extends Thor {
  manifestUrl = 'project.manifest';
  /** Every tip shown, for the error log. */
  tipStrs = '';

  /** Touched when an update failed and shall be tried again. */
  onRetryHot: () => void = () => {};

  /** What nobody waits for. */
  private theRest: Promise<void> | undefined;

  override onLoad(): void {
    i18nMgr.addCodeLanguageCfg();
  }

  override start(): void {
    this.scheduleOnce(() => void this.run(), 0.03);
  }

  @isComponentValid
  setTip(tip: string): void {
    this.tipStrs += `[${tip}], `;
    // A step that has succeeded gives way to the next one at once.
    if (tip === 'LOAD_SUCC' || !tip.endsWith('_SUCC')) this.$ui._labTip.$i18nLabel.init(tip);
  }

  @isComponentValid
  setLoadMainSceneProgress(fraction: number, hot = false): void {
    const { _progressBar, _labProgress, _labProgressTitle } = this.$ui;
    _progressBar.$ProgressBar.progress = fraction;
    _labProgress.$Label.string = `${Math.floor(100 * fraction + 1e-9)}%`;
    _labProgressTitle.$i18nLabel.init(hot ? 'cnInt_gameLoad4' : 'cnInt_gameLoad2');
  }

  /** Moves the bar inside a step's range; it never goes back and keeps the last hundredth for the step's success. */
  setResLoadProgress(from: number, to: number, last: number, finished: number, total: number): number {
    const most = to - 0.01;
    const reached = from + (total > 0 ? finished / total : 0) * (most - from);
    const shown = Math.max(last, Math.min(most, Math.max(from, reached)));
    this.setLoadMainSceneProgress(shown);
    return shown;
  }

  showHotRetry(show: boolean): void {
    this.$ui._btnReHot.active = show;
  }

  _onBtnReHotTouchEnd(): void {
    this.showHotRetry(false);
    this.onRetryHot();
  }

  async run(): Promise<void> {
    const loading = this.load();
    // On a slow line music would keep the first tap waiting.
    if (device.kind !== 'native') AppMain.Invoke.AudioMgr.loadMusicAfter(loading.then(() => this.theRest));
    await loading;
  }

  private async load(): Promise<void> {
    try {
      await runLoadingChain(this);
    } catch (error) {
      this.fail(error);
      return;
    }
    this.setTip('LOAD_SUCC');
    this.setLoadMainSceneProgress(1);
    Event.emit(EventKeyEnum.loadGameSucc);
    const scene = this.node.parent!;
    this.close();
    // First of all the login screen is drawn.
    const isDrawn = new Promise<void>((resolve) => tween(scene).delay(0.05).call(resolve).start());
    this.theRest = isDrawn.then(fetchTheRest);
  }

  private fail(error: unknown): void {
    // The error log keeps the first text alone.
    logger.error(`load game, tipStrs: ${this.tipStrs}, err->${error instanceof Error ? error.message : error}`);
    TooltipText.i18nShow('cnInt_retryLogin', [], retryMessageSeconds);
    // It stays when the toast is gone: a page waits for its server before it starts anew.
    this.$ui._labTip.$i18nLabel.init('cnInt_retryLogin');
    setTimeout(restart, restartAfter);
  }
}

/** While the login screen shows: no other screen has to wait for its letters any more, nor for its code. */
async function fetchTheRest(): Promise<void> {
  // What can't come now, the login asks for again.
  await bringFeatures().catch(() => {});
  // Whoever is in haste is let in first.
  await netHelper.entering;
  keepFirstUnit();
  fetchLetters(i18nMgr.getKeys());
  await Viewport3D.fetchCode().catch(() => {});
  await assets.fetchCode();
}

const bandHeight = 190;
const half = { width: 440, height: 20 };
const notice = (n: number) => ({ key: `cnInt_gameInfo${n}`, size: 16, color: color.dim });

/** A band at the foot of the login picture. The page shows the same bar at the same place until the game runs. */
export default screen(loadGamePrefab, [
  fill('band', color.ink, { left: 0, right: 0, bottom: 0, height: bandHeight, opacity: 230 }),
  fill('edge', color.line, { left: 0, right: 0, bottom: bandHeight, height: 1 }),
  box('loading', { bottom: 102, width: 900, height: 70 }, [
    text('_labProgressTitle', { key: 'cnInt_gameLoad1', size: 18, left: 0, top: 0 }),
    text('_labProgress', { text: '0%', size: 20, bold: true, right: 0, top: 0 }),
    progressBar('_progressBar', { left: 0, right: 0, top: 30, height: 8 }),
    text('_labTip', { size: 16, color: color.cyan, left: 0, top: 46, width: 900 }),
  ]),
  box('notice', { bottom: 14, width: 900, height: 72 }, [
    text('title', { ...notice(1), weight: 600, left: 0, top: 0 }),
    text('line1', { ...notice(2), ...half, left: 0, top: 24 }),
    text('line2', { ...notice(3), ...half, left: 460, top: 24 }),
    text('line3', { ...notice(4), ...half, left: 0, top: 46 }),
    text('line4', { ...notice(5), ...half, left: 460, top: 46 }),
  ]),
  button('_btnReHot', 'cnInt_hotFailRetry', { bottom: bandHeight + 16, width: 320, active: false }),
]);

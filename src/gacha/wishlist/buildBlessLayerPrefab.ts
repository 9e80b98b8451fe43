/*
 * Shows the rules of the blessing and the player's own progress, and lays out the popup for it.
 * Everything is read once when the popup starts, so changes made while it is open do not appear.
 */
import { AppMain } from '../../foundation/AppMain';
import { popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { isResetByWishes, plusRow } from '../blessing';
import { ownBlessing } from '../build/buildSeniorPrefab';
import { buildHelper } from '../buildHelper';

/** What a blessing is, and how far the player's own has come. */
export class buildBlessLayerPrefab extends Thor {
  override start(): void {
    const { _reset, _day, _leftTime, _persent, _progressBar } = this.$ui;
    const { Config } = AppMain.Invoke;
    const { progress, span, remaining } = ownBlessing();
    // One number serves twice: as the figure in the reset text and as the goal of the login days.
    const saved = plusRow(Config).summonplus_extrasave;
    const loginDay = buildHelper.getLoginDay();
    // The login day decides whether the text says that wishes reset the blessing or keep it.
    _reset.$i18nLabel.init(isResetByWishes(Config, loginDay) ? 'ui_wishResetsBlessing' : 'ui_wishKeepsBlessing', [
      saved,
    ]);
    _day.$i18nLabel.init('4_wish54', [`${loginDay}/${saved}`]);
    _leftTime.$i18nLabel.init('summon_bless_remain', [remaining]);
    _persent.$Label.string = `${progress}/${span}`;
    // 30 of 120 fills a quarter of the bar. A span of 0 leaves it empty instead of dividing by
    // zero.
    _progressBar.$ProgressBar.progress = span ? progress / span : 0;
  }
}

const value = { left: 0, right: 0, size: 19, color: color.dim };

export default screen(buildBlessLayerPrefab, [
  popup('ui_blessing', { width: 560, height: 356 }, [
    text('rule', { key: '4_wish53', ...value, top: 0, height: 78, flow: 'fit', valign: 'top', color: color.text }),
    text('_reset', { ...value, top: 88, height: 52, flow: 'fit', valign: 'top', color: color.amber }),
    text('_day', { ...value, top: 150 }),
    text('_leftTime', { ...value, top: 180 }),
    text('_persent', { ...value, bottom: 18, bold: true, align: 'right', color: color.amber }),
    progressBar('_progressBar', { left: 0, bottom: 0, width: 512, height: 10, tint: color.amber }),
  ]),
]);

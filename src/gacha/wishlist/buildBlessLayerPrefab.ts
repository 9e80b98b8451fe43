import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { plusRow } from '../blessing';
import { ownBlessing } from '../build/buildSeniorPrefab';
import { buildHelper } from '../buildHelper';

/** What a blessing is, and how far the player's own has come. */
export class buildBlessLayerPrefab extends Thor {
  static override readonly className: string = 'buildBlessLayerPrefab';

  override start(): void {
    const { _day, _leftTime, _persent, _progressBar } = this.$ui;
    const { progress, span, remaining } = ownBlessing();
    const saved = plusRow(AppMain.Invoke.Config).getValFromColName('summonplus_extrasave');
    _day.$i18nLabel.init('4_wish54', [`${buildHelper.getLoginDay()}/${saved}`]);
    _leftTime.$i18nLabel.init('summon_bless_remain', [remaining]);
    _persent.$Label.string = `${progress} / ${span}`;
    _progressBar.$ProgressBar.progress = span ? progress / span : 0;
  }
}

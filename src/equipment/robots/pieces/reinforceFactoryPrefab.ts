import { tween, tweens } from '../../../engine/time/Tween';
import { numberIn } from '../../../foundation/config/Tables';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { reinforceHelper } from '../reinforceHelper';

const percent = (tenThousandths: number) => Math.floor(tenThousandths / 100);

/** The industry that stands behind the robots: its level, how far the next one is, and what it gives to all of them. */
export class reinforceFactoryPrefab extends Thor {
  static override readonly className: string = 'reinforceFactoryPrefab';

  private level = 0;

  override start(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { industryLevel, industryExp } = reinforceHelper.getReinforceData();
    const { _industryLev, _progressBar, _progressLb, _decripLb } = this.$ui;
    const { nowData, nextData } = reinforceHelper.getWreinforce_levData(industryLevel);
    const { nowData: before } = reinforceHelper.getWreinforce_levData(industryLevel - 1);
    const [gained, span] = [industryExp - numberIn(before, 'maxexp'), numberIn(nowData, 'maxexp_c')];
    const progress = span ? Math.min(1, gained / span) : 1;
    _industryLev.$Label.string = String(industryLevel);
    _progressLb.$Label.string = `${gained} / ${span}`;
    const bonus = percent(numberIn(nowData, 'dam_up_per'));
    if (nextData) _decripLb.$i18nLabel.init('4_reinforce10', [bonus, percent(numberIn(nextData, 'dam_up_per'))]);
    else _decripLb.$i18nLabel.init('4_reinforce11', [bonus]);
    tweens.stop(_progressBar);
    // A new level begins at its left end.
    if (this.level === industryLevel) tween(_progressBar.$ProgressBar).bind(_progressBar).to(0.4, { progress }).start();
    else _progressBar.$ProgressBar.progress = progress;
    this.level = industryLevel;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    reinforceFactoryPrefab: reinforceFactoryPrefab;
  }
}

import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { EffectEntry } from './carrierIconTacticsEffect';
import { effectPicture, effectWords } from './tacticsDeeds';

/** What an effect of a tactic does, and what the next one will. */
export class carrierTacticsDetailsPrefab extends DataThor<EffectEntry> {
  static override readonly className: string = 'carrierTacticsDetailsPrefab';

  protected override show({ skill }: EffectEntry): void {
    const { $ui } = this;
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(effectPicture(skill), $ui._icon.$Sprite);
    $ui._name.$i18nLabel.init(Config.getRowAttr('tactics_skill', 'id', skill, 'name') ?? '');
    $ui._effect.$i18nLabel.init(...effectWords(skill));
    const from = Config.getRowAttr('tactics_skill', 'id', skill + 1, 'skill_lev', true);
    $ui._next.active = Boolean(from);
    if (!from) return;
    $ui._nextEffect.$i18nLabel.init(...effectWords(skill + 1));
    $ui._nextLevel.$i18nLabel.init('1_tactics_10006', [from]);
  }
}

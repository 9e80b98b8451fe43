import { assemblyHelper } from '../../fleet/assembly/assemblyHelper';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import type { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../power/HeroCalculator';
import { screens } from '../unitPages';

/** A unit may give up its levels or its stars for what they have cost: what speaks against it, and the popup that asks. */

/** Only who has a second one as high can take one apart. */
export function askStarReset(hero: HeroRecord): void {
  if (isNeededAsItIs(hero)) return;
  const alike = AppMain.Invoke.heroData.getDatasById(hero.id).filter(({ star }) => star >= 6);
  if (alike.length < 2) return TooltipText.i18nShow('massproduce_initial_tips');
  openPreview(screens.starReset, hero, { _freeTime: settings().reset_free_chance[0], type: 1 });
}

/** The popup opens only if the screen that asks is still there by then. */
export function askLevelReset(hero: HeroRecord, screen: Thor): void {
  if (isNeededAsItIs(hero)) return;
  if (hero.level <= 1) return TooltipText.i18nShow('6_torvik_10022');
  assemblyHelper.getList((freeTime) => {
    if (!screen.isValid) return;
    const free = { freeTime, _freeTime: settings().reset_free_chance[0], level: settings().reset_free_limit[0] };
    openPreview(screens.levelReset, hero, { ...free, type: 0 });
  });
}

/** The sync centre lifts it, or lives on its level: says so. */
function isNeededAsItIs(hero: HeroRecord): boolean {
  const carriesSync = !cardHelper.rules().breachStandsWithout(hero);
  if (hero.syncLevel) TooltipText.i18nShow('6_torvik_10024');
  else if (carriesSync) TooltipText.i18nShow('code_626');
  return hero.syncLevel > 0 || carriesSync;
}

function openPreview(path: string, hero: HeroRecord, options: object): void {
  type Preview = Thor & { init(hero: HeroRecord, options: object): void };
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => node.getComponent<Preview>('Thor')?.init(hero, options));
}

const settings = () => settingsOf(AppMain.Invoke.Config, 'massProduceConfig');

import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { currentAdventure, enemies } from './adventureState';
import { dayOf, gradeOn, grades, guardsDown, moraleOf } from './board';
import { bar } from './gradeBar';

/** How far the guild is, and how many boxes that would bring today. */
export class guildAdventureMapInfoMiniPrefab extends Thor {
  static override readonly className: string = 'guildAdventureMapInfoMiniPrefab';

  updateUI(): void {
    const adventure = currentAdventure();
    if (!adventure) return;
    const { $ui } = this;
    const all = enemies();
    const until = adventure.clearedAt || AppMain.Invoke.userData.getServerTime();
    const day = dayOf(adventure.startTime, until);
    $ui._labGuards.$Label.string = `${guardsDown(all, adventure.hits)} / 3`;
    $ui._labMorale.$Label.string = `+${moraleOf(all, adventure.hits)}%`;
    $ui._labDay.$i18nLabel.init('guild_raidDay', [Math.min(7, day)]);
    const grade = gradeOn(day);
    for (const [index, one] of grades.entries()) $ui[`_grade${index}`].opacity = one === grade ? 255 : 120;
    const passed = (until - adventure.startTime) / (7 * 24 * 3_600_000);
    $ui._hand.$Widget.place = { ...$ui._hand.$Widget.place, left: bar.left + Math.min(1, passed) * bar.width - 2 };
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureMapInfoMiniPrefab: guildAdventureMapInfoMiniPrefab;
  }
}

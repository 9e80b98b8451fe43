import type { Node } from '../../engine/node/Node';
import { color } from '../../foundation/layout/look';
import { fill } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { currentAdventure, enemies, today } from './adventureState';
import { gradeOn, grades, isDown, isGuard, isOpen, isRelic, isSeen } from './board';
import { squareOnScreen } from './squares';

/** Of the large map. */
const scale = 0.52;

/** The whole map at a glance, and how the expedition goes. */
export class guildAdventureMiniMapPrefab extends Thor {
  static override readonly className: string = 'guildAdventureMiniMapPrefab';

  override start(): void {
    const adventure = currentAdventure();
    if (!adventure) return;
    const { $ui } = this;
    const { hits } = adventure;
    const all = enemies();
    for (const enemy of all) {
      const { x, y } = squareOnScreen(enemy.xy);
      const size = isRelic(enemy) ? 26 : isGuard(enemy) ? 20 : 13;
      const isKnown = isOpen(all, hits, enemy) || isSeen(all, hits, enemy.xy);
      const tint = isDown(hits, enemy) ? color.cyan : isKnown ? color.amber : '#5a6b7a';
      const place = { centerX: x * scale, centerY: y * scale, width: size, height: size, angle: 45 };
      ($ui._spots as Node).addChild(fill('spot', tint, place)());
    }
    const grade = gradeOn(today(adventure));
    for (const [index, { days, boxes }] of grades.entries()) {
      const isNow = !adventure.clearedAt && grades[index] === grade;
      $ui[`_labGrade${index}`].$i18nLabel.init('6_guildAdventure_10009', [days, boxes]);
      $ui[`_labGrade${index}`].$Label.color = isNow ? color.text : color.dim;
    }
  }
}

/*
 * Shows a small copy of the map in a popup, with one coloured spot per enemy, a legend and the
 * list of grades. start draws it once from the adventure as it is at that moment; nothing updates
 * it while it stays open. Positions come from the same squareOnScreen as on the large map, reduced
 * by scale, so both show the same arrangement. The layout makes one label per grade, which start
 * fills by index.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { currentAdventure, enemies, today } from './adventureState';
import { gradeOn, grades, isDown, isGuard, isOpen, isRelic, isSeen } from './board';
import { squareOnScreen } from './squares';

/** Compared with the large map. */
const scale = 0.52;

/** The whole map at a glance, and how the adventure goes. */
export class guildAdventureMiniMapPrefab extends Thor {
  override start(): void {
    const adventure = currentAdventure();
    // Without an adventure the board stays without spots and the grade labels without their text.
    if (!adventure) return;
    const { $ui } = this;
    const { hits } = adventure;
    const all = enemies();
    for (const enemy of all) {
      const { x, y } = squareOnScreen(enemy.xy);
      // Sizes rank the enemies: the relic 26, guards 20, the others 13.
      const size = isRelic(enemy) ? 26 : isGuard(enemy) ? 20 : 13;
      // Known are those that can be fought and those whose square is already free of clouds.
      const isKnown = isOpen(all, hits, enemy) || isSeen(all, hits, enemy.xy);
      // The order counts: a beaten enemy is cyan even if it is known too. The three tints have to
      // match those of the legend below.
      const tint = isDown(hits, enemy) ? color.cyan : isKnown ? color.amber : '#5a6b7a';
      // A spot at 100, -50 on the large map lands at 52, -26. The board follows the same scale:
      // 1100 by 720 becomes 572 by 374.
      const place = { centerX: x * scale, centerY: y * scale, width: size, height: size, angle: 45 };
      // fill gives a piece, and calling it builds the node that can be added.
      $ui._spots.addChild(fill('spot', tint, place)());
    }
    const grade = gradeOn(today(adventure));
    for (const [index, { days, boxes }] of grades.entries()) {
      // Once the adventure is cleared no grade counts as the present one, and all are dimmed.
      const isNow = !adventure.clearedAt && grades[index] === grade;
      $ui[`_labGrade${index}`].$i18nLabel.init('6_guildAdventure_10009', [days, boxes]);
      $ui[`_labGrade${index}`].$Label.color = isNow ? color.text : color.dim;
    }
  }
}

/**
 * The key serves as the box's name and as the text beside the spot.
 */
const legend = (key: string, tint: string, left: number): Piece =>
  box(key, { left, bottom: 0, width: 150, height: 30 }, [
    fill('spot', tint, { left: 4, width: 12, height: 12, angle: 45 }),
    text('name', { key, left: 28, width: 122, size: 17, color: color.dim }),
  ]);

const side = { right: 0, width: 340, align: 'left' } as const;

/**
 * The rows of grades are 56 apart: index 0 has its label at 180, index 1 at 236. The name sits 6
 * lower than the label beside it.
 */
export default screen(guildAdventureMiniMapPrefab, [
  popup('9_guild_25', { width: 1000, height: 540 }, [
    box('map', { left: 0, top: 0, width: 590, height: 400 }, [
      picture('board', 'ui/guild/board', { width: 572, height: 374, opacity: 120 }),
      box('_spots', { width: 572, height: 374 }),
    ]),
    legend('6_guildAdventure_10004', color.cyan, 20),
    legend('6_guildAdventure_10005', color.amber, 190),
    legend('6_guildAdventure_10006', '#5a6b7a', 360),
    text('rule', { ...side, key: '6_guildAdventure_10001', top: 0, height: 96, size: 18, flow: 'fit', valign: 'top' }),
    text('sooner', {
      ...side,
      key: '6_guildAdventure_10007',
      top: 116,
      height: 50,
      size: 17,
      flow: 'fit',
      valign: 'top',
      color: color.dim,
    }),
    ...grades.flatMap(({ name }, index) => [
      text(`grade${index}`, {
        text: name,
        left: 612,
        top: 186 + index * 56,
        width: 60,
        size: 24,
        bold: true,
        color: color.amber,
      }),
      text(`_labGrade${index}`, {
        right: 0,
        top: 180 + index * 56,
        width: 270,
        height: 44,
        size: 17,
        flow: 'fit',
        align: 'left',
      }),
    ]),
  ]),
]);

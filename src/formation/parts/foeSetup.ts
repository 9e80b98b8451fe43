/*
 * Shows the tactic and up to two robots of another player's team as a row of small icons. When
 * data arrives, show reads the few fields it needs and hands each picture to showIcon, which
 * either loads an image or hides the node.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { EnemyQueueData } from '../../net/protocol';

/** What another player's team takes along: its tactic and its robots. The ship hovers behind it. */
export class foeSetup extends DataThor<EnemyQueueData | null> {
  protected override show(team: EnemyQueueData | null): void {
    // A null team becomes an empty object, which hides all three icons. The defaults replace
    // undefined but not null, so reinforceIdList has to be a list or be left out.
    const { tacticsType, tacticsLevel = 1, reinforceIdList = [] } = team ?? {};
    this.showIcon('_tactic', '$bundleRes/public/img/tacticsIcon/tacticsMin', tacticsType);
    this.$ui._labLevel.$i18nLabel.showPlain(`Lv.${tacticsLevel}`);
    // Both places are visited even for a shorter list: with [7] the first robot shows icon 7 and
    // the second is hidden, whatever the team before had there.
    for (const index of [0, 1]) {
      this.showIcon(`_robot${index}`, 'mainScene/img/reinforce/icon/', reinforceIdList[index]);
    }
  }

  private showIcon(name: string, path: string, id?: number | string | null): void {
    const icon = this.$ui[name];
    // An id of 0 or an empty string hides the icon just as null and undefined do.
    icon.active = Boolean(id);
    if (id) AppMain.Invoke.Loader.loadSpriteFrame(path + id, icon.$Sprite);
  }
}

const outline = { color: color.shade, width: 4 };

export default widget(foeSetup, 200, 40, [
  row('choices', { ...whole, gap: 8, justify: 'end' }, [
    picture('_tactic', '', { width: 36, height: 36, active: false }, [
      text('_labLevel', { size: 16, weight: 600, bottom: -6, width: 60, align: 'center', outline }),
    ]),
    picture('_robot0', '', { width: 40, height: 40, active: false }),
    picture('_robot1', '', { width: 40, height: 40, active: false }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    foeSetup: foeSetup;
  }
}

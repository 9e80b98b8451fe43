import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { EnemyQueueData } from '../../net/protocol';

/** What another player's team takes along: its tactic and its robots. The ship hovers behind it. */
export class foeSetup extends DataThor<EnemyQueueData | null> {
  static override readonly className: string = 'foeSetup';

  protected override show(team: EnemyQueueData | null): void {
    const { tacticsType, tacticsLevel = 1, reinforceIdList = [] } = team ?? {};
    this.showIcon('_tactic', '$bundleRes/public/img/tacticsIcon/tacticsMin', tacticsType);
    this.$ui._labLevel.$i18nLabel.showPlain(`Lv.${tacticsLevel}`);
    for (const index of [0, 1]) {
      this.showIcon(`_robot${index}`, 'mainScene/img/reinforce/icon/', reinforceIdList[index]);
    }
  }

  private showIcon(name: string, path: string, id?: number | string | null): void {
    const icon = this.$ui[name];
    icon.active = Boolean(id);
    if (id) AppMain.Invoke.Loader.loadSpriteFrame(path + id, icon.$Sprite);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    foeSetup: foeSetup;
  }
}

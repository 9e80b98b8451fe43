import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Draw, DrawNum, Pool } from '../pools/Pool';
import type { Scene } from './PoolStage';
import { rateLines } from './rateLines';

/** What stands beside the stage of a pool, and whatever the player chooses there. The build screen draws for it. */
export abstract class PoolPanel extends Thor {
  /** Language key of the pool's rules. */
  protected abstract readonly rules: string;

  /** What is drawn from now; nothing once its event is over. */
  abstract get pool(): Pool | undefined;
  abstract sceneOf(pool: Pool): Scene;
  protected abstract show(pool: Pool): void;

  /** What changed while another pool was on show. */
  override onEnable(): void {
    this.refresh();
  }

  /** Redraws itself and tells the screen. */
  @isComponentValid
  refresh(): void {
    const { pool } = this;
    if (!pool) return;
    this.show(pool);
    Event.emit(EventKeyEnum.BUILD_SELECT, this);
  }

  /** A line under what is sure. */
  get note(): string {
    return '';
  }

  draw(num: DrawNum, done: (draw: Draw) => void): void {
    this.pool?.draw(num, done);
  }

  /** The rules, and the chances of the next draw as the server draws it. */
  help(): void {
    if (!this.pool) return;
    const rules = AppMain.Invoke.i18n._getLabel(this.rules);
    const strText = [rules, '', ...rateLines(this.pool)].join('\n');
    Help.show({ strTitle: 'summon_help_title', isI18nTitle: true, strText });
  }
}

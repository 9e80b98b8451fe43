import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { button, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { column, row, screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { getItems } from '../../../home/items/rewards/getItems';
import { guildWarHelper } from '../guildWarHelper';
import { band } from '../warRows';
import { ownTeams, sweepsLeft, warMap } from '../warState';

/** Machines that roam the desert. */
export class guildWarClearPrefab extends Thor {
  private queue = 1;

  setData(queue: number): void {
    this.queue = queue;
  }

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui, queue } = this;
    const bands = rowsOf(AppMain.Invoke.Config, 'guildWarBand').map((row) => ({
      id: row.id,
      at: row.at,
      reward: row.reward,
      level: (warMap()?.level ?? 1) + row.harder,
      sweep: (id: number) => this.sweep(id),
    }));
    fillRows($ui._bands, band, bands);
    $ui._labLeft.$Label.string = Math.max(0, sweepsLeft());
    $ui._labTeam.$i18nLabel.init('guild_warTeam', [queue]);
  }

  private sweep(id: number): void {
    const { queue } = this;
    if (ownTeams()[queue - 1].state === 'none') return TooltipText.i18nShow('7_guild127');
    if (sweepsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    guildWarHelper.sweep(queue, id, (won, getItemList) => {
      if (won) getItems.show({ getItemList });
      else TooltipText.i18nShow('guild_warSweepLost');
    });
  }

  _onBtnNextTouchEnd(): void {
    this.queue = (this.queue % ownTeams().length) + 1;
    this.updateUI();
  }
}

export default screen(guildWarClearPrefab, [
  popup('7_guild85', { width: 760, height: 440 }, [
    row('line', { left: 0, right: 0, top: -4, width: 700, height: 44, gap: 10, justify: 'start' }, [
      text('caption', { key: '7_guild88', size: 18, color: color.dim }),
      text('_labLeft', { size: 22, bold: true }),
    ]),
    text('_labTeam', { right: 160, top: 4, width: 160, size: 19, bold: true, align: 'right' }),
    button('_btnNext', 'guild_warOther', { right: 0, top: -8, width: 148, height: 46, size: 17 }),
    column('_bands', { left: 0, top: 52, width: 712, height: 296, gap: 8, justify: 'start' }),
  ]),
]);

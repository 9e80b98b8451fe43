import { renownAt } from '../../../campaign/events/renownAt';
import { EventKind } from '../../../campaign/tables/storyEvents';
import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import { slideIn } from '../../../foundation/ui/slideIn';

/** What the block reads of the campaign's settlement. */
export interface EventOutcome {
  event_id?: number;
  bWin?: boolean;
  /** Renown and space-time before it. */
  earlier?: { campMap?: Record<string, number>; waveValue?: number };
}

/** Width of the renown with one camp and with two. */
const oneCamp = 120;
export const bothCamps = 250;
const pictures = '$bundleRes/public/img/principalLine/';
const colors = { before: '#ffd97d', more: '#B7DF1C', less: '#ff3131' };

const written = (before: number, change: number, moreColor = colors.more) =>
  `<color=${colors.before}>${before}</color>  ` +
  (change > 0 ? `<color=${moreColor}>+${change}</color>` : `<color=${colors.less}>${change}</color>`);

/** How a campaign event moved the camps' renown and the space-time gauge. */
export class battleEndSkbd extends DataThor<EventOutcome> {
  static override readonly className: string = 'battleEndSkbd';

  protected override show({ event_id = 0, bWin, earlier }: EventOutcome): void {
    const event = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event_id);
    const { _renownPart, _wavePart, _line } = this.$ui;
    _renownPart.active = _wavePart.active = false;
    if (event) {
      const type = event.getValFromColName('event_type');
      const isSentAway = type === EventKind.interrogation && bWin === false;
      const changes = event.getValFromColName(isSentAway ? 'renown_fail_change' : 'renown_win_change');
      this.showRenown(renownAt(earlier?.waveValue ?? 0, changes));
      this.showWave(bWin === false ? 0 : event.getValFromColName('wave_change'));
    }
    _line.active = _renownPart.active && _wavePart.active;
    // An event that moved nothing leaves no empty panel.
    this.node.active = _renownPart.active || _wavePart.active;
    for (const part of [_renownPart, _wavePart] as Node[]) if (part.active) slideIn(part, { x: 30 });
  }

  private showRenown([camp1, change1, camp2, change2]: number[]): void {
    const { _renown, _renownPart } = this.$ui;
    _renownPart.active = Boolean(camp1);
    _renown.width = camp2 ? bothCamps : oneCamp;
    this.showCamp('1', camp1, change1);
    this.showCamp('2', camp2, change2);
  }

  private showCamp(number: '1' | '2', camp: number, change: number): void {
    const { campMap = {} } = this.data?.earlier ?? {};
    this.$ui[`_change${number}`].active = Boolean(camp);
    if (!camp) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`${pictures}img_camp${camp}`, this.$ui[`_img${number}`].$Sprite);
    this.$ui[`_lab${number}`].$RichText.string = written(campMap[camp] ?? 0, change);
  }

  private showWave(change: number): void {
    const { _wavePart, _img3, _lab3 } = this.$ui;
    _wavePart.active = change !== 0;
    if (!change) return;
    const { waveValue = 0 } = this.data?.earlier ?? {};
    const sign = change > 0 ? 'img_camp_green' : 'img_camp_red';
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + sign, _img3.$Sprite);
    _lab3.$RichText.string = written(waveValue, change, colors.less);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battleEndSkbd: battleEndSkbd;
  }
}

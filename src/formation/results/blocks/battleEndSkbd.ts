/*
 * Shows how far a campaign event moved the renown of up to two camps and the space-time gauge.
 * show() looks up the event's row, picks the changes that fit the outcome and passes them to
 * showRenown() and showWave(), which decide whether their parts are visible. Planned changes go
 * through moved(), which cuts them at the bounds, and written() turns the result into coloured
 * rich text. The earlier values arrive with the data, and both halves count from them.
 */
import { clamp } from 'es-toolkit';
import { signed } from '../../../campaign/events/eventPreview';
import { renownAt } from '../../../campaign/events/renownAt';
import { EventKind } from '../../../campaign/tables/storyEvents';
import { AppMain } from '../../../foundation/AppMain';
import { settingsOf } from '../../../foundation/config/Tables';
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, type Piece, picture, richText, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { slideIn } from '../../../foundation/ui/slideIn';
import { blockWidth } from '../EndScreen';

/** What the block reads of the campaign's settlement. */
export interface EventOutcome {
  event_id?: number;
  /**
   * Only an explicit false counts as lost; when it is left out, the event is treated as won.
   */
  bWin?: boolean;
  /** Renown and space-time before it. */
  earlier?: { campMap?: Record<string, number>; waveValue?: number };
}

/** In whose end camps see anything at all. */
const seenByCamps: number[] = [
  EventKind.talk,
  EventKind.standoff,
  EventKind.battle,
  EventKind.supplies,
  EventKind.camp,
  EventKind.mirror,
  EventKind.interrogation,
  EventKind.market,
];
/** Width of the renown with one camp and with two. */
const oneCamp = 120;
/**
 * Two camps of 120 and the row's gap of 10.
 */
const bothCamps = 250;
const pictures = '$bundleRes/public/img/principalLine/';
const colors = { before: '#ffd97d', more: '#B7DF1C', less: '#ff3131' };

/**
 * Gives the old value alone when nothing changed, otherwise both: 35 and 5 become "35  +5", each
 * number in its own colour tag. The caller may replace the colour of a rise.
 */
function written(before: number, change: number, moreColor = colors.more): string {
  const old = `<color=${colors.before}>${before}</color>`;
  if (!change) return old;
  return `${old}  <color=${change > 0 ? moreColor : colors.less}>${signed(change)}</color>`;
}

/** Neither renown nor space-time leaves its bounds. */
function moved(before: number, change: number, bound: 'camp_renown_max' | 'wave_max'): number {
  // The setting is a list whose first entry is the upper bound. The result is the change that
  // really happens: with a bound of 40, 35 and a planned 9 give 40 - 35 = 5.
  const [most] = settingsOf(AppMain.Invoke.Config, 'principal_config')[bound];
  return clamp(before + change, 0, most) - before;
}

/** How a campaign event moved the camps' renown and the space-time gauge. */
export class battleEndSkbd extends DataThor<EventOutcome> {
  protected override show({ event_id = 0, bWin, earlier }: EventOutcome): void {
    const event = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event_id);
    const { _renownPart, _wavePart, _line } = this.$ui;
    // Both start hidden, so an unknown event, or a kind that camps don't see, leaves them that
    // way.
    _renownPart.active = _wavePart.active = false;
    if (event) {
      const type = event.event_type;
      // Interrogation is the one kind whose failure has renown changes of its own. For the others
      // a lost battle still reads the changes of a win.
      const isSentAway = type === EventKind.interrogation && bWin === false;
      const changes = event[isSentAway ? 'renown_fail_change' : 'renown_win_change'];
      // What the camps make of an event also depends on the gauge, which is taken as it stood
      // before the event.
      if (seenByCamps.includes(type)) this.showRenown(renownAt(earlier?.waveValue ?? 0, changes));
      // A lost event never moves the gauge, whatever its row says.
      this.showWave(bWin === false ? 0 : event.wave_change);
    }
    // The line separates two parts, so it needs both of them. This has to come after showRenown()
    // and showWave(), which set the flags read here.
    _line.active = _renownPart.active && _wavePart.active;
    // An event that moved nothing leaves no empty panel.
    this.node.active = _renownPart.active || _wavePart.active;
    for (const part of [_renownPart, _wavePart]) if (part.active) slideIn(part, { x: 30 });
  }

  /**
   * Takes a flat list of camp, change, camp, change. A first camp of 0 or none hides the whole
   * part, and a missing second camp narrows the row to 120.
   */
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
    // An unused slot has been hidden above and needs neither picture nor text.
    if (!camp) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`${pictures}img_camp${camp}`, this.$ui[`_img${number}`].$Sprite);
    const before = campMap[camp] ?? 0;
    // A camp whose change is cut to 0 still shows its old value, unlike the gauge, which
    // disappears.
    this.$ui[`_lab${number}`].$RichText.string = written(before, moved(before, change, 'camp_renown_max'));
  }

  private showWave(planned: number): void {
    const { _wavePart, _img3, _lab3 } = this.$ui;
    const { waveValue = 0 } = this.data?.earlier ?? {};
    const change = moved(waveValue, planned, 'wave_max');
    // The cut change decides, not the planned one: a gauge already at its bound shows nothing when
    // pushed further.
    _wavePart.active = change !== 0;
    if (!change) return;
    const sign = change > 0 ? 'img_camp_green' : 'img_camp_red';
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + sign, _img3.$Sprite);
    // The gauge's text has the same colour for a rise as for a fall; the sign and the picture tell
    // them apart.
    _lab3.$RichText.string = written(waveValue, change, colors.less);
  }
}

const campWidth = 120;

/** A sign, then the value before and what the event made of it. */
const change = (number: string, width: number): Piece =>
  box(`_change${number}`, { width, height: 36 }, [
    picture(`_img${number}`, '', { left: 0, width: 32, height: 32 }),
    richText(`_lab${number}`, { left: 38, size: 20, weight: 600, height: 25 }),
  ]);

const valueScale = 1.25;

/**
 * The values sit in a box of their own so that the row can be scaled from its left edge, which
 * anchorX 0 provides. The outer box reserves the scaled width, or the neighbouring part would
 * overlap it.
 */
const part = (name: string, key: string, values: string, width: number, changes: Piece[]): Piece =>
  box(name, { width: width * valueScale, height: 98, active: false }, [
    text('caption', { key, size: 16, weight: 600, spacing: 1, left: 0, width: 240, top: 14, color: color.dim }),
    box('under', { left: 0, top: 62 }, [
      row(values, { anchorX: 0, width, height: 36, gap: 10, scale: valueScale }, changes),
    ]),
  ]);

export default widget(battleEndSkbd, blockWidth, 98, [
  panel(whole),
  row('parts', { left: 24, right: 24, top: 0, height: 98, gap: 32 }, [
    part('_renownPart', '1_reversi_10032', '_renown', bothCamps, [change('1', campWidth), change('2', campWidth)]),
    fill('_line', color.line, { width: 1, height: 66, active: false }),
    part('_wavePart', '1_reversi_10015', '_wave', 160, [change('3', 160)]),
  ]),
]);

/**
 * Merges the class into ComponentNames for the type checker; it has no effect at run time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battleEndSkbd: battleEndSkbd;
  }
}

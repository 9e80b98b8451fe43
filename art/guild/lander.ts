import { stars } from '../backgrounds/sky';
import { circle, downGradient, path } from '../draw/svg';
import { haze, room } from '../places/hall';
import { profile } from './wreck';

/** The hold of a lander; its ramp is down, and the wreck that everybody wants lies outside. */
const outside = () =>
  downGradient('dusk', [0, '#2a1a3a'], [0.3, '#8a3f48'], [0.56, '#f0914a'], [0.74, '#ffe0a0']) +
  path('M-230 -130H1510V460H-230Z', 'url(#dusk)') +
  stars(60, [200, 64, 880, 90], 4) +
  haze(470, 300, 420, '#ffc870', 1) +
  circle(470, 286, 66, '#fff8e4') +
  // the wreck, eleven kilometres long
  `<g transform="translate(620 356) scale(.66)">${profile('#3a1a2c')}</g>` +
  path('M-160 350L220 344L420 352L640 346L860 354L1440 344V480H-160Z', '#8a4838') +
  path('M-160 376L260 366L470 380L700 368L930 380L1440 372V480H-160Z', '#6a3038') +
  path('M-160 408Q300 388 640 410T1440 406V500H-160Z', '#4a2030');

const opening = (i: number, more = 0) => {
  const [side, top] = [236 - i * 86 - more, 116 - i * 26 - more];
  return `M${side + 46} ${top}H${1280 - side - 46}L${1280 - side} ${top + 52}V${446 + Math.round((236 - side) * 0.69)}H${side}V${top + 52}Z`;
};

/** A rib of the hold: its inner edge catches the evening. */
const rib = (i: number, wall: string, edge: string) =>
  path(`M-230 -130H1510V850H-230Z${opening(i)}`, wall, 'fill-rule="evenodd"') +
  path(opening(i, 13) + opening(i), edge, 'fill-rule="evenodd"') +
  [0, 1, 2]
    .map((k) => {
      const [x, y] = [236 - i * 86 - 40, 210 - i * 10 + k * 74];
      return [x, 1280 - x - 14]
        .map((at) =>
          path(`M${at} ${y}h14v34h-14z`, k === 1 ? '#ffb870' : '#0f131c', `opacity="${k === 1 ? 0.9 - i * 0.2 : 0.8}"`),
        )
        .join('');
    })
    .join('');

/** The hold is the frame of the picture, a rib nearer each time. */
const hold = () =>
  rib(0, '#34262e', '#e8945a') +
  downGradient('deck', [0, '#d08a58'], [0.2, '#7a4a42'], [0.55, '#2e2630'], [1, '#0b121b']) +
  path('M236 446H1044L1510 768V850H-230V768Z', 'url(#deck)') +
  path('M330 446H640L817 850H-245Z', '#ffd898', 'opacity=".22"') +
  Array.from({ length: 13 }, (_, i) => path(`M${240 + i * 62} 446h30l-14 12h-32z`, '#ffc23e')).join('') +
  [1, 2]
    .map(
      (i) =>
        `<clipPath id="wall${i}"><path d="M-230 -130H1510V116H-230ZM1044 0H1510V768L1044 446ZM236 0V446L-230 768V0Z"/></clipPath><g clip-path="url(#wall${i})">${rib(i, ['', '#241d28', '#151821'][i], ['', '#8f5a48', '#4a4450'][i])}</g>`,
    )
    .join('');

export const lander = () => room(outside() + hold());

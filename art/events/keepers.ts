/*
 * Paints half figures for a counter, and the counters themselves, as separate pictures. The
 * figures share one crop and scale and differ in the person's name and the light; the counters are
 * one column of bands in four colours.
 */
import { downGradient, group, path, svg } from '../draw/svg';
import { personShapes } from '../people/person';

/** Those who stand behind a counter, from the head to where the counter hides them. */

const keeper = (who: string, light: { rim: string; floor: string }, behind = '') =>
  svg(
    { width: 420, height: 400, view: [-239, -250, 478, 455] },
    behind + group('scale(.96)', personShapes(who, light)),
  );

/** A lamp straight above. */
const cone =
  downGradient('cone', [0, '#ffe0a0', 0.5], [1, '#ffe0a0', 0]) + path('M-44 -250H40L190 205H-200Z', 'url(#cone)');

/** Stretches to any width. */
const counter = (top: string, edge: string, front: string, foot: string) => () =>
  svg(
    { width: 40, height: 172 },
    downGradient('f', [0, front], [1, foot]) +
      path('M0 26H40V172H0Z', 'url(#f)') +
      path('M0 0H40V18H0Z', top) +
      path('M0 18H40V28H0Z', edge) +
      path('M0 28H40V38H0Z', '#05090e', 'opacity=".4"'),
  );

/**
 * Both clerks take this light and the same cone, so changing from one to the other alters only the
 * figure.
 */
const deskLamp = { rim: '#ffd9a0', floor: '#c87a3a' };

export const keeperPieces: Record<string, () => string> = {
  luggageClerk: () => keeper('guard', deskLamp, cone),
  luggageClerkGlad: () => keeper('guard_glad', deskLamp, cone),
  // Without a third argument nothing is painted behind the figure, so the lamp's cone is missing
  // here.
  tinSeller: () => keeper('seller_glad', { rim: '#ffe0a0', floor: '#2f8a78' }),
  quartermaster: () => keeper('quartermaster_shaken', { rim: '#cfe6ff', floor: '#c87a2a' }),
  counterWood: counter('#b9825a', '#6a4228', '#4a2c1c', '#23140d'),
  counterSteel: counter('#8aa4ba', '#38506a', '#2c3f52', '#121c27'),
};

/*
 * Builds a picture of a feeling by laying the sign found under its name over one shared bubble.
 * Both are drawn around the point 0 0 and moved together; if the lookup gives nothing, the bubble
 * stays empty.
 */
import { named } from '../draw/named';
import { group, path, svg } from '../draw/svg';

/** What a speaker feels, in a bubble beside the head: under the names that the lines of the story use. */
const signs: Record<string, string> = {
  gantanhao: '<path d="M-7 -30H9L4 8H-4ZM-6 15H6V27H-6Z" fill="#ff6a3a"/>',
  wenhao: '<path d="M-14 -14L-8 -28H8L16 -18V-6L5 4V10H-6V-2L5 -10V-16H-4L-5 -12ZM-6 16H6V28H-6Z" fill="#2f86c8"/>',
  liuhan:
    '<path d="M-10 -26L4 0L0 14L-14 16L-22 4ZM16 -10L24 8L20 18L10 17L7 8Z" fill="#3fa8dc"/><path d="M-12 -10L-14 6L-17 4Z" fill="#dff6ff"/>',
  shengqi:
    '<path d="M-24 -10L-8 -8L-8 -24M24 -10L8 -8L8 -24M-24 10L-8 8L-8 24M24 10L8 8L8 24" fill="none" stroke="#e0322e" stroke-width="7"/>',
  heixian: '<path d="M-20 -24V18M-7 -24V26M7 -24V22M20 -24V10" stroke="#33475e" stroke-width="6"/>',
};

/**
 * The dark shape is slightly larger than the light one and shows as its edge.
 */
const bubble =
  path('M-34 -44L26 -48L48 -28L46 22L28 38L30 58L6 42L-34 40L-48 20L-46 -26Z', '#0b121b') +
  path('M-31 -39L24 -43L43 -25L41 20L23 35L24 48L7 37L-31 35L-43 18L-41 -24Z', '#f4f9fc');

export const emotion = (feel: string) =>
  svg({ width: 120, height: 120 }, group('translate(60 54)', bubble + (named(signs, feel) ?? '')));

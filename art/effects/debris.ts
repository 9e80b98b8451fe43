import type { Family } from '../../content/enemies';

/** What flies off where a family of enemies strikes, drawn about its middle. */
export const debris: Record<Family, string> = {
  // a nut
  vermin: '<path d="M-11 0L-5 -10H6L11 0L6 10H-5Z" fill="#c9703a"/><circle r="4.5" fill="#3a1d12"/>',
  // a form, stamped
  customs:
    '<path d="M-10 -13H10V13H-10Z" fill="#f4ecd6"/><path d="M-6 -8H6M-6 -3H6" stroke="#a79c82" stroke-width="2"/><path d="M0 3H8V10H0Z" fill="#c23b4a"/>',
  // soot, and a scrap of the vest
  yard: '<path d="M-11 -4L-3 -11L9 -6L11 6L0 11L-10 7Z" fill="#2c2e36"/><path d="M-5 -3L5 -5L6 3L-3 5Z" fill="#cbe64c"/>',
  // soup
  kitchen:
    '<path d="M0 -14C6 -5 9 0 9 6A9 9 0 0 1 -9 6C-9 0 -6 -5 0 -14Z" fill="#f28a4b"/><circle cx="-3" cy="5" r="3.5" fill="#ffe2bd"/>',
  // straw
  farm: '<path d="M-17 -2L16 -4L15 1L-16 3Z" fill="#e8c96a"/><path d="M-9 6L12 2L13 5L-8 9Z" fill="#bf9640"/>',
  // confetti
  fair: '<path d="M-10 -8H0V2H-10Z" fill="#ff70aa"/><path d="M1 -2L11 2L7 11L-2 7Z" fill="#48cfc2"/><circle cx="6" cy="-8" r="4" fill="#ffd75e"/>',
  // a roof tile and plaster
  house: '<path d="M-11 -8H11V3A11 8 0 0 1 -11 3Z" fill="#a34a82"/><path d="M-4 8L3 6L6 12L-3 13Z" fill="#efe3d2"/>',
  // a plate that fitted nothing
  salvage:
    '<path d="M-12 -7L9 -11L12 7L-9 11Z" fill="#53a3ad"/><circle cx="-6" cy="-3" r="2.4" fill="#efe8d6"/><circle cx="6" cy="3" r="2.4" fill="#efe8d6"/>',
};

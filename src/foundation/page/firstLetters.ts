/** What English needs, with the signs of the game's texts: the letters that come with the page. */
export const firstLetters = 'U+0020-007E,U+00A0,U+00A5,U+00B7,U+00D7,U+2013-2014,U+2018-2019,U+201C-201D,U+2026,U+2212';

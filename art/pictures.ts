/*
 * Turns a path into SVG text, with the path alone deciding what is drawn. picture cuts off the
 * last piece, walks the table of patterns from the top and hands an Asked to the drawer of the
 * first match; two fallbacks follow when nothing matches. The order of the table is therefore part
 * of its meaning: ui/bg/hangar must stand before ui/bg/, and that before the general ui/. Where a
 * name gives no usable number or colour, several helpers derive one from seedOf, so the choice
 * hangs on the name and not on the order of calls.
 */
import { arenaPieces } from './arena/arenaPieces';
import { duelist } from './arena/versus';
import { gate, hangar, login, scene, space } from './backgrounds/backgrounds';
import { bay, baySign, diamond, rays, stand, standRing, unitHeader } from './backgrounds/bay';
import { factory } from './backgrounds/factory';
import { smallPlanet } from './backgrounds/sky';
import { syncHall } from './backgrounds/syncHall';
import {
  attributeIcon,
  campBadge,
  campMark,
  emblem,
  formationIcon,
  gradeBadge,
  jobBadge,
  numberBadge,
  plateIcon,
  star,
} from './badges/badges';
import {
  banner,
  bubble,
  cardFoot,
  eventCard,
  flagCloth,
  flagEmblem,
  infoHeader,
  namePlate,
  robotRow,
  unitCard,
} from './badges/cards';
import { rankBadge } from './badges/ranks';
import { localizedWord } from './badges/words';
import { deckPicture } from './battlefield/deck';
import { horizonPicture } from './battlefield/horizon';
import { placeOf } from './battlefield/places';
import { cardPicture, cardPieces, chapterPicture, chapterSky } from './campaign/cards';
import { emotion } from './campaign/emotion';
import { eventIcon, eventPicture } from './campaign/events';
import { gamePicture } from './campaign/gamePictures';
import { landTile } from './campaign/land';
import { chapterSeal } from './campaign/seal';
import { standing, town as townPicture } from './campaign/town';
import { dimensionPicture } from './dimensionWar/dimensionPieces';
import { named } from './draw/named';
import { colors, tierColor } from './draw/palette';
import { seedOf } from './draw/random';
import { circle, line, path as shape, svg } from './draw/svg';
import { pilotArrived, sun, unitArrived, unitOutline } from './draws/arrival';
import { drawnCard } from './draws/card';
import { drawPieces } from './draws/drawPieces';
import { targetCard } from './draws/survey';
import { poolTab } from './draws/tab';
import { eventPieces, eventPlaces } from './events/eventPieces';
import { poster } from './events/posters';
import { guildPicture } from './guild/guildPieces';
import { buffIcon } from './icons/buffs';
import { hasIcon, icon } from './icons/icons';
import { itemFrame, itemPicture, skillPicture } from './items/items';
import { rechargeTab } from './items/offers';
import { cardFace, emptySeat, pilotFigure, pilotPieces } from './people/pilotPieces';
import {
  dossier,
  framedHead,
  headFrame,
  headPicture,
  personPicture,
  qualityCard,
  speakerPicture,
} from './people/portraits';
import { storyPlace, storyPlaces } from './places/places';
import { islandPicture } from './port/islands';
import { portPieces } from './port/portPieces';
import { newsBubble, tradePieces } from './port/tradePieces';
import { rankPieces, ranksHall } from './ranks/rankPieces';
import { lab } from './research/lab';
import { researchPieces } from './research/researchPieces';
import { riftPicture } from './rifts/riftPieces';
import { roadPieces } from './road/growthRoad';
import { carrierPieces } from './ships/carrierPieces';
import { shipPicture } from './ships/ship';
import { photo } from './shop/porch';
import { shopPieces, shopPlaces } from './shop/shopPieces';
import { mailPieces, mailRoom } from './social/mailPieces';
import { faceCard, peoplePieces, wardrobe } from './social/peoplePieces';
import { pen } from './sorties/scrapyard';
import { drillTower, sortiesPieces } from './sorties/sortiesPieces';
import { syncPieces } from './sync/syncPieces';
import { logo } from './ui/logo';
import { uiPictures } from './ui/pieces';
import { resultPieces } from './ui/resultPieces';
import { unitBehind, unitBust, unitHead, unitPicture, unitPlan, unitShard } from './units/portrait';
import { type PictureLanguage, pictureWord } from './words';

/** What a path tells: its last piece, the number at that piece's end, and the parts that the pattern caught. */
interface Asked {
  /**
   * The whole path as it was asked for, and what the patterns are tested against. Drawers that
   * take it instead of the name can tell equal names in different folders apart.
   */
  path: string;
  name: string;
  /**
   * Zero has two meanings here: the name ends in a zero, or it has no digits at all. The halo
   * entry relies on this, since both cases get the empty setting. Lists indexed by this number
   * also fall back to their first entry when the name has no digits.
   */
  number: number;
  /**
   * An optional group that took no part in the match is undefined at run time, although the type
   * says string. That is why drawers compare with undefined: ui/draw/tab/3_on gives '3' and '_on',
   * ui/draw/tab/3 gives '3' and undefined. Groups are also needed where a name holds two numbers:
   * for rechargePrefab/item/2_1 the number is 1, and the tab 2 can be had from here alone.
   */
  caught: readonly string[];
}

/**
 * The one shape that the table calls. A function without parameters fits it too, so chapterSeal or
 * standing can be entered directly, while drawers with other parameters need a small wrapper that
 * picks the fields they want. The result is SVG text, never undefined, so each entry has to bring
 * its own fallback.
 */
type Draw = (asked: Asked) => string;

/** Units have five digits, support robots four. */
const isUnit = (name: string) => /^(2\d{4}|6\d{3})$/.test(name);
/**
 * Looks for a unit's number anywhere in the name, unlike isUnit, which wants the whole name to be
 * one: hero_21301_big gives 21301. Without a number it makes one up from the seed. The second
 * digit runs from 1 to 6, the third from 2 to 5, and 01 closes it: seed 9 gives 9 % 6 + 1 = 4 and
 * 9 % 4 + 2 = 3, so 24301. The drawers thus get a number of the usual form for any name.
 */
const unitIn = (name: string) =>
  /2\d{4}|6\d{3}/.exec(name)?.[0] ?? `2${1 + (seedOf(name) % 6)}${2 + (seedOf(name) % 4)}01`;

/**
 * Spreads names over the tiers 1 to 5; a seed of 7 gives 7 % 5 + 1 = 3. The colour tells nothing
 * about worth, it merely keeps neighbouring signs apart.
 */
const tint = (name: string) => tierColor(1 + (seedOf(name) % 5));
/**
 * Takes the size first and returns the drawer, so that two entries of the table can share it at 96
 * and 56. It is called while the table is being built and must therefore be declared above it;
 * taskSigns may come later, since it is read when a picture is drawn. A name that is not among the
 * task signs loses one number at its end: repair_12 asks for the sign repair, but a_1_2 for a_1.
 * The tint takes the uncut name, so repair_1 and repair_2 can differ in colour.
 */
const signIcon =
  (size: number): Draw =>
  ({ name }) =>
    plateIcon(named(taskSigns, name) ?? name.replace(/_\d+$/, ''), size, tint(name));

/** What tasks and jump targets are about. */
const taskSigns: Record<string, string> = {
  level: 'up',
  power: 'energy',
  build: 'build',
  drill: 'target',
  star: 'star',
};

/**
 * One dark square for both masks of the table; they differ in opacity alone, 0.72 for the common
 * one and 0.6 for items.
 */
const cover = (opacity: number) =>
  svg({ width: 100, height: 100 }, shape('M0 0H100V100H0Z', '#05090e', `opacity="${opacity}"`));

/** A lineup without a halo: an empty setting. */
const noHalo = svg(
  { width: 64, height: 64 },
  shape('M32 7L54 20V44L32 57L10 44V20Z', '#0f1824', `stroke="${colors.line}" stroke-width="3" fill-opacity=".7"`),
);

/**
 * Tick and cross share this square of 28 and the stroke of 4, so a path given here needs to keep
 * at least 2 away from the edge, or half of its stroke is cut off.
 */
const mark = (d: string, color: string) => svg({ width: 28, height: 28 }, line(d, color, 4));
/**
 * Direction and colour go together: callers pass whether the name ends in green, and red then
 * means down. The second path is the first one flipped from top to bottom, each height y becoming
 * 20 - y, so the tip moves from 2 to 18.
 */
const trend = (up: boolean) =>
  svg(
    { width: 20, height: 20 },
    shape(up ? 'M10 2L18 11H13V18H7V11H2Z' : 'M10 18L18 9H13V2H7V9H2Z', up ? '#5fbf77' : colors.red),
  );

/**
 * The ending alone counts, and whatever has neither of the two endings is a 'xiao', including a
 * name where something follows, such as star_da_1.
 */
const starKind = (name: string) => (/_da$/.test(name) ? 'da' : /_zhong$/.test(name) ? 'zhong' : 'xiao');

/**
 * The view runs from -80 to 80 both ways, which puts the point 0 0 in the middle of the picture.
 * The seed comes from the name without its folder, so equal names get the same planet wherever
 * they lie.
 */
const planet: Draw = ({ name }) =>
  svg({ width: 160, height: 160, view: [-80, -80, 160, 160] }, smallPlanet(seedOf(name), 50));

/**
 * The path caught here hides the path of Asked: it is the part behind the language. For
 * i18n/sprite/en/login/logo the language is 'en', the path 'login/logo' and the name 'logo'. Both
 * groups must match for the pattern to fit, so the defaults serve the types and are not reached
 * through the table.
 */
const localized: Draw = ({ caught: [language = 'en', path = ''], name }) => {
  // The language comes straight from the path and the cast does not check it. If a word is found,
  // the login logo gets its own drawing and other paths a general one. If not, a path with honor
  // in it, in capitals or not, becomes a title plate. The rest get an emblem made from the path
  // without its language, so it is the same emblem in each language.
  const word = pictureWord(path, language as PictureLanguage);
  if (word && path === 'login/logo') return logo(word);
  if (word) return localizedWord(path, word);
  return /honor/i.test(path) ? honour(name) : emblem(path, 64);
};

/** Titles that a player earned: a plate with wings, richer from step to step. */
const honour = (name: string) => {
  // A number as name picks the tier directly: 1 to 5 give the tiers 2 to 6, and 6 begins again at
  // tier 1. Number gives NaN for a word and 0 for '0' or an empty name; both count as false, so
  // the seed decides instead. The colour goes to the rim, the wings and the outer two diamonds.
  // The middle diamond has the offset 0, which also counts as false, and so turns out white.
  const color = tierColor(1 + ((Number(name) || seedOf(name)) % 6));
  return svg(
    { width: 150, height: 40 },
    shape('M34 5H116L126 20L116 35H34L24 20Z', '#16222f', `stroke="${color}" stroke-width="2"`) +
      shape('M22 20L4 6L14 20L4 34ZM128 20L146 6L136 20L146 34Z', color) +
      [-22, 0, 22]
        .map((x) => shape(`M${75 + x} 10L${83 + x} 20L${75 + x} 30L${67 + x} 20Z`, x ? color : '#ffffff'))
        .join(''),
  );
};

/** Of the teams 1 to 5 of a lineup. */
const teamColor = (team: number) => ['#4fa5f2', '#f6a82c', '#f444ff', '#32b564', '#cf341b'][team - 1] ?? '#ffffff';

/**
 * Every kind of path that the client asks for and what is drawn for it; the first that fits counts. Paths start
 * behind the bundle's name.
 */
const patterns: readonly (readonly [RegExp, Draw])[] = [
  [/^ui\/icon\//, ({ name }) => icon(name)],
  [/^ui\/iconBig\//, ({ name }) => icon(name, 192)],
  [/^ui\/bg\/hangar/, hangar],
  [/^ui\/bg\/gate/, () => gate()],
  [/^ui\/bg\/login/, login],
  [/^ui\/bg\/bay/, bay],
  [/^ui\/bg\/factory/, factory],
  [/^ui\/bg\/sync/, syncHall],
  [/^ui\/bg\/lab/, lab],
  [/^ui\/bg\/ranks/, ranksHall],
  [/^ui\/bg\/mail/, mailRoom],
  [/^ui\/bg\/wardrobe/, wardrobe],
  [/^ui\/bg\//, space],
  [/^ui\/unit\/sign/, ({ number }) => baySign(number)],
  [/^ui\/unit\/cardFoot/, ({ number }) => cardFoot(number)],
  [/^ui\/emotion\//, ({ name }) => emotion(name)],
  [/^ui\/carrier\//, ({ name }) => named(carrierPieces, name)?.() ?? icon(name)],
  [/^ui\/trade\//, ({ name }) => named(tradePieces, name)?.() ?? icon(name)],
  [/tradePrefab\/city_/, ({ number }) => islandPicture(number)],
  [/cellTipBg(Red)?/, ({ caught: [red] }) => newsBubble(red !== undefined)],
  [/^ui\/poster\/(\w+?)(_on)?$/, ({ caught: [event, isChosen] }) => poster(event, isChosen !== undefined)],
  [/^ui\/road\//, ({ name }) => named(roadPieces, name)?.() ?? icon(name)],
  [/^ui\/guild\//, ({ name }) => guildPicture(name) ?? icon(name)],
  [/^ui\/event\//, ({ name }) => named(eventPieces, name)?.() ?? icon(name)],
  [new RegExp(`public/bg/(${Object.keys(eventPlaces).join('|')})$`), ({ name }) => eventPlaces[name]()],
  [/^ui\/shop\/photo_(\w+)$/, ({ caught: [who] }) => photo(who)],
  [/^ui\/shop\//, ({ name }) => named(shopPieces, name)?.() ?? icon(name)],
  [new RegExp(`public/bg/(${Object.keys(shopPlaces).join('|')})$`), ({ name }) => shopPlaces[name]()],
  [/^ui\/port\//, ({ name }) => named(portPieces, name)?.() ?? icon(name)],
  [/^ui\/dimension\//, ({ name }) => dimensionPicture(name) ?? icon(name)],
  [/^ui\/rift\//, ({ name }) => riftPicture(name) ?? icon(name)],
  [/^ui\/sorties\/drill(\d+)$/, ({ number }) => drillTower(number)],
  [/^ui\/sorties\//, ({ name }) => named(sortiesPieces, name)?.() ?? icon(name)],
  [/^ui\/draw\/outline\//, ({ name }) => unitOutline(name)],
  [/^ui\/draw\/arrived\//, ({ name }) => (isUnit(name) ? unitArrived(name) : pilotArrived(name))],
  [/^ui\/draw\/target\//, ({ name }) => targetCard(name)],
  [/^ui\/draw\/tab\/(\d+)(_on)?$/, ({ caught: [who, on] }) => poolTab(who, on !== undefined)],
  [/^ui\/draw\/card\//, ({ name }) => drawnCard(name)],
  [/^ui\/draw\//, ({ name }) => named(drawPieces, name)?.() ?? icon(name)],
  [/^ui\/cards\//, ({ name }) => named(cardPieces, name)?.() ?? icon(name)],
  [/^ui\/people\//, ({ name }) => named(peoplePieces, name)?.() ?? icon(name)],
  [/^ui\/face\//, ({ name }) => faceCard(name)],
  [/^ui\/mail\//, ({ name }) => named(mailPieces, name)?.() ?? icon(name)],
  [/^ui\/pilot\//, ({ name }) => named(pilotPieces, name)?.() ?? icon(name)],
  [/^ui\/arena\/(left|right)\//, ({ name, caught: [side] }) => duelist(side as 'left', unitIn(name))],
  [/^ui\/arena\//, ({ name }) => named(arenaPieces, name)?.() ?? icon(name)],
  [/^ui\/ranks\//, ({ name }) => named(rankPieces, name)?.() ?? icon(name)],
  [/^ui\/research\//, ({ name }) => named(researchPieces, name)?.() ?? icon(name)],
  [/^ui\/sync\//, ({ name }) => named(syncPieces, name)?.() ?? icon(name)],
  [/^ui\/unit\/behind/, ({ name }) => unitBehind(unitIn(name))],
  [/^ui\/unit\/header/, ({ number }) => unitHeader(number)],
  [/^ui\/result\//, ({ name }) => named(resultPieces, name)?.() ?? icon(name)],
  [/^ui\/unit\//, ({ name }) => named(unitPieces, name)?.() ?? icon(name)],
  [/^ui\//, ({ name }) => named(uiPictures, name)?.() ?? icon(name)],
  [/^i18n\/sprite\/(\w+)\/(.+)$/, localized],

  // units
  [/heroHead\//, ({ name }) => unitHead(unitIn(name))],
  [/heroPicture\//, ({ name }) => unitPicture(unitIn(name))],
  [/heroPlan\//, ({ name }) => unitPlan(unitIn(name))],
  [/heroBustMin\//, ({ name }) => unitBust(unitIn(name), 120, 150, 9)],
  [/heroBust\//, ({ name }) => unitBust(unitIn(name), 190, 260, 15)],
  [/bossHPHead\/|reinforce\/icon\//, ({ name }) => unitHead(unitIn(name), 100, false)],
  [/reinforce\/bigImg\//, ({ name }) => unitPicture(unitIn(name), 560, 660)],
  [/reinforce\/smallImg\//, ({ name }) => unitBust(unitIn(name), 220, 160)],
  [/carrierPic\/reinforce\/\d/, ({ number }) => robotRow(number)],
  [/carrierPic\/reinforce\/(list)?name/, ({ number, caught: [inList] }) => namePlate(number, inList !== undefined)],
  [/sevenActivity\/hero\//, ({ name }) => unitPicture(unitIn(name), 420, 520)],
  [/heroRarity\//, ({ name }) => gradeBadge(name)],
  [/productLogo\//, ({ name }) => emblem(name, 96)],

  [/captainRank\//, ({ number }) => rankBadge(number)],

  // skills, techs and tactics
  [
    /(skillico|heroReformIcon|SkillIcon)\//i,
    ({ name, number }) =>
      /chipLv_Lv\d/.test(name)
        ? numberBadge(['', 'I', 'II', 'III'][number] ?? `${number}`, 40, tierColor(number + 1))
        : /chipIcon_Lv\d/.test(name)
          ? itemFrame(number, 40)
          : skillPicture(name),
  ],
  [/iconTech/, ({ name }) => shipPicture(name, 120, 72)],
  [/mothership|shipPic/i, ({ name }) => shipPicture(name, 320, 180)],
  [
    /tacticsIcon\//,
    ({ number, name }) =>
      plateIcon(
        ['embattle', 'attack', 'heart', 'defense', 'speed', 'target'][number % 6],
        /Min/.test(name) ? 40 : 72,
        tint(`tactics${number}`),
      ),
  ],
  [/iconFormation\//, ({ number }) => formationIcon(number)],
  [/^buff\//, ({ name }) => buffIcon(name)],
  [/halo\//, ({ number, name }) => (number ? emblem(`halo ${name}`, 64) : noHalo)],

  // items
  [/itemIcon\/7\d{3}$/, ({ name }) => framedHead(name)],
  [/itemIcon\/dossier(7\d{3})/, ({ caught: [pilot], number }) => dossier(pilot, tierColor(number))],
  [/itemIconMin\/dossier(7\d{3})/, ({ caught: [pilot], number }) => dossier(pilot, tierColor(number), 44, 1.5)],
  [/itemIconMin\/7\d{3}$/, ({ name }) => headPicture(name, 44)],
  [/itemIconMin\//, ({ name }) => (isUnit(name) ? unitHead(name, 44, false) : itemPicture(name, 44, 0.92))],
  // without a frame, as a thing of its own
  [/itemThing\//, ({ name }) => (isUnit(name) ? unitShard(name) : itemPicture(name, 200, 0.92))],
  [/itemIcon\//, ({ name }) => (isUnit(name) ? unitHead(name) : itemPicture(name))],
  [/common_frame\/item_skip/, ({ number }) => itemFrame(number, 98)],
  [/common_frame\/item_(big_)?/, ({ number, caught: [big] }) => itemFrame(number, big ? 124 : 98)],
  [/itemInfoColorBg\//, ({ number }) => infoHeader(number)],
  [/rechargePrefab\/item\/(\d)_(\d)$/, ({ caught: [tab, state] }) => rechargeTab(Number(tab), state === '2')],

  // signs under public/preload
  [/preload\/(raceIcon|race|cardProperty)\//, ({ number }) => campBadge(number, 40)],
  [/preload\/raceMin\//, ({ number }) => campBadge(number, 24)],
  [/preload\/job(Icon)?\//, ({ number }) => jobBadge(number, 40)],
  [/preload\/job_min\//, ({ number }) => jobBadge(number, 26)],
  [/preload\/profession\//, ({ name }) => plateIcon(hasIcon(name) ? name : 'team', 40)],
  [/preload\/property\//, ({ name }) => attributeIcon(name)],
  [/preload\/star1\//, ({ name }) => star(starKind(name), 38, 38)],
  [/preload\/star\//, ({ name }) => star(starKind(name), 24, 27)],
  [/preload\/card\/team/, ({ number }) => numberBadge(String(number), 40)],
  [/preload\/cardMin\//, ({ number }) => unitCard(number, 126, 170)],
  [/preload\/card\//, ({ number }) => unitCard(number, 190, 290)],
  [/cardProperty\/race|pveMAPrefab\/race/, ({ number }) => campBadge(number, 64)],

  // people
  [/peopleHead\/kuang/, ({ number }) => headFrame(number)],
  [/peopleHead(?:Military)?\/head(?:Pic_\d*?)?([1-6])$/, ({ caught: [commander] }) => headPicture(commander)],
  [/(peopleHead\w*|pilotHead)\//, ({ name }) => headPicture(name)],
  [/userImagePortrait\//, ({ name }) => personPicture(name, 420, 640)],
  [/userImage(Bust|Pvp)\//, ({ name }) => personPicture(name, 360, 520)],
  [/pilotBustMin\//, ({ name }) => cardFace(name)],
  [/pilotBust\//, ({ name }) => pilotFigure(name)],
  [/roleHalfPic\//, ({ name }) => speakerPicture(name)],
  [/pilotPrefab\/quality\d/, ({ number }) => gradeBadge(['n', 'n', 'n', 'r', 'sr', 'ssr'][number] ?? 'ur')],
  [
    /pilotPrefab\/(kuang|quality)_?(small)?/,
    ({ number, caught: [, small] }) => qualityCard(number, small ? 126 : 104, small ? 160 : 142),
  ],
  [/pilotPrefab\/head$/, emptySeat],

  // battle
  [
    /battleQueue\/bg_queue/,
    ({ number }) => svg({ width: 120, height: 40 }, shape('M8 0H120L112 40H0Z', teamColor(number), 'opacity=".85"')),
  ],
  [/battleQueue\/dw/, ({ number }) => numberBadge(String(number), 40, teamColor(number))],
  [/battleQueue\//, ({ number }) => numberBadge(String(number), 40, colors.amber)],
  [/battleScore\/(?:score_)?(.+)$/, ({ caught: [grade] }) => gradeBadge(grade, 64)],
  [/battle3dMap_\d+_Sky$/, ({ name }) => horizonPicture(placeOf(name))],
  [/battle3dMap_\d+(_ground)?$/, ({ name }) => deckPicture(placeOf(name))],

  // marks
  [/arrow_(green|red)$/, ({ name }) => trend(name.endsWith('green'))],
  [/img_sm_gou|tjwc$|_check$/, () => mark('M4 14L11 21L24 6', '#5fbf77')],
  [/tjwwc$|_cross$/, () => mark('M6 6L22 22M22 6L6 22', colors.dim)],
  [/common_mask$/, () => cover(0.72)],
  [/itemMask$/, () => cover(0.6)],
  [/img_dian1$/, () => svg({ width: 12, height: 12 }, circle(6, 6, 5, colors.cyan))],
  [/img_dian0$/, () => svg({ width: 12, height: 12 }, circle(6, 6, 4.5, colors.line))],
  [/_bubble$/, ({ name }) => bubble(/person/.test(name))],

  // campaign
  [/littleGamePrefab\/(\w+)$/, ({ name }) => gamePicture(name)],
  [/img_camp_(green|red)$/, ({ name }) => trend(name.endsWith('green'))],
  [/img_camp_skbd$/, () => icon('time')],
  [/img_camp_w(\d+)$/, ({ number }) => campMark(number, 32, '#ffffff')],
  [/img_camp_\w?(\d+)$/, ({ number, name }) => campMark(number, 32, /_r/.test(name) ? colors.red : '#5fbf77')],
  [/img_(shop_)?camp(\d+)$/, ({ number, caught: [shop] }) => campBadge(number, shop ? 120 : 56)],
  [/mainLineMap\/(\w+)_(\d+)$/, ({ caught: [scene, tile] }) => landTile(scene, Number(tile))],
  [/img_chapterDot_sel$/, standing],
  [/img_chapterSeal$/, chapterSeal],
  [/mainLineChapterBg\/img_chapter/, planet],
  [/town_(\d+)_(lit|asleep)$/, ({ caught: [town, state] }) => townPicture(Number(town), state === 'asleep')],
  [/mainLine\/plot(\d+)(?:_(\w+))?$/, ({ caught: [kind, who] }) => eventPicture(Number(kind), who)],
  [/mainLine\/(?:img_event_)?icon(\d+)/, ({ caught: [kind] }) => eventIcon(Number(kind))],
  [/principalLine\/img_event_icon0$/, () => icon('planet')],
  [/principalLine\/img_event_icon(\d+)$/, ({ caught: [kind] }) => eventIcon(Number(kind))],
  [/principalLine\/plot00$/, () => cardPicture(0, undefined, false)],
  [/principalLine\/(?:img_event_)?plot(\d+)(?:_(\w+))?$/, ({ caught: [kind, who] }) => cardPicture(Number(kind), who)],
  [
    /principalLine\/img_chapter(\d+)_(\d)(_wide)?$/,
    ({ caught: [chapter, camp, wide] }) => chapterPicture(Number(chapter), Number(camp), wide !== undefined),
  ],
  [/public\/bg\/story_(\d+)$/, ({ number }) => chapterSky(number)],
  [
    /(mainLine|principalLine)\/\w*(icon|event_icon)/,
    ({ name, number }) =>
      plateIcon(
        [
          'help',
          'fight',
          'chat',
          'gift',
          'compass',
          'search',
          'boss',
          'shop',
          'planet',
          'radar',
          'wrench',
          'key',
          'crystal',
          'flag',
        ][number % 14],
        56,
        tint(name),
      ),
  ],
  [/(mainLine|principalLine)\/(img_event_)?plot/, ({ name }) => eventCard(name)],
  [/mainLine(Chapter|Map)\w*\//, ({ path }) => scene(path)],
  [/jumpIcon\//, signIcon(96)],

  // guild
  [
    /guildPrefab\/(flagBg|titleBg)/,
    ({ number, caught: [kind] }) => (kind === 'flagBg' ? flagCloth(number) : infoHeader(number, 360, 56)),
  ],
  [/guildPrefab\/flag/, ({ name }) => flagEmblem(name)],
  [/guildPrefab\/create\//, ({ name, number }) => (/Bg/.test(name) ? flagCloth(number) : flagEmblem(name, 56))],

  // gacha
  [
    /buildPrefab\/(gold|purple)$/,
    ({ caught: [kind] }) => (kind === 'gold' ? unitCard(4, 235, 325) : unitCard(3, 177, 293)),
  ],
  [/buildPrefab\/drawcard_/, ({ name }) => sun(/orange/.test(name) ? 4 : /purple/.test(name) ? 3 : 2)],
  [/turnCard\/bigReward/, ({ number }) => itemFrame(number, 120, number === 3)],

  // banners, maps and everything named after its use
  [/basePrefab\/|banner/i, ({ name }) => banner(name, 286, 64)],
  [/city|planet/i, planet],
  [/public\/bg\/hangar/, hangar],
  [new RegExp(`public/bg/(${storyPlaces.join('|')})$`), ({ name }) => storyPlace(name)],
  [/(plotChartlet|public\/bg)\//, ({ name }) => scene(name)],
  [/(^|[/_])(bg|big)\w*\d*$|_bg\b|BG_/i, ({ name }) => scene(name)],
  [
    /(^|\/)(kuang|frame|di|line)\w*$/i,
    ({ name }) => (/line/i.test(name) ? uiPictures['line']() : uiPictures['panel']()),
  ],
  [/pveBattlePrefab\//, ({ number }) => pen(number)],
  [/img_type_(logo|min)_/, ({ name, number }) => plateIcon(modeSigns[number % modeSigns.length], 64, tint(name))],
  [/img_type_|pve\w+\//i, ({ name }) => eventCard(name, 220, 320)],
  [/taskPrefab\/|warOrderPrefab\/|[iI]con/, signIcon(56)],
  [/(^|\/)img_(\w+)$/, ({ caught: [, what] }) => plateIcon(what, 56, tint(what))],
];

/** What stands around a unit on show. */
const unitPieces: Record<string, () => string> = {
  stand,
  standRing,
  rays,
  // Two names for one drawing that differ in the flag. The arrow keeps the call until a path asks
  // for it; without it the record would hold a finished string where a function is expected.
  diamond: () => diamond(true),
  diamondOff: () => diamond(false),
};

/**
 * Indexed by the number modulo the length, so a high number begins again at the front: 11 % 8 is 3
 * and gives 'planet'. A name without digits has the number 0 and gets 'target'. Adding a sign
 * changes the length and with it what numbers of 8 and above show. Standing below the table is
 * fine, because the list is read when a picture is drawn and not while the table is built.
 */
const modeSigns = ['target', 'target', 'tower', 'planet', 'boss', 'burst', 'base', 'fight'];

/**
 * Takes the last run of digits, whatever else follows it: head12_small gives 12, plot3_7 gives 7
 * and quality05 gives 5. No digits give 0, never NaN, so the result can go into a modulo or an
 * index.
 */
const number = (name: string) => Number(/(\d+)\D*$/.exec(name)?.[1] ?? 0);

/**
 * The picture of a path, as an SVG document; its width and height are its size on the screen of 1280 x 720. What no pattern
 * knows gets an emblem or a sign of its own, always the same.
 */
export function picture(path: string): string {
  // Without a slash lastIndexOf gives -1, the cut begins at 0 and the whole path is the name. A
  // path that ends in a slash has an empty name.
  const name = path.slice(path.lastIndexOf('/') + 1);
  // A new entry must stand above each wider pattern that would also fit. ui/unit/sign3 stops at
  // the entry for signs and draws sign 3; ui/unit/rays passes that one and the other special ones
  // before ui/unit/ takes it. An entry below the general ui/ is never reached by a path that
  // starts with ui/.
  for (const [pattern, draw] of patterns) {
    // None of the patterns has the g flag, so exec starts at the beginning of the path each time.
    // With that flag a pattern would remember where it stopped, and the same path could match on
    // one call and fail on the next.
    const match = pattern.exec(path);
    // The first match ends the search for good, even if its drawer doesn't know the name; this is
    // why so many entries end in an icon as their own fallback. The slice drops the full match, so
    // caught begins with the first group.
    if (match) return draw({ path, name, number: number(name), caught: match.slice(1) });
  }
  // Reached when no pattern fits. Here the whole name has to be a unit's number; digits inside a
  // longer name don't count, or unrelated pictures would turn into units.
  if (isUnit(name)) return unitPicture(name);
  // A name with an icon looks the same in whatever folder it lies, since sign and tint both come
  // from the name. The emblem is made from the full path instead, so equal names in two folders
  // are told apart.
  return hasIcon(name) ? plateIcon(name, 64, tint(name)) : emblem(path, 64);
}

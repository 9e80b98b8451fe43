/*
 * Ties effect names to recipes and colours. The order of the rows carries meaning: `hit_gun_B`
 * also fits the gun row, but `hit_\w+_B$` stands above it, so it gets the light behind. Patterns
 * without `^` or `$` match inside longer words too: `soldier` would land on `die` and become a
 * wreck. A maker receives the seed, and a row that needs further settings wraps its maker in a
 * function, as `dc_02` does. A row without a colour leaves the third place undefined, so a reader
 * of the table has to cope with that.
 */
import type { Recipe } from './build';
import {
  arrows,
  bolt,
  cast,
  charge,
  control,
  favour,
  freeze,
  heal,
  ignite,
  lance,
  landing,
  revive,
  sweep,
} from './casts';
import { arcHit, bladeHit, blast, dust, energyHit, fireBehind, gunHit, lightBehind, ramHit, wreck } from './hits';
import { aura, burning, dazed, dome, embers, frame, frozen, glints, screen, shot, spin, trail } from './lasting';
import { banner, glare, glory, reveal, sheen, streaks, tap, victory } from './screens';

/** What an effect's name says about it, first match first; the colour goes with the meaning. */
export const recipes: readonly (readonly [RegExp, (seed: number) => Recipe, color?: string])[] = [
  // the interface
  [/click|tap|touch/i, tap, 'cyan'],
  [/dc_01|landing|drop/i, (seed) => landing(seed, false), 'cyan'],
  [/dc_02/i, (seed) => landing(seed, true), 'cyan'],
  [/jtkp/i, () => frame(1), 'amber'],
  [/wpcx|itemShow/i, reveal],

  // whole screens
  [/victory_light/i, glare, 'gold'],
  [/victory/i, victory, 'gold'],
  [/glint/i, glints, 'gold'],
  [/ultimate_back|streak/i, streaks, 'cyan'],
  [/ultimate_light|_back|_bg/i, glare, 'blue'],
  [/^(captain_light|pilot)$/, sheen, 'amber'],
  [/^switch$/, glory, 'gold'],
  [/ck_0|banner|win|lose/i, banner],
  [/ember/i, embers, 'amber'],

  // blows
  [/hit_fire_B/i, fireBehind, 'fire'],
  [/hit_\w+_B$/i, lightBehind],
  [/hit_(kinetic|gun)/i, gunHit, 'amber'],
  [/hit_blade|slash|cut/i, bladeHit],
  [/hit_ram/i, ramHit, 'amber'],
  [/hit_arc/i, arcHit, 'violet'],
  [/hit_blast/i, (seed) => blast(seed, 0.8), 'fire'],
  [/hit_energy/i, energyHit, 'cyan'],
  [/unit_boom|wreck|die/i, wreck, 'fire'],
  [/^dust$/, dust],
  [/revive|fuhuo/i, revive, 'gold'],

  // what flies
  [/trail/i, trail, 'fire'],
  [/missile|bullet|daodan/i, (seed) => shot(seed % 2 === 0)],
  [/muzzle|spark/i, (seed) => gunHit(seed, 0.7), 'amber'],

  // buffs and casts
  [/^cast_help/i, heal, 'green'],
  // It plays where blows strike, and the light comes from the ground.
  [/^hit_repair/i, (seed) => ({ ...heal(seed), lift: -146 }), 'green'],
  [/^(cast|ultimate)/i, cast],
  [/freeze_loop/i, frozen, 'cyan'],
  [/buff_freeze/i, freeze, 'cyan'],
  [/buff_burn$/i, ignite, 'fire'],
  [/(stun|silence|seal)\w*loop/i, dazed, 'gold'],
  [/buff_(stun|silence|taunt|seal)/i, control],
  [/buff_(charge|cloak|repair)$/i, favour],
  [/screen/i, screen, 'cyan'],
  [/shield_loop/i, dome, 'cyan'],
  [/buff_shield/i, favour],
  [/(atk|def|speed|power)\w*up/i, (seed) => arrows(seed, true), 'green'],
  [/(atk|def|speed|power)\w*down/i, (seed) => arrows(seed, false), 'fire'],
  [/light|repair|heal|cure|help|recover/i, heal, 'green'],
  [/burn|fire|flame/i, burning, 'fire'],
  [/shield|guard|dome|armor/i, dome, 'cyan'],
  [/boom|blast|explo|bomb/i, blast, 'fire'],
  [/beam|laser|ray|lance/i, lance, 'cyan'],
  [/crescent|blade/i, sweep],
  [/bolt|thunder|shock|stun|silence/i, bolt, 'violet'],
  [/charge|xuli|gather/i, charge],
  [/cast|skill/i, cast],
  [/loop|buff|aura|halo|ring/i, aura],
  [/load|wait/i, spin, 'cyan'],
];

/** Where the name tells nothing: in the interface a light, on the stage a hit. */
export const plainUi = reveal;
/**
 * Passes on the seed alone, so `gunHit` keeps its own default for the second argument, which the
 * muzzle row sets to 0.7.
 */
export const plainStage = (seed: number) => gunHit(seed);
/**
 * The caller chooses the number it takes. The `jtkp` row drops its seed and always passes 1, so
 * the seed has no influence there.
 */
export const frameGlow = frame;

/*
 * Turns an effect's name into a skeleton and its picture. Patterns in the name pick the recipe for
 * the motion and, apart from that, the glow; a family at its end adds debris. The same recipe is
 * then filed under each call name that suits the stage or the interface, and the finished plan
 * goes to the builder.
 */
import type { Family } from '../../content/enemies';
import type { SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { mixColors, tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { liveries } from '../enemies/paints';
import { buffColor, buffSigns } from '../icons/buffs';
import { campGlow } from '../units/paints';
import { buildEffect, type EffectPlan } from './build';
import { debris } from './debris';
import { scattering } from './hits';
import { frameGlow, plainStage, plainUi, recipes } from './recipes';
import type { Glow } from './sprites';

const colors: Record<string, Glow> = {
  cyan: { color: '#2fbfe0', bright: '#b4f4ff' },
  amber: { color: '#ff9d2e', bright: '#ffe6a8' },
  gold: { color: '#f3b63a', bright: '#fff0bf' },
  fire: { color: '#ff6a2e', bright: '#ffd27a' },
  green: { color: '#3fc873', bright: '#caffdb' },
  blue: { color: '#3f7fe8', bright: '#b5d4ff' },
  violet: { color: '#9a62f0', bright: '#e2cdff' },
};

/** Item lights are numbered by quality: 2 is the first that has one. */
const ofTier = (tier: number): Glow => ({
  color: tierColor(tier),
  bright: mixColors(tierColor(tier), '#ffffff', 0.65),
});

/** A buff shows its sign in the colour of its icon: `buff_atkUp`. */
function buffGlow(name: string): Glow | undefined {
  // For `buff_atkUp`, buff is `atkUp` and picks the colour, while kind is `atk` and picks the
  // sign, so a rise and a fall share one sign.
  const [, buff, kind] = /^buff_((\w+?)(?:Up|Down)?)$/.exec(name) ?? [];
  if (!buff || !buffSigns[kind]) return undefined;
  const color = buffColor(buff);
  return { color, bright: mixColors(color, '#ffffff', 0.7), sign: buffSigns[kind] };
}

/**
 * The first match wins, so the order matters: a recipe's own colour counts only when the name
 * holds no buff, family, camp, item or banner.
 */
function glowOf(name: string, onStage: boolean, color?: string): Glow {
  const buff = buffGlow(name);
  if (buff) return buff;
  const family = familyIn(name);
  if (family) return { color: liveries[family].glow.mid, bright: liveries[family].glow.light, debris: debris[family] };
  // Weapons burn in the colour of their camp.
  const camp = onStage && /_([1-6])(_B)?$/.exec(name);
  if (camp) return campGlow(Number(camp[1]));
  const item = /wpcx_(\d)/.exec(name);
  if (item) return ofTier(Number(item[1]) + 1);
  const banner = /ck_0(\d)/.exec(name);
  if (banner) return ofTier(Number(banner[1]) + 1);
  // The recipe must name a key of `colors`: the table takes any string, so the compiler lets a
  // misspelt one through as undefined.
  if (color) return colors[color];
  if (/energy|beam/i.test(name)) return colors['cyan'];
  return colors[['amber', 'cyan', 'violet', 'green', 'fire', 'blue'][seedOf(name) % 6]];
}

/** Enemies strike in the manner of their family: `hit_blade_kitchen`. */
function familyIn(name: string): Family | undefined {
  // Without an underscore lastIndexOf gives -1, so the whole name is tested.
  const last = name.slice(name.lastIndexOf('_') + 1);
  return Object.hasOwn(debris, last) ? (last as Family) : undefined;
}

/** The names under which callers ask for an effect; a lone effect shows the same under each of them. */
const calls = {
  once: ['skill0'],
  stage: ['skill0', 'skill1', 'skill2', 'skill3'],
  ui: ['skill0', 'skill1', 'skill2', 'skill3', 'idle', 'run', 'run1', 'run2', 'animation'],
};
const callsOf = (name: string, onStage: boolean) =>
  onStage ? calls[/^(cast|crescent|lance)/.test(name) ? 'stage' : 'once'] : calls.ui;

export function effectSkeleton(name: string, onStage: boolean): { data: SkeletonData; picture: string } {
  const seed = seedOf(name) % 1000;
  // The first recipe whose pattern fits wins, so their order counts; with none, the plain one
  // steps in.
  const [, make = onStage ? plainStage : plainUi, color] = recipes.find(([words]) => words.test(name)) ?? [];
  const plain = make(seed);
  const recipe = familyIn(name) ? scattering(plain, seed) : plain;
  const plan: EffectPlan = {
    glow: glowOf(name, onStage, color),
    animations: Object.fromEntries(callsOf(name, onStage).map((call) => [call, recipe])),
  };
  // Must follow the filling of the plan, since it replaces the shared recipe under `skill0` to
  // `skill2`.
  if (/jtkp/i.test(name)) for (const step of [0, 1, 2]) plan.animations[`skill${step}`] = frameGlow(step);
  return buildEffect(plan);
}

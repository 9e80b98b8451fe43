import { fightsClose, unitBuild } from '../../art/units/build';
import { ASSAULT, bosses, CONTROL, cast, DEFENCE, ENERGY, MOBILITY, SUPPORT } from '../cast';
import { type Effect, isHelp, type Target } from '../effects';
import { range } from '../rows';
import { type SkillKind, skillGroups } from '../skillIds';

/** How a skill looks on the stage, a row a skill group. */
export interface SkillShowRow {
  id: number;
  /** normalSkill, activeSkill, uniqueSkill or exSkill: the unit's animation skill0 to skill3. */
  action: string;
  ani: string;
  ani_pos: number;
  hitAni: string;
  hitAni_pos: number;
  missile: number;
  /** 0 stays, 1 goes to the first target, 2 to the centre line, 3 to the centre line level with the target. */
  moveTo: number;
  moveType: number;
  offsetXY: [number, number];
  skillBG: string;
  skillLight: string;
}

const ON_CASTER = 1;
const ON_TARGET = 3;

const actions: Record<SkillKind, string> = {
  normal: 'normalSkill',
  active: 'activeSkill',
  ultimate: 'uniqueSkill',
  chase: 'exSkill',
  robot: 'normalSkill',
  ship: 'normalSkill',
  passive: '',
};

const harmOf = new Map([...cast, ...bosses].map(({ id, harm }) => [id, harm]));

/** What a blow leaves is of the weapon and of the camp, `hit_blade_3`; what ends in `_B` shows behind the target. */
const weapons = { [ASSAULT]: 'gun', [MOBILITY]: 'blade', [DEFENCE]: 'ram', [CONTROL]: 'arc', [SUPPORT]: 'energy' };

function blowOf(owner: string): string {
  const { role, camp } = unitBuild(owner);
  const blow = `hit_${weapons[role as keyof typeof weapons]}_${camp}`;
  return role === ASSAULT || role === DEFENCE ? `${blow},hit_fire_B` : blow;
}

/** Who strikes by hand goes to the first whom the blow meets, or into the middle of all; others stay farther off. */
const placeOf = ({ to }: Effect, isClose: boolean) =>
  to === 'enemies' ? 2 : !isClose && (to === 'row' || to === 'column') ? 3 : 1;
/** Before the target, or a step before the middle. */
const beforeTarget = -225;
const beforeMiddle = -60;

/** Shots by their number and the camp whose colour they burn in. */
const [BURST, BEAM, SALVO, BARRAGE] = [1, 2, 3, 4];
const missileOf = (shot: number, camp: number) => shot * 10 + camp;

/** Great skills and shoulder cannons send missiles; where many are struck each gets fewer. */
const shotOf = (kind: SkillKind, to: Target, harm?: number) => {
  if (kind !== 'normal') return ['row', 'column', 'enemies'].includes(to) ? BARRAGE : SALVO;
  return harm === ENERGY ? BEAM : BURST;
};

export const C_skillActive: SkillShowRow[] = skillGroups.flatMap(({ id, owner, kind, strike }) => {
  if (!strike) return [];
  const [first] = strike.effects;
  const help = isHelp(strike);
  const stays = kind === 'ship' || kind === 'robot' || help || first.does !== 'damage';
  const { camp, role } = unitBuild(String(owner));
  const aimed = kind === 'normal' || first.to === 'random' || (kind === 'active' && role === ASSAULT);
  // Missiles bring the whole damage of a target at once: several hits in a row are struck by the unit itself.
  const isClose = fightsClose(String(owner));
  const shoots = !stays && aimed && first.times === 1 && !isClose;
  const moveTo = stays || shoots ? 0 : placeOf(first, isClose);
  const hitEffect = help ? 'hit_repair' : kind === 'ship' ? 'hit_blast,hit_fire_B' : blowOf(String(owner));
  return {
    id,
    action: actions[kind],
    ani: help ? 'cast_help' : kind === 'ultimate' ? `cast_${camp}` : '0',
    ani_pos: ON_CASTER,
    hitAni: shoots ? '0' : hitEffect,
    hitAni_pos: ON_TARGET,
    missile: shoots ? missileOf(shotOf(kind, first.to, harmOf.get(owner)), camp) : 0,
    moveTo,
    moveType: 0,
    offsetXY: [moveTo === 0 ? 0 : moveTo === 1 ? beforeTarget : beforeMiddle, 0],
    skillBG: kind === 'ultimate' ? 'ultimate_back' : '0',
    skillLight: kind === 'ultimate' ? 'ultimate_light' : '0',
  };
});

export interface MissileRow {
  id: number;
  /** 0 skeleton, 1 3D model. */
  type: number;
  res: string;
  muzzle: string;
  offset: string;
  flySpeed: number;
  flyType: number;
  attackType: number;
  across: number;
  parabolic: number;
  delay: number;
  /** Shot times in ms, and each shot's share of the damage in percent. */
  showtime: number[];
  damage: number[];
  hitEffect: string;
}

const missileRow = (id: number, more: Partial<MissileRow>): MissileRow => ({
  id,
  type: 0,
  res: 'missile_bullet',
  muzzle: 'muzzle',
  offset: '0,0',
  flySpeed: 2400,
  flyType: 0,
  attackType: 1,
  across: 0,
  parabolic: 0,
  delay: 0,
  showtime: [0],
  damage: [100],
  hitEffect: 'hit_kinetic',
  ...more,
});

export const missile: MissileRow[] = range(1, 6).flatMap((camp) => [
  missileRow(missileOf(BURST, camp), {
    res: `missile_bullet_${camp}`,
    showtime: [0, 90, 180],
    damage: [30, 30, 40],
    hitEffect: `hit_gun_${camp},hit_fire_B`,
  }),
  missileRow(missileOf(BEAM, camp), { res: `missile_beam_${camp}`, flySpeed: 3200, hitEffect: `hit_energy_${camp}` }),
  ...[
    { shot: SALVO, showtime: [0, 120, 240, 360], damage: [25, 25, 25, 25] },
    { shot: BARRAGE, showtime: [0, 200], damage: [40, 60] },
  ].map(({ shot, ...more }) =>
    missileRow(missileOf(shot, camp), {
      type: 1,
      res: `missile00${1 + (camp % 3)}`,
      muzzle: 'cannon',
      flySpeed: 1100,
      flyType: 1,
      parabolic: 1,
      hitEffect: 'hit_blast,hit_fire_B',
      ...more,
    }),
  ),
]);

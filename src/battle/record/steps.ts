import type {
  BattleBuffAdd,
  BattleSkill,
  BattleStepKind,
  BattleStepRecord,
  BattleSteps,
  BattleTarget,
} from '../../net/protocol';

/*
 * Steps as the reader of a fight hands them out: its own copies, on which it notes what the stage has to know. Such notes
 * begin with "c_", but for two; the server sends none of them.
 */

export interface PlayedTarget extends BattleTarget {
  /** This hit brings the unit back to life. */
  c_revive?: boolean;
}

export interface PlayedBuffAdd extends BattleBuffAdd {
  /** It comes with one hit of a combo: the stage adds it then. */
  c_isComboAddBuff?: boolean;
  /** The unit, or its side, has a buff of that kind already. */
  c_isSuperposeBuff?: boolean;
}

export interface PlayedSkill extends BattleSkill {
  /** For a skill with several hits: the first hit on each target. */
  defHeroInfoArr: PlayedTarget[];
  /** For a skill with several hits: whom each of them strikes. */
  c_defSegmentArr?: PlayedTarget[][];
  /** What the single hits of a combo bring. */
  c_comboAddBuff?: Pick<PlayedSteps, 'buffAdd'>[];
  bDoubleHitNextSkill?: boolean;
  bChaseHitNextSkill?: boolean;
}

export type PlayedSteps = Omit<BattleSteps, 'skill' | 'shipSkill' | 'reinforceSkill' | 'buffAdd' | 'modifyHp'> & {
  skill: BattleSteps['skill'] & PlayedSkill;
  shipSkill: PlayedSkill;
  reinforceSkill: PlayedSkill;
  buffAdd: PlayedBuffAdd;
  modifyHp: BattleSteps['modifyHp'] & { c_revive?: boolean };
};
export type PlayedStep = { [Kind in BattleStepKind]: Pick<PlayedSteps, Kind> }[BattleStepKind];

/** The payload of a unit's, a ship's or a robot's skill; undefined for any other step. */
export function skillOf(step: Partial<PlayedSteps> | undefined): PlayedSkill | undefined {
  return step?.skill ?? step?.shipSkill ?? step?.reinforceSkill;
}

/** Every target, of a skill with several hits once for each of them. */
export const targetsOf = ({ c_defSegmentArr, defHeroInfoArr }: PlayedSkill): PlayedTarget[] =>
  c_defSegmentArr?.flat() ?? defHeroInfoArr;

export function kindOf(step: PlayedStep): BattleStepKind {
  // Object.keys would make a list for each of thousands of steps.
  for (const kind in step) return kind as BattleStepKind;
  return 'end';
}

type Fields = Record<string, unknown>;
type Check = (payload: unknown) => boolean;
/** The numbers that a step of each kind can't do without. */
type Needed<Kind extends BattleStepKind> = readonly Extract<keyof BattleSteps[Kind], string>[];

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isAmount = (value: unknown) => value === undefined || Number.isFinite(value);
const isListOf = (check: Check) => (value: unknown) =>
  value === undefined || (Array.isArray(value) && value.every(check));

const has =
  <Kind extends BattleStepKind>(...needed: Needed<Kind>): Check =>
  (payload) =>
    isFields(payload) && needed.every((name) => Number.isFinite(payload[name]));

const surplus = ['surplusHp', 'surplusHpShield', 'surplusHpArmor'] as const;
const amounts = ['hp', 'hpShield', 'hpArmor', ...surplus] as const;
const isAmounts = isListOf(Number.isFinite);
const amountLists = (['def', 'atk'] as const).flatMap(
  (who) => [`${who}SubHpArr`, `${who}SubHpShieldArr`, `${who}SubHpArmorArr`, `${who}AddHpArr`] as const,
);

const isHit = (hit: unknown): hit is Fields =>
  isFields(hit) && Number.isFinite(hit.id) && amounts.every((name) => isAmount(hit[name]));
const areShares = isListOf(isHit);
const isTarget: Check = (target) =>
  isHit(target) && areShares(target.shareDefHeroInfoArr) && amountLists.every((name) => isAmounts(target[name]));
const areTargets = isListOf(isTarget);

const isActor = has<'skill'>('id', 'teamId', 'skillId');
const isSkill: Check = (skill) =>
  isActor(skill) && areTargets((skill as Fields).defHeroInfoArr) && isAmounts((skill as Fields).defIdArr);
const isSummoner = has<'summonSkill'>('id');
const areSummons = isListOf(
  (summon) => isFields(summon) && ['id', 'heroId', 'hpMax'].every((name) => Number.isFinite(summon[name])),
);

const checks: Record<BattleStepKind, Check> = {
  round: Number.isFinite,
  begin: Boolean,
  end: Boolean,
  skill: isSkill,
  shipSkill: isSkill,
  reinforceSkill: isSkill,
  buffAdd: has<'buffAdd'>('buffId', 'uniqueId'),
  buffRemove: has<'buffRemove'>('buffId', 'uniqueId'),
  addShield: has<'addShield'>('id'),
  addArmor: has<'addArmor'>('id'),
  curShieldAndArmor: has<'curShieldAndArmor'>('id'),
  modifyHp: has<'modifyHp'>('id'),
  modifyPos: has<'modifyPos'>('id', 'pos'),
  changeEnergy: has<'changeEnergy'>('teamId', 'energy'),
  summonSkill: (payload) => isSummoner(payload) && areSummons((payload as Fields).heroInfoArr),
  summonRemove: has<'summonRemove'>('id'),
};
const isKind = (name: string): name is BattleStepKind => Object.hasOwn(checks, name);

/** What is wrong with a step as it came from the server; undefined when it can be played. */
function faultOf(step: unknown): string | undefined {
  if (!isFields(step)) return 'no step';
  const kinds = Object.keys(step);
  const [kind] = kinds;
  if (!kind || !isKind(kind)) return `unknown kind ${kind}`;
  if (kinds.length > 1) return `several kinds at once: ${kinds}`;
  return checks[kind](step[kind]) ? undefined : `broken ${kind}`;
}

function copyOf<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(copyOf) as Value;
  if (!isFields(value)) return value;
  const copy: Fields = { ...value };
  for (const name in copy) if (typeof copy[name] === 'object') copy[name] = copyOf(copy[name]);
  return copy as Value;
}

/** A deep copy without the steps that can't be played; `report` hears what was wrong with them. */
export function playableSteps(steps: readonly BattleStepRecord[], report: (fault: string) => void): PlayedStep[] {
  return steps.flatMap((step) => {
    const fault = faultOf(step);
    if (fault) report(fault);
    return fault ? [] : withTargets(copyOf(step));
  });
}

/** A skill that changes nobody's values may come without a list of targets. */
function withTargets(step: PlayedStep): PlayedStep {
  const skill = skillOf(step);
  if (skill) skill.defHeroInfoArr ??= [];
  return step;
}

const numbered = <Name extends string, Number extends number>(name: Name, ...numbers: Number[]) =>
  Object.fromEntries(numbers.map((n) => [name + n, name + n])) as { [N in Number as `${Name}${N}`]: `${Name}${N}` };

/** Names of nodes that the guide points at although they are made while their screen runs. */
export const GuideNodeEnum = {
  ...numbered('carrierCfgActiveSkill', 0, 1, 2),
  ...numbered('carrierAttack', 1, 2, 3, 4, 5),
  ...numbered('embattlePos', 1, 2, 3, 4, 5, 6, 7, 8, 9, 10),
  addPilot: 'addPilot',
  setSupportItem0: 'setSupportItem0',
} as const;
export type GuideNodeEnum = (typeof GuideNodeEnum)[keyof typeof GuideNodeEnum];

/** Language keys of the camps and roles by their number; 0 stands for all of them. */
const campKeys = [1, 4, 5, 6, 8, 9, 7].map((key) => `3_embattleHeroSelect${key}`);
const roleKeys = [2, 10, 11, 12, 13, 14].map((key) => `3_embattleHeroSelect${key}`);

export const campName = (camp: number) => campKeys[camp] ?? campKeys[0];
export const roleName = (role: number) => roleKeys[role] ?? roleKeys[0];

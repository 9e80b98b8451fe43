import { uniq } from 'es-toolkit';
import { robots as cast, milestoneAttack } from '../cast';
import { type Text, texts } from './texts';

const milestones = uniq(cast.map(({ quality }) => quality)).map((quality): [string, Text] => {
  const attack = milestoneAttack(quality);
  return [`robot_milestone${quality}`, [`额外攻击+${attack}`, `Extra attack +${attack}`, `Tấn công thêm +${attack}`]];
});

/** The robots' factory, beside what table 4 has of it. */
export const robots: Record<string, Text> = {
  ...Object.fromEntries(milestones),
  ...texts({
    ui_robotLevel: ['强化{0}级', 'Level {0}', 'Cấp {0}'],
    ui_robotStar: ['{0}星', 'Stars: {0}', '{0} sao'],
    ui_robotExp: ['工业经验', 'Industry EXP', 'KN công nghiệp'],
    ui_robotGain: ['攻击+{0}', 'Attack +{0}', 'Tấn công +{0}'],
  }),
};

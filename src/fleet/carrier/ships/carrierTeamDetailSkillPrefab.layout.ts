import { popup } from '../../../foundation/layout/controls';
import { column, screen } from '../../../foundation/layout/pieces';
import { carrierTeamDetailSkillPrefab } from './carrierTeamDetailSkillPrefab';

export default screen(
  carrierTeamDetailSkillPrefab,
  [
    popup('6_carrier_10001', { width: 920, height: 394 }, [
      column('_skills', { left: 0, right: 0, top: 0, bottom: 0, gap: 12 }),
    ]),
  ],
  { blocks: true },
);

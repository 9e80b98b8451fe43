/*
 * Lays out the boss challenge screen as a tilted paper notice on the left and a box of panels on
 * the right, followed by the shared challenge head. Names that begin with an underscore are the
 * nodes bossChallengePrefab fills through $ui, so a rename here has to be made there too. The
 * challenge button gets its Reminder component here because the class calls $Reminder on it, and
 * the hurt reward popup starts hidden until a mark is tapped.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, panel, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import hurtReward from '../../pve/worldBoss/pveMFHurtRewardPrefab.layout';
import { bossChallengePrefab } from './bossChallengePrefab';
import { challengeRanks } from './bossChallengeRankPrefab.layout';
import { challengeHead } from './challengeHead';

/**
 * Dark brown for the words that lie straight on the sheet.
 */
const ink = '#3a2a18';
/**
 * Leaves 36 free on either side of the 400 wide sheet, so a line of text has 328. The const
 * assertion keeps 'center' a literal type instead of a plain string.
 */
const onPaper = { left: 36, right: 36, align: 'center' } as const;
/**
 * Shared by the headings of the panels, which add their own place and width.
 */
const small = { size: 17, weight: 600, color: color.dim } as const;

/** The wanted one on a notice, what is known of it, and what hurting it pays. */
export default screen(bossChallengePrefab, [
  box('notice', { left: 24, width: 400, height: 520, centerY: -30, angle: 2 }, [
    picture('sheet', 'ui/event/notice', { width: 400, height: 520 }),
    text('wanted', {
      ...onPaper,
      key: 'challenge_wanted',
      top: 26,
      height: 84,
      size: 66,
      bold: true,
      color: '#7a2f22',
    }),
    picture('_boss', '', { top: 128, width: 214, height: 254, color: '#c8a878' }),
    text('_labBoss', { ...onPaper, top: 400, height: 36, size: 28, bold: true, color: ink }),
    text('_labBest', { ...onPaper, top: 440, height: 26, size: 19, weight: 600, color: ink }),
  ]),
  box('known', { right: 16, width: 644, height: 530, centerY: -34 }, [
    panel({ left: 0, width: 318, top: 0, height: 296 }),
    text('skills', { key: 'challenge_knownFor', left: 18, top: 14, width: 280, ...small }),
    row('_skills', { left: 18, top: 42, width: 282, height: 66, gap: 12 }),
    text('heroes', { key: 'challenge_enemies', left: 18, top: 128, width: 280, ...small }),
    rewards('_heroes', { left: 18, top: 156, width: 282, size: 68, gap: 8 }),
    richText('_labBonus', { left: 18, width: 282, top: 238, size: 17 }),
    panel({ right: 0, width: 316, top: 0, height: 296 }),
    placed('_ranks', challengeRanks('4_activity29', 284), { right: 16, top: 16 }),
    panel({ left: 0, right: 0, top: 306, height: 118 }),
    text('marks', { key: '5_bossChallenge3', left: 18, top: 318, width: 300, ...small }),
    row('_marks', { left: 12, right: 12, top: 342, height: 74, gap: 6, justify: 'center' }),
    placed('_hurtReward', hurtReward, { left: 132, top: 180, active: false }),
    amberButton(
      '_btnChallenge',
      '3_pveVirtualDrill1',
      { right: 0, width: 316, bottom: 0, height: 92, size: 32, with: (node) => void node.addComponent(Reminder) },
      [redDot()],
    ),
  ]),
  ...challengeHead,
]);

/*
 * Runs timed research on a player's workstations, paid with items and rewarded with items. Each
 * request first gets the list of works, and is refused there while the feature is locked. Starting
 * and collecting then change the work objects in place, and change stores the list under
 * user.experimentData. A work with a grade is occupied, finished or not, until it is collected;
 * one without a grade is idle.
 */
import { experiments } from '../../content/experiments';
import { Feature } from '../../src/data/unlocks/Feature';
import { idleWork, type ResearchData, ResearchRules, type Work } from '../../src/fleet/research/ResearchRules';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { whenSetBack } from '../rules/gameDay';
import { give, owned, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { isUnlocked } from '../rules/unlocks';

const rules = new ResearchRules(configTables);

/** The lab of the space port: workstations that turn notes into unit data, each in its time. */
export const research = feature({
  'game.researchHandler.start': (player, { grade }) => {
    const works = worksOf(player);
    if (!begin(player, works, grade)) throw refuse(Code.inUse);
    change(player, { works });
    return {};
  },

  /** As many as there are idle workstations and notes for. */
  'game.researchHandler.startAll': (player, { grade }) => {
    const works = worksOf(player);
    if (!begin(player, works, grade)) throw refuse(Code.inUse);
    // canPay is asked before every further start, so the loop ends quietly when the items run out,
    // as it does when begin finds no idle work. With three idle works and items for two, two start
    // and the third stays idle.
    while (canPay(player, grade) && begin(player, works, grade));
    change(player, { works });
    return {};
  },

  /** Nobody pays for a research that has just ended by itself. */
  'game.researchHandler.finishNow': (player, { slot }) => {
    const works = worksOf(player);
    // Slots count from 1, so slot 1 is works[0]. A slot outside the list is refused like an idle
    // one.
    const work = works[slot - 1];
    if (!work?.grade) throw refuse(Code.notActive);
    // The price needs the old endTime, so it is taken before the next line overwrites that.
    take(player, rules.finishPrice(work, player.now));
    work.endTime = player.now;
    return { rewards: collect(player, works, [work]) };
  },

  'game.researchHandler.receive': (player) => {
    const works = worksOf(player);
    const finished = works.filter(({ grade, endTime }) => grade && endTime <= player.now);
    if (!finished.length) throw refuse(Code.notActive);
    return { rewards: collect(player, works, finished) };
  },

  'game.researchHandler.openSlot': (player) => {
    const works = worksOf(player);
    if (works.length >= rules.mostWorks) throw refuse(Code.atItsLimit);
    const claimed = experiments.filter(({ id }) => player.own.taskClaims[id]).length;
    const lab = { level: player.user.level ?? 1, experiments: claimed };
    // The conditions are those of the workstation to be opened: with two open, they are asked for
    // number 3.
    if (!rules.conditions(works.length + 1, lab).every(({ isMet }) => isMet)) throw refuse(Code.notActive);
    change(player, { works: [...works, idleWork()] });
    return {};
  },
});

const dataOf = ({ user }: Player) => user.experimentData ?? {};

function worksOf(player: Player): Work[] {
  if (!isUnlocked(player.user, Feature.research)) throw refuse(Code.levelTooLow);
  return rules.worksOf(dataOf(player));
}

/**
 * Merges over what is stored, so writing the works alone leaves typeCountMap as it was.
 */
function change(player: Player, part: ResearchData): void {
  player.user.experimentData = { ...dataOf(player), ...part };
}

/** Pays for a research on the first idle workstation; false when all are busy. */
function begin(player: Player, works: Work[], grade: number): boolean {
  const row = rules.grade(grade);
  if (!row) throw refuse(Code.noSuchThing);
  const idle = works.find((work) => !work.grade);
  if (!idle) return false;
  take(player, row.cost);
  // This fills an object of the caller's list; the caller still has to store the list with change.
  Object.assign(idle, { grade, endTime: endIfBegunNow(player, grade) });
  return true;
}

function endIfBegunNow({ user, now }: Player, grade: number): number {
  const { level } = user.workShopData ?? {};
  return now + rules.duration(grade, level);
}

whenSetBack((player) => {
  const { works } = dataOf(player);
  // No research may have longer to run than one begun now. If it has five hours left but takes
  // two, it is cut to two; an earlier end stays.
  const right = (work: Work) => ({ ...work, endTime: Math.min(work.endTime, endIfBegunNow(player, work.grade)) });
  if (works) change(player, { works: works.map(right) });
});

const canPay = (player: Player, grade: number) =>
  (rules.grade(grade)?.cost ?? []).every(({ id, num }) => owned(player, id) >= num);

/** The workstations are idle again, and what they found is the player's. */
function collect(player: Player, works: Work[], finished: Work[]): ItemEntry[] {
  const typeCountMap = { ...dataOf(player).typeCountMap };
  const found = finished.flatMap(({ grade }) => {
    // Two finished works of one grade raise its count by 2.
    typeCountMap[grade] = (typeCountMap[grade] ?? 0) + 1;
    return rules.grade(grade)!.reward;
  });
  // Counts and rewards are read from the grade, so the works are reset only after that. They are
  // the same objects as in the full list, which is stored next.
  for (const work of finished) Object.assign(work, idleWork());
  change(player, { works, typeCountMap });
  return give(player, found);
}

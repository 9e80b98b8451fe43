import { range } from 'es-toolkit';
import {
  answerWeight,
  feignCount,
  isAskedOut,
  linePossibilities,
  paperLines,
  type Torture,
} from '../../src/campaign/games/crossExamination/questioning';
import { EventKind, LOST, WON } from '../../src/campaign/tables/storyEvents';
import type { Random } from '../battle/Random';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import type { StoryEvent } from './offer';
import { settings } from './story';

/** What each further line on the papers adds to the chance at the start. */
const ratePerLine = 5;
const fewestLines = 2;
const answersOffered = 3;

/** The questioning of this event, as far as it has come. */
export function questioningOf(player: Player, event: StoryEvent): Torture {
  const campaign = player.own.campaign;
  if (event.event_type !== EventKind.interrogation) throw refuse(Code.notActive);
  const { torture } = campaign;
  if (torture && 'event' in torture && torture.event === event.event_id) return torture;
  const [rate, questions] = event.game4_questions;
  const feigns = player.random
    .some(range(1, feignCount + 1), 3)
    .map((id, i) => ({ id, lines: fewestLines + i, rate: rate + i * ratePerLine }));
  const begun: Torture = { event: event.event_id, feigns, answers: [], questions, rate: 0 };
  campaign.torture = begun;
  return begun;
}

/** Puts on one of the disguises: the player gets its papers to read. */
export function chooseFeign(player: Player, torture: Torture, index: number): void {
  const feign = torture.feigns[index];
  if (!feign || torture.feign) throw refuse(Code.notActive);
  const lines = player.random.some(range(paperLines), feign.lines);
  const papers = range(paperLines).map((line) =>
    lines.includes(line) ? 1 + Math.floor(player.random.next() * linePossibilities) : 0,
  );
  // Who has more papers is asked about all of them.
  const questions = Math.max(torture.questions, feign.lines);
  Object.assign(torture, { feign, papers, questions, rate: feign.rate });
  player.own.campaign.papers = papers;
}

/** From now on the guard holds the papers, and asks. */
export function handOver(player: Player, torture: Torture): void {
  if (!torture.papers) throw refuse(Code.notActive);
  delete torture.papers;
  ask(player, torture);
}

export function answer(player: Player, torture: Torture, index: number): void {
  const { question, answers } = torture;
  if (!question) throw refuse(Code.notActive);
  const isRight = question.answers[index] === player.own.campaign.papers![question.line];
  answers.push(isRight);
  torture.rate = Math.min(100, Math.max(0, torture.rate + (isRight ? answerWeight : -answerWeight)));
  delete torture.question;
  if (answers.length < torture.questions) ask(player, torture);
}

/** The guard makes up their mind. */
export function decide({ random }: Player, torture: Torture): void {
  if (!isAskedOut(torture)) throw refuse(Code.notActive);
  torture.whether = Number(random.happens(torture.rate / 100));
}

/** For a price the guard has seen nothing. */
export function bribe(player: Player, torture: Torture): void {
  if (torture.whether !== undefined) throw refuse(Code.notActive);
  take(player, settings.jump_inquiry_cost);
  torture.whether = 1;
}

export function outcomeOfQuestioning(player: Player, event: StoryEvent): number {
  const { whether } = questioningOf(player, event);
  if (whether === undefined) throw refuse(Code.notActive);
  return whether ? WON : LOST;
}

/** A guard's patrol comes only when the guard has seen through the player. */
export const mayFight = (player: Player, event: StoryEvent) =>
  event.event_type !== EventKind.interrogation || questioningOf(player, event).whether === 0;

/** Each line of the papers once, before any comes again. */
function ask(player: Player, torture: Torture): void {
  const { random } = player;
  const papers = player.own.campaign.papers!;
  const told = range(paperLines).filter((line) => papers[line]);
  const line = told[torture.answers.length % told.length];
  const others = range(1, linePossibilities + 1).filter((value) => value !== papers[line]);
  torture.question = { line, answers: shuffled([papers[line], ...random.some(others, answersOffered - 1)], random) };
}

const shuffled = (values: number[], random: Random) => random.some(values, values.length);

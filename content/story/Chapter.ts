import { EventKind as Kind } from '../../src/campaign/tables/storyEvents';
import type { Text } from '../languages/texts';
import type { ItemEntry } from '../rows';
import type { CampaignEventRow } from '../tables/campaign';
import type { Talk } from './talk';

export { Kind };

export const Camp = { crystal: 1, reactor: 2, carbon: 3, frame: 4, engine: 5, beam: 6 } as const;

/** A chapter of the story, as a player walks it. What is written here becomes the campaign's tables and its texts. */
export interface Chapter {
  act: number;
  name: Text;
  /** One or two camps that the chapter is about. */
  camps: number[];
  /** The map's width in strips of three pictures. */
  strips?: number;
  /** Threads are numbered in the order of the story, and players' files keep the numbers: add stops at the story's end only. */
  stops: Stop[];
}

/** A stop on the way: the player takes one of its events, and the story goes on. */
export interface Stop {
  /** On the chapter's map, from its lower left corner. */
  at: [x: number, y: number];
  name: Text;
  text: Text;
  /** The unit that joins whoever gets past: a new one comes every three stops. */
  joins?: number;
  /** Up to three. Of the last stop each is an ending of the chapter. */
  events: StoryEvent[];
}

export interface StoryEvent {
  kind: number;
  name: Text;
  /** One line under the name. */
  text: Text;
  /** Said before it, and when it is over. */
  talk?: Talk;
  after?: Talk;
  /** Whom the player fights there, up to six, first the one in the event's picture. */
  enemies?: number[];
  /** Who leads the enemy: a boss; and how many levels the enemy is above (or below) its stop. */
  boss?: number;
  harder?: number;
  /** What camps think of it: camp, change, and perhaps a second pair. */
  renown?: number[];
  renownIfLost?: number[];
  cost?: ItemEntry[];
  /** Given once, beside what every event gives. */
  gift?: ItemEntry[];
  /** How far it moves the space-time gauge. */
  wave?: number;
  /** Up to two; the event shows only when they hold. */
  needs?: Condition[];
  /** The event shows only while this holds, and then it alone; `because` takes the place of the stop's text. */
  trigger?: Condition;
  because?: Text;
  /** One of these takes its place. */
  draws?: StoryEvent[];
  /** What its small game asks for, in the columns of the table. */
  game?: Partial<CampaignEventRow>;
}

/** Stands below all others, and brings nothing but the way on. The client knows it by its number, so the story has it once. */
export const walkOn = (name: Text, text: Text): StoryEvent => ({ kind: Kind.moveOn, name, text });

/** As the tables have it: the kind of the condition, and what it is about. */
export type Condition = [kind: number, ...value: number[]];

export const renownOf = (camp: number, least: number): Condition => [1, camp, least];
/** An earlier event: the chapter, the stop and the event's place there, each as the player counts them. */
export const won = (chapter: number, stop: number, event: number): Condition => [2, chapter, stop, event];
export const played = (chapter: number, stop: number, event: number): Condition => [3, chapter, stop, event];

/*
 * Delivers events by key, synchronously and in the order in which handlers were registered. Each
 * registration is one object held in two indexes: by key for emitting, and by target, if it has
 * one, for taking away everything a target registered. Both indexes must change together, so every
 * removal goes through `remove`.
 */
import { Component } from '../engine/node/Component';
import type { EventArguments, EventKey } from './EventKeyEnum';
import { errorStack } from './errorLog';
import { logger } from './tools/logger';

type Arguments<Key extends EventKey> = Key extends keyof EventArguments ? EventArguments[Key] : unknown[];
/**
 * For keys without a listed argument tuple, `never[]` lets a handler declare whatever parameter
 * types it likes; `unknown[]` would refuse one that takes a string.
 */
type Handler<Key extends EventKey> = (
  ...args: Key extends keyof EventArguments ? EventArguments[Key] : never[]
) => unknown;

interface Registration {
  key: EventKey;
  handler: (...args: unknown[]) => unknown;
  target: object | undefined;
  /**
   * Set once and never cleared: registering the same handler again makes a new object.
   */
  removed: boolean;
}

/**
 * The event bus. An emit calls every handler before it returns. A handler removed during the emit is no longer called;
 * one added during it hears the next one. The same handler registered twice for a key and target runs once.
 */
export class EventManager {
  private readonly byKey = new Map<EventKey, Set<Registration>>();
  private readonly byTarget = new Map<object, Set<Registration>>();

  emit<Key extends EventKey>(key: Key, ...args: Arguments<Key>): void {
    const registrations = this.byKey.get(key);
    if (!registrations) return;
    // A Set that is walked directly also visits entries added on the way, so a handler that
    // removes and adds itself again would keep this loop running forever.
    for (const registration of [...registrations]) {
      if (registration.removed) continue;
      // A component that went before it was ever shown hears of no end, so it couldn't take its registrations away.
      if (registration.target instanceof Component && registration.target.ended) {
        this.remove(registration);
        continue;
      }
      try {
        registration.handler.apply(registration.target, args);
      } catch (error) {
        logger.error(`a listener of "${key}" failed: ${errorStack(error)}`);
      }
    }
  }

  on<Key extends EventKey>(key: Key, handler: Handler<Key>, target?: object): void {
    const registration = { key, handler: handler as Registration['handler'], target, removed: false };
    // A repeated registration keeps its first place in the order.
    if (this.find(key, registration.handler, target)) return;
    add(this.byKey, key, registration);
    if (target) add(this.byTarget, target, registration);
  }

  off<Key extends EventKey>(key: Key, handler: Handler<Key>, target?: object): void {
    const registration = this.find(key, handler as Registration['handler'], target);
    if (registration) this.remove(registration);
  }

  targetOff(target: object): void {
    for (const registration of [...(this.byTarget.get(target) ?? [])]) this.remove(registration);
  }

  removeAll(target: object): void {
    this.targetOff(target);
  }

  private find(key: EventKey, handler: Registration['handler'], target?: object): Registration | undefined {
    // A target's set mixes keys, and a key's set mixes targets, so the loop has to compare all
    // three parts whichever set it walks.
    const registrations = target ? this.byTarget.get(target) : this.byKey.get(key);
    for (const registration of registrations ?? []) {
      if (registration.key === key && registration.handler === handler && registration.target === target) {
        return registration;
      }
    }
    return undefined;
  }

  private remove(registration: Registration): void {
    // The mark reaches emits that already hold a copy of the list; the deletions below only affect
    // later ones.
    registration.removed = true;
    drop(this.byKey, registration.key, registration);
    if (registration.target) drop(this.byTarget, registration.target, registration);
  }
}

/**
 * The bus that the client shares. A module that imports it hides the platform's global `Event`
 * class under this name.
 */
export const Event = new EventManager();

function add<Key>(map: Map<Key, Set<Registration>>, key: Key, registration: Registration): void {
  const registrations = map.get(key);
  if (registrations) registrations.add(registration);
  else map.set(key, new Set([registration]));
}

function drop<Key>(map: Map<Key, Set<Registration>>, key: Key, registration: Registration): void {
  const registrations = map.get(key);
  registrations?.delete(registration);
  // An emptied set leaves its map, so the bus holds no reference to a target that has no
  // registrations.
  if (registrations?.size === 0) map.delete(key);
}

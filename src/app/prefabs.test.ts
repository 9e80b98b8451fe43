import { expect, test } from 'vitest';
import { tables } from '../../content/index';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import type { Piece } from '../foundation/layout/pieces';
import { Thor } from '../foundation/ui/Thor';
import { ScrollViewE } from '../foundation/widgets/ScrollViewE';
import { prefabs } from './prefabs';
import { services } from './services';

/** Widgets whose cells were looked at already. */
const seen = new Set<Piece>();

test('in every screen, each name that code uses belongs to one node, and each touch handler has its node', async () => {
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables: tables as never });
  const roots = await Promise.all(Object.values(prefabs).map(async (load) => (await load()).default()));
  expect([...new Set(roots.flatMap(faultsIn))]).toEqual([]);
}, 120_000);

function faultsIn(root: Node): string[] {
  const cells = root.getComponentsInChildren(ScrollViewE).flatMap(({ itemPrefab }) => {
    if (!itemPrefab || seen.has(itemPrefab)) return [];
    seen.add(itemPrefab);
    return faultsIn(itemPrefab());
  });
  return [...cells, ...root.getComponentsInChildren(Thor).flatMap(faultsOf)];
}

function faultsOf(screen: Thor): string[] {
  const type = screen.constructor as typeof Component;
  const names = namesBelow(screen.node);
  const twice = new Set(names.filter((name, index) => names.indexOf(name) !== index));
  const handled = names.map((name) => name.charAt(1).toUpperCase() + name.slice(2));
  const deaf = handlersOf(screen).filter((handler) => {
    const [, node] = /^_on(.*)Touch(Start|Move|End|Cancel|Long)$/.exec(handler) ?? [];
    return node && !handled.includes(node);
  });
  return [
    ...(Object.hasOwn(type, 'className') ? [] : [`${type.name} has no className of its own`]),
    ...[...twice].map((name) => `${type.name} has two nodes ${name}`),
    ...deaf.map((handler) => `${type.name} has no node for ${handler}`),
  ];
}

/** What a nested component holds is its own. */
function namesBelow(parent: Node): string[] {
  return parent.children.flatMap((node) => [
    ...(node.name.startsWith('_') ? [node.name] : []),
    ...(node.getComponent('Thor') ? [] : namesBelow(node)),
  ]);
}

/** Those that the screen brings itself, not the ones that every screen has. */
function handlersOf(screen: Thor): string[] {
  const names: string[] = [];
  for (let type = Object.getPrototypeOf(screen); type !== Thor.prototype; type = Object.getPrototypeOf(type)) {
    names.push(...Object.getOwnPropertyNames(type));
  }
  return names;
}

/*
 * Exercises the event bus on a fresh EventManager in each test, so no registration carries over
 * from one to the next. The cases cover a listener list that changes while an emit walks it, a
 * handler that throws, what counts as the same registration, and a target component that is
 * destroyed before it was ever shown.
 */
import { expect, test, vi } from 'vitest';
import { Component } from '../engine/node/Component';
import { Node } from '../engine/node/Node';
import { EventManager } from './EventManager';

test('listeners may come and go during an emit', () => {
  const bus = new EventManager();
  const heard: string[] = [];
  const screen = {};
  const late = () => heard.push('late');
  bus.on('change_bag', () => {
    heard.push('first');
    // The screen's handler is already in the running emit's copy, so only its removed mark keeps
    // it silent. The second emit runs this line and the next again; `late` is registered by then
    // and still sounds once.
    bus.targetOff(screen);
    bus.on('change_bag', late);
  });
  bus.on('change_bag', () => heard.push('screen'), screen);
  bus.on('change_bag', () => heard.push('last'));

  bus.emit('change_bag');
  expect(heard).toEqual(['first', 'last']);
  bus.emit('change_bag');
  expect(heard).toEqual(['first', 'last', 'first', 'last', 'late']);
});

test('a listener that throws is logged and stops nobody', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const bus = new EventManager();
  const next = vi.fn();
  bus.on('netMsg://on_bag_change', () => {
    throw new Error('broken');
  });
  bus.on('netMsg://on_bag_change', next);
  bus.emit('netMsg://on_bag_change');
  expect(next).toHaveBeenCalledOnce();
  expect(error.mock.calls[0][0]).toContain('broken');
});

test('a registration belongs to its key, handler and target', () => {
  class Row {
    heard: string[] = [];
    hear(id: string): void {
      this.heard.push(id);
    }
  }
  const bus = new EventManager();
  const [a, b] = [new Row(), new Row()];
  // Row a comes twice, yet hears 'js_1' once. Both rows share the prototype's `hear`, so only the
  // target tells their registrations apart.
  for (const row of [a, b, a]) bus.on('PILOT_SELECT', row.hear, row);
  bus.on('updateData', a.hear, a);

  bus.emit('PILOT_SELECT', 'js_1');
  bus.off('PILOT_SELECT', a.hear, a);
  bus.emit('PILOT_SELECT', 'js_2');
  bus.emit('updateData', 'x');
  bus.removeAll(a);
  // With nothing left to remove, a second call must do no harm.
  bus.removeAll(a);
  bus.emit('updateData', 'y');
  expect(a.heard).toEqual(['js_1', 'x']);
  expect(b.heard).toEqual(['js_1', 'js_2']);
});

test('a component that was destroyed before it ever showed hears nothing', () => {
  class Popup extends Component {
    hear = vi.fn();
  }
  const popup = new Node('popup').addComponent(Popup);
  const bus = new EventManager();
  bus.on('updateData', popup.hear, popup);
  popup.node.destroy();
  bus.emit('updateData', 'x');
  expect(popup.hear).not.toHaveBeenCalled();
});

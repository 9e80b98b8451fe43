/*
 * Pins how attribute values become display text and how attribute names convert between table and
 * server spelling. The cases share one manager, and the last feeds it a stubbed server reply.
 */
import { expect, test, vi } from 'vitest';
import { AppMain } from '../../foundation/AppMain';
import { PropertyManager } from './PropertyManager';

const names = PropertyManager.getInstance();

// 12.35 has no exact binary form and lies just below, so 1235 gives 12.3%. Zero returns before the
// whole-number check, hence a per cent sign even for def.
test.each([
  ['atk', 1520.6, '1521'],
  ['crit_rate', 1234, '12.3%'],
  ['crit_rate', 1235, '12.3%'],
  ['crit_rate', 'abc', '0.0%'],
  ['crit_rate', -500, '-5.0%'],
  ['def', 0, '0.0%'],
  ['hpMax', 500, '5.0%'],
])('%s of %s in table units reads %s', (attr, value, text) => {
  expect(names.getDatasByAttrRate(attr, value)).toBe(text);
});

test('a fraction is turned into per cent exactly', () => {
  expect(names.getDatasByAttrRate_pro('crit_rate', 0.25)).toBe('25.0%');
  expect(names.getDatasByAttrRate_pro('crit_rate', 0.1235)).toBe('12.3%');
});

test.each([
  ['hp_max', 'hpMax'],
  ['hp_max_per', 'hpMaxPer'],
  ['dam_pvp_per', 'damPVPPer'],
  ['res_pvp_per', 'resPVPPer'],
])('%s is %s to the server', (snake, camel) => {
  // PVP stays in capitals, so both directions need a special step: damPVPPer first becomes
  // dam_p_v_p_per.
  expect(names.toUpperCase(snake)).toBe(camel);
  expect(names.toLowerCase(camel)).toBe(snake);
});

test('an equipment shows what it has, in the order of the reply', () => {
  const attr = { hpMax: 1500.4, atkPer: 0, critRate: 0.05 };
  // Answers synchronously, so the callback has run before the next line.
  const request = vi.fn((_route, _msg, cb) => cb({ code: 200, result: { attrList: [{ attr }] } }));
  AppMain.use({ Net: () => ({ request }) as never });
  const callback = vi.fn();
  names.GetAllTypeProperty(['e1'], 2, callback);
  // Entries are compared because toEqual on objects ignores key order.
  expect(Object.entries(callback.mock.calls[0][0])).toEqual([
    ['hp_max', '1500'],
    ['crit_rate', '5.0%'],
  ]);
  // Kind 1 fills every unit attribute; atk, absent from the reply, counts as 0.
  names.GetAllTypeProperty(['h1'], 1, callback);
  expect(callback.mock.calls[1][0]).toMatchObject({ hp_max: '1500', atk: '0.0%', crit_rate: '5.0%' });
});

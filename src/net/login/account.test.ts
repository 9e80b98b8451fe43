import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { NodeDevice } from '../../engine/device';

beforeEach(() => vi.resetModules());
afterAll(() => vi.resetModules());

/** Opens a page whose server answers like this, and tells what was asked and who plays. */
async function open(address: string, last: string, answer: () => Response) {
  const { setDevice } = await import('../../engine/device');
  const { accountHere, findAccount, rememberAccount } = await import('./account');
  const page = Object.assign(new NodeDevice(), { kind: 'browser' as const, address });
  const asked: unknown[] = [];
  page.fetch = async (_url, init) => {
    asked.push(JSON.parse(String(init?.body)));
    return answer();
  };
  setDevice(page);
  rememberAccount(last);
  await findAccount();
  return { asked, uid: accountHere() };
}

const answers = (uid: string) => () => Response.json({ code: 200, uid });

test('the address names who plays; where it does not, the server tells', async () => {
  expect(await open('http://game/?uid=ann', 'bob', answers('eve'))).toEqual({ asked: [], uid: 'ann' });
  expect(await open('http://game/?uid=', 'R&D 🦊', answers('R&D &#x1f98a;'))).toEqual({
    asked: [{ played: 'R&D &#x1f98a;', typed: '' }],
    uid: 'R&D 🦊',
  });
});

test('a page from a server without accounts opens all the same', async () => {
  const refuse = () => new Response('', { status: 404 });
  expect(await open('http://files/', '', refuse)).toMatchObject({ uid: '' });
});

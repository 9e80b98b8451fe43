import { afterAll, expect, test } from 'vitest';
import { device, NodeDevice, setDevice } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { findAccount, lastUid } from './account';

const usual = device;
afterAll(() => setDevice(usual));

/** Opens a page whose server answers like this, and tells what was asked and where the page stands then. */
async function open(address: string, last: string, answer: () => Response) {
  const page = Object.assign(new NodeDevice(), { kind: 'browser' as const, address });
  const asked: unknown[] = [];
  page.fetch = async (_url, init) => {
    asked.push(JSON.parse(String(init?.body)));
    return answer();
  };
  page.storage.setItem(lastUid, last);
  setDevice(page);
  await findAccount();
  return { asked, address: page.address, uid: AppConst.getUrlParamValue('uid') };
}

const answers = (uid: string) => () => Response.json({ code: 200, uid });

test('the address names who plays; where it does not, the server tells, and the rest of the address stays', async () => {
  expect(await open('http://game/?uid=ann', 'bob', answers('eve'))).toMatchObject({ asked: [], uid: 'ann' });
  expect(await open('http://game/?uid=&msgLog=1#top', 'Böb 50%+', answers('Böb 50%+'))).toEqual({
    asked: [{ remembered: 'Böb 50%+' }],
    address: 'http://game/?uid=B%C3%B6b%2050%25+&uid=&msgLog=1#top',
    uid: 'Böb 50%+',
  });
  expect(await open('http://game/', '🦊', answers('&#x1f98a;'))).toMatchObject({
    asked: [{ remembered: '&#x1f98a;' }],
    uid: '🦊',
  });
  // Read from an address this would be "R".
  expect((await open('http://game/', 'R&D', answers('new'))).asked).toEqual([{ remembered: '' }]);
});

test('a page from a server without accounts opens all the same', async () => {
  const refuse = () => new Response('', { status: 404 });
  expect(await open('http://files/', '', refuse)).toMatchObject({ address: 'http://files/', uid: null });
});

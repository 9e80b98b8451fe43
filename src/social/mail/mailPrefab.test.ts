/*
 * Drives the mail screen against a test client and checks the wording of letters. One client and
 * one screen are started for the whole run, and the first test uses them up: it ends with the only
 * letter deleted. The second test leaves the screen alone and calls letterTexts with made-up
 * records and templates.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { DIAMOND, GOLD } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import type { MailRecord } from '../../net/protocol';
import { letterTexts } from './letterTexts';
import { mailHelper } from './mailHelper';
import { mailItem } from './mailItem';

let client: Awaited<ReturnType<typeof startTestClient>>;
let screen: Node;

beforeAll(async () => {
  client = await startTestClient();
  mailHelper.addPushMsgListener();
  // The greeting names the captain, so the nickname has to be set before the screen fetches mail.
  await client.request('game.userHandler.modifyUserData', { nickname: 'Ilsa' });
  screen = await client.open('mainScene/prefabs/mailPrefab/mailPrefab');
  await client.pass(() => shows('_letter'));
});
afterEach(() => vi.restoreAllMocks());
afterAll(() => client.stop());

const tap = (name: string) => game.touch.tap(screen.find(name)!);
const shows = (name: string) => screen.find(name)!.activeInHierarchy;
const rows = () => screen.getComponentsInChildren(mailItem).filter(({ node }) => node.activeInHierarchy).length;

test('the letter that greets a new captain is read by looking at it, claimed once, and then thrown away', async () => {
  expect([rows(), shows('_btnClaim'), shows('_btnDelete')]).toEqual([1, true, false]);
  expect(screen.find('_labText')!.$i18nLabel.params).toEqual(['Ilsa']);
  // Goods that wait keep a letter from the bin.
  tap('_btnDeleteRead');
  expect(client.toast()).toBe('mail_nothingRead');
  const diamonds = AppMain.Invoke.Bag.getPropertyCount(DIAMOND);
  tap('_btnClaim');
  tap('_btnClaim');
  await client.pass(() => shows('_btnDelete'));
  // Two taps must bring the 50 diamonds once, not 100.
  expect(AppMain.Invoke.Bag.getPropertyCount(DIAMOND)).toBe(diamonds + 50);
  await client.pass(() => game.root.getComponentsInChildren('getItems').length);
  game.root.getComponentsInChildren('getItems')[0].node.destroy();
  tap('_btnDeleteRead');
  await client.pass(() => shows('_empty'));
  expect([rows(), shows('_letter')]).toEqual([0, false]);
});

const now = Date.now();
const mail = (more: Partial<MailRecord>): MailRecord => ({
  _id: '1',
  createTime: now,
  reward: [],
  receive: false,
  read: false,
  ...more,
});

test('letters say what they tell by numbers in words; names of players stay what was typed', () => {
  const paramsOf = (format: number, ...params: NonNullable<MailRecord['params']>) => {
    // A letter with plain text has no params, and paramsOf then gives false.
    const { text } = letterTexts(mail({ format, params }));
    return 'key' in text && text.params;
  };
  const { Config } = AppMain.Invoke;
  const templates = [1, 12, 19, 26, 27].map((id) => ({ id, title: 't', text: 't', from: 'LAN.f', lasts: 30 }));
  const table = { getRowsFromColName: (_: string, id: number) => templates.filter((row) => row.id === id) };
  // Taken before the spy goes in: the mock falls back on it for other tables, and would call
  // itself if it looked up Config.get again.
  const { get } = Config;
  vi.spyOn(Config, 'get').mockImplementation((name) => (name === 'mail' ? table : get.call(Config, name)) as never);

  // A number in the third place turns into a language tag, while a word there, as in the next
  // check, stays as typed.
  expect(paramsOf(12, 'Ben', 'Ann', 3)).toEqual(['Ben', 'Ann', '<LAN>guild_position_offical</LAN>']);
  expect(paramsOf(12, 'Ben', 'Ann', 'cook')).toEqual(['Ben', 'Ann', 'cook']);
  const [boss] = Config.get('guildBoss')!.getRowsFromColName('id', 2);
  const name = AppMain.Invoke.Card.GetNameById(boss.unit_id);
  // The values are put in the template's order: boss id, boss name, then the 7 that came first. An
  // unknown boss, 99, leaves no params.
  expect(paramsOf(19, 7, { bossId: 2 })).toEqual([2, `<LAN>${name}</LAN>`, 7]);
  expect(paramsOf(19, 7, { bossId: 99 })).toEqual([]);
  expect(paramsOf(26, 1, 2)).toEqual([2, 1]);
  expect(paramsOf(27, GOLD)).toEqual([`<LAN>${AppMain.Invoke.Bag.GetNameById(GOLD)}</LAN>`]);
  // A player could type a tag as a name; it must show as typed and not be translated.
  const [typed] = paramsOf(1, '<LAN>ui_mail</LAN>') as string[];
  expect(i18nMgr._getLabel('{0}', [typed])).not.toBe(i18nMgr._getLabel('ui_mail'));
  expect(letterTexts(mail({ title: '<b>', saveDay: now + 36e5 })).title).toEqual({ plain: '<b>' });
});

import { download, Refusal } from '../../engine/assets/download';
import { device } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { EmojTool } from '../EmojTool';
import type { AccountAnswer } from '../protocol/http';

/** Whoever signed in last by the name of an account, and on which server. */
export const lastUid = 'save_last_login_uid';
export const lastGameId = 'save_last_login_game_id';
/** The browser's own account: told once, it stays. Whoever signs in by another name is a guest. */
const ownUid = 'own_uid';
/** By this one older pages know who plays: some have kept a guest there. */
const lastPlayed = 'last_played_uid';

const inAddress = () => AppConst.getUrlParamValue('uid') ?? '';
/** A link may lead the page to another server: whoever keeps that one could play here if it heard the account. */
const isAtHome = () => !AppConst.HTTP_URL_HEAD || device.address.startsWith(`${AppConst.HTTP_URL_HEAD}/`);

/** Who plays: the address may name somebody else. */
export const accountHere = (): string => inAddress() || (isAtHome() ? StorageEx.getString(ownUid) : '');

/** The page's address stays as it is: whoever copies it for a friend doesn't give the captain away. */
export async function findAccount(): Promise<void> {
  if (device.kind !== 'browser' || AppConst.APP_PLATFORM_SDK || inAddress() || !isAtHome()) return;
  const told = await askWhoPlays();
  // Of two first pages at once, the one that hears first decides for both.
  const uid = StorageEx.getString(ownUid) || told;
  if (uid) for (const key of [ownUid, lastPlayed]) StorageEx.set(key, uid);
}

/** Nothing where the page's server knows no accounts. */
async function askWhoPlays(): Promise<string> {
  const [own, played, typed] = [ownUid, lastPlayed, lastUid].map((key) => StorageEx.getString(key));
  const question = EmojTool.encodeJson({ own, played, typed });
  const read = (answer: Response): Promise<AccountAnswer> => answer.json();
  try {
    const answer = await download('/api/query_account', read, { method: 'POST', body: JSON.stringify(question) });
    return EmojTool.decodeJson(answer).uid;
  } catch (error) {
    if (error instanceof Refusal) return '';
    throw error;
  }
}

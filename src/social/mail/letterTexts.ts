import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { escapeText } from '../../foundation/i18n/escapeText';
import { isKey } from '../../foundation/i18n/i18nMgr';
import { day } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { MailRecord } from '../../net/protocol';

type Params = NonNullable<MailRecord['params']>;

const textOf = (key: string) => `<LAN>${key}</LAN>`;

/** The boss of a joint operation: its number, its name, and what the letter says of it. */
function ofBoss([what, boss]: Params): Params {
  const { guildData, Card } = AppMain.Invoke;
  const found = typeof boss === 'object' && guildData.getMailGuildBossId(boss.bossId);
  return found ? [found.index, textOf(Card.GetNameById(found.id)), what] : [];
}

/** Some letters tell of things by their numbers. */
const rewritten: Record<number, (params: Params) => Params> = {
  12: (params) =>
    params.map((param, index) => {
      if (index !== 2 || typeof param !== 'number') return param;
      const { Config, guildData } = AppMain.Invoke;
      const position = guildData.getI18nKeyByPosition(param);
      return textOf(settingsOf(Config, 'guildConfig')[position][0]);
    }),
  19: ofBoss,
  23: ofBoss,
  24: ofBoss,
  26: (params) => [...params].reverse(),
  27: (params) => params.map((id) => textOf(AppMain.Invoke.Bag.GetNameById(Number(id)))),
};

/** What fills the text of a letter. Names of players show as they were typed. */
function paramsOf({ format = 0, params = [] }: MailRecord): (string | number)[] {
  const safe = params.map((param) => (typeof param === 'string' && !isKey(param) ? escapeText(param) : param));
  const filled = rewritten[format]?.(safe) ?? safe;
  return filled.filter((param) => typeof param !== 'object');
}

/** A text of the tables with its parameters, or one that stands as it was written. */
export type Words = { key: string; params?: (string | number)[] } | { plain: string };

interface LetterTexts {
  title: Words;
  text: Words;
  sender: Words;
  daysLeft: number;
}

/** What a letter says: in the reader's language, if it follows a template. */
export function letterTexts(mail: MailRecord): LetterTexts {
  const { Config, userData } = AppMain.Invoke;
  const { format, title = '', content = '', senderNickname = '', createTime, saveDay = 0 } = mail;
  const daysLeft = (end: number) => TimeTool.second2Day(Math.floor((end - userData.getServerTime()) / 1000));
  const row = format ? Config.get('mail')?.getRowsFromColName('id', format)[0] : undefined;
  if (!row) {
    const [heading, text, sender] = [title, content, senderNickname].map((plain) => ({ plain }));
    return { title: heading, text, sender, daysLeft: daysLeft(saveDay) };
  }
  return {
    title: { key: row.title },
    text: { key: row.text, params: paramsOf(mail) },
    sender: { key: '1_tactics_10031', params: [textOf(row.from)] },
    daysLeft: daysLeft(createTime + row.lasts * day),
  };
}

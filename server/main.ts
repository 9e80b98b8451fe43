import { fileURLToPath } from 'node:url';
import { EnumLanguage, type Language } from '../src/foundation/i18n/LanguageTable';
import { buildPage } from './page';
import { startServer } from './start';

const loopback = ['127.0.0.1', '::1', 'localhost'];
const host = process.env.HOST || '127.0.0.1';
const port = Number(process.env.PORT || 8080);
const publicName = process.env.PUBLIC_NAME;
const language = process.env.DEFAULT_LANGUAGE as Language | undefined;
/** A name of its own is for others, who may come through a proxy on this computer. */
const isOpened = Boolean(publicName) || !loopback.includes(host);

if (language && !Object.values(EnumLanguage).includes(language)) {
  fail(new Error(`DEFAULT_LANGUAGE is "${language}", not one of ${Object.values(EnumLanguage).join(', ')}.`));
}
await buildPage(fileURLToPath(new URL('..', import.meta.url))).catch(fail);
// Whoever reaches the server may log in under any name, so others don't get the developer's commands too.
const server = await startServer({
  host,
  port,
  publicName,
  language,
  developer: !isOpened || process.env.DEVELOPER === '1',
}).catch(fail);

if (isOpened) {
  console.log(`Open to others: everyone who reaches ${publicName ?? host} can log in here, under any account name.`);
}
console.log(`The hangar is open: ${server.url}`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void server.close().then(() => process.exit()));
}

function fail(error: NodeJS.ErrnoException): never {
  if (error.code === 'EADDRINUSE') console.error(`Port ${port} is taken. Choose another one: PORT=8081 npm start`);
  else if (error.code === 'ERR_SOCKET_BAD_PORT') console.error(`PORT is "${process.env.PORT}", not a port number.`);
  // What is wrong with the code has to say where.
  else console.error(error.name === 'Error' ? error.message : error.stack);
  process.exit(1);
}

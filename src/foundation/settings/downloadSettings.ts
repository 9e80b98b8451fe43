import { downloads } from '../../engine/assets/download';

/** Downloads that take too long come in crowds: one line in the log stands for so many. */
const timeOutsPerLine = 10;

/** The page may say how many downloads run at a time. */
export function setUpDownloads(): void {
  const { loadMaxConcurrency } = globalThis as { loadMaxConcurrency?: number };
  if (loadMaxConcurrency) downloads.concurrency = loadMaxConcurrency;
  let count = 0;
  downloads.onTimeOut = (url) => {
    if (++count % timeOutsPerLine > 0) return;
    const now = new Date();
    const day = `${now.getMonth() + 1}月${now.getDate()}日`;
    console.error(`[${day}${now.getHours()}小时${now.getMinutes()}分${now.getSeconds()}秒] ${url}`);
  };
}

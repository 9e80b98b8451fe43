/** One error on its way to the log endpoint; the names are the endpoint's. */
export interface ErrorEntry {
  uid: string;
  userId: number | undefined;
  /** The game server that the player is on. */
  gid: number | string;
  /** Server time. */
  t: string;
  /** The error itself. */
  logger: unknown;
  /** Tells installs apart while no account is known. */
  cid?: string;
}

const sendInterval = 2000;

/** Posts the oldest entry every two seconds, for as long as the application runs. One that fails is lost. */
export function sendErrors(queue: ErrorEntry[], post: (body: { uid: string; log: ErrorEntry }) => void): void {
  setInterval(() => {
    const entry = queue.shift();
    if (entry) post({ uid: String(entry.userId ?? ''), log: entry });
  }, sendInterval);
}

/** Hands over uncaught errors, unhandled rejections and whatever goes to the console as an error. */
export function captureErrors(add: (error: unknown) => void): void {
  let adding = false;
  /** What goes wrong while an error is queued must not be queued in turn. */
  const addOnce = (error: unknown) => {
    if (adding) return;
    adding = true;
    try {
      add(error);
    } finally {
      adding = false;
    }
  };

  const writeError = console.error;
  console.error = (...values: unknown[]) => {
    addOnce(values[0]);
    writeError.apply(console, values);
  };

  // Outside a page there is nobody to listen to.
  globalThis.addEventListener?.('error', ({ message, filename, lineno, colno, error }) => {
    addOnce(`errorM:${message}  errorF${filename}  errorL${lineno}  errorC${colno}  errorX${error}  `);
  });
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => {
    if (reason) addOnce(typeof reason === 'object' ? `${reason.name}|${reason.message}` : reason);
  });
}

/** An error object would travel as an empty record: its name and message say what it is. */
export function errorText(error: unknown): unknown {
  return error instanceof Error ? `${error.name}|${error.message}` : error;
}

/** The same with the place where it happened, for faults of the client itself. */
export function errorStack(error: unknown): unknown {
  return error instanceof Error ? error.stack : error;
}

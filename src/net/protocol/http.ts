/** The answers of the HTTP services; each carries `code`, 200 for success. */

export const ServerStatus = { NOT_OPEN: 0, MAINTAIN: 1, FULL: 2, FLUENT: 3 } as const;
export type ServerStatus = (typeof ServerStatus)[keyof typeof ServerStatus];

export interface ServerRow {
  gameId: number;
  /** Empty: the client writes the name from the number, in the player's language. */
  aliasName: string;
  status: ServerStatus;
  openServerTime: number;
  recommendTag: number;
  newServerTag: number;
}

/** GET /api/get_server_data?uid= */
export interface ServerData {
  code: number;
  /** Minutes. */
  utcOffset: number;
  nowServerTime: number;
  serverList: ServerRow[];
  /** The servers where this account has a role. */
  accountList: { gameId: number; lastLoginTime: number }[];
}

/** POST /api/query_account { own, played, typed }: who plays in this browser, and whoever signed in there last by name. */
export interface AccountAnswer {
  code: number;
  uid: string;
  typed: string;
}

/** POST /api/query_entry { uid, gameId } */
export interface EntryAnswer {
  code: number;
  result?: { host: string; port: number; bWSS: boolean };
}

export interface Notice {
  title: string;
  /** Lines end in a carriage return and a line feed. */
  content: string;
  imgTab: '1' | '2' | '3';
  time: number;
  sort: number;
}

/** GET /api/get_notice_board */
export interface NoticeBoard {
  code: number;
  message: Notice[];
}

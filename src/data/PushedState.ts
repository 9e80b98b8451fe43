import { AppMain } from '../foundation/AppMain';
import type { UserInfo } from '../net/protocol';

type Part<Key extends keyof UserInfo> = Partial<NonNullable<UserInfo[Key]>>;

/** A feature's part of the player record, as `userData` holds it: empty until the login brings it. */
export class PushedState<Key extends keyof UserInfo> {
  /** The same as an object that can be kept: each field is read from the record when it is asked for. */
  readonly live: Readonly<Part<Key>> = new Proxy({} as Part<Key>, {
    get: (_, field) => Reflect.get(this.record, field),
  });

  constructor(private readonly key: Key) {}

  get record(): Part<Key> {
    return AppMain.Invoke.userData.getUserInfo()[this.key] ?? {};
  }

  /** What the session hands on is in the record already, and changes nothing any more. */
  merge(delta: Part<Key>): void {
    if (Object.keys(delta).length) AppMain.Invoke.userData.setUserInfo({ [this.key]: delta });
  }
}

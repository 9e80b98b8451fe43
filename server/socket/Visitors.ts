import { isThisComputer } from '../http/visitorOf';
import { Allowance } from './Allowance';

const accountsAtOnce = 60;
const accountsPerSecond = 1 / 60;
const mostAddresses = 10_000;

/**
 * Who comes from where: no other computer takes all of the server's places, or fills it with accounts. This one has no limit:
 * whoever comes through a proxy on it has its address.
 */
export class Visitors {
  private readonly places = new Map<string, number>();
  private readonly newAccounts = new Map<string, Allowance>();

  constructor(private readonly placesEach: number) {}

  hasRoom(address: string): boolean {
    return isThisComputer(address) || (this.places.get(address) ?? 0) < this.placesEach;
  }

  /** Whoever takes a place calls what this returns when leaving. */
  arrive(address: string): () => void {
    this.places.set(address, (this.places.get(address) ?? 0) + 1);
    return () => {
      const left = this.places.get(address)! - 1;
      if (left) this.places.set(address, left);
      else this.places.delete(address);
    };
  }

  /** Whether one more account may begin there; it counts if so. */
  mayBegin(address: string): boolean {
    if (isThisComputer(address)) return true;
    if (this.newAccounts.size >= mostAddresses) this.newAccounts.clear();
    const allowance = this.newAccounts.get(address) ?? new Allowance(accountsAtOnce, accountsPerSecond);
    this.newAccounts.set(address, allowance);
    return allowance.take();
  }
}

/*
 * Offers what the player may do to one guild member: give another position, or remove them from
 * the guild. setData has to come first, since it keeps the member that the buttons act on and
 * activates just those buttons that the rights allow. Handing over the lead and removing somebody
 * ask for confirmation; the other appointments are sent at once.
 */
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { escapeText } from '../../foundation/i18n/escapeText';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildMember, GuildPosition } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { mayRemove, positionsFor } from '../rights';

/**
 * Literal types, so that a number from here can be looked up among the allowed positions.
 */
const all = [1, 2, 3, 4] as const;

/** Whether there is anything that the player may do to a member. */
export function hasOperations({ position }: GuildMember): boolean {
  // Both rules want a smaller number than the member's, so equals, superiors and the player's own
  // row give false.
  const own = AppMain.Invoke.guildData.getOwnPosition();
  return positionsFor(own, position).length > 0 || mayRemove(own, position);
}

/** What the player may do to a member. */
export class guildOperationBtnsPrefab extends Thor {
  private member: GuildMember | null = null;

  /** Answers -1 when that is nothing. */
  setData(member: GuildMember): number {
    this.member = member;
    const own = AppMain.Invoke.guildData.getOwnPosition();
    const positions = positionsFor(own, member.position);
    // A player at 2 facing a member at 4 gets button 3 alone: 1 and 2 are not below the player,
    // and 4 is what the member already is.
    for (const position of all) this.$ui[`_btnPosition${position}`].active = positions.includes(position);
    this.$ui._btnKick.active = mayRemove(own, member.position);
    return hasOperations(member) ? positions.length : -1;
  }

  private get name(): string {
    return escapeText(this.member?.userData?.nickname ?? '');
  }

  private appoint(position: GuildPosition): void {
    guildHelper.setPosition(this.member!.userId, position);
  }

  /** There is no way back from this but by the new leader. */
  _onBtnPosition1TouchEnd(): void {
    asToastPrefab.show('guild_askHandOver', [this.name], {}, () => this.appoint(1));
  }

  _onBtnPosition2TouchEnd(): void {
    this.appoint(2);
  }

  _onBtnPosition3TouchEnd(): void {
    this.appoint(3);
  }

  _onBtnPosition4TouchEnd(): void {
    this.appoint(4);
  }

  _onBtnKickTouchEnd(): void {
    // Read before asking, so that the confirmation removes the member it named even if the row has
    // changed since.
    const { userId } = this.member!;
    asToastPrefab.show('guild_askRemove', [this.name], { btnLabel: 'guild_remove' }, () => guildHelper.kick(userId));
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildOperationBtnsPrefab: guildOperationBtnsPrefab;
  }
}

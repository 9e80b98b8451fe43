import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { Thor } from '../foundation/ui/Thor';

/** The screen is drawn again whenever anybody in the guild changes something. */
export function followGuild(screen: Thor & { updateUI(): void }): void {
  Event.on(EventKeyEnum.GUILD_REFRESH_MEMBER, screen.updateUI, screen);
  Event.on(EventKeyEnum.GUILD_UPDATE_FLAG, screen.updateUI, screen);
}

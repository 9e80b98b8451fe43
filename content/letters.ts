/** The letters that the server writes for a reason of its own, by their row in the table `mail`. */
const formats = {
  welcome: 1,
  compensation: 2,
  guild: 4,
  first_top_up: 5,
  bag_full: 6,
  weekly_card: 7,
  left_behind: 8,
  event_tokens: 9,
  guild_position: 12,
  guild_removed: 13,
  guild_dissolved: 14,
  guild_ended: 15,
  guild_boss: 19,
  guild_week: 20,
  guild_adventure: 21,
  bounty: 22,
  guild_war: 28,
  elite_purse: 30,
};

export const letters = Object.entries(formats).map(([name, id]) => ({
  id,
  title: `mail_${name}`,
  text: `mail_${name}_text`,
}));

/** `receiveLetter(player, { format: letterOf('weekly_card') })` */
export const letterOf = (name: keyof typeof formats): number => formats[name];

import { guildReformLabAttrItem } from './guildReformLabAttrItem';

/** A reform that raises a skill of every unit. */
export class guildReformLabSkillItem extends guildReformLabAttrItem {}

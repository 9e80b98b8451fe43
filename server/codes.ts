/** Why a request was refused. The table "code" has a text for each, and for the codes of the frame layer. */
export const Code = {
  /** That battle isn't over yet. */
  stillFighting: 508,
  /** You have liked this captain today. */
  alreadyLiked: 509,
  /** You don't have enough of what this costs. */
  notEnough: 601,
  /** Your unit bay is full. */
  unitBagFull: 602,
  /** This can't be used like that. */
  notUsable: 603,
  /** Nobody buys this. */
  notSellable: 604,
  /** You already have this one. */
  alreadyTaken: 605,
  /** Sold out for now. */
  soldOut: 606,
  /** Your VIP level is too low. */
  vipTooLow: 607,
  /** No such gift code. */
  giftCodeUnknown: 608,
  /** This name can't be used. */
  nameNotAllowed: 609,
  /** This server is closed at the moment. */
  serverClosed: 610,
  /** This account name can't be used. */
  accountNotAllowed: 611,
  /** Your level is too low or too high for this. */
  levelTooLow: 612,
  /** Your power is too low for this. */
  powerTooLow: 627,
  /** It is locked or being worn. */
  inUse: 613,
  /** This isn't available now. */
  notActive: 614,
  /** You don't own this yet. */
  notOwned: 615,
  /** There is no such thing. */
  noSuchThing: 616,
  /** That is the limit for now. */
  atItsLimit: 617,
  /** This sync slot isn't free. */
  slotNotFree: 618,
  /** This unit has reached the sync level by itself. */
  nothingToLift: 619,
  /** This event is over, or hasn't begun. */
  eventOver: 621,
  /** Your friend list is full. */
  friendsFull: 622,
  /** No more gifts today. */
  giftsSpent: 623,
  /** This player doesn't hear you. */
  notHeard: 624,
  /** Purchases that the client hasn't heard of wait for it. */
  ordersWait: 628,
  /** You have written to many new people today. */
  strangersSpent: 629,
  /** Nobody can be supported any more in this round. */
  betsClosed: 625,
  /** The limit breach of the sync centre lives on the level of this unit. */
  carriesSync: 626,
  /** Too fast. Take a breath. */
  tooFast: 429,
  /** You aren't in a guild. */
  notInGuild: 640,
  /** Your position in the guild doesn't allow this. */
  rightMissing: 641,
  /** The guild has no seat left. */
  guildFull: 642,
  /** Who is in a guild can't join another. */
  inGuildAlready: 643,
  /** You left a guild only hours ago. */
  leftLately: 644,
  /** A leader hands over the lead first. */
  leaderStays: 645,
  /** Another guild has this name. */
  guildNameTaken: 646,
  /** No guild takes anybody at the moment. */
  noOpenGuild: 647,
  /** Many gifts lie in this guild already. */
  giftsLieHere: 648,
  /** Somebody else was faster. */
  tooLate: 649,
  /** This captain isn't in the guild any more. */
  memberGone: 650,
  /** The chosen units aren't what they were. */
  unitsChanged: 1000,
  /** That team is in battle. */
  teamIsOut: 1010,
  /** This camp doesn't know you well enough. */
  renownTooLow: 620,
  /** There is nothing to take back. */
  nothingToReset: 2208,
} as const;

export class Refusal extends Error {
  constructor(readonly code: number) {
    super(`refused with code ${code}`);
  }
}

/** `throw refuse(Code.notEnough)`: the client gets the code, and nothing of the request has happened. */
export const refuse = (code: number) => new Refusal(code);

/** The tabs of the chat. */
export const ChatChannel = { private: 0, server: 1, cross: 3, guild: 4, system: 5 } as const;

/** What a message is. Those of the system come from no player. */
export const MessageType = { private: 1, server: 2, cross: 4, guild: 5, system: 6 } as const;

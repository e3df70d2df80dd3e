/**
 * How much of the server a single client or machine may use, so that everybody else can go on playing. Guesses at passwords and codes are
 * limited where these are checked.
 */
export const limits = {
  /** The most open connections. A process may open more files than that, but saving accounts needs some, too. */
  connections: 3000,
  /**
   * The most open connections of one machine. A school with two hundred players may have a single address, and each browser opens up to
   * seven connections while it loads the game.
   */
  connectionsOfMachine: 1500,
  /**
   * The most players who are connected from one machine. If a school's network fails for a moment, its players have two connections each
   * until the old ones count as lost.
   */
  playersOfMachine: 500,
  /** Seconds without a message after which a client's connection counts as lost. Clients send a heartbeat every eight seconds. */
  silence: 30,
  /**
   * The most messages of a client that wait to be handled. If its connection hangs for the seconds of `silence`, they come all at once: up to
   * 1,200 from the time temple.
   */
  waitingMessages: 2000,
  /** The most bytes in the packets of these messages, and also in any single packet. */
  waitingBytes: 1 << 18,
  /**
   * The most fragments of a packet, and the most pieces in which the network delivers a packet or something posted. Clients send whole
   * packets, while a packet in thousands of tiny fragments takes a hundred times more memory than its bytes.
   */
  fragments: 16,
  pieces: 1024,
  /** The most bytes that wait to be sent to a slow client. */
  unsentBytes: 1 << 20,
  /** The most bytes that a call of the web backend may post. An error report with its logs is smaller. */
  postedBytes: 1 << 18,
  /**
   * The most lines in the log that one machine can cause within a minute. More could fill the disk, and hide the codes that players wait for.
   */
  logLinesAMinute: 100,
  /** The most new accounts on one connection. */
  newAccounts: 5,
  /**
   * The most accounts of people who have only looked in. It is more than a household ever needs. Without a limit, strangers could fill the
   * disk with new accounts.
   */
  passersBy: 500,
  /**
   * The most messages a second that a player can send from a seat, on average. Others at the table are told of most of them, and their
   * phones couldn't follow thousands. Clients send some thirty, and more than a hundred in busy seconds, because they also report the hits of
   * robots.
   */
  seatMessagesASecond: 250,
  /** The most fish at a table that players have called. With far more, the phones of the others would be too slow. */
  calledFish: 30,
} as const;

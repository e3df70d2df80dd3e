import { port } from './port';

/** The channel that the game runs in, and the channel's web backend. */
export interface Channel {
  /** Orders something by its id. The server reports the result. */
  pay(goods: number, options: { price: number; extre?: object }): void;
  dateReport(event: { sdkName: string; type?: string }): void;
  /** Sends information about the device. */
  reportedModel(): void;
  /** Asks for the delivery of orders that were paid for but not delivered. */
  compensationOrder(): void;
  /** Loads the shop's offers again after a login. */
  initShop(): void;
  /** Adds lines to the log of the web backend. */
  sendLogToServer(lines: string[]): void;
}

export const Channel = port<Channel>('Channel');

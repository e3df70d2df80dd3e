import { port } from './port';

/** The channel that the game runs in, and its web backend. */
export interface Channel {
  /** Orders goods by their number. What comes of it is told by the server. */
  pay(goods: number, options: { price: number; extre?: object }): void;
  dateReport(event: { sdkName: string; type?: string }): void;
  /** Reports the device. */
  reportedModel(): void;
  /** Has unfinished orders delivered. */
  compensationOrder(): void;
  /** Starts the shop's offers anew after a login. */
  initShop(): void;
  /** Puts lines into the web backend's log. */
  sendLogToServer(lines: string[]): void;
}

export const Channel = port<Channel>('Channel');

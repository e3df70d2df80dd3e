import { WinBase } from '#common/windows/WinBase';

/** The window about VIP levels. Payments raise the level, but only the server can set it. */
export class Win1VipPower extends WinBase {}

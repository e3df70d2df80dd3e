import { WinBase } from '#common/windows/WinBase';

/** What each VIP level brings. What the player pays raises the level; the server alone sets it. */
export class Win1VipPower extends WinBase {}

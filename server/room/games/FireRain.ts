import type { RequestOf } from '#proto/messages';
import { SLOWNESS, type Start } from './Game';
import { Hunt } from './Hunt';

/** Seconds until it falls by itself. */
const WAITS = 12;
/** For how many milliseconds it falls. */
const FALLS = 2200;

/** Fire falls on one place. The whole win is paid when it has fallen. */
export class FireRain extends Hunt {
  protected readonly lasts = WAITS + SLOWNESS;
  private isFalling = false;

  fall({ FishID, PosX, PosY }: Pick<RequestOf<'FireRain'>, 'FishID' | 'PosX' | 'PosY'>): void {
    if (this.isFalling) return;
    this.isFalling = true;
    const { table, seat } = this;
    this.endsAt = table.clock.now() + FALLS;
    const met = [...new Set(FishID)].filter((id) => table.sea.find(id));
    const DeadInfo = this.catch(met);
    const AwardScore = this.won + this.left;
    table.tell('FireRain', { ChairID: seat.chair, FishID: met, DeadInfo, Score: seat.purse.amount, AwardScore, PosX, PosY });
  }

  protected get terms(): Start {
    return { GameTime: this.waits, GameTimes: 1, Cannon: this.price };
  }

  protected aim({ x, y }: { x: number; y: number }, FishID: number[]): void {
    this.fall({ FishID, PosX: x, PosY: y });
  }
}

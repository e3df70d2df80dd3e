import type { DrakanConfigInfo } from '#cache/proto/schema';
import { appear, done } from '#common/forms/reveal';
import type { Wheel } from '#common/forms/Wheel';
import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { moveTo } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { MathUtil } from '#GameUtils/MathUtil';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { WheelEvent } from '#rules/dragonGirl';
import { awardOfEvent } from './treasureAwards';
import { WheelWindow, write } from './WheelWindow';

type Result = ResponseOf<'DrakanResqWheel'>;

/** The fields of the first wheel that lead to the second and to the third wheel. */
const gates = [7, 3];
/** Seconds until a wheel turns automatically. */
const turnsAfter = 5;

/**
 * The window with the dragon girl's wheels. The first wheel shows the multiple of the catch, or leads to a greater wheel. Then lamps show
 * the extra.
 */
export class Win1DragonGirlWheels extends WheelWindow {
  zp: Wheel[] = [];
  /** The titles of the greater wheels. Each rises above its wheel when that opens. */
  titles: Node[] = [];
  /** The effect that plays when a greater wheel opens. */
  aniBao!: Skeleton;

  private _KindID = 0;
  private openChest: () => void = () => {};
  private result!: Promise<Result>;

  /**
   * Must be called before the node is added to the scene. `told` is called when the player has seen the award. `openChest` is called
   * afterwards if the wheel has brought a chest.
   */
  init(kind: number, multiple: number, told = this.told, openChest = this.openChest): void {
    this.openChest = openChest;
    this._KindID = kind;
    this._cannon = multiple;
    this.told = told;
  }

  override onLoad(): void {
    super.onLoad();
    // The server may send the result without a request, if the connection was lost or the player has waited too long.
    this.result = Promise.race<Result>([this.comes('DrakanResqWheel'), this.comes('DrakanSuperReq')]);
  }

  override async onEnterComplete(): Promise<void> {
    const { Drakan1, Drakan2, Drakan3 } = await this.ask('DrakanConfig').catch((error) => {
      this.close();
      throw error;
    });
    const [, ...greater] = (FuncCfg.getDefineValue('longnvreflect')?.Value5 ?? []) as number[][];
    const next = greater.findIndex((kinds) => kinds.includes(this._KindID)) + 1;
    const rates = [Drakan1, Drakan2, Drakan3].map(ratesOf);

    write(this.zp[0], rates[0]);
    await this.pressed(turnsAfter);
    if (next > 0) {
      await this.turn(this.zp[0], gates[next - 1] ?? 0);
      await this.wait(1);
      write(this.zp[next], rates[next]);
      await this.enterNextWheel(next);
      await this.pressed(turnsAfter);
      SocketMananger.send('DrakanSuperReq', { KindID: this._KindID });
    } else SocketMananger.send('DrakanResqWheel', {});

    const result = await this.result;
    await this.turn(this.zp[next], result.TurntableID ?? 0);
    const rate = rates[next]?.[(result.TurntableID ?? 0) - 1] ?? 0;
    const won = rate * this._cannon;
    this.txt_times.string = `${rate}`;
    this.pulse(this.txt_times);
    this.tellWon(won);
    const rounds = MathUtil.random(1, 3);
    const event = result.EventID ?? 0;
    const steps = this.specialLights.length * rounds + (event > WheelEvent.Beast ? event - 1 : event);
    const raise = () => this.tellWon(result.Award?.Info[0]?.Counts ?? won);
    await Promise.all([this.runLamps(steps, raise), this.wait(rounds + 2.5)]);
    this.tell(result);
  }

  private async enterNextWheel(next: number): Promise<void> {
    const { zp, titles, aniBao, aniZhong } = this;
    const [before, wheel, title] = [zp[0], zp[next], titles[next - 1]];
    if (!before || !wheel || !title) return;
    AudioManager.sound('effect/longnv/upgrade_sound');
    aniZhong.active = false;
    aniBao.node.active = true;
    aniBao.onEnd = () => {
      aniBao.node.active = false;
    };
    aniBao.setAnimation(0, 'animation');
    before.node.active = false;
    const { x, y } = title;
    title.active = true;
    title.setPosition(wheel.node.x, wheel.node.y);
    await appear(wheel.node, 1);
    await done(title, moveTo(0.6, x, y));
  }

  private tellWon(coins: number): void {
    this.txt_score.string = fullNumber(coins);
    this.pulse(this.txt_score);
  }

  /** Books and announces the award, and closes the window. */
  private tell(result: Result): void {
    const { Award, EventID = 0 } = result;
    const coins = Award?.Info[0]?.Counts;
    this.told();
    if (coins !== undefined || (EventID !== WheelEvent.Double && EventID !== WheelEvent.Chest)) {
      const variant = EventID === WheelEvent.Double ? null : 1;
      const next = EventID === WheelEvent.Chest ? this.openChest : () => LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
      Mgr.showWin3('Win3AlertFadaCai', (_window, alert) => alert?.init(coins ?? 0, variant, next));
      flyToSeat(result, coins);
    }
    this.close();
  }
}

function flyToSeat({ EventID = 0, ChairID = 0, Times }: Result, coins: number | undefined): void {
  const award = awardOfEvent[EventID === WheelEvent.Chest ? WheelEvent.Double : EventID];
  const points = EventID === WheelEvent.Points ? Times : undefined;
  if (award !== undefined && (award > 0 || coins))
    LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, coins ?? 0, award, ChairID, points);
}

const ratesOf = (wheel: DrakanConfigInfo | undefined | null) => wheel?.DrakanCfg.map(({ Rate }) => Rate ?? 0) ?? [];

import { exponentialInOut, moveTo, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { DrakanConfigInfo } from '../../../../.cache/proto/schema';
import type { ResponseOf } from '../../../../proto/messages';
import { appear, done } from '../../../common/forms/reveal';
import type { Wheel } from '../../../common/forms/Wheel';
import { Mgr } from '../../../common/Mgr';
import { WinBase } from '../../../common/windows/WinBase';
import { FuncCfg } from '../../../data/FuncCfg';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { fullNumber } from '../../../GameUtils/func/numbers';
import { LNotificationCenter } from '../../../GameUtils/LNotificationCenter';
import { MathUtil } from '../../../GameUtils/MathUtil';
import { NotifyKey } from '../../../GameUtils/NotifyKey';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import { awardOfEvent, pointsEvent } from './treasureAwards';

type Result = ResponseOf<'DrakanResqWheel'>;

/** Slots of the first wheel that lead on to the second and the third. */
const gates = [7, 3];
/** Seconds until a wheel turns by itself, and after which the game has gone wrong: its result is missing. */
const turnsAfter = 5;
const longest = 75;
const spin = { seconds: 6, easing: exponentialInOut };
const doubled = 3;
/** It opens a treasure chest. */
const royal = 6;

/** The dragon girl's wheels. The first tells what her catch is multiplied by, or leads on to a greater one; then lamps tell what comes on top. */
export class Win1DragonGirlWheels extends WinBase {
  zp: Wheel[] = [];
  /** What each of the greater wheels is for: it rises over the wheel when that opens. */
  titles: Node[] = [];
  startBtn!: Button;
  txt_cannon!: Label;
  txt_times!: Label;
  txt_score!: Label;
  /** The lit faces of the lamps. */
  specialLights: Node[] = [];
  /** Shown while a wheel turns, and when it has stopped. */
  aniZhuan!: Node;
  aniZhong!: Node;
  /** A greater wheel opens. */
  aniBao!: Skeleton;

  private _KindID = 0;
  private _cannon = 0;
  private told: () => void = () => {};
  private result!: Promise<Result>;
  private press: () => void = () => {};

  /** Before any hook. `told` is called when the player has seen the award. */
  init(kind: number, multiple: number, told = this.told): void {
    this._KindID = kind;
    this._cannon = multiple;
    this.told = told;
  }

  override onLoad(): void {
    this.txt_cannon.string = `${this._cannon}`;
    // It may come unasked, if the line was cut or the player has waited long.
    this.result = Promise.race<Result>([this.comes('DrakanResqWheel'), this.comes('DrakanSuperReq')]);
    this.scheduleOnce(() => this.close(), longest);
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
    await this.pressed();
    if (next > 0) {
      await this.turn(0, gates[next - 1] ?? 0);
      await this.wait(1);
      write(this.zp[next], rates[next]);
      await this.enterNextWheel(next);
      await this.pressed();
      SocketMananger.send('DrakanSuperReq', { KindID: this._KindID });
    } else SocketMananger.send('DrakanResqWheel', {});

    const result = await this.result;
    await this.turn(next, result.TurntableID ?? 0);
    this.tellRate(rates[next]?.[(result.TurntableID ?? 0) - 1] ?? 0);
    const rounds = MathUtil.random(1, 3);
    await Promise.all([this.runLamps(rounds, result.EventID ?? 0), this.wait(rounds + 2.5)]);
    this.tell(result);
  }

  onBtnClick(): void {
    this.press();
  }

  /** Goes on when the player has pressed the button, or has waited long enough. */
  private async pressed(): Promise<void> {
    const { startBtn } = this;
    startBtn.interactable = true;
    await Promise.race([
      new Promise<void>((goOn) => {
        this.press = goOn;
      }),
      this.wait(turnsAfter),
    ]);
    startBtn.interactable = false;
  }

  private async turn(wheel: number, slot: number): Promise<void> {
    const { aniZhuan, aniZhong } = this;
    AudioManager.sound('effect/longnv/lnzp');
    aniZhuan.active = true;
    await this.zp[wheel]?.stopAt(slot - 1, { ...spin, rounds: MathUtil.random(8, 14) });
    AudioManager.sound('effect/longnv/result');
    aniZhuan.active = false;
    aniZhong.active = true;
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

  private tellRate(rate: number): void {
    this.txt_times.string = `${rate}`;
    this.txt_score.string = fullNumber(rate * this._cannon);
    for (const { node } of [this.txt_times, this.txt_score]) node.runAction(sequence(scaleTo(1, 1.5), scaleTo(0.5, 1)));
  }

  /** A light runs over the lamps, round after round, and blinks where it stops. */
  private async runLamps(rounds: number, event: number): Promise<void> {
    const { specialLights: lamps } = this;
    const steps = lamps.length * rounds + (event > 4 ? event - 1 : event);
    const light = (lit: number) => {
      for (const [i, lamp] of lamps.entries()) lamp.active = i === lit;
    };
    for (let step = 0; step < steps; step++) {
      await this.wait(0.2);
      AudioManager.sound('effect/longnv/step');
      light(step % lamps.length);
    }
    for (let i = 0; i < 8; i++) {
      await this.wait(0.1);
      light(i % 2 ? (steps - 1) % lamps.length : -1);
    }
  }

  /** The award is booked and announced, and the wheels go. */
  private tell(result: Result): void {
    const { Award, EventID = 0 } = result;
    const coins = Award?.Info[0]?.Counts;
    this.told();
    if (coins !== undefined || (EventID !== doubled && EventID !== royal)) {
      const variant = EventID === doubled ? null : 1;
      Mgr.showWin3('Win3AlertFadaCai', (_window, alert) => alert?.init(coins ?? 0, variant, () => flyToSeat(result, coins)));
    }
    this.close();
  }
}

/** When the great win has been told. */
function flyToSeat({ EventID = 0, ChairID = 0, Times }: Result, coins = 0): void {
  const award = awardOfEvent[EventID === royal ? doubled : EventID];
  const points = EventID === pointsEvent ? Times : undefined;
  if (award !== undefined && (award > 0 || coins > 0))
    LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, coins, award, ChairID, points);
  if (EventID === royal) Mgr.showWin1('Win1HSBX');
  else LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
}

const ratesOf = (wheel: DrakanConfigInfo | undefined | null) => wheel?.DrakanCfg.map(({ Rate }) => Rate ?? 0) ?? [];

/** Those of the first wheel that lead on have pictures, and no multiple. */
function write(wheel: Wheel | undefined, rates: readonly number[] = []): void {
  wheel?.disc.children.forEach((field, i) => {
    const label = field.getComponentInChildren(Label);
    if (label && rates[i]) label.string = `x${rates[i]}`;
  });
}

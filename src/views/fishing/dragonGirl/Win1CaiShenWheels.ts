import { done } from '#common/forms/reveal';
import type { Wheel } from '#common/forms/Wheel';
import { Mgr } from '#common/Mgr';
import { GameSceneData } from '#data/room/GameSceneData';
import { moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { MathUtil } from '#GameUtils/MathUtil';
import { fullNumber } from '#GameUtils/numbers';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { overCannon } from '../room/seatPlaces';
import { WheelWindow, write } from './WheelWindow';

type Result = ResponseOf<'TurnTableResq'>;

/** The ways in which fish die that bring these wheels. */
export const fortunes = { wealth: FishRole.WealthWheel, dragon: FishRole.DragonWheel } as const;

/**
 * The window starts at the seat, at this size and distance from the cannon, and grows after so many seconds. `turnsAfter` seconds later the
 * wheel turns automatically.
 */
const waits = { size: 0.2, distance: 165, seconds: 6 };
const turnsAfter = 5;

/**
 * The window with the wheel of the god of wealth or of the dragon. The wheel brings a multiple, then a lamp raises the bet or the multiple.
 */
export class Win1CaiShenWheels extends WheelWindow {
  /** Switches off the usual opening animation, because this window grows out of the seat. */
  override noaction = false;
  readonly zp!: Wheel;
  /** Shows "wealth" or "dragon". */
  readonly hero!: Faces;
  /** The labels of what each lamp adds. */
  readonly additions!: readonly Label[];
  /** Holds everything except the mask. */
  readonly whole!: Node;

  private _Type: number = fortunes.wealth;
  private result!: Promise<Result>;

  /** Must be called before the node is added to the scene. `told` is called when the player has seen the award. */
  init(type: number, cannon: number, told = this.told): void {
    this._Type = type;
    this._cannon = cannon;
    this.told = told;
  }

  override onLoad(): void {
    super.onLoad();
    this.hero.shown = this.isWealth ? 'wealth' : 'dragon';
    this.setTitle(this.isWealth ? 'wheel_wealth' : 'wheel_dragon');
    this.result = Promise.race([this.comes('TurnTableResq'), this.comes('TurnTableNSResq')]);
  }

  override async onEnterComplete(): Promise<void> {
    const { whole, zp, isWealth } = this;
    const { x, y } = whole.parent?.convertToNodeSpace(overCannon(GameSceneData.getUserChairId(), waits.distance, waits.distance)) ?? whole;
    whole.setPosition(x, y);
    whole.setScale(waits.size);
    const [config] = await Promise.all([
      this.ask('DrakanConfig').catch((error) => {
        this.close();
        throw error;
      }),
      this.wait(waits.seconds),
    ]);
    const rates = (isWealth ? config.Mammon : config.Dragon)?.DrakanCfg.map(({ Rate }) => Rate ?? 0) ?? [];
    const more = isWealth ? config.MammonAddition : config.DragonAddition;
    write(zp, rates);
    for (const [i, label] of this.additions.entries()) label.string = `+${fullNumber(more[i] ?? 0)}`;
    await done(whole, parallel(moveTo(1, 0, 0), scaleTo(1, 1)));
    await this.pressed(turnsAfter);
    SocketMananger.send(isWealth ? 'TurnTableResq' : 'TurnTableNSResq', {});

    const { TurntableID = 0, Additon = 0, Award } = await this.result;
    await this.turn(zp, TurntableID);
    const rate = rates[TurntableID - 1] ?? 0;
    this.tell(rate, this._cannon);
    const rounds = MathUtil.random(1, 2);
    const steps = this.specialLights.length * rounds + Additon + 1;
    const raise = () =>
      isWealth ? this.tell(rate, this._cannon + (more[Additon] ?? 0)) : this.tell(rate + (more[Additon] ?? 0), this._cannon);
    await Promise.all([this.runLamps(steps, raise), this.wait(rounds + 3.5)]);
    this.told();
    const coins = Award?.Info[0]?.Counts ?? 0;
    Mgr.showWin3('Win3AlertFadaCai', (_window, alert) => alert?.init(coins, 1));
    this.close();
  }

  private get isWealth(): boolean {
    return this._Type === fortunes.wealth;
  }

  private tell(times: number, bet: number): void {
    this.txt_times.string = `${times}`;
    this.txt_cannon.string = fullNumber(bet);
    this.txt_score.string = fullNumber(times * bet);
    this.pulse(this.txt_times, this.txt_cannon, this.txt_score);
  }
}

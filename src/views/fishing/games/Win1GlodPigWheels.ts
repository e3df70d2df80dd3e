import type { Reel } from '#common/forms/Reel';
import type { Roll } from '#common/forms/Roll';
import { WinBase } from '#common/windows/WinBase';
import { fadeOut, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/** The number of the first symbol, which brings a share of the pig's pool, and the multiples that the others bring. */
const wealth = 1;
const multiples = [0, 20, 30, 50, 80, 100];
/** Seconds for which each reel turns at least. Each reel takes a little longer than the one before. */
const spins = 5;
/** Seconds in which the total counts up, and for which it is then shown. */
const counts = 0.7;
const rest = 0.8;

/** The window with three reels that show what was in a golden pig. */
export class Win1GlodPigWheels extends WinBase {
  reels: Reel[] = [];
  scores: Label[] = [];
  /** The flashes above the reels when they stop. */
  hits: Node[] = [];
  /** The sum of what the reels have brought so far. */
  total!: Roll;
  caption!: Node;
  /** The text about the result. It replaces the caption. */
  said!: Node;
  tips!: RichText;
  /** The light that shines when the last reel has stopped. */
  shine!: Node;

  private message: Partial<ResponseOf<'SpecialGameRespX'>> = {};

  /** Must be called before the node is added to the scene. */
  init(message: Partial<ResponseOf<'SpecialGameRespX'>>): void {
    this.message = message;
  }

  override async onEnterComplete(): Promise<void> {
    const symbols = Array.from(`${this.message.PokeValue ?? 0}`.padStart(3, '2'), Number);
    await Promise.all(this.reels.map((reel, i) => this.spin(reel, i, symbols)));
    this.tell(symbols);
    // The final sum may be higher: three equal symbols count twice, and the share of the pool is added.
    await this.total.roll(this.message.GameScore ?? this.total.value, counts);
    await this.wait(rest);
    this.close();
  }

  private async spin(reel: Reel, place: number, symbols: readonly number[]): Promise<void> {
    const symbol = symbols[place] ?? 2;
    // The reels start one after the other.
    await this.wait(place);
    const further = (symbol + 2) % 6;
    await reel.stopAt(symbol - 1, { seconds: spins + ((place + 1) * further) / 6, rounds: 7 });
    AudioManager.sound('effect/A3047/xuanzhong');
    const [score, hit] = [this.scores[place], this.hits[place]];
    if (hit) hit.active = true;
    hit?.runAction(sequence(scaleTo(0.1, 1.3), fadeOut(0.4)));
    // If the symbol of the god of wealth is there, only the share of the pool counts.
    if (!score || symbols.includes(wealth)) return;
    const won = (multiples[symbol - 1] ?? 0) * (this.message.Cannon ?? 0);
    score.string = `+${fullNumber(won)}`;
    score.node.runAction(sequence(scaleTo(0.1, 1.6), scaleTo(0.14, 1)));
    this.count(this.total.value + won);
  }

  private count(total: number): void {
    this.total.roll(total, counts);
    this.total.node.runAction(sequence(scaleTo(0.1, 1.25), scaleTo(0.2, 1)));
  }

  private tell(symbols: readonly number[]): void {
    const gods = symbols.filter((symbol) => symbol === wealth).length;
    if (gods > 0) this.tips.string = i18nMgr._getLabel('game_499', [gods, `${this.message.PokeMultiple ?? 0}%`]);
    else if (symbols.every((symbol) => symbol === symbols[0])) this.tips.string = i18nMgr._getLabel('game_500');
    this.said.active = this.tips.string !== '';
    this.caption.active = !this.said.active;
    this.shine.active = true;
    AudioManager.sound(AudioManager.GAME_SFX.caiJinPan);
  }
}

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

/** The first symbol. It brings a share of the pig's pool; the others bring these multiples. */
const wealth = 1;
const multiples = [0, 20, 30, 50, 80, 100];
/** Seconds that each reel runs at least. The rest of its way is slower from one to the next. */
const spins = 5;
/** Seconds in which the total counts up, and for which it then stands. */
const counts = 0.7;
const rest = 0.8;

/** Three reels tell what was in a golden pig. */
export class Win1GlodPigWheels extends WinBase {
  reels: Reel[] = [];
  scores: Label[] = [];
  /** Flash over a reel that stops. */
  hits: Node[] = [];
  /** What the reels have brought so far. */
  total!: Roll;
  caption!: Node;
  /** Takes the caption's place. */
  said!: Node;
  tips!: RichText;
  /** Shines when the last reel stands. */
  shine!: Node;

  private message: Partial<ResponseOf<'SpecialGameRespX'>> = {};

  /** Before any hook. */
  init(message: Partial<ResponseOf<'SpecialGameRespX'>>): void {
    this.message = message;
  }

  override async onEnterComplete(): Promise<void> {
    const symbols = Array.from(`${this.message.PokeValue ?? 0}`.padStart(3, '2'), Number);
    await Promise.all(this.reels.map((reel, i) => this.spin(reel, i, symbols)));
    this.tell(symbols);
    // Three of a kind count twice; the god of wealth's share is known only now.
    await this.total.roll(this.message.GameScore ?? this.total.value, counts);
    await this.wait(rest);
    this.close();
  }

  private async spin(reel: Reel, place: number, symbols: readonly number[]): Promise<void> {
    const symbol = symbols[place] ?? 2;
    // They begin one after the other.
    await this.wait(place);
    const further = (symbol + 2) % 6;
    await reel.stopAt(symbol - 1, { seconds: spins + ((place + 1) * further) / 6, rounds: 7 });
    AudioManager.sound('effect/A3047/xuanzhong');
    const [score, hit] = [this.scores[place], this.hits[place]];
    if (hit) hit.active = true;
    hit?.runAction(sequence(scaleTo(0.1, 1.3), fadeOut(0.4)));
    // The god of wealth's share counts alone.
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

import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import { FishRole } from '#rules/room/FishRole';
import type { FinaleStep } from '../bosses/finaleSteps';
import { PrizeShow } from './PrizeShow';

/** Seconds until the moon lady shoots, between two shots, and for which a shot flies. */
const aims = 1;
const pace = 0.4;
const flies = 0.5;
/** Seconds from the beginning of a strike until the win grows. */
const tells = 5;
/** Seconds for which the new multiple is shown, for which it falls at the end, and in which the win grows. */
const [shows, falls, counts] = [0.5, 0.7, 1.2];
/** The size of the plate after each shot of a volley. */
const growth = [1.1, 1.25, 1.45, 1.7, 2.1];
/** If no message comes for so many seconds, the fight was interrupted and the show ends. */
const patience = 12;

/**
 * The moon lady strikes when the server says so. Either she shoots a volley at a plate, so that its multiple and the win grow, or moonlight
 * falls into the sea and only the win grows. In the end the multiple falls onto the win, which only then is complete.
 */
export class ModuleChangEDeadAni extends PrizeShow {
  /** The moon lady while she stands, and while she shoots. */
  gongji1!: Skeleton;
  gongji2!: Skeleton;
  zidan: Skeleton[] = [];
  plate!: Node;
  beishuDi!: Sprite;
  txt_times!: Label;
  scoreLab!: Label;
  /** A part of the win may become golden mooncakes. These show how many there are, and which part they are. */
  yueBingDi!: Node;
  txt_yuebing!: Label;
  bilitxt!: Label;

  protected override readonly isForAll = true;
  private times = 0;
  private won = 0;
  /**
   * The strikes that still have to be shown, beginning with the current one. On a slow device, the next strike may arrive before the
   * current one has ended.
   */
  private readonly coming: (() => void)[] = [];

  override onLoad(): void {
    const { x, y } = this.place();
    this.node.runAction(parallel(moveTo(0.6, x, y), scaleTo(0.6, this.size)));
    this.scheduleOnce(this.giveUp, patience);
    observe(this, 'GhostKingOnDeadResq', (step) => {
      if (step.FishType === FishRole.MoonLady && (step.ChairId ?? 0) === this.win.chair) this.onStep(step);
    });
  }

  onStep({ Params, CurHitCount = 0, TotalHitCount = 0, ShowScoreArray, UserOut }: Omit<FinaleStep, 'FishInfo'>): void {
    const [shows = 0, times = 0, coins = 0, cakes = 0, percent = 0] = Params;
    if (UserOut) this.node.destroy();
    if (UserOut || !shows) return;
    this.unschedule(this.giveUp);
    this.scheduleOnce(this.giveUp, patience);
    const isLast = CurHitCount >= TotalHitCount;
    const won = ShowScoreArray[CurHitCount - 1] ?? coins;
    if (percent > 0) say(this.bilitxt, 'game_1498', percent);
    const done = () => {
      this.coming.shift();
      this.coming[0]?.();
    };
    this.coming.push(() => {
      if (isLast) this.fall(won, () => this.settle(won, coins, cakes));
      else if (times > this.times) this.volley(times, won, done);
      else this.moonlight(won, done);
    });
    if (this.coming.length === 1) this.coming[0]?.();
  }

  private readonly giveUp = (): void => this.node.destroy();

  private moonlight(won: number, done: () => void): void {
    const { gongji1, node } = this;
    this.sound('effect/change1');
    gongji1.onEvent = () => this.shake(2);
    gongji1.setAnimation(0, 'animation');
    gongji1.addAnimation(0, 'daiji', true);
    node.runAction(
      sequence(
        delay(tells),
        call(() => this.count(won)),
        delay(counts),
        call(done),
      ),
    );
  }

  private volley(times: number, won: number, done: () => void): void {
    const { gongji1, gongji2, node } = this;
    const before = this.times;
    gongji1.node.active = false;
    gongji2.node.active = true;
    gongji2.setAnimation(0, 'animation');
    this.sound('effect/change2');
    const shots = this.zidan.map((_, i) =>
      call(() => this.shoot(i, Math.floor(before + ((times - before) * (i + 1)) / this.zidan.length))),
    );
    node.runAction(
      sequence(
        delay(aims),
        ...shots.flatMap((shot) => [shot, delay(pace)]),
        delay(tells - aims - pace * shots.length),
        call(() => this.show(times)),
        delay(shows),
        call(() => this.count(won)),
        delay(counts - shows),
        call(done),
      ),
    );
  }

  private shoot(index: number, times: number): void {
    const shot = this.zidan[index];
    if (!shot) return;
    shot.node.active = true;
    shot.setAnimation(0, `0${index + 1}`);
    this.scheduleOnce(() => {
      this.shake(1);
      this.txt_times.string = `x${times}`;
      setSpriteFrame(this.beishuDi, `res/ani/moonlady/beishu_${index + 1}`);
      this.plate.runAction(scaleTo(0.18, growth[index] ?? 1));
    }, flies);
  }

  private show(times: number): void {
    const { gongji1, gongji2, plate } = this;
    gongji2.node.active = false;
    gongji1.node.active = true;
    gongji1.setAnimation(0, 'daiji', true);
    plate.runAction(sequence(scaleTo(0.2, 2.3), scaleTo(shows - 0.2, 1)));
    this.times = times;
  }

  private fall(won: number, done: () => void): void {
    const { txt_times, scoreLab, beishuDi } = this;
    const { node } = txt_times;
    const { x, y } = node.parent?.convertToNodeSpace(scoreLab.node.worldPosition) ?? node.position;
    beishuDi.node.active = false;
    const lands = () => {
      txt_times.string = '';
      this.count(won);
    };
    node.runAction(
      sequence(parallel(moveTo(falls - 0.2, x, y), scaleTo(falls - 0.2, 2)), scaleTo(0.2, 1), call(lands), delay(counts), call(done)),
    );
  }

  private count(score: number): void {
    const { scoreLab } = this;
    this.sound('effect/cow/Niu_zhang');
    scoreLab.node.stopAllActions();
    startUpdateText(scoreLab.node, scoreLab, this.won, score, 0.15);
    this.won = score;
  }

  /** Shows the mooncakes, and takes what they are worth off the coins. */
  private settle(won: number, coins: number, cakes: number): void {
    this.unschedule(this.giveUp);
    const changes = cakes > 0;
    this.yueBingDi.active = changes;
    if (changes) {
      startUpdateText(this.txt_yuebing.node, this.txt_yuebing, 0, cakes, 0.2);
      if (coins !== won) this.count(coins);
    }
    this.node.runAction(
      sequence(
        delay(changes ? 2 : 0.3),
        call(() => this.finish()),
      ),
    );
  }

  private finish(): void {
    const { x, y } = this.seat();
    this.gongji1.node.active = false;
    this.node.runAction(sequence(parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size * 0.6)), delay(0.5), removeSelf()));
  }
}

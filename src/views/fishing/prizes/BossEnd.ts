import { startUpdateTextFloot } from '#common/counters/rolls';
import { call, delay, fadeIn, fadeOut, moveTo, parallel, repeat, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { say } from '#i18n/say';
import { GreatFish } from '#rules/GreatFish';
import { fitShow } from '../room/freePlaces';
import { overCannon } from '../room/seatPlaces';
import { PrizeShow } from './PrizeShow';

interface Look {
  skeleton: string;
  /** The skeleton's animations for moving and for dying. */
  moves: string;
  dies: string;
  /** The kind of explosions around the boss. */
  blast: 'gold' | 'silver' | 'bronze';
  sound: string;
  /** What burns or freezes along the screen's edges. */
  wall: 'fire' | 'ice';
  /** Whether the boss comes back once more and sweeps across the screen. */
  returns?: boolean;
}

const { phoneix_die, lianxubaozha } = AudioManager.GAME_SFX;
export const looks: Readonly<Record<number, Look>> = {
  [GreatFish.FirePhoenix]: {
    skeleton: 'SpineFish/huofenghuang',
    moves: 'run',
    dies: 'die',
    blast: 'gold',
    sound: phoneix_die,
    wall: 'fire',
    returns: true,
  },
  [GreatFish.IcePhoenix]: {
    skeleton: 'SpineFish/bingfenghuang',
    moves: 'run',
    dies: 'die',
    blast: 'silver',
    sound: phoneix_die,
    wall: 'ice',
    returns: true,
  },
  [GreatFish.LadySkeleton]: {
    skeleton: 'res/temple/fishani/zdjl',
    moves: 'hurt',
    dies: 'leave',
    blast: 'bronze',
    sound: lianxubaozha,
    wall: 'fire',
  },
};

/** The parts of the multiple that have been counted up before the boss comes back, and when it has gone. */
const first = 0.6;
const second = 0.7;
/** Seconds between two pairs of explosions. */
const pace = 0.2;
/** The title's distance from the catcher's cannon. */
const titleAt = 185;
/** Seconds in which a phoenix crosses the screen. */
const sweeps = 2;

/** The end of a great boss: a storm of explosions, while a number grows to the multiple that the boss is worth. */
export class BossEnd extends PrizeShow {
  boss!: Skeleton;
  booms: Skeleton[] = [];
  /** Fire or ice along the upper and the lower edge of the screen. */
  walls!: Node;
  edges: Skeleton[] = [];
  flash!: Skeleton;
  /** The name of a phoenix, in flames above the seat that has caught it. */
  title!: Node;
  titleFlames!: Skeleton;
  ribbon!: Faces;
  titleName!: Label;
  counter!: Node;
  number!: Label;
  fishName!: Label;

  protected override readonly isForAll = true;
  protected override readonly fillsScreen = true;
  private next = 0;
  private readonly look = () => looks[this.win.kind] ?? looks[GreatFish.FirePhoenix];

  override onLoad(): void {
    const { node, boss, win } = this;
    const look = this.look();
    if (!look) return;
    assets.load('skeleton', look.skeleton, (_error, data) => {
      if (!data || !boss.isValid) return;
      boss.data = data;
      boss.setAnimation(0, look.moves, true);
    });
    for (const label of [this.fishName, this.titleName]) say(label, win.name);
    this.title.active = look.returns === true;
    this.titleFlames.setAnimation(0, look.wall, true);
    this.ribbon.shown = look.wall;
    const { x, y } = this.place();
    node.runAction(
      sequence(
        parallel(moveTo(2, x, y), scaleTo(2, this.size)),
        call(() => this.burst(look)),
        delay(1.2),
        call(() => this.storm(look)),
      ),
    );
  }

  /**
   * Hides the effects at the screen's edges while the show is small, to make room for another one. The title stays at its place and in its
   * size.
   */
  override update(): void {
    const { node, title, win } = this;
    const size = node.parent?.scaleX ?? 1;
    for (const edge of this.edges) edge.node.active = size === 1;
    title.position = node.convertToNodeSpace(overCannon(win.chair, titleAt, titleAt));
    title.setScale(1 / (size * node.scaleX));
  }

  private burst({ sound, dies }: Look): void {
    const { boss } = this;
    this.sound(sound);
    this.shake(2);
    boss.setAnimation(0, dies);
    boss.onEnd = () => {
      boss.node.active = false;
    };
    this.flash.node.active = true;
    this.flash.setAnimation(0, 'gold');
  }

  private storm(look: Look): void {
    const { counter, win, node, walls } = this;
    walls.active = true;
    walls.opacity = 0;
    walls.runAction(fadeIn(0.4));
    for (const edge of this.edges) edge.setAnimation(0, look.wall, true);
    const [low, high] = [Math.floor(win.times * first), Math.floor(win.times * second)];
    const explode = () => this.explode(look);
    this.schedule(explode, pace);
    counter.y += fitShow().y - stage.height / 2;
    counter.active = true;
    this.sound('phoenix/phoenix_lianji');
    this.count(0, low, 4);
    counter.runAction(
      sequence(
        repeat(sequence(...[1.2, 0.9, 1.1, 1].map((size) => scaleTo(0.07, size)), delay(0.77)), 4),
        call(() => look.returns && this.comeBack(look)),
        delay(look.returns ? sweeps : 0),
        call(() => this.unschedule(explode)),
        // A short silence before the last explosions.
        delay(look.returns ? 0.9 : 0),
        call(() => {
          this.shake(2);
          this.count(low, high, 0.4);
        }),
        scaleTo(0.1, 1.5),
        scaleTo(0.2, 1),
        delay(0.5),
        call(() => {
          this.shake(5);
          this.flash.setAnimation(0, 'nuclear');
          this.count(high, win.times, 1);
        }),
        scaleTo(0.2, 1.7),
        scaleTo(2, 1.15),
        delay(0.6),
        call(() => walls.runAction(fadeOut(0.3))),
        delay(0.3),
        parallel(scaleTo(0.25, 0.4), fadeOut(0.25)),
        call(() => node.destroy()),
      ),
    );
  }

  private count(from: number, to: number, seconds: number): void {
    const { number } = this;
    const text = {
      get string() {
        return number.string;
      },
      set string(value: string) {
        number.string = `x${value}`;
      },
    };
    startUpdateTextFloot(this.node, text, from, to, seconds);
  }

  /** The boss sweeps through its own explosions. */
  private comeBack({ moves }: Look): void {
    const { boss } = this;
    const reach = stage.width / 2 + 260;
    boss.onEnd = null;
    boss.node.active = true;
    boss.node.setPosition(-reach, 0);
    boss.setAnimation(0, moves, true);
    boss.node.runAction(
      sequence(
        moveTo(sweeps, reach, 40),
        call(() => {
          boss.node.active = false;
        }),
      ),
    );
  }

  private explode({ blast }: Look): void {
    const [wide, high] = [stage.width / 2 - 50, stage.height / 2 - 50];
    for (let i = 0; i < 2; i++) {
      const boom = this.booms[this.next++ % this.booms.length];
      if (!boom) return;
      boom.node.active = true;
      boom.node.setPosition(MathUtil.random(-wide, wide), MathUtil.random(-high, high));
      boom.setAnimation(0, blast);
    }
  }
}

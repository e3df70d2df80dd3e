import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { setSpriteFrame } from '../../../common/utils/loading';
import { PrizeShow } from './PrizeShow';

/** Seconds between two of her shots, and for which one flies. */
const pace = 0.4;
const flies = 0.55;
/** After a volley, until the next one. */
const rests = 1.4;
/** How large the plate gets with each shot of a volley. */
const growth = [1.1, 1.25, 1.45, 1.7, 2.1];

/** The moon lady shoots at a plate: with each volley the multiple on it grows, and the win with it. */
export class ModuleChangEDeadAni extends PrizeShow {
  /** She stands, and she shoots. */
  gongji1!: Skeleton;
  gongji2!: Skeleton;
  zidan: Skeleton[] = [];
  plate!: Node;
  beishuDi!: Sprite;
  txt_times!: Label;
  scoreLab!: Label;

  private times = 0;
  private won = 0;

  override onLoad(): void {
    const { node, win } = this;
    const { x, y } = this.isOwn ? this.middle() : this.seat();
    node.runAction(
      sequence(
        parallel(moveTo(0.6, x, y), scaleTo(0.6, this.size)),
        delay(0.5),
        call(() => this.volley([...win.params, 100])),
      ),
    );
  }

  /** Up to that part of the whole, in per cent. */
  private volley([part = 100, ...further]: readonly number[]): void {
    const { gongji1, gongji2, node, win } = this;
    const [before, times] = [this.times, Math.floor((win.times * part) / 100)];
    gongji1.node.active = false;
    gongji2.node.active = true;
    gongji2.setAnimation(0, 'animation');
    this.sound('effect/change2');
    const shots = this.zidan.map((_, i) =>
      call(() => this.shoot(i, Math.floor(before + ((times - before) * (i + 1)) / this.zidan.length))),
    );
    node.runAction(
      sequence(
        delay(1.3),
        ...shots.flatMap((shot) => [shot, delay(pace)]),
        delay(flies),
        call(() => this.tell(times, Math.floor((win.score * part) / 100))),
        delay(rests),
        call(() => (further.length > 0 ? this.volley(further) : this.finish())),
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

  private tell(times: number, score: number): void {
    const { gongji1, gongji2, plate, scoreLab } = this;
    gongji2.node.active = false;
    gongji1.node.active = true;
    gongji1.setAnimation(0, 'daiji', true);
    plate.runAction(sequence(scaleTo(0.2, 2.3), scaleTo(0.3, 1)));
    this.sound('effect/cow/Niu_zhang');
    startUpdateText(scoreLab.node, scoreLab, this.won, score, 0.15);
    this.times = times;
    this.won = score;
  }

  private finish(): void {
    const { x, y } = this.seat();
    this.gongji1.node.active = false;
    this.node.runAction(
      sequence(
        parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size * 0.6)),
        delay(0.5),
        call(() => this.node.destroy()),
      ),
    );
  }
}

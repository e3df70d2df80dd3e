import type { FishItemInfo } from '#cache/proto/schema';
import { loadPrefab, setSpriteFrame } from '#common/res/loading';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { observe } from '#network/message/observe';
import type { Course } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import { type End, fading } from '../ends';
import { ModuleUVFish } from '../ModuleUVFish';
import type { SeaClock } from '../SeaClock';
import { GuardHealth } from './GuardHealth';

/** The distance of the strength's bar below the guard's middle, on the screen. */
const below = 92;
/** How far the guard moves up and down, and the seconds that it takes for both. */
const bobs = { way: 7, seconds: 1.2 };

/** One of the seven guards of the black tortoise, inside a shield. A bar below it shows its strength. */
export class ModuleGuard extends ModuleUVFish {
  private health: GuardHealth | null = null;
  private strength = 0;
  private isCleared = false;

  override init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    super.init(row, record, course, sea);
    this.strength = record.XuanWuHP ?? 0;
    loadPrefab('Prefabs/room/guardHealth', (prefab) => {
      if (!this.isValid || !this.isLive) return;
      const node = prefab.instantiate();
      node.setPosition(0, -below / row.scale);
      node.setScale(1 / row.scale);
      this.node.addChild(node);
      this.health = node.getComponent(GuardHealth);
      this.health?.show(this.strength);
    });
  }

  /** Both messages mean that all seven guards are beaten. */
  override onLoad(): void {
    for (const message of ['XuanWuStage1OverResp', 'XuanWuHPResp'] as const)
      observe(this, message, () => {
        this.isCleared = true;
      });
  }

  override swim(sea: SeaClock, dt: number, isTurned: boolean): boolean {
    const goesOn = super.swim(sea, dt, isTurned);
    this.node.y -= (bobs.way / 2) * (1 - Math.cos((this.motion.age(sea) / bobs.seconds) * 2 * Math.PI));
    return goesOn;
  }

  /** `strength` is in tenths of a per cent. */
  setXuanwuTPro(strength: number): void {
    this.strength = strength;
    this.health?.show(strength);
  }

  /** A beaten guard stays as a stone with a seal until all seven are beaten. */
  protected override die(): End {
    this.health?.node.destroy();
    this.look = { ...this.look, stem: `${this.look.stem}2` };
    this.show();
    const seal = new Node('seal');
    setSpriteFrame(seal.addComponent(Sprite), 'res/img/xuanWu/img_10');
    this.node.addChild(seal);
    const fades = fading();
    let since = 0;
    return (_fish, _time, dt) => {
      if (this.isCleared) since += dt;
      return fades(this, since, dt);
    };
  }
}

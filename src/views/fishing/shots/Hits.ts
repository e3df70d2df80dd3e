import { GameSceneData } from '#data/room/GameSceneData';
import type { Collider } from '#engine/collision/Collider';
import { collisions } from '#engine/collision/Collisions';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';
import { gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ModuleFishBase } from '../fish/ModuleFishBase';
import { RocketFlight } from '../games/RocketFlight';
import type { Bullet, Fish, Room } from '../room/parts';
import { hitRequest } from './hitRequest';
import { ModuleBullet } from './ModuleBullet';

/** The collision groups of fish: those drawn with skeletons, and those drawn with strips of pictures. */
const fishGroups = ['spinefish', 'uvfish'];
/** How close to a fish a finger must be to touch it. */
const fingertip = 30;

/** Decides what happens when a bullet or a rocket meets a fish. */
export class Hits {
  /** What happens when something meets a fish, by its collision group. */
  private readonly meetings: Readonly<Record<string, (fish: Fish, other: Collider) => void>> = {
    bullet: (fish, other) => {
      const bullet = other.getComponent(ModuleBullet);
      if (bullet?.isLive) this.meetBullet(fish, bullet);
    },
    bullet_anim: (fish, other) => {
      const rocket = other.getComponent(RocketFlight);
      if (rocket && fish.chkIsLive() && !fish.chkIsSpecialCallFish()) this.room.games.meetRocket(rocket.chairId, fish);
    },
  };

  constructor(private readonly room: Room) {
    for (const group of Object.keys(this.meetings)) for (const fish of fishGroups) collisions.allow(group, fish);
  }

  onCollision(fish: Collider, other: Collider): void {
    const met = fish.getComponent(ModuleFishBase);
    if (met) this.meetings[other.node.group]?.(met, other);
  }

  /** The fish under a finger. */
  fishAt(point: Point): Fish[] {
    const near = fishGroups.flatMap((group) => collisions.at(point, group, fingertip));
    return near.map((collider) => collider.getComponent(ModuleFishBase)).filter((fish) => fish !== null);
  }

  private meetBullet(fish: Fish, bullet: Bullet): void {
    // The fish can't be caught at the moment. The bullets that follow it lose their target and fly on.
    if (fish.chkInVisible()) this.room.bullets.clearBulletByFishId(fish.fishId);
    else if (fish.chkIsLive() && !fish.chkIsSpecialCallFish() && this.isMeant(fish, bullet)) this.hit(fish, bullet);
  }

  /** Whether a bullet may hit this fish. A bullet with a target flies through all other fish as long as the target is on the screen. */
  private isMeant(fish: Fish, { fishId }: Bullet): boolean {
    if (fishId === null) return true;
    const targets = this.room.fish.getFishById(fishId);
    return targets.length === 0 || targets.some((target) => target === fish || !target.chkIsInScreen());
  }

  private hit(fish: Fish, bullet: Bullet): void {
    const { nets, bullets } = this.room;
    const isOwn = GameSceneData.isOwnChair(bullet.getChairId());
    if (isOwn) this.flash(fish);
    if (isOwn || bullet.chkIsHelp()) this.report(fish, bullet, isOwn);
    const { x, y } = bullet.getBulletWorldPos();
    nets.addNet(bullet.getPaoId(), x, y, bullet);
    bullets.destoryBullet(bullet);
  }

  private flash(fish: Fish): void {
    AudioManager.sound('effect/hit');
    // Fish with the same id are caught together, so all of them flash.
    for (const one of this.room.fish.getFishById(fish.fishId)) one.playHited();
  }

  private report(fish: Fish, bullet: Bullet, isOwn: boolean): void {
    if (!gamestate.chkCanSendInFishing()) return;
    const Attach = fish.chkIsNewZhaDan() ? this.room.fish.getNewZhaDan() : [];
    const hit = { BulletID: bullet.getBulletId(), FishID: fish.fishId, Attach };
    SocketMananger.send(hitRequest(fish.kindId, isOwn), hit);
  }
}

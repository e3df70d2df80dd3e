import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { firstRooms } from '#rules/rooms';
import type { ModuleHorseLamp } from '../../news/ModuleHorseLamp';
import { buttonsReach, cannons, fitsBetweenCannons } from '../room/freePlaces';
import type { Part, Room } from '../room/parts';
import type { ModuleKillFish } from './ModuleKillFish';

/** The gap between two sheets, and the part of its way that a sheet moves in a second. */
const gap = 4;
const haste = 8;

/**
 * Arranges the news below each other. They are below the panels at the upper edge, and sheets that are too wide for the space between the
 * cannons are below those. A banner about a great catch is hidden while a lamp with news about a guest of honour passes.
 */
export class RoomNews extends Component implements Part {
  /** Shows most news as a moving text on a strip, and news about guests of honour on a lamp. */
  lamp!: ModuleHorseLamp;
  kills!: ModuleKillFish;

  private room!: Room;
  private readonly placed = new Set<Node>();

  join(room: Room): void {
    this.room = room;
  }

  override lateUpdate(dt: number): void {
    const { lamp, kills } = this;
    const rides = lamp.vipLampNode.active;
    kills.node.opacity = rides ? 0 : 255;
    this.fit();
    this.stack([lamp.noticeNode, rides ? lamp.vipLampNode : kills.nodeMain], dt);
  }

  /** Makes sheets below the cannons small enough to fit between the buttons. */
  private fit(): void {
    const { noticeNode } = this.lamp;
    const { node, nodeMain } = this.kills;
    // In other rooms, the buttons at the left begin below the strip.
    const strip = between(noticeNode.width, GameSceneData.isIn(firstRooms) ? this.buttonsBeside(noticeNode) : 0);
    noticeNode.setScale(strip.size);
    noticeNode.x = noticeNode.width / 2 + strip.aside;
    const banner = between(nodeMain.width, this.buttonsBeside(nodeMain));
    nodeMain.setScale(banner.size);
    node.x = banner.aside;
  }

  private buttonsBeside(sheet: Node): number {
    return fitsBetweenCannons(sheet.width) ? 0 : this.room.ui.openReach + gap;
  }

  /** Puts the sheets below each other. Sheets that were already there glide to their new places. */
  private stack(sheets: readonly Node[], dt: number): void {
    let top = this.room.edge.foot + gap;
    for (const sheet of sheets) {
      if (!sheet.active) {
        this.placed.delete(sheet);
        continue;
      }
      if (!fitsBetweenCannons(sheet.width)) top = Math.max(top, cannons.inward);
      const y = -top - sheet.height / 2;
      sheet.y = this.placed.has(sheet) ? sheet.y + (y - sheet.y) * Math.min(1, dt * haste) : y;
      this.placed.add(sheet);
      top += sheet.height + gap;
    }
  }
}

/**
 * Returns the size of a sheet that has to fit between the buttons, and its distance from the middle. `left` is how far the buttons at the
 * left reach.
 */
function between(width: number, left: number): { size: number; aside: number } {
  if ((stage.width - width) / 2 >= left) return { size: 1, aside: 0 };
  return { size: Math.min(1, (stage.width - left - buttonsReach.row) / width), aside: (left - buttonsReach.row) / 2 };
}

import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeOut, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { observe } from '#network/message/observe';
import { AutoDefine } from '#rules/room/AutoDefine';
import { overCannon } from '../room/seatPlaces';
import type { Win } from '../wins/Shows';

const distance = 185;
const size = 0.8;
/** Nobody waits longer for a player who thinks. */
const patience = 16;

/** Tells that another player plays a game of their own. It goes when that is over, or its player has gone. */
export class SeatSign extends Component {
  private win!: Win;

  static show(layer: Node, name: string, win: Win): Node {
    const node = new Node(name);
    const sign = node.addComponent(SeatSign);
    sign.win = win;
    win.at = overCannon(win.chair, distance, distance);
    node.position = layer.convertToNodeSpace(win.at);
    node.setScale(size);
    const skeleton = node.addComponent(Skeleton);
    assets.load('skeleton', `res/ani/wanfaing/${name}`, (_error, data) => {
      if (!data || !skeleton.isValid) return;
      skeleton.data = data;
      skeleton.setAnimation(0, 'animation');
    });
    layer.addChild(node);
    return node;
  }

  override onLoad(): void {
    const { node, win } = this;
    const end = ({ ChairID = 0 }: { ChairID?: number }) => ChairID === win.chair && node.destroy();
    observe(this, 'RedundantResp', (report) => report.Type === AutoDefine.flipFish && end(report));
    observe(this, 'LuckBoxGainAwardReq', end);
    node.runAction(
      sequence(
        delay(patience),
        fadeOut(0.3),
        call(() => node.destroy()),
      ),
    );
  }

  override update(): void {
    if (!GameSceneData.getPlayerData(this.win.chair)) this.node.destroy();
  }
}

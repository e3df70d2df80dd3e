import type { FishItemInfo } from '#cache/proto/schema';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { ModuleFishLayer } from '#views/fishing/fish/ModuleFishLayer';
import { fakeRoom } from '#views/fishing/testing/fakeRoom';
import kinds from '../../server/room/balance/kinds.json';
import roads from '../../server/room/balance/roads.json';

/** What a single fish can do in the picture. */
const acts = {
  hit: (layer: ModuleFishLayer) => layer.getAllFishes()[0]?.playHited(),
  caught: (layer: ModuleFishLayer) => layer.getAllFishes()[0]?.onDead(0),
  leaves: (layer: ModuleFishLayer) => layer.onYuZhenLaiXi(),
};

/**
 * Shows fish in the room's own fish layer. Several kinds are in the middle of their way. A single fish has just come, and then does what
 * `act` says.
 */
export function showSwimmers(canvas: Node, list: readonly number[], act = ''): ModuleFishLayer {
  const node = new Node('fishLayer');
  node.setPosition(-stage.width / 2, -stage.height / 2);
  const layer = node.addComponent(ModuleFishLayer);
  layer.join(fakeRoom({ high: { onBossComing() {} } }));
  canvas.addChild(node);
  layer.schedule((dt) => layer.doUpdate(dt));
  for (const [i, kind] of list.entries()) layer.addFish(recordOf(kind, i, act === 'comes' ? 0 : list.length));
  if (act in acts) layer.scheduleOnce(() => acts[act as keyof typeof acts](layer), 0.5);
  return layer;
}

/** The server's record of a fish. Paths and ages are spread evenly. */
function recordOf(kind: number, i: number, count: number): FishItemInfo {
  const { road, seconds } = kinds.find((one) => one.kind === kind) ?? { road: 'straight', seconds: 30 };
  const { paths, legs } = roads[road as keyof typeof roads] as { paths: number[]; legs?: number[] };
  const part = count < 2 ? 0.45 * count : 0.18 + 0.6 * ((i * 0.618) % 1);
  return {
    ID: i + 1,
    KindID: kind,
    Type: 0,
    Path: paths[(i * 3) % paths.length] ?? 75,
    LifeTime: seconds,
    CreateTime: GlobalTimer.getServerTimer() - part * seconds * 1000,
    Times: kind >= 39 && kind <= 43 ? kind - 36 : 0,
    Params: legs ? [0, ...legs] : [],
  } as FishItemInfo;
}

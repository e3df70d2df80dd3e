import { assets } from '#engine/assets/Assets';
import type { Node } from '#engine/Node';
import { ResManager } from '../res/ResManager';
import { LitPoints, lights } from './LitPoints';
import { followRedPoints, QiRi } from './messages';
import { RedType, type RedTypeName } from './RedType';

/** A button or another node that carries a red point, and what that shows. */
interface Carrier {
  type: RedTypeName;
  part: number;
  node: Node;
  /** None until its prefab is loaded. */
  point: Node | null;
  /** The point's place, in halves of the node's size from its origin. */
  place: readonly [x: number, y: number];
}

const prefab = 'Toast/redPointPre';
/** Near the upper right corner. */
const corner = 0.85;

const lit = new LitPoints();
const carriers = new Map<string, Carrier>();
let started = false;
let qiRiType = QiRi.unknown;
let bought: readonly number[] = [];

/** Keeps red points on buttons as long as something waits behind them. */
export const RedPointManager = {
  RedType,
  /** The Qixi stages have begun: whoever opens their window switches it off. */
  isShowCGAni: false,

  /** For each start of the login scene: what waited was another player's. */
  init(): void {
    lit.clear();
    carriers.clear();
    if (started) return;
    started = true;
    ResManager.instance().loadPrefab(prefab, () => {
      for (const carrier of carriers.values()) show(carrier);
    });
    followRedPoints({
      light: RedPointManager.productPointInfo,
      setQiRiType: RedPointManager.setQiRiType,
      qixiBegins() {
        RedPointManager.isShowCGAni = true;
      },
      setBought(ids) {
        bought = ids;
      },
    });
  },

  /** Something waits in a part of a type, or nothing any more. */
  productPointInfo(type: RedTypeName, on: unknown, part = 0): void {
    lit.set(type, Boolean(on), part);
    for (const carrier of carriers.values()) {
      if (lights(type, carrier.type)) show(carrier);
    }
  },

  getRedState(type: RedTypeName, part = 0): boolean {
    return lit.isLit(type, part);
  },

  /** Puts a red point on a node. One that still lives on another node for the same part stays there. */
  onSetItemRedIcon(node: Node | null | undefined, type: RedTypeName, part = 0, fx = corner, fy = corner): void {
    if (!node) return;
    const key = `${type}_${part}`;
    const point = carriers.get(key)?.point;
    const carrier: Carrier = { type, part, node, point: point?.isValid ? point : null, place: [fx, fy] };
    carriers.set(key, carrier);
    show(carrier);
  },

  /** State of the seven days' sign-in. */
  chkWarnForSign(): QiRi {
    return qiRiType;
  },

  setQiRiType(state: QiRi): void {
    qiRiType = state;
  },

  /** An offer of the day hasn't been taken yet. */
  checkCanBuy(id: number): boolean {
    return !bought.includes(id);
  },
};

function show(carrier: Carrier): void {
  const { node, type, part, place } = carrier;
  if (!node.isValid) return;
  if (!carrier.point) {
    carrier.point = assets.get('prefab', prefab)?.instantiate() ?? null;
    carrier.point?.setPosition((node.width / 2) * place[0], (node.height / 2) * place[1]);
    if (carrier.point) node.addChild(carrier.point);
  }
  if (carrier.point) carrier.point.active = lit.isLit(type, part);
}

import { assets } from '#engine/assets/Assets';
import type { Node } from '#engine/Node';
import { ResManager } from '../res/ResManager';
import { LitPoints, lights } from './LitPoints';
import { followRedPoints, QiRi } from './messages';
import { RedType, type RedTypeName } from './RedType';

/** A node that carries a red point, such as a button, and the type and part whose state the point shows. */
interface Carrier {
  type: RedTypeName;
  part: number;
  node: Node;
  /** The red point, or null until its prefab has loaded. */
  point: Node | null;
  /** The point's position, as a fraction of half the node's size. */
  place: readonly [x: number, y: number];
}

const prefab = 'Toast/redPointPre';
/** The usual position, near the upper right corner. */
const corner = 0.85;

const lit = new LitPoints();
const carriers = new Map<string, Carrier>();
let started = false;
let isLoading = false;
let qiRiType = QiRi.unknown;
let bought: readonly number[] = [];

/** Shows red points on buttons as long as something waits for the player behind them. */
export const RedPointManager = {
  RedType,
  /** Whether the Qixi stages have begun, and the player hasn't opened their window yet. That window sets it to false. */
  isShowCGAni: false,

  /** Called whenever the login scene starts: the red points belonged to the previous player. */
  init(): void {
    lit.clear();
    carriers.clear();
    qiRiType = QiRi.unknown;
    bought = [];
    RedPointManager.isShowCGAni = false;
    loadPoint();
    if (started) return;
    started = true;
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

  /** Tells whether something waits in a part of a type. */
  productPointInfo(type: RedTypeName, on: unknown, part = 0): void {
    lit.set(type, Boolean(on), part);
    for (const carrier of carriers.values()) {
      if (lights(type, carrier.type)) show(carrier);
    }
  },

  getRedState(type: RedTypeName, part = 0): boolean {
    return lit.isLit(type, part);
  },

  /** Puts a red point on a node. If an older node still carries the point for the same part, it stays there. */
  onSetItemRedIcon(node: Node | null | undefined, type: RedTypeName, part = 0, fx = corner, fy = corner): void {
    if (!node) return;
    const key = `${type}_${part}`;
    const point = carriers.get(key)?.point;
    const carrier: Carrier = { type, part, node, point: point?.isValid ? point : null, place: [fx, fy] };
    carriers.set(key, carrier);
    show(carrier);
    // An earlier attempt may have failed.
    loadPoint();
  },

  /** The state of the seven-day sign-in. */
  chkWarnForSign(): QiRi {
    return qiRiType;
  },

  setQiRiType(state: QiRi): void {
    qiRiType = state;
  },

  /** Whether an offer of the day can still be bought. */
  checkCanBuy(id: number): boolean {
    return !bought.includes(id);
  },
};

/** Loads the red point's prefab if it isn't there yet, and then shows all points. */
function loadPoint(): void {
  if (isLoading || assets.get('prefab', prefab)) return;
  isLoading = true;
  ResManager.instance().loadPrefab(prefab, () => {
    isLoading = false;
    for (const carrier of carriers.values()) show(carrier);
  });
}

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

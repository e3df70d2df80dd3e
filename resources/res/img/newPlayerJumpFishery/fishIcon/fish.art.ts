import { inset, picture, place } from '#art/draw';
import { fishIcon } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';
import fish from '../../../../config/CfgFish.json';

const icons = Object.fromEntries(fish.map(({ kindId }) => [kindId, fishIcon(...fishLook(kindId))]));
const one = (kind: number, x: number, y: number, scale: number) => place(x, y, inset(icons[kind] ?? '', `k${kind}`), { scale });

/** An icon for each kind of fish, and one with several fish that stands for any kind. */
export default { ...icons, any: picture(96, 96, one(2, 12, -22, 0.6) + one(4, -18, -8, 0.62) + one(1, 10, 18, 0.74)) };

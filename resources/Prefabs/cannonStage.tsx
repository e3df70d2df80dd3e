import { prefab } from '#prefab/kit/index';
import { CannonStage } from '#views/profile/CannonStage';

/** Where a cannon shows what it can. */
export default prefab(CannonStage, ({ Node }) => <Node />);

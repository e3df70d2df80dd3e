import { prefab } from '#prefab/kit/index';
import { CannonStage } from '#views/profile/CannonStage';

/** Shows how a cannon fires. */
export default prefab(CannonStage, ({ Node }) => <Node />);

import { prefab } from '#prefab/kit/index';
import { FishRays } from '#views/fishing/fish/FishRays';

/** Two wheels of light behind a fish, which turn in opposite directions. */
export default prefab(FishRays, ({ Node, Picture }) => (
  <Node>
    <Picture bindNodes="wheels" src="res/ui/room/fish_rays" scale={1.5} />
    <Picture bindNodes="wheels" src="res/ui/room/fish_rays" scale={1.2} />
  </Node>
));

import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2HHYYBuy } from '#views/moon/Win2HHYYBuy';

/** The tracks of the special ceremony. */
export default prefab(Win2HHYYBuy, ({ Window, Text, Packs, Picture }) => (
  <Window theme="festival" title="game_1206" width={900}>
    <Picture src="res/ui/festival/moon" scale={0.8} x={300} y={300} depth={-1} />
    <Text text="game_1288" size={24} color={soft} outline={dark} width={800} height={34} y={216} />
    <Packs bind="offers" columns={3} width={832} height={460} y={-38} />
  </Window>
));

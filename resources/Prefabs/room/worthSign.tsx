import { prefab } from '#prefab/kit/index';
import { WorthSign } from '#views/fishing/fish/great/WorthSign';

/** A sign that shows what a great fish is worth. */
export default prefab(WorthSign, ({ Node, Picture, Text }) => (
  <Node name="worthSign">
    <Node scale={0.8}>
      <Picture bind="board" src="res/img/cow/img_4" />
      <Text bind="worth" string="x100" font="res/font/jin25" size={56} y={-15} width={166} height={56} />
    </Node>
  </Node>
));

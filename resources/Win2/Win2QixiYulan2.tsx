/*
 * Builds a window that shows one of four pages at a time, starting with `opens`. The pages are
 * faces of one Faces bound as `page`, each made by the same helper from a text and its pictures.
 * Taps on the large area over them go to onBgClicked, so the component can change the page.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { NodeSpec } from '#prefab/Spec';
import { Win2QixiYulan2 } from '#views/love/Win2QixiYulan2';

/**
 * Folder of the three boss pictures; each file name is added where it is used.
 */
const fish = 'res/img/newPlayerJumpFishery/fishIcon';

/** Four pages that explain the lovers' trial: how it opens, its bosses, what fate points are, and the prizes at its end. */
export default prefab(Win2QixiYulan2, ({ Outfit, Window, Prize, Faces, Node, Picture, Text, TapArea, Glint }) => {
  // Puts the pictures first and the text at a fixed place below them, so the text doesn't jump
  // between pages. The text's type allows just these four keys, and the rest parameter takes one
  // picture or several.
  const page = (text: 'game_1489' | 'game_1490' | 'game_1491' | 'game_1492', ...children: NodeSpec[]) => (
    <Node>
      {children}
      <Text text={text} size={27} lineHeight={33} outline={dark} width={600} height={104} wrap y={-114} />
    </Node>
  );
  // The tap area comes last, so it lies over the pages and the hint. It reaches from y = -230 to
  // 190 in a window that ends at 250, which leaves the top strip free.
  return (
    <Window theme="festival" title="game_983" width={760} height={500}>
      <Prize width={690} height={360} y={4} color={0x9a40c0} rays={0xd070b8}>
        <Faces
          bind="page"
          shown="opens"
          ways={{
            opens: page('game_1489', <Picture src="res/ui/room/love_gift" scale={2} y={50} />),
            bosses: page(
              'game_1490',
              <Picture src={`${fish}/800`} scale={1.3} x={-190} y={50} />,
              <Picture src={`${fish}/1810`} scale={1.5} y={56} />,
              <Picture src={`${fish}/320`} scale={1.3} x={190} y={50} />,
            ),
            fate: page('game_1491', <Picture src="res/ui/room/love_test" scale={2} y={50} />),
            prizes: page('game_1492', <Outfit cannon={10248} wing={10334} scale={0.74} y={56} />),
          }}
        />
        <Glint x={-250} y={120} />
        <Glint x={250} y={90} after={1.4} />
      </Prize>
      <Text text="game_988" size={22} color={soft} outline={dark} width={600} height={30} y={-200} />
      <TapArea width={740} height={420} y={-20} click="onBgClicked" />
    </Window>
  );
});

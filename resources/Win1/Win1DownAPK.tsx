import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1DownAPK } from '#views/settings/Win1DownAPK';

/** Offers the game's app to players who play in a browser. */
export default prefab(Win1DownAPK, ({ Button, HeroPlace, Picture, Prize, Text, Window }) => (
  <Window theme="everyday" title="download_title" width={740} height={500}>
    <Prize width={664} height={294} y={40} color={0x2f7fd8} rays={0xbfe6ff}>
      <HeroPlace x={-190} y={-116}>
        <Picture src="res/ui/hero/penguin" y={112} />
      </HeroPlace>
      <Text text="download_about" size={26} outline={dark} lineHeight={34} width={350} wrap height={220} x={124} />
    </Prize>
    <Button text="download_go" look="yellow" width={270} height={70} size={30} y={-172} click="onDownload" />
  </Window>
));

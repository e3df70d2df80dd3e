import { prefab } from '#prefab/kit/index';
import type { Base } from '#prefab/tag';
import { ModuleHHYYChangEXiaFan } from '#views/moon/ModuleHHYYChangEXiaFan';
import { Prize } from '../../../src/prefab/kit/pages';

/** A golden frame in the colours of the night, for the main thing on each page of the full moon festival. */
export const MoonCard = (props: Base) => <Prize width={196} height={516} x={-258} {...props} color={0x5a54d8} rays={0xfff0c0} />;

/** The festival's picture: the moon lady, and what she brings. */
export default prefab(ModuleHHYYChangEXiaFan, ({ Page, Picture, Spine, Text, Glint }) => (
  <Page theme="festival">
    <MoonCard width={708} x={0}>
      <Picture src="res/img/hhyy/mooncake_3" scale={0.9} angle={12} x={-236} y={120} />
      <Picture src="res/img/hhyy/mooncake_1" scale={0.74} angle={-10} x={-262} y={-24} />
      <Picture src="res/img/hhyy/mooncake_5" scale={0.9} angle={-12} x={236} y={134} />
      <Picture src="res/img/hhyy/mooncake_4" scale={0.74} angle={10} x={262} y={-10} />
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.9} y={-110} />
      <Picture src="res/ui/festival/clouds" scale={1.1} x={-212} y={-118} />
      <Picture src="res/ui/festival/clouds" scale={1.1} x={212} y={-118} />
      <Picture src="res/ui/festival/clouds" scale={1.3} y={-134} />
      <Text text="art_155" size={26} lineHeight={31} outline={0x1a1450} fade={0xffe27a} width={610} height={70} wrap y={-212} />
      <Glint x={-150} y={200} />
      <Glint x={168} y={70} after={1.1} />
      <Glint x={-190} y={40} after={2.3} />
    </MoonCard>
  </Page>
));

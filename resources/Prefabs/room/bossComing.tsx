/*
 * Lays out a boss's banner from an animation, an icon and three title lines. Each line has its own
 * node, so a line can be moved as a whole. The pool's number shares the second title's node and
 * moves with it.
 */
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { ModuleBossComing } from '#views/fishing/bosses/ModuleBossComing';

/** Announces a boss. Its face is on a band, with its titles above. */
export default prefab(ModuleBossComing, ({ Node, Picture, Spine, Text }) => (
  <Node name="bossComing" active={false}>
    <Spine bind="ani" src="res/action/boss/laixi" late active={false} />
    <Picture bind="icon" />
    <Node>
      <Text bind="title1" text="art_76" size={48} outline={0x3a0410} width={900} height={70} />
    </Node>
    <Node>
      <Text bind="title2" text="art_73" size={28} outline={0x3a0410} color={0xffe9b0} width={440} height={40} />
      <Text bind="pool" font="res/font/jzjf1" late size={40} align="left" x={12} />
    </Node>
    <Node>
      <Text bind="title3" text="art_92" size={28} outline={0x3a0410} color={0xffe9b0} width={440} height={40} />
    </Node>
  </Node>
));

export const sample = (root: { getComponent(type: typeof ModuleBossComing): ModuleBossComing | null }) => {
  const banner = root.getComponent(ModuleBossComing);
  // The banner's own node is passed here, before the announcement starts.
  banner?.layUnder(banner.node);
  // The first two titles differ from the keys in the layout, so the sample shows that they are
  // replaced.
  banner?.playAni({
    Id: 1,
    kindId: GreatFish.FallenAngel,
    rooms: [],
    BossName: '',
    icon: '310',
    type: 4,
    title1: 'art_94',
    title2: 'art_93',
    title3: 'art_92',
    audio: [],
  });
};

import { prefab } from '#prefab/kit/index';
import { Activity3025 } from '#views/activities/offers/Activity3025';

/** Packs of gold with a few other things, guarded by a pirate. */
export default prefab(Activity3025, ({ Glint, Packs, Page, Picture, Prize, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={84} y={216} color={0xc8781a} rays={0xfff0a0}>
      <Picture src="res/img/prizes/chest_4_open" scale={0.74} x={-292} y={8} />
      <Text text="treasure_head" size={30} outline={0x6e0a10} fade={0xffe27a} width={500} height={44} />
      <Picture src="res/img/prizes/chest_4_open" scale={[-0.74, 0.74]} x={292} y={8} />
      <Glint x={-250} y={20} />
      <Glint x={300} y={24} after={1.5} />
    </Prize>
    <Packs look="fullHeaps" bind="list" columns={4} width={730} height={440} y={-52} />
  </Page>
));

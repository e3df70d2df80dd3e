/*
 * Sets a banner with the character over the list of packs, which ModuleQHSDLiBao fills through the
 * name list. The banner's lower edge is at y 80 and the list's upper edge at y 81, so a change to
 * the height of one means moving the other.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ModuleQHSDLiBao } from '#views/voyage/ModuleQHSDLiBao';

/** Packs for the voyage, each of which can be bought once, and the character who brings them. */
export default prefab(ModuleQHSDLiBao, ({ Page, Prize, Spine, Text, Packs, Glint, Picture }) => (
  <Page theme="festival">
    <Prize width={710} height={176} y={168} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/pirate" play="idle" scale={0.62} x={-236} y={-84} />
      <Picture src="res/img/prizes/chest_3_open" scale={1.1} x={-120} y={-46} />
      <Text text="game_1093" size={40} outline={dark} fade={0xffd23e} width={360} height={56} x={130} y={22} />
      <Text text="game_1092" params={[1]} size={24} outline={dark} width={360} height={32} x={130} y={-32} />
      <Glint x={-150} y={-20} />
      <Glint x={300} y={50} after={1.4} />
    </Prize>
    <Packs bind="list" look="lines" width={724} height={346} y={-92} />
  </Page>
));

export const answers: Answers = {
  // Marks a single pack, 8381, as bought, so that a picture can show a bought pack beside the
  // others.
  CSQHLBInfos: () => ({ Infos: [{ GiftId: 8381, IsBuy: 1 }] }),
};

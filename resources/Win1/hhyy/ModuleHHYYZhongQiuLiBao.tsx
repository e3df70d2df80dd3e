/*
 * Puts a banner card with the moon lady and two lines of text above a bound list of packs, which
 * the Packs element draws in its lines look.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ModuleHHYYZhongQiuLiBao } from '#views/moon/ModuleHHYYZhongQiuLiBao';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/** Packs that get better with each purchase. */
export default prefab(ModuleHHYYZhongQiuLiBao, ({ Page, Spine, Picture, Text, Packs, Glint }) => (
  <Page theme="festival">
    <MoonCard width={714} height={150} x={0} y={184}>
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.42} x={-250} y={-68} />
      <Picture src="res/img/hhyy/mooncake_5" scale={0.7} x={268} y={4} />
      <Text text="game_1283" size={36} outline={0x1a1450} fade={0xffe27a} width={420} height={50} y={24} />
      <Text text="game_1286" size={23} outline={0x1a1450} width={420} height={32} y={-28} />
      <Glint x={300} y={40} />
    </MoonCard>
    <Packs bind="packs" look="lines" width={724} height={366} y={-80} />
  </Page>
));

export const answers: Answers = {
  // Five purchase counts, in order, which give the list packs with none, one, two and five
  // purchases to draw. The function builds a new object on each call.
  MidAutumnGiftResp: () => ({ BuyTimes: [0, 1, 2, 5, 0] }),
};

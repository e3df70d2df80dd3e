/*
 * Lays out a top panel with two countdowns, one passed as `small` and one inside the panel. Both
 * are bound to the same `times` list, so the layer can treat them alike. The anger bar carries its
 * own number as a child, and the tip hangs from the top edge, inactive until something switches it
 * on.
 */
import type { Node as EngineNode } from '#engine/Node';
import { stage } from '#engine/Stage';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIEmpressLayer } from '#views/fishing/empress/ModuleFishUIEmpressLayer';
import { digits, outline } from './room/rows';

/**
 * Spread into both countdowns, which then differ only in size and place.
 */
const time = { shape: 'minutes', font: digits, color: 0xffe37a } as const;

/** The empress's panel. It shows how angry the deaths of her followers have made her. A tap explains her challenge. */
export default prefab(ModuleFishUIEmpressLayer, ({ Banner, Bar, Countdown, Edge, Node, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="empress_1"
      title="game_61"
      small={<Countdown bindAll="times" {...time} size={25} width={112} height={30} />}
      tail={<Text bind="desTip" text="" size={22} outline={outline} width={380} height={30} />}
      click="onHelpBtnClicked"
    >
      <Countdown bindAll="times" {...time} size={30} x={-140} width={96} height={36} />
      <Bar bind="angerProgress" look="gold" width={266} height={30} x={52}>
        <Text bind="anger" string="" font={digits} size={24} width={120} height={30} y={1} />
      </Bar>
    </TopPanel>
    <Edge top={0} centerX={0}>
      <Node bindNode="tipNode" y={-240} active={false}>
        <Banner bind="tipLabel" width={800} size={32} />
      </Node>
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIEmpressLayer);
  root.setPosition(0, stage.height);
  // Waits a frame before filling the layer. The end time is taken from the server's clock inside
  // the callback, so it is still ahead whenever the sample is opened.
  layer?.scheduleOnce(() =>
    layer.upData({
      CurStage: 2,
      NowSysScore: 380,
      StageMaxScore: [900, 500, 200],
      FightCDEndTime: GlobalTimer.getServerTimeM() + 92,
    }),
  );
};

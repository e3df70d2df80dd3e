/*
 * Makes boss panels that differ only in their look, with the white tiger's as the default. The
 * panel holds a score and, in a node that starts inactive, a health display of three bars. These
 * have the same size and place and are listed from 3 to 1, so probar1 is drawn last, over the
 * others, and the "X3" text over them all.
 */
import type { PanelLook } from '#common/forms/TopPanel';
import { prefab } from '#prefab/kit/index';
import { BossPanel } from '#views/fishing/bosses/BossPanel';
import { digits, outline } from './rows';

/**
 * The empty string keeps the score blank until the script fills it.
 */
const time = { string: '', font: digits, color: 0xffe37a } as const;

/** A boss's panel, in the middle of the screen's upper edge. */
export const bossPanel = (look: PanelLook) =>
  prefab(BossPanel, ({ Banner, Node, Picture, PictureBar, Text, TopPanel }) => (
    <Node>
      <TopPanel
        bind="panel"
        look={look}
        title=""
        click="onBtnClick"
        small={<Text bind="brief" string="" size={25} color={0xffe37a} outline={outline} />}
      >
        <Text bind="scoreLabel" {...time} size={30} />
        <Node bindNode="proNode" active={false}>
          <Picture src="res/img/activity/3036/probg" sliced={[30, 20, 30, 20]} width={276} height={34} />
          {[3, 2, 1].map((third) => (
            <PictureBar bindAll="bars" src={`res/img/activity/3036/probar${third}`} ends={12} width={258} height={20} />
          ))}
          <Text bind="bloodBarTxt" string="X3" size={22} outline={outline} y={1} />
        </Node>
      </TopPanel>
      <Node bindNode="tipNode" y={-300} active={false}>
        <Banner bind="tipLabel" width={700} size={34} />
      </Node>
    </Node>
  ));

/** The white tiger's panel. */
export default bossPanel('tiger');

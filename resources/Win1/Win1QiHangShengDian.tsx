import { prefab } from '#prefab/kit/index';
import { Win1QiHangShengDian } from '#views/voyage/Win1QiHangShengDian';

/** The great voyage with its four pages. */
export default prefab(Win1QiHangShengDian, ({ Window, Pages, Spine, HeroPlace }) => (
  <Window theme="festival" title="side_voyage" help="voyage_help" width={980}>
    <Pages
      side
      tabWidth={194}
      width={730}
      height={534}
      x={102}
      y={-18}
      tabs={[
        { text: 'game_1065', page: 'Win1/qhsd/ModuleQiHangShengDianDaKa' },
        { text: 'game_1066', page: 'Win1/qhsd/ModuleQiHangShengDianZhaoCaiJinBao' },
        { text: 'game_1067', page: 'Win1/qhsd/ModuleQiHangShengDianChengJiu' },
        { text: 'game_1068', page: 'Win1/qhsd/ModuleQiHangShengDianLiBao' },
      ]}
    />
    <HeroPlace color={0xffc85a} width={190} height={200} x={-368} y={-262} />
    <Spine src="res/ani/activity/3062/ship" skin="3" play="3-2" scale={0.74} x={-368} y={-262} />
  </Window>
));

export { answers, sample } from './qhsd/ModuleQiHangShengDianDaKa';

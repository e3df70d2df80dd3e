import { prefab } from '#prefab/kit/index';
import { Win1PlaySev } from '#views/fishing/newcomers/Win1PlaySev';

/** The activities of a new player's first week. */
export default prefab(Win1PlaySev, ({ Window, Pages }) => (
  <Window theme="vip" title="title_first_week" width={980}>
    <Pages
      bind="pages"
      tabWidth={200}
      width={912}
      height={490}
      y={-38}
      tabs={[
        { text: 'game_1004', page: 'Win1/playSev/QiRiFuLiScript', red: ['newPlayerActive', 1] },
        { text: 'game_1101', page: 'Win1/playSev/WinLottory', red: ['newPlayerActive', 2] },
        { text: 'game_1102', page: 'Win1/playSev/LuckySev', red: ['newPlayerActive', 3] },
      ]}
    />
  </Window>
));

export { answers } from './playSev/QiRiFuLiScript';

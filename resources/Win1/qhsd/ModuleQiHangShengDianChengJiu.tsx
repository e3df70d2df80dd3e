import { prefab } from '#prefab/kit/index';
import { ModuleQHSDChengJiu } from '#views/voyage/ModuleQHSDChengJiu';

/** The voyage's achievements in three lists, and the shop for their points. */
export default prefab(ModuleQHSDChengJiu, ({ Page, Pages }) => (
  <Page theme="festival">
    <Pages
      panel={false}
      tabWidth={171}
      width={722}
      height={462}
      y={-34}
      tabs={[
        { text: 'game_1084', page: 'Win1/qhsd/VoyageDeeds' },
        { text: 'game_1085', page: 'Win1/qhsd/VoyageDeeds' },
        { text: 'game_1086', page: 'Win1/qhsd/VoyageDeeds' },
        { text: 'game_1087', page: 'Win1/qhsd/VoyageStore' },
      ]}
    />
  </Page>
));
export { answers } from './VoyageDeeds';

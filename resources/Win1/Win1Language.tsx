import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '#prefab/kit/index';
import { Win1Language } from '#views/settings/Win1Language';

/** The choice of the language. */
export default prefab(Win1Language, ({ Window, Tabs, SideTab }) => (
  <Window theme="everyday" title="game_755" width={780} height={420}>
    <Tabs bindNode="nodeChooseLanguage" y={-22}>
      {i18nMgr.getLangList().map((code, i) => (
        <SideTab
          name={code}
          string={i18nMgr.getLangNameByLanguage(code)}
          click={['onClickChangeLang', code]}
          x={i % 2 ? 172 : -172}
          y={i < 2 ? 62 : -62}
          width={320}
          height={100}
          size={32}
          icon={`res/ui/setting/${code}`}
        />
      ))}
    </Tabs>
  </Window>
));

import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { escapeRichText } from '#engine/text/parseRichText';
import type { RichText } from '#engine/text/RichText';
import { i18nMgr } from '#i18n/i18nMgr';

/** Lists common questions with their answers. Players who don't find theirs can write to the team. */
export class Win1Question extends WinBase {
  readonly words!: RichText;

  override onLoad(): void {
    const say = (key: string) => escapeRichText(i18nMgr._getLabel(key));
    this.words.string = ConfigTables.find('Cfgquestion')
      .map(({ title, answer }) => `<color=#ffe48a>${say('tip_723')} ${say(title)}</color>\n${say('tip_724')} ${say(answer)}`)
      .join('\n\n');
  }

  onFeedback(): void {
    Mgr.showWin1('Win1Feedback');
  }
}

import type { BroastcastMessage } from '#cache/proto/schema';
import { AppConfig } from '#cfg/AppConfig';
import { LoadRes } from '#cfg/LoadRes';
import type { Marquee } from '#common/forms/Marquee';
import { BroastcastData, mostNews } from '#data/BroastcastData';
import { PlayerRecord } from '#data/PlayerRecord';
import { backIn, backOut } from '#engine/actions/easings';
import { call, delay, moveBy, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { RichText } from '#engine/text/RichText';
import { translateRichText } from '#GameUtils/richText';
import { observe } from '#network/message/observe';
import { NewsText } from '#rules/news';

/** The platform on which no news may lead players to accounts at other companies, and the word by which such news are recognised. */
const strict = { platform: 10005, word: '公众号' };
/** How far outside the screen the lamp waits. */
const outside = 628;

/** Shows the news for all players as a moving text. News about guests of honour move past on a lamp. */
export class ModuleHorseLamp extends Component {
  noticeNode!: Node;
  noticeTxt!: Marquee;
  vipLampNode!: Node;
  vipLabel!: RichText;

  private vipInfos: string[] = [];
  private vipIsMoving = false;

  override onLoad(): void {
    this.noticeTxt.most = mostNews;
    if (PlayerRecord.VipLevel() >= LoadRes.getAreaSwitch('publicmessage')) observe(this, 'BroastcastMessage', this.onReceiveData);
  }

  override update(): void {
    if (this.noticeNode.active !== this.noticeTxt.runs) this.noticeNode.active = this.noticeTxt.runs;
  }

  onReceiveData(message: BroastcastMessage): void {
    const text = BroastcastData.isForUs(message) ? translateRichText(BroastcastData.textOf(message), 2) : '';
    if (!text) return;
    if (message.SubType === NewsText.Vip) {
      this.vipInfos = [...this.vipInfos, text].slice(-mostNews);
      this.showVipElement();
    } else if (AppConfig.release.APP_PLAT !== strict.platform || !text.includes(strict.word)) {
      this.noticeTxt.say(text);
    }
  }

  private showVipElement(): void {
    if (this.vipIsMoving) return;
    const { vipLampNode: lamp } = this;
    const next = this.vipInfos.shift();
    this.vipIsMoving = next !== undefined;
    lamp.active = this.vipIsMoving;
    if (next === undefined) return;
    this.vipLabel.string = next;
    const away = stage.width / 2 + outside;
    lamp.x = away;
    const ends = call(() => {
      this.vipIsMoving = false;
      this.showVipElement();
    });
    const rides = moveBy(0.5, -away, 0);
    lamp.runAction(sequence(rides.easing(backOut), delay(2.5), rides.easing(backIn), ends));
  }
}

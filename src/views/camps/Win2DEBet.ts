import { alertTxt } from '#common/navigation/overlays';
import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import type { Slider } from '#engine/controls/Slider';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { AID_STEP, LEAST_AID, red } from '#rules/camps';
import { aidOf } from './aidOf';

/** Lets the player choose how many points to give to the camp. */
export class Win2DEBet extends WinBase {
  readonly crest!: Sprite;
  readonly titleLb!: Label;
  readonly choseLb!: Label;
  readonly ownLb!: Label;
  readonly tips!: Label;
  readonly slid!: Slider;

  private count = 0;
  private aid: number = AID_STEP;
  private aided: (points: number) => void = () => {};

  setActiveInfo(camp: number, count: number, ratio: string, draw: number, aided: (points: number) => void): void {
    Object.assign(this, { count, aided });
    setSpriteFrame(this.crest, `res/img/xxdzz/crest_${camp === red ? 'red' : 'blue'}`);
    this.titleLb.string = `${i18nMgr._getLabel('tip_769')} ${ratio}`;
    this.ownLb.string = `/${count}`;
    say(this.tips, 'game_1339', draw);
    this.slid.progress = count > 0 ? Math.min(1, LEAST_AID / count) : 0;
    this.onSliderCall();
  }

  override onLoad(): void {
    // Points expire at midnight, so the server may refuse.
    this.earns('DDSnowmanInputScoreReq', undefined, { refusals: { tooFewPoints: 'server_26' } });
  }

  onSliderCall(): void {
    this.aid = aidOf(this.slid.progress, this.count);
    this.choseLb.string = `${this.aid}`;
  }

  onBtnAdd(): void {
    if (this.aid < LEAST_AID) {
      alertTxt('tip_768');
      return;
    }
    const points = this.aid;
    this.plays(async () => {
      const { ResCode } = await this.ask('DDSnowmanInputScoreReq', { Score: points }).catch((lost) => {
        // The camp may have got them although the answer was lost. The battle's window shows how many are left.
        this.close();
        throw lost;
      });
      if (ResCode) return;
      await this.celebrate();
      this.aided(points);
      this.close();
    });
  }
}

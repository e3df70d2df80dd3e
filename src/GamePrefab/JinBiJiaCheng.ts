/*
 * Adds up the rows of the table CfgAddtip that apply to the player, by VIP level or by wings in
 * the bag, and shows the sum on a label and the sources in a list that can be opened. While the
 * component is enabled, notifications trigger a complete refresh: the label is set and the list is
 * built anew from its template.
 */
import { ResManager } from '#common/res/ResManager';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';

/**
 * The values of the table's column Type. They decide whether Value is a VIP level or the id of a
 * wing.
 */
const [byVip, byWing] = [1, 2];
/** The lowest VIP level with a bonus. */
const firstVip = 3;
const changes = [NotifyKey.ON_COIN_BUFF, NotifyKey.ON_UPDATE_USER_INFO];

/** Shows the coin bonus: how much gold is added when the player buys some, and where the bonus comes from. */
export class JinBiJiaCheng extends Component {
  addLab!: Label;
  /** The list of the bonus's sources. */
  tipNode!: Node;
  /** The template for a line of that list. */
  itemText!: Node;

  override onEnable(): void {
    // The VIP level counts, so changes of the player's data matter, too.
    for (const change of changes) LNotificationCenter.addObserver(this, change, this.upCoinBuff);
    // Changes made while the component was disabled weren't observed, so it has to catch up here.
    this.upCoinBuff();
  }

  override onDisable(): void {
    for (const change of changes) LNotificationCenter.removeObserver(this, change);
  }

  onTipBtnClicked(): void {
    this.tipNode.active = !this.tipNode.active;
  }

  /** The bonus in percent. */
  getAddPer(): number {
    // The VIP level must match exactly, so the rows of lower levels aren't added on top, whereas
    // every valid wing counts. A level row of 4 and a wing row of 8 give 12. Without a matching
    // row the result is 0.
    return ConfigTables.find('CfgAddtip')
      .filter(
        ({ Type, Value }) => (Type === byVip && Value === PlayerRecord.VipLevel()) || (Type === byWing && BagData.chkItemValid(Value)),
      )
      .reduce((sum, { Addnum }) => sum + Addnum, 0);
  }

  getAddtip(): string[] {
    const vip = PlayerRecord.VipLevel();
    const text = (key: string) => i18nMgr._getLabel(key);
    const extra = (percent: number) => `${text('game_904').trim()} ${percent}%`;
    const lines = vip < firstVip ? [text('game_902')] : [];
    for (const { Type, Value, Addnum } of ConfigTables.find('CfgAddtip')) {
      if (Type === byVip && Value === vip && vip >= firstVip) lines.push(`vip${Value} ${extra(Addnum)}`);
      // A wing without an entry in the wing settings has no name to show and gets no line, though
      // getAddPer still counts it.
      const wing = Type === byWing && BagData.chkItemValid(Value) ? CannonData.getWingCfg(Value) : null;
      if (wing) lines.push(`${text(wing.Name)} (${extra(Addnum)})`);
    }
    // A single line means that only the VIP part is there or only one wing, and a hint is added
    // below it. At VIP 2 without wings, the result is therefore game_902 and game_903.
    return lines.length === 1 ? [...lines, text('game_903')] : lines;
  }

  private upCoinBuff(): void {
    this.addLab.string = `+${this.getAddPer()}%`;
    // The template is itself a child of the list and must survive, or addLine would have nothing
    // left to copy.
    for (const line of this.tipNode.children.filter((child) => child !== this.itemText)) line.destroy();
    this.addLine(`<color=#fff552>${i18nMgr._getLabel('game_906')}</c>`);
    for (const [i, line] of this.getAddtip().entries()) {
      // The prefix goes by position, not by source, so getAddtip has to return the line about the
      // VIP level first.
      const prefix = i === 0 ? 'VIP：' : `${i18nMgr._getLabel('tip_377')}：`;
      this.addLine(`<color=#fff552>${prefix}</c>${line}`);
    }
  }

  private addLine(text: string): void {
    const line = ResManager.instance().instantiateNode(this.itemText);
    line.active = true;
    (line.getComponent(RichText) as RichText).string = text;
    this.tipNode.addChild(line);
  }
}

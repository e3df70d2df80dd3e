import type { Lights } from '#common/forms/Lights';
import type { LogEntry } from '#common/forms/LogLine';
import type { PayButton } from '#common/forms/PayButton';
import type { Rows } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import { showShop } from '#common/navigation/features';
import { alertTxt } from '#common/navigation/overlays';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { decode } from '#GameUtils/json';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { pick } from '#rules/pick';
import { traded } from '../activities/trades/holdings';

/** Something that a player has won. For this player's own winnings, a date replaces the name. */
type Find = ResponseOf<'PalaceLastRecord'>['RecordData'][number];

const count = 10;
/** How many of the latest winnings are listed: for all players, and for this player. */
const [ofAll, own] = [10, 6];
/** Longer names are cut. */
const longest = 8;
/** Seconds for which the light stays on each shell, and its rounds before it stops: for a single hunt, and for each of ten. */
const hop = 0.05;
const [slow, quick] = [2, 0];
const tracking: Readonly<Record<number, number>> = { 1: 49, 10: 50 };

/** The dragon palace: for gold, a light runs over ten shells, once or ten times, and stops at a prize. */
export class Win1TreasureHunt extends WinBase {
  readonly gold!: Label;
  readonly diamonds!: Label;
  readonly lights!: Lights;
  readonly prizes!: CommProp[];
  readonly log!: Rows<LogEntry>;
  readonly once!: PayButton;
  readonly tenTimes!: PayButton;

  private shells: readonly Node[] = [];
  private finds: Find[] = [];
  private showsOwn = false;
  private isHunting = false;

  override onLoad(): void {
    const { Value1: price = 0 } = ConfigTables.find('CfgConfig').find(({ Variable }) => Variable === 'Treasure_hunt_pay1') ?? {};
    this.once.cost = [ItemId.Gold, price];
    this.tenTimes.cost = [ItemId.Gold, price * 10];
    for (const button of [this.once, this.tenTimes]) button.lacks = () => lacksGold(button.cost[1]);
    this.asks('PalaceConfigInfo', ({ PalaceConfig }) => this.fill(PalaceConfig), { Type: 0 });
    this.asks('PalaceLastRecord', ({ RecordData }) => {
      this.finds = RecordData.filter(({ NickName }) => NickName);
      this.showLog();
    });
    this.hears('PalaceInfo', (find) => {
      if (!find.NickName) return;
      this.finds.push(find);
      this.showLog();
    });
    this.earns('PalaceSeek', ({ AwardMessage, Score, Diamond }) => {
      // An empty answer means that the hunt was refused. It tells no balances.
      if (AwardMessage.length === 0) return [];
      const left = [
        { ID: ItemId.Gold, Counts: Score },
        { ID: ItemId.Diamonds, Counts: Diamond },
      ];
      return traded(
        AwardMessage.flatMap(({ Award }) => Award?.Info ?? []),
        left,
      );
    });
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showMoney);
    this.shells = this.lights.things;
    this.showMoney();
  }

  /** Called when a hunt begins or ends. The close button stays visible during a hunt, and a tap on it says why the window doesn't close. */
  override set isResting(isResting: boolean) {
    this.isHunting = isResting;
  }

  onCloseBtnClicked(): void {
    if (this.isHunting) alertTxt('game_572');
    else this.close();
  }

  onGetBtnClicked(_event: unknown, times: string): void {
    const SeekCount = Number(times);
    RecodeData.sendRecodeById(tracking[SeekCount] ?? 0);
    this.plays(async () => {
      const { AwardMessage } = await this.ask('PalaceSeek', { SeekCount, Type: 0 });
      for (const { AwardID = 0 } of AwardMessage) await this.light((AwardID + count - 1) % count, SeekCount === 1 ? slow : quick);
      this.remember(AwardMessage.flatMap(({ Award }) => Award?.Info.slice(0, 1) ?? []));
      await this.celebrate();
    });
  }

  onListClicked(_event: unknown, list: string): void {
    this.showsOwn = list === '1';
    this.showLog();
  }

  private fill(prizes: ResponseOf<'PalaceConfigInfo'>['PalaceConfig']): void {
    this.prizes.forEach((cell, i) => {
      const [first] = prizes[i]?.Item ?? [];
      if (first) cell.setData({ id: first.ID ?? 0, num: first.Counts ?? 0 });
    });
  }

  /** Lets the light run along a random path until it stops on this shell. */
  private async light(shell: number, rounds: number): Promise<void> {
    const line = pick(ConfigTables.find('CfgTreasureHuntLine'))?.line ?? [];
    this.lights.things = line.flatMap((number) => this.shells[number - 1] ?? []);
    await this.lights.run(line.indexOf(shell + 1), rounds, hop);
    AudioManager.sound(AudioManager.GAME_SFX.hunt_over);
    await this.wait(rounds === slow ? 0.6 : 0.2);
  }

  private get mine(): Find[] {
    const saved = decode(String(LS.get(this.key) ?? ''));
    return Array.isArray(saved) ? saved.filter((find) => Array.isArray(find?.Item)).slice(-own) : [];
  }

  private get key(): string {
    return G.treasure_hunt_my_recode + PlayerRecord.UserID();
  }

  private remember(won: Find['Item']): void {
    const now = GlobalTimer.dateAt();
    const NickName = [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('-');
    const finds = [...this.mine, ...won.map((item) => ({ NickName, Item: [item] }))];
    LS.set(this.key, JSON.stringify(finds.slice(-own)));
    this.showLog();
  }

  private showLog(): void {
    const finds = this.showsOwn ? this.mine : this.finds.slice(-ofAll);
    const items = ConfigTables.find('CfgItem');
    this.log.fill(
      finds.toReversed().map(({ NickName = '', Item: [item] }) => {
        const name = this.showsOwn ? NickName : cut(hideNickStr(NickName));
        const { ID: id = ItemId.Gold, Counts = 0 } = item ?? {};
        const { Name = '' } = items.find(({ ID }) => ID === id) ?? {};
        return { text: 'palace_won', params: [name, i18nMgr._getLabel(Name), shortNumber(Counts)] };
      }),
    );
  }

  private showMoney(): void {
    this.gold.string = fullNumber(PlayerRecord.Score());
    this.diamonds.string = fullNumber(PlayerRecord.Diamond());
  }
}

/** Whether the player has too little gold. If so, offers the shop. */
function lacksGold(price: number): boolean {
  const lacks = PlayerRecord.Score() < price;
  if (lacks) Alert.confirmAuto('tip_752', 'game_177', null, () => showShop());
  return lacks;
}

const cut = (name: string): string => (name.length > longest ? `${name.slice(0, longest - 1)}...` : name);

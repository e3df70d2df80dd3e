import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { consoleLog } from '#GameUtils/consoleLog';
import { LS } from '#GameUtils/LS';
import { HttpManager } from '#network/http/HttpManager';
import type { TrackingRow } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** Tells the web backend which steps players reach, and remembers a few facts for each player. */
export class RecodeData {
  private static giftBag = 0;

  /** Loads the table of tracking points. It loads before all other tables, because the program reports its very first steps. */
  static init(loaded?: () => void): void {
    ConfigTables.load('config0', loaded);
  }

  /** Sends a tracking point, unless it has been sent as often as its row allows. */
  static sendRecodeById(point: number): void {
    const row = ConfigTables.find('CfgMaiDian').find(({ Id }) => Id === point);
    if (row) this.send(row);
    else consoleLog('获取打点记录配置错误 id = ', point);
  }

  /** Sends the tracking point of a cannon multiple. Type 1 means that the player has unlocked it. */
  static sendRecodeByCannon(multiple: number, type: number): void {
    const row = ConfigTables.find('CfgMaiDian').find((one) => one.Multiple === multiple && one.Type === type);
    if (row) this.send(row);
    else consoleLog('获取打点记录配置错误 cannon = ', multiple, ' type = ', type);
  }

  static sendLogToServer(lines: string[]): void {
    if (lines.length > 0) HttpManager.getMessage(Cfg_Ver.ERROR_POCHAN_LOG(JSON.stringify(lines)), () => {});
  }

  /** 1 if the player's first bankruptcy has been reported, else 0. */
  static readBankruptcyRecode(): number {
    return readNumber(bankruptcyKey());
  }

  static saveBankruptcyRecode(value: number): void {
    LS.set(bankruptcyKey(), value);
  }

  /** 1 if the contest's help shouldn't open by itself any more, else 0. */
  static getRecodeAutoMatchHelp(): number {
    return readNumber(matchHelpKey());
  }

  static setRecodeAutoMatchHelp(seen: boolean): void {
    LS.set(matchHelpKey(), seen ? 1 : 0);
  }

  /** The newcomers' pack that is being paid for. Shells outside of this repository store it here. */
  static getPlayerGiftbagRechargeId(): number {
    return this.giftBag;
  }

  static setPlayerGiftbagRchargeId(id: number): void {
    this.giftBag = id;
  }

  private static send({ Id, marktime }: TrackingRow): void {
    const key = `recode_${PlayerRecord.UserID()}_type_${Id}`;
    const sent = readNumber(key);
    if (marktime > 0 && sent >= marktime) return;
    HttpManager.getMessage(Cfg_Ver.RecodeUrl(Id, PlayerRecord.UserID()), () => {});
    LS.set(key, sent + 1);
  }
}

function readNumber(key: string): number {
  return Number(LS.get(key, '0'));
}

const bankruptcyKey = () => `bankruptcy_${PlayerRecord.UserID()}_recode`;
const matchHelpKey = () => `match_auto_help_${PlayerRecord.UserID()}`;

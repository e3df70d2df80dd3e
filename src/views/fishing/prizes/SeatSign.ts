import { GameSceneData } from '#data/room/GameSceneData';
import { delay, fadeOut, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Room } from '../room/parts';
import { isAboveButtons } from '../room/seatPlaces';
import type { Win } from '../wins/Shows';
import type { PrizeGame } from './prizeShows';

/** The types of messages with which players say that their game is over. */
const ends: readonly number[] = [AutoDefine.flipFish, AutoDefine.YaoQianShu];
/** Seconds after which the sign is removed even if no such message has come. No game takes longer. */
const patience = 86;
/** The words at a seat with buttons below it, measured from the sign. They are beside it, in two lines. */
const beside = { x: 170, y: 10, width: 190, height: 62 };

/** A sign above a seat whose player is playing a game. It disappears when the game is over or the player has left. */
export class SeatSign extends Component {
  skeleton!: Skeleton;
  words!: Label;

  private win!: Win;
  private ledger!: Room['ledger'];

  /** Must be called before the node is added to the scene. */
  init({ sign, signLoops, words }: PrizeGame, win: Win, { ledger }: Pick<Room, 'ledger'>): void {
    const { skeleton } = this;
    this.win = win;
    this.ledger = ledger;
    if (isAboveButtons(win.chair)) Object.assign(this.words.node, beside);
    this.words.string = words ? `${i18nMgr._getLabel(words)}...` : '';
    assets.load('skeleton', `res/ani/wanfaing/${sign}`, (_error, data) => {
      if (!data || !skeleton.isValid) return;
      skeleton.data = data;
      skeleton.setAnimation(0, 'animation', signLoops);
    });
  }

  override onLoad(): void {
    const { node, win, ledger } = this;
    const end = ({ ChairID = 0 }: { ChairID?: number }) => ChairID === win.chair && node.destroy();
    observe(this, 'RedundantResp', (report) => ends.includes(report.Type ?? 0) && end(report));
    observe(this, 'LuckBoxGainAwardReq', end);
    observe(this, 'AlchemyGainAwardReq', (brew) => {
      const { ChairID: chair = 0, TotalWinScore: score = 0 } = brew;
      if (chair !== win.chair || brew.CurOpCnt !== brew.OpMaxCnt) return;
      // The server may have told the win with the catch.
      if (!win.score) Object.assign(win, { score, claim: ledger.owe(chair, score) });
      node.destroy();
    });
    node.runAction(sequence(delay(patience), fadeOut(0.3), removeSelf()));
  }

  override update(): void {
    if (!GameSceneData.getPlayerData(this.win.chair)) this.node.destroy();
  }
}

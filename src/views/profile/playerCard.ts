import type { RankUserInfoResp } from '#cache/proto/schema';
import { CannonData } from '#data/CannonData';
import { UserData } from '#data/UserData';
import { maskName } from '#GameUtils/texts';
import { getCannonWing } from '#rules/cannonWing';
import type { CannonRow } from '#rules/Tables';

export interface OwnedCannon {
  row: CannonRow;
  /** The moment at which it expires, in seconds of the server's clock, or 0 for never. */
  expire: number;
}

/** The data that a player's profile shows. */
export interface PlayerCard {
  id: string;
  name: string;
  level: number;
  face: number;
  vip: number;
  isHonoured: boolean;
  /** The cannon's highest multiple. */
  multiple: number;
  wingCount: number;
  /** The cannon and the wings that the player is using. */
  cannon: CannonRow | null;
  wing: CannonRow | null;
  cannons: OwnedCannon[];
}

const shownOwn = 3;

export function ownCard(): PlayerCard {
  const cannons = CannonData.getAllHaveCannon().sort((a, b) => b.Quality - a.Quality || a.ID - b.ID);
  return {
    id: `${UserData.UserID()}`,
    name: UserData.NickName(),
    level: UserData.Level(),
    face: UserData.FaceID(),
    vip: UserData.VipLevel(),
    isHonoured: UserData.getUserDataByKey('isInPlusTime') === true,
    multiple: UserData.Cannon(),
    wingCount: CannonData.getAllHaveWing().length,
    cannon: CannonData.getCannonCfg(CannonData.getPaoId()),
    wing: CannonData.getWingCfg(CannonData.getWingId()),
    cannons: cannons.slice(0, shownOwn).map((row) => ({ row, expire: row.Expire ?? 0 })),
  };
}

/** The profile of another player. Most of the name and the id is hidden. */
export function cardOf(player: RankUserInfoResp): PlayerCard {
  const { UserID = 0, NickName = '', VipLevel = 0 } = player;
  const [cannon, wing] = getCannonWing(player.CurCannonID ?? 0);
  const cannons = (player.CannonProps?.Info ?? []).flatMap(({ ID = 0, Expire = 0 }) => {
    const row = CannonData.getCannonCfg(ID);
    return row ? [{ row, expire: Expire }] : [];
  });
  return {
    id: maskName(`${UserID}`),
    name: maskName(NickName),
    level: player.Level ?? 0,
    face: player.FaceID ?? 0,
    vip: VipLevel,
    isHonoured: player.isInPlusTime ?? false,
    multiple: player.CannonTimes ?? 0,
    wingCount: player.WingProps?.Info.length ?? 0,
    cannon: CannonData.getCannonCfg(cannon || VipLevel),
    wing: CannonData.getWingCfg(wing),
    cannons: cannons.sort((a, b) => b.row.Order - a.row.Order || b.row.ID - a.row.ID),
  };
}

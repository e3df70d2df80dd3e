import type { TableSchemas } from '../.cache/names';
import type { RowOf } from './testing/checks';

/** Every table of `resources/config0`, `config` and `config2` by its file's name. The types of its rows follow from its schema in `schemas`. */
export type Tables = { [Table in keyof TableSchemas]: RowOf<TableSchemas[Table]>[] };

type Row<Table extends keyof Tables> = Tables[Table][number];

/** For the season's currency the client writes ready texts in place of these keys. */
export type ItemRow = Omit<Row<'CfgItem'>, 'Name' | 'Description'> & { Name: string; Description: string };
export type ComposeRow = Row<'CfgCompose'>;
export type UnlockRow = Row<'CfgUnLockConnon'>;
export type TempleRow = Row<'CfgTempleOfTime'>;
/** `CannonData` writes that the player owns it, until that second on the server's clock (0 or absent: for ever). */
export type CannonRow = Row<'CfgCannonAndWing'> & { isHave?: boolean; Expire?: number };

export type RoomRow = Row<'CfgStart'>;
export type SeaRow = Row<'CfgSea'>;
export type FishRow = Row<'CfgFish'>;
export type BossRow = Row<'CfgBossComing'>;
export type OutPromptRow = Row<'CfgOutPrompt'>;

export type OfferRow = Row<'CfgPreferential'>;
export type OfferItem = OfferRow['prize'][number];
export type PriceRow = Row<'CfgQuickRecharge'>;
export type VipRow = Row<'CfgVipPower'>;
export type InvitationRow = Row<'CfgInvitationTask'>;

export type GuideRow = Row<'CfgNewHand'>;
export type PopupRow = Row<'CfgPopupUi'>;
export type TrackingRow = Row<'CfgMaiDian'>;
export type DefineRow = Row<'CfgConfig'>;
export type TitleRow = Row<'CfgMemberTitles'>;

import type { TableSchemas } from '#cache/names';
import type { RowOf } from './testing/checks';

/** Every table in `resources/config0`, `config` and `config2`, by its file's name. The types of its rows come from `schemas`. */
export type Tables = { [Table in keyof TableSchemas]: RowOf<TableSchemas[Table]>[] };

type Row<Table extends keyof Tables> = Tables[Table][number];

/** An item. The texts are `string`, because the client replaces the keys of the season's currency by finished texts. */
export type ItemRow = Omit<Row<'CfgItem'>, 'Name' | 'Description'> & { Name: string; Description: string };
export type ComposeRow = Row<'CfgCompose'>;
export type UnlockRow = Row<'CfgUnLockConnon'>;
export type TempleRow = Row<'CfgTempleOfTime'>;
/** A cannon or wings. `CannonData` adds whether the player owns them, and until when: on the server's clock, with 0 for ever. */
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

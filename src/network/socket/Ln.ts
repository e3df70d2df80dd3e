/*
 * Turns an error code of the server into a description of the client's reaction: which text to
 * show, whether to close the connection and whether to forget the stored login. The reactions are
 * rows of one constant table, and `Ln` only looks them up. Nothing here shows a text or touches
 * the connection, so whoever asks for an entry has to carry out all three parts. There is no state
 * and no required order of calls.
 */
import { ErrorCodeType as Code } from '#proto/ErrorCodeType';

/** What the client shows and does when the server refuses something. */
export interface ErrorCodeEntry {
  /** The key of a text. Some keys are the Chinese text itself. */
  desc: string;
  /** If false, the connection is closed after the message. */
  socket?: false;
  /** If 1, the stored account and password are removed. */
  extra?: 1;
}

/**
 * A row names a flag only where it differs from the normal case, in which the connection stays
 * open and the login is kept. An absent `socket` is undefined, so it must be compared with
 * `false`; a test for a falsy value would close the connection for every row. Rows with `extra: 1`
 * also have `socket: false`, but not the reverse: a wrong password closes the connection and keeps
 * the stored login. The number in a text key isn't the error code: code 13 leads to `server_6`,
 * code 24 to `server_17`. As the record is partial, the compiler doesn't notice a code without a
 * row.
 */
const entries: Partial<Record<Code, ErrorCodeEntry>> = {
  [Code.Retry]: { desc: 'server_1' },
  [Code.Passwd_Incorrect]: { desc: 'server_3', socket: false },
  [Code.ServerClosed]: { desc: 'server_5', socket: false },
  [Code.NotBindPhone]: { desc: 'server_6', socket: false, extra: 1 },
  [Code.RegisterLimit]: { desc: 'server_7', socket: false, extra: 1 },
  [Code.NotRegister]: { desc: 'server_8', socket: false, extra: 1 },
  [Code.AccountUsed]: { desc: 'server_9', socket: false, extra: 1 },
  [Code.BlackList]: { desc: 'server_10', socket: false },
  [Code.Passwd_Empty]: { desc: 'server_11', socket: false },
  [Code.Register_AllNum]: { desc: 'server_12', socket: false },
  [Code.Already_Signed]: { desc: 'server_13' },
  [Code.Time_Error]: { desc: 'server_14' },
  [Code.Spreader_Error]: { desc: 'server_15', socket: false },
  [Code.OtherMachineLogin]: { desc: 'server_16', socket: false },
  [Code.OP_Times_Frequent]: { desc: 'server_17' },
  [Code.Register_BindPhone_CodeExpire]: { desc: 'server_18', socket: false, extra: 1 },
  [Code.Register_BindPhone_CodeIncorrect]: { desc: 'server_19', socket: false, extra: 1 },
  [Code.Register_BindPhone_Binded]: { desc: 'server_20', socket: false, extra: 1 },
  [Code.Register_BindPhone_PhoneBind]: { desc: 'server_21', socket: false, extra: 1 },
  [Code.Gift_Exchange_Stock_NoEnough]: { desc: 'server_22' },
  [Code.Gift_Exchange_Times_NoEnough]: { desc: 'server_23' },
  [Code.Gift_Exchange_UserStock_NoEnough]: { desc: 'server_24' },
  [Code.Gift_Exchange_SpreaderStock_NoEnough]: { desc: 'server_25' },
  [Code.Gift_Exchange_Integral_NoEnough]: { desc: 'server_26' },
  [Code.Gift_Exchange_IntegralLimit_NoEnough]: { desc: 'server_27' },
  [Code.Gift_Exchange_RepeatLimit]: { desc: 'server_28' },
  [Code.Gift_Exchange_SMoney_NoEnough]: { desc: 'server_29' },
  [Code.Honour_Convert_Times_NoEnough]: { desc: 'server_30' },
  [Code.Honour_Convert_Star_NoEnough]: { desc: 'server_31' },
  [Code.YiLing_Exchange_OFF]: { desc: 'server_32' },
  [Code.YiLing_Exchange_Limit_Max]: { desc: 'server_33' },
  [Code.YiLing_Exchange_NoEnough]: { desc: 'server_34' },
  [Code.BlackList_11]: { desc: '账号存在违规行为，已被系统永久封禁', socket: false },
  [Code.BlackList_12]: { desc: '账号数据异常，暂时封禁，请咨询在线客服', socket: false },
  [Code.BlackList_13]: { desc: '账号存在违规行为，已被系统封禁30天', socket: false },
  [Code.BlackList_14]: { desc: '当前设备存在违规行为，您的设备已被封禁', socket: false },
  [Code.BlackList_15]: { desc: '登录渠道不符，请咨询在线客服', socket: false },
  [Code.BlackList_16]: { desc: '账号存在违规发言，已被系统封禁30天', socket: false },
  [Code.BlackList_17]: { desc: '您的账号或关联账号存在违规行为，已被系统永久封禁', socket: false },
  [Code.BlackList_18]: { desc: '账号涉嫌存在交易行为，已被系统永久封禁', socket: false },
  [Code.BlackList_19]: { desc: '登录错误，数据异常10', socket: false },
  [Code.BlackList_20]: { desc: '', socket: false },
  [Code.BlackList_21]: { desc: '您的账号已注销！', socket: false },
  [Code.Vip_Min_Limit]: { desc: 'server_37' },
  [Code.Credit_Min_Limit]: { desc: 'server_38' },
  [Code.Cannon_MinLimit]: { desc: 'server_39' },
  [Code.Cannon_MaxLimit]: { desc: 'server_40' },
  [Code.Level_Limit]: { desc: 'server_41' },
  [Code.Prop_No_Prop]: { desc: 'server_42' },
  [Code.Prop_Not_Enough]: { desc: 'server_43' },
  [Code.Prop_Give_None]: { desc: 'server_44' },
  [Code.Prop_Cannon_Not_Enough]: { desc: 'server_45' },
  [Code.Prop_DayQuota_Not_Enough]: { desc: '今日已达最大兑换额度，请明日再试！（每天0:00补充库存）' },
  [Code.NickName_Exist]: { desc: 'server_46' },
  [Code.VerifyCode_Error]: { desc: 'server_47' },
  [Code.NickName_Spechars]: { desc: 'server_48' },
  [Code.NickName_Illegal]: { desc: 'server_49' },
  [Code.BindAccount_Already]: { desc: 'server_50' },
  [Code.BindAccount_Used]: { desc: 'server_51' },
  [Code.BindInvite_Binded]: { desc: 'server_52' },
  [Code.BindInvite_NoUser]: { desc: 'server_53' },
  [Code.BindInvite_Register]: { desc: 'server_54' },
  [Code.BindAuth_Format_Error]: { desc: 'server_55' },
  [Code.BindAuth_ID_Used]: { desc: 'server_56' },
  [Code.BindAuth_Binded]: { desc: 'server_57' },
  [Code.Signature_Illegal]: { desc: 'server_58' },
  [Code.BindPhone_CodeExpire]: { desc: 'server_59' },
  [Code.BindPhone_CodeIncorrect]: { desc: 'server_60' },
  [Code.BindPhone_Binded]: { desc: 'server_61' },
  [Code.BindPhone_PhoneBind]: { desc: 'server_62' },
  [Code.Match_Out_Time]: { desc: 'server_64' },
  [Code.Match_Not_Open]: { desc: 'server_65' },
  [Code.Match_In_Match]: { desc: 'server_66' },
  [Code.Match_No_Table]: { desc: 'server_67' },
  [Code.Match_No_Match]: { desc: 'server_68' },
  [Code.Activity_Code_Used]: { desc: 'server_70' },
  [Code.Activity_Code_Unkown]: { desc: 'server_71' },
  [Code.Activity_Code_Repeat]: { desc: 'server_72' },
  [Code.Charity_No_Times]: { desc: 'server_73' },
  [Code.Charity_Much_Score]: { desc: 'server_74' },
  [Code.Happy_Bomb_Got]: { desc: 'server_85' },
  [Code.Happy_Bomb_Limit]: { desc: 'server_86' },
  [Code.Plus_Vip_Exprie]: { desc: 'server_87' },
  [Code.Plus_Honor_Not_Enough]: { desc: 'server_88' },
  [Code.Plus_No_Open]: { desc: 'server_89' },
  [Code.Plus_LuckGem_Full]: { desc: 'server_90' },
};

/** The server's error codes, and how the client reacts to them. */
export const Ln = {
  /** For callers outside of this repository that expect an instance. */
  getInstance(): object {
    // Gives every caller the same object, as there is nothing to construct. The return type
    // `object` hides `getErrorCode`, so typed code should use `Ln` directly.
    return Ln;
  },

  /** Returns undefined if the code has no entry. */
  getErrorCode(code: number): ErrorCodeEntry | undefined {
    // The cast only satisfies the compiler; any number may come in, and 500, for example, gives
    // undefined. The result is the table's own row and not a copy, so a caller that changed it
    // would change the reaction to this code for the rest of the session.
    return entries[code as Code];
  },
};

/*
 * Lays out the login scene: login buttons in the middle, a line with the chosen account below
 * them, a side menu, age marks, and the agreement at the lower edge. It holds no logic: taps name
 * methods of `ViewLogin`, and the login buttons add a string that tells them apart, such as '-1'
 * or '1'. Two of the buttons pass the same '0', so the method can't tell from it which was tapped.
 * Nodes with `active={false}` stay hidden until code switches them on, and `bind` and `bindNode`
 * give that code its access, so those names must match the fields of `ViewLogin`.
 */
import { SavedAccounts } from '#data/SavedAccounts';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { popsUp } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { init } from '#views/login/init';
import { ViewLogin } from '#views/ViewLogin';
import reef from '../Prefabs/reef';

/**
 * The size shared by all six login buttons, so the row stays even whichever of them are visible.
 * Three buttons with their gaps take 3 × 268 + 2 × 22 = 848. The delays of `popsUp` run through 0,
 * 0.08 and 0.16 twice, so each group of three appears from left to right.
 */
const login = { width: 268, height: 84, size: 30 } as const;
/**
 * The size of an entry in the side menu. Its width is repeated in the `Edge` around the column, so
 * both must change together.
 */
const side = { width: 110, height: 106 } as const;
/**
 * The text under a side menu's picture. It spans -52 to -24, just inside the entry's lower end at
 * -53. At 150 it is wider than the entry's 110 and so extends 20 past each side. With the column
 * 24 from the screen's edge, 4 are left, so a wider text would need a larger distance there.
 */
const caption = { size: 22, outline: dark, width: 150, height: 28, y: -38 } as const;

/** The scene in which players log in. */
export default prefab(
  ViewLogin,
  ({ Node, Use, Edge, Frame, Row, Column, Button, Picture, PictureButton, CheckBox, Link, Text, TapArea }) => (
    <Node parts={[part(init)]}>
      <Use prefab={reef} />
      <Row y={-128} gap={22} fit>
        <Button bind="startBtn" text="game_1384" {...login} click={['onClickLogin', '-1']} parts={[popsUp()]} />
        <Button bindNode="btnFaceBook" text="game_1385" look="blue" {...login} click={['onClickLogin', '0']} parts={[popsUp(0.08)]} />
        <Button bindNode="btnGooglePlay" text="game_1386" look="yellow" {...login} click={['onClickLogin', '1']} parts={[popsUp(0.16)]} />
        <Button bindNode="btnChannel" text="登录" {...login} click={['onClickLogin', '0']} parts={[popsUp()]} active={false} />
        <Button bindNode="btnAccoountLogin" text="ui_account_login" look="blue" {...login} click="onBtnaccount" parts={[popsUp(0.08)]} />
        <Button bindNode="btnNewAccount" text="ui_new_account" look="yellow" {...login} click="onClickNewAccount" parts={[popsUp(0.16)]} />
      </Row>
      <TapArea bindNode="chooseAcNode" y={-206} width={380} height={56} click="onChooseBtnclick">
        <Frame look="count" width={380} height={52} />
        <Picture src="res/ui/form/account" x={-158} />
        <Text bind="accName" string="" size={24} width={260} height={40} />
        <Text string="›" size={40} width={40} height={48} x={164} y={4} />
      </TapArea>

      <Edge right={24} top={14} width={110} clear>
        <Column>
          <TapArea {...side} click="onClickLanguage">
            <Picture src="res/ui/menu/language" y={11} />
            <Text text="game_759" {...caption} />
          </TapArea>
          <TapArea bindNode="signBtn" {...side} click="onSignclick">
            <Picture src="res/ui/menu/account" y={11} />
            <Text text="game_546" {...caption} />
          </TapArea>
          <TapArea bindNode="serverBtn" {...side} click="onServerBtnClicked">
            <Picture src="res/ui/menu/service" y={11} />
            <Text text="game_756" {...caption} />
          </TapArea>
          <TapArea bindNode="exitBtn" {...side} click="onExitGame" active={false}>
            <Picture src="res/ui/menu/exit" y={11} />
            <Text text="game_757" {...caption} />
          </TapArea>
        </Column>
      </Edge>
      <Edge left={20} top={18} width={78} height={96} clear>
        <PictureButton bindNode="from16" name="16slts" src="res/ui/menu/age16" click="onSLTipBtnClicked" active={false} />
        <PictureButton bindNode="from17" name="17plus" src="res/ui/menu/age17" click="onSLTipBtnClicked" active={false} />
      </Edge>

      <Edge left={0} right={0} bottom={0} height={64}>
        <Frame look="inset" width={1700} height={84} y={-8} />
      </Edge>
      <Edge centerX={0} bottom={8} height={48}>
        <Row bindNode="agreeMent" gap={6} fit>
          <CheckBox bind="agreeTog" />
          <Text text="tip_192" size={22} />
          <Link text="ui_quoted" params={['game_22']} size={22} click="onXieYiBtnClicked" />
          <Text text="tip_193" size={22} />
          <Link text="ui_quoted" params={['game_21']} size={22} click="onYinSiBtnClicked" />
        </Row>
      </Edge>
      <Edge left={16} bottom={70} width={90} height={28} clear>
        <TapArea width={90} height={28} click="onClickDebugFps" rest={0} silent>
          <Text bind="version" string="" size={22} color={0xcdeaff} outline={dark} outlineWidth={2} width={90} height={26} />
        </TapArea>
      </Edge>
    </Node>
  ),
);

/** For pictures of the scene: adds an account that has logged in on this device before. */
export const sample = () => SavedAccounts.saveRegisterAccount('captain_coral');

/*
 * Lists one row of rewards for each VIP level and passes a claim to onClaim. The badge and the
 * rewards stand outside Faces, so they stay the same while the frame and the right side change.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { VipUpGiftScr } from '#views/vip/VipUpGiftScr';
import { VipUpItemScr } from '#views/vip/VipUpItemScr';

const row = { width: 720, height: 94 };
/**
 * Shared by the claim and ahead faces, so the button stays in place when the state changes. The
 * stamp of the done face uses the same x. In the ahead face, look comes after the spread and adds
 * the blue look.
 */
const button = { text: 'tip_329', small: true, width: 140, height: 54, size: 26, x: 274, click: ['act', 'claim'] } as const;

const gift = prefab(VipUpItemScr, ({ Node, Faces, Frame, Claimable, Button, RedPoint, Picture, Items }) => (
  <Node {...row}>
    <Faces
      bind="face"
      shown="ahead"
      ways={{
        claim: (
          <Node>
            <Claimable width={706} height={84} />
            <Frame look="own" {...row} />
            <Button {...button} />
            <RedPoint x={344} y={24} />
          </Node>
        ),
        ahead: (
          <Frame look="row" {...row}>
            <Button {...button} look="blue" />
          </Frame>
        ),
        done: (
          <Frame look="row" {...row}>
            <Picture src="res/ui/kit/stamp" x={274} />
          </Frame>
        ),
      }}
    />
    <Picture bind="badge" scale={1.15} x={-284} />
    <Items bind="awards" size={74} gap={16} x={-14} />
  </Node>
));

/** The rewards for reaching each VIP level. */
export default prefab(VipUpGiftScr, ({ Page, Rows }) => (
  <Page theme="vip">
    <Rows bind="list" row={gift} claim="onClaim" width={736} height={466} />
  </Page>
));

export const answers: Answers = {
  VipGiftRecordResp: () => ({ Record: [1] }),
};

import type { ChannelRow } from '../ChannelRow';
import { pairs } from '../signs';

export const SdwManager = edition('Zorvane', '2089054157', '/home/pay10003/order');
export const SdwKQVDManager = edition('Tarrowen', '2055696589', '/home/pay20005/order');

/** The page's link is checked once, when the game starts. Players with a wrong link are sent back to where they came from. */
function edition(gameName: string, app: string, order: string): ChannelRow {
  return {
    app,
    host: 'sdw',
    link: { text: 'channel={channel}&appid={appid}&time={time}&uid={uid}{key}', user: 'uid', nick: 'nick' },
    start(sdk) {
      if (!sdk.host) return;
      sdk.kept.mayLogIn = sdk.holds;
      if (!sdk.kept.mayLogIn) sdk.goBack(sdk.query('reurl'));
    },
    login(sdk) {
      if (!sdk.host) return;
      if (sdk.kept.mayLogIn) {
        sdk.app = sdk.query('appid');
        sdk.kept.openid = sdk.query('openid');
        sdk.kept.isVerified = true;
      }
      sdk.enterByLink();
    },
    hears: {
      sdw(sdk, me, report) {
        if (!sdk.host) return;
        sdk.call('postGameInfo', {
          ...report,
          uid: sdk.query('uid'),
          appid: sdk.app,
          channel: sdk.query('channel'),
          sid: '0',
          id: `${me.id}`,
          level: me.level,
          type: '捕鱼',
          vip: me.vip,
          power: me.power,
          new: me.isNew ? 1 : 0,
        });
        sdk.setVerified(sdk.kept.isVerified === true);
      },
    },
    checksName(sdk) {
      if (!sdk.host) return;
      sdk.call('chooseSDWIdentify', ({ result, age }: { result: number | string; age?: number | string }) => {
        if (Number(result) !== 1) return;
        // An age of -1 means that the channel doesn't know it.
        sdk.kept.isVerified = Number(age) !== -1;
        sdk.setVerified(true);
      });
    },
    shares(sdk, done) {
      sdk.call('onSetShareOperate', {
        title: 'Zorvane',
        desc: '快来和我一起捕鱼吧！',
        link: sdk.query('cburl'),
        imgUrl: sdk.settings.sharePicture ?? '',
        success: () => done?.(),
        cancel() {},
        fail() {},
      });
    },
    order,
    accepts: ({ code }) => code === 'success',
    pays(sdk, { amount, cpOrderId, subject }) {
      const [call_back_url, channel, wxopenid = ''] = [sdk.query('cburl'), sdk.query('channel'), sdk.kept.openid];
      const record = {
        accountId: sdk.UniqueID,
        amount,
        appId: sdk.app,
        call_back_url,
        channel,
        cpOrderId,
        merchant_url: call_back_url,
        subject,
        timestamp: Math.floor(sdk.now / 1000),
      };
      const { sign } = sdk.signed(record, pairs(wxopenid ? { ...record, wxopenid } : record) + sdk.key);
      sdk.call('chooseSDWPay', { ...record, complete: sdk.log, gameName, paychannel: '', sign, wxopenid });
    },
  };
}

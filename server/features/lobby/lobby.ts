import { NewsText } from '#rules/news';
import type { Feature } from '../../Feature';

const welcome = {
  zh_CN: '欢迎来到海域！祝各位船长满载而归！',
  zh_TW: '歡迎來到海域！祝各位船長滿載而歸！',
  en: 'Welcome to the sea! May every captain come home with a full net!',
  id: 'Selamat datang di lautan! Semoga setiap kapten pulang dengan jaring penuh!',
};

/** Sends the greeting that the lobby asks for when it opens. */
export default {
  messages: {
    LoginBroastcastMsg: (player) =>
      player.send('BroastcastMessage', { SubType: NewsText.Languages, Message: JSON.stringify(welcome), SpreaderID: [-1] }),
  },
} satisfies Feature;

import type { Feature } from '../../Feature';

/** Greets a new connection, which makes the client log in, and keeps it alive. */
export default {
  connected: (line) => line.send('ServerInited'),
  lineMessages: {
    HeartBeat: (line) => line.send('HeartBeat'),
  },
} satisfies Feature;

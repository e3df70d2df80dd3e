import type { Feature } from '../../Feature';

/** Greets a new connection, so that the client logs in, and answers its heartbeats. */
export default {
  connected: (line) => line.send('ServerInited'),
  lineMessages: {
    HeartBeat: (line) => line.send('HeartBeat'),
  },
} satisfies Feature;

import { FolderInUse } from '../server/accounts/FolderLock';
import { type RunningServer, type ServerOptions, startServer } from '../server/main';

/** Starts the local server for a command. If its folder or port can't be used, prints why and exits. */
export async function serve(options: ServerOptions): Promise<RunningServer> {
  const { DATA: data, LISTEN: listen } = process.env;
  return startServer({ data, listen, ...options }).catch((error) => {
    if (error instanceof FolderInUse) console.error(`${error.message} To play beside it, choose another folder: DATA=folder`);
    else if (error.code === 'EADDRINUSE')
      console.error(`Port ${options.port} is in use. Is the game running already? To use another port: PORT=30001`);
    else if (error.syscall) console.error(`The server can’t start: ${error.message}`);
    else throw error;
    process.exit(1);
  });
}

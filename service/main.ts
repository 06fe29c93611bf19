import { createService } from './createService';
import { readSettings } from './settings';
import { whenParentEnds } from './whenParentEnds';

void start();

async function start() {
  const settings = readSettings(process.env);
  const server = await createService(settings);
  server.on('error', (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(
      isTaken
        ? `Port ${settings.port} is taken. End what runs there, or choose another: PORT=${settings.port + 1}`
        : error,
    );
    process.exit(1);
  });
  // For this machine only: the sample accounts' password is known to everybody.
  server.listen(settings.port, '127.0.0.1', () => console.log(`Orvanel: ${settings.origin}`));
  whenParentEnds(() => process.exit());
}

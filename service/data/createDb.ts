import { seed, type Db } from './db';
import { createSample } from './sample';
import { seedNotifications } from './seedNotifications';

/** The sample data as at start, with the news that it has brought everybody. */
export function createDb(settings: Parameters<typeof seed>[0]): Db {
  const db = seed(settings);
  seedNotifications(createSample('notification', settings.origin), db);
  return db;
}

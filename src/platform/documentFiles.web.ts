const DATABASE = 'orvanel_documents';
const FILES = 'files';

/** Browsers have no files of ours. Their database keeps texts under the same names, in the order of the calls. */
export const documentFiles = {
  read: async (name: string): Promise<string | null> => (await run('readonly', (files) => files.get(name))) ?? null,
  async write(name: string, text: string): Promise<void> {
    await run('readwrite', (files) => files.put(text, name));
  },
  remove: (name: string): Promise<void> => run('readwrite', (files) => files.delete(name)),
  list: async (): Promise<string[]> => (await run('readonly', (files) => files.getAllKeys())).map(String),
};

let database: Promise<IDBDatabase> | undefined;

async function run<Result>(mode: IDBTransactionMode, ask: (files: IDBObjectStore) => IDBRequest<Result>) {
  database ??= open();
  const transaction = (await database).transaction(FILES, mode);
  const request = ask(transaction.objectStore(FILES));
  return new Promise<Result>((resolve, reject) => {
    // Only a finished transaction is on the disk.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

function open() {
  const request = indexedDB.open(DATABASE);
  request.onupgradeneeded = () => request.result.createObjectStore(FILES);
  return new Promise<IDBDatabase>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => {
      database = undefined; // the next call tries again
      reject(request.error);
    };
  });
}

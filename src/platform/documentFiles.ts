import { Directory, File, Paths } from 'expo-file-system';
import { createQueue } from './createQueue';

// Of two quick writes to one file the later one has to stay.
const inOrder = createQueue();

/** Text files that stay on the device until they are removed, such as drafts. */
export const documentFiles = {
  /** Null for a file that isn't there. */
  read: (name: string): Promise<string | null> =>
    inOrder(async () => {
      const file = new File(Paths.document, name);
      return file.exists ? file.text() : null;
    }),

  /** Replaces what the file held. */
  write: (name: string, text: string): Promise<void> =>
    inOrder(async () => new File(Paths.document, name).write(text)),

  remove: (name: string): Promise<void> =>
    inOrder(async () => {
      const file = new File(Paths.document, name);
      if (file.exists) file.delete();
    }),

  list: (): Promise<string[]> =>
    inOrder(async () =>
      Paths.document
        .list()
        .filter((entry) => !(entry instanceof Directory))
        .map((file) => file.name),
    ),
};

import { createQueue } from '@/platform/createQueue';

const queues = new Map<string, ReturnType<typeof createQueue>>();

/**
 * On a slow line two writes can arrive the other way round. What one person does to one record goes out in its order:
 * each write waits for the answer to the one before.
 */
export function inOrderFor<Result>(recordId: string, write: () => Promise<Result>): Promise<Result> {
  const inOrder = queues.get(recordId) ?? createQueue();
  queues.set(recordId, inOrder);
  return inOrder(write);
}

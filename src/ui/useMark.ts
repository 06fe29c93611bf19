import { create } from 'zustand';
import { hasSessionEnded } from '@/frame/session/session';
import { unlessSignedOut } from '@/frame/session/unlessSignedOut';
import { useOutdateNamed, type Read } from '@/frame/write/outdate';
import { showError } from './overlay/showError';

/** What people last wished for each mark whose request is still under way. */
const useWishes = create<Partial<Record<string, unknown>>>(() => ({}));

interface MarkOptions<Value> {
  /** One for each mark of each record, such as `follow:<id>`. All that show the same mark agree at once. */
  name: string;
  /** As the service last told it. */
  value: Value;
  /** Ends when `value` has become what was sent, wherever it is shown: patch the cache, or wait until it is read again. */
  send: (value: Value, before: Value) => Promise<unknown>;
  /** Wherever the mark shows or counts. One that failed may have arrived all the same: these then tell. */
  reads: readonly Read[];
  /** For buttons that take no further tap until the last one is through. */
  rests?: boolean;
  /** Tells the person, unless the button going back says enough. */
  onFailed?: (error: unknown) => void;
}

/**
 * A like, a follow, a wish to play: whatever people switch with one tap. The last tap shows at once, one request goes out
 * at a time, taps that were overtaken meanwhile go out not at all, and a refusal brings back what the service has.
 */
export function useMark<Value>({ name, value, send, reads, rests = false, onFailed = showError }: MarkOptions<Value>) {
  const outdate = useOutdateNamed();
  const wish = useWishes((wishes) => wishes[name]) as Value | undefined;

  /** Quick taps may come before the screen is drawn again: what they change is handed over as it stands by then. */
  function set(change: (shown: Value) => Value) {
    const waiting = useWishes.getState()[name] as Value | undefined;
    if (waiting !== undefined && rests) return;
    useWishes.setState({ [name]: change(waiting ?? value) });
    if (waiting !== undefined) return;
    carryOut(name, value, send).catch((error) => {
      const tell = hasSessionEnded() ? showError : onFailed;
      tell(error);
      const readAgain = outdate(...reads);
      void readAgain();
    });
  }

  return { value: wish ?? value, isPending: wish !== undefined, set };
}

async function carryOut<Value>(name: string, known: Value, send: MarkOptions<Value>['send']) {
  try {
    for (let sent = known; ; ) {
      const next = useWishes.getState()[name] as Value;
      if (isSame(next, sent)) return;
      await unlessSignedOut(send(next, sent));
      sent = next;
    }
  } finally {
    useWishes.setState(({ [name]: _settled, ...others }) => others, true);
  }
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

interface PullHandlers {
  /** How far the pointer has come down, in points. */
  pull(distance: number): void;
  release(): void;
}

const SLACK = 8;

/** Tells when somebody pulls down what stands at its top already, with a finger or a mouse. Browsers only. */
export function followPull(element: HTMLElement, { pull, release }: PullHandlers): () => void {
  let start: { x: number; y: number } | undefined;
  let isPulling = false;

  function begin(x: number, y: number, target: EventTarget | null) {
    start = isAtTop(target as Element | null, element) ? { x, y } : undefined;
  }

  function move(event: Event, x: number, y: number) {
    if (!start) return;
    const down = y - start.y;
    if (!isPulling) {
      const aside = Math.abs(x - start.x);
      if (down < -SLACK || aside > SLACK) start = undefined; // a scroll or a swipe, and none of ours
      if (down < SLACK || !start) return;
      isPulling = true;
    }
    event.preventDefault();
    pull(Math.max(0, down));
  }

  function end() {
    start = undefined;
    if (!isPulling) return;
    isPulling = false;
    release();
  }

  const listeners = new AbortController();
  const { signal } = listeners;

  element.addEventListener(
    'touchstart',
    ({ touches, target }) => touches[0] && begin(touches[0].clientX, touches[0].clientY, target),
    { signal, passive: true },
  );
  element.addEventListener(
    'touchmove',
    (event) => event.touches[0] && move(event, event.touches[0].clientX, event.touches[0].clientY),
    { signal, passive: false },
  );
  element.addEventListener('touchend', end, { signal });
  element.addEventListener('touchcancel', end, { signal });

  element.addEventListener(
    'mousedown',
    ({ button, clientX, clientY, target }) => button === 0 && begin(clientX, clientY, target),
    { signal },
  );
  window.addEventListener(
    'mousemove',
    (event) => {
      move(event, event.clientX, event.clientY);
      if (isPulling) window.getSelection()?.removeAllRanges();
    },
    { signal },
  );
  window.addEventListener(
    'mouseup',
    () => {
      if (isPulling) swallowClick();
      end();
    },
    { signal },
  );
  // A mouse would otherwise carry pictures and links away.
  element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });

  return () => listeners.abort();
}

/** Whether nothing between the touched element and the list has been scrolled down. */
function isAtTop(touched: Element | null, list: Element) {
  for (let element = touched; element && element !== list; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

/** Letting go of the mouse counts as a click on the row under it. */
function swallowClick() {
  window.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
}

const stop = (event: Event) => event.stopPropagation();

/** What each key presses. The library leaves that to the browser, but draws neither real links nor real boxes. */
const PRESSED_BY: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=checkbox], [role=radio], [role=tab]',
};

function pressByKey(event: KeyboardEvent) {
  const { key, target, repeat } = event;
  const pressed = PRESSED_BY[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault(); // the space bar would scroll the page
  event.stopPropagation();
  if (!repeat) target.click();
}

// On the way down, so that a card around a link doesn't take the key.
document.addEventListener('keydown', pressByKey, true);

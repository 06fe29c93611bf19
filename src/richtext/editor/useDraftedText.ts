import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { removeSentText, typedSince, whenSent } from './sentTexts';
import { clearTextDraft, saveTextDraft, type TextDraft } from './textDrafts';

/**
 * The text of an editor, kept on the device under the key until it is sent; without a key nowhere. A stored draft goes
 * right into an empty editor, and is offered where there is a text already. Another key needs another editor.
 */
export function useDraftedText(key: string | undefined, initialText: string, stored: TextDraft | null) {
  const [initial] = useState(initialText);
  const [text, setText] = useState(initialText || (stored?.text ?? ''));
  const [offer, setOffer] = useState(stored?.text === text ? null : stored);
  // A send may end long after the drawing that began it, and then has to find what was typed meanwhile.
  const latest = useRef(text);

  function show(next: string) {
    latest.current = next;
    setText(next);
    setOffer(null);
  }

  function clear() {
    if (key !== undefined) clearTextDraft(key);
  }

  function change(next: string) {
    show(next);
    if (next === initial) clear();
    else if (key !== undefined) saveTextDraft(key, next);
  }

  const takeOut = (sent: string) => change(typedSince(sent, latest.current));
  const takeOutSent = useEffectEvent(takeOut);
  useEffect(() => (key === undefined ? undefined : whenSent(key, (sent) => takeOutSent(sent))), [key]);

  return {
    text,
    change,
    offer,
    loadOffer: () => offer && show(offer.text),
    clear,
    /** Leaves what was typed since. True when that is nothing. */
    async removeSent(sent: string) {
      if (key === undefined) takeOut(sent);
      else await removeSentText(key, sent);
      return latest.current === '';
    },
  };
}

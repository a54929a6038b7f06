import { useCallback, useState } from 'react';

const SHOWN_MS = 2500;

/** Says at the top of the conversation for a moment that something was sent. */
export function useStatusMessage(): [text: string, showStatusMessage: (text: string) => void] {
  const [text, setText] = useState('');
  const show = useCallback((next: string) => {
    setText(next);
    setTimeout(() => setText(''), SHOWN_MS);
  }, []);
  return [text, show];
}

const listeners: (() => boolean)[] = [];

// In the capturing phase: a text field keeps its keys from going further up.
const onKey = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.isComposing) return;
  if (listeners.toReversed().some((listener) => listener())) event.stopImmediatePropagation();
};

/** A browser has no such button: the Escape key stands for it. As on phones, whoever listened last is asked first. */
export function onBackButton(listener: () => boolean): () => void {
  if (listeners.length === 0) window.addEventListener('keydown', onKey, true);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.lastIndexOf(listener), 1);
    if (listeners.length === 0) window.removeEventListener('keydown', onKey, true);
  };
}

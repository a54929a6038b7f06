/** A browser has no such button: the Escape key stands for it. */
export function onBackButton(listener: () => boolean): () => void {
  const onKey = (event: KeyboardEvent) => { if (event.key === 'Escape' && listener()) event.stopImmediatePropagation(); };
  window.addEventListener('keydown', onKey);
  return () => window.removeEventListener('keydown', onKey);
}

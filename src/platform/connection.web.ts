export function onConnection(listener: (isConnected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  for (const event of ['online', 'offline']) window.addEventListener(event, tell);
  return () => {
    for (const event of ['online', 'offline']) window.removeEventListener(event, tell);
  };
}

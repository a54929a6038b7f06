import type { ComponentType } from 'react';

const ROOM = 700;

/** In a wide window the page shows itself in a frame of a phone's size, so that the app measures a phone's screen. */
function Frame() {
  return (
    <div style={{ position: 'fixed', inset: 0, display: 'grid', placeItems: 'center', background: '#EFF2F6' }}>
      <iframe
        title="App"
        src={window.location.href}
        allow="clipboard-read; clipboard-write"
        style={{ width: 390, height: 'min(844px, 96vh)', border: 0, borderRadius: 28, background: '#ffffff', boxShadow: '0 12px 48px rgba(13, 24, 33, 0.18)' }}
      />
    </div>
  );
}

export const PhoneFrame: ComponentType | undefined = window.innerWidth > ROOM && window.top === window ? Frame : undefined;

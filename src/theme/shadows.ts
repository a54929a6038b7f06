/** How high something stands above the ground. Box shadows look the same on every phone and in a browser. */
export const Shadows = {
  button: '0 6px 5px rgba(0, 148, 68, 0.1)',
  dangerButton: '0 6px 5px rgba(217, 4, 41, 0.1)',
  /** Signs and cards that lie on a picture or in a tray. */
  low: '0 1px 4px rgba(13, 24, 33, 0.2)',
  /** What floats over a screen, such as a menu. */
  floating: '0 6px 20px rgba(13, 24, 33, 0.16)',
  dialog: '0 12px 32px rgba(13, 24, 33, 0.16)',
  /** Upwards, for a bar at the bottom. */
  bar: '0 -2px 8px rgba(13, 24, 33, 0.08)',
} as const;

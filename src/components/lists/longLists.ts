// One piece of code with the library that both stand on: asked for from two places, it would load at the start of the app.
export { default as LatestRows } from './LatestRows';
export { default as RowList } from './RowList';

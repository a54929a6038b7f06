// One piece of code with the library that both stand on: asked for from two places, it would load at the start of the app.
export { default as LatestList } from './LatestList';
export { default as RowList } from './RowList';

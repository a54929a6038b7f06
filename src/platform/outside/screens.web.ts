import type { Screens } from './screens';
import { outside } from './standIn';

/** Lets a developer or a test open any screen: `outside.screens.open('ORDER_DETAILS', { id: 7 })` in the console. */
export function offerScreens(screens: Screens) { Object.assign(outside, { screens }); }

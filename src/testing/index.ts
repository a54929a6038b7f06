/**
 * All that a test needs to use the app as a merchant does: a back end that answers from a table, any screen with the real store and
 * navigation around it, hands to press and type with, and what the app said.
 *
 *   import { backEnd, field, inTurn, open, press, said, sent, status, type, where } from '@/testing';
 *
 *   test('a refused group keeps its name, and the next try makes it', async () => {
 *     backEnd({ 'GET customers': customers('Ada'), 'POST customers/groups': inTurn(status(422, { message: 'Try again' }), { status: true }) });
 *     await open('CREATE_CUSTOMER_GROUP');
 *     await type('Customer group name', 'Lekki');
 *     await press('Ada');
 *     await press('Create Customer Group');
 *     expect(said()).toEqual(['Try again']);
 *     expect(field('Customer group name')).toHaveProp('value', 'Lekki');
 *     await press('Create Customer Group');
 *     expect(sent().at(-1)).toEqual(['POST customers/groups', { name: 'Lekki', customers: [1] }]);
 *     expect(where()).toEqual(['HOME_TAB']);
 *   });
 *
 * Before each test everything of the last one is forgotten, and the owner is signed in. Only screens that the test opens are real: all
 * others are blank pages, and `where` tells which one is shown. Time stands still except for what `press` and `wait` let pass.
 */
export { act, fireEvent, screen, within } from '@testing-library/react-native';
export { outside } from '@/platform/outside/standIn';
export { store } from '@/state/store';
export { goBack, open, openBlank, show, showAlone, showHook, showNavigator, stack, where } from './app';
export { asked, backEnd, inTurn, later, noConnection, sent, status } from './backEnd';
export { field, flip, press, pressBackButton, pressBehind, pressTwice, run, scrollToEnd, type, wait } from './hands';
export { choosePhotos, used } from './phone';
export { dispatch, signIn, signOut } from './session';
export { events, said } from './told';

/*
 * Bundles the state of products for import from one place: the actions and constants as
 * namespaces, the reducer, and the logic helpers as one object.
 */
import * as dates from '../logic/dates';
import * as links from '../logic/links';
import * as price from '../logic/price';
import * as search from '../logic/search';
import * as sharing from '../logic/sharing';
import * as variations from '../logic/variations';

export * as ProductActions from './actions';
export * as ProductConstants from '../constants';
export { ProductReducer } from './reducer';
/**
 * Where two modules export the same name, the later spread wins.
 */
export const ProductUtils = { ...dates, ...links, ...price, ...search, ...sharing, ...variations };

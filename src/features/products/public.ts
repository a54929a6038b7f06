export { addProduct, fetchAllTags } from './state/actions';

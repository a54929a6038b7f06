export { shareProduct } from './logic/shareProduct';
export { addProduct, fetchAllTags, setProducts } from './state/actions';
export { getFormattedProducts, resolveProductsFromApi } from './state/selectors';

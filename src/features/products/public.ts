export { forgetDeletedProducts, refreshCollections, refreshProducts, refreshStock } from './api/kept';
export { useCollectionQuery, useInventorySettings, useProduct, useProducts, useProductWithoutFilters } from './api/queries';
export { addCollectionAPI, addProductAPI } from './api/requests';
export { updateBankInformationRequest, verifyBankAccount } from './api/settingsRequests';
export { isProductSaved, useProductChange, useProductStockUpdate, useUpdateProduct } from './api/useProductChange';
export { formatActivityLogDate, getMonthRange, getWeekRange } from './logic/dates';
export { discountLabel, getItemPrice, priceRange, rowPrice } from './logic/price';
export { readCollection, readProduct, readVariation, variationPicture } from './logic/readProduct';
export { searchProduct, searchTag } from './logic/search';
export { addProductEntitySelection, checkEntitySelectionState, removeProductEntitySelection, toggleProductEntitySelection } from './logic/selection';
export { getCollectionLink, shareProduct, variationLine } from './logic/sharing';
export { generateVariationsArray, productOptionHasEmptyValues, withoutVariation } from './logic/variations';
export {
  addProduct, fetchAllProducts, fetchAllTags, getProductActivityLogInfoByStatus, searchProduct as fetchMatchingProducts, setProducts,
} from './state/actions';
export {
  getAllProducts, getFormattedProducts, getFormattedTags, getProductActivityLogSelector, getProductPagination, getProductUnitsForSelect, resolveProductsFromApi,
  resolveTagsFromApi,
} from './state/selectors';

export { forgetDeletedProducts, refreshCollections, refreshPrices, refreshProducts, refreshStock, reloadProducts } from './api/kept';
export { newCollection } from './api/newCollection';
export {
  useCollectionQuery,
  useProduct,
  useProductHistories,
  useProducts,
  useProductVariation,
  useProductVariationHistoryLedgerSummary,
  useProductWithoutFilters,
} from './api/queries';
export { addProductAPI, changeProduct, fetchAllProducts as fetchProducts, type ProductAnswer } from './api/requests';
export { newestProduct } from './api/saveProduct';
export { useDeleteVariation } from './api/useDeleteVariation';
export { isProductSaved, useUpdateProduct } from './api/useUpdateProduct';
export { CollectionModal } from './collections/CollectionModal';
export { useCollections } from './collections/useCollections';
export { DescriptionSection } from './detail/DescriptionSection';
export { DiscountLink } from './detail/DiscountLink';
export { LedgerCards } from './detail/LedgerCards';
export { LedgerSummary } from './detail/LedgerSummary';
export { ProductPicture } from './detail/ProductPicture';
export { VariationRow } from './detail/VariationRow';
export { formatActivityLogDate, getMonthRange, getWeekRange } from './logic/dates';
export { variationLine } from './logic/links';
export { extremesOf, getItemPrice } from './logic/price';
export { readCollection, readProduct, readVariation } from './logic/readProduct';
export { shareProduct } from './logic/sharing';
export { sumOfStock } from './logic/stock';
export { productSubject } from './logic/subjects';
export { generateVariationsArray, productOptionHasEmptyValues } from './logic/variations';
export { VariationOptions } from './options/VariationOptions';
export { addProduct, fetchAllProducts, fetchAllTags, getProductActivityLogInfoByStatus, setProducts } from './state/actions';
export {
  getAllProducts,
  getFormattedProducts,
  getFormattedTags,
  getProductActivityLogSelector,
  getProductUnitsForSelect,
  resolveProductsFromApi,
  resolveTagsFromApi,
} from './state/selectors';
export { CurrentStockLevel } from './stock/CurrentStockLevel';

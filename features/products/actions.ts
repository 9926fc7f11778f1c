export {
  RESET_STATE as resetDefaultState,
  RESET_STATE as resetState,
} from '../../core/state/sharedActions';
export {
  GET_CATEGORY_CHILD_RESET as categoryChildReset,
  GET_CATEGORY_GRAND_RESET as categoryGrandReset,
  GET_CATEGORY_RESET as categoryReset,
  NPS_IN_PRODUCT_SUCCESS as setNpsInProductSuccess,
  NPS_STATUS_CREATED as setNpsStatusCreated,
  RESET_TOGGLE_NPS as resetToggleNps,
} from './actionTypes';
export { getCategories, getChild, getGrand, loadCategoryLevel } from './store/categories';
export { detailProduct } from './store/detail';
export { getProduct, getSummaryProduct, prodDelete } from './store/list';
export { addProduct, putPublishProduct, update } from './store/saving';
export { createNps, findSurvey, getNpsStatus } from './store/survey';

import { unbuiltComponent } from '../unbuilt';

export const AccordionComponent = unbuiltComponent('AccordionComponent');
export { BaseBottomSheet } from '../sheets/BaseBottomSheet';
export const CarouselImageProduct = unbuiltComponent('CarouselImageProduct');
export { FeatureValidation } from './FeatureValidation';
export const ModalAlert = unbuiltComponent('ModalAlert');
export const ModalDate = unbuiltComponent('ModalDate');
export const ModalEmoji = unbuiltComponent('ModalEmoji');
export const ModalNPS = unbuiltComponent('ModalNPS');
export const ModalNotification = unbuiltComponent('ModalNotification');
export const ModalOrderLimit = unbuiltComponent('ModalOrderLimit');
export const ModalPreviewForm = unbuiltComponent('ModalPreviewForm');
export const ModalShare = unbuiltComponent('ModalShare');
export { NavSearch } from '../headers/NavSearch';

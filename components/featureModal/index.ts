/*
 * Gathers components from several folders under one import path. Most names are passed on from the
 * modules that define them, while five are created here as the module loads, each by calling
 * `unbuiltComponent` with its own export name.
 */
import { unbuiltComponent } from '../unbuilt';

export { AccordionComponent } from '../accordion/AccordionComponent';
export { BaseBottomSheet } from '../sheets/BaseBottomSheet';
export const CarouselImageProduct = unbuiltComponent('CarouselImageProduct');
export { FeatureValidation } from './FeatureValidation';
export { ModalAlert } from '../dialogs/ModalAlert';
export { ModalDate } from '../dates/ModalDate';
export const ModalEmoji = unbuiltComponent('ModalEmoji');
export const ModalNPS = unbuiltComponent('ModalNPS');
export { ModalNotification } from '../dialogs/ModalNotification';
export { ModalOrderLimit } from '../dialogs/ModalOrderLimit';
export const ModalPreviewForm = unbuiltComponent('ModalPreviewForm');
export const ModalShare = unbuiltComponent('ModalShare');
export { NavSearch } from '../headers/NavSearch';

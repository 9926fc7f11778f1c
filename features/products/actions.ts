import { createAction } from '@reduxjs/toolkit';

/** The product form opens empty, to add a product. */
export const onSetEditReset = createAction('SET_EDIT_RESET');

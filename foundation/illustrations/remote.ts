/*
 * Builds the full addresses of illustrations that are fetched over the network instead of being
 * bundled. The origin comes from the configuration and is read once, on loading, so `config` must
 * be able to answer by the time this module is first imported.
 */
import { config } from '../../platform/app/config';

/**
 * Ends in a slash because the file names are appended directly: `ChatEmpty` becomes the origin
 * followed by "/oss/mobile/seller/chat-empty.png".
 */
const STORE = `${config('FILES_ORIGIN')}/oss/mobile/seller/`;

/** Illustrations that the app loads from the public image store. */
export const IMAGE_OSS = {
  BodyWebsite: `${STORE}body-website.jpg`,
  ChatEmpty: `${STORE}chat-empty.png`,
  ChatSearchEmpty: `${STORE}chat-search-empty.jpg`,
  HeaderWebsite: `${STORE}header-website.jpg`,
  IlustrationLogout: `${STORE}ilustration-logout.jpg`,
  ModalInfoShipping: `${STORE}modal-info-shipping.png`,
  NotAvailable: `${STORE}img-not-available.png`,
  EmptyTransaction: `${STORE}empty-transaction.png`,
  GeneralEmptyState: `${STORE}general-empty-state.png`,
  GeneralError: `${STORE}general-error.jpg`,
  NoTransaction: `${STORE}no-transaction.png`,
  PofinanceSubmitted: `${STORE}pofinance-submitted.png`,
  SellerSuccess: `${STORE}seller-success.jpg`,
  TransactionError: `${STORE}transaction-error.png`,
  TransactionForgot: `${STORE}transaction-forgot.png`,
  TransactionProcess: `${STORE}transaction-process.png`,
  TransactionSuccess: `${STORE}transaction-success.png`,
  SetujuiOrder: `${STORE}setujui-order.jpg`,
} as const;

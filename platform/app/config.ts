/**
 * The build's settings. The bundler writes each value in place of its `process.env` member, so
 * every member is written here by its full name.
 */
const settings = {
  ANDROID_CODEPUSH_DEPLOYMENT_KEY: process.env.EXPO_PUBLIC_ANDROID_CODEPUSH_DEPLOYMENT_KEY,
  IOS_CODEPUSH_DEPLOYMENT_KEY: process.env.EXPO_PUBLIC_IOS_CODEPUSH_DEPLOYMENT_KEY,
  REDUX_PERSIST_KEY: process.env.EXPO_PUBLIC_REDUX_PERSIST_KEY,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  ENV: process.env.EXPO_PUBLIC_ENV,
  ENV_NAME: process.env.EXPO_PUBLIC_ENV_NAME,
  GEOCODING_API_KEY: process.env.EXPO_PUBLIC_GEOCODING_API_KEY,
  PLACES_API_KEY: process.env.EXPO_PUBLIC_PLACES_API_KEY,
  /** The service that finds places and addresses. */
  PLACES_URL: process.env.EXPO_PUBLIC_PLACES_URL,
  /** The browser's map pictures, with {z}, {x} and {y} in the address. */
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL,
  /** For the phone's maps. */
  MAPS_KEY: process.env.EXPO_PUBLIC_MAPS_KEY,
  MIXPANEL_KEY: process.env.EXPO_PUBLIC_MIXPANEL_KEY,
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL,
  BASE_URL_APIARY: process.env.EXPO_PUBLIC_BASE_URL_APIARY,
  BASE_URL_BUYER: process.env.EXPO_PUBLIC_BASE_URL_BUYER,
  BASE_URL_SELLER: process.env.EXPO_PUBLIC_BASE_URL_SELLER,
  FILES_ORIGIN: process.env.EXPO_PUBLIC_FILES_ORIGIN,
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
  GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  /** Hosts of the sellers' and the buyers' web sites, whose links the app opens, with commas between. */
  WEB_ORIGINS: process.env.EXPO_PUBLIC_WEB_ORIGINS,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  STAGING_BASE_URL: process.env.EXPO_PUBLIC_STAGING_BASE_URL,
  DEVELOPMENT_BASE_URL: process.env.EXPO_PUBLIC_DEVELOPMENT_BASE_URL,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
  SUPPORT_WHATSAPP: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP,
  SUPPORT_GREETING: process.env.EXPO_PUBLIC_SUPPORT_GREETING,
  /** Who runs the marketplace, as its bills name it: company, street, town. */
  OPERATOR_NAME: process.env.EXPO_PUBLIC_OPERATOR_NAME,
  OPERATOR_ADDRESS: process.env.EXPO_PUBLIC_OPERATOR_ADDRESS,
  OPERATOR_CITY: process.env.EXPO_PUBLIC_OPERATOR_CITY,
  /** The buyers' web site, without scheme and "www.". */
  MARKET_DOMAIN: process.env.EXPO_PUBLIC_MARKET_DOMAIN,
  /** The same for its trial version. */
  STAGING_MARKET_DOMAIN: process.env.EXPO_PUBLIC_STAGING_MARKET_DOMAIN,
  WHATSAPP_WEB_URL: process.env.EXPO_PUBLIC_WHATSAPP_WEB_URL,
  TAX_PORTAL_URL: process.env.EXPO_PUBLIC_TAX_PORTAL_URL,
  /** The tax office's list of the tax services (PJAP) that are registered with it. */
  TAX_SERVICES_URL: process.env.EXPO_PUBLIC_TAX_SERVICES_URL,
  /** Articles about the certificate that signs tax invoices, and about their serial numbers. */
  CERTIFICATE_ARTICLE_URL: process.env.EXPO_PUBLIC_CERTIFICATE_ARTICLE_URL,
  NSFP_ARTICLE_URL: process.env.EXPO_PUBLIC_NSFP_ARTICLE_URL,
  /** The marketplace's public files. */
  PUBLIC_BUCKET_URL: process.env.EXPO_PUBLIC_PUBLIC_BUCKET_URL,
  /** Help and news. */
  INFO_SITE_URL: process.env.EXPO_PUBLIC_INFO_SITE_URL,
  /** The marketplace's own web site, with its terms. */
  PUBLIC_SITE_URL: process.env.EXPO_PUBLIC_PUBLIC_SITE_URL,
  /** Who offers legal help: a JSON list of three, each with name, company and url. */
  LEGAL_PARTNERS: process.env.EXPO_PUBLIC_LEGAL_PARTNERS,
  /** The service whose agents answer sellers: a JSON record, see `LiveChatJS`. */
  LIVE_CHAT: process.env.EXPO_PUBLIC_LIVE_CHAT,
  COURIER_PARTNER_URL: process.env.EXPO_PUBLIC_COURIER_PARTNER_URL,
  /** The cloud project that keeps the chat. Builds for tests without one ask the stand-in marketplace. */
  FIREBASE_CORE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_CORE_API_KEY,
  FIREBASE_CORE_API_KEY_IOS: process.env.EXPO_PUBLIC_FIREBASE_CORE_API_KEY_IOS,
  FIREBASE_CORE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_CORE_AUTH_DOMAIN,
  FIREBASE_CORE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_CORE_PROJECT_ID,
  FIREBASE_CORE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_CORE_STORAGE_BUCKET,
  FIREBASE_CORE_MESSAGING_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_CORE_MESSAGING_SENDER_ID,
  FIREBASE_CORE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_CORE_APP_ID,
  FIREBASE_CORE_APP_ID_IOS: process.env.EXPO_PUBLIC_FIREBASE_CORE_APP_ID_IOS,
  FIREBASE_CORE_MEASUREMENT_ID: process.env.EXPO_PUBLIC_FIREBASE_CORE_MEASUREMENT_ID,
  FIREBASE_CORE_DATABASE_URL: process.env.EXPO_PUBLIC_FIREBASE_CORE_DATABASE_URL,
};

export type ConfigKey = keyof typeof settings;

/** A setting's text, '' when the build has none. An address that begins with "/" is on the page's own origin. */
export function config(key: ConfigKey): string {
  const value = settings[key] ?? '';
  const page = typeof location === 'undefined' ? '' : location.origin;
  return value.startsWith('/') && page ? page + value : value;
}

/** An address beside the marketplace's API: a page with hot reload comes from another server. */
export const besideApi = (path: string): string => new URL(path, config('BASE_URL')).href;

/** A build for developers and testers. One that doesn't say what it is counts as the real one. */
export const isTestBuild = !['', 'prod'].includes(config('ENV'));

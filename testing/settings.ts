// Runs before any module of the app: the build's settings are read while modules load.
Object.assign(process.env, {
  EXPO_PUBLIC_ENV: 'test',
  EXPO_PUBLIC_REDUX_PERSIST_KEY: 'a key for tests',
  EXPO_PUBLIC_BASE_URL: 'http://127.0.0.1/api',
  EXPO_PUBLIC_BASE_URL_APIARY: 'http://127.0.0.1/apiary',
  EXPO_PUBLIC_BASE_URL_BUYER: 'http://127.0.0.1/buyer',
  EXPO_PUBLIC_BASE_URL_SELLER: 'http://127.0.0.1/web-seller',
  EXPO_PUBLIC_FILES_ORIGIN: 'http://127.0.0.1/files',
  EXPO_PUBLIC_PLACES_URL: 'http://127.0.0.1/outside/places',
  EXPO_PUBLIC_WEB_ORIGINS: 'seller.umkm.example',
  EXPO_PUBLIC_MARKET_DOMAIN: 'umkm.example',
  EXPO_PUBLIC_LEGAL_PARTNERS: JSON.stringify(
    ['tanya', 'izin', 'konsultasi'].map((name) => ({
      name,
      company: `PT ${name}`,
      url: `http://127.0.0.1/outside/${name}`,
    })),
  ),
  EXPO_PUBLIC_LIVE_CHAT: JSON.stringify({
    object: 'agents',
    scriptUrl: 'https://agents.example/5.0.js',
    serviceUrl: 'https://agents.example',
    buttonId: '</script>',
  }),
  EXPO_PUBLIC_WHATSAPP_WEB_URL: 'http://127.0.0.1/outside/whatsapp',
});

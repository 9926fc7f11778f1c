import { spawn } from 'node:child_process';
import { openMarket } from './market.ts';

/** The marketplace on one address, the app with hot reload on another. */
const url = await openMarket();
const at = (path: string) => `${url}${path}`;

spawn('expo', ['start', '--web', '--port', '8081'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_BASE_URL: at('/api'),
    EXPO_PUBLIC_BASE_URL_APIARY: at('/apiary'),
    EXPO_PUBLIC_BASE_URL_BUYER: at('/buyer'),
    EXPO_PUBLIC_BASE_URL_SELLER: at('/web-seller'),
    EXPO_PUBLIC_FILES_ORIGIN: at('/files'),
    EXPO_PUBLIC_MAP_TILES_URL: at('/files/tiles/{z}/{x}/{y}.png'),
    EXPO_PUBLIC_PLACES_URL: at('/outside/places'),
  },
}).on('close', (code) => process.exit(code ?? 0));

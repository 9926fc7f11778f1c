import { develop } from './develop.ts';

/** The marketplace on one address, the app with hot reload on another. */
await develop('start', '--web', '--port', '8081');

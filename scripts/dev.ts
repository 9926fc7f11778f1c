import { develop } from './develop.ts';

/** The marketplace on one address, the app with hot reload on another. */
develop('start', '--web', '--localhost', '--port', '8081');

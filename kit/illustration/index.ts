/*
 * Exports a bundled picture; its literal path lets the bundler find it.
 */
import type { ImageSourcePropType } from 'react-native';

export const GeneralSuccess: ImageSourcePropType = require('./general-success.png');

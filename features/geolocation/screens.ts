export { AddressCoordinate } from './AddressCoordinateScreen';

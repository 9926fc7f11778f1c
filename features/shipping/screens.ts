export { DeliveryStatus } from './DeliveryStatusScreen';
export { PaymentStatus } from './PaymentStatusScreen';
export { UpdateAddressScreen } from './address/UpdateAddress';
export { Shipment } from './settings/ShipmentScreen';

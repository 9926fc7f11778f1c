export { DeliveryStatus } from './DeliveryStatusScreen';
export { PaymentConfirmation } from './payment/PaymentConfirmationScreen';
export { PaymentStatus } from './PaymentStatusScreen';
export { UpdateAddressScreen } from './address/UpdateAddress';
export { Shipment } from './settings/ShipmentScreen';

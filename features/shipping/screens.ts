export { DeliveryStatus } from './DeliveryStatusScreen';
export { PaymentStatus } from './PaymentStatusScreen';

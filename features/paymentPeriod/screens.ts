export { PaymentPeriod } from './PaymentPeriodScreen';

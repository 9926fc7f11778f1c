export { CompleteData } from './CompleteDataScreen';

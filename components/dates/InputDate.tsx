import { unbuiltComponent } from '../unbuilt';

export const InputDate = unbuiltComponent('InputDate');

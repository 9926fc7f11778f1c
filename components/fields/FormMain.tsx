import { unbuiltComponent } from '../unbuilt';

export const FormMain = unbuiltComponent('FormMain');

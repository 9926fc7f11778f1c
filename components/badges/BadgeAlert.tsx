import { unbuiltComponent } from '../unbuilt';

export const BadgeAlert = unbuiltComponent('BadgeAlert');

import { unbuiltComponent } from '../unbuilt';

export const TooltipWalkthrough = unbuiltComponent('TooltipWalkthrough');

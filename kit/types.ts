import type { ComponentType } from 'react';

export type VornaSize = 'lg' | 'md' | 'sm';

type KitIconProps = { color?: string; width?: number; height?: number };

/** What the kit's icon properties take: a member of `icon`, or any component with the same properties. */
export type KitIcon = ComponentType<KitIconProps>;

import type { ComponentType } from 'react';
import { ComponentsSection } from './ComponentsSection';
import { FieldsSection } from './FieldsSection';
import { FoundationSection } from './FoundationSection';
import { KitSection } from './KitSection';
import { MediaSection } from './MediaSection';
import { MessagesSection } from './MessagesSection';

type Section = { title: string; load: () => ComponentType };

/** What the gallery shows. A section's modules run when it is first chosen. */
export const sections: readonly Section[] = [
  { title: 'Foundation', load: () => FoundationSection },
  { title: 'Kit', load: () => KitSection },
  { title: 'Components', load: () => ComponentsSection },
  { title: 'Fields', load: () => FieldsSection },
  { title: 'Media', load: () => MediaSection },
  { title: 'Messages', load: () => MessagesSection },
];

/*
 * Defines the gallery's sections and their order. PARTS maps a section title to a function that
 * returns its components, and sections turns that table into an array of entries with a key, a
 * title and the function. The components are thus obtained by calling parts, not by reading a
 * ready list.
 */
import type { ComponentType } from 'react';
import { FoundationSection } from './FoundationSection';
import { KitSection } from './KitSection';
import { PhotoFields, Pickers, Uploads } from './MediaSection';
import { Buttons } from './components/Buttons';
import { Headers, Searches } from './components/Headers';
import { Lists } from './components/Lists';
import { LoanLists, Loans } from './components/Loans';
import { Notices } from './components/Notices';
import { Orders } from './components/Orders';
import { Pages } from './components/Pages';
import { Payout } from './components/Payout';
import { Primitives } from './components/Primitives';
import { Sheets } from './components/Sheets';
import { Shipping } from './components/Shipping';
import { Tabs } from './components/Tabs';
import { Tax } from './components/Tax';
import { Dates } from './fields/Dates';
import { Dropdowns } from './fields/Dropdowns';
import { Steps } from './fields/Steps';
import { Choices, TextFields } from './fields/TextFields';
import { Accordions } from './messages/Accordions';
import { Badges } from './messages/Badges';
import { Cards } from './messages/Cards';
import { Dialogs, FeatureModals, Modals, TaxInvoice } from './messages/Modals';
import { Walkthrough } from './messages/Walkthrough';

/** What the gallery shows. A part's module runs when its section is first chosen. */
const PARTS: Record<string, () => ComponentType[]> = {
  Foundation: () => [FoundationSection],
  Kit: () => [KitSection],
  // Dialogs comes from messages/Modals although it is listed here; a section groups by topic, not
  // by folder.
  Components: () => [Primitives, Buttons, Searches, Headers, Pages, Lists, Tabs, Sheets, Dialogs],
  Business: () => [Shipping, Payout, Orders, Tax, Loans, LoanLists],
  // TaxInvoice is the one exported by messages/Modals.
  Fields: () => [TextFields, Choices, Dropdowns, Dates, TaxInvoice, Steps],
  Media: () => [Uploads, PhotoFields, Pickers],
  // Array order is the order in which parts() returns the components.
  Messages: () => [Badges, Walkthrough, Accordions, Modals, FeatureModals, Cards, Notices],
};

/**
 * Object.entries keeps insertion order for these names, so moving a line in PARTS moves its
 * section. Titles are object keys and therefore unique, which lets them serve as key. The function
 * is passed on uncalled.
 */
export const sections = Object.entries(PARTS).map(([title, parts]) => ({
  key: title,
  title,
  parts,
}));

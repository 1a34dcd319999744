import type { ComponentType } from 'react';
import { ButtonsSection } from './ButtonsSection';
import { CardsSection } from './CardsSection';
import { FieldsSection } from './FieldsSection';
import { FiltersSection } from './FiltersSection';
import { HeadersSection } from './HeadersSection';
import { ListsSection } from './ListsSection';
import { OverlaysSection } from './OverlaysSection';
import { PickListSection } from './PickListSection';

/** The gallery's pages, keyed by URL hash. */
export const SECTIONS: Readonly<Record<string, ComponentType>> = {
  buttons: ButtonsSection,
  cards: CardsSection,
  fields: FieldsSection,
  filters: FiltersSection,
  headers: HeadersSection,
  lists: ListsSection,
  overlays: OverlaysSection,
  pick: PickListSection,
};

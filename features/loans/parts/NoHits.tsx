import { EmptyList } from '../../../components/list/EmptyList';

/** In place of the rows while a search or a filter finds none. */
export const NoHits = () => (
  <EmptyList
    title="Data yang Anda cari tidak ditemukan"
    description="Coba kata kunci atau filter yang lain."
  />
);

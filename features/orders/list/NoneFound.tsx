import { EmptyList } from '../../../components/list/EmptyList';

/** In place of orders that a search or filter leaves out, all of them. */
export const NoneFound = () => (
  <EmptyList title="Pesanan tidak ditemukan" description="Coba kata kunci atau filter yang lain." />
);

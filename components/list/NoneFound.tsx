import { EmptyList } from './EmptyList';

/** In place of rows that a search or filter leaves out, all of them. `what` is what they are. */
export const NoneFound = ({ what = 'Data' }: { what?: string }) => (
  <EmptyList
    title={`${what} tidak ditemukan`}
    description="Coba kata kunci atau filter yang lain."
  />
);

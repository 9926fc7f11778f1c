/*
 * Draws the empty state of a list with a fixed title.
 */
import { EmptyList } from '../../../components/list/EmptyList';

export const NoNumbers = () => <EmptyList title="Belum ada data" />;

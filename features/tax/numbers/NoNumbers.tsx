import { EmptyList } from '../../../components/basic';

export const NoNumbers = () => <EmptyList title="Belum ada data" />;

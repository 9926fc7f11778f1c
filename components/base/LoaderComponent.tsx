import { Presented } from '../presenter/Presented';
import { Spinner } from './Spinner';

type LoaderProps = {
  loading?: boolean;
  /** How dark the page behind gets; 0 where it is still empty. */
  dim?: number;
  /** Lets the back key end the wait. */
  onBack?: () => void;
};

/** Blocks the screen while a request runs. No other gesture closes it. */
export function LoaderComponent({ loading = true, dim, onBack }: LoaderProps) {
  return (
    <Presented
      visible={loading}
      kind="dialog"
      motion="none"
      dim={dim}
      onBack={onBack}
      label="Memuat"
    >
      <Spinner size={60} />
    </Presented>
  );
}

/** What a screen's message modal shows. */
export type ModalState = {
  /** '' while closed, "error", "success", or a screen's own kind. */
  type: string;
  visible: boolean;
  image: boolean;
  title: string;
  description: string;
  isCancelable: boolean;
  data: Record<string, unknown>;
  enableReason: boolean;
};

export const MODAL_DEFAULT: Readonly<ModalState> = {
  type: '',
  visible: false,
  image: false,
  title: '',
  description: '',
  isCancelable: false,
  data: {},
  enableReason: false,
};

/** Mind the order: the description comes first here and second in `MODAL_SUCCESS`. */
export function MODAL_ERROR(description: string, title?: string | null): ModalState {
  return {
    ...MODAL_DEFAULT,
    type: 'error',
    visible: true,
    title: title ?? 'Terdapat Kesalahan',
    description,
  };
}

export function MODAL_SUCCESS(title: string, description: string): ModalState {
  return { ...MODAL_DEFAULT, type: 'success', visible: true, image: true, title, description };
}

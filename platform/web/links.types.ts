export type Links = {
  /**
   * Opens an address outside the app; false when it isn't allowed or nothing opens it. For a page
   * that the browser has blocked a message has a button, which opens it.
   */
  open(url: string): Promise<boolean>;
  mail(address: string, options?: { subject?: string }): Promise<boolean>;
  /** The link that opened the app. */
  initial(): Promise<string | null>;
  /**
   * Calls back with each link that arrives while the app runs, to hear whether it has a screen for
   * it; returns the call that stops it.
   */
  onLink(follow: (url: string) => boolean): () => void;
};

/** Addresses come from the server and from messages, so only harmless kinds may be opened. */
export const ALLOWED = /^(https?:\/\/|mailto:|tel:|vornaseller:|whatsapp:)/i;

export function mailAddress(address: string, subject = ''): string {
  const query = subject && `?subject=${encodeURIComponent(subject)}`;
  return `mailto:${encodeURIComponent(address).replace('%40', '@')}${query}`;
}

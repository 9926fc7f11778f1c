/** The system's own message box. The caller goes on at once. */
export function showAlert(text: string, title = '') {
  // A browser's box halts the page until it is closed.
  setTimeout(() => window.alert(title ? `${title}\n\n${text}` : text), 0);
}

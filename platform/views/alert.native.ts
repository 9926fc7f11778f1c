/*
 * Shows a text in the system's dialog, by default without title.
 */
import { Alert } from 'react-native';

export function showAlert(text: string, title = '') {
  Alert.alert(title, text);
}

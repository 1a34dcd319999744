import type { AlertButton } from './alert';

export function showAlert(title: string, message: string, { onPress }: AlertButton): void {
  window.alert(`${title}\n\n${message}`);
  onPress();
}

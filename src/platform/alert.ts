import { Alert } from 'react-native';

export interface AlertButton {
  onPress: () => void;
  text: string;
}

/** A message of the system with one button, which is the only way to close it. */
export const showAlert = (title: string, message: string, button: AlertButton): void =>
  Alert.alert(title, message, [button], { cancelable: false });

import { Alert } from 'react-native';

export interface AlertButton {
  onPress: () => void;
  text: string;
}

/** Shows a system alert that only its one button can close. */
export const showAlert = (title: string, message: string, button: AlertButton): void =>
  Alert.alert(title, message, [button], { cancelable: false });

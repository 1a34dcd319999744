import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { App } from '@/root/App';

registerRootComponent(App);

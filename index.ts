import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { App } from '@/root/App';
import '@/root/navigators';

registerRootComponent(App);

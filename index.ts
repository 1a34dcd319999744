// The gesture system has to load before anything else.
import '@/platform/PanView';
import { registerRootComponent } from 'expo';
import { App } from '@/root/App';

registerRootComponent(App);

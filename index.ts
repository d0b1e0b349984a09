import 'react-native-gesture-handler';

import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {App} from './App/App';

// Registers the app under two names: as "main", which Expo's Android activity and the browser start, and as
// "norvelapp".
registerRootComponent(App);
AppRegistry.registerComponent('norvelapp', () => App);

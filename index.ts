import 'react-native-gesture-handler';

import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {App} from './App/App';

// Registers the app as "main", the name that Expo's Android activity and the browser start, and under its own name
// "norvelapp", for native code that starts it by that name.
registerRootComponent(App);
AppRegistry.registerComponent('norvelapp', () => App);

import 'react-native-gesture-handler';

import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {App} from './App/App';

// Expo's Android activity and the browser start "main", and native code may start "norvelapp".
registerRootComponent(App);
AppRegistry.registerComponent('norvelapp', () => App);

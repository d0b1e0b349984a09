import 'react-native-gesture-handler';

import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {App} from './App/App';

// "main" is what Expo's activity and the browser start, "norvelapp" the name that the phone knows the app by.
registerRootComponent(App);
AppRegistry.registerComponent('norvelapp', () => App);

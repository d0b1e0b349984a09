import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {PaperProvider, Text} from 'react-native-paper';

const Stack = createStackNavigator();
const Empty = () => <Text>Vazio</Text>;

/** The app's navigation and component kit around one blank screen: what `npm run bench` measures the app against. */
export const App = () => (
  <PaperProvider>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </PaperProvider>
);

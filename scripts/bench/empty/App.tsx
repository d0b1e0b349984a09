import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {PaperProvider, Text} from 'react-native-paper';

const Stack = createStackNavigator();
const Empty = () => <Text>Vazio</Text>;

/**
 * The empty app that `npm run bench` compares the real app with: one blank screen, with the same navigation and
 * component libraries.
 */
export const App = () => (
  <PaperProvider>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </PaperProvider>
);

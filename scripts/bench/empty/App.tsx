import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {PaperProvider, Text} from 'react-native-paper';

const Stack = createStackNavigator();
const Empty = () => <Text>Vazio</Text>;

/** `npm run bench` compares the start of the real app with that of this one. */
export const App = () => (
  <PaperProvider>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </PaperProvider>
);

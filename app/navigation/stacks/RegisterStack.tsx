/*
 * Runs the registration steps as sheets in one stack, starting at Register; each screen decides
 * which step follows.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { Screens } from '@/screens';

import type { RegisterParams } from '@/types/routes';
import { sheet } from './options';

const Stack = createStackNavigator<RegisterParams>();

/**
 * Names cross over here: the route RegisterKids shows RegisterKidsNew, and the component
 * RegisterKids is reached as RegisterKidsOlder.
 */
export function RegisterStack() {
  return (
    <Stack.Navigator screenOptions={sheet}>
      <Stack.Screen name="Register" component={Screens.Register} />
      <Stack.Screen name="RegisterPersonal" component={Screens.RegisterPersonal} />
      <Stack.Screen name="RegisterKids" component={Screens.RegisterKidsNew} />
      <Stack.Screen name="RegisterKidsOlder" component={Screens.RegisterKids} />
      <Stack.Screen name="RegisterFinish" component={Screens.RegisterFinish} />
      <Stack.Screen name="RegisterNationalities" component={Screens.Nationalities} />
      <Stack.Screen name="RegisterCategories" component={Screens.RegisterCategories} />
    </Stack.Navigator>
  );
}

/*
 * Puts the home stack it receives into a drawer and gives the side panel a function to close it,
 * so the panel needs no drawer navigation of its own.
 */
import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';

import { SideDrawerContent } from './SideDrawerContent';

const Drawer = createDrawerNavigator<{ Home: undefined }>();

/**
 * Kept outside the component so that the drawer gets the same function on every render.
 */
const panel = ({ navigation }: DrawerContentComponentProps) => (
  <SideDrawerContent close={() => navigation.closeDrawer()} />
);

/** A side panel beside the home stack. No swipe opens it. */
export default function DrawerNavigator({ home }: { home: ComponentType }) {
  return (
    <Drawer.Navigator drawerContent={panel} screenOptions={{ headerShown: false, swipeEnabled: false }}>
      <Drawer.Screen name="Home" component={home} />
    </Drawer.Navigator>
  );
}

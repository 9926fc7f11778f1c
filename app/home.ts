// What a signed-in seller sees first. It comes ahead of what the other screens are made of.
export { Home } from '../features/dashboard/screens';
export { BottomTabNavigator } from './tabs/BottomTabNavigator';
export { sellerSlices } from './sellerSlices';

/** Gestures need nothing around them in a browser, and the first screen can be drawn without them. */
export { View as GestureRoot } from 'react-native';

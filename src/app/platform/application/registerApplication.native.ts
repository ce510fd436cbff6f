import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone's own code starts the application by its name. */
export const registerApplication = (name: string, Root: ComponentType) => {
  AppRegistry.registerComponent(name, () => Root);
};

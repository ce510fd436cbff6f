import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone's own code starts the application by its name; projects that Expo generates, by this. */
const GENERATED_NAME = 'main';

export const registerApplication = (name: string, Root: ComponentType) => {
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.registerComponent(GENERATED_NAME, () => Root);
};

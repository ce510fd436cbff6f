import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';
import { ignoreStrayPresses } from './ignoreStrayPresses';
import { keepFocus } from './keepFocus';
import { measureTogether } from './measureTogether';
import { pressDrawnKeys } from './pressDrawnKeys';
import { pressWithSpace } from './pressWithSpace';
import { showFocus } from './showFocus';
import { swipeByMouse } from './swipeByMouse';

/** Nobody else starts the application in a browser, where an element is the root's tag. */
export const registerApplication = (name: string, Root: ComponentType) => {
  measureTogether();
  swipeByMouse();
  ignoreStrayPresses();
  pressDrawnKeys();
  pressWithSpace();
  showFocus();
  keepFocus();
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.runApplication(name, {
    initialProps: {},
    rootTag: document.getElementById('root') as unknown as RootTag,
  });
};

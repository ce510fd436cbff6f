import { Component } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { ScreenReaderProvider } from '~/ui/components/accessibility/ScreenReaderProvider';
import { FontProvider } from '~/ui/components/text/FontProvider';
import { createStore } from './store/createStore';
import type { RootState } from './store/rootReducer';
import TarnAppContainer from './TarnAppContainer';

let appStore: Store<RootState> | undefined;

/** Strict mode constructs components twice, and two stores would run two sets of routines. */
const getAppStore = () => {
  appStore ??= createStore();
  return appStore;
};

export default class TarnRoot extends Component {
  readonly store = getAppStore();

  override render() {
    return (
      <SafeAreaProvider>
        <Provider store={this.store}>
          <FontProvider>
            <ScreenReaderProvider>
              <TarnAppContainer />
            </ScreenReaderProvider>
          </FontProvider>
        </Provider>
      </SafeAreaProvider>
    );
  }
}

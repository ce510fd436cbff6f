import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider, useSelector } from 'react-redux';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { GlobalActivityContainer } from '~/app/overlays/GlobalActivityContainer';
import { readySelector } from '~/app/store/readyReducer';
import { ScreenReaderProvider } from '~/ui/components/accessibility/ScreenReaderProvider';
import { DialogView } from '~/ui/components/dialog/DialogView';
import { FontProvider } from '~/ui/components/text/FontProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { configureMockStore } from './configureMockStore';
import { N5UICatalogNavigationContainer } from './N5UICatalogNavigationContainer';

export const VyxApiProviderWrapper = ({ children }: { children: ReactNode }) =>
  useSelector(readySelector.ready) ? <VyxApiProvider>{children}</VyxApiProvider> : null;

/** The component catalogue. It takes over the app's dialogs, so it can't run beside the app. */
export const UIComponentCatalog = () => {
  // Strict mode calls a state's initialiser twice: the dialogs would answer to the second store.
  const storeRef = useRef<ReturnType<typeof configureMockStore>>(null);
  if (storeRef.current === null) {
    storeRef.current = configureMockStore();
  }
  const background = { backgroundColor: colorScheme.mutedColors.mute1.bg.color };
  return (
    <SafeAreaProvider>
      <Provider store={storeRef.current}>
        <VyxApiProviderWrapper>
          <FontProvider>
            <ScreenReaderProvider>
              <GestureHandlerRootView style={[styles.fill, background]}>
                <View style={[styles.fill, background]}>
                  <View style={styles.fill}>
                    <N5UICatalogNavigationContainer />
                    <GlobalActivityContainer />
                  </View>
                  <DialogView />
                </View>
              </GestureHandlerRootView>
            </ScreenReaderProvider>
          </FontProvider>
        </VyxApiProviderWrapper>
      </Provider>
    </SafeAreaProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });

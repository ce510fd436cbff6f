import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIos } from '~/base/config/deviceInfo';
import { useSceneBackKey } from '~/core/navigation/useSceneBackKey';
import { HeaderBackButtonFade } from '~/ui/components/headers/HeaderBackN5';

type Options = {
  color: string;
  isSearching: boolean;
  isSelecting: boolean;
  closeSelection: () => void;
};

/** The way back leaves the screen, or ends the selection. The search has one of its own. */
export const useAccountHeaderOptions = ({
  color,
  isSearching,
  isSelecting,
  closeSelection,
}: Options) => {
  const navigation = useNavigation();
  useSceneBackKey(isSelecting, closeSelection);
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: isIos() && !isSearching,
      headerLeft: () => (
        // While the search is open, its own back button lies beneath: nothing here may cover it.
        <View style={styles.passing}>
          <HeaderBackButtonFade
            active={!isSearching && !isSelecting}
            color={color}
            onPress={() => navigation.goBack()}
          />
          <View style={[StyleSheet.absoluteFill, styles.passing]}>
            <HeaderBackButtonFade
              active={!isSearching && isSelecting}
              color={color}
              onPress={closeSelection}
            />
          </View>
        </View>
      ),
    });
  }, [navigation, color, isSearching, isSelecting, closeSelection]);
};

const styles = StyleSheet.create({ passing: { pointerEvents: 'box-none' } });

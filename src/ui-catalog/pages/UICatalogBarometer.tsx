import { StyleSheet, View } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { BarometerView } from '~/ui/scenes/loans/loan-surveillance/BarometerView';

export const UICatalogBarometer = () => (
  <SceneBackground navHeaderTop>
    <View style={styles.sample}>
      <BarometerView value={4} labelNo="No" labelYes="Yes" />
    </View>
  </SceneBackground>
);

const styles = StyleSheet.create({ sample: { paddingVertical: 40, paddingHorizontal: 20 } });

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { getStandardNumericKeyboardColorConfig } from '~/ui/components/form/numeric-keyboard/getStandardNumericKeyboardColorConfig';
import type { NumericKeyboardPayload } from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type SampleProps = {
  title: string;
  initialValue?: number;
  caption?: string;
  options: NumericKeyboardPayload;
};

const Sample = ({ title, initialValue, caption, options }: SampleProps) => {
  const { navigateRequest } = useAppNavigation();
  const [value, setValue] = useState(initialValue);
  const open = () => {
    const payload: NumericKeyboardPayload = {
      label: 'Antal',
      value,
      currencyCode: CurrencyCode.DKK,
      colorConfig: getStandardNumericKeyboardColorConfig(colorScheme.commonColors.investment),
      onSubmit: setValue,
      ...options,
    };
    navigateRequest(MutedSceneProcedures.numericKeyboardScene(payload));
  };
  return (
    <View style={styles.sample}>
      <TextPlain text={value} style={styles.text} />
      {caption ? <TextPlain text={caption} fontSize={13} style={styles.text} /> : null}
      <Button title={title} onPress={open} />
    </View>
  );
};

export const UICatalogNumericKeyboard = () => (
  <SceneBackground navHeaderTop>
    <Sample
      title="Open numeric keyboard (int only)"
      initialValue={100}
      options={{ maximumFractionDigits: 0 }}
    />
    <Sample
      title="Open numeric keyboard"
      caption="Sign toggle key enabled"
      initialValue={-34.53}
      options={{ maximumFractionDigits: 4, signToggleKeyEnabled: true }}
    />
    <Sample
      title="Open keyboard (undefined) - with currency symbol"
      options={{ maximumFractionDigits: 10, showCurrencySymbol: true }}
    />
  </SceneBackground>
);

const styles = StyleSheet.create({
  sample: { padding: 20, rowGap: 10 },
  text: { textAlign: 'center' },
});

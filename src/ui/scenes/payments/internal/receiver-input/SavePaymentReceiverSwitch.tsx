import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Switch } from '~/ui/components/buttons/Switch';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = ComponentProps<typeof Switch> & { textColor: string };

/** Whether the typed receiver is to be saved, too. */
export const SavePaymentReceiverSwitch = ({ textColor, ...switchProps }: Props) => {
  const { labels } = useLabelProvider<'saveReceiverLabel'>(SceneType.ACCOUNT_NUMBER);
  return (
    <View style={styles.row}>
      <TextPlain
        text={labels.saveReceiverLabel}
        fontSize={13}
        color={textColor}
        accessible={false}
        aria-hidden
        style={styles.label}
      />
      <Switch {...switchProps} accessibilityLabel={labels.saveReceiverLabel} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  label: { marginRight: 10 },
});

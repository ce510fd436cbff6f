import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { Spinner } from '~/ui/components/loading/Spinner';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';

export const COVERAGE_ROW_HEIGHT = 60;

type Props = { onPress: () => void; disabled: boolean; isFetching: boolean };

/** The empty place at the end of the list, which another account can take. */
export const AddCoverageAccount = ({ onPress, disabled, isFetching }: Props) => {
  const { labels } = useLabelProvider<'addAccountButton'>();
  return (
    <ListBoxTouch
      accessibilityLabel={labels.addAccountButton}
      aria-busy={isFetching}
      aria-disabled={disabled}
      disabled={disabled || isFetching}
      boxHeight={COVERAGE_ROW_HEIGHT}
      backgroundProps={{ outline: true, dashedOutline: true, disabled }}
      onPress={onPress}
    >
      <View style={styles.content}>
        {isFetching ? (
          <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} size="small" />
        ) : (
          <TextPlain text={labels.addAccountButton} fontSize={13} accessibilityRole={undefined} />
        )}
      </View>
    </ListBoxTouch>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

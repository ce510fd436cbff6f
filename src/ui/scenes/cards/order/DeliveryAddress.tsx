import { StyleSheet, View } from 'react-native';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListRowText } from '~/ui/components/list-rows/ListRowText';

/** Where the card will be sent. */
export const DeliveryAddress = () => {
  const { labels } = useLabelProvider<'deliveryAddressLabel'>();
  const { data } = useUserInformation();
  const lines = data?.privateAddress?.addressLines ?? [];
  return (
    <ListBoxBackground outline height={50 + 20 * lines.length}>
      <View style={styles.row}>
        <ListRowText
          title={labels.deliveryAddressLabel}
          value={lines}
          boxInputStyle
          hasRightPart={false}
        />
      </View>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
});

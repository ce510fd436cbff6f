import { StyleSheet, View } from 'react-native';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BOX_INPUT_DEFAULT_MARGIN_BOTTOM } from '~/ui/components/form/box-inputs/Box';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { LIST_BOX_VERTICAL_MARGIN } from '~/ui/components/list-boxes/listBoxMeasures';
import { ListRowText } from '~/ui/components/list-rows/ListRowText';

/** Where the card will be sent. */
export const DeliveryAddress = () => {
  const { labels } = useLabelProvider<'deliveryAddressLabel'>();
  const { data } = useUserInformation();
  const lines = data?.privateAddress?.addressLines ?? [];
  return (
    <View style={styles.place}>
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
    </View>
  );
};

const styles = StyleSheet.create({
  // The fields around it keep their distance below themselves only.
  place: {
    marginTop: -LIST_BOX_VERTICAL_MARGIN,
    marginBottom: BOX_INPUT_DEFAULT_MARGIN_BOTTOM - LIST_BOX_VERTICAL_MARGIN,
  },
  row: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
});

import { ScrollView, StyleSheet, View } from 'react-native';
import type { PaymentsFilePayment } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getCreditorAccount, getDebtorAccount, getPaymentName } from './describeFilePayment';

type LabelKey =
  | 'fromAccount'
  | 'toAccount'
  | 'creditorName'
  | 'amount'
  | 'ownText'
  | 'paymentDate'
  | 'advisText'
  | 'status'
  | 'statusCode'
  | 'reasonCode'
  | 'reasonAdditionalInfo';

export type PaymentFilePaymentItemDetailsPayload = { readonly item: PaymentsFilePayment };

const PaymentFilePaymentItemDetails = ({
  route,
}: SceneProps<PaymentFilePaymentItemDetailsPayload>) => {
  const { item } = route.params.payload;
  const { labels } = useLabelProvider<LabelKey>();
  const i18n = useIntl();
  const { safelyFormatLongDate } = useSafelyFormatting();
  const amount = formatMoney(i18n, item.amount);
  const rows = detailsBuilder()
    .add({ term: labels.fromAccount, detail: getDebtorAccount(item, i18n) ?? '' })
    .add({ term: labels.toAccount, detail: getCreditorAccount(item, i18n) ?? '' })
    .addIf(item.creditorName, (detail) => ({ term: labels.creditorName, detail }))
    .add({ term: labels.amount, detail: amount })
    .addIf(item.ownText, (detail) => ({ term: labels.ownText, detail }))
    .add({ term: labels.paymentDate, detail: safelyFormatLongDate(item.paymentDate) ?? '' })
    .addIf(item.advisTextLines, (detail) => ({ term: labels.advisText, detail }))
    .addIf(item.statusDescription, (detail) => ({ term: labels.status, detail }))
    .addIf(item.status, (detail) => ({ term: labels.statusCode, detail }))
    .addIf(item.reasonCode, (detail) => ({ term: labels.reasonCode, detail }))
    .addIf(item.reasonCodeAdditionalInfo, (detail) => ({
      term: labels.reasonAdditionalInfo,
      detail,
    }))
    .details();
  return (
    <HubSpokeContainer backgroundColor={colorScheme.mutedColors.mute1.bg.color}>
      <ScrollView>
        <View style={[styles.top, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
          <BadgeIcon icon80Name="arrowAway" />
          <TextPlain text={getPaymentName(item, i18n)} />
          <TextBrand text={amount} fontSizeName="lion" numberOfLines={1} adjustsFontSizeToFit />
        </View>
        <View style={styles.rows}>
          {rows.map(({ term, detail }) => (
            <DescriptionItem key={term} termText={term} detailText={detail} withBorder />
          ))}
        </View>
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** All that a file says of one of its payments. */
export const PaymentFilePaymentItemDetailsScene = sceneConnect(PaymentFilePaymentItemDetails, {
  sceneType: SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
});

const styles = StyleSheet.create({
  top: { alignItems: 'center', padding: 30, gap: 10, borderBottomWidth: 1 },
  rows: { paddingHorizontal: 30, paddingVertical: 10 },
});

import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { usePaymentsFileProcessDetails } from '~/api/queries/paymentsFiles/usePaymentsFileProcessDetails';
import type { AmountWithCurrency } from '~/api/types/money';
import type {
  PaymentsFilePayment,
  PaymentsFileProcessDetails,
  PaymentsFileProcessDetailsPayload,
} from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getPaymentName } from './describeFilePayment';

export type PaymentFileDetailsPayload = PaymentsFileProcessDetailsPayload & {
  readonly currencyTotals: readonly AmountWithCurrency[];
  readonly title: string;
};

type LabelKey = 'creator' | 'firstApprover' | 'secondApprover' | 'numberOfPayments' | 'sumTotals';

const Detail = ({ description, value }: { description: string; value: string }) => (
  <View style={styles.detail}>
    <TextPlain text={description} fontSize={14} />
    <TextPlain text={value} fontSize={14} fontWeight="black" />
  </View>
);

type FileHeaderProps = Pick<PaymentFileDetailsPayload, 'title' | 'currencyTotals'> & {
  details: PaymentsFileProcessDetails;
};

const FileHeader = ({ title, currencyTotals, details }: FileHeaderProps) => {
  const { labels } = useLabelProvider<LabelKey>();
  const i18n = useIntl();
  const { creator, approver, secondApprover } = details.signing ?? {};
  const totals = currencyTotals.map((total) => formatMoney(i18n, total));
  return (
    <View>
      <View style={styles.top}>
        <BadgeIcon icon80Name="document" />
        <TextPlain text={title} style={styles.centered} />
        <TextBrand text={totals[0]} fontSizeName="lion" numberOfLines={1} adjustsFontSizeToFit />
      </View>
      <View style={[styles.details, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
        {creator && <Detail description={labels.creator} value={creator.name} />}
        {approver && <Detail description={labels.firstApprover} value={approver.name} />}
        {secondApprover && (
          <Detail description={labels.secondApprover} value={secondApprover.name} />
        )}
        {details.payments && (
          <Detail description={labels.numberOfPayments} value={String(details.payments.length)} />
        )}
        {totals.map((total, index) => (
          <Detail key={total} description={index === 0 ? labels.sumTotals : ''} value={total} />
        ))}
      </View>
    </View>
  );
};

const PaymentRow = ({ payment }: { payment: PaymentsFilePayment }) => {
  const i18n = useIntl();
  const { navigateRequest } = useAppNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      onPress={() =>
        navigateRequest(MutedSceneProcedures.paymentFilePaymentItemDetailsScene({ item: payment }))
      }
      style={[styles.row, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}
    >
      <BadgeIcon size="small" icon80Name="arrowAway" />
      <View style={styles.fill}>
        <TextPlain text={getPaymentName(payment, i18n)} fontSize={14} numberOfLines={1} />
        <TextPlain text={i18n.formatShortDate(payment.paymentDate)} fontSize={13} />
      </View>
      <TextPlain text={formatMoney(i18n, payment.amount)} fontSize={14} fontWeight="black" />
    </TouchableOpacity>
  );
};

/** The earliest first. */
export const sortPaymentFilesAwaitingSigning = (payments: readonly PaymentsFilePayment[]) =>
  [...payments].sort(
    (first, second) => Date.parse(first.paymentDate) - Date.parse(second.paymentDate),
  );

const PaymentFileDetails = ({ route }: SceneProps<PaymentFileDetailsPayload>) => {
  const { title, currencyTotals, ...key } = route.params.payload;
  const { data, isLoading, error } = usePaymentsFileProcessDetails(key);
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isLoading}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <List
            data={sortPaymentFilesAwaitingSigning(data.payments ?? [])}
            keyExtractor={({ paymentId }) => paymentId}
            ListHeaderComponent={
              <FileHeader title={title} currencyTotals={currencyTotals} details={data} />
            }
            renderItem={({ item }) => <PaymentRow payment={item} />}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** One file: its sums, who has signed it, and its payments. */
export const PaymentFileDetailsScene = sceneConnect(PaymentFileDetails, {
  sceneType: SceneType.PAYMENT_FILE_DETAILS,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { alignItems: 'center', padding: 30, gap: 10 },
  centered: { textAlign: 'center' },
  details: { paddingHorizontal: 30, paddingBottom: 20, borderBottomWidth: 1, gap: 6 },
  detail: { flexDirection: 'row', justifyContent: 'space-between' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
});

import { StyleSheet, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';
import { PushNotificationCategory } from '../shared/pushNotificationCategories';
import type { PushNotificationSubscriptionConfig } from '../subscriptionRecords';

type LabelKey =
  | 'outgoingPaymentsGreaterThanText'
  | 'incomingPaymentsGreaterThanText'
  | 'balanceGreaterThan'
  | 'balanceLessThan'
  | 'contextMenuTitle';

type Props = {
  config: PushNotificationSubscriptionConfig;
  onContextMenuPress: (config: PushNotificationSubscriptionConfig) => unknown;
};

export const SubscriptionListItem = ({ config, onContextMenuPress }: Props) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PUSH_NOTIFICATION_SUBSCRIPTION);
  const { country, formatCurrency } = useIntl();
  const { accountName } = config;
  const currencyCode = config.currencyCode ?? assertExists(countryToCurrencyCode[country]);
  const thresholds =
    config.category === PushNotificationCategory.PAYMENT
      ? [
          [labels.outgoingPaymentsGreaterThanText, config.outgoingPaymentsGreaterThan] as const,
          [labels.incomingPaymentsGreaterThanText, config.incomingPaymentsGreaterThan] as const,
        ]
      : [
          [labels.balanceGreaterThan, config.balanceGreaterThan] as const,
          [labels.balanceLessThan, config.balanceLessThan] as const,
        ];
  return (
    <ListBoxBackground height={90}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <TextPlain text={accountName} fontSize={14} fontWeight="black" numberOfLines={1} />
          {thresholds.map(([label, amount]) =>
            amount === undefined ? null : (
              <TextPlain
                key={label}
                text={`${label} ${formatCurrency(amount, currencyCode, { showCurrencyDisplay: true })}`}
                fontSize={13}
              />
            ),
          )}
        </View>
        <IconN80Button
          name="threeDotsVertical"
          accessibilityLabel={[labels.contextMenuTitle, accountName].filter(Boolean).join(', ')}
          onPress={() => onContextMenuPress(config)}
        />
      </View>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, paddingLeft: 20, gap: 4 },
});

import { StyleSheet, View } from 'react-native';
import { type PaymentCardToken, PaymentCardTokenStatus } from '~/api/types/cards';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { WalletIcon } from '../shared/WalletIcon';

const statusLabelKeys = {
  [PaymentCardTokenStatus.ACTIVE]: 'cardTokenActiveStatus',
  [PaymentCardTokenStatus.BLOCKED]: 'cardTokenBlockedStatus',
  [PaymentCardTokenStatus.PENDING]: 'cardTokenPendingStatus',
  [PaymentCardTokenStatus.UNKNOWN]: 'cardTokenUnknownStatus',
} as const;

type Props = {
  token: PaymentCardToken;
  /** Without it, the customer can't take the card out of the wallet. */
  onRemove?: () => unknown;
};

/** The card in the wallet of one device. */
export const WalletTokenItem = ({ token: { type, deviceName, status }, onRemove }: Props) => {
  const { labels } = useLabelProvider<
    (typeof statusLabelKeys)[PaymentCardTokenStatus] | 'unenrollCardRowButtonText'
  >();
  const statusText = labels[statusLabelKeys[status]];
  return (
    <ListBoxBackground height={70}>
      <View style={styles.row}>
        <WalletIcon type={type} />
        <View style={styles.texts}>
          <TextPlain text={deviceName} fontSize={14} numberOfLines={1} />
          {statusText ? <TextPlain text={statusText} fontSize={13} numberOfLines={1} /> : null}
        </View>
        {onRemove && (
          <ButtonShy
            title={labels.unenrollCardRowButtonText}
            type="action"
            hitSlop={{ right: 20 }}
            onPress={onRemove}
          />
        )}
      </View>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  texts: { flex: 1, marginLeft: 14, gap: 2 },
});

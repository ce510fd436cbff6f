import { StyleSheet, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { ListBoxDragView } from '~/ui/components/list-boxes/ListBoxDragView';
import { LIST_BOX_STANDARD_PADDING } from '~/ui/components/list-boxes/listBoxMeasures';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { MovableItemProps } from './SortingContainer';

type Props = MovableItemProps & { account: TarnAccount };

export const AccountMovableItem = ({ account, isActive, activeAnimatedValue }: Props) => {
  const { formatAccountAndClearingNumber, formatAccountNumber } = useIntl();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const { accountName, accountNumber, clearingNumber, accountBalance } = account;
  return (
    <ListBoxDragView isActive={isActive} activeValue={activeAnimatedValue}>
      <View style={styles.content}>
        <View style={styles.account}>
          <TextPlain text={accountName} fontSize={13} fontWeight="black" numberOfLines={1} />
          <TextNumber
            text={
              clearingNumber
                ? formatAccountAndClearingNumber(accountNumber, clearingNumber)
                : formatAccountNumber(accountNumber)
            }
            style={styles.number}
          />
        </View>
        <TextCurrency
          text={safelyFormatCurrency(accountBalance?.balance, accountBalance?.currencyCode, {
            showCurrencyDisplay: true,
          })}
          numberOfLines={1}
        />
      </View>
    </ListBoxDragView>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingLeft: LIST_BOX_STANDARD_PADDING,
  },
  account: { flex: 1 },
  number: { marginTop: 4 },
});

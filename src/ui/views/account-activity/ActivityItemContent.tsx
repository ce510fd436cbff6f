import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ActivityTexts } from './AccountListSection';

type Item = Omit<ActivityTexts, 'listItemKey' | 'accessibilityLabelFormatted'> & {
  readonly balanceFormatted?: string;
  readonly paymentTypeLabelFormatted?: string;
  readonly incoming?: boolean;
  readonly isCombinedPosting?: boolean;
};

type Props = {
  item: Item;
  /** The badge, or what takes its place. */
  leading?: ReactNode;
};

/** What all rows of an account's activity look like, from left to right. */
export const ActivityItemContent = ({ item, leading }: Props) => {
  const { dark } = colorScheme.foregroundColors;
  return (
    <View style={styles.content}>
      {leading}
      <View style={styles.texts}>
        {item.paymentTypeLabelFormatted ? (
          <TextPlain text={item.paymentTypeLabelFormatted} fontSize={11} color={dark.shade8} />
        ) : null}
        <TextPlain
          text={item.textFormatted}
          fontSize={14}
          fontWeight={item.isCombinedPosting ? 'bold' : 'normal'}
          numberOfLines={1}
        />
        <TextPlain text={item.dateFormatted} fontSize={13} color={dark.shade8} />
      </View>
      <View style={styles.amounts}>
        <TextCurrency
          text={item.amountFormatted}
          fontSize={14}
          fontWeight="black"
          lineItem={false}
          color={item.incoming ? colorScheme.spotColors.green.color : dark.color}
        />
        {item.balanceFormatted === undefined ? null : (
          <TextCurrency text={item.balanceFormatted} lineItem={false} color={dark.shade8} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  amounts: { gap: 2 },
});

import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { useHeaderTextPaddingTop } from '~/ui/scenes/accounts/shared/account-header/HeaderTextBlock';

type ButtonProps = { futurePaymentsActive: boolean; toggleShowingFuturePayments: () => void };

const AccessibilityFutureTransactionButton = ({
  futurePaymentsActive,
  toggleShowingFuturePayments,
}: ButtonProps) => {
  const { labels } = useLabelProvider<
    'hideFuturePaymentsButtonTitle' | 'showFuturePaymentsButtonTitle'
  >();
  return (
    <ButtonPlain
      title={
        futurePaymentsActive
          ? labels.hideFuturePaymentsButtonTitle
          : labels.showFuturePaymentsButtonTitle
      }
      onPress={toggleShowingFuturePayments}
    />
  );
};

type Props = ButtonProps & {
  colorPairBrandVariation: ColorPairBrandVariation;
  headerHeightExtended: number;
  /** The account's name. */
  supertitle: string;
  /** What can be spent. */
  title: string;
  accountNumberFormatted: string;
  accessibilityLabelAvailableBalance: string;
  accessibilityLabelAccountNumber: string;
};

/** The header for customers who listen to the screen: nothing moves, and each value has its name. */
export const AccessibilityAccountHeaderContent = ({
  colorPairBrandVariation: { bg, fg },
  headerHeightExtended,
  supertitle,
  title,
  accountNumberFormatted,
  accessibilityLabelAvailableBalance,
  accessibilityLabelAccountNumber,
  ...buttonProps
}: Props) => {
  const paddingTop = useHeaderTextPaddingTop(supertitle);
  const line = { fontSize: 14, color: fg.color };
  return (
    <>
      <View
        style={[
          styles.box,
          { height: headerHeightExtended, paddingTop, backgroundColor: bg.color },
        ]}
      >
        <TextPlain {...line} text={supertitle} />
        <TextNumber
          {...line}
          text={`${accessibilityLabelAccountNumber}: ${accountNumberFormatted}`}
          adjustsFontSizeToFit
        />
        <TextPlain {...line} text={`${accessibilityLabelAvailableBalance}: ${title}`} />
      </View>
      <View style={styles.button}>
        <AccessibilityFutureTransactionButton {...buttonProps} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 4, paddingHorizontal: 20 },
  button: { paddingHorizontal: 20, paddingVertical: 10 },
});

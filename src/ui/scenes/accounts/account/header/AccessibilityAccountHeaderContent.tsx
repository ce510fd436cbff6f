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
  /** The balance. */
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
        />
        <TextPlain {...line} text={`${accessibilityLabelAvailableBalance}: ${title}`} />
      </View>
      <AccessibilityFutureTransactionButton {...buttonProps} />
    </>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 4 } });

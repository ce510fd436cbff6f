import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { CurrencyCodeDescription } from './CurrencyCodeDescription';
import { CurrencyCodeSelector } from './CurrencyCodeSelector';
import { sideStyles } from './sideStyles';

type Props = {
  currencyCode: string;
  /** Nothing for an amount that can't be converted. */
  result?: string;
  isLoading: boolean;
  /** Without it the currency can't be changed. */
  onCurrencyPress?: () => void;
  selectorTestID?: string;
};

/** The lower half: what the amount is worth. */
export const ResultSide = ({
  currencyCode,
  result,
  isLoading,
  onCurrencyPress,
  selectorTestID,
}: Props) => {
  const { labels } = useLabelProvider<'infoText'>(SceneType.CURRENCY_CONVERTER);
  const isFocused = useIsFocused();
  return (
    <View style={[styles.lowerSide, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
      <View style={[sideStyles.side, styles.fill]}>
        <View style={sideStyles.selector}>
          <CurrencyCodeSelector
            currencyCode={currencyCode}
            disabled={!onCurrencyPress}
            testID={selectorTestID}
            onCurrencyCodeChangeHandler={() => onCurrencyPress?.()}
          />
        </View>
        <View style={sideStyles.content}>
          <View style={[StyleSheet.absoluteFill, styles.spinner]}>
            <LoaderSpinner
              loading={isLoading}
              size="small"
              spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
            />
          </View>
          <TransitionFade show={isFocused && !isLoading} delayIn={200}>
            <TouchableOpacity
              accessible={false}
              activeOpacity={ACTIVE_OPACITY}
              disabled={!onCurrencyPress}
              onPress={onCurrencyPress}
            >
              <TextComp
                text={result}
                fontSize={20}
                fontWeight="black"
                numberOfLines={1}
                adjustsFontSizeToFit
                defaultTextAlign="center"
                lineItem
              />
            </TouchableOpacity>
            <CurrencyCodeDescription currencyCode={currencyCode} />
          </TransitionFade>
        </View>
        <View style={sideStyles.balance} />
      </View>
      <InfoTextNote text={labels.infoText} />
    </View>
  );
};

const styles = StyleSheet.create({
  lowerSide: {
    flex: 5,
    borderTopWidth: 1,
  },
  fill: { flex: 1 },
  spinner: { alignItems: 'center', justifyContent: 'center' },
});

import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { CardCarousel } from '~/ui/components/carousel/CardCarousel';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { CarouselPaginator } from '~/ui/components/carousel/CarouselPaginator';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { ZodarivorevLogo } from '../../LenderLogos';
import { useTKDurationYearFormatter } from '../tkDurationYears';

const CARD_HEIGHT = 300;
const scales = [0.7, 0.76, 1, 0.76, 0.7] as const;

type ItemProps = { newMortgageLoan: NewMortgageLoan; width: number; onPress: () => void };

const TKLoanCarouseItem = ({ newMortgageLoan, width, onPress }: ItemProps) => {
  const { labels } = useLabelProvider<'tenorPeriod' | 'interestOnlyPeriod' | 'updateLoanButton'>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const formatYears = useTKDurationYearFormatter();
  const periods = [
    [labels.tenorPeriod, newMortgageLoan.tenorPeriod],
    [labels.interestOnlyPeriod, newMortgageLoan.interestOnlyPeriod],
  ] as const;
  const loanProduct = newMortgageLoan.keyFigures?.loanProduct;
  return (
    <BoxBackground style={{ width, marginTop: 10 }} containerStyle={styles.card}>
      <ZodarivorevLogo />
      <TextPlain text={loanProduct} fontSize={18} fontWeight="black" style={styles.centered} />
      <View style={styles.periods}>
        {periods.map(([label, period]) => (
          <View key={label} style={styles.period}>
            <TextPlain text={label} fontSize={13} />
            <TextPlain
              text={formatYears(period)}
              fontSize={22}
              fontWeight="bold"
              numberOfLines={1}
            />
          </View>
        ))}
      </View>
      <ButtonPlain
        title={labels.updateLoanButton}
        accessibilityLabel={[labels.updateLoanButton, loanProduct].filter(Boolean).join(', ')}
        onPress={onPress}
      />
    </BoxBackground>
  );
};

type Props = {
  data: readonly NewMortgageLoan[];
  onSelectedChange: (index: number) => void;
  onLoanUpdateButtonPress: (index: number) => void;
  scrollValue: SharedValue<number>;
};

/** The proposed loans side by side. */
export const TKLoanCarousel = ({
  data,
  onSelectedChange,
  onLoanUpdateButtonPress,
  scrollValue,
}: Props) => {
  const { width } = useSafeAreaFrame();
  const carousel = useRef<CardDeckHandle>(null);
  return (
    <>
      <CardCarousel
        componentRef={carousel}
        data={data}
        viewerWidth={width}
        viewerHeight={CARD_HEIGHT}
        itemOffsetX={110}
        scaleOutputRange={scales}
        scrollValue={scrollValue}
        onScrollToIndex={onSelectedChange}
        renderItem={(newMortgageLoan, index) => (
          <TKLoanCarouseItem
            newMortgageLoan={newMortgageLoan}
            width={width - 100}
            onPress={() => onLoanUpdateButtonPress(index)}
          />
        )}
      />
      <CarouselPaginator
        totalItems={data.length}
        scrollValue={scrollValue}
        viewerWidth={width}
        onPress={(index) => carousel.current?.scrollToIndex(index)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT - 20,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
  },
  centered: { textAlign: 'center' },
  periods: { flexDirection: 'row', alignSelf: 'stretch' },
  period: { flex: 1, alignItems: 'center', gap: 4 },
});

import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { CustodyAccount } from '~/api/types/custody';
import type {
  InvestmentAgreement,
  SaxoInvestmentAgreement,
} from '~/api/types/investmentAgreements';
import { useIntl } from '~/content/formatting/useIntl';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { CardCarousel } from '~/ui/components/carousel/CardCarousel';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { CarouselPaginator } from '~/ui/components/carousel/CarouselPaginator';
import { useOpenSaxoPlatform } from '../saxo/useOpenSaxoPlatform';
import { CustodyAccountInvestBox } from './boxes/CustodyAccountInvestBox';
import { InvestBoxTypes } from './boxes/InvestBoxContainer';
import { InvestmentAgreementInvestBox } from './boxes/InvestmentAgreementInvestBox';
import { SaxoAgreementInvestBox } from './boxes/SaxoAgreementInvestBox';
import { useInvestBoxLayout } from './boxes/useInvestBoxLayout';

/** More bullets would not fit below the boxes. */
const MAX_BULLETS = 9;

type Props = {
  custodyAccounts: readonly CustodyAccount[];
  investmentAgreements: readonly InvestmentAgreement[];
  saxoAgreements: readonly SaxoInvestmentAgreement[];
  isLoading: boolean;
};

type Entry =
  | { readonly type: typeof InvestBoxTypes.SAXO_AGREEMENT; readonly item: SaxoInvestmentAgreement }
  | { readonly type: typeof InvestBoxTypes.CUSTODY_ACCOUNT; readonly item: CustodyAccount }
  | {
      readonly type: typeof InvestBoxTypes.INVESTMENT_AGREEMENT;
      readonly item: InvestmentAgreement;
    };

const useOpenBoxes = () => {
  const { navigateRequest } = useAppNavigation();
  const { formatAccountAndClearingNumber } = useIntl();
  return {
    openCustody: (custodyAccount: CustodyAccount) =>
      navigateRequest(SceneProcedures.custodyScene({ custodyAccount })),
    openAgreement: (investmentAgreement: InvestmentAgreement) => {
      const { name, number, clearing } = investmentAgreement.account ?? {};
      const subtitle = formatAccountAndClearingNumber(number, clearing);
      navigateRequest(
        SceneProcedures.investmentAgreementScene({ investmentAgreement, title: name, subtitle }),
      );
    },
    openSaxo: useOpenSaxoPlatform(),
  };
};

/** Everything that the customer has invested in, a box each. */
export const InvestBoxCarousel = ({
  custodyAccounts,
  investmentAgreements,
  saxoAgreements,
  isLoading,
}: Props) => {
  const { openCustody, openAgreement, openSaxo } = useOpenBoxes();
  const { width } = useSafeAreaFrame();
  const { carouselHeight } = useInvestBoxLayout();
  const carousel = useRef<CardDeckHandle>(null);
  const scrollValue = useSharedValue(0);
  const entries: readonly Entry[] = [
    ...saxoAgreements.map((item) => ({ type: InvestBoxTypes.SAXO_AGREEMENT, item })),
    ...custodyAccounts.map((item) => ({ type: InvestBoxTypes.CUSTODY_ACCOUNT, item })),
    ...investmentAgreements.map((item) => ({ type: InvestBoxTypes.INVESTMENT_AGREEMENT, item })),
  ];
  const renderBox = (entry: Entry) => {
    switch (entry.type) {
      case InvestBoxTypes.SAXO_AGREEMENT:
        return (
          <SaxoAgreementInvestBox
            saxoAgreement={entry.item}
            onOpenSaxoUniverse={openSaxo}
            isLoading={isLoading}
          />
        );
      case InvestBoxTypes.CUSTODY_ACCOUNT:
        return (
          <CustodyAccountInvestBox
            custodyAccount={entry.item}
            onPress={openCustody}
            isLoading={isLoading}
          />
        );
      case InvestBoxTypes.INVESTMENT_AGREEMENT:
        return (
          <InvestmentAgreementInvestBox
            investmentAgreement={entry.item}
            onPress={openAgreement}
            isLoading={isLoading}
          />
        );
    }
  };
  return (
    <>
      <CardCarousel
        data={entries}
        renderItem={renderBox}
        viewerWidth={width}
        viewerHeight={carouselHeight}
        scrollValue={scrollValue}
        componentRef={carousel}
      />
      {entries.length <= MAX_BULLETS && (
        <View style={styles.paginator}>
          <CarouselPaginator
            totalItems={entries.length}
            scrollValue={scrollValue}
            viewerWidth={width}
            onPress={(index) => carousel.current?.scrollToIndex(index)}
          />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ paginator: { marginTop: 5 } });

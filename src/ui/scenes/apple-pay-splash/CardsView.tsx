import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppWalletType, type PaymentCard } from '~/api/types/cards';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { ImageAccessible } from '~/ui/components/icons/ImageAccessible';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import applePayLogo from '../../../../assets/pictures/wallet-icon/payment-logo-applepay.png';
import type { ApplePayLabel } from './applePayLabels';
import { CardItem } from './CardItem';
import { ApplePaySplashScreenFlowActions } from './shared/ApplePaySplashScreenFlowActions';

const useCompletion = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderCloserN5
          color={colorScheme.foregroundColors.dark.color}
          onPress={() => dispatch(ApplePaySplashScreenFlowActions.complete())}
        />
      ),
    });
  }, [dispatch, navigation]);
  return () => dispatch(ApplePaySplashScreenFlowActions.complete());
};

type Props = { cards: readonly PaymentCard[]; onAddToWallet: (card: PaymentCard) => unknown };

/** The cards that the customer could pay with by phone. */
export const CardsView = ({ cards, onAddToWallet }: Props) => {
  const { labels } = useLabelProvider<ApplePayLabel>();
  const complete = useCompletion();
  const isAnyEnrolled = cards.some(({ enrollments }) =>
    enrollments.includes(AppWalletType.APPLE_PAY),
  );
  return (
    <>
      <ScrollView style={styles.fill}>
        <View style={styles.header}>
          <HeaderTitle title={labels.cardsViewHeaderTitle} />
          <ImageAccessible
            source={applePayLogo}
            accessibilityLabel="Apple Pay Logo"
            style={styles.logo}
          />
          <TextPlain text={labels.cardsViewBodyText} style={styles.body} />
        </View>
        {cards.map((card) => (
          <CardItem key={card.id} card={card} onAddToWallet={onAddToWallet} />
        ))}
      </ScrollView>
      {isAnyEnrolled && <SceneFooterButton title={labels.closeButtonLabel} onPress={complete} />}
    </>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { alignItems: 'center', paddingHorizontal: 30, paddingBottom: 24 },
  logo: { width: 78, height: 56, marginVertical: 16 },
  body: { textAlign: 'center' },
});

import { ScrollView, StyleSheet } from 'react-native';
import type { CardTypeForAccount } from '~/api/types/cards';
import { type BankProduct, BankProductCategory } from '~/content/dataContext/BankProduct';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { styling } from '~/ui/components/layout/styling';
import { ProductItem } from '../shared/ProductItem';
import { useBankProducts } from '../shared/useBankProducts';

export type CardChoice = { readonly product: BankProduct; readonly cardType: CardTypeForAccount };

export type OrderCardSelectProductScenePayload = {
  selectedCardElementName?: string;
  /** Those of the account. */
  cardsTypes: readonly CardTypeForAccount[];
  onComplete: (choice: CardChoice) => void;
};

const OrderCardSelectProduct = ({ route }: SceneProps<OrderCardSelectProductScenePayload>) => {
  const { labels } = useLabelProvider<'selectCardTypeSceneTitle'>(SceneType.ORDER_CARD);
  const { cardsTypes, selectedCardElementName, onComplete } = route.params.payload;
  const answer = useSceneAnswer();
  const choices = useBankProducts(BankProductCategory.CARD).flatMap((product): CardChoice[] => {
    const cardType = cardsTypes.find(
      ({ cardTypeName }) => cardTypeName === product.cardElementName,
    );
    return cardType ? [{ product, cardType }] : [];
  });
  return (
    <HubSpokeContainer headerTitle={labels.selectCardTypeSceneTitle}>
      <ScrollView contentContainerStyle={styles.products}>
        {choices.map((choice) => {
          const { title, description, cardElementName } = choice.product;
          return (
            <ProductItem
              key={title}
              title={title}
              description={description}
              selected={cardElementName === selectedCardElementName}
              onPress={() => answer(() => onComplete(choice))}
            />
          );
        })}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** The kinds of card that the bank both sells and offers for the account. */
export const OrderCardSelectProductScene = sceneConnect(OrderCardSelectProduct, {
  sceneType: SceneType.ORDER_CARD_SELECT_PRODUCT,
});

const styles = StyleSheet.create({
  products: { ...styling.listItemSmall, paddingVertical: 20 },
});

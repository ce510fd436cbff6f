import { ScrollView, StyleSheet } from 'react-native';
import { BankProductCategory } from '~/content/dataContext/BankProduct';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { styling } from '~/ui/components/layout/styling';
import { ProductItem } from '~/ui/scenes/cards/shared/ProductItem';
import { useBankProducts } from '~/ui/scenes/cards/shared/useBankProducts';

export type CreateAccountSelectProductScenePayload = {
  selectedProductCode?: string;
  onComplete: (productCode: string) => void;
};

const CreateAccountSelectProduct = ({
  route,
}: SceneProps<CreateAccountSelectProductScenePayload>) => {
  const { labels } = useLabelProvider<'selectAccountTypeSceneTitle'>(SceneType.CREATE_ACCOUNT);
  const products = useBankProducts(BankProductCategory.ACCOUNT);
  const answer = useSceneAnswer();
  const { payload } = route.params;
  return (
    <HubSpokeContainer headerTitle={labels.selectAccountTypeSceneTitle}>
      <ScrollView contentContainerStyle={styles.products}>
        {products.map(({ productCode = '', title, description }) => (
          <ProductItem
            key={productCode}
            title={title}
            description={description}
            selected={productCode === payload.selectedProductCode}
            onPress={() => answer(() => payload.onComplete(productCode))}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

export const CreateAccountSelectProductScene = sceneConnect(CreateAccountSelectProduct, {
  sceneType: SceneType.CREATE_ACCOUNT_SELECT_PRODUCT,
});

const styles = StyleSheet.create({
  products: { ...styling.listItemSmall, paddingVertical: 20 },
});

import { securitySearchResultStub, securityStub } from '~/mocks/stubs/investment/securityStubs';
import { SecuritySearchResultItem } from '~/ui/scenes/investment/shared/SecuritySearchResultItem';
import { SecurityListItem } from '~/ui/scenes/trading/custody/securities/SecurityListItem';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const shortName = 'Lorem ipsum';
const longName = `${shortName} dolor sit amet consectetur adipisicing elit sed do eiusmod tempor incididunt ut`;

const searchResults = [
  securitySearchResultStub({ securityName: 'Test' }),
  securitySearchResultStub({ securityName: longName }),
];
const securities = [
  securityStub({ securityName: longName }),
  securityStub({ securityName: shortName }),
];

export const UICatalogInvestment = () => (
  <CatalogPage headerBorder={false}>
    <UICatalogSection text="SecuritySearchResultItem">
      {searchResults.map((result) => (
        <SecuritySearchResultItem
          key={result.securityName}
          securitySearchResult={result}
          deltaDayLabel="I Dag"
          priceLabel="år"
          onPress={doNothing}
        />
      ))}
    </UICatalogSection>
    <UICatalogSection text="SecurityListItem">
      {securities.map((security) => (
        <SecurityListItem
          key={security.securityName}
          security={security}
          quantityLabel="Antal"
          priceLabel="Pris"
          deltaLabel="-/+"
          marketValueLabel="Værdi"
          onPress={doNothing}
        />
      ))}
    </UICatalogSection>
  </CatalogPage>
);

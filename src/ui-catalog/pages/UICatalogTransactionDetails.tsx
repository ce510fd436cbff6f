import { TransactionDetails } from '~/ui/components/spot/TransactionDetails';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { descriptionSamples } from '~/ui-catalog/kit/descriptionSamples';

export const UICatalogTransactionDetails = () => (
  <CatalogPage>
    <TransactionDetails
      title="Astrid Holm Madsen"
      subtitle="2323 002342323"
      amount="200,00 kr."
      text="Emil Krogh Lassen"
      descriptionList={descriptionSamples}
    />
  </CatalogPage>
);

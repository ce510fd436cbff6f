import { Form } from '~/ui/components/form/adapter/Form';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { SpeedOptionMock } from '~/ui-catalog/kit/paymentDates/SpeedOptionMock';
import { initialValues, speedOptionMocks } from '~/ui-catalog/kit/paymentDates/speedOptionMocks';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const formValues = Object.assign({}, ...speedOptionMocks.map(initialValues));

export const UICatalogPaymentDatePicker = () => (
  <CatalogPage>
    <Form<object> initialValues={formValues} onSubmit={doNothing}>
      {() =>
        speedOptionMocks.map((sample) => (
          // The field has no room for its whole label.
          <UICatalogSection key={sample.title} text={sample.title}>
            <SpeedOptionMock speedOptionMock={sample} />
          </UICatalogSection>
        ))
      }
    </Form>
  </CatalogPage>
);

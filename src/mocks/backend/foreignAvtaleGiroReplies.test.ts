import { PaymentAgreementType } from '~/api/types/enums';
import { showCountry } from '~/mocks/customer/demoCountry';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

type Elsewhere = {
  readonly foreignAvtaleGiroAgreements: readonly { id: string; creditorName: string }[];
};

test('bills that are moved here are paid here', async () => {
  showCountry('NO');
  const { api } = createMockedVyxApi();
  const listElsewhere = async () =>
    ((await api.listForeignAvtaleGiro({})) as Elsewhere).foreignAvtaleGiroAgreements;
  const listHere = async () => {
    const filter = { paymentAgreementTypes: [PaymentAgreementType.AVTALE_GIRO] };
    const { paymentsAgreements } = await api.listPaymentAgreements({
      agreements: MOCK_AGREEMENTS,
      filter,
    });
    return paymentsAgreements.map((agreement) =>
      'avtaleGiro' in agreement ? agreement.avtaleGiro.creditor?.name : '',
    );
  };
  const [stays, ...moved] = await listElsewhere();
  const ids = [...moved.map(({ id }) => id), 'unknown'];
  const reply = await api.moveForeignAvtaleGiroAgreements({
    avtaleGiroAgreementsToMove: ids.map((avtaleGiroAgreementId) => ({ avtaleGiroAgreementId })),
  });
  expect(reply).toEqual({
    results: ids.map((avtaleGiroAgreementId) => ({
      avtaleGiroAgreementId,
      isSuccessful: avtaleGiroAgreementId !== 'unknown',
    })),
  });
  expect(await listElsewhere()).toEqual([stays]);
  expect(await listHere()).toEqual(
    expect.arrayContaining(moved.map(({ creditorName }) => creditorName)),
  );
});

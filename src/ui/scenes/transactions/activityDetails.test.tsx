import { fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { templatePathToRegex } from '~/api/client/urls';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { createTransactionsReply } from '~/mocks/backend/createTransactionsReply';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { combinedPostingStub } from '~/mocks/stubs/transactions/combinedPostings';
import { transactionDetailStub } from '~/mocks/stubs/transactions/transactionDetailStub';
import { transactionStub } from '~/mocks/stubs/transactions/transactionStub';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const {
  LIST_TRANSACTIONS,
  LIST_TRANSACTION_COMBINED_POSTINGS,
  UPDATE_TRANSACTION_DETAILS,
  GET_TRANSACTION_DETAILS,
} = tarnTestEndpoints;

const accountCombinedKey = DemoAccount.SALARY;

const book = (fields: Partial<ReturnType<typeof transactionStub>> = {}) =>
  transactionStub({
    transactionCombinedKey: '1',
    transactionText: 'KORT 4711',
    customizedText: 'Kaffe',
    isCombinedPosting: false,
    ...fields,
  });

const openAccount = async (
  transaction: ReturnType<typeof book>,
  prepareBank: (bank: MockAdapter) => void,
) => {
  const app = await openMainArea({
    prepareBank: (bank) => {
      bank
        .onPost(LIST_TRANSACTIONS)
        .reply(({ data }) => [200, createTransactionsReply([transaction])(JSON.parse(data))]);
      prepareBank(bank);
    },
  });
  await app.send(
    AppNavigationActions.navigateRequest(
      SceneProcedures.accountScene({
        accountCombinedKey,
        colorPairBrandVariation: colorScheme.commonColors.financial,
      }),
    ),
  );
  return app;
};

const detailsPath = templatePathToRegex(GET_TRANSACTION_DETAILS);

/** Rows stay drawn beneath what covers them. */
const findRow = (text: string) =>
  screen.findByRole('button', { name: new RegExp(`^Transaktion: ${text}\\.`), hidden: true });

it('a booking gets a text of its own, at once, and loses it when the bank refuses', async () => {
  const answers: ((status: number) => void)[] = [];
  const texts: string[] = [];
  let customizedText = 'Kaffe';
  await openAccount(book(), (bank) => {
    bank.onPost(UPDATE_TRANSACTION_DETAILS).reply(async ({ data }) => {
      const { transactionText } = JSON.parse(data).updateTransactionDetailsRequest;
      texts.push(transactionText);
      const status = await new Promise<number>((resolve) => answers.push(resolve));
      if (status === 200) {
        customizedText = transactionText;
      }
      return [status, {}];
    });
    bank.onGet(detailsPath).reply(() => {
      const { commonData, ...details } = transactionDetailStub();
      const names = { transactionText: 'KORT 4711', customizedText };
      return [200, { ...details, commonData: { ...commonData, ...names } }];
    });
  });
  fireEvent.click(await findRow('Kaffe'));
  fireEvent.click(await screen.findByRole('button', { name: /^Kaffe,/ }));
  const field = await screen.findByRole('textbox');
  expect(field).toHaveProperty('value', 'Kaffe');

  const save = (text: string) => {
    fireEvent.change(field, { target: { value: text } });
    fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
  };
  save('Morgenkaffe');
  await findRow('Morgenkaffe');
  answers[0]?.(500);
  await findRow('Kaffe');
  expect(field).toHaveProperty('value', 'Morgenkaffe');

  save('');
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[1]?.(200);
  await screen.findByRole('button', { name: /^KORT 4711,/ });
  await findRow('KORT 4711');
  expect(texts).toEqual(['Morgenkaffe', 'KORT 4711']);
  expect(screen.queryByRole('textbox')).toBeNull();
});

it('a combined booking lists the postings of all pages, and leads to each', async () => {
  const post = (transactionText: string) =>
    combinedPostingStub({ transactionText, transactionCombinedKey: transactionText });
  const pages = [[post('Leje')], [], [post('Vand')]];
  const requests: unknown[] = [];
  const { actions } = await openAccount(
    book({ isCombinedPosting: true, combinedPostingIdentifier: 'group' }),
    (bank) =>
      bank.onPost(LIST_TRANSACTION_COMBINED_POSTINGS).reply(({ data }) => {
        const { scrollKey } = JSON.parse(data);
        requests.push(scrollKey);
        const page = Number(scrollKey ?? 0);
        const next = page < 2 ? { scrollKey: String(page + 1) } : {};
        return [200, { combinedPostings: pages[page], ...next }];
      }),
  );
  fireEvent.click(await findRow('Kaffe'));
  await findRow('Leje');
  fireEvent.click(await findRow('Vand'));
  expect(requests).toEqual([undefined, '1', '2']);
  await waitFor(() =>
    expect(actions).toContainEqual(
      AppNavigationActions.navigateOverlayRequest(
        SceneProcedures.accountActivityDetailsV2({
          accountCombinedKey,
          activity: { type: 'TarnTransaction', transactionCombinedKey: 'Vand' },
          isPartOfCombinedPosting: true,
        }),
      ),
    ),
  );
});

it("an e-invoice is asked for with the agreement's key", async () => {
  const { actions, send } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(detailsPath)
        .reply(200, transactionDetailStub({ externalReferences: { eFaktura: 'invoice' } })),
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.accountActivityDetailsV2({
        accountCombinedKey,
        activity: { type: 'TarnTransaction', transactionCombinedKey: '1' },
      }),
    ),
  );
  const button = await screen.findByRole('button', { name: 'Vis detaljer' });
  await waitFor(() => {
    fireEvent.click(button);
    expect(actions).toContainEqual(
      AppNavigationActions.navigateRequest(
        MutedSceneProcedures.eInvoiceViewerScene({
          request: { agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, id: 'invoice' },
        }),
      ),
    );
  });
});

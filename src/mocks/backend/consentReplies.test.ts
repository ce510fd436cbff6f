import { TermScope, TermStatus } from '~/api/types/terms';
import { assertExists } from '~/base/assertExists';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

test('the bank remembers which consents were taken back', async () => {
  const { api } = createMockedVyxApi();
  const listTerms = async () => (await api.listTerms({ scope: TermScope.TARN })).terms;
  const { termCombinedKey } = assertExists((await listTerms())?.[0]);
  await api.declineConsent({ termCombinedKey });
  expect(await listTerms()).toMatchObject([{ status: TermStatus.DECLINED }]);

  const { key } = assertExists((await api.assentLetters()).find(({ accepted }) => accepted));
  await api.declineAssentLetter({ key });
  const letters = await api.assentLetters();
  expect(letters.find((letter) => letter.key === key)).toMatchObject({ accepted: false });
});

import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

test('a consent can be withdrawn by its id and at its own address', async () => {
  const { api, httpInstance } = createMockedVyxApi();
  const { items } = await api.listConsents();
  const [first, second] = items;
  await api.deleteConsent({ consentId: first!.id });
  await httpInstance.delete(second!.self);
  expect((await api.listConsents()).items).toEqual(items.slice(2));
});

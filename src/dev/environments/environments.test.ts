import { getSitecoreInstance } from './getSitecoreInstance';
import environments from './sitecoreEnvironmentsNew';
import {
  generateSitecoreFeatureBranchInstance,
  sitecoreFeatureBranchEnvironment,
} from './sitecoreFeatureBranchEnvironment';

test('every stage starts each country with the base instance and names no instance twice', () => {
  for (const { instances } of environments) {
    const names = instances.map(({ name }) => name);
    expect(new Set(names).size).toBe(names.length);
    for (const country of ['DK', 'FO', 'NO', 'SE']) {
      expect(instances.find((instance) => instance.country === country)?.name).toBe(
        `Brisk ${country}`,
      );
    }
    for (const { baseUrl, clientId } of instances) {
      expect(new URL(baseUrl).origin).toBe(baseUrl);
      expect(clientId).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
    }
  }
  expect(environments.map(({ instances }) => instances.length)).toEqual([7, 15, 15, 16]);
});

test('an instance is found by the exact names of its stage and itself', () => {
  expect(
    getSitecoreInstance(environments, 'System Test', 'Brisk SE (9201) ').instance.country,
  ).toBe('SE');
  expect(() => getSitecoreInstance(environments, 'System Test', 'Brisk SE (9201)')).toThrow(
    "Expected value doesn't exist",
  );
  expect(() => getSitecoreInstance(environments, 'Nowhere', 'Brisk SE')).toThrow(
    'No Sitecore env with name Nowhere',
  );
});

test('a feature branch has its number right after the name of the host', () => {
  const { baseUrl, clientId } = generateSitecoreFeatureBranchInstance('Brisk DK', 12);
  expect(baseUrl).toMatch(/^https:\/\/brisk-dk12\./);
  expect(clientId).toBe(getSitecoreInstance(environments, 'Dev', 'Brisk DK').instance.clientId);
  expect(sitecoreFeatureBranchEnvironment.instances).toHaveLength(4);
});

/*
 * Finds environments, instances, customers and mock profiles for the switcher's form and its
 * settings. A single entry that can't be found is an error raised by assertIsDefined, and
 * restoreSavedValues relies on that to notice outdated choices. The lookups that return lists give
 * an empty list instead. Defaults are the first match, so the order of the underlying lists
 * decides them.
 */
import { Country } from '~/api/types/Country';
import { assertIsDefined } from '~/base/errors/errors';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import type { SitecoreEnvironment } from '~/dev/environments/SitecoreEnvironment';
import { sitecoreEnvironmentsNew } from '~/dev/environments/sitecoreEnvironmentsNew';
import {
  generateSitecoreFeatureBranchInstance,
  sitecoreFeatureBranchEnvironment,
} from '~/dev/environments/sitecoreFeatureBranchEnvironment';
import { type ExampleCustomer, exampleCustomers } from '~/dev/fakeLogin/exampleCustomers';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';

export const getSitecoreEnvironmentByName = (name: string) => {
  const selectedEnvironment = sitecoreEnvironmentsNew.find((entry) => entry.name === name);
  assertIsDefined(selectedEnvironment, 'Expected selectedEnvironment to be defined');
  return selectedEnvironment;
};

export const getSitecoreInstancesByCountry = (environment: SitecoreEnvironment, country: Country) =>
  environment.instances.filter((instance) => instance.country === country);

export const getSitecoreInstanceByName = (environment: SitecoreEnvironment, name: string) => {
  const selectedSitecoreInstance = environment.instances.find((entry) => entry.name === name);
  assertIsDefined(selectedSitecoreInstance, 'Expected selectedSitecoreInstance to be defined');
  return selectedSitecoreInstance;
};

/** The instance that a choice of environment or country starts from. */
export const getInitialInstanceName = (environmentName: string, country?: Country) => {
  const environment = getSitecoreEnvironmentByName(environmentName);
  // With a country the first instance of that country wins, otherwise the first of the whole
  // environment. For Dev and NO this gives "Brisk NO".
  const [instance] = country
    ? getSitecoreInstancesByCountry(environment, country)
    : environment.instances;
  assertIsDefined(instance, 'Expected sitecoreInstanceName to be defined');
  return instance.name;
};

/**
 * The country picks a template, and its name and the branch together make the instance. NO with
 * branch "7" leads to a host that begins with "brisk-no7".
 */
export const getFeatureBranchInstance = (branch: string, country: Country) => {
  const template = sitecoreFeatureBranchEnvironment.instances.find(
    (entry) => entry.country === country,
  );
  assertIsDefined(template, 'Expected sitecore feature branch instance to be defined');
  return generateSitecoreFeatureBranchInstance(template.name, branch);
};

/** Extensions bring customers of their own, which come first. */
const listCustomers = (): readonly ExampleCustomer[] => [
  ...(lookupExtension(ExtensionType.EnvironmentSwitcher)?.exampleCustomers ?? []),
  ...exampleCustomers,
];

export const getCustomersByCountry = (country: Country) =>
  listCustomers().filter((customer) => customer.country === country);

export const getCustumerBySub = (sub: string | undefined) => {
  // Having no customer is a valid state, since the switches clear the sub when turned off. Only a
  // sub that is given but unknown fails.
  if (!sub) {
    return undefined;
  }
  // If two customers share a sub, the first one is returned, so one from an extension hides one
  // from the example list.
  const customer = listCustomers().find((entry) => entry.sub === sub);
  assertIsDefined(customer, 'Expected customer to be defined');
  return customer;
};

/**
 * An extension's customer becomes the default wherever it has one for the country.
 */
export const getInitialCustomer = (country: Country) => {
  const [customer] = getCustomersByCountry(country);
  assertIsDefined(customer, 'Expected customer to be defined');
  return customer.sub;
};

/** The mock back end's first customer of each country. */
const functionalTestProfiles: { readonly [Key in Country]?: MockProfileId } = {
  [Country.DK]: MockProfileId.DEFAULT_DK,
  [Country.SE]: MockProfileId.DEFAULT_SE,
  [Country.NO]: MockProfileId.DEFAULT_NO,
  [Country.FO]: MockProfileId.DEFAULT_FO,
};

export const getFunctionalTestProfile = (country: Country) => {
  // The table may lack a country, and then this fails. toEnvironmentSettings asks for the profile
  // even when the functional test is off, so a country that can be chosen in the form needs an
  // entry.
  const functionalTestMockProfile = functionalTestProfiles[country];
  assertIsDefined(functionalTestMockProfile, 'Expected functionalTestMockProfile to be defined');
  return functionalTestMockProfile;
};

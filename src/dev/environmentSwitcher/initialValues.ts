/*
 * Creates the form's default values and repairs the ones a device has saved. Repair works by
 * trying the same lookups that the settings need later and replacing each choice whose lookup
 * throws.
 */
import { useState } from 'react';
import { Country } from '~/api/types/Country';
import { EBANK_FEATURE_BASE_URL } from '~/dev/environments/instanceSettings';
import { SitecoreEnvironmentName } from '~/dev/environments/SitecoreEnvironment';
import type { EnvironmentSwitcherFormValues } from './EnvironmentSwitcherFormValues';
import {
  getCustumerBySub,
  getInitialCustomer,
  getInitialInstanceName,
  getSitecoreEnvironmentByName,
  getSitecoreInstanceByName,
} from './environmentLookups';

export const createInitialValues = (): EnvironmentSwitcherFormValues => ({
  country: Country.DK,
  sitecoreEnabled: false,
  sitecoreEnvironmentName: SitecoreEnvironmentName.Dev,
  sitecoreInstanceName: getInitialInstanceName(SitecoreEnvironmentName.Dev),
  sitecoreFeatureBranchEnabled: false,
  sitecoreFeatureBranchVersion: '1',
  vyxApiEnabled: false,
  vyxApiFakeLoginEnabled: true,
  vyxApiCustomerSub: getInitialCustomer(Country.DK),
  vyxApiDevEnvironmentEnabled: false,
  vyxApiFeatureEnvironmentEnabled: false,
  vyxApiFeatureEnvBaseUrl: EBANK_FEATURE_BASE_URL,
  vyxApiFeatureEnvVersion: 'v2',
  vyxApiFeatureEnvInvVersion: 'v1',
  functionalTestEnabled: false,
  showLoginScreen: false,
});

/**
 * The function itself is passed to useState, so the defaults are built once and stay the same
 * object across renders.
 */
export const useCreateInitialValues = () => useState(createInitialValues)[0];

/**
 * Only a throw counts as missing. A lookup that returns undefined passes, so a cleared customer is
 * left as it is.
 */
const exists = (lookup: () => unknown) => {
  try {
    lookup();
    return true;
  } catch {
    return false;
  }
};

/**
 * What the device kept may come from another version of the app: choices that are missing or no
 * longer exist go back to the default, or the build could not be started any more.
 */
export const restoreSavedValues = (
  saved: Partial<EnvironmentSwitcherFormValues>,
): EnvironmentSwitcherFormValues => {
  const values = { ...createInitialValues(), ...saved };
  // The country must be settled first, as the fallbacks for customer and instance are taken from
  // it.
  if (!exists(() => getInitialCustomer(values.country))) {
    values.country = Country.DK;
  }
  if (!exists(() => getCustumerBySub(values.vyxApiCustomerSub))) {
    values.vyxApiCustomerSub = getInitialCustomer(values.country);
  }
  if (!exists(() => getSitecoreEnvironmentByName(values.sitecoreEnvironmentName))) {
    values.sitecoreEnvironmentName = SitecoreEnvironmentName.Dev;
  }
  // Instance names are unique only inside an environment, so the environment is repaired before
  // the instance is looked up. With "Gone" for both and NO as the country, the result is Dev and
  // "Brisk NO".
  const environment = getSitecoreEnvironmentByName(values.sitecoreEnvironmentName);
  if (!exists(() => getSitecoreInstanceByName(environment, values.sitecoreInstanceName))) {
    values.sitecoreInstanceName = getInitialInstanceName(environment.name, values.country);
  }
  return values;
};

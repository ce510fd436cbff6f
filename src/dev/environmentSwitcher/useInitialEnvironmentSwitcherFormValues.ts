/*
 * Loads the saved form values once after mounting, and saves or resets them on request. Until the
 * read ends the form has the defaults and the status is undetermined. Saving and resetting write
 * to the device first and update the state afterwards, so a failed write leaves the state
 * untouched.
 */
import { useEffect, useState } from 'react';
import { createLogger } from '~/base/createLogger';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { type EnvironmentSwitcherFormValues, SavedSettings } from './EnvironmentSwitcherFormValues';
import { restoreSavedValues, useCreateInitialValues } from './initialValues';

const logger = createLogger('environmentSwitcher');

const readSavedValues = async () => {
  try {
    const saved = await getSecurely<EnvironmentSwitcherFormValues>(StorageKey.ENVIRONMENT_SWITCHER);
    // Nothing saved, or null after a reset, is passed on as it is and leads to the status NONE.
    return saved && restoreSavedValues(saved);
  } catch (error) {
    // A build must start even if its last settings can't be read.
    logger.log('Saved settings are unreadable', error);
    return null;
  }
};

/** The form's starting point, and what the device keeps of it. */
export const useInitialEnvironmentSwitcherFormValues = () => {
  const defaults = useCreateInitialValues();
  const [initialValues, setInitialValues] = useState(defaults);
  const [savedSettings, setSavedSettings] = useState<SavedSettings>(SavedSettings.UNDETERMINED);

  useEffect(() => {
    void readSavedValues().then((saved) => {
      if (saved) {
        setInitialValues(saved);
      }
      setSavedSettings(saved ? SavedSettings.CONTAINS : SavedSettings.NONE);
    });
  }, []);

  return {
    initialValues,
    savedSettings,
    storeFormValues: async (formValues: Partial<EnvironmentSwitcherFormValues>) => {
      // As for the start itself, fields that the form dropped count as untouched.
      const values = { ...initialValues, ...formValues };
      await storeSecurely(StorageKey.ENVIRONMENT_SWITCHER, values);
      setSavedSettings(SavedSettings.SAVED);
      // The saved values become the new starting point, so the form no longer counts as modified.
      setInitialValues(values);
    },
    resetFormValues: async () => {
      // Null takes the place of the saved values, and the next read treats it as nothing saved.
      await storeSecurely(StorageKey.ENVIRONMENT_SWITCHER, null);
      setSavedSettings(SavedSettings.NONE);
      setInitialValues(defaults);
    },
  };
};

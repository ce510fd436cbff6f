import { type AccessibilityValue, Platform } from 'react-native';

/** What a button shows besides its name. Browsers read nothing but the name. */
export const toSpokenValue = (
  accessibilityLabel: string | undefined,
  accessibilityValue: AccessibilityValue | undefined,
) =>
  Platform.OS === 'web' && accessibilityValue?.text
    ? {
        accessibilityLabel: [accessibilityLabel, accessibilityValue.text]
          .filter(Boolean)
          .join(', '),
      }
    : { accessibilityLabel, accessibilityValue };

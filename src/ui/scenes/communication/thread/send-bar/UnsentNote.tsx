import { useSelector } from 'react-redux';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Over a message that the bank hasn't taken. */
export const UnsentNote = () => {
  const { genericErrorMessage } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  return (
    <TextPlain
      text={genericErrorMessage}
      fontSize={13}
      color={colorScheme.spotColors.red.color}
      accessibilityLiveRegion="polite"
      accessibilityRole="alert"
      style={{ marginBottom: 10 }}
    />
  );
};

import { useSelector } from '~/base/appStoreHooks';
import { localeSelector } from '~/content/locale/localeReducer';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { EmptyListPlaceholderSubtle } from './EmptyListPlaceholderSubtle';

type Props = { error: unknown; color?: string };

/** In place of a list that couldn't be read: an empty one would say that there is nothing. */
export const FailedListPlaceholder = ({ error, color }: Props) => {
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  const labels = getFallbackErrorLabels(useSelector(localeSelector.locale));
  return (
    <EmptyListPlaceholderSubtle
      textTitle={labels.genericErrorTitle}
      textBody={labels.genericErrorMessage}
      color={color}
    />
  );
};

import { useSelector } from '~/base/appStoreHooks';
import { localeSelector } from '~/content/locale/localeReducer';
import type { ErrorConfig, ErrorConfigFactory } from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { EmptyListPlaceholderSubtle } from './EmptyListPlaceholderSubtle';

export type FailedPlaceholderProps = {
  error: unknown;
  /** Where a dialog also tells of it. */
  errorConfig?: ErrorConfig | ErrorConfigFactory;
  color?: string;
};

/** In place of a list that couldn't be read: an empty one would say that there is nothing. */
export const FailedListPlaceholder = ({
  error,
  errorConfig = SUPPRESS_ERROR_CONFIG,
  color,
}: FailedPlaceholderProps) => {
  useErrorHandler(error, errorConfig);
  const labels = getFallbackErrorLabels(useSelector(localeSelector.locale));
  return (
    <EmptyListPlaceholderSubtle
      textTitle={labels.genericErrorTitle}
      textBody={labels.genericErrorMessage}
      color={color}
    />
  );
};

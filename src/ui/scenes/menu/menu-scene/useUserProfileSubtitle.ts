import { useUserActivity } from '~/api/queries/users/useUserActivity';
import { toLocalDay } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { compileLastLoginLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';

/** When the customer logged in before; nothing while that isn't known. */
export const useUserProfileSubtitle = () => {
  const { labels } = useLabelProvider<'lastLoginLabel'>(SceneType.MENU);
  const { formatShortDate, formatTime } = useIntl();
  const { data, error } = useUserActivity();
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  if (!data?.loginTimestamp) {
    return undefined;
  }
  const { loginTimestamp } = data;
  return compileLastLoginLabel(labels.lastLoginLabel, {
    timestamp: `${formatShortDate(toLocalDay(loginTimestamp))} ${formatTime(loginTimestamp)}`,
  });
};

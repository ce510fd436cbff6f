import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { createLogger } from '~/base/createLogger';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { linking } from '~/platform/linking/linking';

const logger = createLogger('useRegisterInAppLinking');

/** Hands on the links by which other apps and pages open a place in this one. */
export const useRegisterInAppLinking = () => {
  const dispatch = useDispatch();

  useEffect(() => {
    const interpretLink = (url: string) => {
      dispatch(InAppNavigationActions.interpretInAppLink(url));
    };
    linking
      .getInitialUrl()
      .then((url) => url && interpretLink(url))
      .catch((error: unknown) => logger.warn('Unable to read the link that opened the app', error));
    return linking.subscribe(interpretLink);
  }, [dispatch]);
};

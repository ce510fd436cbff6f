import { LOGIN_RETURN_PATH } from '~/api/auth/AuthApi';
import type { InAppLink } from '~/core/navigation/InAppNavigationActions';
import { UNIVERSAL_LINK_REDIRECT_PATH as SIGNING_RETURN_PATH } from '~/ui/scenes/signing/shared/UNIVERSAL_LINK_REDIRECT_PATH';

const linkParts = /^[a-z][a-z\d+.-]*:(?:\/\/(?:[^/?#@]*@)?([^/?#:]*)[^/?#]*)?([^?#]*)/i;

/**
 * Reads where a link leads: the first step of its path or, without a path, its host. The phone's
 * own URL reader knows web addresses only. Gives nothing for a text that is no link.
 */
export const parseInAppLink = (link: string): InAppLink | undefined => {
  const parts = linkParts.exec(link);
  if (!parts) {
    return undefined;
  }
  const [, host = '', writtenPath = ''] = parts;
  const path = writtenPath === '' && /^https?:/i.test(link) ? '/' : writtenPath;
  const [first, second] = (path || host).split('/');
  return { root: first || second, path };
};

/** Where other apps lead back to after a login or a signing that they took part in. */
const returnPaths: readonly string[] = [LOGIN_RETURN_PATH, SIGNING_RETURN_PATH];

/** Whether the customer wants to go somewhere by this link, now or after the next login. */
export const leadsSomewhere = (link: InAppLink | undefined): link is InAppLink =>
  Boolean(link?.root) && !returnPaths.includes(link?.path ?? '');

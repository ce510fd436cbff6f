import { type TinkCredential, TinkCredentialStatus, TinkSignupMode } from '~/api/types/tink';
import { TinkCreateCredentialStatusUpdating } from './TinkCreateCredentialStatusUpdating';
import { TinkStatusAuthenticationError } from './TinkStatusAuthenticationError';
import { TinkStatusAwaitingSupplementalInformation } from './TinkStatusAwaitingSupplementalInformation';
import { TinkStatusAwaitingThirdPartyAuthentication } from './TinkStatusAwaitingThirdPartyAuthentication';
import { TinkStatusSpinner } from './TinkStatusSpinner';
import { TinkStatusTemporaryError } from './TinkStatusTemporaryError';
import { TinkUpdateCredentialStatusUpdating } from './TinkUpdateCredentialStatusUpdating';

type Props = { credential?: TinkCredential; mode: TinkSignupMode };

/** What the customer can do, or has to wait for, in each state of a login at another bank. */
export const TinkStatus = ({ credential, mode }: Props) => {
  switch (credential?.status) {
    case TinkCredentialStatus.UPDATING:
    case TinkCredentialStatus.UPDATED:
      return mode === TinkSignupMode.CREATE ? (
        <TinkCreateCredentialStatusUpdating credential={credential} />
      ) : (
        <TinkUpdateCredentialStatusUpdating credential={credential} />
      );
    case TinkCredentialStatus.AUTHENTICATION_ERROR:
      return <TinkStatusAuthenticationError credential={credential} />;
    case TinkCredentialStatus.AWAITING_THIRD_PARTY_APP_AUTHENTICATION:
      return <TinkStatusAwaitingThirdPartyAuthentication credential={credential} />;
    case TinkCredentialStatus.AWAITING_SUPPLEMENTAL_INFORMATION:
      return <TinkStatusAwaitingSupplementalInformation credential={credential} />;
    case TinkCredentialStatus.PERMANENT_ERROR:
    case TinkCredentialStatus.TEMPORARY_ERROR:
      return <TinkStatusTemporaryError credential={credential} />;
    default:
      return <TinkStatusSpinner />;
  }
};

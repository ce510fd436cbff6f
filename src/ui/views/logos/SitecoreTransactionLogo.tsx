import type { TransactionWithLogo } from './logoUrls';
import { type LogoProps, SitecoreEntityLogo, SitecoreLogoEntityType } from './SitecoreEntityLogo';

type Props = LogoProps & { transcation?: TransactionWithLogo };

/** The merchant of a card payment, otherwise a picture for the kind of payment. */
export const SitecoreTransactionLogo = ({ transcation, ...logoProps }: Props) => (
  <SitecoreEntityLogo
    {...logoProps}
    sitecoreLogoSupportedEntity={
      transcation && { type: SitecoreLogoEntityType.TRANSACTION, transcation }
    }
  />
);

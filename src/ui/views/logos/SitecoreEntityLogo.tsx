import { useSelector } from 'react-redux';
import type { SecurityType } from '~/api/types/securities';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import type { BadgeSize } from '~/ui/components/badges/badgeSizes';
import {
  getSecurityLogoUrl,
  getTransactionLogoUrl,
  MerchantLogoSize,
  type TransactionWithLogo,
} from './logoUrls';

export const SitecoreLogoEntityType = {
  TRANSACTION: 'TRANSACTION',
  SECURITY: 'SECURITY',
} as const;
export type SitecoreLogoEntityType =
  (typeof SitecoreLogoEntityType)[keyof typeof SitecoreLogoEntityType];

type LogoEntity =
  | {
      readonly type: typeof SitecoreLogoEntityType.TRANSACTION;
      readonly transcation: TransactionWithLogo;
    }
  | {
      readonly type: typeof SitecoreLogoEntityType.SECURITY;
      readonly isin?: string;
      readonly securityType?: SecurityType;
    };

export type LogoProps = {
  size?: BadgeSize;
  /** Shows the bare badge until the record has arrived. */
  isPending?: boolean;
};

type Props = LogoProps & { sitecoreLogoSupportedEntity?: LogoEntity };

const getLogoUrl = (template: string, entity: LogoEntity) =>
  entity.type === SitecoreLogoEntityType.TRANSACTION
    ? getTransactionLogoUrl(template, entity.transcation, MerchantLogoSize.Large)
    : getSecurityLogoUrl(template, entity.isin, entity.securityType, MerchantLogoSize.Large);

/** The round picture that the bank's logo service has for a record. */
export const SitecoreEntityLogo = ({
  sitecoreLogoSupportedEntity: entity,
  size,
  isPending = false,
}: Props) => {
  const template = useSelector(dataContextSelector.merchantLogoUrlTemplate);
  return entity && !isPending ? (
    <BadgeImage source={{ uri: getLogoUrl(template, entity) }} size={size} />
  ) : (
    <BadgeIcon size={size} />
  );
};

import type { CustodySecurity } from '~/api/types/custody';
import { HoldingItem, type HoldingLabels } from '~/ui/scenes/investment/shared/HoldingItem';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type Props = HoldingLabels & {
  security: CustodySecurity;
  disabled?: boolean;
  onPress: (security: CustodySecurity) => void;
};

/** A security that a custody account holds. */
export const SecurityListItem = ({ security, onPress, ...itemProps }: Props) => {
  const { isin, securityType, securityName, quantity, price, changeToday, marketValue } = security;
  return (
    <HoldingItem
      {...{ ...itemProps, quantity, price, marketValue }}
      logo={<SitecoreSecurityLogo isin={isin} securityType={securityType} size="small" />}
      name={securityName}
      change={changeToday?.percentage}
      onPress={() => onPress(security)}
    />
  );
};

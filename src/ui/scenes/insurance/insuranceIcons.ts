import { InsuranceType } from '~/api/types/insurances';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';

type InsuranceIcon = IconN80Name & IconN480Name;

const icons: Readonly<Record<InsuranceType, InsuranceIcon>> = {
  [InsuranceType.CAR]: 'car',
  [InsuranceType.CARAVAN]: 'caravan',
  [InsuranceType.HOME]: 'lamp',
  [InsuranceType.HOUSE]: 'house',
  [InsuranceType.SHORT_TRAVEL]: 'planeArrow',
  [InsuranceType.TRAVEL]: 'suitcase',
  [InsuranceType.BUILDING]: 'house',
  [InsuranceType.ACCIDENT]: 'bandage',
  [InsuranceType.DOG]: 'dog',
  [InsuranceType.HOLIDAY_HOUSE]: 'houseSun',
  [InsuranceType.OWNERSHIP_CHANGE]: 'umbrella',
  [InsuranceType.MC]: 'motorcycle',
  [InsuranceType.MOPED]: 'moped',
  [InsuranceType.TRAILER]: 'trailer',
  [InsuranceType.SPECIAL]: 'snowmobile',
  [InsuranceType.FORMER_AGRICULTURE]: 'farm',
  [InsuranceType.COTTAGE]: 'houseSun',
  [InsuranceType.ALLOTMENT_HUT]: 'houseTree',
  [InsuranceType.HEALTH]: 'bandage',
  [InsuranceType.HEALTH_CHILDREN]: 'child',
  [InsuranceType.EXTENDED_IMMEDIATE]: 'bandagePlus',
  [InsuranceType.ASSAULT]: 'umbrella',
  [InsuranceType.LONSIKRING]: 'clockCoins',
  [InsuranceType.SUNDHEDSFORSIKRING]: 'umbrella',
};

/** Also for kinds of policies that a newer back end sends. */
export const getInsuranceTypeIcon = (type: InsuranceType) => {
  const icon = Object.hasOwn(icons, type) ? icons[type] : 'umbrella';
  return { small: icon, large: icon };
};

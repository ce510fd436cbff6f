import { LoginType, type LoginTypeEntry } from '~/content/dataContext/LoginDescriptor';
import { isAccessProviderLoginType } from '../shared/accessProviderLogin';

export const getShownLoginTypes = (types: readonly LoginTypeEntry[], isSsnPinOffered: boolean) =>
  types.filter(({ type }) => isSsnPinOffered || type !== LoginType.SSN_PIN);

/** Of the way to log in that is offered first. */
export const determineLogoUrl = ([first]: readonly LoginTypeEntry[]) =>
  first && (isAccessProviderLoginType(first) ? first.accessProviderLogoUrl : first.ssnPinLogoUrl);

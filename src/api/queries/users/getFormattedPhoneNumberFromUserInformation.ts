import type { UserInformation } from '~/api/types/users';
import type { I18n } from '~/content/formatting/i18n';

export const getFormattedPhoneNumberFromUserInformation = (
  formatPhoneNumber: I18n['formatPhoneNumber'],
  user: Pick<UserInformation, 'mobileNumber'> | undefined,
) => {
  if (!user?.mobileNumber?.number) {
    return '';
  }
  const { number, countryPrefix, countryCode } = user.mobileNumber;
  return formatPhoneNumber(countryPrefix ? { number, countryPrefix } : { number, countryCode }, {
    showCountryPrefix: true,
  });
};

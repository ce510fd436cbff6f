import { StyleSheet, View } from 'react-native';
import { getFormattedPhoneNumberFromUserInformation } from '~/api/queries/users/getFormattedPhoneNumberFromUserInformation';
import { Country } from '~/api/types/Country';
import type { UserInformation } from '~/api/types/users';
import { useIntl } from '~/content/formatting/useIntl';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

export type UserProfileLabels = Record<
  'userIdHeadline' | 'userMobileNumberHeadline' | 'userEmailHeadline' | 'userAddressHeadline',
  string
>;

type Props = {
  userInformation?: UserInformation;
  labels: UserProfileLabels;
  onEditUserInformationPressHandler: () => void;
};

/** What the bank knows of the customer. */
export const UserInformationList = ({
  userInformation,
  labels,
  onEditUserInformationPressHandler,
}: Props) => {
  const { formatPhoneNumber } = useIntl();
  const isEditable = useSitecoreFeatureFlag(SitecoreFeatureFlagName.EDIT_CUSTOMER_INFORMATION);
  if (!userInformation) {
    return null;
  }
  const { fullName, customerNumber, email, privateAddress } = userInformation;
  const edit = isEditable ? onEditUserInformationPressHandler : undefined;
  return (
    <>
      <View style={styles.headline}>
        <BadgeIcon icon80Name="profile" />
        <TextBrand fontSizeName="rabbit" text={fullName} style={styles.name} />
        <BankCountry country={Country.FO}>
          {customerNumber && (
            <TextPlain
              text={`${labels.userIdHeadline}: ${customerNumber}`}
              fontSize={13}
              defaultTextAlign="center"
            />
          )}
        </BankCountry>
      </View>
      <BoxGroup>
        <BoxInput
          title={labels.userMobileNumberHeadline}
          value={getFormattedPhoneNumberFromUserInformation(formatPhoneNumber, userInformation)}
          onPress={edit}
        />
        <BoxInput title={labels.userEmailHeadline} value={email} onPress={edit} />
        <BoxInput title={labels.userAddressHeadline} value={privateAddress?.addressLines} />
      </BoxGroup>
    </>
  );
};

const styles = StyleSheet.create({
  headline: { alignItems: 'center', paddingHorizontal: 30, paddingVertical: 24 },
  name: { marginTop: 12 },
});

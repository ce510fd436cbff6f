import {
  AgreementTypes,
  type ListSelfServiceAgreementsResponse,
  PrimaryOwnerType,
  type SelfServiceAgreement,
} from '~/api/types/agreements';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
  MOCK_USER_ID,
  MOCK_USER_INFORMATION_FULL_NAME,
} from './mockAgreements';

const common = {
  agreementName: 'selvbetjening',
  userId: MOCK_USER_ID,
  userKey: '200000000000042',
  userName: MOCK_USER_INFORMATION_FULL_NAME,
  isFavorite: false,
  ownedByPersonLoggedIn: true,
} satisfies Partial<SelfServiceAgreement>;

const privateAgreement = {
  ...common,
  primaryOwnerType: PrimaryOwnerType.INDIVIDUAL,
  selfServiceLayoutType: AgreementTypes.PRIVATE,
  agreementProductCode: 'sbt01',
};

const businessAgreement = {
  ...common,
  primaryOwnerType: PrimaryOwnerType.ORGANISATION,
  selfServiceLayoutType: AgreementTypes.BUSINESS,
  agreementProductCode: 'plbselv',
};

export const listSelfServiceAgreementsResponse: Required<ListSelfServiceAgreementsResponse> = {
  selfServiceList: [
    {
      ...privateAgreement,
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
      agreementNumber: '100000000000001',
      agreementKey: '100000000000001',
      primaryOwnerName: MOCK_USER_INFORMATION_FULL_NAME,
      isFavorite: true,
      sortingKey: 1,
    },
    {
      ...privateAgreement,
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
      agreementNumber: '100000000000002',
      agreementKey: '100000000000002',
      primaryOwnerName: 'Asger Birkedal',
      sortingKey: 2,
    },
    {
      ...businessAgreement,
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
      agreementNumber: '100000000000003',
      agreementKey: '100000000000003',
      primaryOwnerName: 'Birkedal Keramik ApS',
      sortingKey: 3,
    },
    {
      ...businessAgreement,
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
      agreementNumber: '100000000000004',
      agreementKey: '100000000000004',
      primaryOwnerName: 'Fyrkilde Bådebyg I/S',
      sortingKey: 4,
    },
  ],
};

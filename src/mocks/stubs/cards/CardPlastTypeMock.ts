/** What the demo cards look like; the demo content has the pictures. */
export const CardPlastTypeMock = {
  MOCK_REF_DEBIT_LIGHT: 'MockRefDebitLight',
  MOCK_REF_DEBIT_DARK: 'MockRefDebitDark',
  MOCK_REF_MASTER: 'MockRefMaster',
  MOCK_REF_DEBIT_LIGHT_NO_CHIP: 'MockRefDebitLightNoChip',
  MOCK_REF_UNKNOWN: 'MockRefUnknown',
} as const;

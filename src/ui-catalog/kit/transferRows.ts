import type { TarnAccount } from '~/api/types/accounts';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { ACCOUNT_VIEW_HEIGHT } from '~/ui/views/accounts/AccountListItemView';

export type TransferRow = TarnAccount & {
  sectionHeader?: string;
  height: number;
  isDraggable: boolean;
};

const sections = [
  { sectionHeader: 'Header 1', height: 100, accounts: 8 },
  { sectionHeader: 'Header 2', height: 100, accounts: 5 },
  { sectionHeader: 'Header 3', height: 100, accounts: 0 },
  { sectionHeader: 'Subheader', height: 80, accounts: 3 },
  { sectionHeader: 'Header 4', height: 100, accounts: 3 },
];

const fakeData = createFakerInstance();

/** Made once: accounts that change while one is dragged would be other accounts. */
export const transferRows: TransferRow[] = sections.flatMap(
  ({ sectionHeader, height, accounts }) => [
    { ...accountStub({}, fakeData), sectionHeader, height, isDraggable: false },
    ...Array.from({ length: accounts }, () => ({
      ...accountStub({}, fakeData),
      height: ACCOUNT_VIEW_HEIGHT,
      isDraggable: true,
    })),
  ],
);

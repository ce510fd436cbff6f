/*
 * Renders the strip and its pages joined by `useCapsuleScrollProps`, as a screen would, and checks
 * through roles and labels that the pressed tab and the reachable page agree after each press.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { CapsuleScrollContent } from './CapsuleScrollContent';
import { CapsuleScrollTabs } from './CapsuleScrollTabs';
import { TabScrollScreen } from './TabScrollScreen';
import { useCapsuleScrollProps } from './useCapsuleScrollProps';

const tabs = ['Accounts', 'Loans', 'Cards'];

const Sample = () => {
  const [tabProps, contentProps] = useCapsuleScrollProps(1);
  return (
    <>
      <CapsuleScrollTabs
        {...tabProps}
        tabs={tabs}
        contentWidth={375}
        color="black"
        activeColor="white"
        tabBackgroundColor="black"
      />
      <CapsuleScrollContent {...contentProps} width={375}>
        {tabs.map((tab) => (
          <TabScrollScreen key={tab}>
            <Text role="heading">{`${tab} page`}</Text>
          </TabScrollScreen>
        ))}
      </CapsuleScrollContent>
    </>
  );
};

const getSelected = () =>
  screen
    .getAllByRole('button')
    .filter((tab) => tab.getAttribute('aria-pressed') === 'true')
    .map((tab) => tab.getAttribute('aria-label'));

// Starting at index 1 shows that the initial index reaches both halves. The second press counts
// only if the first has released the strip again, because `onTabPress` ignores presses while
// `capsuleTabControlled` is true.
test('one tab after the other can be pressed, and its page is the only one to reach', () => {
  render(<Sample />);
  // `getByRole` throws when it finds more than one heading, so this also fails if a page that
  // isn't open can still be reached.
  const expectOnly = (tab: string) => {
    expect(getSelected()).toEqual([tab]);
    expect(screen.getByRole('heading').textContent).toBe(`${tab} page`);
    expect(screen.getByRole('heading').closest('[inert]')).toBeNull();
  };
  expectOnly('Loans');
  fireEvent.click(screen.getByRole('button', { name: 'Cards' }));
  expectOnly('Cards');
  fireEvent.click(screen.getByRole('button', { name: 'Accounts' }));
  expectOnly('Accounts');
});
